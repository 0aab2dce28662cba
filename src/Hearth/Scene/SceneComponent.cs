namespace Hearth;

/// <summary>A behaviour or a part of a scene object. The callbacks are made by the engine, always on the main thread.</summary>
public abstract class SceneComponent
{
    internal SceneComponent? MadeIn;
    internal Callbacks OwnCallbacks;
    internal bool IsCreated, IsActivated, IsStarted, IsEnding, IsGone;

    public SceneObject Owner { get; internal set; } = null!;

    /// <summary>Off: no steps and no drawing. Tasks go on.</summary>
    public virtual bool Enabled { get; set; } = true;

    public bool ActiveInTree => !IsGone && Owner is { ActiveInTree: true };

    internal bool TakesSteps => Enabled && IsStarted && ActiveInTree;

    /// <summary>Runs once, parents first, before the call that makes the object returns; at the first activation if it is made inactive.</summary>
    protected internal virtual void Created() { }

    /// <summary>Runs once, before the first step and the first picture, after the maker has filled the object.</summary>
    protected internal virtual void Started() { }

    protected internal virtual void EachFrame() { }

    /// <summary>Once for each sixtieth of a second of game time.</summary>
    protected internal virtual void FixedStep() { }

    /// <summary>After everybody's steps, tasks, clips and tweens.</summary>
    protected internal virtual void LateFrame() { }

    protected internal virtual void Activated() { }

    protected internal virtual void Deactivated() { }

    protected internal virtual void Destroyed() { }

    /// <summary>Engine components copy here what their public fields and properties don't carry.</summary>
    protected internal virtual void CopiedFrom(SceneComponent original, CloneMap map) { }

    /// <summary>Starts a task that ends with this object. Its first part runs inside this call.</summary>
    public FrameTask Run(IEnumerator<Wait> steps) => FrameTask.Start(this, steps, pausing: false);

    /// <summary>Starts a task that sleeps while this object is inactive, also from the start, and goes on afterwards.</summary>
    public FrameTask RunPausing(IEnumerator<Wait> steps) => FrameTask.Start(this, steps, pausing: true);

    public void StopTasks() => Owner?.StopTasks(this);
}
