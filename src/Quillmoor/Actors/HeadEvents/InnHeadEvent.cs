namespace Quillmoor;

/// <summary>What floats over an actor in the inn. A button goes before a notification, and either hides a speech bubble.</summary>
public sealed class InnHeadEvent(Actor actor) : HeadEvent(actor)
{
    public SpeechBubbleManager SpeechBubbleManager { get; } = new(actor);

    public NotificationEffectManager NotificationEffectManager { get; } = new(actor);

    public ButtonIndicatorManager ButtonIndicatorManager { get; } = new(actor);

    /// <summary>The item that stands for the kind that is shown.</summary>
    public HeadEventBase? CurrentShowingEvent { get; private set; }

    /// <summary>The kind that comes back when the group is switched on again.</summary>
    public HeadEventType BlockedEventType { get; private set; }

    /// <summary>False in a dungeon, where buttons and notifications are hidden.</summary>
    public bool IsInn { get; set; } = true;

    public void MoveInToLevel()
    {
        SetVisibility(true);
        if (CurrentShowingEvent is not null) HeadEventManager.Instance.AddHeadEventToInnLevel(this);
    }

    public void MoveOutFromLevel()
    {
        SetVisibility(false);
        HeadEventManager.Instance.RemoveHeadEventFromInnLevel(this);
    }

    public void MoveInToDungeon() => SetIsInn(false);

    public void MoveOutFromDungeon() => SetIsInn(true);

    public void ClearAll()
    {
        SpeechBubbleManager.Clear();
        NotificationEffectManager.Clear();
        ButtonIndicatorManager.Clear();
    }

    public void ClearEvent(HeadEventType type) => ManagerOf(type)?.Clear();

    /// <summary>After the items of any kind have changed. A new item also ends a switched-off state.</summary>
    public void CheckShowingEventStatus()
    {
        HeadEventBase? item = ButtonIndicatorManager.RepresentativeEvent ?? NotificationEffectManager.RepresentativeEvent
            ?? SpeechBubbleManager.RepresentativeEvent;
        HeadEventType type = item?.HeadEventType ?? HeadEventType.None;
        if (item != CurrentShowingEvent || type != CurrentShowingType)
        {
            CurrentShowingEvent = item;
            CurrentShowingType = type;
            HeadEventManager.Instance.RemoveHeadEventFromInnLevel(this);
            if (item is not null) HeadEventManager.Instance.AddHeadEventToInnLevel(this);
        }

        CheckShowingStatusOfAll();
    }

    public override void CheckShowingStatusOfAll()
    {
        SpeechBubbleManager.CheckVisibility();
        NotificationEffectManager.CheckVisibility();
        ButtonIndicatorManager.CheckVisibility();
    }

    public override void TurnOnHeadEvent()
    {
        if (CurrentShowingType != HeadEventType.Disabled) return;
        CurrentShowingType = BlockedEventType;
        BlockedEventType = HeadEventType.None;
    }

    public override void TurnOffHeadEvent()
    {
        if (CurrentShowingType == HeadEventType.Disabled) return;
        BlockedEventType = CurrentShowingType;
        CurrentShowingType = HeadEventType.Disabled;
    }

    private HeadEventItemManagerBase? ManagerOf(HeadEventType type) => type switch
    {
        HeadEventType.SpeechBubble => SpeechBubbleManager,
        HeadEventType.NotificationEffect => NotificationEffectManager,
        HeadEventType.ButtonIndicator => ButtonIndicatorManager,
        _ => null,
    };

    private void SetIsInn(bool isInn)
    {
        IsInn = isInn;
        CheckShowingStatusOfAll();
    }
}
