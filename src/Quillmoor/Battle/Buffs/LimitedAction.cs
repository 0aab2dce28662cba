namespace Quillmoor;

/// <summary>What a condition keeps a body from doing.</summary>
[Flags]
public enum LimitedAction { None = 0, Move = 1, BaseAttack = 2, Skill = 4, TargetChange = 8, TargetIdentify = 16 }
