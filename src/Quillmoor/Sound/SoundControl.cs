namespace Quillmoor;

public sealed class SoundControl : SceneComponent;
