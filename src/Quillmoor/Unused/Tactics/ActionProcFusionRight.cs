/*
 * Side fusion bound to the right type and feature; the move type is read from the context at
 * construction.
 */
namespace Quillmoor;

public sealed class ActionProcFusionRight(TacticsContext context)
    : ActionProcFusionSide(FusionType.Right, LevelFeatureType.FusionR, context.moveType);
