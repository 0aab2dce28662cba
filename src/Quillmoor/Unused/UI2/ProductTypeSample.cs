/*
 * Sample window with a button per product type, where pushing one releases the others. Layout
 * builds the buttons and collects their icons, Create sets the title and pushes the weapon button
 * before showing the window, and later taps go through the same Push.
 */
namespace Quillmoor;

/// <summary>A button for each kind of product, of which one is pushed.</summary>
public sealed class ProductTypeSample : UiWindow
{
    public Label TitleLabel;
    public List<UiWinBlacksmithProductTypeIcon> Icons = [];

    [Sample]
    public static void Create()
    {
        ProductTypeSample window = Push<ProductTypeSample>();
        window.TitleLabel.Text = ConstString.Ui_ItemCraftTab;
        // Picks the private overload that takes a type, not the generic Push that opened the
        // window.
        window.Push(ProductType.Weapon);
        window.Show();
    }

    [Layout("Samples/ProductTypes")]
    private static SceneObject Layout()
    {
        // Made before the buttons, since their callbacks and the icon list belong to it.
        ProductTypeSample win = new();
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close, [.. Enum.GetValues<ProductType>().Select(Choice)]).Into(out win.TitleLabel);

        SceneObject Choice(ProductType type)
        {
            SceneObject button = UiWinBlacksmithProductTypeIcon.Build(type, () => win.Push(type), out UiWinBlacksmithProductTypeIcon icon);
            win.Icons.Add(icon);
            return button;
        }
    }

    private void Push(ProductType type)
    {
        // Goes over all icons, which is what releases the one pushed before.
        foreach (UiWinBlacksmithProductTypeIcon icon in Icons) icon.SetPushed(icon.ProductType == type);
    }
}
