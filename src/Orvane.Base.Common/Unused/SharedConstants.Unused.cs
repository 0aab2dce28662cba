/*
 * Adds constants for rules, level names, mail, builds and table names to the partial class
 * SharedConstants. They are compile-time constants, so another assembly that used one would hold a
 * copy of its value until it is compiled again. Units stand in the names where there are any: the
 * mail expiry of 4320 minutes is three days.
 */
using ChatServer.Definitions;

namespace Orvane.Base.Common.Constant;

/// <summary>Nothing reads these, and what holds may differ: a change here changes nothing in the game.</summary>
public partial class SharedConstants
{
    // Rules
    public const int DefaultMailExpireTimeMinutes = 4320;
    public const int FriendSyncIntervalMinutes = 5;
    public const int FriendDeleteRemainingCountResetHours = 0;
    public const LanguageType DefaultLanguage = LanguageType.English;
    public const int InfiniteShopRefreshIntervalHour = 24;
    public const int InfiniteShopRefreshGemCost = 60;
    public const int InfiniteShopMaxCount = 8;
    public const int HonorShopRefreshIntervalHour = 24;
    public const int HonorShopHeroRefreshGemCost = 60;
    /// <summary>
    /// Taken with HonorShopRuneMinCount, these minimums add up to four, half of HonorShopMaxCount.
    /// </summary>
    public const int HonorShopHeroMinCount = 2;
    public const int HonorShopRuneMinCount = 2;
    public const int HonorShopMaxCount = 8;
    public const int MainQuestNumberToReceiveFullReinforcedEquip = 38;
    /// <summary>
    /// The float type matters in division: an int divided by this keeps its fraction, so 5 gives
    /// about 1.67 and not 1.
    /// </summary>
    public const float HonorHeroReturnFactor = 3;
    public const int MinGoldGainByTouchHeroViaTrash = 1;
    public const int MaxGoldGainByTouchHeroViaTrash = 5;
    /// <summary>
    /// Follows the chat server's own definition and so cannot drift from it; the using directive at
    /// the top is there for this.
    /// </summary>
    public const int ChannelCountPerLanguage = ChatChannels.PerLanguage;
    public const int CashShopLimitAgeMin = 16;
    public const int CashShopLimitAgeMax = 19;
    public const int CashShopLimitByAgeAmountMin = 50000;
    public const int CashShopLimitByAgeAmountMiddle = 200000;
    public const int MidnightStartHour = 15;
    public const int MidnightEndHour = 22;
    public const int ShortComebackDayCount = 7;
    public const int GemDropCountResetTime = 9;
    public const int HeroShopListCount_Weekday = 3;
    public const int HeroShopListCount_Weekend = 6;
    public const int SlotMachineButtonCnt = 14;
    /// <summary>
    /// DayOfWeek counts from Sunday as 0, so this is 5 when cast to a number.
    /// </summary>
    public const DayOfWeek WeeklyPackageInitializeDayOfWeek = DayOfWeek.Friday;
    /// <summary>
    /// BuildTargetNone has the same text but is a separate constant, so changing one leaves the
    /// other alone.
    /// </summary>
    public const string NotAvailable = "None";
    public const string NewVersionString = "NEW";
    public const string OldVersionString = "OLD";
    /// <summary>
    /// The quotes keep the separators literal in every culture. HH is the 24-hour clock, and K
    /// writes Z for UTC, the offset for local time and nothing for an unspecified kind.
    /// </summary>
    public const string ShortDateTimeFormat = "yyyy'-'MM'-'dd' 'HH':'mm':'ss K";

    // Levels
    public const string LevelName_InnLastBottom = "InnBottom_02";
    public const string LevelName_NormalDungeonBottom = "CaveBottom_01";
    public const string LevelName_RaidDungeonBottom = "RaidDungeonBottom_01";
    public const string LevelName_GoldMine = "Mine_01";

    // Mail
    public const string MailType_IssueMoneyParam_StartHour = "time";
    /// <summary>
    /// The value is shorter than the identifier, without Reward at its end, so one cannot be
    /// derived from the other.
    /// </summary>
    public const string MailType_HeroMaxReinforceLevelReward = "MailType_HeroMaxReinforceLevel";

    // Builds
    public const string BuildTargetiOS = "iOS";
    public const string BuildTargetNone = "None";

    // Tables
    public const string SpecName_DummyPeddlerSpec = "DummyPeddlerSpec_Data";
    /// <summary>
    /// Table names do not follow from their identifiers, and their casing varies between _Data and
    /// _data. A SpecLoader given a name that its source does not find throws FileNotFoundException,
    /// so keep each value exactly as the table is called.
    /// </summary>
    public const string SpecName_ItemGenSpec_Evolution = "ItemGenSpec_ItemEvolutionData";
    public const string SpecName_MaterialAssetSpec_Data = "AssetSpec_material";
    public const string SpecName_TutorialSpec = "TutorialSpec_data";
    public const string SpecName_TutoScriptOnTargetFloor = "TutorialSpec_tuto_targetfloor";
    public const string SpecName_TutoScriptOnUI = "TutorialSpec_tuto_ui";
    public const string SpecName_TutoScriptOnSimpleSpeechUI = "TutorialSpec_tuto_simplespeechui";
    public const string SpecName_TutoScriptOnScreenScroll = "TutorialSpec_tuto_screenscroll";
    public const string SpecName_TutoScriptOnScreenIndicator = "TutorialSpec_tuto_screenindicator";
    public const string SpecName_IntroBattleSpec = "IntroBattleSpec_Data";
    public const string SpecName_LevelEnhancementSpec = "LevelEnhancementSpec_Data";
    public const string SpecName_SwearWordNameBlacklistSpec = "SwearWordSpec_Blacklist";
    public const string SpecName_AlchemyItemListSpec = "AlchemySpec_ItemList";
    public const string SpecName_ArenaDummySpec_Data = "ArenaDummySpec_Data";
    public const string SpecName_BedroomConstantsSpec = "BedroomSpec_Cosntants";
    public const string SpecName_TrainingRoomConstantsSpec = "TrainingRoomSpec_Cosntants";
    public const string SpecName_NoticeRewardSpec = "NoticeSpec_RewardData";
}
