/*
 * Carries changed inventories and a gold amount; the collections are null until assigned.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class InventoryChangedByTestInfo
{
    public Dictionary<long, ItemInfo> EquipmentItemInventory;
    public Dictionary<long, ItemInfo> MiscItemInventory;
    public List<HeroInfo> heroList;
}

public class IncreasedGoldByNoblesseInfo { public int amount; }
