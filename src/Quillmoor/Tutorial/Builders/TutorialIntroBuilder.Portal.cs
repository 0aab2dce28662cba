/*
 * Runs the wizard's scene at the pub, asks for the player's name and reports the tutorial as
 * finished. The first step sets up the camera and the wizard, and the later ones wind the event
 * camera down between the three talks. The last step doesn't move on within this list: the reply
 * names the next tutorial, which is started at once. AskForName passes a name, old or new, through
 * its local Accept, which completes the step.
 */
namespace Quillmoor;

// The wizard explains himself, and the innkeeper gets a name.
public static partial class TutorialIntroBuilder
{
    /// <summary>
    /// Added to the height of the pub's floor: a pub at 10 puts the camera at 14.
    /// </summary>
    private const float CameraAbovePub = 4;

    private static InnEventCameraControl EventCamera => Game.GlobalObjects.InnEventCameraControl;

    public static TutorialData CreatePortalTutorial()
    {
        TutorialManager manager = Game.TutorialManager;
        return new(
            () =>
            {
                HideInnControls();
                manager.SetEnabledClickShield(on: true);
                // Also switches to the inn if another view is up.
                SetCameraPosToLevel(LevelType.Pub, CameraAbovePub);
                EventCamera.ReadyForEvent(skipCallback: null, needToBlockUIBlur: false);
                MainUiConnector.Instance.CameraDragHandler.CheckVisibleLevelsForMainCamera(isForced: true);
                manager.duvozororiForTutorial = TutorialManager.CreateIntroHero(Wizard, ClientConstants.GenerateTempID());
                manager.TutorialScene7(manager.duvozororiForTutorial);
            },
            () =>
            {
                EventCamera.CloseEventForTutorial();
                // Time goes on during this talk, unlike Play's default.
                Play("Tutorial_Scenario_10", manager.CurrentSequenceActionCompleted, stopsTime: false);
            },
            AskForName,
            () =>
            {
                MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
                Play("Tutorial_Scenario_11", manager.CurrentSequenceActionCompleted, stopsTime: false);
            },
            () =>
            {
                EventCamera.TerminateTutorialScene7Camera();
                manager.TutorialScene7_CheckDuvozororiLeaving();
            },
            () =>
            {
                Play("Tutorial_Scenario_12", () =>
                {
                    // Taken back at the end of the talk, before the next step reports the tutorial
                    // as finished.
                    Game.ScenarioDungeonController.UseFakeClearForTutorial = false;
                    manager.CurrentSequenceActionCompleted();
                }, stopsTime: false);
                EventCamera.CloseEvent();
            },
            () => Game.Network.Tutorial.FinishPortalTutorial(TutorialNames.PortalTutorial, reply =>
            {
                TutorialManager.ActivateTutorialObjectAndStart(reply.NewTutorialName, null);
                FirebaseEventLogger.NicknameCreated();
            }, Game.NetworkEnvironment.FailOverInsisting));
    }

    /// <summary>Only the first name is free, so whoever comes here again after a restart keeps it.</summary>
    private static void AskForName()
    {
        TutorialManager manager = Game.TutorialManager;
        AccountData account = Game.PlayerData.AccountData;
        if (account.UserName.Length > 0)
        {
            Accept(account.UserName);
            return;
        }

        // The player has to reach the name window, so the shield comes off until a name is
        // accepted.
        manager.SetEnabledClickShield(on: false);
        UiWindowCreateNickName.Create(account.AccessToken, (_, name) => Accept(name));

        void Accept(string name)
        {
            manager.SetEnabledClickShield(on: true);
            MainTopPanel.Instance.SetAccountName(name);
            manager.CurrentSequenceActionCompleted();
        }
    }
}
