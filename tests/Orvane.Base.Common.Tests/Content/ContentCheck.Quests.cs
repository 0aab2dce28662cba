/*
 * Checks that the quest tables agree with each other and with stories, items, heroes and stages.
 * CheckQuests reads the goals first, since their ids are what CheckRequests compares commissions,
 * main quests and event quests with. CheckActing does the same work for both tables of acting
 * goals, CheckOpenings follows what the main quests unlock, and CheckInvasion covers the advent
 * calendar and its rewards. Findings made outside the chained rules go to the shared problems
 * list.
 */
using System.Globalization;
using Orvane.Base.Common.Quests;

namespace Orvane.Base.Common.Tests.Content;

public sealed partial class ContentCheck
{
    /// <summary>The advent event comes every other Monday: some days to prepare, then the invasion.</summary>
    private const int AdventEveryDays = 14, AdventPreparationDays = 3, AdventInvasionDays = 7;

    // What the game asks the main quests about: a content without its quest stays locked for ever.
    private static readonly string[] openedByQuests =
    [
        "CashShop", "HonorShop", "Blacksmith", "TrainingRoom", "TrainingRoom_Reinforce", "Restaurant", "DailyDungeon", "BlackSmith_Evo_Mod",
        "TrainingRoom_Evo_Skl", "TrainingRoom_Trn", "PvP", "Bedroom", "AlchemyRoom", "GameRoom",
    ];

    /// <summary>
    /// Kept after the first use. Stage and alignment together name a row, because one stage can
    /// have several stories.
    /// </summary>
    private CheckedTable<StoryScriptSpec> Stories =>
        field ??= Read<StoryScriptSpec>("StoryScriptSpec_Data", row => $"{row.StageUniqueName} {row.StoryAlign}");

