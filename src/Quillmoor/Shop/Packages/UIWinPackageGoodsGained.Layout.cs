/*
 * Builds the six layouts of the package window and its samples. Each layout method is registered
 * under a path constant and creates its own window object; the Create methods pick one by pushing
 * that path. Form adds the headline, title and confirm button that Open writes to, while the
 * helpers for money, slots and notes set the fields for the parts a layout has. The other nullable
 * fields stay null, so a layout and the Create methods that use it must change together.
 */
namespace Quillmoor;

public sealed partial class UIWinPackageGoodsGained
{
    private const int Gap = 20, MoneyWidth = 150, ShowcaseHeight = 170, StoneSlots = 5;
    private const float StoneScale = .85f;

    /// <summary>
    /// Serves the weekly package too, where HeroIcon shows the stone. The gem icon is only the
    /// first picture, as ShowMoney replaces it with that of the currency given.
    /// </summary>
    [Layout(Monthly)]
    private static SceneObject MoneyAndTwoThings()
    {
        UIWinPackageGoodsGained win = new();
        return Form(win, Goods(FirstMoney(win, CostType.Gem), Slot(out win.HeroIcon), Slot(out win.ItemIcon)));
    }

    [Layout(Transcend)]
    private static SceneObject MoneyWeaponAndStones()
    {
        UIWinPackageGoodsGained win = new();
        // Put into an array so that the holders and the visible row get the same five objects; a
        // lazy query would make new ones each time it is read.
        SceneObject[] places = [.. Enumerable.Range(0, StoneSlots).Select(_ => IconBox().Scaled(StoneScale))];
        win.ItemIcons = new() { IconHolders = [.. places] };
        return Form(win, Goods(FirstMoney(win, CostType.Gold), Slot(out win.HeroIcon)), Kit.Horizontal("Stones", 8, places).With(win.ItemIcons));
    }

    [Layout(Catalyst)]
    private static SceneObject MoneyAndOneThing()
    {
        UIWinPackageGoodsGained win = new();
        return Form(win, Goods(FirstMoney(win, CostType.Gold), Slot(out win.ItemIcon)));
    }

    /// <summary>
    /// CreateClearTicketPackage writes amounts but no currency icons, so the stamina and gem
    /// pictures chosen here are the ones shown.
    /// </summary>
    [Layout(ClearTicket)]
    private static SceneObject TicketsAndMoney()
    {
        UIWinPackageGoodsGained win = new();
        return Form(win, Goods(FirstMoney(win, CostType.Stamina), Slot(out win.ItemIcon), SecondMoney(win, CostType.Gem)), Note(win));
    }

    [Layout(ClearTicketNA)]
    private static SceneObject Tickets()
    {
        UIWinPackageGoodsGained win = new();
        return Form(win, Goods(FirstMoney(win, CostType.Stamina), Slot(out win.ItemIcon)), Note(win));
    }

    /// <summary>
    /// ShowMoney sets only the first icon; the gold picture of the second comes from here.
    /// </summary>
    [Layout(Purse)]
    private static SceneObject GemsAndGold()
    {
        UIWinPackageGoodsGained win = new();
        return Form(win, Goods(FirstMoney(win, CostType.Gem), SecondMoney(win, CostType.Gold)), Note(win));
    }

