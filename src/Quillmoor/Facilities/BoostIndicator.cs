namespace Quillmoor;

/// <summary>The button over a worker that speeds the work up.</summary>
[Awaits("Facilities")]
public abstract class BoostIndicator : ButtonIndicator
{
    public HeroActor? OwnerActor;
}
