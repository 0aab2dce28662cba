/*
 * Keeps named numbers, texts, colours and anchor points, with hardly any logic. Constants are
 * fixed at compile time and copied into the code that uses them, while colours, vectors and effect
 * names are made once when the class is initialised. The addresses are properties that can be set
 * at run time. The two lists of event clips are worked out at each read from
 * CharacterAnimationNames and PropAnimationNames.
 */
namespace Quillmoor;

/// <summary>Nothing reads these, and what holds may differ: a change here changes nothing in the game.</summary>
public static partial class ClientConstants
{
    // Actors: times in seconds, chances from 0 to 1
    public const float StayChance = 0.25f;
    public const float IdleChance = 0.02f;
    public const float StandUpFromChairChance = 0.02f;
    /// <summary>
    /// At 0, a roll tested with &lt; can't succeed, but a roll of exactly 0 would pass a test with
    /// &lt;=.
    /// </summary>
    public const float walkChanceOnBattle = 0;
    /// <summary>
    /// Counted in ticks and not in seconds, so the time it stands for depends on the tick rate.
    /// </summary>
    public const int WanderingStayTickCount = 100;
    public const int AttackStayTickCount = 30;
    public const float RespawnTime = 3;
    public const float MinimumDistanceOfNewTargetPosition = 2;
    public const float RelayTargetTransitionTimeInS = 0.3f;
    public const float NoblesseAppearanceChance = 0.03f;
    public const int NoblesseClickCount = 10;
    public const int FingerWakeUpCount = 10;
    /// <summary>
    /// A speed, not a time: at 5 a second, a distance of 10 takes 2 seconds.
    /// </summary>
    public const float StandUpFromDungeonPortalDistancePerSecDefault = 5;
    public const float FlyingFromPortalChance = 0.1f;
    public const float FlyingFromPortalDistancePerSecDefault = 8;
    public const float DungeonRecallTime = 3;
    public const float MaxWaitTimeForBattle = 10;
    public const int CitizenCountMaxAtInit = 4;
    public const int DoorLeftIndex = 0;
    public const int DoorRightIndex = 1;
    public const int WeaponLeftIndex = 0;
    public const int WeaponRightIndex = 1;
    /// <summary>
    /// An int field holds 0 until it is set, so an id that was never given reads as invalid.
    /// </summary>
    public const int InvalidInternalID = 0;
    public const byte InvalidPinIndex = 0;
    /// <summary>
    /// InvalidPinIndex lies below this maximum, so a check of the upper bound alone lets it
    /// through.
    /// </summary>
    public const byte MaxPinIndex = 3;

    // Props dropped in the inn, in percent
    public const int DropPropPercentOnWalking = 10;
    /// <summary>
    /// A whole percentage, unlike the chances above: 30 here is what 0.3 would be there.
    /// </summary>
    public const int DropPropPercentOnDrinking = 30;

    // Work
    public const int WorkBoostEventDuration = 30;
    public const float BoostAnimSpeed = 10;
    public const float WaitingRatioToAutoEarning = 0.1f;

    // Fusion, in seconds
    public const float FusionSubjectTimeLimit = 4;
    /// <summary>
    /// Half of FusionSubjectTimeLimit, but a number of its own: a change to one leaves the other as
    /// it is.
    /// </summary>
    public const float FusionSubjectTimeLimitForTheLastOne = 2;
    public const float FusionSubjectColorTimeLimit = 2;
    public const float FusionHideWaitTimeBase = 2;
    public const float FusionInitWaitTimeBaseLong = 1;
    public const float FusionInitWaitTimeBaseShort = 0.3f;

