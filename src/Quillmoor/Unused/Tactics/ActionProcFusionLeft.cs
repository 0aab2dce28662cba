/*
 * Side fusion bound to the left type and feature; the move type is read from the context at
 * construction.
 */
namespace Quillmoor;

public sealed class ActionProcFusionLeft(TacticsContext context) : ActionProcFusionSide(FusionType.Left, LevelFeatureType.FusionL, context.moveType);
