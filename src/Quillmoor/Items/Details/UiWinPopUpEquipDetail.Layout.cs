/*
 * Builds the two templates of the equipment popup and opens it with sample items. Both layouts go
 * through Form, which stacks the item block, a line with wearable classes and sale price, and any
 * further parts it is given. LayoutWithHero passes one such part, a card for the wearer.
 */
namespace Quillmoor;

public sealed partial class UiWinPopUpEquipDetail
{
    private const int Gap = 16, WearerFont = 23, WearerTitleWidth = 200;

    /// <summary>
    /// Leaves EquipedInfoTitle and OwnerHeroIcon null, so SetOwnerHeroInfo must not be called on a
    /// window of this template.
    /// </summary>
    [Layout(Template)]
    private static SceneObject Layout() => Form(new());

    [Layout(TemplateWithWearer)]
    private static SceneObject LayoutWithHero()
    {
        const int size = StandardIconHandler.Size;
        UiWinPopUpEquipDetail win = new();
        return Form(win, Kit.Card("Wearer", Kit.PopUpInside, size + Gap * 2, Kit.Horizontal("Parts", Gap,
            Kit.Text("Title", WearerFont, width: WearerTitleWidth, height: size, color: Hue.Heading).Into(out win.EquipedInfoTitle),
            Kit.Box("Hero", size, size).With(win.OwnerHeroIcon = new() { IconType = HandlerType.Hero }))));
    }

    private static SceneObject Form(UiWinPopUpEquipDetail win, params ReadOnlySpan<SceneObject> more)
    {
        int half = Kit.Share(Kit.PopUpInside, 2, Gap);
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
        [
            UiWinPopUpEquipDetailItemInfo.Build("Item", Kit.PopUpInside).Into(out win.EquipmentStat),
            Kit.Box("Facts", Kit.PopUpInside, UiEquipableClassHelper.Height, Kit.Horizontal("Parts", Gap,
                UiEquipableClassHelper.Build("Classes", half).Into(out win.EquipableClassHelper),
                UiEquipSalePriceHelper.Build("Price", half).Into(out win.EquipSalePriceHelper))),
            .. more,
        ]).Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample() => Create(ItemSamples.Gear(ItemSubCategory.Weapon));

    /// <summary>
    /// Takes the first item found on a hired hero. If nobody wears any, a sample armor stands in,
    /// and Create then chooses the template by whether that one is worn.
    /// </summary>
    [Sample(Variant = "Worn")]
    private static void SampleOfWorn() => Create(Game.PlayerData.HeroManager.AllHiredHeroes
        .SelectMany(hero => hero.Equipments).FirstOrDefault(item => item is not null) ?? ItemSamples.Gear(ItemSubCategory.Armor));

    [Sample(Variant = "Accessory")]
    private static void SampleForEveryClass() => Create(ItemSamples.Gear(ItemSubCategory.Accessory));

    [Sample(Variant = "Relic")]
    private static void SampleOfRelic() => Create(ItemSamples.Gear(ItemSubCategory.AtkRelic));

    [Sample(Variant = "Reward")]
    private static void SampleOfReward()
    {
        ItemInstance item = Game.ItemGenSpec.CreateVanillaItem(ItemSamples.Kinds(ItemSubCategory.Armor)[^1], fromGacha: true);
        // Overwritten after creation, so that the popup is seen with an item whose inner grade is
        // Invalid.
        item.InnerGrade = ItemInnerGrade.Invalid;
        Create(item);
    }
}
