namespace Quillmoor;

/// <summary>Does nothing itself; tasks run on it, and end with its object.</summary>
public sealed class TaskRunner : SceneComponent;