    private void CheckQuests()
    {
        HashSet<string> stories = Stories.Unique(row => (row.StageUniqueName, row.EntryPoint, row.StoryAlign))
            .Set(row => row.StageUniqueName);
        Read<LockedContentSpec>("LockedContentSpec_Data", row => row.ContentLockType).Names(stories, row => row.StoryScript);
        // The ids of the three goal tables, kept apart because each has its own column in a
        // request and the same number may occur in more than one of them.
        Goals goals = new(
            Read<PubCollectingRequestSpec>("PubRequestSpec_TypeCollecting", row => row.UniqueID).Unique(row => row.UniqueID)
                .Names(ItemIds, row => [row.ItemID_01, row.ItemID_02, row.ItemID_03, row.ItemID_04, row.ItemID_05]).Must(row => row.Num_01 > 0)
                .Set(row => row.UniqueID),
            CheckActing(Read<PubActingRequestSpec>("PubRequestSpec_TypeActing", row => row.UniqueID)),
            Read<PubPlayingRequestSpec>("PubRequestSpec_TypePlaying", row => row.UniqueID).Unique(row => row.UniqueID)
                .Must(row => row.SpawnTime > 0 && row.SpawnIntervalMax >= row.SpawnIntervalMin && row.ClearConditionNum > 0)
                .Set(row => row.UniqueID));
        // These goals also name the items to bring, so those are compared with the item ids before
        // the common rules for acting goals run.
        HashSet<int> questItems = CheckActing(Read<PubQuestItemRequestSpec>("PubRequestSpec_TypeQuestItem", row => row.UniqueID)
            .Names(ItemIds, row => [row.MaterialItemID1, row.MaterialItemID2, row.MaterialItemID3, row.MaterialItemID4, row.MaterialItemID5]));

        // Frequency and running time are required of commissions only; main and event quests pass
        // through the same CheckRequests without this rule.
        CheckRequests(Read<PubRequestSpec>("PubRequestSpec_Data", row => row.Id), goals).Must(row => row.RequestFrequency > 0 && row.RunningTime > 0);
        CheckedTable<MainQuestSpec> main = CheckRequests(Read<MainQuestSpec>("PubRequestSpec_Main", row => row.Id), goals)
            .Names(questItems, row => row.RequestTypeQuestItem)
            .Names(stories, row => [row.NpcDescTypeValue1, row.NpcDescTypeValue2, row.NpcDescTypeValue3, row.NpcDescTypeValue4,
                row.NpcDescTypeValue5]);
        main.Must(GivesAHeroByName);
        // Ids must be 1, 2, 3 and so on in the order of the rows. A gap, a repeat or two swapped
        // rows fail, which matters to the limits in ReplaysAllowed and WaitAllowed, as they go by
        // quest id.
        if (!main.Select(row => row.Id).SequenceEqual(Range(1, main.Count))) problems.Add("PubRequestSpec_Main: quests are numbered from 1");
        CheckOpenings(main);

        // Events name branches and branches name events, so both tables are read before either
        // reference can be compared.
        CheckedTable<PubQuestBranchSpec> branches = Read<PubQuestBranchSpec>("PubRequestSpec_TypeBranch", row => row.UniqueID)
            .Unique(row => row.UniqueID);
        CheckedTable<EventQuestSpec> events = CheckRequests(Read<EventQuestSpec>("PubRequestSpec_Event", row => row.Id), goals)
            .Names(questItems, row => row.RequestTypeQuestItem)
            .Names(stories, row => row.Dialogs().Select(dialog => dialog.Story))
            .Names(branches.Set(row => row.UniqueID), row => row.RequestTypeBranch);
        // Links within the event table need its complete set of ids. A quest that ends in a branch
        // must be followed by one of type Branch, and a quest other than the first must be
        // reachable: quest 3 passes if some quest has 3 as its next, or if a branch offers 3 as a
        // choice.
        events.Names(events.Set(row => row.Id), row => row.NextQuestId)
            .Must(GivesAHeroByName)
            .Must(row => row.DropSetType != MainQuestDropsetType.Branch
                || events.Any(next => next.Id == row.NextQuestId && next.RequestType == PubRequestType.Branch))
            .Must(row => row.Id == 1 || events.Any(before => before.NextQuestId == row.Id) || branches.SelectMany(ChoicesOf).Contains(row.Id));
        branches.Names(events.Set(row => row.Id), ChoicesOf);

        // Hero rewards, named or random, are accepted only for achievements; other mission types
        // must pay with something else.
        CheckedTable<QuestSpec> missions = Read<QuestSpec>("QuestSpec_Quest", row => row.Id)
            .Unique(row => row.Id)
            .Must(row => row.ClearValue > 0 && row.RewardAmountGLB > 0)
            .Names(ItemIds, row => row.RewardItemID)
            .Must(row => row.Type == QuestSpec.Types.Achievement
                || row.RewardType is not (QuestSpec.RewardTypes.Hero or QuestSpec.RewardTypes.RandomHero));
        // Taken from the whole table, so a mission may come after one that stands further down.
        // NoPriorQuestId marks the start of a chain.
        HashSet<int> ids = missions.Set(row => row.Id);
        missions.Must(row => row.PriorQuestId == QuestSpec.NoPriorQuestId || ids.Contains(row.PriorQuestId));
        CheckInvasion();
    }

    private static IEnumerable<int> ChoicesOf(PubQuestBranchSpec row) =>
        [row.BranchQuestId1, row.BranchQuestId2, row.BranchQuestId3, row.BranchQuestId4, row.BranchQuestId5];

    /// <summary>
    /// Zero in a goal column means no goal of that kind, and the last three rules tie each column
    /// to the request type in both directions: a Collecting request needs a collecting goal, and no
    /// other type may have one. The icon rule counts places, not pieces: three swords and twenty of
    /// one ingredient take 3 + 1 = 4 places. The table is returned so that callers can add rules of
    /// their own.
    /// </summary>
    private CheckedTable<T> CheckRequests<T>(CheckedTable<T> rows, Goals goals) where T : PubRequestSpec =>
        rows.Unique(row => row.Id)
            .Names(goals.Collecting, row => row.RequestTypeCollecting)
            .Names(goals.Acting, row => row.RequestTypeActing)
            .Names(goals.Playing, row => row.RequestTypePlaying)
            .Names(ScenarioStages.Set(row => row.UniqueName), row => row.RequestLevel)
            .Names(ItemIds, row => [row.DropItemID1, row.DropItemID2, row.DropItemID3, row.DropItemID4, row.DropItemID5])
            .Must(row => ItemsShownFor(row) <= RequestRules.IconPlaces)
            .Must(row => (row.RequestTypeCollecting != 0) == (row.RequestType == PubRequestType.Collecting))
            .Must(row => (row.RequestTypeActing != 0) == (row.RequestType == PubRequestType.Acting))
            .Must(row => (row.RequestTypePlaying != 0) == (row.RequestType == PubRequestType.Playing));

