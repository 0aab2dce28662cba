using Orvane.Network.API.Definitions;

namespace Orvane.Base.Common.Constant;

/// <summary>What client and server must agree on.</summary>
public partial class SharedConstants : SharedConstant
{
    public const int TutorialQuestExploration = 15;

    /// <summary>Its start pays for the first draw.</summary>
    public const int TutorialQuestShop = 3;

    public const int TutorialQuestHonorShop = 4;

    /// <summary>The hero whom the shop's tutorial draws and trades. Only the client ever has one.</summary>
    public const string TutorialGuest = "68_NoNameYet1";

    public const int ItemOptionMaxCount = 4;
    public const int MaxItemReinforceLevel = 99;
    public const int MaxHeroReinforceLevel = 99;
    public const int MaxFriendShipDeleteRemainingCount = 10;
    public const int MaxFormationLevel = 20;
    public const int AdventTicketBaseIndex = 100001;
    public const int DungeonTicketBaseIndex = 740001;
    public const int UserNameMaxUTF8Bytes = 24;
    public const int ChangeNameBlockTimeDay = 30;
    public const int WorkReductionTime = 30;
    public const int InfiniteRoundPerDay = 2;
    public const int InventoryMaxSize = 500;

    /// <summary>
    /// The server refuses a request with a longer list. Gifts fill bags beyond their size, so whoever picks for the player stops here.
    /// </summary>
    public const int LongestListInRequest = 1000;

    public const int GrowthPackageCashShopSpecUniqueID = 501;
    public const BuildType Edition = BuildType.America;
    public const int MaxHeroCountInLaborParty = 5;
    public const int MinGoldGainByTouchHero = 50;
    public const int MaxGoldGainByTouchHero = 100;
    public const int MinGemGainByTouchHero = 1;
    public const int MaxGemGainByTouchHero = 3;
    public const int HonorArenaMaxFreeMatchingListRefreshCount = 5;
    public const int DataTransferCodeValidityPeriodInHours = 48;
    public const int AttendCheckRewardTablePeriodDays = 25;
    public const int EventAttendCheckRewardTablePeriodDays = 15;
    public const int ComebackAttendCheckRewardTablePeriodDays = 15;
    public const int ComebackDayCount = 30;
    public const int CashDiscountProduct1_Index = 10001;
    public const int CashDiscountProduct2_Index = 10002;
    public const int GoldDropMaxADay = 100;
    public const int GemDropMaxADay = 10;
    public const int GameRoomGoldMaxADay = 6_000;

    /// <summary>In place of the item that trash holds, if any: the next will hold nothing before tomorrow.</summary>
    public const int NoTrashItemsToday = -1;

    public const int GoldDropCountResetTime = 9;

    /// <summary>What the stages and dungeons of the honor world add to the indices of their normal twins.</summary>
    public const int HonorDungeonIndexOffset = 10000;

    public const int GameMachineMaxCount = 5;
    public const int GameRoomClearingHouseItemMaxCnt = 8;
    public const double D1RetentionRewardConditionHours = 24;

    public const string EventGemProductPostfix = ".event";
    public const string SuccessButtonSpriteName = "ui_img_button_small_rh";
    public const string OriginalButtonSpriteName = "ui_img_button_small_r";
    public const string OffButtonSpriteName = "ui_img_button_small_g";

    /// <summary>A hero's equipment slots as they are shown.</summary>
    public static readonly ItemSlotType[] HeroEquipmentSlotTypeInfo =
    [
        ItemSlotType.Weapon, ItemSlotType.Armor, ItemSlotType.Accessory, ItemSlotType.AtkRune, ItemSlotType.DefRune, ItemSlotType.HpRune,
        ItemSlotType.AtkRelic, ItemSlotType.DefRelic, ItemSlotType.HpRelic,
    ];

    public static readonly DayOfWeek[] LuckyShopOpenDays = [DayOfWeek.Tuesday, DayOfWeek.Thursday, DayOfWeek.Saturday];
}
