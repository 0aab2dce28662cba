namespace Quillmoor;

public sealed class Bedroom_01_Actor : InnRoomActor
{
    /// <summary>The beds whose heads lie to the left.</summary>
    public LevelFeatureSleepL? BedL => GetFeature<LevelFeatureSleepL>(LevelFeatureType.SleepL);

    public LevelFeatureSleepR? BedR => GetFeature<LevelFeatureSleepR>(LevelFeatureType.SleepR);

    protected override void StartChild()
    {
        base.StartChild();
        AddEffectsAt("BedroomFire", EffectProcedure.CreateBedroomFire);
        GameInstance.Instance.BedManager.AddBeds(this);
    }
}
