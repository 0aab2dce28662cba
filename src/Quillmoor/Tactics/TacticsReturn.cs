namespace Quillmoor;

/// <summary>The answer of a condition, for which all but <see cref="Failed"/> mean true, or of an action.</summary>
public enum TacticsReturn
{
    /// <summary>Back to the first statement.</summary>
    Success,

    /// <summary>On to the next statement.</summary>
    SuccNext,
    Failed,

    /// <summary>The action has chosen the next statement itself.</summary>
    SetIndex,
    Running,
}
