/*
 * Finds a box's row by its GachaType; the last of several matches wins, and no match gives null.
 */
namespace Orvane.Base.Common.Spec;

public sealed class InfiniteShopSpecManager(ITableSource tables) : SpecTable<InfiniteShopSpec>(tables, SharedConstants.SpecName_InfiniteShopSpec)
{
    public InfiniteShopSpec? FindSpec(InfiniteGachaType type) => SpecList.FindLast(box => box.GachaType == type);
}
