namespace Quillmoor;

[Awaits("Inn world")]
public sealed class PropActorEffectPreloader
{
    public IEnumerator<Wait> Preload()
    {
        yield break;
    }

    public IEnumerator<Wait> WaitPreload()
    {
        yield break;
    }
}
