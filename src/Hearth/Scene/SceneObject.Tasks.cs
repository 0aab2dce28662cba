namespace Hearth;

public sealed partial class SceneObject
{
    private List<FrameTask>? tasks;

    /// <summary>Stops the tasks that one component owns, or all of this object.</summary>
    internal void StopTasks(SceneComponent? part)
    {
        if (tasks is { Count: > 0 }) FrameTask.StopAll([.. tasks.Where(task => part is null || task.Owner == part)]);
    }

    internal void Adopt(FrameTask task) => (tasks ??= []).Add(task);

    internal void Release(FrameTask task) => tasks?.Remove(task);

    private void PauseOrStopTasks()
    {
        if (tasks is { Count: > 0 }) FrameTask.StopAll([.. tasks.Where(task => !task.IsPausing)]);
    }
}
