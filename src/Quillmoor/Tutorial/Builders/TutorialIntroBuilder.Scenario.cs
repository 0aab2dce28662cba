/*
 * Guides the player from the world map through the choice of heroes, the first stage and its
 * reward, and then starts the next tutorial. Fight hands control to the player for as long as the
 * battle lasts, with ExplainGreatBlow running beside it; both watch FirstStage.IsStageCleared. A
 * lost fight starts the whole list over, which is why GoToWorldMap accepts a player who is already
 * there. The party cleared before the selection is given back in FinishScenarioTutorial.
 */
using static Quillmoor.TutorialSteps;

namespace Quillmoor;

// The first stage, won with the player's own heroes.
public static partial class TutorialIntroBuilder
{
    private static MainViewTargetGroupController Views => MainViewTargetGroupController.Instance!;

    private static ScenarioDungeonController FirstStage => Game.ScenarioDungeonController;

    /// <summary>
    /// The four hero steps count down from 3 because PointAtHero counts only heroes who are still
    /// free. With four free, it proposes the fourth, third, second and first in turn. With two,
    /// index 3 is capped to 1, then 2 to 0, and the last two steps complete at once.
    /// </summary>
    public static TutorialData CreateScenarioTutorial()
    {
        TutorialManager manager = Game.TutorialManager;
        return new(
            Do(HideInnControls),
            GoToWorldMap,
            () =>
            {
                Views.BlockSwipe();
                TellAbovePlaces("Tutorial_Scenario_13")();
            },
            () =>
            {
                manager.RemoveDuvozorori();
                UiScenarioDungeonFlag caves = Views.ScenarioDungeonView.WorldMap.DungeonFlags[0];
                PointAt(caves.Owner, "Button", caves.OnDungeonFlagClicked);
            },
            manager.WaitForWindowShowing<UiWinPopUpScenarioStageSelection>,
            TellAboveButtons("Tutorial_Scenario_14"),
            () =>
            {
                // Emptied before the party windows open, so that the hero steps fill the party
                // anew.
                Game.PlayerData.FormationDataManager.ClearPartyForTutorial();
                Tap<UiWinPopUpScenarioStageSelection>("Ready", window => window.BattleReadyButtonClickedForTutorial(), seconds: .5f)();
            },
            Tell("Tutorial_Scenario_15"),
            manager.WaitForWindowShowing<UIWinPopUpDungeonPartySelection>,
            Tap<UIWinPopUpDungeonPartySelection>("PartySettingButton", window => window.InvokeOnPartyModifyButtonClickedFromTutorial()),
            manager.WaitForWindowShowing<UIWinPopUpPartyModification>,
            () => CreateClickShieldForHeroInPartyModification(3),
            () => CreateClickShieldForHeroInPartyModification(2),
            () => CreateClickShieldForHeroInPartyModification(1),
            () => CreateClickShieldForHeroInPartyModification(0),
            TellAboveButtons("Tutorial_Scenario_16"),
            Tap<UIWinPopUpPartyModification>("OKButton", window => window.OnClickedPartySave(), seconds: .1f),
            TellAboveButtons("Tutorial_Scenario_17"),
            Tap<UIWinPopUpDungeonPartySelection>("EnterButton", window => window.InvokeConditionCheckSuccessHandlerForTutorial(), seconds: .1f),
            Fight,
            () =>
            {
                manager.SetEnabledClickShield(on: true);
                ShowScriptAndWaitComplete("Tutorial_Scenario_20", StoryEntryPoint.Beginning);
            },
            WaitUntil(() => FirstStage.UIController.PlayingUI is ScenarioDungeonPlayingUI { VictoryMessagePanel.Active: true }),
            () =>
            {
                ModuleDungeonPlayingUIBase screen = FirstStage.UIController.PlayingUI!;
                PointAt(screen.Owner, "GetRewardButton", screen.ClickedGetReward);
            },
            manager.WaitForWindowShowing<UiWinPopUpScenarioDungeonResult>,
            WaitUntil(() => MainUiConnector.Instance.WindowStack.Peek() is UiWinPopUpScenarioDungeonResult { IsCoroutineCompleted: true }),
            Tap<UiWinPopUpScenarioDungeonResult>("ExitButton", window => window.OnClickedReturn(), seconds: .1f),
            manager.WaitForWindowShowing<UiWinPopUpScenarioStageSelection>,
            Tap<UiWinPopUpScenarioStageSelection>("Close", window =>
            {
                // Blocked before the window goes, so the player can't swipe away between here and
                // the last step.
                Views.BlockSwipe();
                window.Hide();
            }, seconds: .5f),
            FinishScenarioTutorial);
    }

