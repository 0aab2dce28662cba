/*
 * Walks to the EventInits spot of the actor's seat; without seats or with an index out of range
 * there is no place, and the first tick fails.
 */
namespace Quillmoor;

public sealed class ActionProcInnMoveToChair : ActionProcMoveToPlace
{
    protected override SceneObject? FindPlace(HeroActor actor) => actor.Seats?.EventInits.ElementAtOrDefault(actor.SeatIndex);

    protected override string StatusLine(TacticsContext context) => "InnMoveToChair";
}
