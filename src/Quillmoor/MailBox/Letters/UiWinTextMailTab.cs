/*
 * The mail box page for letters, with a button that deletes all unlocked ones at once. Initialize
 * lists the letters by falling ID. Deleting runs in steps: confirm, request, remove locally, fetch
 * the list again, and only then report how many letters are left.
 */
namespace Quillmoor;

public sealed class UiWinTextMailTab : UiWinMailTab
{
    public Label DeleteAllButton;

    public static SceneObject Build()
    {
        UiWinTextMailTab tab = new();
        return tab.Page("Letters", "mailopen", UiWinTextMailBoxItem.Build(),
            tab.BarButton("Delete all", Tone.Coral, tab.OnClickDeleteAllTextMail).Into(out tab.DeleteAllButton));
    }

    public void Initialize() => Show(
        Box.Items.Where(mail => mail.MailBoxType == MailBoxType.TextMail).OrderByDescending(mail => mail.ID),
        CanGo,
        ConstString.UI_MailBox_NoLetters);

    public void OnClickDeleteAllTextMail()
    {
        // The letters are chosen before the question is asked, so the numbers in the question and
        // the IDs sent later agree, even if the list is refreshed in between.
        MailInfoViewOnly[] letters = MailsWhere(CanGo);
        long[] ids = [.. letters.Select(mail => mail.ID)];
        if (ids.Length == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_NoCandidateDeleteTextMailMsg);
        else UiWinSimpleConfirm.CreateB1(
            string.Format(ConstString.UI_DeleteAllTextMailQuestion, ids.Length, letters.Count(mail => !mail.TextMailRead)),
            () => Game.Network.MailBox.Delete(ids, OnDeleted));

        void OnDeleted()
        {
            // Removed here first, so the local list is right even if the fetch that follows fails;
            // in that case SayDeleted is not called.
            Box.MailList.RemoveAll(mail => ids.Contains(mail.ID));
            Box.UpdateNow(SayDeleted);
        }

        void SayDeleted()
        {
            // Counted in the freshly fetched list, so locked letters and newly arrived ones are
            // included. With 5 letters of which 2 are locked, 3 are deleted and 2 are left, which
            // gives the second message.
            int left = Box.MailList.Count(IsLetter);
            UiWinSimpleNotification.CreateA1(left == 0
                ? ConstString.UI_DeleteAllTextMailCompletedMsg
                : string.Format(ConstString.UI_DeleteSomeTextMailCompletedMsg, ids.Length, left));
        }
    }

    private static bool CanGo(MailInfoViewOnly mail) => !mail.IsLocked && IsLetter(mail);

    private static bool IsLetter(MailInfoViewOnly mail) => MailBox.KindOf(mail) == MailBoxType.TextMail;

    protected override void Created() => DeleteAllButton.Text = ConstString.UI_DeleteAllTextMail;
}
