/*
 * Builds a window out of the equipment comparison and the materials row and fills both with sample
 * items. Layout stores the controls in the window's fields, and Sample fills the inventory, pushes
 * the window, sets its contents and then shows it.
 */
namespace Quillmoor;

/// <summary>Shows the parts that other windows embed: the comparison and the row of needed materials.</summary>
public sealed class ItemPartsSample : UiWindow
{
    private const int Width = 620, Height = 620, Gap = 20;

    public Label TitleLabel;
    public UiEquipmentCompare Compare;
    public UiRequiredMaterialsHolder Materials;

    [Layout("Samples/ItemParts")]
    private static SceneObject Layout()
    {
        ItemPartsSample win = new();
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnButtonClicked_Base_Close, Kit.Vertical("Parts", Gap,
            UiEquipmentCompare.Build("Compare", Width).Into(out win.Compare),
            UiRequiredMaterialsHolder.Build("Materials", slots: 5).Into(out win.Materials)).At(0, -Gap)).Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample()
    {
        // One digit and three, so the row is seen with a short and a long number.
        const int few = 5, many = 250;
        ItemSamples.FillInventory();
        // At least two kinds are needed, since the first two are read below.
        List<ItemGenBaseSpec> materials = ItemSamples.Kinds(ItemSubCategory.Material);
        ItemPartsSample window = Push<ItemPartsSample>();
        window.TitleLabel.Text = ConstString.EquipmentShort;
        window.Compare.UpdateForm(ItemSamples.Gear(ItemSubCategory.Weapon), ItemSamples.Gear(ItemSubCategory.Armor));
        window.Materials.AddNecessaryMaterial(materials[0].UniqueIndex, few);
        window.Materials.AddNecessaryMaterial(materials[1].UniqueIndex, many);
        window.Show();
    }
}