    // Bundles and paths
    public const string AssetBundlePrefabPrefix = BundleNames.Prefab;
    /// <summary>
    /// Takes its text from BundleNames at compile time, which works only while the name there is a
    /// constant too.
    /// </summary>
    public const string AssetBundleAudioClipPrefix = BundleNames.AudioClip;
    public const string AssetBundleMaterialPrefix = BundleNames.Material;
    public const string AssetBundleAnimationPrefix = BundleNames.Animation;
    public const string AssetBundleTexturePrefix = BundleNames.Texture;
    public const string AssetBundleFaceIconTexturePrefix = BundleNames.FaceIcon;
    public const string AssetBundleSkillIconTexturePrefix = BundleNames.SkillIcon;
    public const string AssetBundleItemIconTexturePrefix = BundleNames.ItemIcon;
    public const string AssetBundleTextPrefix = BundleNames.Text;
    public const string AssetBundleCountryFlagTexturePrefix = BundleNames.CountryFlag;
    public const string AssetBundleGuildLogoTexturePrefix = BundleNames.GuildLogo;
    public const string AssetMaterialSuffix = ".mat";
    public const string AssetAnimSuffix = ".anim";
    /// <summary>
    /// Ends in a slash, so that a name can be appended as it is.
    /// </summary>
    public const string CharacterActorPrefabLocation = "Assets/13.DynamicResources/Prefabs/Character/";
    public const string LevelActorPrefabLocation = "Assets/13.DynamicResources/Prefabs/Level/";
    public const string CharacterModelFBXLocation = "Assets/05.Models/Character/";
    public const string LevelModelFBXLocation = "Assets/05.Models/Level/";
    /// <summary>
    /// Has a slash at both ends, so it follows a bare folder name: "Hero" gives "Hero/Materials/".
    /// After a path that already ends in a slash there would be two.
    /// </summary>
    public const string MaterialLocation = "/Materials/";
    public const string AtlasPrefabLocationForEditor = "Assets/03.Prefabs/Atlas/";
    public const string EffectLocationForEditor = "Assets/09.Effect/Prefabs/";
    public const string AudioBGMTitleLocation = "BGMs/";
    public const string CharacterPrefabSetName = "Set";
    /// <summary>
    /// The underscore belongs to the suffix: "Inn" becomes "Inn_Set" here, but "InnSet" with
    /// PropModelSetSuffix.
    /// </summary>
    public const string LevelPrefabSetSuffix = "_Set";
    public const string PropModelSetSuffix = "Set";
    public const string EffectAnimatorSetSuffix = "Set";
    public const string PrefabSuffix = ".prefab";
    /// <summary>
    /// The same text as AssetMaterialSuffix, held separately, so a new extension has to be entered
    /// in both.
    /// </summary>
    public const string MaterialSuffix = ".mat";
    public const string AudioClipSuffix = ".mp3";
    public const string TextureSuffix = ".png";

    // Clips: the same with animation events
    public const string AnimationEventNameSuffix = "_event";

    /// <summary>
    /// Keeps the order and length of CharacterAnimationNames, so an index into one fits the other.
    /// "None" stays as it is, while "Walk" would become "Walk_event". Each read builds a new array,
    /// so a loop does better to hold it in a local.
    /// </summary>
    public static string[] CharacterEventAnimationNames =>
        [.. CharacterAnimationNames.Select(name => name == "None" ? name : name + AnimationEventNameSuffix)];

    /// <summary>
    /// No name is exempt here: a "None" in this list would become "None_event".
    /// </summary>
    public static string[] PropEventAnimationNames => [.. PropAnimationNames.Select(name => name + AnimationEventNameSuffix)];

    /// <summary>
    /// The number in a name is its index plus one: index 0 holds the name that ends in 01. The
    /// readonly protects the reference to the array, not its elements.
    /// </summary>
    public static readonly string[] SkillButtonDisappearEffectNames =
        ["ActiveSkillButtonDisappear_01", "ActiveSkillButtonDisappear_02", "ActiveSkillButtonDisappear_03", "ActiveSkillButtonDisappear_04"];

