/*
 * Checks the tables of waves, stages, formations and explorations, both row by row and against
 * each other. CheckDungeons runs it all. ReadStages applies the rules that the stage tables share,
 * and the caller then chains on the rules of one kind. Tables needed in several places are
 * properties that read on first use and keep the result. The checks of numbering and order add
 * their own text to the shared problems list and go on, so that one run can report several
 * mistakes.
 */
using Orvane.Base.Common.Spec;
using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Orvane.Base.Common.Content;

public sealed partial class ContentCheck
{
    /// <summary>
    /// Kept after the first read, because each stage table looks up its wave groups here.
    /// </summary>
    private CheckedTable<WaveSpec> Waves => field ??= Read<WaveSpec>("WaveSpec_Data", row => $"{row.WaveGroup} {row.Index}");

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
        // CheckScenario has already loaded this table, so the shared rules of ReadStages are not
        // run on it again.
        GuerrillaStages.Must(row => row.RewardGold > 0);
        EventStages.Names(dropSets, row => row.DropSetId);
        ReadStages<WeeklyDungeonStageSpec>("StageSpec_Weekly", StageType.Weekly)
            .Names(dropSets, row => row.DropSetId)
            .Unique(row => (row.Week, row.Difficulty));
        ReadStages<AdventDungeonStageSpec>("AdventSpec_DungeonStage", StageType.Advent)
            .Must(row => row.RequireActingticket > 0 && row.RewardPoint > 0);
        HashSet<string> groups = Waves.Set(row => row.WaveGroup);
        // Besides its own wave group, which ReadStages demands, such a stage needs a second one
        // for the bonus: a stage with group "A" needs both "A" and "A_Bonus".
        ReadStages<InfiniteDungeonStageSpec>("StageSpec_Mimic", StageType.Infinite).Must(row => groups.Contains(row.WaveGroupName + "_Bonus"));

        // The five positions must be five different places from 1 to 9. Places out of range are
        // dropped and doubles merged before counting, so 1, 2, 3, 4, 4 and 0, 1, 2, 3, 4 both
        // leave four and fail.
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
        // Each spot must exist in the 100s and in the 200s under the same last two digits: row 305
        // needs rows 105 and 205.
        rows.Must(row => spots.Contains(row.UniqueIndex % 100 + 100) && spots.Contains(row.UniqueIndex % 100 + 200));
        // These rows point to guerrilla stages by unique name, whereas scenario stages point to
        // them by stage index.
        Read<ExplorationEventFindGuerrillaSpec>("ExplorationSpec_DungeonList", row => row.DungeonEventId)
            .Names(GuerrillaStages.Set(row => row.UniqueName), row => row.GuerrillaStageUniqueName)
            .Must(row => row.Frequency > 0);
    }

    private void CheckWaves()
    {
        // Only rows of Heroes whose actor type is Monster count as known names, and at least one
        // of the nine columns must hold something other than blank or "none".
        Waves.Unique(row => (row.WaveGroup, row.Index))
            .Must(row => row.WaveTimeSec > 0 && row.WaveLevel > 0)
            .Names(Heroes.Where(row => row.ActorType == ActorType.Monster).Select(row => row.UniqueName).ToHashSet(), SpawnedBy)
            .Must(row => SpawnedBy(row).Any(name => !string.IsNullOrEmpty(name) && name != "none"));
        foreach (IGrouping<string, WaveSpec> group in Waves.GroupBy(row => row.WaveGroup))
        {
            // Grouping keeps the order of the table, so the rows must also stand in order: 1, 3, 2
            // fails just as 0, 1, 2 does. Rows of other groups may lie between them.
            if (!group.Select(row => row.Index).SequenceEqual(Range(1, group.Count())))
                problems.Add($"WaveSpec_Data: {group.Key} is not numbered from 1");
        }
    }

    /// <summary>
    /// All nine columns, blanks included, so callers must allow for empty names. A further monster
    /// column has to be added here to be checked.
    /// </summary>
    private static IEnumerable<string> SpawnedBy(WaveSpec row) =>
    [
        row.MonsterName1, row.MonsterName2, row.MonsterName3, row.MonsterName4, row.MonsterName5, row.MonsterName6, row.MonsterName7,
        row.MonsterName8, row.MonsterName9,
    ];

    private void CheckScenario(HashSet<int> dropSets)
    {
        ScenarioStages.Names(dropSets, row => [row.DropSetId, row.EventDropSetId])
            .Names(ItemIds, row => row.RewardItemId)
            .Names(GuerrillaStages.Set(row => row.StageIndex), row => row.GuerrillaDungeonID)
            .Must(row => row.PlayerExpReward > 0 && row.HeroExpReward > 0 && row.RewardGold > 0);
        // Unlocking walks through the indexes, and knows a dungeon's first and last stage by their names.
        foreach (List<ScenarioDungeonStageSpec> stages in ScenarioStages.GroupBy(Dungeon).Select(dungeon => dungeon.ToList()))
        {
            // A dungeon that begins at index 16 must run without a gap to 30. The two searches for
            // "_01" make sure that the first stage has it in its name and no other does. "_15" is
            // sought in the wave group's name and must first appear in the last row. A search that
            // finds nothing gives -1 and fails too.
            if (stages.Count != 15
                || !stages.Select(row => row.StageIndex).SequenceEqual(Range(stages[0].StageIndex, stages[0].StageIndex + 14))
                || stages.FindIndex(row => row.UniqueName.Contains("_01")) != 0 || stages.FindLastIndex(row => row.UniqueName.Contains("_01")) != 0
                || stages.FindIndex(row => row.WaveGroupName.Contains("_15")) != 14)
            {
                problems.Add($"StageSpec_Scenario: dungeon {Dungeon(stages[0])} needs 15 stages in order, named from _01 to _15");
            }
        }
        // 10001 is the honor twin of stage 1, by SharedConstants.HonorDungeonIndexOffset.
        foreach (int stage in new[] { 1, 180, 10001 })
        {
            if (!ScenarioStages.Any(row => row.StageIndex == stage)) problems.Add($"StageSpec_Scenario: stage {stage} is missing");
        }

        // The same index at another difficulty is a dungeon of its own, with its own 15 stages.
        static (int, DifficultyType) Dungeon(ScenarioDungeonStageSpec stage) => (stage.DungeonIndex, stage.Difficulty);
    }

    /// <summary>
    /// Reads a stage table and applies the common rules: the type belongs to this table, and the
    /// level and wave group exist. Index and name are unique within one table only, as each call
    /// sees just its own rows. Acting power may be 0, but the stage level may not.
    /// </summary>
    private CheckedTable<T> ReadStages<T>(string name, StageType type) where T : StageSpec, new() =>
        Read<T>(name, row => row.UniqueName)
            .Unique(row => row.StageIndex)
            .Unique(row => row.UniqueName)
            .Must(row => row.Type == type && row.StageLevel > 0 && row.RequireActingpower >= 0)
            .Names(Levels.Set(row => row.UniqueName), row => row.LevelActorName)
            .Must(row => Levels.Any(level => level.UniqueName == row.LevelActorName))
            .Must(row => Waves.Any(wave => wave.WaveGroup == row.WaveGroupName));
}
