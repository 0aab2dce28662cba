/*
 * Carries a gold range that others can read and succeeds on its first tick, so it holds nothing
 * up.
 */
namespace Quillmoor;

public sealed class ActionProcGoldIndicator(int minGold, int maxGold) : ActionProcBase
{
    public int MinGold => minGold;

    public int MaxGold => maxGold;

    protected override Return DoTickNormal(TacticsContext context) => Return.Success;

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => ClearInterruptAndCarryOn(context);
}
