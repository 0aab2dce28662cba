/*
 * Brings a body from the doorway to the point inside the room. The crossing starts in
 * OnStateStart, and the ticks only wait for arrival and then release the door.
 */
namespace Quillmoor;

/// <summary>Comes in from a doorway. A call from outside waits until the body is inside.</summary>
public sealed class ActionProcMoveToDoorInitFromDoorMainDirect(MoveType moveType, int doorIndex) : ActionProcDoorway(moveType, doorIndex)
{
    public override void OnStateStart(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        // Nothing can be returned from here, so a missing door is only logged; the first tick then
        // sees HasDoor false and fails.
        if (UseDoor(actor.Doors, DoorIndex)) Cross(actor, DoorInit);
        else if (actor.Doors is not null) LoggerQM.Log($"[MoveToDoorInitFromDoorMainDirect] wrong door index ({DoorIndex})");
        else if (actor.ContainingLevel is { } level)
            LoggerQM.Log("[MoveToDoorInitFromDoorMainDirect] Failed to door feature from " + level.Spec.UniqueName);
    }

    protected override Return DoTickNormal(TacticsContext context) =>
        HasDoor ? SucceedWhen(FinishCrossing(context.OwnerActor, DoorInit)) : Return.Failure;

    /// <summary>
    /// The call is left uncleared, so it still stands when the body is inside.
    /// </summary>
    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => DoTickNormal(context);

    protected override string StatusLine(TacticsContext context) => $"MoveToDoorInitDirect:Dr({DoorIndex}) {MoveType}";
}
