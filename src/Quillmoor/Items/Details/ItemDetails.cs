namespace Quillmoor;

public static class ItemDetails
{
    /// <summary>Opens the popup that fits the kind of the item.</summary>
    public static void Open(ItemInstance item)
    {
        if (item.IsEquipment) UiWinPopUpEquipDetail.Create(item);
        else UiWinPopUpConsumableDetail.Create(item);
    }

    /// <summary>The options of an item in the order of their slots, without the empty ones.</summary>
    public static List<(ItemGenOptionSpec Spec, int Slot)> OptionsOf(ItemInstance item)
    {
        List<(ItemGenOptionSpec, int)> options = [];
        for (int slot = 0; slot < item.Options.Length; slot++)
            if (Game.ItemGenSpec.FindOption(item.Options[slot]) is { } spec) options.Add((spec, slot));
        return options;
    }
}
