namespace Quillmoor;

[Awaits("Actors")]
public sealed class HeroActor : Actor;
