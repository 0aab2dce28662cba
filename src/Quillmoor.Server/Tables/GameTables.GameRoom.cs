/*
 * Opens the arcade's tables: guests and their conditions, shop data, shop gachas and slots. The
 * first read of a property builds its manager from Source; afterwards ??= finds the backing field
 * filled and returns that manager again.
 */
namespace Quillmoor.Server.Tables;

internal sealed partial class GameTables
{
    public ArcadeGuestConditionSpecManager ArcadeGuestConditions => field ??= new(Source);

    public ArcadeGuestSpecManager ArcadeGuests => field ??= new(Source);

    public ArcadeShopDataSpecManager ArcadeShopData => field ??= new(Source);

    public ArcadeShopEquipGachaSpecManager ArcadeShopEquipGacha => field ??= new(Source);

    public ArcadeShopHeroGachaSpecManager ArcadeShopHeroGacha => field ??= new(Source);

    public ArcadeShopMaterialGachaSpecManager ArcadeShopMaterialGacha => field ??= new(Source);

    public ArcadeShopRewardGachaSpecManager ArcadeShopRewardGacha => field ??= new(Source);

    public ArcadeSlotSpecManager ArcadeSlots => field ??= new(Source);
}
