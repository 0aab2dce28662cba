namespace Hearth;

public enum Loops
{
    None,

    /// <summary>Starts again from the beginning.</summary>
    Restart,

    /// <summary>There and back.</summary>
    Swing,
}

/// <summary>
/// A movement in time. It sets its exact end value and then calls back. A new one doesn't replace an old one; one whose target is gone
/// ends silently; one that changes nothing still takes its time.
/// </summary>
public sealed partial class Tween
{
    private static readonly List<Tween> Running = [];
    private static readonly Predicate<Tween> Done = tween => tween.IsDone;

    private readonly SceneObject? target;
    private readonly Action? begin;
    private readonly Action<float> apply;
    private readonly Ease ease;
    private Action? whenStarted, whenDone, whenBack;
    private double time;
    private float delay;
    private int turns = 1, turn;
    private bool hasBegun, isBackwards, wasKilled;
    private Loops loops;

    private Tween(SceneObject? target, float seconds, Clock clock, Ease ease, Action? begin, Action<float> apply)
    {
        (this.target, Seconds, Clock, this.ease, this.begin, this.apply) = (target, MathF.Max(0, seconds), clock, ease, begin, apply);
        Running.Add(this);
    }

    public Clock Clock { get; }

    public float Seconds { get; }

    public bool IsDone { get; private set; }

    public bool IsPaused { get; set; }

