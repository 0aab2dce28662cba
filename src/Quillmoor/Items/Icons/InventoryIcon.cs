namespace Quillmoor;

/// <summary>One slot of a grid: a standard icon that follows its context frame by frame.</summary>
public abstract class InventoryIcon<T> : SceneComponent where T : class
{
    /// <summary>Made when it is first asked for, as lists are also filled while their tab is hidden.</summary>
    public StandardIconHandler IconHandler => field ??= MakeIcon();

    public InventoryIconContext<T>? CurrentIconContext { get; private set; }

    protected abstract HandlerType Kind { get; }

    protected abstract T? Shown { get; }

    /// <summary>The icon follows in its next frame; that of a hero may do so at once.</summary>
    public virtual void UpdateFrom(InventoryIconContext<T> context) => CurrentIconContext = context;

    /// <param name="isTemporary">Invisible instead of an empty slot.</param>
    public void Clear(bool isTemporary)
    {
        CurrentIconContext = null;
        IconHandler.OtherItemIconControl.Clear();
        IconHandler.ClearAndShowBaseBackgroundImage();
        IconHandler.ItemSellCountControl.ClearSellCount();
        IconHandler.CheckControl.SetChecked(false);
        IconHandler.SetbuttonColorActiveInForce();
        if (isTemporary) IconHandler.HideAllContentsToMakeInvisibleIcon();
    }

    protected abstract void Show(InventoryIconContext<T> context);

    /// <summary>For what may have changed about an entry that is shown already.</summary>
    protected virtual void ReadAgain(InventoryIconContext<T> context) { }

    protected abstract void RaiseClicked(bool isLongPress);

    protected virtual void Follow(InventoryIconContext<T> context) { }

    protected virtual void SetUp(StandardIconHandler icon) { }

    protected override void EachFrame() => Mirror();

    protected void Mirror()
    {
        if (CurrentIconContext is not { } context) return;
        if (!Equals(Shown, context.TargetData))
        {
            if (context.TargetData is null) IconHandler.ClearAndShowBaseBackgroundImage();
            else Show(context);
        }

        ReadAgain(context);
        if (IconHandler.CheckControl.IsChecked != context.IsChecked) IconHandler.CheckControl.SetChecked(context.IsChecked);
        if (context.IsButtonColorActive && !IconHandler.IsButtonColorActive) IconHandler.SetButtonColorForActive();
        else if (!context.IsButtonColorActive && IconHandler.IsButtonColorActive) IconHandler.SetButtonColorForUnactive();
        Follow(context);
    }

    private StandardIconHandler MakeIcon()
    {
        StandardIconHandler icon = StandardIconHandler.CreateIconObjectUnder(Owner);
        icon.SetIconType(Kind);
        icon.SetClickHandler((_, isLongPress) => RaiseClicked(isLongPress));
        icon.CheckControl.CheckStatusChanged += _ => ShownContext()?.IsChecked = icon.CheckControl.IsChecked;
        icon.ButtonColorStatusChanged += _ => ShownContext()?.IsButtonColorActive = icon.IsButtonColorActive;
        icon.SetIconSizeZeroPointNine(Owner);
        SetUp(icon);
        return icon;
    }

    /// <summary>None between getting a context and showing it.</summary>
    private InventoryIconContext<T>? ShownContext() => Equals(CurrentIconContext?.TargetData, Shown) ? CurrentIconContext : null;
}
