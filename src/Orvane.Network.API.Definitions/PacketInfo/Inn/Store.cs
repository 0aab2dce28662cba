/*
 * Moves equipment through a store: the owner puts items on sale by id, a hero buys one, and the
 * sale is kept as a SoldOutInfo until the income is reported. Products on sale are bare ids,
 * whereas a sold one carries its full ItemInfo.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class SellEquipmentsRequestInfo
{
    public long StoreLevelId;
    public List<long> EquipmentIdsToSell;
}

/// <summary>What one store has on sale and has sold.</summary>
public class ConsignmentSaleInfo
{
    public long StoreId;
    public int StoreLevel;
    public List<long> ProductsOnSale;
    public List<SoldOutInfo> SoldOutProducts;
}

public class SoldOutInfo
{
    public ItemInfo Product;
    public long BuyerId;
}

public class BuyEquipmentByHeroRequestInfo
{
    public long StoreLevelId;
    public long TargetItemId;
    public long BuyerHeroId;
}

public class SoldEquipmentToHeroInfo { public SoldOutInfo SoldInfo; }
public class CloseStoreRequestInfo { public long StoreLevelId; }

public class IncomeResultInfo
{
    public int EarnedGold;
    public int EarnedExp;
}
