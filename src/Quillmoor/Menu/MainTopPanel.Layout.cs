namespace Quillmoor;

public sealed partial class MainTopPanel
{
    private const int Half = InterfaceRoot.ReferenceWidth / 2, BarY = -33, SecondRowY = -96, PurseWidth = 140;

    /// <summary>Hangs from the upper edge of the screen.</summary>
    public static SceneObject Build(out MainTopPanel bar)
    {
        bar = new();
        UiUpdatorAccountGoldCash purses = new();
        SceneObject made = new SceneObject("TopPanel", 0, InterfaceRoot.ReferenceHeight / 2f) { new Panel { Depth = 120 }, bar, purses }.With(
            Kit.Picture("Bar", 0, BarY, "top-bar", InterfaceRoot.ReferenceWidth, 66),
            Portrait(bar),
            Kit.Purse("Gold", -38, BarY, PurseWidth, "coin", bar.OnBuyGoldClicked).Into(out purses.GoldCountLabel),
            Kit.Purse("Gems", 121, BarY, PurseWidth, "gem", bar.OnBuyGemClicked).Into(out purses.CashCountLabel),
            Stamina(bar),
            bar.HonorPointGroup = Kit.Purse("Honor", 217, SecondRowY, 132, "icon_medal").Into(out purses.HonorPointLabel),
            bar.MimicCoinGroup = Kit.Purse("Mimic coins", 217, SecondRowY, 132, "mimiccoin").Into(out purses.MimicCoinLabel).Hidden(),
            bar.GuildPointGroup = Kit.Purse("Guild points", 217, SecondRowY, 132, "token").Into(out purses.GuildPointLabel).Hidden(),
            Kit.RoundButton("Shop", 322, SecondRowY - 4, Tone.Honey, "shop", bar.OnEnterCashShop, size: 56),
            new SceneObject("Emergency") { (bar.EmergencyController = new()) }.Hidden());
        return made.Hidden();
    }

    private static SceneObject Portrait(MainTopPanel bar)
    {
        UiUpdatorAccountLevelAndExp level = new();
        ExpRenderer readout = new();
        SceneObject star = Kit.Picture("Level", 34 - Half, -92, "star", 50).With(Kit.Group("Digits", 0, 0));
        level.LevelDigitParent = star.Child("Digits")!;
        return Kit.Group("Portrait", 0, 0,
            Kit.Slot("Picture", 53 - Half, -52, 92, 4, "hero"),
            star,
            Kit.Title("Name", 106 - Half, -20, 21, "", 126, Pivot.Left, outline: 3).Into(out bar.AccountNameLabel),
            Kit.Picture("Trough", 168 - Half, -45, "gauge-trough", 124, 20),
            Kit.Picture("Experience", 168 - Half, -45, "gauge-fill", 118, 14, Hue.Lamp).Into(out level.ExpSprite),
            Kit.Text("Readout", 168 - Half, -45, 14, "", 110, outline: 2).Into(out readout.ExpLabel)).With(level).With(readout);
    }

    private static SceneObject Stamina(MainTopPanel bar)
    {
        StaminaCounter counter = bar.StaminaCounter = new();
        return Kit.Purse("Stamina", 280, BarY, PurseWidth, "bolt", bar.OnBuyStaminaClicked).Into(out counter.StaminaCounterLabel).With(counter)
            .With(Kit.Text("Until next", 0, -28, 17, "", 90, outline: 2.5f).Into(out counter.StaminaRemainTimeLabel));
    }
}
