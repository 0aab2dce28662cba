/*
 * Shows a chosen recipe: its icon, an arrow, the shadow of the product, the rarity, the range of
 * the main stat and the costs. Build lays out the parts and fills the fields. Show follows the
 * recipe to its craft spec and on to the drop set of possible products, from which the range is
 * worked out. It expects a recipe with both, as the tab's filter and the item data must provide.
 */
using static Quillmoor.SmithyKit;

namespace Quillmoor;

public sealed class UiWinItemCraftSelectedItemControl : SmithyCostControl
{
    /// <summary>
    /// Four parts stand in a row with three gaps between them: two icons, the arrow and the words,
    /// which get the width that remains.
    /// </summary>
    private const int Gap = 12, WordsWidth = CardInside - IconSize * 2 - ArrowSize - Gap * 3, LineHeight = 34, StarsWidth = 126, StarsHeight = 28;

    public Label MainStatDescLabel, MainStatMinMax;
    public Sprite RaritySprite;
    public UiWinItemCraftSilhouetteIconControl TargetItemSilhouetteControl;

    public override string EmptyText => ConstString.UI_Blacksmith_SelectTargetCraftRecipe;

    public static SceneObject Build()
    {
        UiWinItemCraftSelectedItemControl card = new();
        return card.FormWithMaterials(Kit.Horizontal("Product", Gap,
            Icon("Recipe", HandlerType.Consumable, out card.ItemIcon),
            Arrow(),
            UiWinItemCraftSilhouetteIconControl.Build().Into(out card.TargetItemSilhouetteControl),
            Kit.Vertical("Words", 2,
                Kit.Picture("Rarity", width: StarsWidth, height: StarsHeight).Into(out card.RaritySprite),
                Cell("Stat", 22, WordsWidth, LineHeight, Pivot.Center, Hue.Second, out card.MainStatDescLabel),
                Cell("Range", 29, WordsWidth, LineHeight, Pivot.Center, Hue.Heading, out card.MainStatMinMax))));
    }

    protected override void Show(ItemInstance item)
    {
        ItemCraftSpec spec = Game.ItemGenSpec.GetCraftSpec(item.BaseItemIndex)!;
        ItemDropSetSpec products = Game.ItemDropSetManager.FindById(spec.DropSetID)!;
        // The first product stands for the whole drop set in the kind of stat and the classes, so
        // the set must not be empty and its products should share these.
        ItemGenBaseSpec first = Game.ItemGenSpec.FindBaseSpec(products.baseItemIdList[0])!;
        // The range spans the drop set, unlike the stat's name and format, which come from the
        // first product.
        CraftTargetItemMinMaxValueProcedure.GetMinMaxValueOfItemsInDropSet(products, out float min, out float max);
        ItemMainValueType stat = first.MainValueType;
        MainStatDescLabel.Text = stat.GetValueNameStringForUI();
        MainStatMinMax.Text = string.Format(ConstString.UI_RangeFormat, stat.GetValueStringForUI(min), stat.GetValueStringForUI(max));
        TargetItemSilhouetteControl.Init(spec, first);
        RaritySprite.SpriteName = RarityIconNameProcedure.RaritySpriteName(item.ItemRarity);
        GoldCost.SetAmount(spec.GoldCost);
        // Clearing comes first, or the materials of the recipe shown before would stay in the
        // list.
        Materials.Clear();
        // The amounts come from the same method that the tab uses when it takes materials from the
        // bag, so a quest's list is shown here as well.
        foreach ((int material, int count) in UiWinItemCraft.MaterialsFor(spec)) Materials.AddNecessaryMaterial(material, count);
    }
}
