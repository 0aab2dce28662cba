namespace Quillmoor;

/// <summary>Repeats an action, faster and faster, while a finger rests on its button. The tap itself is the button's business.</summary>
public sealed class UIPressingButton : SceneComponent, IHearsPress, IHearsDrag
{
    private const float ClickIntervalMax = .25f, ClickIntervalDecrease = .75f, ClickIntervalMin = .005f;

    public Action? Func;
    private FrameTask? repeating;
    private Vector2 slipped;

    public void OnPress(bool isDown)
    {
        repeating?.Stop();
        slipped = default;
        if (isDown && ActiveInTree) repeating = Run(Repeat());
    }

    public void OnDrag(Vector2 delta)
    {
        slipped += delta;
        if (slipped.Length() >= Touch.Slip(ScrollView.DeadZone)) repeating?.Stop();
    }

    protected override void Activated() => Owner.Get<Button>()?.Enabled = true;

    protected override void Deactivated() => Owner.Get<Button>()?.Enabled = false;

    private IEnumerator<Wait> Repeat()
    {
        for (float interval = ClickIntervalMax; ; interval = MathF.Max(ClickIntervalMin, interval * ClickIntervalDecrease))
        {
            yield return Wait.Seconds(interval);
            Func?.Invoke();
        }
    }
}
