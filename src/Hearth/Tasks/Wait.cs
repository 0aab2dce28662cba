namespace Hearth;

internal enum WaitKind
{
    Frame,
    Game,
    Real,
    EndOfFrame,
    Picture,
    Task,
    Outcome,
    Steps,
    Condition,
}

/// <summary>What a resumable task yields. Only a frame and seconds always cost a frame; what is already done costs none.</summary>
public readonly struct Wait
{
    internal readonly WaitKind Kind;
    internal readonly float Time;
    internal readonly object? What;

    private Wait(WaitKind kind, float time = 0, object? what = null) => (Kind, Time, What) = (kind, time, what);

    public static Wait Frame => new(WaitKind.Frame);

    /// <summary>After everybody's steps of this frame, tweens and late steps included.</summary>
    public static Wait EndOfFrame => new(WaitKind.EndOfFrame);

    /// <summary>Until the next picture has been drawn.</summary>
    public static Wait Picture => new(WaitKind.Picture);

    /// <summary>Game time; 0 still takes one frame.</summary>
    public static Wait Seconds(float seconds) => new(WaitKind.Game, seconds);

    public static Wait RealSeconds(float seconds) => new(WaitKind.Real, seconds);

    /// <summary>Until another task has ended. If that one is stopped, the waiting one ends too.</summary>
    public static Wait For(FrameTask task) => new(WaitKind.Task, 0, task);

    /// <summary>Until another task has ended, was stopped or has failed: its flags tell which.</summary>
    public static Wait ForOutcome(FrameTask task) => new(WaitKind.Outcome, 0, task);

    /// <summary>Runs steps as part of this task.</summary>
    public static Wait For(IEnumerator<Wait> steps) => new(WaitKind.Steps, 0, steps);

    /// <summary>Until the condition holds; asked at once and then once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(WaitKind.Condition, 0, condition);
}