    // Colors
    public static readonly Color[] HeroPinColors =
        [Color.Of(0xFF0000), Color.Of(0x00FF00), Color.Of(0x0000FF), Color.Of(0xFFEB04), Color.Of(0xFF00FF)];
    /// <summary>
    /// Red, green and blue stand in the number from the high byte down: 0x00FFF4 is 0, 255 and 244.
    /// </summary>
    public static readonly Color superArmorColor = Color.Of(0x00FFF4);
    public static readonly Color UserSwordRainGlowColorBase1 = Color.Of(0xFF0000);
    public static readonly Color UserSwordRainGlowColorBase2 = Color.Of(0xFF9090);
    public static readonly Color SkillCoolGagueGlowBaseColor = Color.Of(0xFFFF00);
    /// <summary>
    /// Three equal bytes make a grey; 0x40 is 64 of 255, about a quarter of full brightness.
    /// </summary>
    public static readonly Color HeroFaceIconGray = Color.Of(0x404040);
    public static readonly Color TextColorOnBasicGauge = Color.Of(0xF6A546);
    public static readonly Color TextColorInProgress = Color.Of(0x3796BD);
    public static readonly Color TextColorRecruiting = Color.Of(0xC42E2E);
    public static readonly Color TextColorCompleted = Color.Of(0x86BD37);
    public static readonly Color TextColorOnInfoLayer = Color.Of(0x56361C);
    public static readonly Color TextColorWhiteOnInfoLayer = Color.Of(0xFFFFFF);
    public static readonly Color TextColorRedOnInfoLayer = Color.Of(0xFF0000);
    public static readonly Color TextColorYellowOnInfoLayer = Color.Of(0xFFFF00);
    public static readonly Color BedroomAPGaugeColorRed = Color.Of(0xFF2400);
    public static readonly Color BedroomAPGaugeColorGreen = Color.Of(0x00FF60);
    public static readonly Color BedroomAPGaugeColorBlue = Color.Of(0x0080FF);
    public static readonly Color UiWinHeroDetailBackgroundColor = Color.Of(0x36231A);
    public static readonly Color TextColorForDungeonEnhanceInfoBox = Color.Of(0xCACACA);

    // Combat
    public const float DamageFactor = 5;
    /// <summary>
    /// As a multiplier, 1 leaves a value unchanged; the same holds for the three factors below.
    /// </summary>
    public const float PvPHPFactor = 1;
    public const float PvPDefenceFactor = 1;
    public const float PvPAttackFactor = 1;
    public const float PvPHealFactor = 1;
    public const int SkillOverlapMax = 2;
    public const int BPCMax = 5;
    public const float ReadySkillColorDelta = 0.02f;
    public const float RestoreDeathColorDelay = 2.8f;
    public const int SkillCoolGagueGlowGreenDark = 150;
    public const int SkillCoolGagueGlowGreenLight = 255;
    /// <summary>
    /// From 150 to 255 is 105, so 21 steps of 5 land exactly on either end. A step that doesn't
    /// divide 105 would pass the end unless its user clamps the result.
    /// </summary>
    public const int SkillCoolGagueGlowDelta = 5;
    public const int UserSkillPosition_Potion = 5;
    public const int ClearDungeonByForceGemCost = 1;
    public const int StageCountsInANormalDungeon = 10;
    public const int TotalDungeonCount__DEBUG = 8;
    public const float CameraTweenTimeForInfiniteDungeonFocusingToNextStage = 0.5f;
    public const int IntroBattleUserSkillNumber1 = 2;
    public const int IntroBattleUserSkillNumber2 = 7;
    public const int IntroBattleUserSkillNumber3 = 9;

    // Deployment
    public static string FtpServerAddress { get; set; } = "";
    /// <summary>
    /// Holds for the whole process and is read when used: a new value reaches later reads only, and
    /// an address already built from the former one stays as it was.
    /// </summary>
    public static string GameServerAPIBaseLocal { get; set; } = "";
    public static string ChatServerAPIBaseLocal { get; set; } = "";
    public static string GameServerAPIBaseDev { get; set; } = "";
    public static string ChatServerAPIBaseDev { get; set; } = "";
    public static string GameServerAPIBaseStage { get; set; } = "";
    public static string ChatServerAPIBaseStage { get; set; } = "";
    public static string CashShopMoreInfoWebURL { get; set; } = "";
    public static string NoticeWebURL { get; set; } = "";
    public static string KoreanForumSite { get; set; } = "";
    public static string GlobalForumSite { get; set; } = "";
    public static string ZEV_NaverCafeSite { get; set; } = "";
    public static string BundleIdentifierAndroid { get; set; } = "";
    public static string BundleIdentifierIOS { get; set; } = "";
    public static string OneLink { get; set; } = "";
    public static string FacebookAppIconLink { get; set; } = "";

