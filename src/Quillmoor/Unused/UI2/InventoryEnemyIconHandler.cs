/*
 * Shows a kind of enemy in a compact icon and passes taps on to the owner given to UpdateFrom. The
 * owner's CanClickHeroButton is asked when the icon is filled, to set the enabled state, and again
 * at a tap, as the answer may have changed by then. Without an owner the icon only displays.
 */
namespace Quillmoor;

public interface InventoryEnemyIconClickHandlerInterface
{
    bool CanClickHeroButton(InventoryEnemyIconHandler iconHandler);

    void OnHeroClicked(InventoryEnemyIconHandler iconHandler, bool isLongPress);
}

/// <summary>A small icon for a kind of enemy.</summary>
public sealed class InventoryEnemyIconHandler : CompactIcon
{
    private InventoryEnemyIconClickHandlerInterface? clickHandler;

    /// <summary>Kept for the owner; the label always says level 1.</summary>
    public int BaseLevel { get; private set; }

    public HeroSpec? TargetHeroSpec { get; private set; }

    public void UpdateFrom(InventoryEnemyIconClickHandlerInterface? owner, HeroSpec? heroSpec, int baseLevel)
    {
        if (heroSpec is null)
        {
            SetEmpty();
            return;
        }

        clickHandler = owner;
        BaseLevel = baseLevel;
        TargetHeroSpec = heroSpec;
        SetChecked(false);
        ShowKind(heroSpec);
        // Comes last, so that the owner can already read the new spec and level from this icon.
        // With no owner, the enabled state stays as it was.
        if (owner is not null) IsButtonEnabled = owner.CanClickHeroButton(this);
    }

    public override void SetEmpty()
    {
        base.SetEmpty();
        // Stops taps from reaching the former owner; TargetHeroSpec and BaseLevel keep their last
        // values.
        clickHandler = null;
    }

    protected override void OnClicked(bool isLongPress)
    {
        if (IsButtonEnabled && clickHandler?.CanClickHeroButton(this) == true) clickHandler.OnHeroClicked(this, isLongPress);
    }
}
