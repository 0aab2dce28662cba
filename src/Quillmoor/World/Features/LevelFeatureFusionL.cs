/*
 * Binds the shared place handling to FusionL, so names begin with EventFusionL.
 */
namespace Quillmoor;

public sealed class LevelFeatureFusionL : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.FusionL;
}
