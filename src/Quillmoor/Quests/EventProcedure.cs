namespace Quillmoor;

public sealed class EventProcedure
{
    public Action<int>? AccountLevelUp { get; set; }

    public Action? AccountExpChanged { get; set; }
}
