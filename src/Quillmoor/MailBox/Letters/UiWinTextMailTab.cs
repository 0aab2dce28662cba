namespace Quillmoor;

public sealed class UiWinTextMailTab : UiWinMailTab
{
    public Label DeleteAllButton;

    public static SceneObject Build()
    {
        UiWinTextMailTab tab = new();
        return tab.Page("Letters", "mailopen", UiWinTextMailBoxItem.Build(),
            BarButton("Delete all", Tone.Coral, tab.OnClickDeleteAllTextMail).Into(out tab.DeleteAllButton));
    }

    public void Initialize() =>
        Show(Box.Items.Where(mail => mail.MailBoxType == MailBoxType.TextMail).OrderByDescending(mail => mail.ID), ConstString.UI_MailBox_NoLetters);

    public void OnClickDeleteAllTextMail()
    {
        long[] ids = [.. MailsWhere(mail => !mail.IsLocked && MailBox.KindOf(mail) == MailBoxType.TextMail).Select(mail => mail.ID)];
        if (ids.Length == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_NoCandidateDeleteTextMailMsg);
        else GameInstance.Instance.Network.MailBox.Delete(ids, OnDeleted);

        void OnDeleted()
        {
            Box.MailList.RemoveAll(mail => ids.Contains(mail.ID));
            Box.UpdateNow(SayDeleted);
        }

        static void SayDeleted() => UiWinSimpleNotification.CreateA1(ConstString.UI_DeleteAllTextMailCompletedMsg);
    }

    protected override void Created() => DeleteAllButton.Text = ConstString.UI_DeleteAllTextMail;
}
