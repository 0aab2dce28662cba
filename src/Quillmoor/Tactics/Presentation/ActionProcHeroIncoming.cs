namespace Quillmoor;

/// <summary>An entrance: straight from a door to the middle of the room. Nothing calls the hero away from it.</summary>
/// <param name="name">For the log.</param>
public abstract class ActionProcHeroIncoming(string name, MoveType moveType, int doorIndex) : ActionProcMoving(moveType)
{
    /// <summary>Null in a room without that door.</summary>
    protected Vector3? TargetPosition { get; private set; }

    public override void OnStateStart(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (actor.Doors is not { } doors) LoggerQM.Log($"[{name}] Failed to door feature from {actor.ContainingLevel?.Spec.UniqueName}");
        else if (doors.EventInits.ElementAtOrDefault(doorIndex) is not { } door) LoggerQM.Log($"[{name}] wrong door index ({doorIndex})");
        else
        {
            BeforeMoving(actor);
            TargetPosition = door.Position with { X = actor.Scenery!.Owner.Position.X };
            MoveDirectly(actor, TargetPosition.Value);
        }
    }

    protected virtual void BeforeMoving(HeroActor actor) { }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => DoTickNormal(context);

    protected override string StatusLine(TacticsContext context) => name;
}
