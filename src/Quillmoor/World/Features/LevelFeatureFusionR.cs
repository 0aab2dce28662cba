/*
 * Binds the shared place handling to FusionR, so names begin with EventFusionR.
 */
namespace Quillmoor;

public sealed class LevelFeatureFusionR : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.FusionR;
}
