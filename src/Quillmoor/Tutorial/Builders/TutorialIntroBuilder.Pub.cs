using static Quillmoor.TutorialSteps;

namespace Quillmoor;

// The way to the pub, and the first quest.
public static partial class TutorialIntroBuilder
{
    private const float MenuSeconds = .5f;

    private static MenuControl InnMenu => Game.GlobalObjects.InnBottomMenu;

    public static TutorialData CreatePubTutorial()
    {
        TutorialManager manager = Game.TutorialManager;
        return new(
            () =>
            {
                manager.SetEnabledClickShield(on: true);
                HideInnControls();
                Views.UnblockSwipe();
                if (MainUiConnector.Instance.CurrentView == ScreenType.Inn) manager.CurrentSequenceActionCompleted();
                else manager.WaitRightSwipe();
            },
            Tell("Tutorial_Scenario_21"),
            Tell("Tutorial_Scenario_22"),
            () =>
            {
                InnMenu.IsMyTutorialGoing = true;
                PointAt(InnMenu.Owner, "MenuCategory_Inn", InnMenu.InnMenuCategoryForTutorial.OnClickCategorySelectButton, MenuSeconds);
            },
            TellAbovePlaces("Tutorial_Scenario_23"),
            () => PointAt(InnMenu.Owner, "MenuItem_Pub", () => TapItem(InnMenu.PubMenuItemForTutorial), MenuSeconds),
            Tell("Tutorial_Scenario_24"),
            manager.WaitForWindowShowing<UiWinPub>,
            Tap<UiWinPub>("More", pub => pub.OnMoreInfoButtonClicked()),
            manager.WaitForWindowShowing<UiWinMoreInfo>,
            Tap<UiWinMoreInfo>("OK", page => page.OnButtonClicked_Base_Close(), seconds: 1),
            Tell("Tutorial_Scenario_25"),
            UnlessTaken(Tap<UiWinPub>("Take", pub => pub.MainQuestController.OnStartButtonClicked())),
            UnlessTaken(manager.WaitForWindowShowing<UiWinSimpleConfirm>),
            UnlessTaken(Tap<UiWinSimpleConfirm>("OK", question => question.OnClicked_OK())),
            // Without the quest, the next start leads here again.
            WaitUntil(() => Game.PlayerData.MainQuestDataManager.StartedQuest is not null),
            () => Game.Network.Tutorial.FinishPubTutorial(TutorialNames.PubTutorial, reply =>
            {
                manager.SetEnabledClickShield(on: false);
                // The opening fight has put all of it away.
                MenuPanel.Instance!.Owner.Active = true;
                MenuPanel.Instance.SetShowInnMenu(true);
                // Whoever took the quest before a restart has not seen its scene.
                Game.PlayerData.MainQuestDataManager.TakeUpStory();
                QuestRewardProcedure.AddItems(reply.RewardItemList);
                FirebaseEventLogger.TutorialCompleted();
                manager.CurrentSequenceActionCompleted();
            }, Game.NetworkEnvironment.FailOverInsisting));
    }

    /// <summary>Before a restart, the player may have come as far as the quest.</summary>
    private static Action UnlessTaken(Action step) => () =>
    {
        if (Game.PlayerData.MainQuestDataManager.StartedQuest is null) step();
        else Manager.CurrentSequenceActionCompleted();
    };

    /// <summary>Opens what a menu item stands for, and gives the menu back to the player.</summary>
    internal static void TapItem(MenuItem? item)
    {
        InnMenu.IsMyTutorialGoing = false;
        item?.OnClickedSelf();
    }

    /// <summary>The top bar takes no taps, and nothing floats at the sides.</summary>
    private static void HideInnControls()
    {
        MainTopPanel.Instance.LockButtons = true;
        MenuPanel.Instance?.SetShowInnMenu(false);
    }
}
