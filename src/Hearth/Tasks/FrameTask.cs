namespace Hearth;

/// <summary>A running task. It ends with its owner, by itself, by <see cref="Stop"/>, or when it throws.</summary>
public sealed class FrameTask
{
    private static readonly List<FrameTask> Running = [];
    private static long moment;

    private readonly SceneComponent owner;
    private readonly Stack<IEnumerator<Wait>> steps = new(2);
    private List<FrameTask>? waiters;
    private Wait wait;
    private double due;
    private long sinceFrame, sinceMoment;
    private bool moving, stopping, released, isLeaving;

    private FrameTask(SceneComponent owner, bool pausing) => (this.owner, IsPausing) = (owner, pausing);

    public bool IsDone { get; private set; }

    /// <summary>Ended by <see cref="Stop"/> or with its owner, before its last step.</summary>
    public bool WasStopped { get; private set; }

    /// <summary>Ended by an exception, which has been logged.</summary>
    public bool HasFailed { get; private set; }

    internal SceneComponent Owner => owner;

    internal bool IsPausing { get; }

    /// <summary>Ends the task; its finally blocks run, innermost first. A task that stops itself runs on to its next wait.</summary>
    public void Stop()
    {
        if (IsDone || stopping) return;
        stopping = true;
        if (!moving) End(stopped: true);
    }

    /// <summary>Stops them together: none goes on for a moment because it has waited for another one.</summary>
    internal static void StopAll(List<FrameTask> tasks)
    {
        foreach (FrameTask task in tasks) task.isLeaving = true;
        for (int i = tasks.Count - 1; i >= 0; i--) tasks[i].Stop();
    }

    /// <summary>When the whole scene is about to go.</summary>
    internal static void StopAll() => StopAll([.. Running]);

    internal static FrameTask Start(SceneComponent owner, IEnumerator<Wait> steps, bool pausing)
    {
        FrameTask task = new(owner, pausing);
        if (!owner.Exists() || !(pausing || owner.ActiveInTree))
        {
            Log.Warning($"A task was started on {owner.GetType().Name} of '{owner.Owner?.Name}', which is gone or inactive.");
            task.IsDone = task.WasStopped = true;
            return task;
        }

        task.steps.Push(steps);
        owner.Owner.Adopt(task);
        Running.Add(task);
        if (task.IsAwake) task.Advance();
        return task;
    }

    /// <summary>Resumes the tasks whose wait is over, in the order of their start.</summary>
    internal static void StepAll()
    {
        int count = Running.Count;
        for (int i = 0; i < count; i++)
        {
            FrameTask task = Running[i];
            if (task.IsDone) continue;
            if (!task.IsAwake) task.due += task.wait.Kind == WaitKind.Game ? GameTime.Step : GameTime.RealStep;
            else if (task.IsDue()) task.Advance();
        }

        Running.RemoveAll(Done);
    }

    /// <summary>Resumes the tasks that wait for the end of the frame or for a picture, and have done so before this call.</summary>
    internal static void StepWaitingFor(WaitKind kind)
    {
        moment++;
        int count = Running.Count;
        for (int i = 0; i < count; i++)
        {
            FrameTask task = Running[i];
            if (!task.IsDone && task.wait.Kind == kind && task.sinceMoment < moment && task.IsAwake) task.Advance();
        }
    }

    internal static void Reset()
    {
        StopAll();
        Running.Clear();
    }

    private static readonly Predicate<FrameTask> Done = task => task.IsDone;

    private bool IsAwake => !IsPausing || owner.ActiveInTree;

    private bool IsDue()
    {
        if (released) return true;
        if (sinceFrame == GameTime.Frame) return false;
        return wait.Kind switch
        {
            WaitKind.Frame => true,
            WaitKind.Game => GameTime.Now >= due,
            WaitKind.Real => GameTime.RealNow >= due,
            WaitKind.Condition => true,
            _ => false,
        };
    }

    /// <summary>Runs on until something has to be waited for.</summary>
    private void Advance()
    {
        released = false;
        moving = true;
        try
        {
            bool goesOn = wait.Kind != WaitKind.Condition || wait.What is null || ((Func<bool>)wait.What)();
            while (goesOn && !stopping) goesOn = steps.Peek().MoveNext() ? Begin(steps.Peek().Current) : Leave();
        }
        catch (Exception error)
        {
            Log.Exception(error);
            HasFailed = true;
        }

        moving = false;
        if (stopping || HasFailed || steps.Count == 0) End(stopping && !HasFailed);
    }

    private bool Leave()
    {
        steps.Pop().Dispose();
        return steps.Count > 0;
    }

    /// <summary>True if there is nothing to wait for.</summary>
    private bool Begin(Wait next)
    {
        wait = next;
        sinceFrame = GameTime.Frame;
        sinceMoment = moment;
        switch (wait.Kind)
        {
            case WaitKind.Steps:
                steps.Push((IEnumerator<Wait>)wait.What!);
                return true;
            case WaitKind.Task or WaitKind.Outcome:
                FrameTask other = (FrameTask)wait.What!;
                if (!other.IsDone) (other.waiters ??= []).Add(this);
                else if (other.WasStopped && wait.Kind == WaitKind.Task) stopping = true;
                return other.IsDone;
            case WaitKind.Condition:
                return ((Func<bool>)wait.What!)();
            case WaitKind.Game:
                due = GameTime.Now + wait.Time - 1e-6;
                return false;
            case WaitKind.Real:
                due = GameTime.RealNow + wait.Time - 1e-6;
                return false;
            default:
                return false;
        }
    }

    private void End(bool stopped)
    {
        if (IsDone) return;
        IsDone = true;
        WasStopped = stopped;
        owner.Owner.Release(this);
        while (steps.Count > 0)
        {
            try { steps.Pop().Dispose(); }
            catch (Exception error) { Log.Exception(error); }
        }

        if (waiters is null) return;
        foreach (FrameTask waiter in waiters)
        {
            if (waiter.IsDone || waiter.isLeaving) continue;
            if (stopped && waiter.wait.Kind == WaitKind.Task) waiter.Stop();
            else if (waiter.IsAwake) waiter.Advance();
            else waiter.released = true;
        }
    }
}
