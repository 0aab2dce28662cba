namespace Quillmoor;

/// <summary>A step of an action that takes time. One without fields may be shared by all bodies.</summary>
public abstract class ActionProcBase
{
    /// <summary>Called once, just before the first tick.</summary>
    public virtual void OnStateStart(TacticsContext context) { }

    /// <summary>Called instead of further ticks when the procedure has failed, its script was replaced, or its body is gone.</summary>
    public virtual void OnAbandon(TacticsContext context) { }

    public Return DoTick(TacticsContext context)
    {
        if (Game.IsActorStatusLogging && StatusLine(context) is { } line) context.DevActionProcState = line;
        return context.interruptFlag == TacticsContext.InterruptFlagType.EscapeToSafePosition
            ? DoTickEscapeToSafePositionInterruptHandler(context)
            : DoTickNormal(context);
    }

    protected static Return SucceedWhen(bool isDone) => isDone ? Return.Success : Return.Running;

    protected static Return StopActorAndClearInterrupt(TacticsContext context)
    {
        context.ClearInterrupt();
        context.OwnerActor.moveControl.Stop();
        return Return.Failure;
    }

    protected virtual Return DoTickNormal(TacticsContext context) => Return.Running;

    /// <summary>The tick while somebody calls the body away. Unless overridden, the procedure gives up where it stands.</summary>
    protected virtual Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context)
    {
        context.ClearInterrupt();
        return Return.Failure;
    }

    /// <summary>What the developer's displays show.</summary>
    protected virtual string? StatusLine(TacticsContext context) => null;

    /// <summary>For escape handlers of procedures that finish their work first.</summary>
    protected Return ClearInterruptAndCarryOn(TacticsContext context)
    {
        context.ClearInterrupt();
        return DoTickNormal(context);
    }
}
