/*
 * Builds two lists of steps. One darkens the screen, moves to the inn behind the dark, plays a
 * scene there and goes on to the dungeon; the other plays two scenes in the dungeon. Both begin by
 * blocking swipes, and only the last step of the dungeon list allows them again. An action given
 * to TellAnd has to lead to the completion of the step.
 */
using static Quillmoor.TutorialSteps;

namespace Quillmoor;

/// <summary>The scenes before and in the first fight of Gorvath's visit.</summary>
public static class TutorialGorvathIntroBuilder
{
    private const float CurtainSeconds = 1;

    public static TutorialData CreateIntroTutorial_Sablewick_Inn()
    {
        TutorialManager manager = Game.TutorialManager;
        return new(
            () =>
            {
                MainViewTargetGroupController.Instance!.BlockSwipe();
                MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
                manager.SetBlackTexture(CurtainSeconds);
                // Waits as long as the curtain takes, so the first scene opens only after that.
                manager.CurrentSequenceActionCompleteAfterSeconds(CurtainSeconds);
            },
            TellAnd("Gorvath_Scenario_01", () => GoTo(ScreenType.Inn, staysThere: true)),
            () =>
            {
                manager.ClearBlackTexture(CurtainSeconds);
                manager.CurrentSequenceActionCompleteAfterSeconds(CurtainSeconds);
            },
            TellAnd("Gorvath_Scenario_02", manager.RepeatFlashForScene06),
            () => GoTo(ScreenType.ScenarioDungeon, staysThere: false),
            manager.RepeatFlashForScene06_RemoveFlash);
    }

    public static TutorialData CreateIntroTutorial_Sablewick_Dungeon()
    {
        TutorialManager manager = Game.TutorialManager;
        return new(
            () =>
            {
                MainViewTargetGroupController.Instance!.BlockSwipe();
                // TellAnd only makes the step, so the trailing call is needed to run it.
                TellAnd("Gorvath_Scenario_03", manager.GenHitEffectsOnHero)();
            },
            TellAnd("Gorvath_Scenario_04", () =>
            {
                MainViewTargetGroupController.Instance!.UnblockSwipe();
                manager.CurrentSequenceActionCompleted();
            }));
    }
}
