/*
 * Builds the window that shows a single item or hero from the mail, with an empty icon holder that
 * Create fills.
 */
namespace Quillmoor;

public sealed partial class UIWinPopUpGetHeroItemMailBox
{
    [Layout("UI2/Window/MailBox/WinPopUpGetHeroItemMailBox")]
    private static SceneObject Layout()
    {
        // The holder is made here because the layout below attaches it to the icon group and
        // Create needs its Icon.
        UIWinPopUpGetHeroItemMailBox win = new() { IconHolder = new() };
        return Kit.PopUp(win, null,
            Kit.Headline("Message").Into(out win.SubTitleLabel),
            Kit.Showcase("Gift", 190, Kit.Group("Icon").With(win.IconHolder).Scaled(1.3f)),
            Kit.Text("Name", 25, width: Kit.PopUpInside, color: Hue.Plum).Into(out win.NameLabel),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonLabel))).Into(out win.MainTitleLabel);
    }

    /// <summary>
    /// Shows a stack of 12 of the first material found in the item specs.
    /// </summary>
    [Sample]
    private static void Sample()
    {
        ItemGenSpecManager items = Game.ItemGenSpec;
        Create(items.CreateMiscItem(items.GetAllIItemSpecs().First(spec => spec.ItemCategory == ItemCategory.Material), count: 12));
    }
}
