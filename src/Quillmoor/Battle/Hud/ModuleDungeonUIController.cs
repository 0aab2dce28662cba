/*
 * Picks the playing screen for a stage's type and drives it for the length of a run. InitUI begins
 * the run and TerminateUI ends it. Between them ShowUI and HideUI switch the screen while
 * IsPlaying stays true, so EachFrame goes on updating a hidden one.
 */
namespace Quillmoor;

/// <summary>Says whether a mode's HUD runs, and keeps it going while the player looks at another view.</summary>
public sealed class ModuleDungeonUIController : SceneComponent
{
    public ModuleDungeonPlayingUIBase? PlayingUI { get; set; }

    public bool IsPlaying { get; private set; }

    public void InitUI(StageData stage)
    {
        ScenarioDungeonView view = MainViewTargetGroupController.Instance!.ScenarioDungeonView;
        PlayingUI = stage.StageSpec.Type switch
        {
            StageType.Scenario => view.ScenarioDungeonPlayingUI,
            StageType.Pvp => view.ArenaBattleDungeonPlayingUI,
            _ => view.BattleDungeonPlayingUI,
        };
        PlayingUI.ChatAtFoot.Active = true;
        IsPlaying = true;
        // If the player is on another view, the screen is still initialised but stays off until
        // ShowUI is called.
        if (MainUiConnector.Instance.CurrentView == PlayingUI.ScreenType) ShowUI();
        PlayingUI.Init(stage);
    }

    public void ShowUI()
    {
        if (!IsPlaying) return;
        PlayingUI!.Owner.Active = true;
        PlayingUI.RestoreCommonUI();
    }

    public void HideUI()
    {
        if (!IsPlaying) return;
        PlayingUI!.Owner.Active = false;
        PlayingUI.HideCommonUI();
    }

    public void TerminateUI()
    {
        if (!IsPlaying) return;
        PlayingUI!.Reset();
        // Has to come before IsPlaying is cleared, or HideUI would return at once and leave the
        // screen on.
        HideUI();
        PlayingUI.ChatAtFoot.Active = false;
        IsPlaying = false;
    }

    protected override void EachFrame()
    {
        if (IsPlaying) PlayingUI!.UpdateContents(GameTime.Step);
    }
}
