/*
 * Prepares an icon for one item: SetTarget empties the icon and sets frame, glow and rarity, then
 * the subclass adds its picture through ShowPicture and whatever else it needs.
 */
namespace Quillmoor;

/// <summary>What the icons of all items have.</summary>
public abstract class ItemStandardIconControl : StandardIconControl
{
    public UITexture MainItemIconTexture;
    public Sprite RaritySprite;
    public SceneObject NewSprite;
    public ItemSellCostControl SellCostControl;
    public ItemStateLabelControl StateLabelControl;

    public ItemInstance? TargetItem { get; private set; }

    /// <summary>
    /// Made on first use, because the layout assigns MainItemIconTexture only after this control is
    /// constructed.
    /// </summary>
    protected StandardIconItemIconTextureControl ItemIconControl => field ??= new(MainItemIconTexture);

    public void HideNewMark() => NewSprite.Active = false;

    /// <summary>False for no item, which leaves a blank icon.</summary>
    protected bool SetTarget(ItemInstance? item, HandlerType kind)
    {
        // Clear comes first: through Empty it sets TargetItem to null, and it shows the base icon
        // again, so the next two lines would be undone if they ran before it.
        Clear(kind);
        TargetItem = item;
        BaseIcon.HideBaseIcon();
        if (item is null) return false;
        Show(FrameSprite, ItemIconImageNameProcedure.ItemIconFrameName(item));
        Show(GlowSprite, ItemIconImageNameProcedure.ItemGlowImageName(item));
        Show(RaritySprite, ItemIconImageNameProcedure.ItemRaritySpriteName(item));
        return true;
    }

    protected void ShowPicture(string name)
    {
        MainItemIconTexture.Owner.Active = true;
        ItemIconControl.Set(name);
    }

    protected override void Empty()
    {
        TargetItem = null;
        ItemIconControl.Clear();
        Hide(MainItemIconTexture, RaritySprite);
        HideNewMark();
        SellCostControl.ClearSellCost();
        StateLabelControl.ClearStateLabel();
        StateLabelControl.TurnOffEquipStateGroup();
    }
}
