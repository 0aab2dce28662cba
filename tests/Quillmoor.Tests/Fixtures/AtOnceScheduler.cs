namespace Quillmoor.Tests;

/// <summary>Finishes loads where they are asked for, so that none ends in the midst of later frames on a busy machine.</summary>
internal sealed class AtOnceScheduler : TaskScheduler
{
    protected override void QueueTask(Task task) => TryExecuteTask(task);

    protected override bool TryExecuteTaskInline(Task task, bool taskWasPreviouslyQueued) => TryExecuteTask(task);

    protected override IEnumerable<Task> GetScheduledTasks() => [];
}
