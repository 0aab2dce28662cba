namespace Quillmoor;

[Awaits("Inn world")]
public sealed class PropActorSoundPreloader
{
    public IEnumerator<Wait> Preload()
    {
        yield break;
    }

    public IEnumerator<Wait> WaitPreload()
    {
        yield break;
    }

    public SoundClip? GetAudioClip(string name) => null;
}
