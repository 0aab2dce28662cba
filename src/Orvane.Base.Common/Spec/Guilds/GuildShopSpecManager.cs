/*
 * Ties each product of the guild shop to a draw over the gacha rows that share its GachaID. The
 * constructor joins the two tables once, with one Random behind all draws. After that GetGachaID
 * only looks up the product's draw and picks from it.
 */
using Kestrom.Engine.Gacha;

namespace Orvane.Base.Common.Spec;

public sealed class GuildShopSpecManager : SpecTable<GuildShopSpec>
{
    private readonly Dictionary<int, GachaTable<GuildShopGachaSpec>> guildShopGachaTableIndexMap;

    public GuildShopSpecManager(ITableSource tables, Random random) : base(tables, SharedConstants.SpecName_GuildShopSpec)
    {
        ILookup<int, GuildShopGachaSpec> gachas =
            new SpecLoader<GuildShopGachaSpec>(tables, SharedConstants.SpecName_GuildShopGachaSpec).GetAllSpecList().ToLookup(row => row.GachaID);
        // A repeated UniqueIndex makes ToDictionary throw. A GachaID without rows yields an empty
        // group from the lookup, where a dictionary would throw.
        guildShopGachaTableIndexMap =
            SpecList.ToDictionary(product => product.UniqueIndex, product => gachas[product.GachaID].ToGachaTable(row => row.GachaFrequency, random));
    }

    /// <summary>In the order of the shop's list.</summary>
    public IEnumerable<GuildShopSpec> OnSale => SpecList.Where(product => product.SortNumber > 0).OrderBy(product => product.SortNumber);

    /// <summary>
    /// Null for an unknown index, whereas GetGachaID throws for one.
    /// </summary>
    public GuildShopSpec? GetProduct(int uniqueIndex) => SpecList.Find(product => product.UniqueIndex == uniqueIndex);

    /// <summary>Draws a group of heroes or equipment.</summary>
    public int GetGachaID(int uniqueIndex) => guildShopGachaTableIndexMap[uniqueIndex].SelectRandomItem().GachaGroupID;
}
