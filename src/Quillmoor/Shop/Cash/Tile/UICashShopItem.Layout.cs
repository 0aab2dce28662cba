namespace Quillmoor;

public sealed partial class UICashShopItem
{
    private const int BannerY = 56, BannerHeight = 34, SecondPictureSize = 116, SaleMarkSize = 72;

    public static SceneObject Build(Tone button)
    {
        UICashShopItem tile = new();
        SceneObject made = Form(tile, button, ProductLines(tile), PackageLines(tile), TicketLines(tile));
        tile.SecondItemBackgroundTexture = new() { Width = SecondPictureSize, Height = SecondPictureSize };
        made.Child("Pictures")!.With(
            new SceneObject("Second picture", 8, 28) { tile.SecondItemBackgroundTexture },
            Kit.RoundButton("Details", -78, 58, Tone.Sky, "info", tile.OnGrowthPacakgeDetailedInfoButtonClicked, size: 48)
                .Taken(out tile.GrowthPackageDetailedInfoButtonObejct));
        tile.EventTexture = new() { Width = BannerHeight * 16 / 5, Height = BannerHeight };
        tile.PurchaseArea.With(
            new SceneObject("Event", 0, BannerY + BannerHeight / 2f) { tile.EventTexture },
            Discount(tile),
            Kit.Picture("Limited", 0, BannerY, "band-new", PurchaseWidth, BannerHeight).Taken(out tile.LimitedArea)
                .With(Kit.Text("Label", 20, "", PurchaseWidth - 12, color: Hue.White, outline: 2).Into(out tile.LimitedLabel)),
            Kit.Title("Days left", 0, -30, 27, "", PurchaseWidth, color: Hue.Gain).Into(out tile.DailyRemainTimeLabel));
        tile.PurchaseButton.Add(QuestNotiIconControl.Build("Quest", PurchaseWidth / 2f - 10, 28, "star", out tile.MainQuestNotiIcon));
        return made;
    }

    private static SceneObject ProductLines(UICashShopItem tile)
    {
        SceneObject daily = Kit.Text("Daily", TextLeft, LineY(1), 22, "", TextWidth, LinePitch * 3, Pivot.Left, Hue.Plum)
            .Into(out tile.DailyGemLabel);
        tile.DailyGemLabel.LineGap = 12;
        return Kit.Group("Description",
            Kit.Title("Amount", TextLeft, LineY(0) - LinePitch / 4f, 31, "", TextWidth, Pivot.Left, Hue.Heading).Into(out tile.BonusLabel),
            StarLine("Stars", 0, tile.GachaStarControl = new(), Hue.Plum),
            StarLine("Bonus stars", 1, tile.GachaBonusStarControl = new(), Hue.Gain),
            Line("Note", 2, out tile.DescLabel, Hue.Gain),
            daily).Taken(out tile.ProductDescArea);
    }

    private static SceneObject PackageLines(UICashShopItem tile) => Kit.Group("Package",
        IconLine("Money", 0, out tile.PackageMoneyIcon, out tile.PackageMoneyLabel),
        IconLine("Second money", 1, out tile.PackageMoneyIcon2, out tile.PackageMoneyLabel2),
        StarLine("Stones", 1, tile.PackageStarControl = new(), Hue.Plum),
        Line("Equipment", 1, out tile.PackageEquipLabel),
        Line("Hero", 2, out tile.PackageHeroLabel)).Taken(out tile.PackageDescArea);

    private static SceneObject TicketLines(UICashShopItem tile) => Kit.Group("Tickets",
        IconLine("Tickets", 0, CostType.DungeonTicket, out tile.ClearTicketPackageTicketLabel),
        IconLine("Stamina", 1, CostType.Stamina, out tile.ClearTicketPackageStaminaLabel),
        IconLine("Gems", 2, CostType.Gem, out tile.ClearTicketPackageGemLabel)).Taken(out tile.ClearTicketPackageDescArea);

    private static SceneObject IconLine(string name, int number, CostType currency, out Label label)
    {
        SceneObject line = IconLine(name, number, out Sprite icon, out label);
        icon.SpriteName = Kit.IconOf(currency);
        return line;
    }

    private static SceneObject StarLine(string name, int number, StarRangeControl control, Color color) =>
        StarRangeControl.Build(name, TextWidth, control, color).At(TextLeft + TextWidth / 2f, LineY(number));

    /// <summary>The old price, struck through, and a mark on the product's picture.</summary>
    private static SceneObject Discount(UICashShopItem tile)
    {
        const int strokeWidth = 64;
        SceneObject mark = Kit.Picture("Mark", "round-coral", SaleMarkSize).Against(Pivot.TopLeft, Width, Height, margin: 6)
            .With(Kit.Text("Percent", 0, 3, 19, "", SaleMarkSize - 14, SaleMarkSize - 14, color: Hue.White, outline: 2)
                .Into(out tile.DiscountPercentageLabel));
        mark.LocalPosition -= tile.PurchaseArea.LocalPosition;
        return Kit.Group("Discount",
            Kit.Text("Before", 0, BannerY - 10, 23, "", PurchaseWidth, color: Hue.Second).Into(out tile.BeforeDiscountPriceLabel),
            Kit.Picture("Stroke", 0, BannerY - 10, "white", strokeWidth, 3, Hue.Coral),
            mark).Taken(out tile.DiscountArea);
    }
}
