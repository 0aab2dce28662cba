/*
 * Builds the controls of the letter-writing window and binds them to its fields and click
 * handlers; the texts come later, from Create.
 */
namespace Quillmoor;

public sealed partial class UiWinPopUpSendTextMail
{
    private const int PaperHeight = 340;

    [Layout("UI2/Window/MailBox/WinPopUpSendTextMail")]
    private static SceneObject Layout()
    {
        // The window object has to exist first, since the out arguments write straight into its
        // fields and the buttons take its methods.
        UiWinPopUpSendTextMail win = new();
        return Kit.PopUp(win, null,
            Kit.Box("Address", Kit.PopUpInside, LetterAddress.Height,
                LetterAddress.Build(out win.ReceiverLabel, out win.ReceiverNameLabel).Against(Pivot.Left, Kit.PopUpInside, LetterAddress.Height)),
            Kit.Field("Subject", Kit.PopUpInside, TextRule.LetterTitle).Into(out win.MailTitle),
            Kit.TextArea("Body", Kit.PopUpInside, PaperHeight, TextRule.LetterMessage).Into(out win.Message),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnClicked_CancelButton).Into(out win.CancelButtonLabel),
                Kit.Answer("Send", Tone.Leaf, win.OnClicked_SendButton).Into(out win.ConfirmButtonLabel))).Into(out win.TitleLabel);
    }

    /// <summary>
    /// With no name and entireGuild set, the receiver line reads UI_AllGuildMember.
    /// </summary>
    [Sample]
    private static void Sample() => Create(receiverName: null, entireGuild: true);
}
