/*
 * Tries once to reserve the seat of the given number, and fails at once instead of waiting when
 * that is refused.
 */
namespace Quillmoor;

public sealed class ActionProcInnSearchingForChairEx(int chairIndex) : ActionProcBase
{
    protected override Return DoTickNormal(TacticsContext context) => context.OwnerActor.ReserveSeat(chairIndex) ? Return.Success : Return.Failure;

    protected override string StatusLine(TacticsContext context) => "InnSearchingForChair";
}
