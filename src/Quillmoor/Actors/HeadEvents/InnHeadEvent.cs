namespace Quillmoor;

[Awaits("Actors")]
public sealed class InnHeadEvent(Actor actor) : HeadEvent(actor)
{
    public void MoveInToLevel() { }

    public void MoveOutFromLevel() { }

    public NotificationEffectManager NotificationEffectManager { get; } = new();
}

public enum NotificationEffectType { GainExp = 3, LevelUp = 7 }

[Awaits("Actors")]
public sealed class NotificationEffectManager
{
    public void Create(NotificationEffectType type) { }
}
