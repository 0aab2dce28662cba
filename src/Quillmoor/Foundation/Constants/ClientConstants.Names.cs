/*
 * Names by which the client refers to tactics, props, level actors, sprites and textures, along
 * with formats for numbered textures and the numbers for shortening battle power. The compiler
 * can't check such a text against what it names, so a typo shows only when the name is used. Being
 * constants, the values are also copied into assemblies that use them, which must be rebuilt after
 * a change.
 */
namespace Quillmoor;

public static partial class ClientConstants
{
    // Tactics
    public const string Tactics_EvolutionHeroEntering = "EvolutionHeroEntering";
    public const string Tactics_InnLeaving = "InnLeaving";
    public const string Tactics_InnLeavingRun = "InnLeavingRun";
    public const string Tactics_NewlyActivatedHeroFromRight = "NewlyActivatedHeroFromRight";
    public const string Tactics_NewlyActivatedHeroFromLeft = "NewlyActivatedHeroFromLeft";
    public const string Tactics_GenuineFusionLeft = "GenuineFusionLeft";
    public const string Tactics_GenuineFusionRight = "GenuineFusionRight";
    public const string Tactics_BedroomUser = "BedroomUser";
    /// <summary>
    /// Has the same value as Tactics_InnLeaving, so both stand for one tactic, and code that
    /// compares the strings can't tell them apart.
    /// </summary>
    public const string Tactics_BedroomLeaving = "InnLeaving";
    public const string Tactics_Labor_Restaurant = "Labor_Restaurant";
    public const string Tactics_Labor_Blacksmith = "Labor_Blacksmith";
    public const string Tactics_Labor_EnhancingLevel = "Labor_EnhancingLevel";
    /// <summary>
    /// The value names the AlchemyRoom, unlike the constant; search for Labor_AlchemyRoom when
    /// tracing it.
    /// </summary>
    public const string Tactics_Laber_Alchemy = "Labor_AlchemyRoom";
    /// <summary>
    /// The value is longer than the constant's name: it ends in Monster.
    /// </summary>
    public const string Tactics_InnSpawn = "InnSpawnMonster";
    public const string Tactics_DestroySelf = "DestroySelf";

    // Levels, props and animations
    public const string LevelBasicStandAnimationNameSuffix = "_Basic_Stand_01";
    public const string TreasureBoxPropName = "Treasurebox_02";
    public const string BByongHammerPropName = "BByongHammer_01";
    public const string BlacksmithBoxPropName = "Box_01";
    public const string ArenaLevelActorName = "PvPMap_01";
    public const string HonorArenaLevelActorName = "InfiniteDungeon_01";

    // Sprites and textures
    public const string UI_SpriteName_GemIcon = "jewelicon";
    public const string UI_SpriteName_CoinIcon = "coinicon";
    public const string UI_SpriteName_MileageIcon = "mileageicon";
    public const string UI_SpriteName_Stamina = "staminaicon";
    public const string UI_SpriteName_FriendshipPoint = "friendshipicon";
    public const string UI_SpriteName_MimicCoinIcon = "mimiccoinicon";
    public const string UI_SpriteName_NormalStar = "ui_img_star_01";
    public const string UI_SpriteName_HonorStar = "ui_img_star_01_h";
    public const string HeroGachaResultBackIconHonor = "ui_icon_bg_back_01";
    public const string ActivatedButtonSpriteName = "ui_img_button_divide";
    public const string ActivatedButtonSpriteName2 = "ui_img_button_divide2";
    public const string HighlightedButtonSpriteName = "ui_img_button_divideh";
    public const string DeactivatedButtonSpriteName = "ui_img_button_divide_off";
    /// <summary>
    /// The small button marks its states by other suffixes than the large one: _r, _rh and _g here,
    /// against none, h and _off there. One can't be derived from the other.
    /// </summary>
    public const string ActivatedSmallButtonSpriteName = "ui_img_button_small_r";
    public const string HighlightedSmallButtonSpriteName = "ui_img_button_small_rh";
    public const string DeactivatedSmallButtonSpriteName = "ui_img_button_small_g";
    public const string ConfirmButtonSpriteName = "ui_img_button_ok";
    public const string FormationBackgroundSpriteName = "ui_img_itemslot";
    public const string SpriteName_NormalAcceleration = "ui_img_speedup_s";
    public const string SpriteName_AdvancedAcceleration = "ui_img_speedup_s2";
    public const string SpriteName_DescendingButton = "ui_img_button_down";
    public const string SpriteName_AscendingButton = "ui_img_button_up";
    public const string TextureName_EventShopButtonBanner = "ui_img_shop_eventbox";
    /// <summary>
    /// The number is padded to two digits: 3 gives ui_guildlogo_bg_03, and 12 gives
    /// ui_guildlogo_bg_12.
    /// </summary>
    public const string TextureNameFormat_GuildLogoBG = "ui_guildlogo_bg_{0:00}";
    public const string TextureNameFormat_GuildLogoFG = "ui_guildlogo_fg_{0:00}";
    /// <summary>
    /// The code goes in as it stands, with no padding or change of case, so it must be spelled as
    /// in the texture's name.
    /// </summary>
    public const string TextureNameFormat_CountryFlag = "ui_countryflag_{0}";
    /// <summary>
    /// Comes from the shared constants; a higher count there needs textures for the added numbers.
    /// </summary>
    public const int MaxGuildLogoBackgroundCount = SharedConstants.GuildLogoBackgrounds;
    public const int MaxGuildLogoForegroundCount = SharedConstants.GuildLogoForegrounds;

    // Formats and places
    public const string LocationCashShop = "cash_shop";
    public const string LocationHonorShop = "honor_shop";
    public const string LocationAchievement = "achievement";
    public const int BattplePowerSimplifyLimit = 1000000;
    /// <summary>
    /// Dividing by this unit turns 2500000 into 2500.
    /// </summary>
    public const int BattplePowerSimplifyUnit = 1000;
    /// <summary>
    /// More than the letter K: bracketed tags surround it, so cutting the text or counting its
    /// characters must allow for them.
    /// </summary>
    public const string BattplePowerSimplifyCharacter = "[FF0000]K[-]";
}
