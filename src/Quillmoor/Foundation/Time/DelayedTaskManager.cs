namespace Quillmoor;

/// <summary>Runs tasks once, when everybody has made their step of the frame.</summary>
public sealed class DelayedTaskManager : SceneComponent
{
    private readonly List<DelayedTask> tasks = [], running = [];

    public void AddTask(DelayedTask task) => tasks.Add(task);

    protected override void LateFrame()
    {
        if (tasks.Count == 0) return;
        running.AddRange(tasks);
        tasks.Clear();
        foreach (DelayedTask task in running)
        {
            try { task.Process(); }
            catch (Exception error) { DebugPellix.LogException(error); }
        }

        running.Clear();
    }
}
