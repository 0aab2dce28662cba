namespace Quillmoor;

/// <summary>News of the whole game that any subject may raise or listen to.</summary>
public sealed class EventProcedure
{
    public Action<int>? AccountLevelUp { get; set; }

    public Action? AccountExpChanged { get; set; }

    public Action? MainQuestStart { get; set; }

    public Action? MainQuestComplete { get; set; }
}
