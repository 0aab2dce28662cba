namespace Quillmoor;

/// <summary>Strolls to a free spot, and may drop something there.</summary>
public sealed class ActionProcWandering() : ActionProcMoving(MoveType.WALK)
{
    private const int TrashPercent = 10;

    private Vector3 destination;

    public override void OnStateStart(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (actor.ContainingLevel is not { } level) return;
        destination = level.GenWanderingPosition(actor);
        MoveByPath(actor, destination);
    }

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (actor.ContainingLevel is not { } level || level.IsThereLiveEnemyFor(actor)) return Return.Failure;

        // Who waits for a path stands too, but has not arrived.
        if (IsWaitingForPath) MoveByPath(actor, destination);
        if (IsWaitingForPath || !actor.actorState.IsStanding) return Return.Running;
        actor.DumpTrash(TrashPercent);
        return Return.Success;
    }

    protected override string StatusLine(TacticsContext context) => "Wandering";
}