    /// <summary>
    /// Sets SubTitleLabel, ConfirmLabel and TitleLabel, which Open fills whichever path it is
    /// given.
    /// </summary>
    private static SceneObject Form(UIWinPackageGoodsGained win, params ReadOnlySpan<SceneObject> rows) => Kit.PopUp(win, close: null,
    [
        Kit.Headline("Subtitle").Into(out win.SubTitleLabel),
        .. rows,
        Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmLabel)),
    ]).Into(out win.TitleLabel);

    private static SceneObject Goods(params ReadOnlySpan<SceneObject> parts) =>
        Kit.Showcase("Goods", ShowcaseHeight, Kit.Horizontal("Parts", Gap, parts));

    private static SceneObject IconBox() => Kit.Box("Place", StandardIconHandler.Size, StandardIconHandler.Size);

    /// <summary>
    /// Creates the holder, attaches it to the box and stores the same object in the window's field,
    /// through which the Create methods reach the icon.
    /// </summary>
    private static SceneObject Slot(out StandardIconDefaultHolder? holder) => IconBox().With(holder = new());

    private static SceneObject Note(UIWinPackageGoodsGained win) => Kit.Message("Note", 23, Hue.Plum).Into(out win.NotificationMessageLabel);

    /// <summary>
    /// Each layout calls this, which is why MoneySprite, MoneyCountLabel and MessageLabel are not
    /// nullable.
    /// </summary>
    private static SceneObject FirstMoney(UIWinPackageGoodsGained win, CostType currency) =>
        Money(currency, out win.MoneySprite, out win.MoneyCountLabel, out win.MessageLabel);

    /// <summary>
    /// Used by the ticket layout and the purse layout; in the others the second sprite and labels
    /// stay null.
    /// </summary>
    private static SceneObject SecondMoney(UIWinPackageGoodsGained win, CostType currency) =>
        Money(currency, out win.MoneySprite2, out win.MoneyCountLabel2, out win.MessageLabel2);

    private static SceneObject Money(CostType currency, out Sprite icon, out Label count, out Label message) => Kit.Vertical($"{currency}", 4,
        Kit.Text("Message", 19, width: MoneyWidth, color: Hue.Plum).Into(out message),
        Kit.Picture("Icon", Kit.IconOf(currency), 80).Into(out icon),
        Kit.Title("Count", 33, width: MoneyWidth, color: Hue.Gain).Into(out count));

    /// <summary>
    /// Takes the first spec of the kind and throws if there is none, so a sample depends on the
    /// item tables being filled.
    /// </summary>
    private static ItemInstance SampleItem(ItemSubCategory kind, int count = 1)
    {
        ItemGenSpecManager items = Game.ItemGenSpec;
        ItemInstance item = items.CreateVanillaItem(items.GetAllIItemSpecs().First(spec => spec.ItemSubCategory == kind), fromGacha: true);
        item.SetStackCount(count);
        return item;
    }

    [Sample]
    private static void Sample() => CreateStarterAndMonthlyPackage_ForNA(gemCount: 700, goldCount: 100_000);

    /// <summary>
    /// The missing hero lets this sample show an empty slot beside a filled one.
    /// </summary>
    [Sample(Variant = "Monthly")]
    private static void SampleOfMonthly() => CreateMonthlyPackage(700, hero: null, SampleItem(ItemSubCategory.Armor));

    [Sample(Variant = "Weekly")]
    private static void SampleOfWeekly() =>
        CreateWeeklyPackage_ForNA(30_000, SampleItem(ItemSubCategory.DealerEvolutionStone, 5), SampleItem(ItemSubCategory.Weapon));

    /// <summary>
    /// The weapon goes to the single slot and the stones to the row, as CreateTranscendPackage
    /// sorts them by category.
    /// </summary>
    [Sample(Variant = "Transcend")]
    private static void SampleOfTranscend() =>
        CreateTranscendPackage(30_000, [SampleItem(ItemSubCategory.Weapon), SampleItem(ItemSubCategory.DealerEvolutionStone, 5)]);

    [Sample(Variant = "Catalyst")]
    private static void SampleOfCatalyst() => CreateCatalystPackage(30_000, SampleItem(ItemSubCategory.Catalyst, 10));

    /// <summary>
    /// 300 stamina in units of 60 is shown as "60 x 5".
    /// </summary>
    [Sample(Variant = "Tickets")]
    private static void SampleOfTickets() =>
        CreateClearTicketPackage(gemCount: 100, staminaUnit: 60, staminaCount: 300, SampleItem(ItemSubCategory.ClearTicket, 50));

    [Sample(Variant = "DungeonMaster")]
    private static void SampleOfDungeonMaster() => CreateClearTicketPackage_ForNA(300, SampleItem(ItemSubCategory.ClearTicket, 50));
}
