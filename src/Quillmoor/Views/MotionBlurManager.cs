namespace Quillmoor;

public sealed class MotionBlurManager : SceneComponent;
