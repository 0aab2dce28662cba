/*
 * Binds the shared place handling to GenuineFusion, so names begin with EventGenuineFusion.
 */
namespace Quillmoor;

public sealed class LevelFeatureGenuineFusion : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.GenuineFusion;
}
