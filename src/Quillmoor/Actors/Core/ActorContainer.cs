namespace Quillmoor;

/// <summary>Takes a new body; stays empty when none could be made.</summary>
public sealed class ActorContainer
{
    public HeroActor? Actor { get; private set; }

    public void Set(HeroActor? actor) => Actor = actor;
}
