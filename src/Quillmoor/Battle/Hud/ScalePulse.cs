namespace Quillmoor;

/// <summary>Lets an object swell and shrink back. It keeps its tween, because a fight asks for pulses all the time.</summary>
public sealed class ScalePulse(SceneObject target, Vector2 peak, float upSeconds, float downSeconds, Ease down = Ease.OutQuad)
{
    private Tween? tween;

    public void Play()
    {
        float seconds = upSeconds + downSeconds;
        if (tween is null) tween = Tween.Value(target, 0, seconds, seconds, Clock.Real, Show, Ease.Linear);
        else tween.Restart();
    }

    private void Show(float time)
    {
        float swell = time < upSeconds ? Easing.At(Ease.OutQuad, time / upSeconds) : 1 - Easing.At(down, (time - upSeconds) / downSeconds);
        target.LocalScale = new(Vector2.Lerp(Vector2.One, peak, swell), 1);
    }
}
