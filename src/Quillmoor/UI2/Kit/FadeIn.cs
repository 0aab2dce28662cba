namespace Quillmoor;

/// <summary>Fades its widget in, with all below it, whenever it is shown.</summary>
public sealed class FadeIn : SceneComponent
{
    private const float Seconds = .14f;

    protected override void Activated()
    {
        if (Owner.Get<Widget>() is not { } widget) return;
        Tween.KillAll(Owner);
        widget.Alpha = 0;
        Tween.Fade(widget, 1, Seconds, Clock.Real);
    }
}
