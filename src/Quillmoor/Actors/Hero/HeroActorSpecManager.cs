namespace Quillmoor;

[Awaits("Actors")]
public sealed class HeroActorSpecManager() : ClientTable<HeroActorSpec>("HeroActorSpec_Data");
