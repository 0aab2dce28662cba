/*
 * Ties the tables for actors, props, speech and buffs to their row types. Constructing a manager
 * loads its rows at once, from the source that GameTables selects then.
 */
namespace Quillmoor;

[Awaits("Actors")]
public sealed class HeroActorSpecManager() : SpecTable<HeroActorSpec>("HeroActorSpec_Data");

[Awaits("Actors")]
public sealed class HeroActorPrefabSpecManager() : SpecTable<HeroActorPrefabSpec>("HeroActorPrefabSpec_Data");

[Awaits("Inn world")]
public sealed class PropActorSpecManager() : SpecTable<PropActorSpec>("PropActorSpec_Data");

[Awaits("Actors")]
public sealed class SpeechSpecManager() : SpecTable<SpeechSpec>("SpeechSpec_Data");

[Awaits("Combat")]
public sealed class BuffSpecManager() : SpecTable<BuffSpec>("BuffSpec_Data");
