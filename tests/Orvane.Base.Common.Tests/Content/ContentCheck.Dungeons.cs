/*
 * Checks the dungeon tables against each other: waves, the stages of each dungeon type, formations
 * and explorations. CheckDungeons leads through them, and each broken rule is added to the shared
 * list of problems instead of stopping the run. Tables that several checks need are read on first
 * use and kept, and reading a stage table already applies the rules that stages have in common.
 * Names in one table are looked up in sets made from another.
 */
namespace Orvane.Base.Common.Tests.Content;

public sealed partial class ContentCheck
{
    /// <summary>
    /// Both limits are inclusive: wave level 2 and a gap of 7 seconds pass, level 3 and 8 seconds
    /// do not.
    /// </summary>
    private const int OpeningFightIndex = 1001, StagesADifficulty = 15, HighestWaveLevel = 2, MostSecondsBetweenWaves = 7;
    private const string BonusSuffix = WaveSpecManager.BonusSuffix;

    private CheckedTable<WaveSpec> Waves => field ??= Read<WaveSpec>("WaveSpec_Data", row => $"{row.WaveGroup} {row.Index}");

    /// <summary>
    /// A lookup gives an empty sequence for an unknown group instead of throwing, and the rules
    /// below count on that. Rows keep the order of the table within their group.
    /// </summary>
    private ILookup<string, WaveSpec> WaveGroups => field ??= Waves.ToLookup(row => row.WaveGroup);

    private HashSet<string> Bosses => field ??= [.. Heroes.Where(row => row.IsBoss).Select(row => row.UniqueName)];

    /// <summary>
    /// Reading the stages also reports their problems, so the kept table prevents the same problem
    /// from being listed again on the next use.
    /// </summary>
    private CheckedTable<ScenarioDungeonStageSpec> ScenarioStages =>
        field ??= ReadStages<ScenarioDungeonStageSpec>("StageSpec_Scenario", StageType.Scenario);

    private CheckedTable<GuerrillaDungeonStageSpec> GuerrillaStages =>
        field ??= ReadStages<GuerrillaDungeonStageSpec>("StageSpec_Guerrilla", StageType.Guerrilla);

    private CheckedTable<EventDungeonStageSpec> EventStages => field ??= ReadStages<EventDungeonStageSpec>("StageSpec_Event", StageType.Event);

