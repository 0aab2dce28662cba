namespace Quillmoor;

public sealed partial class MainTopPanel
{
    private const int Half = InterfaceRoot.ReferenceWidth / 2, BarY = -33, ShelfY = -89, PointsX = 294, PointsWidth = 112;

    /// <summary>Hangs from the upper edge of the screen. A shelf on its right holds the stamina, clear of the floors' signs.</summary>
    public static SceneObject Build(out MainTopPanel bar)
    {
        bar = new();
        UiUpdatorAccountGoldCash purses = new();
        SceneObject made = new SceneObject("TopPanel", 0, InterfaceRoot.ReferenceHeight / 2f) { new Panel { Depth = 120 }, bar, purses }.With(
            Kit.Picture("Shelf", Half - 116, ShelfY + 3, "bar-shelf", 232, 64).With(new TouchBox()),
            Kit.Picture("Bar", 0, BarY, "top-bar", InterfaceRoot.ReferenceWidth, 66).With(new TouchBox()),
            Portrait(bar),
            Kit.Purse("Gold", -6, BarY, 168, "coin", bar.OnBuyGoldClicked).Into(out purses.GoldCountLabel),
            Kit.Purse("Gems", 158, BarY, 130, "gem", bar.OnBuyGemClicked).Into(out purses.CashCountLabel),
            bar.HonorPointGroup = Kit.Purse("Honor", PointsX, BarY, PointsWidth, "icon_medal").Into(out purses.HonorPointLabel),
            bar.MimicCoinGroup = Kit.Purse("MimicCoins", PointsX, BarY, PointsWidth, "mimiccoin").Into(out purses.MimicCoinLabel).Hidden(),
            bar.GuildPointGroup = Kit.Purse("GuildPoints", PointsX, BarY, PointsWidth, "token").Into(out purses.GuildPointLabel).Hidden(),
            Stamina(bar),
            Kit.RoundButton("Shop", 331, ShelfY, Tone.Coral, "gift", bar.OnEnterCashShop, size: 48),
            new SceneObject("Emergency") { (bar.EmergencyController = new()) }.Hidden());
        return made.Hidden();
    }

    private static SceneObject Portrait(MainTopPanel bar)
    {
        UiUpdatorAccountLevelAndExp level = new();
        ExpRenderer readout = new();
        AccountPortrait portrait = new() { Face = new() { Width = 80, Height = 80 } };
        SceneObject star = Kit.Picture("Level", 92 - Half, -90, "star-floor", 50, 48);
        star.With(level.LevelDigitParent = Kit.Group("Digits", 0, -2));
        return Kit.Group("Portrait", 0, 0,
            Kit.Slot("Picture", 53 - Half, -53, 96, 2).With(new SceneObject("Face", 0, 1) { portrait.Face }),
            star,
            Kit.Title("Name", 108 - Half, -17, 23, "", 148, Pivot.Left, outline: 3).Into(out bar.AccountNameLabel),
            Kit.Picture("Trough", 180 - Half, -45, "gauge-trough", 148, 27),
            Kit.Picture("Experience", 180 - Half, -45, "gauge-fill", 142, 21, Hue.Lamp).Into(out level.ExpSprite),
            Kit.Text("Readout", 180 - Half, -45, 18, "", 134, outline: 2.5f).Into(out readout.ExpLabel)).With(level).With(readout).With(portrait);
    }

    private static SceneObject Stamina(MainTopPanel bar)
    {
        StaminaCounter counter = bar.StaminaCounter = new();
        return Kit.Purse("Stamina", 225, ShelfY, 150, "bolt", bar.OnBuyStaminaClicked).Into(out counter.StaminaCounterLabel).With(counter)
            .With(Kit.Text("Until next", 0, -25, 19, "", 90, outline: 3).Into(out counter.StaminaRemainTimeLabel));
    }
}
