namespace Quillmoor;

[Awaits("Inn world")]
public sealed class LevelActorManager : SceneComponent;
