namespace Quillmoor;

public delegate void InventoryIconHeroEventDelegate(InventoryIconHero icon, bool isLongPress);

/// <summary>One place of a hero list. It shows what its context says, and writes back what its state label decides.</summary>
public sealed class InventoryIconHero : SceneComponent
{
    private bool isMirroring;

    public event InventoryIconHeroEventDelegate? Clicked;

    public StandardIconHandler IconHandler => field ??= MakeIcon();

    public InventoryIconContext<HeroData>? CurrentIconContext { get; private set; }

    private HeroStandardIconControl Shown => IconHandler.HeroIconControl;

    public void UpdateFrom(InventoryIconContext<HeroData> context)
    {
        CurrentIconContext = context;
        if (isMirroring) Mirror();
    }

    public void Clear(bool isTemporary)
    {
        CurrentIconContext = null;
        IconHandler.ClearAndShowBaseBackgroundImage();
        IconHandler.CheckControl.SetChecked(false);
        IconHandler.SetbuttonColorActiveInForce();
        if (isTemporary) IconHandler.HideAllContentsToMakeInvisibleIcon();
    }

    /// <summary>The list has given the icon its settings. From now on a recycled icon changes at once, and never shows its last hero.</summary>
    internal void BeginMirroring()
    {
        isMirroring = true;
        if (Owner.ActiveInTree) Mirror();
    }

    /// <summary>The next build may show the same hero here with other settings.</summary>
    internal void EndMirroring()
    {
        isMirroring = false;
        Clear(isTemporary: false);
    }

    protected override void EachFrame()
    {
        Mirror();
        if (CurrentIconContext?.TargetData is { } hero && Game.PlayerData.LocalStorage.NewHeroStroage.Has(hero.InstanceID)) Shown.ShowNewMark();
    }

    private void Mirror()
    {
        if (CurrentIconContext is not { TargetData: { } hero } context) return;
        if (Shown.TargetHeroData != hero) Show(hero, context);
        Shown.RefreshHeroLockInfo();
        if (context.IsNeedToCheckParty) ReadAgain(hero, context);
        if (context.IsChecked != IconHandler.CheckControl.IsChecked) IconHandler.CheckControl.SetChecked(context.IsChecked);
        if (context.IsButtonColorActive && !IconHandler.IsButtonColorActive) IconHandler.SetButtonColorForActive();
        if (!context.IsButtonColorActive && IconHandler.IsButtonColorActive) IconHandler.SetButtonColorForUnactive();
        if (context.IsInPartyLabelActive) Shown.StateLabelControl.SetInPartyLabel();
        else Shown.StateLabelControl.ClearInPartyLabel();
    }

    private void Show(HeroData hero, InventoryIconContext<HeroData> context)
    {
        // A state label freezes the colour, so a busy hero would inherit the last one's.
        IconHandler.SetbuttonColorActiveInForce();
        Shown.UpdateFrom(hero, forDisplay: false, context.IsButtonColorActive);
    }

    private void ReadAgain(HeroData hero, InventoryIconContext<HeroData> context)
    {
        bool isActive = context.IsButtonColorActive, isChecked = context.IsChecked;
        IconHandler.UpdateFrom(hero, forDisplay: false);
        context.IsButtonColorActive = isActive;
        context.IsChecked = isChecked;
        context.IsNeedToCheckParty = false;
    }

    private StandardIconHandler MakeIcon()
    {
        StandardIconHandler icon = StandardIconHandler.CreateIconObjectUnder(Owner);
        icon.IconType = HandlerType.Hero;
        icon.SetIconSizeZeroPointNine(Owner);
        icon.SetClickHandler((_, isLongPress) => Clicked?.Invoke(this, isLongPress));
        icon.CheckControl.CheckStatusChanged += _ => ShownContext()?.IsChecked = icon.CheckControl.IsChecked;
        icon.ButtonColorStatusChanged += _ => ShownContext()?.IsButtonColorActive = icon.IsButtonColorActive;
        return icon;
    }

    /// <summary>None while the icon still shows the hero of its last context.</summary>
    private InventoryIconContext<HeroData>? ShownContext() => CurrentIconContext?.TargetData == Shown.TargetHeroData ? CurrentIconContext : null;
}