    /// <summary>Waits so long before it begins; the start value is read then.</summary>
    public Tween After(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Repeats; without a count for ever.</summary>
    public Tween Repeat(Loops how, int count = int.MaxValue)
    {
        loops = how;
        turns = count;
        return this;
    }

    public Tween WhenStarted(Action action)
    {
        whenStarted += action;
        return this;
    }

    /// <summary>Called after the end value has been set, also when the duration is 0; not when it is killed.</summary>
    public Tween Then(Action action)
    {
        whenDone += action;
        return this;
    }

    /// <summary>Goes back to its start from where it is; <paramref name="back"/> is called there instead of the end callback.</summary>
    public void PlayBackwards(Action? back = null)
    {
        if (IsTargetGone()) return;
        isBackwards = true;
        whenBack = back;
        Revive();
    }

    /// <summary>Plays again from the start value, also after its end.</summary>
    public void Restart()
    {
        Rewind();
        Revive();
    }

    /// <summary>Sets the end value now and calls back.</summary>
    public void Complete()
    {
        if (IsDone) return;
        if (IsTargetGone()) Kill();
        else Begin();
        if (IsDone) return;
        if (isBackwards) FinishBackwards();
        else Finish();
    }

    /// <summary>Ends it where it is, without a call.</summary>
    public void Kill() => IsDone = wasKilled = true;

    public static void KillAll()
    {
        foreach (Tween tween in Running) tween.Kill();
    }

    /// <summary>Kills what moves this object.</summary>
    public static void KillAll(SceneObject target)
    {
        foreach (Tween tween in Running)
            if (tween.target == target) tween.Kill();
    }

    /// <summary>Moves within the parent.</summary>
    public static Tween Move(SceneObject thing, Vector3 to, float seconds, Clock clock, Ease ease = Ease.OutQuad)
    {
        Vector3 from = default;
        return new(thing, seconds, clock, ease, () => from = thing.LocalPosition, u => thing.LocalPosition = u == 1 ? to : Vector3.Lerp(from, to, u));
    }

    public static Tween MoveInWorld(SceneObject thing, Vector3 to, float seconds, Clock clock, Ease ease = Ease.OutQuad)
    {
        Vector3 from = default;
        return new(thing, seconds, clock, ease, () => from = thing.Position, u => thing.Position = u == 1 ? to : Vector3.Lerp(from, to, u));
    }

    /// <summary>Turns the local angles, in degrees; more than a full turn is a full turn.</summary>
    public static Tween Turn(SceneObject thing, Vector3 to, float seconds, Clock clock, Ease ease = Ease.OutQuad)
    {
        Vector3 from = default;
        return new(thing, seconds, clock, ease, () => from = thing.LocalAngles, u => thing.LocalAngles = u == 1 ? to : Vector3.Lerp(from, to, u));
    }

    public static Tween Scale(SceneObject thing, Vector3 to, float seconds, Clock clock, Ease ease = Ease.OutQuad)
    {
        Vector3 from = default;
        return new(thing, seconds, clock, ease, () => from = thing.LocalScale, u => thing.LocalScale = u == 1 ? to : Vector3.Lerp(from, to, u));
    }

    public static Tween Fade<T>(T thing, float to, float seconds, Clock clock, Ease ease = Ease.OutQuad) where T : SceneComponent, IFades
    {
        float from = 0;
        return new(thing.Owner, seconds, clock, ease, () => from = thing.Alpha, u => thing.Alpha = u == 1 ? to : from + (to - from) * u);
    }

    public static Tween Paint<T>(T thing, Color to, float seconds, Clock clock, Ease ease = Ease.OutQuad) where T : SceneComponent, IColored
    {
        Color from = default;
        return new(thing.Owner, seconds, clock, ease, () => from = thing.Color, u => thing.Color = u == 1 ? to : Color.Mix(from, to, u));
    }

    /// <summary>Any number; it ends silently when <paramref name="owner"/> is gone.</summary>
    public static Tween Value(SceneObject? owner, float from, float to, float seconds, Clock clock, Action<float> set, Ease ease = Ease.OutQuad) =>
        new(owner, seconds, clock, ease, null, u => set(u == 1 ? to : from + (to - from) * u));

    public static Tween Value(
        SceneObject? owner, Vector3 from, Vector3 to, float seconds, Clock clock, Action<Vector3> set, Ease ease = Ease.OutQuad) =>
        new(owner, seconds, clock, ease, null, u => set(u == 1 ? to : Vector3.Lerp(from, to, u)));

    internal static void StepAll()
    {
        int count = Running.Count;
        for (int i = 0; i < count; i++)
        {
            Tween tween = Running[i];
            if (tween.IsDone || tween.IsPaused) continue;
            try
            {
                tween.Step(tween.Clock == Clock.Game ? GameTime.Step : GameTime.RealStep);
            }
            catch (Exception error)
            {
                tween.Kill();
                Log.Exception(error);
            }
        }

        Running.RemoveAll(Done);
    }

    internal static void Reset() => Running.Clear();

    private bool IsTargetGone() => target is { IsGone: true };

    private void Step(double passed)
    {
        if (IsTargetGone())
        {
            Kill();
            return;
        }

        if (isBackwards)
        {
            time -= passed;
            if (time - delay > 1e-6) Show();
            else FinishBackwards();
            return;
        }

        time += passed;
        if (time < delay - 1e-6) return;
        Begin();
        while (!IsDone && time - delay >= Seconds - 1e-6)
        {
            if (++turn >= turns || loops == Loops.None)
            {
                Finish();
                return;
            }

            if (Seconds == 0) return;
            if (loops == Loops.Restart) apply(1);
            time -= Seconds;
        }

        if (!IsDone) Show();
    }

    private void Begin()
    {
        if (hasBegun) return;
        hasBegun = true;
        whenStarted?.Invoke();
        begin?.Invoke();
    }

    private void Rewind()
    {
        if (hasBegun && !IsTargetGone()) apply(0);
        hasBegun = isBackwards = false;
        time = 0;
        turn = 0;
    }

    private void Revive()
    {
        IsDone = wasKilled = false;
        if (!Running.Contains(this)) Running.Add(this);
    }

    private void Show()
    {
        float u = Seconds == 0 ? 1 : (float)((time - delay) / Seconds);
        if (loops == Loops.Swing && turn % 2 == 1) u = 1 - u;
        apply(Easing.At(ease, u));
    }

    private void Finish()
    {
        IsDone = true;
        time = delay + Seconds;
        apply(loops == Loops.Swing && turn % 2 == 0 && turn > 0 ? 0 : 1);
        turn = Math.Max(0, turn - 1);
        if (!wasKilled) whenDone?.Invoke();
    }

    private void FinishBackwards()
    {
        if (hasBegun) apply(0);
        IsDone = true;
        isBackwards = false;
        time = 0;
        whenBack?.Invoke();
    }
}
