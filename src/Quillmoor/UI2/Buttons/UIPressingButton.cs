namespace Quillmoor;

/// <summary>
/// Repeats an action, faster and faster, while a finger rests on its button. A tap is the button's business; a press that has repeated is none.
/// </summary>
public sealed class UIPressingButton : SceneComponent, IHearsPress, IHearsQuickTaps
{
    private const float ClickIntervalMax = .25f, ClickIntervalDecrease = .75f, ClickIntervalMin = .005f;

    public Action? Func;
    private FrameTask? repeating;

    /// <summary>Who could hold it may also tap it quickly.</summary>
    public bool TakesQuickTaps => Func is not null;

    public void OnPress(bool isDown)
    {
        repeating?.Stop();
        if (isDown && ActiveInTree && Func is not null) repeating = Run(Repeat(Func));
    }

    protected override void Activated() => Owner.Get<Button>()?.Enabled = true;

    protected override void Deactivated() => Owner.Get<Button>()?.Enabled = false;

    private IEnumerator<Wait> Repeat(Action act)
    {
        for (float interval = ClickIntervalMax; ; interval = MathF.Max(ClickIntervalMin, interval * ClickIntervalDecrease))
        {
            yield return Wait.Seconds(interval);
            if (!Touch.TakeAsHold(Owner)) yield break;
            act();
        }
    }
}