    private void CheckDungeons()
    {
        HashSet<int> dropSets = DropSets.Set(row => row.id);
        CheckWaves();
        CheckScenario(dropSets);
        // A guerrilla stage can be found only through a scenario stage, so at least one must name
        // it with a chance above 0.
        GuerrillaStages.Must(row => row.RewardGold > 0)
            .Must(row => ScenarioStages.Any(stage => stage.GuerrillaDungeonID == row.StageIndex && stage.GuerrillaDungeonProb > 0));
        EventStages.Names(dropSets, row => row.DropSetId).Must(row => row.EventIndex == (int)row.CollaborationType);
        // A collaboration without any row breaks no rule on rows, so the missing ones have to be
        // looked for from this side.
        foreach (CollaborationType visitor in (CollaborationType[])[CollaborationType.Gorvath, CollaborationType.Lindelle, CollaborationType.Summer])
        {
            if (!EventStages.Any(row => row.CollaborationType == visitor)) problems.Add($"StageSpec_Event: {visitor} has no stage");
        }
        // Week and difficulty together pick one stage. In the second uniqueness rule below,
        // weekend stages use their negated index, which differs for each stage, so that only
        // weekday stages are compared by their first drop.
        CheckedTable<WeeklyDungeonStageSpec> weekly = ReadStages<WeeklyDungeonStageSpec>("StageSpec_Weekly", StageType.Weekly)
            .Names(dropSets, row => row.DropSetId)
            .Unique(row => (row.Week, row.Difficulty));
        // On weekdays the list shows the player's stock of each stage's first drop.
        weekly.Unique(row => row.Week is DayOfWeek.Saturday or DayOfWeek.Sunday
            ? -row.StageIndex
            : DropSets.FirstOrDefault(set => set.id == row.DropSetId)?.Item1);
        foreach (DayOfWeek day in Enum.GetValues<DayOfWeek>().Except(weekly.Select(row => row.Week)))
            problems.Add($"StageSpec_Weekly: {day} has no stage");
        ReadStages<AdventDungeonStageSpec>("AdventSpec_DungeonStage", StageType.Advent)
            .Must(row => row.RequireActingticket > 0 && row.RewardPoint > 0);
        // Reading skips the rules on bosses and wave levels for this type; it needs matching bonus
        // waves instead.
        ReadStages<InfiniteDungeonStageSpec>("StageSpec_Mimic", StageType.Infinite).Must(HasBonusWaves);
        // Five places must remain after dropping those outside 1 to 9 and the repeated ones, so 1,
        // 2, 3, 4, 4 leaves four and fails.
        Read<FormationSpec>("FormationSpec_Data", row => row.UniqueID)
            .Unique(row => row.UniqueID)
            .Must(row => new[] { row.PositionNumber1, row.PositionNumber2, row.PositionNumber3, row.PositionNumber4, row.PositionNumber5 }
                .Where(place => place is >= 1 and <= 9).Distinct().Count() == 5)
            .Names(Passives.Set(row => row.ID), row => [row.Passive1, row.Passive2]);

        CheckedTable<ExplorationSpec> rows = Read<ExplorationSpec>("ExplorationSpec_Data", row => row.UniqueIndex)
            .Unique(row => row.UniqueIndex)
            .Names(dropSets, row => [row.DropSetID, row.NormalEventDropSetID, row.CollaborationSummerDropSetID, row.CollaborationHalloweenDropSetID])
            .Must(row => row.RunningTimeMin > 0 && row.ExplorationPoint > 0 && row.GemRewardMax >= row.GemRewardMin);
        HashSet<int> spots = rows.Set(row => row.UniqueIndex);
        // Spots come in pairs that share their last two digits: 105 needs 205 and the other way
        // round. An index in another hundred, such as 305, needs both as well.
        rows.Must(row => spots.Contains(row.UniqueIndex % 100 + 100) && spots.Contains(row.UniqueIndex % 100 + 200));
        Read<ExplorationEventFindGuerrillaSpec>("ExplorationSpec_DungeonList", row => row.DungeonEventId)
            .Names(GuerrillaStages.Set(row => row.UniqueName), row => row.GuerrillaStageUniqueName)
            .Must(row => row.Frequency > 0);
    }

    private void CheckWaves()
    {
        // The names rule passes over empty cells and "none", so a wave without any monster would
        // slip through; the last rule catches it.
        Waves.Unique(row => (row.WaveGroup, row.Index))
            .Must(row => row.WaveLevel >= 0)
            .Names(Heroes.Where(row => row.ActorType == ActorType.Monster).Select(row => row.UniqueName).ToHashSet(), SpawnedBy)
            .Must(row => SpawnedBy(row).Any(name => !string.IsNullOrEmpty(name) && name != "none"));
        // Bonus groups are left out, because their numbers must differ from those of the main
        // group and so can't begin at 1 as well.
        foreach (IGrouping<string, WaveSpec> group in WaveGroups.Where(group => !group.Key.EndsWith(BonusSuffix, StringComparison.Ordinal)))
        {
            // The rows are compared in table order, so 1, 3, 2 fails just like a missing number.
            if (!group.Select(row => row.Index).SequenceEqual(Range(1, group.Count())))
                problems.Add($"WaveSpec_Data: {group.Key} is not numbered from 1");
            // Each wave is paired with the next one. Equal times fail too, since the times must
            // grow strictly.
            if (group.First().WaveTimeSec != 0 || group.Zip(group.Skip(1)).Any(pair => pair.Second.WaveTimeSec <= pair.First.WaveTimeSec))
                problems.Add($"WaveSpec_Data: the times of {group.Key} count from the start, so they begin at 0 and grow");

            // In the endless dungeon, mimics fill the time.
            if (!WaveGroups.Contains(group.Key + BonusSuffix)
                && group.Zip(group.Skip(1)).Any(pair => pair.Second.WaveTimeSec - pair.First.WaveTimeSec > MostSecondsBetweenWaves))
                problems.Add($"WaveSpec_Data: the waves of {group.Key} leave strong heroes waiting for more than {MostSecondsBetweenWaves} seconds");
        }
    }

