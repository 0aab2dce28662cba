/*
 * Tells the player how far an item has been raised: old and new level side by side, and the gain
 * next to the main stat. The item already carries its new values, so Create needs the old level
 * and value from the caller. The base class fills the panel during Push, Init then adds the news
 * to it, and Show comes last.
 */
using static Quillmoor.SmithyProcedure;

namespace Quillmoor;

public sealed class WinItemReinforceResultPopup : WinItemResultPopup
{
    private const int LevelWidth = 150;

    public Label MainStatLabel, OldLevelLabel, NewLevelLabel;

    public static WinItemReinforceResultPopup Create(ItemInstance targetItemData, int oldLevel, float oldValue)
    {
        WinItemReinforceResultPopup window = Push<WinItemReinforceResultPopup>(targetItemData);
        window.Init(targetItemData, oldLevel, oldValue);
        window.Show();
        return window;
    }

    private static string Plus(int level) => string.Create(CultureInfo.InvariantCulture, $"+{level}");

    [Layout("UI2/Window/Blacksmith/Reinforce/WinReinforceResultPopUp")]
    private static SceneObject Layout()
    {
        WinItemReinforceResultPopup win = new();
        SceneObject made = win.Form(Kit.Horizontal("Levels", SmithyKit.Margin,
            Kit.Title("Old", 48, width: LevelWidth, pivot: Pivot.Right, color: Hue.Second).Into(out win.OldLevelLabel),
            SmithyKit.Arrow(),
            Kit.Title("New", 72, width: LevelWidth, pivot: Pivot.Left).Into(out win.NewLevelLabel)));
        // Not a label of its own but the one in the stat panel, which exists only after Form has
        // run.
        win.MainStatLabel = win.EquipmentStatController.MainStatValue;
        return made;
    }

    [Sample]
    private static void Sample()
    {
        ItemInstance item = ItemSamples.Gear(ItemSubCategory.Armor);
        Create(item, item.ReinforceLevel - 2, item.MainValue - 12);
    }

    private void Init(ItemInstance item, int oldLevel, float oldValue)
    {
        string gain = item.BaseSpec!.MainValueType.GetValueStringForUI(item.MainValue - oldValue), level = Plus(item.ReinforceLevel);
        // Appends to the text that Push has put there, so Init must run after it, and once per
        // window. A value gone from 100 to 112 gets a gain of 12 in blue; a lower one gets no
        // addition.
        if (item.MainValue >= oldValue) MainStatLabel.Text += " " + Blue($"(+{gain})");
        ItemNameLabel.Text = $"{ItemTexts.Name(item)} {Blue(level)}";
        OldLevelLabel.Text = Plus(oldLevel);
        // Blue marks a real rise; an unchanged level stays in the title's own color.
        NewLevelLabel.Text = oldLevel < item.ReinforceLevel ? Blue(level) : level;
    }
}
