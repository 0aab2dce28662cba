namespace Quillmoor;

/// <summary>Makes the copies that play once, and clears the finished ones away twice a second.</summary>
public sealed class AudioSourceCache : SceneComponent
{
    private const float SweepSeconds = .5f;

    private readonly List<AudioSource> liveSource = [];
    private float elapsedFromLastUpdate;

    public AudioSource GetNewInstanceForOneShot(AudioSource origSource)
    {
        AudioSource copy = origSource.Owner.Clone().Get<AudioSource>()!;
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
