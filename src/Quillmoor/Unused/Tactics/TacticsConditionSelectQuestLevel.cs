namespace Quillmoor;

/// <summary>There never is one.</summary>
public sealed class TacticsConditionSelectQuestLevel : TacticsConditionBase;