    /// <summary>A stage ends when its boss falls, so one stands in the last wave and none before.</summary>
    private bool EndsWithItsBoss(StageSpec stage)
    {
        List<WaveSpec> waves = [.. WaveGroups[stage.WaveGroupName]];
        // FindIndex gives the first wave with a boss, so an earlier boss fails the test, and so
        // does a missing one, with -1. Without the check on Count an unknown group would pass, as
        // -1 equals 0 - 1.
        return waves.Count > 0 && waves.FindIndex(wave => SpawnedBy(wave).Any(Bosses.Contains)) == waves.Count - 1;
    }

    /// <summary>One for each wave, and kept in one map with those, so their numbers must differ.</summary>
    private bool HasBonusWaves(StageSpec stage)
    {
        IEnumerable<WaveSpec> waves = WaveGroups[stage.WaveGroupName], bonus = WaveGroups[stage.WaveGroupName + BonusSuffix];
        // The first three cells count by position, so a gap among them fails even if later cells
        // are filled.
        bool namesThreeMimics = bonus.All(wave => !SpawnedBy(wave).Take(3).Any(SpecItemStringNullChecker.isNone));
        // With waves 1 to 3, bonus waves 4 to 6 pass, while 3 to 5 share the 3 and fail. Equal
        // counts also rule out a missing bonus group for a stage that has waves.
        return namesThreeMimics && bonus.Count() == waves.Count()
            && !bonus.IntersectBy(waves.Select(wave => wave.Index), wave => wave.Index).Any();
    }

    /// <summary>
    /// Empty cells are kept, so a name's position still tells its column; callers must skip the
    /// blanks themselves.
    /// </summary>
    private static IEnumerable<string> SpawnedBy(WaveSpec row) =>
    [
        row.MonsterName1, row.MonsterName2, row.MonsterName3, row.MonsterName4, row.MonsterName5, row.MonsterName6, row.MonsterName7,
        row.MonsterName8, row.MonsterName9,
    ];

    private void CheckScenario(HashSet<int> dropSets)
    {
        // A cell with 0 names nothing, so a stage may go without a drop set, a reward item or a
        // guerrilla dungeon. Asking for GuerrillaStages here may read that table, and then its
        // problems are listed at this point.
        ScenarioStages.Names(dropSets, row => [row.DropSetId, row.EventDropSetId])
            .Names(ItemIds, row => row.RewardItemId)
            .Names(GuerrillaStages.Set(row => row.StageIndex), row => row.GuerrillaDungeonID)
            .Must(row => row.PlayerExpReward > 0 && row.HeroExpReward > 0 && row.RewardGold > 0)
            .Must(row => row.RewardMin > 0 && row.RewardMin <= row.RewardMax);
        // The opening fight is numbered apart from the dungeons and would break the sequence of
        // its group. Grouping keeps the table's order, so the first and last entries of a group
        // are its first and last rows.
        foreach (List<ScenarioDungeonStageSpec> stages in ScenarioStages.Where(row => row.StageIndex != OpeningFightIndex)
                     .GroupBy(Dungeon).Select(dungeon => dungeon.ToList()))
        {
            int first = stages[0].StageIndex;
            // Fifteen stages that start at 16 must run from 16 to 30 without a gap and in this
            // order.
            if (!stages.Select(row => row.StageIndex).SequenceEqual(Range(first, first + StagesADifficulty - 1)))
                problems.Add($"StageSpec_Scenario: dungeon {Dungeon(stages[0])} needs {StagesADifficulty} stages in order");
            // The last row is taken as the boss stage, which holds only if the order checked above
            // is right. Its reward must exist among the items and be equipment.
            if (!Items.Any(item => item.UniqueIndex == stages[^1].RewardItemId && item.IsEquipment))
                problems.Add($"StageSpec_Scenario: the first win over the last boss of dungeon {Dungeon(stages[0])} brings no gear");
        }
        // Rules of the form "other case or condition" bind only the rows that fail the first half:
        // the place in the numbering is not asked of the opening fight, and the tutorial boss is
        // asked of nothing else.
        ScenarioStages.Must(row => row.RequireActingpower > 0)
            .Must(row => row.StageIndex == OpeningFightIndex || IsNumberedByItsPlace(row))
            .Must(row => row.UniqueName != SharedConstants.FirstStageLimit || row.Difficulty == DifficultyType.Easy)
            .Must(row => row.GuerrillaDungeonProb >= 0 && row.GuerrillaDungeonProb <= 1)
            .Must(row => row.StageIndex != OpeningFightIndex || WaveGroups[row.WaveGroupName].SelectMany(SpawnedBy).Contains("Tutorial_Boss_01"));
        // These stages are looked up by number, since a rule on rows can't notice that a row is
        // absent.
        foreach (int stage in (int[])[1, ScenarioDungeonStageSpecManager.LastNormalWorldIndex, OpeningFightIndex,
                     ScenarioDungeonStageSpecManager.FirstHonorWorldIndex])
        {
            if (!ScenarioStages.Any(row => row.StageIndex == stage)) problems.Add($"StageSpec_Scenario: stage {stage} is missing");
        }

        // Each difficulty counts as a dungeon of its own here, because the tuple compares both
        // parts.
        static (int, DifficultyType) Dungeon(ScenarioDungeonStageSpec stage) => (stage.DungeonIndex, stage.Difficulty);
    }

