/*
 * Builds the window in which a received letter is read: the sender's line with a padlock button,
 * the paper with subject and scrolling body, and the answers Close and Reply. Layout creates the
 * window object first, so that the parts can be stored in its fields and the buttons bound to its
 * handlers. The texts of the letter are filled in elsewhere, through Create, which the sample
 * calls too.
 */
namespace Quillmoor;

public sealed partial class UiWinPopUpReceiveTextMail
{
    private const int PaperHeight = 420, SubjectHeight = 64, Margin = 18, LockSize = 62, Inside = Kit.PopUpInside - Margin * 2;

    [Layout("UI2/Window/MailBox/WinPopUpReceiveTextMail")]
    private static SceneObject Layout()
    {
        UiWinPopUpReceiveTextMail win = new();
        SceneObject padlock = Kit.RoundButton("Lock", Tone.Honey, "lock", win.OnClicked_Lock, size: LockSize);
        // The lock's sprite is the button's child named Face, so this depends on the name that
        // RoundButton gives it.
        padlock.Child("Face")!.Into(out win.LockSprite);
        // The body gets the height that the subject and three margins leave of the paper: 420 - 64
        // - 18 * 3 = 302.
        SceneObject made = Kit.PopUp(win, null,
            Kit.Box("Address", Kit.PopUpInside, LockSize,
                LetterAddress.Build(out win.SenderLabel, out win.SenderNameLabel).Against(Pivot.Left, Kit.PopUpInside, LockSize),
                padlock.Against(Pivot.Right, Kit.PopUpInside, LockSize)),
            Kit.Card("Paper", Kit.PopUpInside, PaperHeight, Kit.Vertical("Letter", 8, Pivot.Left,
                Kit.Text("Subject", 27, width: Inside, height: SubjectHeight, pivot: Pivot.Left, color: Hue.Heading).Into(out win.MailTitleLabl),
                Kit.Picture("Rule", "white", Inside, 2, Hue.Wood),
                UiScrollTextBox.Build("Body", Inside - Margin, PaperHeight - SubjectHeight - Margin * 3).Into(out win.MailBody))),
            Kit.Answers(
                Kit.Answer("Close", Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CloseButtonLabel),
                Kit.Answer("Reply", Tone.Sky, win.OnClicked_Reply).Into(out win.ReplyButtonLabel))).Into(out win.TitleLabel);
        // Subject and body are the sender's words, so markup in them is shown as plain characters.
        // LetterAddress does the same for the name.
        win.MailTitleLabl.ReadsMarkup = win.MailBody.Text.ReadsMarkup = false;
        return made;
    }

    [Sample]
    private static void Sample() => Create(new()
    {
        SenderName = "Wolfgangamadeus",
        Parameters = new()
        {
            [SharedConstants.MailParameter_Title] = "About that dragon in your cellar",
            [SharedConstants.MailParameter_Message] = "Dear neighbour,\n\nit has eaten my washing again. Do come over for tea, and bring a ladder.",
        },
    });
}
