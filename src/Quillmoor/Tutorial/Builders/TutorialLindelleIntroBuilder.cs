/*
 * Closes whatever is open, plays two scenes at the inn with a repeated flash between them, and
 * leaves for the dungeon.
 */
using static Quillmoor.TutorialSteps;

namespace Quillmoor;

/// <summary>The scene before the first fight of Lindelle's visit.</summary>
public static class TutorialLindelleIntroBuilder
{
    public static TutorialData CreateIntroTutorial_Inn()
    {
        TutorialManager manager = Game.TutorialManager;
        return new(
            () =>
            {
                MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
                // The move completes the step, so the windows have to be closed before it.
                GoTo(ScreenType.Inn, staysThere: true);
            },
            TellAnd("Lindelle_Scenario_01", manager.RepeatFlashForScene06),
            manager.RepeatFlashForScene06_RemoveFlash,
            TellAnd("Lindelle_Scenario_02", () => GoTo(ScreenType.ScenarioDungeon, staysThere: false)));
    }
}
