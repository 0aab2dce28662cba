namespace Quillmoor;

/// <summary>A short effect over a hero that tells what has just happened to it.</summary>
public sealed class NotificationEffect : HeadEventBase
{
    /// <summary>The effect's own timer is only a fallback: it would end the object behind the manager's back.</summary>
    private const float FallbackFactor = 10;

    private int terminatorTimeEventId;

    public NotificationEffectType EffectType { get; private set; }

    public override float YOffset => .7f;

    private static InGameTimeEventManager Timers => Game.InGameTimeEventManager;

    /// <summary>An effect that loops stays until it is cleared.</summary>
    public void Initialize(Actor actor, ScreenType viewType, HeadEventType type, NotificationEffectType effectType)
    {
        Initialize(actor, viewType, type);
        EffectType = effectType;
        if (Owner.Get<Effect>() is { EndsWithObject: true, Recipe: { } recipe } effect)
        {
            effect.EndsWithObject = false;
            Owner.GetOrAdd<EffectDestroyTimer>().Time = recipe.Length;
        }

        if (Owner.Get<EffectDestroyTimer>() is not { } timer) return;
        SetDestroyTimer(timer.Time);
        timer.Time *= FallbackFactor;
    }

    public void SetDestroyTimer(float startTime) => terminatorTimeEventId = Timers.RegisterInstantEvent(startTime, Remove);

    public override void SetDepth() { }

    public override void Show() => Owner.Active = ViewType == MainUiConnector.Instance.CurrentView;

    public override void Hide() => Owner.Active = false;

    public override void Remove()
    {
        Timers.DeregisterEvent(terminatorTimeEventId);
        TargetActor.InnHeadEvent.NotificationEffectManager.ClearItem(this);
        base.Remove();
    }
}
