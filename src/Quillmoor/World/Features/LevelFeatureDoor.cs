namespace Quillmoor;

public sealed class LevelFeatureDoor : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.Door;
}
