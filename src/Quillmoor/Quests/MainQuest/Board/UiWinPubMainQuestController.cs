/*
 * Fills the board for one quest and turns its buttons into calls on the quest manager. Init
 * chooses between the all-cleared text, the locked group and the opened group, and has to run
 * again when the quest changes. Taking a quest goes through a confirmation, the manager's
 * StartQuest and OnStarted; handing in goes through CompleteQuest, whose callback puts the next
 * quest on the board. Callbacks may come when the window has been closed, so they look at the
 * window stack before they touch the board.
 */
namespace Quillmoor;

/// <summary>The board in the pub's window on which the current main quest is taken and handed in.</summary>
public sealed partial class UiWinPubMainQuestController : SceneComponent
{
    /// <summary>So many idle heroes are needed to take a quest.</summary>
    public const int HeroCountRequirement = 1;

    public Label StoryNumberLabel, QuestTitle, AllClearedLabel;
    public UITexture ClientFace;
    public SceneObject NotClearedArea, AllClearedArea;
    public UiWindow Window;
    public UiWinPubMainQuestControllerLockedGroup LockedGroup;
    public UiWinPubMainQuestControllerOpenedGroup OpenedGroup;

    /// <summary>Null when every quest is cleared.</summary>
    public MainQuestSpec? QuestSpec { get; private set; }

    public bool CompleteIsAvailable => Quests.CheckQuestCompleted(QuestSpec, Quests.CurrentProgress);

    private static MainQuestDataManager Quests => Game.PlayerData.MainQuestDataManager;

    public void Init(MainQuestSpec? spec)
    {
        QuestSpec = spec;
        StoryNumberLabel.Text = ConstString.UI_MainQuestTitle;
        AllClearedLabel.Text = ConstString.UI_MainQuestAllClearedMsg;
        AllClearedArea.Active = spec is null;
        NotClearedArea.Active = spec is not null;
        // Both groups lie inside NotClearedArea, which is hidden by now, so they can be left as
        // they are.
        if (spec is null) return;

        QuestTitle.Text = string.Format(ConstString.UI_MainStoryNameFormat, spec.Id);
        Game.FaceIconTextureResourceManager.SetTexture(ClientFace, spec.RequestClientIcon);
        if (Quests.IsActivated(spec))
        {
            LockedGroup.Hide();
            // Init hands the group its quest, which Show needs for the goal text of a quest that
            // has been taken.
            OpenedGroup.Init(spec);
            OpenedGroup.Show(isReceived: Quests.CurrentInstanceID != 0, CompleteIsAvailable);
        }
        else
        {
            LockedGroup.Show(spec);
            OpenedGroup.Hide();
        }
    }

    public void OnDetailViewButtonClicked() => UiWinPopUpPubCommisionDetail.Create(QuestSpec!, Quests.CurrentProgress);

    public void OnStartButtonClicked()
    {
        int idle = Game.PlayerData.HeroManager.AllHiredHeroes.Count(hero => hero.ActionType.IsActionType(HeroActionType.DoNothing));
        if (idle < HeroCountRequirement) UiWinSimpleNotification.CreateA1(ConstString.UI_ExplorationInsufficientFreeHero);
        else Confirm(quest => Quests.StartQuest(quest, () => OnStarted(quest)));
    }

    public void OnCompleteButtonClicked()
    {
        if (QuestSpec is not { } quest) return;
        Quests.CompleteQuest(quest, () =>
        {
            // The manager may still hold the finished quest as the current one, so the next is
            // found from the finished id: after quest 12 comes 13. Beyond the last quest the
            // result is null, and Init shows the all-cleared text.
            if (Window.IsInStack) Init(Game.MainQuestSpecManager.FindQuestByIndex(quest.Id + 1));
            QuestInfo.Refresh();
        });
    }

    public void FakeStartForTutorial() => Confirm(quest =>
    {
        Quests.FakeStartQuestForTutorial(quest);
        // The fake start sets no instance id, so the received state is given outright. It comes
        // after the fake start because that sets the progress CompleteIsAvailable reads.
        OpenedGroup.Show(isReceived: true, CompleteIsAvailable);
        if (quest.RequestType == PubRequestType.Playing) BeginEmergency(quest);
    });

    private static void BeginEmergency(MainQuestSpec quest) => EmergencyRequestProcedure.Begin(quest, EmergencyRequestController.QuestType.MainQuest);

    private void Confirm(Action<MainQuestSpec> start)
    {
        // The quest is captured before the popup opens, so the answer applies to the quest that
        // was shown, even if Init has changed the board since.
        if (QuestSpec is { } quest) UiWinSimpleConfirm.CreateB1(ConstString.UI_MainQuestReceivePopupMsg, () => start(quest));
    }

    private void OnStarted(MainQuestSpec quest)
    {
        QuestInfo.Refresh();
        if (Window.IsInStack) OpenedGroup.Show(isReceived: true, CompleteIsAvailable);
        if (quest.RequestType == PubRequestType.Playing && !CompleteIsAvailable) BeginEmergency(quest);
    }
}
