/*
 * Overrides BoostWork with an empty body, so the call changes nothing.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class BoostModifyingItemIndicator : BoostIndicator
{
    protected override void BoostWork(HeroActor worker) { }
}
