/*
 * Stops the body and counts a random time down by one game step a tick. The countdown is a field,
 * so each run needs its own instance.
 */
namespace Quillmoor;

/// <summary>Stands for one to two seconds.</summary>
public sealed class ActionProcStand : ActionProcBase
{
    private float standDurationInS;

    public override void OnStateStart(TacticsContext context)
    {
        standDurationInS = 1 + (float)Game.RandomGenerator.NextDouble();
        context.OwnerActor.moveControl.StartStand();
    }

    protected override Return DoTickNormal(TacticsContext context)
    {
        // Tested before the step is taken off, so success comes one tick after the time has fallen
        // below zero.
        if (standDurationInS < 0) return Return.Success;
        standDurationInS -= GameTime.Step;
        return Return.Running;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => StopActorAndClearInterrupt(context);

    protected override string StatusLine(TacticsContext context) => "Stand:" + context.OwnerActor.actorState.DevGetStateString();
}
