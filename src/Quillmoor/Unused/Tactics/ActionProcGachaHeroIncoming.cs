/*
 * Incoming step that succeeds once the actor is at its target position, and fails when there is no
 * target.
 */
namespace Quillmoor;

public sealed class ActionProcGachaHeroIncoming(MoveType moveType, int doorIndex) : ActionProcHeroIncoming("GachaHeroIncoming", moveType, doorIndex)
{
    protected override Return DoTickNormal(TacticsContext context) =>
        TargetPosition is { } target ? SucceedWhen(context.OwnerActor.IsAt(target)) : Return.Failure;
}
