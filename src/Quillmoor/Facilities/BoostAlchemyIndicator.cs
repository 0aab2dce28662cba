/*
 * Is a BoostIndicator whose BoostWork does nothing, whoever the worker is.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class BoostAlchemyIndicator : BoostIndicator
{
    protected override void BoostWork(HeroActor worker) { }
}
