namespace Quillmoor;

/// <summary>What entering has in common in all modes: the party is formed, the server asked, and the stage built on the dungeon screen.</summary>
public abstract class DungeonPartyControl(StageSpec stage, PartyType partyType) : UIWinPopUpDungeonControlInterface
{
    private const float LeastWaitSeconds = .5f;

    protected static RecentlyEnteredDungeonDataManager Recent => Game.PlayerData.RecentlyEnteredDungeonDataManager;

    /// <summary>Null for a mode that makes its control in a window of its own.</summary>
    public static DungeonPartyControl? For(StageSpec stage) => stage switch
    {
        ScenarioDungeonStageSpec scenario => new UIWinPopUpDungeonScenarioPartyControl(scenario),
        WeeklyDungeonStageSpec weekly => new UIWinPopUpDungeonDailyPartyControl(weekly),
        GuerrillaDungeonStageSpec guerrilla => new UIWinPopUpDungeonGuerrillaPartyControl(guerrilla),
        EventDungeonStageSpec visit => new UIWinPopUpDungeonEventPartyControl(visit),
        AdventDungeonStageSpec advent => new UIWinPopUpDungeonAdventPartyControl(advent),
        InfiniteDungeonStageSpec endless => new UIWinPopUpDungeonInfinitePartyControl(endless),
        _ => null,
    };

    public virtual void EnterDungeonRequest(
        List<HeroData> enteredPartyList, long formID, bool isUseTicket, ItemInstance? helpItem, bool isInvokedFromTutorial)
    {
        PartyData? party = Game.PlayerData.PartyManager.CreateParty(instanceID: 0, partyType, enteredPartyList, stage, dungeonTrackIndex: 0, formID,
            helpItem?.BaseSpec, isInfiniteParty: partyType == PartyType.InfiniteDungeon);
        if (party is not null) Send(party, isUseTicket, isInvokedFromTutorial);
    }

    /// <summary>Sends the mode's request, with <see cref="FailOver"/> as its failure policy.</summary>
    protected abstract void Send(PartyData party, bool isUseTicket, bool isInvokedFromTutorial);

    /// <summary>Tells the player of a refusal that the mode knows; false leaves it to the default rules.</summary>
    protected virtual bool Explain(ServerFailureType failure) => false;

    /// <summary>A party that is refused leaves no traces.</summary>
    protected FailoverDelegate FailOver(PartyData party) => failure =>
    {
        FailoverActions action = Explain(failure) ? FailoverActions.NONE : Game.NetworkEnvironment.DefaultFailOver(failure);
        if (action != FailoverActions.Retry) Game.PlayerData.PartyManager.DiscardParty(party);
        return action;
    };

    protected static int HelpItemIndexOf(PartyData party) => party.Item?.UniqueIndex ?? 0;

    /// <summary>Takes what the server has taken: the stamina and the help item.</summary>
    protected static void PayForEntry(PartyData party, int stamina)
    {
        AccountProcedure.Pay(CostType.Stamina, stamina);
        if (party.Item is not { } item) return;
        Game.PlayerData.InventoryData.RemoveMiscItem(item.UniqueIndex, 1);
        DeedProcedure.Report(new Deed(PubRareRequestMissionType.UsePotion, WorkNames.Dungeon));
    }

    protected static void CountPlay(QuestSpec.MissionTypes mission) => Game.PlayerData.MissionManager.AddMissionCount(mission, 1);

    /// <summary>For a refusal that means that the open windows show an event which is over.</summary>
    protected static void NotifyAndLeave(string message) => UiWinSimpleNotification.CreateA1(message, () =>
    {
        Game.PlayerData.AccountData.ReloadEventInfo();
        MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
    });

    protected static void BeginRun(PartyData party, ModuleDungeonControllerBase controller) =>
        BeginRun(party, controller, controller.CreateDungeonAndAssignHeroes(party, isInvokedFromTutorial: false));

    /// <summary>Marks the heroes as away, closes the windows, and builds the stage once the dungeon screen is shown.</summary>
    /// <param name="building">The controller's steps, which have not begun.</param>
    /// <param name="staysOnScreen">A tutorial has chosen the screen itself.</param>
    protected static void BeginRun(PartyData party, ModuleDungeonControllerBase controller, IEnumerator<Wait> building, bool staysOnScreen = false)
    {
        foreach (HeroData hero in party.Members) hero.ActionType.AddActionType(HeroActionType.Dungeon);
        party.UpdateDungeonTime();
        MainUiConnector.Instance.WindowStack.CloseAllWindowStack();

        // The swipe that led here may still be running out, and its end would bring the bottom menu back over the fight.
        MainViewTargetGroupController views = MainViewTargetGroupController.Instance!;
        views.InnView.DragHandler.StopGliding();
        Game.GlobalObjects.InnBottomMenu.HideBottomMenu();
        if (staysOnScreen)
        {
            Start();
            return;
        }

        // In this order: a change to the screen that is shown already is reported at once.
        views.AddViewChangedVolatileCallback(_ => Start());
        views.ChangeViewTo(ScreenType.ScenarioDungeon);

        void Start() => controller.Run(StartDungeonAndTerminateUICoroutine(controller, building));
    }

    private static IEnumerator<Wait> StartDungeonAndTerminateUICoroutine(ModuleDungeonControllerBase controller, IEnumerator<Wait> building)
    {
        Game.GlobalObjects.DungeonBottomMenu.HideBottomMenu();
        WinPopUp2C1.CreateC1WithoutTimer(ConstString.UI_ScenarioDungeon_EnterWaitTitle, ConstString.UI_ScenarioDungeon_EnterWatingMsg,
            ConstString.UI_ScenarioDungeon_EnterWatingDoneMsg, () => controller.IsStageReady, onCompletedCallback: null, LeastWaitSeconds);
        yield return Wait.For(building);
    }
}
