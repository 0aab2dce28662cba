namespace Quillmoor;

/// <summary>Does nothing, with a negative time for ever. Unlike a wait, it ends when the body is called away.</summary>
public sealed class ActionProcStay(float stayTimeInS) : ActionProcBase
{
    private float stayElapsedTime;

    protected override Return DoTickNormal(TacticsContext context)
    {
        if (stayTimeInS < 0) return Return.Running;
        stayElapsedTime += GameTime.Step;
        return SucceedWhen(stayElapsedTime >= stayTimeInS);
    }

    protected override string StatusLine(TacticsContext context) => $"Stay:{stayTimeInS:0.0}s";
}
