/*
 * Wraps the standard item icon for use as an equipment slot. The icon is made once, on first use
 * or at creation, and its clicks are passed on through Clicked together with this slot. UpdateFrom
 * records which slot it stands for and draws the item or an empty background.
 */
namespace Quillmoor;

/// <summary>One of a hero's nine slots.</summary>
public sealed class UiHeroEquipmentIcon : SceneComponent
{
    private StandardIconHandler? iconHandler;

    /// <summary>Gets this icon, and whether the press was a long one. An empty slot tells too.</summary>
    public event Action<UiHeroEquipmentIcon, bool>? Clicked;

    public int SlotIndex { get; private set; }

    public ItemSlotType IconSlotType { get; private set; } = ItemSlotType.NoEquip;

    /// <summary>
    /// Made on demand, so the slot can be filled even before Created has run. Later reads give the
    /// same icon.
    /// </summary>
    public StandardIconHandler IconHandler => iconHandler ??= MakeIcon();

    private EquipmentStandardIconControl Control => IconHandler.EquipmentIconControl;

    public void UpdateFrom(ItemInstance? item, ItemSlotType slotType, int slotIndex)
    {
        IconSlotType = slotType;
        SlotIndex = slotIndex;
        IconHandler.UpdateFrom(item, forDisplay: false);
        // Has to follow the update above, which is also given the null item, so that the
        // background of the slot type is what remains visible.
        if (item is null) Control.SetEmptyEquipmentBackground(slotType);
    }

    /// <summary>
    /// Removes the marks and the item, but keeps SlotIndex and IconSlotType from the last update.
    /// </summary>
    public void Clear()
    {
        Control.HasSuperiorMark.Hide();
        Control.EquippableIndicator.RemoveIndicator();
        IconHandler.ClearAndShowBaseBackgroundImage();
    }

    public void ShowEquippableItemIndicator(ItemSlotType slotType, HeroSpec heroSpec) =>
        Control.EquippableIndicator.ShowEquippableItemIndicator(slotType, heroSpec);

    public void ShowHasSuperiorCandidateMark() => Control.HasSuperiorMark.EnableMark();

    protected override void Created() => _ = IconHandler;

    private StandardIconHandler MakeIcon()
    {
        StandardIconHandler icon = StandardIconHandler.CreateIconObjectUnder(Owner);
        // Lets an empty slot be pressed, so that a listener can offer something to put into it.
        icon.SetClickableEvenWithNullData();
        icon.SetClickHandler((_, isLongPress) => Clicked?.Invoke(this, isLongPress));
        icon.CheckControl.SetCheckType(StandardIconCheckType.Dot);
        icon.EquipmentIconControl.HideEquippedFlag();
        return icon;
    }
}
