/*
 * Binds the shared place handling to SleepL, so names begin with EventSleepL.
 */
namespace Quillmoor;

public sealed class LevelFeatureSleepL : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.SleepL;
}
