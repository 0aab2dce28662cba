/*
 * One row of the letter list, with buttons to read and to delete the letter. Build makes the row
 * and its controls once, and OnSetItemData then ties it to a mail, which the click handlers read
 * from connectedData. Reading asks the server first and opens the letter when the answer comes.
 * Deleting refuses a locked letter, asks for confirmation and then takes the mail from the local
 * list and sends the request.
 */
namespace Quillmoor;

/// <summary>A letter in the mail box.</summary>
public sealed class UiWinTextMailBoxItem : BaseListItem
{
    private const int Margin = 10, Gap = 8, IconSize = 64, LockSize = 34, TextHeight = 92, ButtonWidth = 112, ButtonHeight = 62;
    /// <summary>
    /// What the other parts leave over: 20 for margins, 64 for the icon, 224 for two buttons and 24
    /// for the three gaps between four parts, so RowWidth - 332. A further part needs its width and
    /// one more gap taken off here.
    /// </summary>
    private const int TextWidth = UiWinMailTab.RowWidth - Margin * 2 - IconSize - ButtonWidth * 2 - Gap * 3;

    public Sprite SpriteIcon;
    public SceneObject LockIcon;
    public Label TextLabel, ActionButtonLabel, DeleteButtonLabel;
    private MailBoxItemData? connectedData;

    private static MailBox Box => Game.PlayerData.MailBox;

    public static SceneObject Build()
    {
        UiWinTextMailBoxItem row = new();
        SceneObject parts = Kit.Horizontal("Parts", Gap,
            Kit.Picture("Icon", width: IconSize).Into(out row.SpriteIcon)
                .With(Kit.Picture("Lock", "lock", LockSize).Against(Pivot.BottomRight, IconSize, IconSize, -6).Taken(out row.LockIcon)),
            Kit.Text("Words", 22, width: TextWidth, height: TextHeight, pivot: Pivot.Left).Into(out row.TextLabel),
            Kit.Button("Read", ButtonWidth, Tone.Sky, row.OnButtonClicked_RunAction, height: ButtonHeight).Into(out row.ActionButtonLabel),
            Kit.Button("Delete", ButtonWidth, Tone.Wood, row.OnButtonClicked_Delete, height: ButtonHeight).Into(out row.DeleteButtonLabel));
        // The title and the name in this label are written by players, so their text is shown as
        // it stands and not read as markup.
        row.TextLabel.ReadsMarkup = false;
        return Kit.Card("Letter", UiWinMailTab.RowWidth, UiWinMailTab.RowHeight, parts).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        connectedData = obj as MailBoxItemData;
        // Fails only when the object is of another type or null. The row then keeps its old texts,
        // but its buttons do nothing, since connectedData is null.
        if (connectedData is not { SourceData: var mail })
        {
            DebugPellix.LogError("Failed to convert to UiWinTextMailBoxItem.Data");
            return;
        }

        TextLabel.Text = string.Format(
            ConstString.UI_TextMailBoxItemFormat, MailActionTextMailProcessor.TitleOf(mail), ReadingOrder.Isolate(connectedData.SenderName));
        ActionButtonLabel.Text = ConstString.UI_TextMailShowButton;
        DeleteButtonLabel.Text = ConstString.UI_TextMailDeleteButton;
        SpriteIcon.SpriteName = mail.TextMailRead ? "ui_btn_main_32" : "ui_btn_main_14";
        LockIcon.Active = mail.IsLocked;
    }

    public void OnButtonClicked_RunAction()
    {
        if (connectedData is not { SourceData: var mail }) return;
        // The callback holds this mail and not connectedData, because the row may have been given
        // another mail by the time the answer comes. The mail box entry is marked as read before
        // the letter opens.
        Box.RunAction([mail.ID], _ =>
        {
            Box.OpenTextMail(mail.ID);
            MailActionTextMailProcessor.Process(mail);
        });
    }

    public void OnButtonClicked_Delete()
    {
        if (connectedData is not { SourceData: var mail }) return;
        // A locked letter is stopped here, before any question or request.
        if (mail.IsLocked) UiWinSimpleNotification.CreateA1(ConstString.UI_CannotDeleteLockedTextMail);
        else UiWinSimpleConfirm.CreateB1(ConstString.UI_TextMailDeleteConfirmMsg, () => Delete(mail.ID));
    }

    private static void Delete(long mailID)
    {
        // The list changes and the top window is refreshed without waiting for the server; only
        // the notice waits for its answer.
        Box.MailList.RemoveAll(mail => mail.ID == mailID);
        Game.Network.MailBox.Delete([mailID], () => UiWinSimpleNotification.CreateA1(ConstString.UI_DeleteTextMailCompletedMsg));
        MainUiConnector.Instance.WindowStack.RefreshTop();
    }
}
