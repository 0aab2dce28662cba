/*
 * Extends, sells from and refreshes the inventories.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class ExtendInventoryRequestInfo { public InventoryType TargetInventoryType; }
public class SaleInventoryEquipItemsRequestInfo { public long[] EquipItemInstanceIdList; }

public class SaleInventoryMiscItemsRequestInfo
{
    public int[] MiscItemUniqueIndexList;
    /// <summary>
    /// Matched by position with the indexes: {5, 8} and {2, 1} mean two of 5 and one of 8.
    /// </summary>
    public int[] MiscItemCountList;
}

public class InventoryRefreshResultInfo
{
    public int InvenSize;
    public Dictionary<long, ItemInfo> ItemInventory;
    public Dictionary<long, HeroInfo> HeroInventory;
}
