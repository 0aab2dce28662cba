/*
 * Shows an exit button and asks for confirmation before a run is given up. Init stores what
 * leaving means and hides the button in a tutorial. A click then hands that callback to a confirm
 * window, whose question depends on whether the dungeon is infinite.
 */
namespace Quillmoor;

/// <summary>The button with which the player gives up a run. Tutorials have none.</summary>
public sealed class ExitButtonControl : SceneComponent
{
    private const int Size = 64;

    public Action? ExitCallback;

    private static bool IsInTutorial => Game.GlobalObjects.TutorialManager.IsPlayingTutorial;

    public static SceneObject Build(out ExitButtonControl control)
    {
        control = new();
        return Kit.RoundButton("ExitButton", Tone.Coral, "arrow-left", control.OnExitButtonClicked, size: Size).With(control);
    }

    public void Init(Action callback)
    {
        if (!IsInTutorial) ExitCallback = callback;
        Owner.Active = !IsInTutorial;
    }

    /// <summary>
    /// Doesn't ask about tutorials as Init does, which is why a click checks again.
    /// </summary>
    public void Show() => Owner.Active = true;

    public void Hide() => Owner.Active = false;

    public void OnExitButtonClicked()
    {
        if (IsInTutorial) return;
        bool isInfinite = ModuleDungeonControllerProcedure.DungeonControllerByPlayingStatus() is InfiniteDungeonController;
        UiWinSimpleConfirm.CreateB1(isInfinite ? ConstString.UI_Infinite_GiveUpBattle : ConstString.UI_GiveUpBattle, ExitCallback);
    }
}
