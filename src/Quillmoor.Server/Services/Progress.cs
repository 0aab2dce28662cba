namespace Quillmoor.Server.Services;

/// <summary>Counts what a player does, for quests, missions and achievements: the client sends no counters.</summary>
internal sealed class Progress(Realm realm) : RealmPart(realm)
{
    /// <summary>Tells every kind of quest. Call it once the deed's effects are in the account, wherever the client reports it too.</summary>
    public void Report(Player player, Deed deed) => Realm.Families.ForEach(family => family.Count(player, deed));

    /// <summary>Something has happened so many more times.</summary>
    public void Report(Player player, QuestSpec.MissionTypes kind, int amount = 1)
    {
        if (amount <= 0) return;
        string key = kind.ToString();
        foreach (Dictionary<string, int> counters in CountersOf(player.Account))
            counters[key] = int.CreateSaturating((long)counters.GetValueOrDefault(key) + amount);
    }

    /// <summary>A level or an index has been reached.</summary>
    public void ReportValue(Player player, QuestSpec.MissionTypes kind, int value)
    {
        string key = kind.ToString();
        AccountInfo account = player.Account;
        account.MissionStates[key] = CommonCalculator.AllTimeMissionValue(kind, account.MissionStates.GetValueOrDefault(key), value);
        account.DailyMissionStates[key] = account.WeeklyMissionStates[key] = value;
    }

    /// <summary>A floor has been built, or has risen to this level.</summary>
    public void ReportFloorLevel(Player player, LevelType floor, int level)
    {
        if (CommonCalculator.GetFloorLevelMission(floor) is { } kind) ReportValue(player, kind, level);
        Report(player, Deed.Raised(floor));
    }

    /// <summary>Null while the current one has not been taken.</summary>
    public MainQuestSpec? StartedMainQuest(Player player) =>
        player.Account.MainQuestInfo is { CurrentInstanceID: not 0 } state ? Tables.MainQuests.FindQuestByIndex(state.CurrentQuestIndex) : null;

    /// <summary>Whether the tutorial of this main quest is over, with which the quest has been told. Until then each login brings it.</summary>
    public bool HasEndedTutorial(Player player, int quest)
    {
        MainQuestInfo state = player.Account.MainQuestInfo;
        return state.CurrentQuestIndex > quest || (state is { CurrentInstanceID: not 0, Untold: null } && state.CurrentQuestIndex == quest);
    }

    /// <summary>Whether this feature waits for no main quest any more.</summary>
    public bool HasOpened(Player player, MainQuestLockContentType content)
    {
        int current = player.Account.MainQuestInfo.CurrentQuestIndex;
        return Tables.MainQuests.FindAwaitedOpener(content, current, StartedMainQuest(player) is not null) is null;
    }

    public void RequireOpened(Player player, MainQuestLockContentType content) =>
        Require.That(HasOpened(player, content), ServerFailureType.MainQuestNotCleared);

    /// <summary>The main quest's order, while it waits for a piece of work to be done with its own items; otherwise null.</summary>
    public PubQuestItemRequestSpec? QuestSupplyFor(Player player, Deed work) =>
        RequestRules.SupplyFor(work, StartedMainQuest(player), player.Account.MainQuestInfo.CurrentProgress, HoldingsOf(player));

    /// <summary>What a piece of work takes in place of its own materials while the main quest waits for it; otherwise null.</summary>
    public List<(int Item, int Count)>? QuestMaterialsFor(Player player, Deed work) =>
        QuestSupplyFor(player, work) is { } supply ? MaterialRules.Of(supply) : null;

    /// <summary>Begins the new day and the new week, before anything is counted in them.</summary>
    public void CatchUp(Player player)
    {
        Periods periods = player.Record<Periods>("progress");
        AccountInfo account = player.Account;
        if (periods.DayEnd is not { } dayEnd || dayEnd <= Clock.Now)
        {
            account.DailyMissionStates.Clear();
            account.DailyMissionClearList.Clear();
        }
        if (periods.WeekEnd is not { } weekEnd || weekEnd <= Clock.Now)
        {
            account.WeeklyMissionStates.Clear();
            account.WeeklyMissionClearList.Clear();
        }
        periods.DayEnd = Clock.NextMidnight;
        periods.WeekEnd = CommonCalculator.NextWeeklyMissionStartTime(Clock.Now);
    }

    private static Dictionary<string, int>[] CountersOf(AccountInfo account) =>
        [account.MissionStates, account.DailyMissionStates, account.WeeklyMissionStates];

    private sealed class Periods
    {
        public UTCDateTime? DayEnd { get; set; }
        public UTCDateTime? WeekEnd { get; set; }
    }
}
