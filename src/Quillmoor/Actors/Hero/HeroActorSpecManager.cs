namespace Quillmoor;

[Awaits("Actors")]
public sealed class HeroActorSpecManager() : SpecTable<HeroActorSpec>("HeroActorSpec_Data");
