namespace Quillmoor;

[Awaits("Inn world")]
public sealed class HeroActorDumpPropChanceControl
{
    public void Init(int goldDroppedCount, int gemDroppedCount, UTCDateTime lastGoldDropTime, UTCDateTime lastGemDropTime) { }
}
