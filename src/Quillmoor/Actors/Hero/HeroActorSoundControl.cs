namespace Quillmoor;

[Awaits("Actors")]
public sealed class HeroActorSoundControl : ActorSoundControl
{
    public HeroActor heroActor;

    public override Actor? GetActor() => heroActor;
}