    /// <summary>The player may be there already, after a lost fight.</summary>
    private static void GoToWorldMap()
    {
        if (MainUiConnector.Instance.CurrentView == ScreenType.ScenarioDungeon) Game.TutorialManager.CurrentSequenceActionCompleted();
        else Game.TutorialManager.WaitLeftSwipe();
    }

    /// <summary>Lasts until the stage is cleared. A party that loses and goes home is led here once more.</summary>
    private static void Fight()
    {
        TutorialManager manager = Game.TutorialManager;
        // Lowered first, since a value left from an earlier clear would end both the lesson and
        // this step at once.
        FirstStage.IsStageCleared = false;
        FrameTask lesson = manager.Run(ExplainGreatBlow());
        FirstStage.SetDungeonDestoyedCallback(() =>
        {
            lesson.Stop();
            // Removed before a restart, whose own Fight sets a new one.
            FirstStage.SetDungeonDestoyedCallback(null);
            // After a win the wait below completes the step; only a loss goes on to start the
            // tutorial again.
            if (FirstStage.IsStageCleared) return;
            manager.SetEnabledClickShield(on: true);
            manager.StartTutorial(TutorialNames.ScenarioDungeonTutorial);
        });
        manager.SetEnabledClickShield(on: false);
        // The step ends once the condition is false, that is, once the stage is cleared.
        manager.CurrentSequenceActionCompleteWhenFalse(() => !FirstStage.IsStageCleared);
    }

    /// <summary>The first monster that winds up waits until the player has read how to break its blow.</summary>
    private static IEnumerator<Wait> ExplainGreatBlow()
    {
        const int frameWidth = 280, frameHeight = 340, frameY = -50;
        FingerKickNotiPositionControl? sign = null;
        // The stage may be won before a sign turns up, so either ends the wait. The win is tested
        // first and then leaves the sign null, hence the exit on the next line.
        yield return Wait.Until(() => FirstStage.IsStageCleared || (sign = DamageTextManager.Manager.Spacing.Signs.FirstOrDefault()) is not null);
        if (FirstStage.IsStageCleared) yield break;
        TutorialSimpleBoxDescUiController frame = Manager.SimpleBoxDescController;
        frame.ShowOnlyBox(sign!.Owner, frameWidth, frameHeight, offsetX: 0, frameY, needCollider: false);
        // Play stops time by default, which holds the fight while the text is read; the box is
        // hidden when the scene is over.
        Play("Tutorial_Scenario_19", frame.HideBox, entryPoint: StoryEntryPoint.BeforeBoss);
        Views.ScenarioDungeonView.TurnOnAndDisableBlur();
    }

    private static void FinishScenarioTutorial()
    {
        Game.TutorialManager.SetEnabledClickShield(on: true);
        Game.Network.Tutorial.FinishScenarioDungeonTutorial(reply =>
        {
            FormationDataManager parties = Game.PlayerData.FormationDataManager;
            // Null means that there is no party to give back, and nothing is saved.
            if (parties.GetBackPartyForTutorial() is { } party) parties.PartyList.Save(party, callback: null);
            TutorialManager.ActivateTutorialObjectAndStart(reply.NewTutorialName, null);
        }, Game.NetworkEnvironment.FailOverInsisting);
    }
}
