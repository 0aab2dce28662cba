/*
 * Binds the shared place handling to Portal, so names begin with EventPortal.
 */
namespace Quillmoor;

public sealed class LevelFeaturePortal : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.Portal;
}
