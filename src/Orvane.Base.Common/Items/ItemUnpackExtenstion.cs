/*
 * Lets callers write info.Unpack(tables) by forwarding to ItemInstance.Unpack.
 */
namespace Orvane.Base.Common.Items;

public static class ItemUnpackExtenstion
{
    public static ItemInstance Unpack(this ItemInfo info, ItemGenSpecManager tables) => ItemInstance.Unpack(info, tables);
}