    /// <summary>Easy, normal and hard of one dungeon, then the next; each world has the four dungeons that its map shows.</summary>
    private static bool IsNumberedByItsPlace(ScenarioDungeonStageSpec stage)
    {
        const int difficulties = 3;
        // In the honor world the same offset is taken off the stage index and the dungeon index,
        // so one formula serves both worlds.
        int world = ScenarioDungeonStageSpecManager.IsOfHonorWorld(stage) ? SharedConstants.HonorDungeonIndexOffset : 0;
        // Stage 20 gives (20 - 1) / 15 = 1, the second block, so dungeon 1 / 3 + 1 = 1 on the
        // difficulty after easy. Stage 46 gives block 3, which is dungeon 2 on easy.
        int index = stage.StageIndex - world, block = (index - 1) / StagesADifficulty;
        // The range must be checked too, because integer division cuts towards zero: index 0 gives
        // -1 / 15 = 0 and would pass as part of the first block.
        return index is >= 1 and <= ScenarioDungeonStageSpecManager.LastNormalWorldIndex
            && stage.DungeonIndex - world == block / difficulties + 1
            && stage.Difficulty == DifficultyType.Easy + block % difficulties;
    }

    /// <summary>
    /// Holds the rules that stage tables share, so a new stage type should be read through here.
    /// The level actor is checked twice because the names rule accepts an empty cell or "none",
    /// while a stage needs an actor that exists. Infinite stages are let off the last two rules, on
    /// the boss in the last wave and on the highest wave level.
    /// </summary>
    private CheckedTable<T> ReadStages<T>(string name, StageType type) where T : StageSpec, new() =>
        Read<T>(name, row => row.UniqueName)
            .Unique(row => row.StageIndex)
            .Unique(row => row.UniqueName)
            .Must(row => row.Type == type && row.StageLevel > 0 && row.RequireActingpower >= 0)
            .Names(Levels.Set(row => row.UniqueName), row => row.LevelActorName)
            .Must(row => Levels.Any(level => level.UniqueName == row.LevelActorName))
            .Must(row => WaveGroups.Contains(row.WaveGroupName))
            .Must(row => type == StageType.Infinite || EndsWithItsBoss(row))
            .Must(row => type == StageType.Infinite || WaveGroups[row.WaveGroupName].All(wave => wave.WaveLevel <= HighestWaveLevel));
}