    /// <summary>
    /// Quests whose drop is not a hero pass without a look at DropHero.
    /// </summary>
    private bool GivesAHeroByName(MainQuestSpec row) => row.DropSetType != MainQuestDropsetType.Hero
        || Heroes.Any(hero => hero.UniqueName == row.DropHero);

    /// <summary>Each piece of equipment is different, and takes a place of its own.</summary>
    private int ItemsShownFor(PubRequestSpec row) =>
        Amounts.Rewards(row).Sum(slot => Items.Any(item => item.UniqueIndex == slot.Item && item.IsEquipment) ? slot.Count : 1);

    /// <summary>
    /// What MissionTarget may hold depends on the mission type, so each rule lets other types
    /// through and tests only its own. A dungeon target is a stage name, an exploration target a
    /// number from 1 to 99, a floor target All or a LevelType. Returns the ids for the goal columns
    /// of the requests.
    /// </summary>
    private HashSet<int> CheckActing<T>(CheckedTable<T> rows) where T : PubActingRequestSpec
    {
        HashSet<string> stages = ScenarioStages.Select(row => row.UniqueName).Concat(EventStages.Select(row => row.UniqueName)).ToHashSet();
        return rows.Unique(row => row.UniqueID)
            .Must(row => row.ClearConditionNum > 0)
            .Must(row => row.MissionType != PubRareRequestMissionType.Dungeon || stages.Contains(row.MissionTarget))
            .Must(row => row.MissionType != PubRareRequestMissionType.Exploration
                || (int.TryParse(row.MissionTarget, out int spot) && spot is > 0 and < 100))
            .Must(row => row.MissionType != PubRareRequestMissionType.FloorReinforce || row.MissionTarget == "All"
                || Enum.TryParse<LevelType>(row.MissionTarget, out _))
            .Set(row => row.UniqueID);
    }

    private void CheckOpenings(CheckedTable<MainQuestSpec> quests)
    {
        // Except leaves the contents that no quest opens, so each missing one is reported once,
        // wherever the quests stand.
        foreach (string? content in openedByQuests.Except(quests.Select(row => row.OpenContentValue)))
            problems.Add($"PubRequestSpec_Main: nothing opens {content}");
        (int, string)[] tutorials = new[] { (SharedConstants.TutorialQuestShop, "CashShop"), (SharedConstants.TutorialQuestHonorShop, "HonorShop") };
        // For these two contents it is not enough that some quest opens them; the tutorial counts
        // on a certain quest id. A missing quest gives null and is reported as well.
        foreach ((int id, string content) in tutorials)
        {
            if (quests.FirstOrDefault(row => row.Id == id)?.OpenContentValue != content)
                problems.Add($"PubRequestSpec_Main: quest {id} opens {content}");
        }

        // Cleared easy stages open the next one only below the limit that the quests move up.
        List<string> stages = ScenarioStages.Where(row => row.Difficulty == DifficultyType.Easy).Select(row => row.UniqueName).ToList();
        // An index into the easy stages, so the first quest that opens stages must reach at least
        // the second stage.
        int limit = 0;
        foreach (MainQuestSpec quest in quests.Where(quest => quest.OpenContentType == MainQuestOpenContentType.Scenario))
        {
            int next = stages.IndexOf(quest.OpenContentValue);
            // The limit must rise with each such quest: indexes 4, 9 and 9 report the third one. A
            // name that is not an easy stage gives -1 and is caught by the same test.
            if (next <= limit) problems.Add($"PubRequestSpec_Main: quest {quest.Id} opens nothing new");
            limit = next;
        }
    }

