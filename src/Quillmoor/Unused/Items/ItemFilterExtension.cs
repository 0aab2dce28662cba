/*
 * Lets callers work an InventoryFilterController by preset names: each method looks the preset up
 * and calls the controller's method of the same name.
 */
namespace Quillmoor;

/// <summary>Filters of items by the name of their <see cref="ItemFilterPreset"/>.</summary>
public static class ItemFilterExtension
{
    public static bool TryRegister(this InventoryFilterController<ItemInstance> controller, string presetName) =>
        controller.TryRegister(ItemFilterPreset.Get(presetName));

    /// <summary>
    /// Succeeds only if the lookup gives an action equal to the registered one.
    /// </summary>
    public static bool TryRemove(this InventoryFilterController<ItemInstance> controller, string presetName) =>
        controller.TryRemove(ItemFilterPreset.Get(presetName));

    public static void Toggle(this InventoryFilterController<ItemInstance> controller, string presetName) =>
        controller.Toggle(ItemFilterPreset.Get(presetName));
}