    // Interface: times in seconds
    public const int NotiMax = 5;
    /// <summary>
    /// With NotiMax at 5 there are four gaps, so the first and last places lie 600 apart.
    /// </summary>
    public const float NotiIntervalX = 150;
    public const float WinPopUp2C1TimeN = 1;
    /// <summary>
    /// The number of rows is the icon count divided by this and rounded up: 13 icons need 3 rows.
    /// </summary>
    public const int NumIconsInASingleInventoryRow = 6;
    public const float PartySelectionIconTweenTime = 0.15f;
    public const float InnEventFocusTweenTimeMaxInSeconds = 0.5f;
    public const float InnEventFocusTweenTimeMinInSeconds = 0.1f;
    /// <summary>
    /// Four steps lead from the maximum of 0.5 to the minimum of 0.1. Floats round on the way, so a
    /// test for exact equality with the minimum may miss it.
    /// </summary>
    public const float InnEventFocusTweenTimeDecreasing = 0.1f;
    public const float InnEventFocusAlphaMaxBegin = 0.5f;
    /// <summary>
    /// Starting from InnEventFocusAlphaMaxBegin, five steps reach 1, which is full opacity.
    /// </summary>
    public const float InnEventFocusAlphaMaxIncreasing = 0.1f;
    /// <summary>
    /// A share and not an alpha: of a maximum of 0.5 it gives 0.1, so the lower end moves with the
    /// upper one.
    /// </summary>
    public const float InnEventFocusAlphaMinRatio = 0.2f;
    public const int TranscendenceMainQuestIndex = 22;
    public const int CollectItemEventNoticeUniqueIndex = 7;
    public const int DistanceSectionProgressPoint = 180;
    public const int StaminaSyncDiffCorrectionSeconds = 2;
    public const int CashShopLimitMonth = 1;
    public const int PlayerAgeMin = 5;
    public const int PlayerAgeMax = 120;

    // Names and formats
    public const string DoWorkTacticsName = "DoWork";
    /// <summary>
    /// Names such as these are plain strings: the compiler doesn't notice when a clip is renamed.
    /// </summary>
    public const string WorldMapButtonAnimationNameNormalToHonor = "ScenarioWorldMapFlagHonorFadeIn";
    public const string WorldMapButtonAnimationNameHonorToNormal = "ScenarioWorldMapFlagHonorFadeOut";
    public const string EmergencyRequestGuideMsgAnimationName_Begin = "GuideMsgBegin";
    public const string EmergencyRequestGuideMsgAnimationName_Exit = "GuideMsgExit";
    public const string EmergencyRequestTimeUIAnimationName_Begin = "TimeAndCountBegin";
    public const string EmergencyRequestTimeUIAnimationName_Exit = "TimeAndCountExit";
    public const string LuckyBannerAnimationName = "LuckyShopBannerAnim";
    public const string SkillIconCategoryAttack = "R";
    public const string SkillIconCategoryHeal = "B";
    public const string SkillIconCategoryBuff = "G";
    public const string SkillIconCategoryDebuff = "P";
    public const string ActivatedButtonSpriteName_Red = "ui_img_button_small_r";
    public const string UnavailableFormationBackgroundSpriteName = "ui_img_itemslot_gray";
    public const string TextureName_EventShopTopBanner = "ui_img_shop_eventshop";
    /// <summary>
    /// Made for a DateTime, with hours from 00 to 23. A TimeSpan throws a FormatException on HH,
    /// since its own hours are written hh.
    /// </summary>
    public const string TimeFormat = "HH:mm:ss";
    /// <summary>
    /// The 0 at the end makes zero print as "0", where a # would print nothing. 1234567 gives
    /// "1,234,567", with the group separator of the culture in use.
    /// </summary>
    public const string PrintCommaPerEvery1000 = "{0:###,###,###,##0}";
    /// <summary>
    /// Differs from UI_CurPerTot_TextFormat by its spaces: 3 of 10 gives "3 / 10" here and "3/10"
    /// there.
    /// </summary>
    public const string UI_SellEquipments_SelectedEquipmentsCount = "{0} / {1}";
    /// <summary>
    /// The first colon ends the argument's index and the rest is its format. Hours begin again
    /// after 23, so 25 hours counted from midnight show as 01.
    /// </summary>
    public const string UI_SellEquipments_SellingDuration = "{0:HH:mm:ss}";
    public const string UI_SellEquipments_Price = "{0}";
    public const string UI_CurPerTot_TextFormat = "{0}/{1}";
    /// <summary>
    /// Nothing stands between the two arguments, so any space has to come with one of them.
    /// </summary>
    public const string UI_InnCustom_EnhanceDurationText = "{0}{1}";

