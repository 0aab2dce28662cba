/*
 * PropActor adds nothing to Actor, both preloaders give sequences without a single wait, and Init
 * leaves its arguments unused.
 */
namespace Quillmoor;

[Awaits("Inn world")]
public sealed class PropActor : Actor;

[Awaits("Inn world")]
public sealed class PropActorEffectPreloader
{
    public IEnumerator<Wait> Preload()
    {
        // Makes the method an iterator, so a caller gets an empty sequence and not null.
        yield break;
    }

    public IEnumerator<Wait> WaitPreload()
    {
        yield break;
    }
}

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
}

[Awaits("Inn world")]
public sealed class HeroActorDumpPropChanceControl
{
    public void Init(int goldDroppedCount, int gemDroppedCount, UTCDateTime lastGoldDropTime, UTCDateTime lastGemDropTime) { }
}
