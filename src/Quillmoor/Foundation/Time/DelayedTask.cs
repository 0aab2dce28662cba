namespace Quillmoor;

/// <summary>Work for the end of a frame; see <see cref="DelayedTaskManager"/>.</summary>
public class DelayedTask
{
    public virtual void Process() { }
}
