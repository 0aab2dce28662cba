/*
 * Builds the tree of a cash shop tile with the parts for all kinds of product side by side. Build
 * takes the common form from the base class, gives it three description groups that share one
 * place, and adds further parts to the picture and purchase areas. The parts end up in the tile's
 * fields, and Init and its helpers decide for each product which of them show. A part added here
 * therefore has to be switched or emptied there, too.
 */
namespace Quillmoor;

public sealed partial class UICashShopItem
{
    private const int BannerY = 56, BannerHeight = 34;

    public static SceneObject Build(Tone button)
    {
        const int secondSize = 116;
        // The textures are made first because they become children further down. The event picture
        // keeps a shape of 16 to 5: 34 * 16 / 5 gives 108 in whole numbers.
        UICashShopItem tile = new()
        {
            SecondItemBackgroundTexture = new() { Width = secondSize, Height = secondSize },
            EventTexture = new() { Width = BannerHeight * 16 / 5, Height = BannerHeight },
        };
        // The three groups are arguments and so are built before Form's body runs. They can't use
        // a part that Form creates, such as PurchaseArea.
        SceneObject made = Form(tile, button, ProductLines(tile), PackageLines(tile), TicketLines(tile));
        // Finds the group by the name that Form gives it, so the two names have to stay the same.
        made.Child("Pictures")!.With(
            new SceneObject("Second picture", 8, 28) { tile.SecondItemBackgroundTexture },
            Kit.RoundButton("Details", Tone.Sky, "info", tile.OnGrowthPacakgeDetailedInfoButtonClicked, size: 48).At(-78, 58)
                .Taken(out tile.GrowthPackageDetailedInfoButtonObejct));
        // The days left stand at the height of the button, which ShowDailyGems hides when it fills
        // them.
        tile.PurchaseArea.With(
            new SceneObject("Event", 0, BannerY + BannerHeight / 2f) { tile.EventTexture },
            Discount(tile),
            Limited(tile).At(0, BannerY),
            Kit.Title("Days left", 27, width: PurchaseWidth, color: Hue.Gain).At(0, ButtonY).Into(out tile.DailyRemainTimeLabel));
        // As a child of the button, the quest icon disappears along with it. It sits near the
        // right edge, at 156 / 2 - 10 = 68.
        tile.PurchaseButton.Add(QuestNotiIconControl.Build("Quest", "star", out tile.MainQuestNotiIcon).At(PurchaseWidth / 2f - 10, 28));
        return made;
    }

    private static SceneObject ProductLines(UICashShopItem tile)
    {
        SceneObject daily = Kit.Text("Daily", LineFont, width: TextWidth, height: LinePitch * 3, pivot: Pivot.Left, color: Hue.Plum)
            .At(TextLeft, LineY(1)).Into(out tile.DailyGemLabel);
        tile.DailyGemLabel.LineGap = 12;
        // The amount overlaps the star lines. That works because ResetParts empties both and a
        // shop type fills just one of them.
        return Kit.Group("Description",
            Kit.Title("Amount", 31, width: TextWidth, pivot: Pivot.Left, color: Hue.Heading).At(TextLeft, LineY(0) - LinePitch / 4f)
                .Into(out tile.BonusLabel),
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

    /// <summary>
    /// These icons stand for fixed currencies and are set once here, unlike the package icons,
    /// which ShowMoney sets for each product.
    /// </summary>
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

    /// <summary>
    /// The row is placed by its middle, so half the text width is added: -124 + 122 = -2.
    /// </summary>
    private static SceneObject StarLine(string name, int number, StarRangeControl control, Color color) =>
        StarRangeControl.Build(name, TextWidth, control, color).At(TextLeft + TextWidth / 2f, LineY(number));

    /// <summary>The old price, struck through, and a mark on the product's picture.</summary>
    private static SceneObject Discount(UICashShopItem tile)
    {
        const int priceY = BannerY - 10, markSize = 72, percentSize = markSize - 14;
        SceneObject percent = Kit.Text("Percent", 19, width: percentSize, height: percentSize, color: Hue.White, outline: 2).At(0, 3)
            .Into(out tile.DiscountPercentageLabel);
        SceneObject mark = Kit.Picture("Mark", "round-coral", markSize).Against(Pivot.TopLeft, Width, Height, margin: 6).With(percent);
        // The mark is placed against the tile's corner but hangs in the purchase area, which lies
        // at x 210. Taking that offset off cancels it, so an x of -260 becomes -470 here and shows
        // at -260 again. Form has to have placed the area before.
        mark.LocalPosition -= tile.PurchaseArea.LocalPosition;
        return Kit.Group("Discount",
            Kit.Text("Before", 23, width: PurchaseWidth, color: Hue.Second).At(0, priceY).Into(out tile.BeforeDiscountPriceLabel),
            Kit.Picture("Stroke", "white", width: 64, height: 3, Hue.Coral).At(0, priceY),
            mark).Taken(out tile.DiscountArea);
    }

    private static SceneObject Limited(UICashShopItem tile) => Kit.Picture("Limited", "band-new", PurchaseWidth, BannerHeight)
        .With(Kit.Text("Label", 20, width: PurchaseWidth - 12, color: Hue.White, outline: 2).Into(out tile.LimitedLabel))
        .Taken(out tile.LimitedArea);
}
