namespace Quillmoor;

/// <summary>The summer visitor in the lobby, and the button over her head.</summary>
public sealed class EventQuestManager
{
    private const string NpcAssetName = "NPCPCArm_96";

    private HeroData? heroData;
    private bool isNPCSpeakable;

    /// <summary>Null before she has come, and once the chain is finished.</summary>
    public EventQuestIndicator? Indicator { get; private set; }

    public void SetEventCharacter()
    {
        if (!EventQuestDataManager.IsEventRunning) return;
        HeroProcedure.RemoveHero(heroData);
        isNPCSpeakable = false;
        Game.ActorController.Run(SetCharacter());
    }

    /// <summary>After the events have changed: she comes or goes.</summary>
    public void WelcomeNewVisitor()
    {
        bool hasEnded = Game.PlayerData.EventQuestDataManager.TryEndVisit();
        if (Game.PlayerData.EventQuestDataManager.TryBeginNewVisit())
        {
            SetEventCharacter();
            // Its window may have been open since her last visit.
            MainUiConnector.Instance.WindowStack.FindWindow<UiWinPopupEventQuestDetail>()?.Refresh();
        }
        else if (!EventQuestDataManager.IsEventRunning)
        {
            HeroProcedure.RemoveHero(heroData);
            if (hasEnded) CloseWindows();
        }
    }

    public void RefreshState()
    {
        if (!Indicator.Exists()) return;
        EventQuestDataManager quests = Game.PlayerData.EventQuestDataManager;
        EventQuestIndicator.State state = quests switch
        {
            { IsGoalReached: true } => EventQuestIndicator.State.CanReceiveReward,
            { CurrentInstanceID: not 0 } => EventQuestIndicator.State.QuestReceived,
            { CurrQuestIndex: not 0 } => EventQuestIndicator.State.CanReceiveQuest,
            _ => EventQuestIndicator.State.Completed,
        };
        Indicator.SetState(state);
        if (state != EventQuestIndicator.State.Completed) return;
        isNPCSpeakable = true;
        Indicator = null;
    }

    /// <summary>False only for the visitor, while she has a quest to give.</summary>
    public bool IsSpeakableByEvent(Actor actor) => isNPCSpeakable || heroData?.Actor != actor;

    /// <summary>Also those of a quest that is being played in the inn.</summary>
    private static void CloseWindows()
    {
        UiWindowStack windows = MainUiConnector.Instance.WindowStack;
        windows.RemoveWindowOnlyFromStack(windows.FindWindow<UiWinPopupEventQuestBranch>());
        windows.RemoveWindowOnlyFromStack(windows.FindWindow<UiWinPopupEventQuestDetail>());
        if (MainTopPanel.Instance.EmergencyController.CurrentQuestType == EmergencyRequestController.QuestType.Event) EmergencyRequestProcedure.End();
    }

    private static void SetPositionInLevel(HeroActor body)
    {
        if (Game.PlayerData.LevelManager.FindLevel(LevelType.Lobby) is { LvRendering: Lobby_02_Actor scenery } lobby
            && scenery.GetNPCObject() is { } spot)
            lobby.AddActor(body, ActorFoeType.NPC, spot);
    }

    private IEnumerator<Wait> SetCharacter()
    {
        heroData = HeroDataManager.CreateDummyHeroData(Game.HeroSpec.FindByName(NpcAssetName), level: 1);
        yield return Wait.ForOutcome(Game.PlayerData.HeroManager.StartCreatingActor(heroData));
        if (heroData.Actor is not { } body) yield break;

        SetPositionInLevel(body);
        body.ChangeState(HeroActorStateType.Stand);
        heroData.StartTactics();
        Indicator = (EventQuestIndicator)body.InnHeadEvent.ButtonIndicatorManager.Create(ButtonIndicatorType.EventQuest);
        RefreshState();
    }
}
