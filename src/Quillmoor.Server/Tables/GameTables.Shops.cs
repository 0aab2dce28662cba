/*
 * Opens the tables of the shops, gachas and coupons, each on the first read of its property, and
 * keeps them.
 */
namespace Quillmoor.Server.Tables;

internal sealed partial class GameTables
{
    public CashShopSpecManager CashShop => field ??= new(Source);

    public GachaSpecManager Gacha => field ??= new(Source, Random);

    /// <summary>
    /// The kept list itself is handed out, so a caller that wants to change it needs a copy.
    /// </summary>
    public List<CouponSpec> Coupons => field ??= Read<CouponSpec>(SharedConstants.SpecName_CouponSpec_Data).GetAllSpecList();

    public List<CouponRewardSpec> CouponRewards => field ??= Read<CouponRewardSpec>(SharedConstants.SpecName_CouponSpec_Reward).GetAllSpecList();

    public HonorShopSpecManager HonorShop => field ??= new(Source, Random);

    public InfiniteShopGachaTypeSpecManager InfiniteShopGachaTypes => field ??= new(Source, Random);

    public InfiniteShopSpecManager InfiniteShop => field ??= new(Source);

    /// <summary>
    /// Shares Items with DropSets; reading this builds the item tables if nothing has done so yet.
    /// </summary>
    public LuckyShopGachaSpecManager LuckyShopGacha => field ??= new(Source, Items, Random);

    public LuckyShopSpecManager LuckyShop => field ??= new(Source);
}
