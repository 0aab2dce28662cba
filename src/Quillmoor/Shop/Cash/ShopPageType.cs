namespace Quillmoor;

/// <summary>The pages of the cash shop, in the order of their tabs.</summary>
public enum ShopPageType
{
    GachaShop,
    GemChargeShop,
    GoldChargeShop,
    PackageShop,
}
