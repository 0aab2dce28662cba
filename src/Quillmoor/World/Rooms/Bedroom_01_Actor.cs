/*
 * Prepares the beds of a room and finds the blanket of a guest's bed. StartChild hides the
 * blankets, adds the fires and hands the room to BedManager. The left and right beds are two
 * features, and either may be missing.
 */
namespace Quillmoor;

public sealed class Bedroom_01_Actor : InnRoomActor
{
    /// <summary>The beds whose heads lie to the left.</summary>
    public LevelFeatureSleepL? BedL => GetFeature<LevelFeatureSleepL>(LevelFeatureType.SleepL);

    public LevelFeatureSleepR? BedR => GetFeature<LevelFeatureSleepR>(LevelFeatureType.SleepR);

    /// <summary>That of the bed which a guest holds.</summary>
    public SceneObject? BlanketOf(Actor guest)
    {
        // The two lists run in parallel: the guest at index i has the bed at index i. A missing
        // side has a null count, so its loop does not run.
        foreach (LevelFeatureBasicTwoState? side in (ReadOnlySpan<LevelFeatureBasicTwoState?>)[BedL, BedR])
            for (int i = 0; i < side?.EventStates.Count; i++)
                if (side.EventStates[i] == guest) return BlanketOn(side.EventMains[i]);
        return null;
    }

    protected override void StartChild()
    {
        base.StartChild();
        foreach (LevelFeatureBasicTwoState? side in (ReadOnlySpan<LevelFeatureBasicTwoState?>)[BedL, BedR])
            foreach (SceneObject? bed in side?.EventMains ?? []) BlanketOn(bed)?.Active = false;
        AddEffectsAt("BedroomFire", EffectProcedure.CreateBedroomFire);
        Game.BedManager.AddBeds(this);
    }

    private static SceneObject? BlanketOn(SceneObject? bed) =>
        bed?.Children.FirstOrDefault(part => part.Name.StartsWith("Blanket_", StringComparison.Ordinal));
}