    // Network
    public const int HTTPRequestTimeOutSeconds = 60;
    /// <summary>
    /// HTTP methods are case-sensitive, so these names must keep their capitals.
    /// </summary>
    public const string RestAPIPost = "POST";
    public const string RestAPIGet = "GET";
    public const string RestAPIPut = "PUT";
    /// <summary>
    /// An object without members, which is still valid JSON.
    /// </summary>
    public const string JsonDataEmptyData = "{}";
    /// <summary>
    /// Ends in a space, so that a version can follow directly: "1.2" gives "[Stage] 1.2".
    /// </summary>
    public const string VersionTextStage = "[Stage] ";
    public const string VersionTextLocal = "[Local] ";
    public const string VersionTextDev = "[Dev] ";
    public const string VersionTextQA = "[QA] ";

    // Templates
    public const string PrefabLocationTaskRunner = "System/TaskRunner";
    public const string PrefabLocationDamageNumNormal = "WhiteNumUI";
    public const string PrefabLocationDamageNumNormalMonster = "RedNumUI";
    public const string PrefabLocationDamageNumCriticalMonster = "CriticalNumUI";
    public const string PrefabLocationDamageNumCriticalFriend = "WhiteCriticalNumUI";
    public const string PrefabLocationDamageNumRecover = "BlueNumUI";
    /// <summary>
    /// The same template as PrefabLocationDamageNumRecover, in a constant of its own, so the two
    /// can be parted by changing one.
    /// </summary>
    public const string PrefabLocationDamageNumDrain = "BlueNumUI";
    public const string PrefabLocationDamageTextMiss = "MissNumUI";
    public const string PrefabLocationDamageTextBlock = "BlockNumUI";

    // World
    public const float InnBottomDecoLevelHeight = 7.2f;
    public const float DungeonFrameHeight = 0.5f;
    /// <summary>
    /// Infinity equals itself, so == finds this mark, which NaN would not allow. Test for it before
    /// any arithmetic, since infinity minus infinity is NaN.
    /// </summary>
    public const float InvalidCamerPositionY = float.PositiveInfinity;
    public const float MainCameraFov = 46.1f;
    public const int ScreenTargetWidth = 720;
    /// <summary>
    /// Together with ScreenTargetWidth this is an upright 9 to 16: 720 / 9 and 1280 / 16 are both
    /// 80.
    /// </summary>
    public const int ScreenTargetHeight = 1280;
    public const float UIMagnificationValue = 640;
    public const float HitEffectBasePositionHeightOffset = 1.47f;
    public const float UserSwordRainBaseHeightInDungeon = 5;
    public const float UserSwordRainBaseHeightInPvP = 10;
    /// <summary>
    /// A vector can't be a const, so it is made at run time; readonly also keeps X, Y and Z from
    /// being changed in place.
    /// </summary>
    public static readonly Vector3 InnNotiGridAnchorPos = new(520, 1161, 0);
    public static readonly Vector3 UserSKillManagerAnchorPos = new(0, 0, 0);
}
