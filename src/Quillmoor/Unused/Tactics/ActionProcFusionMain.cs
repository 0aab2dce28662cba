/*
 * Fusion step for the main body, which starts at the first main point and sets out by waiting
 * alone, without ordering a move.
 */
namespace Quillmoor;

/// <summary>Appears right on its spot.</summary>
public sealed class ActionProcFusionMain(TacticsContext context)
    : ActionProcFusionBase(FusionType.Main, LevelFeatureType.Fusion, context.moveType, WaitTimeInS)
{
    /// <summary>
    /// Serves twice: as the base's hiding wait and as the wait in SetOut.
    /// </summary>
    private const float WaitTimeInS = 1;

    /// <summary>
    /// Null when the feature has no main point.
    /// </summary>
    protected override SceneObject? StartPoint(LevelFeatureBasicTwoState points) => points.EventMains.ElementAtOrDefault(0);

    protected override bool SetOut(HeroActor actor, LevelFeatureBasicTwoState points) => HasWaited(WaitTimeInS);
}
