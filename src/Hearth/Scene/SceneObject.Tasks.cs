namespace Hearth;

public sealed partial class SceneObject
{
    private List<FrameTask>? tasks;

    /// <summary>Stops the tasks that one component owns, or all of this object.</summary>
    internal void StopTasks(SceneComponent? part)
    {
        if (tasks is { Count: > 0 }) FrameTask.StopAll(part is null ? [.. tasks] : TasksOf(part));
    }

    internal void Adopt(FrameTask task) => (tasks ??= []).Add(task);

    internal void Release(FrameTask task) => tasks?.Remove(task);

    /// <summary>A method of its own, so that only objects with tasks allocate what the search captures.</summary>
    private List<FrameTask> TasksOf(SceneComponent part) => tasks!.FindAll(task => task.Owner == part);

    private void PauseOrStopTasks()
    {
        if (tasks is { Count: > 0 }) FrameTask.StopAll(tasks.FindAll(task => !task.IsPausing));
    }
}
