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

    private List<FrameTask> TasksOf(SceneComponent part) => tasks!.FindAll(task => task.Owner == part);

    private void PauseOrStopTasks()
    {
        if (tasks is { Count: > 0 }) FrameTask.StopAll(tasks.FindAll(task => !task.IsPausing));
    }
}
