namespace Quillmoor;

/// <summary>Makes the copies that play once, and clears the finished ones away twice a second.</summary>
public sealed class AudioSourceCache : SceneComponent
{
    private const float SweepSeconds = .5f;

    private readonly List<AudioSource> liveSource = [];
    private float elapsedFromLastUpdate;

    public AudioSource GetNewInstanceForOneShot(AudioSource origSource)
    {
        // Not a clone, which costs more than all the rest of a door that opens.
        AudioSource copy = new()
        {
            Clip = origSource.Clip,
            Volume = origSource.Volume,
            Pitch = origSource.Pitch,
            PitchSpread = origSource.PitchSpread,
            Mute = origSource.Mute,
            NearRange = origSource.NearRange,
            Range = origSource.Range,
        };
        new SceneObject(origSource.Owner.Name).Add(copy);
        liveSource.Add(copy);
        return copy;
    }

    protected override void FixedStep()
    {
        if ((elapsedFromLastUpdate += GameTime.FixedStep) < SweepSeconds) return;
        elapsedFromLastUpdate = 0;
        liveSource.RemoveAll(DestroyIfOver);
    }

    private static bool DestroyIfOver(AudioSource copy)
    {
        if (!copy.Exists()) return true;
        if (copy.IsPlaying) return false;
        copy.Owner.Destroy();
        return true;
    }
}