    private void CheckInvasion()
    {
        // Times are in hours: 3 days to prepare are 72 and 7 days of invasion are 168. Together
        // they take 10 of the 14 days between two openings, so runs do not overlap.
        HashSet<int> advents = Read<AdventSpec>("AdventSpec_Data", row => row.UniqueID)
            .Unique(row => row.UniqueID)
            .Must(row => row.PreparatoryTime == AdventPreparationDays * 24 && row.AdventTime == AdventInvasionDays * 24)
            .Set(row => row.UniqueID);
        CheckedTable<AdventTimeSpec> times = Read<AdventTimeSpec>("AdventTimeSpec_Data", row => row.AdventOpenDate)
            .Must(row => advents.Contains(row.AdventIndex));
        // 21 years of 365 days are 7665 days. At 14 days a row that takes at least 548 rows, since
        // 547 reach only 7658 days.
        const int yearsAhead = 21;
        // Row 0 must be the calendar's epoch, row 1 fourteen days later, and so on. The dates are
        // compared as text, so another spelling of the same moment fails too.
        IEnumerable<string> mondays = times.Select((_, run) => GameCalendar.Epoch.AddDays(run * AdventEveryDays))
            .Select(day => day.ToString("yyyy-MM-dd'T00:00:00Z'", CultureInfo.InvariantCulture));
        if (!times.Select(row => row.AdventOpenDate).SequenceEqual(mondays) || times.Count * AdventEveryDays < yearsAhead * 365)
            problems.Add($"AdventTimeSpec_Data: needs every other Monday of the calendar's first {yearsAhead} years");
        HashSet<int> wares = Read<AdventBaseQuestSpec>("AdventSpec_QuestTypeBase", row => row.UniqueID)
            .Unique(row => row.UniqueID)
            .Names(ItemIds, row => [row.ItemID_01, row.ItemID_02, row.ItemID_03, row.ItemID_04, row.ItemID_05])
            .Set(row => row.UniqueID);
        HashSet<int> deeds = Read<AdventRareQuestSpec>("AdventSpec_QuestTypeRare", row => row.UniqueID)
            .Unique(row => row.UniqueID)
            .Must(row => row.ClearConditionNum > 0)
            .Set(row => row.UniqueID);
        // A quest id may come back in another group; only the pair of group and id has to be
        // unique.
        Read<AdventQuestSpec>("AdventSpec_DungeonQuest", row => row.QuestID)
            .Unique(row => (row.QuestGroupID, row.QuestID))
            .Names(wares, row => row.RequestTypeBase)
            .Names(deeds, row => row.RequestTypeRare)
            .Names(DropSets.Set(row => row.id), row => row.DropSetId);
        // The reward values are text whose meaning depends on the type beside them: a unique name
        // for a hero, an index for an item. NamesOf picks the values of one kind, so that each is
        // looked up in the right table.
        CheckedTable<AdventRewardSpec> rewards = Read<AdventRewardSpec>("AdventSpec_Reward", row => row.RewardID)
            .Unique(row => (row.RewardGroupID, row.RewardID))
            .Must(row => row.AchievePoint > 0)
            .Names(Heroes.Set(row => row.UniqueName), row => NamesOf(row, AdventRewardType.Hero))
            .Names(Items.Set(row => row.UniqueIndex.ToString(CultureInfo.InvariantCulture)), row => NamesOf(row, AdventRewardType.Item));
        ILookup<int, AdventRewardSpec> ladders = rewards.ToLookup(row => row.RewardGroupID);
        // No step may give a better hero or item than the step of its group with the most points.
        // The row itself is in the group, so MaxBy finds a step and the null mark holds.
        rewards.Must(row => StarsOf(row) <= StarsOf(ladders[row.RewardGroupID].MaxBy(step => step.AchievePoint)!));

        // A row has two reward places, so this gives none, one or two values.
        static IEnumerable<string> NamesOf(AdventRewardSpec row, AdventRewardType kind)
        {
            if (row.RewardType1 == kind) yield return row.Value1;
            if (row.RewardType2 == kind) yield return row.Value2;
        }

        // Puts hero grades and item rarities on one number scale and takes the highest. A step
        // with neither counts as -1, below any step with a grade of zero or more, so gold alone
        // may stand under a hero but not above one.
        int StarsOf(AdventRewardSpec row)
        {
            IEnumerable<string> heroes = NamesOf(row, AdventRewardType.Hero), items = NamesOf(row, AdventRewardType.Item);
            return Heroes.Where(hero => heroes.Contains(hero.UniqueName)).Select(hero => (int)hero.Grade)
                .Concat(Items.Where(item => items.Contains(item.UniqueIndex.ToString(CultureInfo.InvariantCulture))).Select(item => (int)item.Rarity))
                .DefaultIfEmpty(-1).Max();
        }
    }

    private sealed record Goals(HashSet<int> Collecting, HashSet<int> Acting, HashSet<int> Playing);
}
