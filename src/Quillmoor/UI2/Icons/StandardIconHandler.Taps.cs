/*
 * Routes taps on the icon to an action. OnClicked and the presses that SetUp subscribes to both
 * end in OnClickedEvent, which ignores an icon that shows nothing, then runs the custom handler or
 * opens the default details, and last drops the new mark. OnDecreaseSellCountClicked goes past all
 * these steps straight to its own handler.
 */
namespace Quillmoor;

public sealed partial class StandardIconHandler
{
    private bool clickableEvenWithNullData;
    private Action<StandardIconHandler, bool>? onClickHandler, onDecreaseSellCountClickHandler;

    public StandardIconClickHandler ClickHandlerType { get; set; }

    /// <summary>
    /// Currencies fall to the last arm, where TargetItemData is null for them, so they count as
    /// empty unless clickableEvenWithNullData is set.
    /// </summary>
    private bool ShowsSomething => IconType switch
    {
        HandlerType.Other => OtherItemIconControl.CurrentTextureName.Length > 0,
        HandlerType.Hero => HeroIconControl.TargetHeroData is not null,
        _ => TargetItemData is not null,
    };

    public void SetClickHandlerType(StandardIconClickHandler kind) => ClickHandlerType = kind;

    /// <summary>The handler gets the icon and whether the press was a long one. Without one, taps do nothing.</summary>
    public void SetClickHandler(Action<StandardIconHandler, bool>? handler)
    {
        onClickHandler = handler;
        // Overwrites an earlier choice of type; SetClickHandlerType(Default) afterwards keeps the
        // handler stored but stops it from being called.
        ClickHandlerType = handler is null ? StandardIconClickHandler.NoClick : StandardIconClickHandler.Custom;
    }

    public void SetClickableEvenWithNullData() => clickableEvenWithNullData = true;

    public void SetDecreaseSellCountClickHandler(Action<StandardIconHandler, bool>? handler) => onDecreaseSellCountClickHandler = handler;

    public void OnDecreaseSellCountClicked() => onDecreaseSellCountClickHandler?.Invoke(this, false);

    public void OnClicked() => OnClickedEvent(Owner, false);

    private void OnClickedEvent(SceneObject source, bool isLongPress)
    {
        if (!ShowsSomething && !clickableEvenWithNullData) return;
        if (ClickHandlerType == StandardIconClickHandler.Custom) onClickHandler?.Invoke(this, isLongPress);
        else if (ClickHandlerType == StandardIconClickHandler.Default) OpenDetails();
        // Reached with NoClick too, so a tap that triggers no action still clears the mark.
        RemoveNewStatus();
    }

    private void OpenDetails()
    {
        switch (IconType)
        {
            case HandlerType.Hero: HeroIconControl.DefaultClickHandler(); break;
            case HandlerType.Equipment: EquipmentIconControl.DefaultClickHandler(); break;
            case HandlerType.Consumable: MiscItemIconControl.DefaultClickHandler(); break;
            // A named picture of kind Other passes the guard in OnClickedEvent and ends here,
            // where nothing opens.
            default: LoggerQM.Warning("StandardIconHandler.OnClicked(Default) : NotImplemented"); break;
        }
    }

    private void RemoveNewStatus()
    {
        if (IconType == HandlerType.Equipment)
        {
            EquipmentIconControl.HideNewMark();
            if (EquipmentIconControl.TargetItem is { } item) Game.NewMarkControl.ForgetEquipment(item.InstanceID);
        }
        else if (IconType == HandlerType.Hero)
        {
            HeroIconControl.HideNewMark();
            if (HeroIconControl.TargetHeroData is { } hero) Game.NewMarkControl.ForgetHero(hero.InstanceID);
        }
    }
}
