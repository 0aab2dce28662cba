/*
 * Announces a crafted piece by name in a popup built on the shared result window. Create pushes
 * the window with the item, sets its line of text, may offer sharing, and shows it last.
 */
namespace Quillmoor;

public sealed class WinItemCraftResultPopup : WinItemResultPopup
{
    public static WinItemCraftResultPopup Create(ItemInstance item)
    {
        WinItemCraftResultPopup window = Push<WinItemCraftResultPopup>(item);
        window.ItemNameLabel.Text = $"{SmithyProcedure.Blue(ItemTexts.Name(item))} {ConstString.UI_Acquired}";
        // Sharing is offered from Grade5 upwards, with Grade5 included.
        if (item.ItemRarity >= Rarity.Grade5) window.OfferSharing(FacebookShareType.ItemCraftOverGrade5);
        window.Show();
        return window;
    }

    [Layout("UI2/Window/Blacksmith/WinCraftResultPopUp")]
    private static SceneObject Layout()
    {
        WinItemCraftResultPopup win = new();
        SceneObject product = UiWinPopUpItemDetailIconHolder.Build("Product", ShowcaseHeight - 10).Into(out UiWinPopUpItemDetailIconHolder icon);
        return win.Form(product, icon);
    }

    [Sample]
    private static void Sample() => Create(ItemSamples.Gear(ItemSubCategory.Weapon));
}
