namespace Quillmoor;

public static partial class ClientConstants
{
    public static readonly Color[] HeroPinColors =
        [Color.Of(0xFF0000), Color.Of(0x00FF00), Color.Of(0x0000FF), Color.Of(0xFFEB04), Color.Of(0xFF00FF)];
    public static readonly Color superArmorColor = Color.Of(0x00FFF4);
    public static readonly Color UserSwordRainGlowColorBase1 = Color.Of(0xFF0000);
    public static readonly Color UserSwordRainGlowColorBase2 = Color.Of(0xFF9090);
    public static readonly Color SkillCoolGagueGlowBaseColor = Color.Of(0xFFFF00);
    public static readonly Color NormalDungeonWormHoleFrameOutlineColor = Color.Of(0xC925A1);
    public static readonly Color InfiniteDungeonWormHoleFrameOutlineColor = Color.Of(0x1CC938);
    public static readonly Color RaidDungeonWormHoleFrameOutlineColor = Color.Of(0x1476C9);
    public static readonly Color NormalDungeonWormHoleEffectMainLightColor = Color.Of(0xE62FF7, 200 / 255f);
    public static readonly Color InfiniteDungeonWormHoleEffectMainLightColor = Color.Of(0x64F74A, 200 / 255f);
    public static readonly Color RaidDungeonWormHoleEffectMainLightColor = Color.Of(0x4A93F7, 200 / 255f);
    public static readonly Color HeroFaceIconGray = Color.Of(0x404040);
    public static readonly Color UI_InnCustom_GemColor = Color.Of(0xB432FF);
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
}
