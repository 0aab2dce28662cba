namespace Quillmoor;

/// <summary>Nobody ever is.</summary>
public sealed class TacticsConditionIsExhausted : TacticsConditionBase;
