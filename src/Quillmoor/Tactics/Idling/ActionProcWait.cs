namespace Quillmoor;

/// <summary>Lets the time pass, even when the body is called away.</summary>
public class ActionProcWait(float waitInS) : ActionProcBase
{
    protected float WaitInS { get; private set; } = waitInS;

    protected override Return DoTickNormal(TacticsContext context)
    {
        WaitInS -= GameTime.Step;
        return SucceedWhen(WaitInS <= 0);
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => ClearInterruptAndCarryOn(context);

    protected override string StatusLine(TacticsContext context) => $"Wait:{WaitInS:0.0}s";
}
