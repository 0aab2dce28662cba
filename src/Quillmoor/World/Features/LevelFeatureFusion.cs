/*
 * Binds the shared place handling to Fusion, whose objects are named EventFusionInit_n and
 * EventFusionMain_n.
 */
namespace Quillmoor;

public sealed class LevelFeatureFusion : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.Fusion;
}
