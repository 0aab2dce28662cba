namespace Hearth;

public sealed partial class Tween
{
    /// <summary>Tweens at set times, played together. They follow the sequence's clock, not their own.</summary>
    public static Tween Sequence(SceneObject? owner, Clock clock, params ReadOnlySpan<(float At, Tween Tween)> parts)
    {
        (float At, Tween Tween)[] all = parts.ToArray();
        float length = 0;
        foreach ((float at, Tween tween) in all)
        {
            Running.Remove(tween);
            length = MathF.Max(length, at + tween.delay + tween.Seconds);
        }

        double last = 0;
        void Lead(float part)
        {
            double now = part * length;
            if (now < last) Rewind();
            foreach ((float at, Tween tween) in all)
            {
                if (tween.IsDone || now < at - 1e-6) continue;
                tween.Step(now - Math.Max(last, at));
            }

            last = now;
        }

        void Rewind()
        {
            last = 0;
            foreach ((float _, Tween tween) in all) (tween.IsDone, tween.hasBegun, tween.time, tween.turn) = (false, false, 0, 0);
        }

        return new(owner, length, clock, Ease.Linear, null, Lead);
    }
}
