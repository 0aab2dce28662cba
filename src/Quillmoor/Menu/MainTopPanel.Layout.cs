/*
 * Builds the object tree of the top bar and fills the fields that the rest of MainTopPanel works
 * with. Build first creates the panel and the purses' updater, then passes them to the helpers
 * that need them; these bind the panel's click handlers and store labels and groups through Into
 * and Taken. Offsets in Build count from the middle of the bar. The tree comes back hidden, and
 * Show makes it visible.
 */
namespace Quillmoor;

public sealed partial class MainTopPanel
{
    private const int Depth = 120, Width = InterfaceRoot.ReferenceWidth, BarHeight = 66, Margin = 6;
    /// <summary>
    /// Foot uses the shelf's height and overlap too, so it follows a change here: the shelves end
    /// 33 + 64 - 12 = 85 below the bar's middle.
    /// </summary>
    private const int ShelfWidth = 232, FriendShelfWidth = 220, ShelfHeight = 64, ShelfOverlap = 12, ShelfDrop = -3, ShopSize = 48;
    private const int GoldWidth = 163, GemsWidth = 148, PointsWidth = 121, StaminaWidth = 150, FriendshipWidth = 88, PurseGap = 5;
    private const int PortraitSize = 96, StarSize = 50, GaugeWidth = 138, GaugeHeight = 25, GaugeFrame = 3;
    /// <summary>
    /// NameFont is the upper limit in SetAccountName, which divides 355 by the number of letters:
    /// 16 letters still get 22, 17 get 20.
    /// </summary>
    private const int NameFont = 22, NameHeight = 32, SmallFont = 18, ChatBarAboveFoot = 124, EmergencyDrop = 150;

    /// <summary>Hangs from the upper edge of the screen. Two shelves hold friendship and stamina, clear of the floors' signs.</summary>
    public static SceneObject Build(out MainTopPanel bar)
    {
        bar = new();
        // Friendship and Purses each fill some labels of this one updater, so both must be given
        // the same instance.
        UiUpdatorAccountGoldCash purses = new();
        SceneObject made = new("TopPanel", 0, (InterfaceRoot.ReferenceHeight - BarHeight) / 2f) { new Panel { Depth = Depth }, bar, purses };
        // The shelves sit at y = 12 - 65 = -53, so their top at -21 reaches 12 above the bar's
        // lower edge at -33. The chat bar is measured from the foot of the screen, which lies
        // ReferenceHeight - 33 below the bar's middle; that is why the whole height is taken off.
        return made.With(
            Friendship(purses).At((FriendShelfWidth - Width) / 2f, ShelfOverlap - (BarHeight + ShelfHeight) / 2f),
            Supplies(bar).At((Width - ShelfWidth) / 2f, ShelfOverlap - (BarHeight + ShelfHeight) / 2f),
            Kit.Picture("Bar", "top-bar", Width, BarHeight).With(new TouchBox()),
            Innkeeper(bar),
            Purses(bar, purses).Against(Pivot.Right, Width, BarHeight, Margin),
            ChatBottomBar.Build(out bar.ChatBar).At(0, ChatBarAboveFoot + BarHeight / 2f - InterfaceRoot.ReferenceHeight),
            EmergencyRequestController.Build(out bar.EmergencyController).At(0, -EmergencyDrop),
            TestView.Root("Development", new MainDebugPanel()).At(-Width / 2f, BarHeight / 2f).Hidden()
                .Taken(out bar.ObjectsForDevelopment)).Hidden();
    }

    /// <summary>The last place shows the points of whichever shop is open.</summary>
    private static SceneObject Purses(MainTopPanel bar, UiUpdatorAccountGoldCash purses) => Kit.Horizontal("Purses", PurseGap,
        Kit.Purse("Gold", GoldWidth, "coin", bar.OnBuyGoldClicked).Into(out purses.GoldCountLabel),
        Kit.Purse("Gems", GemsWidth, "gem", bar.OnBuyGemClicked).Into(out purses.CashCountLabel),
        Kit.Group("Points",
            Kit.Purse("Honor", PointsWidth, Kit.IconOf(CostType.Mileage)).Into(out purses.HonorPointLabel).Taken(out bar.HonorPointGroup),
            Kit.Purse("MimicCoins", PointsWidth, "mimiccoin").Into(out purses.MimicCoinLabel).Taken(out bar.MimicCoinGroup).Hidden(),
            Kit.Purse("GuildPoints", PointsWidth, "token").Into(out purses.GuildPointLabel).Taken(out bar.GuildPointGroup).Hidden()));

