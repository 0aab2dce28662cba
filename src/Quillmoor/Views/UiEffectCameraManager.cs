namespace Quillmoor;

public sealed class UiEffectCameraManager : SceneComponent;
