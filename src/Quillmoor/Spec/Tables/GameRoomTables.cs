/*
 * Gives the game room its slots, guests, guest conditions and shop, one table to a manager. Each
 * manager only supplies a row type and a table name; SpecTable loads the list on construction and
 * keeps it.
 */
namespace Quillmoor;

[Awaits("Game room")]
public sealed class ArcadeSlotSpecManager() : SpecTable<ArcadeSlotSpec>("ArcadeSpec_Slot");

[Awaits("Game room")]
public sealed class ArcadeGuestSpecManager() : SpecTable<ArcadeGuestSpec>("ArcadeSpec_Guest");

[Awaits("Game room")]
public sealed class ArcadeGuestConditionSpecManager() : SpecTable<ArcadeGuestConditionSpec>("ArcadeSpec_GuestCondition");

/// <summary>
/// From here on the names begin with ArcadeShopSpec_, not ArcadeSpec_, and each gacha has its own
/// row type.
/// </summary>
[Awaits("Game room")]
public sealed class ArcadeShopDataSpecManager() : SpecTable<ArcadeShopDataSpec>("ArcadeShopSpec_Data");

[Awaits("Game room")]
public sealed class ArcadeShopRewardGachaSpecManager() : SpecTable<ArcadeShopRewardGachaSpec>("ArcadeShopSpec_RewardGacha");

[Awaits("Game room")]
public sealed class ArcadeShopHeroGachaSpecManager() : SpecTable<ArcadeShopHeroGachaSpec>("ArcadeShopSpec_HeroGacha");

[Awaits("Game room")]
public sealed class ArcadeShopEquipGachaSpecManager() : SpecTable<ArcadeShopEquipGachaSpec>("ArcadeShopSpec_EquipGacha");

[Awaits("Game room")]
public sealed class ArcadeShopMaterialGachaSpecManager() : SpecTable<ArcadeShopMaterialGachaSpec>("ArcadeShopSpec_MaterialGacha");
