namespace Quillmoor;

[Awaits("Shops")]
public sealed class GachaPresentationManager : SceneComponent;
