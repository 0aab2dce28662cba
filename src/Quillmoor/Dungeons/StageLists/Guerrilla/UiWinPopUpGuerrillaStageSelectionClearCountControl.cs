/*
 * Switches between two plates, one with the clears left and one with the time left of the hot
 * time. Init stores the window's callback and subscribes to the counter's reset; EachFrame then
 * watches for the hot time to start or end and keeps its remaining time current. Init must come
 * before the clear count is written, because that reads the counter without a null check.
 */
namespace Quillmoor;

/// <summary>The clears that are left today or, while there is no limit, the hot time that is left.</summary>
public sealed class UiWinPopUpGuerrillaStageSelectionClearCountControl : SceneComponent
{
    public SceneObject HotTimeGroup, NormalGroup;
    public Label HotTimeRemainTimeLabel, ClearCountLabel;
    private GuerrillaDungeonClearCountControl? clears;
    private Action? onHotTimeChanged;
    /// <summary>
    /// The seconds last written to the label. It starts at -1, which equals no remaining time of
    /// zero or more, so the first one is written.
    /// </summary>
    private int shownSeconds = -1;

    /// <summary>
    /// A comparison with null is false, so before Init only the hot time allows entry.
    /// </summary>
    public bool CanEnterDungeon => GuerrillaDungeonDataManager.IsHotTime || clears?.ClearCount > 0;

    public void Init(Action hotTimeChanged)
    {
        onHotTimeChanged = hotTimeChanged;
        clears = Game.GuerrillaDungeonDataManager.ClearCountInfo;
        // Paired with the removal in Destroyed, without which the counter would keep calling a
        // control that is gone.
        clears.AddResetTimeCallback(SetClearCountLabel);
        CheckHotTimeEvent();
    }

    protected override void EachFrame()
    {
        // The group's own flag serves as the last known state, so the callback runs once for each
        // change and not in each frame.
        if (HotTimeGroup.Active != GuerrillaDungeonDataManager.IsHotTime)
        {
            CheckHotTimeEvent();
            onHotTimeChanged?.Invoke();
        }

        if (HotTimeGroup.Active) SetHotTimeRemainTime();
    }

    protected override void Destroyed()
    {
        clears?.RemoveResetTimeCallback(SetClearCountLabel);
        DebugPellix.Log("Remove Clear Count Reset Time Callbcak");
    }

    private void CheckHotTimeEvent()
    {
        HotTimeGroup.Active = GuerrillaDungeonDataManager.IsHotTime;
        NormalGroup.Active = !HotTimeGroup.Active;
        SetClearCountLabel();
    }

    private void SetClearCountLabel()
    {
        string count = $"{clears!.ClearCount}/{Game.QuillmoorConstantSpecManager.Constants.MaxGuerrillaDungeonClearCount}";
        // With a limit of 3, one clear left reads 1/3 in the plain colour and none left reads 0/3
        // in red.
        if (clears.ClearCount < 1) count = BBCodeProcedure.SetBBCode(BBCodeType.Red, count);
        ClearCountLabel.Text = FactText.Of(ConstString.UI_GuerrillaDungeonCountFormat, count);
    }

    private void SetHotTimeRemainTime()
    {
        int seconds = TimeManager.SecondsUntil(CommonCalculator.EventEndTime(Game.EventInfo, LimitedEventType.GuerrillaGoldBoost));
        // Rebuilds the text when the second changes instead of in each frame.
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        HotTimeRemainTimeLabel.Text = $"{ConstString.UI_GuerrillaDungeonNoLimit} {DurationUIProcedure.GetEventLabel(seconds)}";
    }
}