    /// <summary>
    /// The purse's middle is at (220 - 88) / 2 - 12 = 54, so it ends at 98, 12 short of the shelf's
    /// right edge at 110.
    /// </summary>
    private static SceneObject Friendship(UiUpdatorAccountGoldCash purses) => Kit.Group("Friendship",
        Kit.Picture("Shelf", "bar-shelf-left", FriendShelfWidth, ShelfHeight).With(new TouchBox()),
        Kit.Purse("Points", FriendshipWidth, ClientConstants.UI_SpriteName_FriendshipPoint).Into(out purses.FriendShipPointLabel)
            .At((FriendShelfWidth - FriendshipWidth) / 2f - 2 * Margin, ShelfDrop));

    private static SceneObject Supplies(MainTopPanel bar)
    {
        const int clockDrop = -25, clockWidth = 90;
        // Made before the purse because Into writes the label into it. The panel keeps the same
        // counter that is attached to the purse.
        StaminaCounter counter = bar.StaminaCounter = new();
        SceneObject stamina = Kit.Purse("Stamina", StaminaWidth, "bolt", bar.OnBuyStaminaClicked).Into(out counter.StaminaCounterLabel).With(counter);
        stamina.With(Kit.Text("Until next", SmallFont, width: clockWidth, outline: 3).At(0, clockDrop).Into(out counter.StaminaRemainTimeLabel));
        return Kit.Group("Supplies",
            Kit.Picture("Shelf", "bar-shelf", ShelfWidth, ShelfHeight).With(new TouchBox()),
            Kit.Horizontal("On shelf", gap: 4, stamina, Kit.RoundButton("Shop", Tone.Coral, "gift", bar.OnEnterCashShop, size: ShopSize))
                .At(Margin, ShelfDrop));
    }

    /// <summary>The portrait hangs below the bar, with the level on its corner; name and experience stand beside it.</summary>
    private static SceneObject Innkeeper(MainTopPanel bar)
    {
        const int inset = 5, toCorner = 38;
        UiUpdatorAccountLevelAndExp level = new();
        ExpRenderer readout = new();
        AccountPortrait portrait = new();
        // The star's middle lies 38 right of and below the portrait's, and half its size is 25, so
        // it reaches 63 and stands out 15 beyond the portrait's edge at 48.
        SceneObject picture = Kit.Portrait("Picture", PortraitSize, rarity: 2).Into(out portrait.Face).With(
            Kit.Picture("Level", "star-floor", StarSize).At(toCorner, -toCorner)
                .With(Kit.Group("Digits").At(0, -2).Taken(out level.LevelDigitParent)));
        // The fill is the trough less a frame of 3 on each side: 132 by 19.
        SceneObject experience = Kit.Picture("Trough", "gauge-trough", GaugeWidth, GaugeHeight).With(
            Kit.Picture("Experience", "gauge-fill", GaugeWidth - 2 * GaugeFrame, GaugeHeight - 2 * GaugeFrame, Hue.Lamp).Into(out level.ExpSprite),
            Kit.Text("Readout", SmallFont, width: GaugeWidth - 4 * Margin, outline: 2.5f).Into(out readout.ExpLabel));
        readout.ExpLabel.IsInCapitals = true;
        SceneObject name = Kit.Text("Name", NameFont, width: GaugeWidth, pivot: Pivot.Left, outline: 3).Into(out bar.AccountNameLabel);
        bar.AccountNameLabel.Height = NameHeight;
        return Kit.Horizontal("Portrait", inset, Pivot.Top, picture, Kit.Vertical("Standing", gap: 0, name, experience))
            .Against(Pivot.TopLeft, Width, BarHeight, inset).With(level).With(readout).With(portrait);
    }
}
