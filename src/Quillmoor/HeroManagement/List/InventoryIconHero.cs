namespace Quillmoor;

public delegate void InventoryIconHeroEventDelegate(InventoryIconHero icon, bool isLongPress);

/// <summary>One place of a hero list. It shows what its context says, and writes back what its state label decides.</summary>
public sealed class InventoryIconHero : InventoryIcon<HeroData>
{
    private bool isMirroring;

    public event InventoryIconHeroEventDelegate? Clicked;

    protected override HandlerType Kind => HandlerType.Hero;

    protected override HeroData? Shown => Hero.TargetHeroData;

    private HeroStandardIconControl Hero => IconHandler.HeroIconControl;

    public override void UpdateFrom(InventoryIconContext<HeroData> context)
    {
        base.UpdateFrom(context);
        if (isMirroring) Mirror();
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

    /// <summary>Whose mark is shown counts as seen, so the mark waits for a frame in which the list is there.</summary>
    protected override void EachFrame()
    {
        base.EachFrame();
        if (CurrentIconContext?.TargetData is { } hero && Game.PlayerData.LocalStorage.NewHeroStroage.Has(hero.InstanceID)) Hero.ShowNewMark();
    }

    protected override void Show(InventoryIconContext<HeroData> context)
    {
        // A state label freezes the colour, so a busy hero would inherit the last one's.
        IconHandler.SetbuttonColorActiveInForce();
        Hero.UpdateFrom(context.TargetData, forDisplay: false, context.IsButtonColorActive);
    }

    protected override void ReadAgain(InventoryIconContext<HeroData> context)
    {
        Hero.RefreshHeroLockInfo();
        if (!context.IsNeedToCheckParty) return;
        bool isActive = context.IsButtonColorActive, isChecked = context.IsChecked;
        IconHandler.UpdateFrom(context.TargetData, forDisplay: false);
        context.IsButtonColorActive = isActive;
        context.IsChecked = isChecked;
        context.IsNeedToCheckParty = false;
    }

    protected override void Follow(InventoryIconContext<HeroData> context)
    {
        if (context.IsInPartyLabelActive) Hero.StateLabelControl.SetInPartyLabel();
        else Hero.StateLabelControl.ClearInPartyLabel();
    }

    protected override void RaiseClicked(bool isLongPress) => Clicked?.Invoke(this, isLongPress);
}
