/*
 * Binds the shared place handling to Sit, so names begin with EventSit.
 */
namespace Quillmoor;

public sealed class LevelFeatureSit : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.Sit;
}
