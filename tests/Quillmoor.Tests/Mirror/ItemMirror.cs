/*
 * Compares equipment piece by piece and other items by their total for each kind. The client's
 * items are packed into ItemInfo first, the form the server's already have.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class ItemMirror : IMirrorShare
{
    /// <summary>
    /// HeroMirror uses this text for worn items too, so a value added or removed here changes both
    /// comparisons.
    /// </summary>
    public static string Describe(ItemInfo item) =>
        $"{item.Id} of kind {item.BaseItemIndex} +{item.ReinforceLevel}, {item.InnerGrade} x{item.MainValueFactor}, "
        + $"options {string.Join(' ', item.Options.Zip(item.OptionValues))}";

    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        ItemInventoryData inventory = client.InventoryData;
        check.SameEntries("equipment", inventory.EquipItemList.Select(item => Describe(item.Pack())), server.Equipment.Select(Describe));
        // Stacks of 5 and 3 on one side match a single stack of 8 of the same kind on the other.
        check.SameEntries("other items", Totals(inventory.MiscItemList.Select(stack => stack.Pack())), Totals(server.Materials));
    }

    /// <summary>The two sides cut their stacks differently.</summary>
    private static IEnumerable<(int Kind, int Count)> Totals(IEnumerable<ItemInfo> stacks) =>
        stacks.GroupBy(stack => stack.BaseItemIndex).Select(kind => (kind.Key, kind.Sum(stack => stack.StackCount)));
}
