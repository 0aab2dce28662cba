/*
 * Draws an item with plain sprites and passes clicks to a handler. UpdateFrom stores both, fills
 * the sprites and asks the handler whether the icon can be clicked, greying it if not; a null item
 * empties the icon instead. A click reaches the handler only if the icon is enabled and the
 * handler agrees once more.
 */
namespace Quillmoor;

public interface InventoryItemIconClickHandlerInterface
{
    /// <summary>
    /// Asked at each update with an item and again at a click on an enabled icon, so the answer may
    /// change in between.
    /// </summary>
    bool CanClickItemButton(InventoryItemIconHandler icon);

    void OnItemClicked(InventoryItemIconHandler icon, bool isLongPress);
}

/// <summary>An item's icon of plain sprites, for owners that need nothing of the standard icon.</summary>
public sealed class InventoryItemIconHandler : SceneComponent
{
    private static readonly Color Disabled = new(.5f, .5f, .5f);

    public Label MainValueLabel, StackCountLabel;
    public Sprite BackgroundSprite, IconSprite, RaritySprite, OverlaySprite;
    private InventoryItemIconClickHandlerInterface? clickHandler;

    public bool IsChecked { get; private set; }

    public ItemInstance? TargetItemInstance { get; private set; }

    public bool IsButtonEnabled
    {
        get;
        set
        {
            field = value;
            // Lets the property be set before the sprites are assigned. Once the background is
            // there, the other two must be as well.
            if (BackgroundSprite is not null) BackgroundSprite.Color = IconSprite.Color = RaritySprite.Color = value ? Color.White : Disabled;
        }
    }

    public void UpdateFrom(InventoryItemIconClickHandlerInterface? handler, ItemInstance? item)
    {
        if (item is null)
        {
            SetEmpty();
            return;
        }

        clickHandler = handler;
        SetChecked(false);
        TargetItemInstance = item;
        BackgroundSprite.SpriteName = $"Background_{item.ItemRarity}";
        IconSprite.SpriteName = item.BaseSpec!.IconName;
        RaritySprite.SpriteName = $"Star_{item.ItemRarity}";
        // Comes after the item is stored, since the handler receives this icon and may read its
        // item. Without a handler the icon is greyed.
        IsButtonEnabled = handler?.CanClickItemButton(this) == true;
        // A single item shows no number; 1234 reads "1,234" where the culture groups digits by
        // commas.
        StackCountLabel.Text = item.StackCount > 1 ? item.StackCount.ToString("#,##0", CultureInfo.CurrentCulture) : "";
    }

    public void SetEmpty()
    {
        TargetItemInstance = null;
        clickHandler = null;
        MainValueLabel.Text = StackCountLabel.Text = "";
        IconSprite.SpriteName = RaritySprite.SpriteName = "";
        BackgroundSprite.SpriteName = "Background_Blank";
        OverlaySprite.Owner.Active = false;
    }

    /// <summary>
    /// Sets the flag and the overlay in one step, so that ToggleCheckState can rely on the flag.
    /// </summary>
    public void SetChecked(bool isChecked) => OverlaySprite.Owner.Active = IsChecked = isChecked;

    public void ToggleCheckState() => SetChecked(!IsChecked);

    protected override void Started() => Owner.Get<ClickOnDragViewHandler>()?.OnClickedEvent += OnClicked;

    private void OnClicked(SceneObject source, bool isLongPress)
    {
        if (IsButtonEnabled && clickHandler?.CanClickItemButton(this) == true) clickHandler.OnItemClicked(this, isLongPress);
    }
}
