namespace Quillmoor;

public sealed class WinItemCraftResultPopup : WinItemResultPopup
{
    private const string Template = UiWindowStack.WinPrefabPath_PopUpEquipCraftResult;

    public UiWinPopUpItemDetailIconHolder Product;

    public static WinItemCraftResultPopup Create(ItemInstance item)
    {
        WinItemCraftResultPopup window = Push<WinItemCraftResultPopup>(Template, item);
        window.Product.UpdateFrom(item, forDisplay: false);
        window.ItemNameLabel.Text = $"{SmithyProcedure.Blue(ItemTexts.Name(item))} {ConstString.UI_Acquired}";
        if (item.ItemRarity >= Rarity.Grade5) window.OfferSharing(FacebookShareType.ItemCraftOverGrade5);
        window.Show();
        return window;
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        WinItemCraftResultPopup win = new();
        return win.Form(UiWinPopUpItemDetailIconHolder.Build("Product", ShowcaseHeight - 10).Into(out win.Product));
    }

    [Sample]
    private static void Sample() => Create(ItemSamples.Gear(ItemSubCategory.Weapon));
}
