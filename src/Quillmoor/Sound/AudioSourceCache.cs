namespace Quillmoor;

public sealed class AudioSourceCache : SceneComponent;
