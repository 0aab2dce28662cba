/*
 * Puts the body to sleep and keeps the action running until the game steps add up to
 * TempSleepTime. The sleep is not ended here.
 */
namespace Quillmoor;

public sealed class ActionProcInnLyingOnBed : ActionProcBase
{
    private const float TempSleepTime = 3;

    /// <summary>
    /// Never reset, so each run needs a new instance.
    /// </summary>
    private float sleepTime;

    public override void OnStateStart(TacticsContext context)
    {
        // The stay may have been ended in the very frame between arriving and lying down.
        if (context.OwnerActor.HeroData.UsingBed is not null) context.OwnerActor.actionControl.SleepBegin();
    }

    protected override Return DoTickNormal(TacticsContext context)
    {
        sleepTime += GameTime.Step;
        return SucceedWhen(sleepTime >= TempSleepTime);
    }

    /// <summary>
    /// The call is not cleared; the count simply goes on.
    /// </summary>
    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => DoTickNormal(context);

    protected override string StatusLine(TacticsContext context) => "LyingOnBed:" + context.OwnerActor.actorState.DevGetStateString();
}
