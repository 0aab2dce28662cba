namespace Quillmoor;

public sealed class DelayedTaskManager : SceneComponent;
