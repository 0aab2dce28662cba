namespace Quillmoor;

/// <summary>What hangs over a body.</summary>
public enum HeadEventType
{
    None, HPGauge, CombatCondition, SpeechBubble, NotificationEffect, BattleEffect, ButtonIndicator, SimpleStringEffect, Disabled = 99
}
