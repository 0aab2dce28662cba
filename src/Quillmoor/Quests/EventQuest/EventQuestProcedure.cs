namespace Quillmoor;

/// <summary>Counts an action for the current event quest, says beforehand whether a party would count, and leads on to a choice.</summary>
public static class EventQuestProcedure
{
    private static EventQuestDataManager Quests => Game.PlayerData.EventQuestDataManager;

    /// <summary>So many of an item have just come or gone.</summary>
    public static void CheckBaseCommission(int baseItemIndex, int stackCount)
    {
        EventQuestSpec? quest = Quests.StartedQuest;
        CollectionChange change = RequestRules.CheckCollection(quest, baseItemIndex, stackCount, PlayerHoldings.Current);
        if (change == CollectionChange.None) return;
        if (change == CollectionChange.JustCompleted) AnnounceGoal(quest!);
        else Game.PlayerData.PubRequestDataManager.SetNewIcon();
        Game.EventQuestManager.RefreshState();
        QuestInfo.Refresh();
    }

    /// <summary>False if the stage is the quest's, but the party lacks the hero whom it asks for.</summary>
    public static bool CheckMissionTarget(StageSpec stageSpec, List<HeroData> heroList) => !LacksHero(Deed.Cleared(stageSpec, SpecsOf(heroList)));

    public static bool CheckMissionTarget(ExplorationSpec expSpec, List<HeroData> heroList) => !LacksHero(Deed.Explored(expSpec, SpecsOf(heroList)));

    /// <summary>For a party that would not count.</summary>
    public static void AskToGoWithoutTarget(Action go)
    {
        int? line = RequestRules.MissionOf(Quests.StartedQuest)?.UsingHeroSetID;
        HeroSpec? wanted = Game.HeroSpec.CollectableHeroSpecs.Find(hero => hero.SetID == line);
        string name = wanted is null ? "" : Game.HeroNameLangSpec.FindByName(wanted.UiNameId);
        UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_EventQuest_CheckMissionTarget, name), go);
    }

    /// <summary>A quest that leads to a choice completes itself.</summary>
    public static void CheckBranchQuest()
    {
        if (Quests.StartedQuest is { DropSetType: MainQuestDropsetType.Branch } quest) Game.Run(CompleteOutsideDungeon(quest));
    }

    /// <summary>Starts the choice that is on offer, and lets the player choose.</summary>
    public static void BeginChoice()
    {
        if (!EventQuestDataManager.IsEventRunning || Quests.CurrentQuestSpec is not { RequestType: PubRequestType.Branch } choice) return;
        if (Quests.CurrentInstanceID != 0) Game.Run(CreateBranchWindow());
        else Quests.StartQuest(choice, () => Game.Run(CreateBranchWindow()));
    }

    /// <summary>For <see cref="DeedProcedure"/>.</summary>
    public static void Count(Deed deed)
    {
        if (Quests.StartedQuest is not { } quest || RequestRules.MissionOf(quest) is not { } mission) return;
        if (!EventQuestSpecManager.AcceptsParty(quest, deed)) return;
        int before = Quests.CurrentProgress;
        Quests.SetCurrentProgress(RequestRules.Advance(quest, before, deed, PlayerHoldings.Current));
        if (RequestRules.ReachesGoal(mission, before, Quests.CurrentProgress)) AnnounceGoal(quest);
    }

    private static IEnumerable<HeroSpec> SpecsOf(List<HeroData> heroes) => heroes.Select(hero => hero.HeroSpec);

    private static bool LacksHero(Deed deed) => RequestRules.MissionOf(Quests.StartedQuest) is { } mission
        && RequestRules.Matches(mission, deed)
        && !mission.CheckUsingHero(deed.Heroes);

    private static void AnnounceGoal(EventQuestSpec quest)
    {
        UiSysMsgRequestClear.CreateAndPushMessage(quest);
        CheckBranchQuest();
    }

    /// <summary>The server hears of a win only when its reward is fetched, and the stage's result would cover the choice.</summary>
    private static IEnumerator<Wait> CompleteOutsideDungeon(EventQuestSpec quest)
    {
        while (ModuleDungeonControllerProcedure.DungeonControllerByPlayingStatus() is not null) yield return Wait.Frame;
        if (Quests.StartedQuest == quest && Quests.IsGoalReached) Quests.CompleteQuest(quest, BeginChoice);
    }

    private static IEnumerator<Wait> CreateBranchWindow()
    {
        while (MainUiConnector.Instance.WindowStack.Peek() is UiWinStoryPlayer) yield return Wait.Frame;
        UiWinPopupEventQuestBranch.Create();
    }
}
