/*
 * Shows a popup with the facts of a consumable or material and its sale price. Create pushes the
 * window, whose controls come from Layout, fills it and only then shows it; OK hides it again.
 */
namespace Quillmoor;

public sealed class UiWinPopUpConsumableDetail : UiWindow
{
    public Label TitleLabel;
    public MiscItemFacts Facts;
    public UiEquipSalePriceHelper EquipSalePriceHelper;

    public static UiWinPopUpConsumableDetail Create(ItemInstance itemInstance)
    {
        UiWinPopUpConsumableDetail window = Push<UiWinPopUpConsumableDetail>();
        window.TitleLabel.Text = ItemTexts.Kind(itemInstance.BaseSpec!);
        // The stack size is left out and the price below is for one piece, so the popup describes
        // the item and not the stack.
        window.Facts.UpdateFrom(itemInstance, forDisplay: true);
        window.EquipSalePriceHelper.UpdateFrom(itemInstance, count: 1);
        window.Show();
        return window;
    }

    public void OnClicked_OK() => Hide();

    [Layout("UI2/Window/ItemDetail/WinPopUpConsumableDetail")]
    private static SceneObject Layout()
    {
        UiWinPopUpConsumableDetail win = new();
        return Kit.PopUp(win, win.OnClicked_OK,
            MiscItemFacts.Build("Item", Kit.PopUpInside).Into(out win.Facts),
            UiEquipSalePriceHelper.Build("Price", Kit.PopUpInside).Into(out win.EquipSalePriceHelper)).Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample() => Create(ItemSamples.Stacks(ItemSubCategory.CombatConsumable)[0]);
}
