namespace Quillmoor;

[Awaits("Actors")]
public sealed class HeroActorPrefabSpecManager() : ClientTable<HeroActorPrefabSpec>("HeroActorPrefabSpec_Data");
