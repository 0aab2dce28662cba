/*
 * Shows what a reclassification has brought: the mark of the item's grade in the showcase, its
 * name with the news and, for Grade6, an offer to share. Create has the base class push the window
 * and fill the common parts, then sets the mark and the name, and shows the window last. Layout
 * hands the mark's sprite to the field that Create writes to.
 */
namespace Quillmoor;

public sealed class WinItemReclassifyResultPopup : WinItemResultPopup
{
    private const int MarkSize = 96, WideMark = 130;

    public Sprite InnerGradeMark;

    public static WinItemReclassifyResultPopup Create(ItemInstance item)
    {
        bool isBest = item.InnerGrade == ItemInnerGrade.Grade6;
        WinItemReclassifyResultPopup window = Push<WinItemReclassifyResultPopup>(item);
        window.InnerGradeMark.SpriteName = EquipmentInnerGradeSpriteNameProcedure.GetInnerGradeSpriteName(item.InnerGrade);
        window.InnerGradeMark.Width = isBest ? WideMark : MarkSize;
        window.ItemNameLabel.Text = $"{SmithyProcedure.Blue(ItemTexts.Name(item))} {ConstString.UI_Reclassify}";
        // Form builds the sharing button hidden, so a lower grade needs no step of its own here.
        if (isBest) window.OfferSharing(FacebookShareType.ItemCraftSRQuality);
        window.Show();
        return window;
    }

    [Layout("UI2/Window/Blacksmith/Reclassify/WinReclassifyResultPopUp")]
    private static SceneObject Layout()
    {
        WinItemReclassifyResultPopup win = new();
        return win.Form(Kit.Picture("Grade", width: MarkSize).Into(out win.InnerGradeMark));
    }

    [Sample]
    private static void Sample()
    {
        ItemInstance item = ItemSamples.Gear(ItemSubCategory.Weapon);
        item.InnerGrade = ItemInnerGrade.Grade6;
        Create(item);
    }
}
