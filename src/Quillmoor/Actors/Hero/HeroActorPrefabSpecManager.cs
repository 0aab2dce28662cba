namespace Quillmoor;

[Awaits("Actors")]
public sealed class HeroActorPrefabSpecManager() : SpecTable<HeroActorPrefabSpec>("HeroActorPrefabSpec_Data");
