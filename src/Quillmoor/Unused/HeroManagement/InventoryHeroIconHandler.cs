/*
 * Fills a compact icon from a spec and, if there is one, a hero, and hands clicks to an owner
 * behind an interface. UpdateFrom binds owner and hero, OnClicked reports to that owner, and
 * SetEmpty lets go of both. The queue number is kept apart from this, through
 * SetCheckedWithIndexNumber.
 */
namespace Quillmoor;

public interface InventoryHeroIconClickHandlerInterface
{
    bool CanClickHeroButton(InventoryHeroIconHandler icon);

    void OnHeroClicked(InventoryHeroIconHandler icon, bool isLongPress);
}

/// <summary>A small icon for a hero or a kind of hero. Its tick can carry a place in a queue.</summary>
public sealed class InventoryHeroIconHandler : CompactIcon
{
    private const int NumberFont = 30, NumberX = 26;

    private InventoryHeroIconClickHandlerInterface? clickHandler;
    private int indexNumber;

    public HeroData? TargetHeroData { get; private set; }

    /// <summary>
    /// Made on first use, so an icon that never carries a number gets no extra label.
    /// </summary>
    private Label NumberLabel => field ??= MakeNumberLabel();

    public void UpdateFrom(InventoryHeroIconClickHandlerInterface? owner, HeroData? hero, HeroSpec? spec, bool isChecked)
    {
        // Neither hero nor spec means an empty place; a hero without a spec is an error. A spec
        // alone shows just the kind.
        if (spec is null)
        {
            if (hero is not null) throw new ArgumentNullException(nameof(spec), "[Inventory] HeroSpec is null");
            SetEmpty();
            return;
        }

        clickHandler = owner;
        TargetHeroData = hero;
        SetChecked(isChecked);
        ShowKind(spec);
        if (hero is not null)
        {
            LevelLabel.Text = ShortLevel.Tight(hero.CurrentLevel);
            AccumLabel.Text = hero.ReinforceLevel.Level > 0 ? $"+{hero.ReinforceLevel.Level}" : "";
            DebugIdLabel.Text = $"{hero.InstanceID}";
        }

        // This comes after the target is set, because the owner is handed this icon and may read
        // its hero. Without an owner the button is off.
        IsButtonEnabled = owner?.CanClickHeroButton(this) == true;
    }

    public override void SetEmpty()
    {
        base.SetEmpty();
        clickHandler = null;
        TargetHeroData = null;
    }

    /// <summary>
    /// The first match wins, so a hero who is in a party and in fusion reads as in battle.
    /// </summary>
    public void UpdateStateLabel(HeroData hero) => StateLabel.Text = hero switch
    {
        { OwnerPartyID: not 0 } => ConstString.InBattle,
        { Actor.Status.IsDoingFusion: true } => ConstString.InFusion,
        _ => "",
    };

    /// <returns>The number that is taken away; 0 when one is shown.</returns>
    public int SetCheckedWithIndexNumber(bool isChecked, int index)
    {
        // The number must be read before the next line overwrites it. Setting 3 returns 0,
        // unticking then returns 3, and unticking again returns 0.
        int taken = isChecked ? 0 : indexNumber;
        indexNumber = isChecked ? index : 0;
        NumberLabel.Text = isChecked ? $"{index}" : "";
        SetChecked(isChecked);
        return taken;
    }

    protected override void OnClicked(bool isLongPress)
    {
        // A long press skips the question, so it reaches the owner even where a plain click is
        // refused.
        if (clickHandler is { } owner && (isLongPress || owner.CanClickHeroButton(this))) owner.OnHeroClicked(this, isLongPress);
    }

    private Label MakeNumberLabel()
    {
        OverlaySprite.Owner.Add(Kit.Text("Number", NumberFont, color: Hue.White, outline: 3).At(NumberX, 0).Into(out Label label));
        return label;
    }
}

public sealed class InventoryHeroIconRowContainer : SubPanelBase
{
    public List<InventoryHeroIconHandler> Icons = [];
}
