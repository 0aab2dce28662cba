namespace Quillmoor;

[Awaits("Actors")]
public sealed class OutlineManager : SceneComponent;
