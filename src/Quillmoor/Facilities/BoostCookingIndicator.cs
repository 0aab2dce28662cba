/*
 * Takes any worker in BoostWork and leaves that hero unchanged.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class BoostCookingIndicator : BoostIndicator
{
    protected override void BoostWork(HeroActor worker) { }
}
