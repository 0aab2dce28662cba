namespace Quillmoor;

/// <summary>A window, or a part of one, whose button is guarded by conditions.</summary>
public interface IConditionCheckTarget
{
    /// <summary>All conditions hold: does what the button is for.</summary>
    void ConditionCheckSuccessHandler();
}
