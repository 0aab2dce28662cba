namespace Quillmoor;

/// <summary>One bed of a bedroom, and the stay that it is taken for.</summary>
/// <param name="bedIndex">Its place on its side of the room; the server counts the beds of both sides through.</param>
public sealed class Bed(Bedroom_01_Actor bedroom, LevelFeatureType bedType, int bedIndex)
{
    public Bedroom_01_Actor Bedroom => bedroom;

    public LevelFeatureType BedType => bedType;

    public int BedIndex => bedIndex;

    public LevelFeatureBasicTwoState? Side => bedroom.GetFeature<LevelFeatureBasicTwoState>(bedType);

    /// <summary>Only the <see cref="BedManager"/> gives a bed to somebody, and frees it.</summary>
    public HeroData? User { get; set; }

    public int BedLevel { get; set; }

    public UTCDateTime StartTime { get; set; }

    public UTCDateTime FinishTime { get; set; }
}
