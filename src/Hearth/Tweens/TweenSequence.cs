namespace Hearth;

public sealed partial class Tween
{
    /// <summary>The time it takes in a sequence; an endless one gets one turn.</summary>
    private float Length => delay + Seconds * (turns == int.MaxValue ? 1 : turns);

    /// <summary>
    /// Tweens at set times, played together. They follow the sequence's clock, not their own. Each turn of a loop begins with the values that the
    /// first began with; on the way back the parts don't call back.
    /// </summary>
    public static Tween Sequence(SceneObject? owner, Clock clock, params ReadOnlySpan<(float At, Tween Tween)> parts)
    {
        (float At, Tween Tween)[] all = [.. parts.ToArray().OrderBy(part => part.At)];
        float length = 0;
        foreach ((float at, Tween tween) in all)
        {
            Running.Remove(tween);
            length = MathF.Max(length, at + tween.Length);
        }

        double last = 0;
        Tween? sequence = null;
        return sequence = new(owner, length, clock, Ease.Linear, null, Lead);

        void Lead(float part)
        {
            double now = part * length;
            if (now < last) GoBack(sequence!.isBackwards || sequence.loops == Loops.Swing ? now : 0);
            foreach ((float at, Tween tween) in all)
            {
                if (sequence!.wasKilled || (sequence.isBackwards && part == 0)) break;
                if (!tween.IsDone && now >= at - 1e-6) tween.Step(now - Math.Max(last, at));
            }

            last = now;
        }

        void GoBack(double to)
        {
            last = to;
            for (int i = all.Length - 1; i >= 0; i--)
            {
                (float at, Tween tween) = all[i];
                if (tween.wasKilled || (to > at && to - at >= tween.Length - 1e-6)) continue;
                tween.IsDone = false;
                if (to <= at)
                {
                    tween.Rewind();
                }
                else
                {
                    tween.time = to - at;
                    tween.turn = 0;
                }
            }
        }
    }
}
