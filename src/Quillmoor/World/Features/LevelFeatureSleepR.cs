/*
 * Binds the shared place handling to SleepR, so names begin with EventSleepR.
 */
namespace Quillmoor;

public sealed class LevelFeatureSleepR : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.SleepR;
}
