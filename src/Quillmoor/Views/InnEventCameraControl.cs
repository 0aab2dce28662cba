namespace Quillmoor;

[Awaits("Inn management")]
public sealed class InnEventCameraControl : SceneComponent;
