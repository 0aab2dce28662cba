/*
 * Builds the lucky shop's weighted tables once, one per SlotID for equipment and a single one for
 * gold. The star and gold bounds are computed from the same tables that the draws use, so rows
 * without a positive weight do not widen them. Stars come from joining the drawable rows to the
 * item table on EquipGachaID.
 */
using Kestrom.Engine.Gacha;
using Orvane.Network.API.Definitions.Spec.LuckyShop;

namespace Orvane.Base.Common.Spec;

/// <summary>What the lucky shop draws from: groups of equipment for each product, and amounts of gold.</summary>
public sealed class LuckyShopGachaSpecManager
{
    private readonly ItemGenSpecManager items;
    private readonly Random random;
    private readonly Dictionary<int, GachaTable<LuckShopEquipGachaSpec>> equipGachaDic;
    private readonly GachaTable<LuckyShopGoldGachaSpec> goldGachaTable;

    public LuckyShopGachaSpecManager(ITableSource tables, ItemGenSpecManager items, Random random)
    {
        this.items = items;
        this.random = random;
        equipGachaDic = new SpecLoader<LuckShopEquipGachaSpec>(tables, SharedConstants.SpecName_LuckyShopEquipGachaSpec).GetAllSpecList()
            .GroupBy(row => row.SlotID)
            .ToDictionary(slot => slot.Key, slot => slot.ToGachaTable(row => row.Frequency, random));
        goldGachaTable = new SpecLoader<LuckyShopGoldGachaSpec>(tables, SharedConstants.SpecName_LuckyShopGoldGachaSpec).GetAllSpecList()
            .ToGachaTable(row => row.Frequency, random);
    }

    /// <summary>
    /// Without drawable rows this is int.MaxValue and GoldGachaMaxValue is int.MinValue, so the
    /// minimum then exceeds the maximum.
    /// </summary>
    public int GoldGachaMinValue => goldGachaTable.GetItemList().Select(row => row.MinValue).DefaultIfEmpty(int.MaxValue).Min();

    public int GoldGachaMaxValue => goldGachaTable.GetItemList().Select(row => row.MaxValue).DefaultIfEmpty(int.MinValue).Max();

    /// <summary>Counted from 0; null for a slot that holds nothing.</summary>
    public int? LuckyShopEquipGachaMinStarBySlotID(int slotNumber) => RaritiesOf(slotNumber).Min();

    public int? LuckyShopEquipGachaMaxStarBySlotID(int slotNumber) => RaritiesOf(slotNumber).Max();

    /// <summary>
    /// An unknown slot throws KeyNotFoundException here, while the star lookups return null for it.
    /// </summary>
    public LuckShopEquipGachaSpec SelectRandomLuckyShopEquipGachaSpec(int slotNumber) => equipGachaDic[slotNumber].SelectRandomItem();

    public int GetRandomGoldGachaAmount()
    {
        LuckyShopGoldGachaSpec row = goldGachaTable.SelectRandomItem();
        // The upper bound is exclusive: a row from 100 to 200 yields 100 to 199. Equal bounds
        // yield that value.
        return random.Next(row.MinValue, row.MaxValue);
    }

    /// <summary>
    /// The cast to a nullable int makes Min and Max return null on an empty sequence instead of
    /// throwing. A row whose EquipGachaID matches no item adds nothing.
    /// </summary>
    private IEnumerable<int?> RaritiesOf(int slotNumber) =>
        from row in equipGachaDic.GetValueOrDefault(slotNumber)?.GetItemList() ?? []
        join item in items.GetAllIItemSpecs() on row.EquipGachaID equals item.EquipGachaID
        select (int?)item.Rarity;
}
