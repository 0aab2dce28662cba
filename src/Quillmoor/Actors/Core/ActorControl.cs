namespace Quillmoor;

[Awaits("Actors")]
public sealed class ActorControl : SceneComponent;
