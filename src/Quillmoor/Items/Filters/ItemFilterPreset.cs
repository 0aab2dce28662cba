/*
 * Keeps a table of named item filters, one for each of three equipment subcategories. The table
 * lives on the game instance, and Initialize must fill it before Get or GetAll is of use.
 */
namespace Quillmoor;

/// <summary>Filters of items by name, for an <see cref="InventoryFilterController{T}"/>.</summary>
public static class ItemFilterPreset
{
    private static OrderedDictionary<string, InventoryFilterAction<ItemInstance>> Presets => Game.ItemFilterPresets;

    public static void Initialize()
    {
        // Lets Initialize run again, as adding a name that is already there would throw.
        Presets.Clear();
        Add("ArmorOnly", ConstString.ItemSubCategory_Armor, ItemSubCategory.Armor);
        Add("WeaponOnly", ConstString.ItemSubCategory_Weapon, ItemSubCategory.Weapon);
        Add("AccessoryOnly", ConstString.ItemSubCategory_Accessory, ItemSubCategory.Accessory);
    }

    /// <summary>
    /// Throws for a name that Initialize has not added.
    /// </summary>
    public static InventoryFilterAction<ItemInstance> Get(string presetName) => Presets[presetName];

    /// <summary>
    /// A new array in the order of adding: armor, weapon, accessory.
    /// </summary>
    public static InventoryFilterAction<ItemInstance>[] GetAll() => [.. Presets.Values];

    private static void Add(string name, string displayName, ItemSubCategory kind) =>
        Presets.Add(name, new(displayName, item => item.BaseSpec!.ItemSubCategory == kind));
}

public sealed partial class GameInstance
{
    internal OrderedDictionary<string, InventoryFilterAction<ItemInstance>> ItemFilterPresets { get; } = [];
}
