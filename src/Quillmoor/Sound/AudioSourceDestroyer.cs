namespace Quillmoor;

/// <summary>Destroys its object when the object's sound is over.</summary>
public sealed class AudioSourceDestroyer : SceneComponent
{
    private AudioSource? source;

    protected override void Started() => source = Owner.Get<AudioSource>();

    protected override void EachFrame()
    {
        if (source is not { IsPlaying: true }) Owner.Destroy();
    }
}
