namespace Hearth;

public sealed partial class SceneObject
{
    private List<FrameTask>? tasks;

    /// <summary>Stops the tasks that one component owns, or all of this object.</summary>
    internal void StopTasks(SceneComponent? part)
    {
        if (tasks is null) return;
        for (int i = tasks.Count - 1; i >= 0; i--)
            if (i < tasks.Count && (part is null || tasks[i].Owner == part)) tasks[i].Stop();
    }

    internal void Adopt(FrameTask task) => (tasks ??= []).Add(task);

    internal void Release(FrameTask task) => tasks?.Remove(task);

    private void PauseOrStopTasks()
    {
        if (tasks is null) return;
        for (int i = tasks.Count - 1; i >= 0; i--)
            if (i < tasks.Count && !tasks[i].IsPausing) tasks[i].Stop();
    }
}
