/*
 * The mail box page for rewards, with a button that collects all gifts in one request. The page
 * lists both kinds of reward, but the button takes only mails of the gift kind; ItemGachaMailBox
 * mails are claimed from their own rows.
 */
namespace Quillmoor;

public sealed class UiWinRewardMailTab : UiWinMailTab
{
    public Label ReceiveAllLabel;

    public static SceneObject Build()
    {
        UiWinRewardMailTab tab = new();
        return tab.Page("Gifts", "gift", UiWinMailBoxItem.Build(),
            tab.BarButton("Collect all", Tone.Leaf, tab.OnClickReceiveAllGiftItemMail).Into(out tab.ReceiveAllLabel));
    }

    public void Initialize() => Show(Box.Items.Where(mail => MailBox.IsReward(mail.SourceData)), IsGift, ConstString.UI_MailBox_NoGifts);

    public void OnClickReceiveAllGiftItemMail()
    {
        MailInfoViewOnly[] gifts = MailsWhere(IsGift);
        if (gifts.Length == 0)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_MailBox_NoMail);
            return;
        }

        // The same array gives the IDs and goes on to Process, which looks up mails in it by ID.
        // An empty result means that nothing was claimed, so the player gets the same notice as
        // with no gifts.
        Box.RunAction([.. gifts.Select(mail => mail.ID)], results =>
        {
            if (results.Length == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_MailBox_NoMail);
            else MailActionRewardProcessor.Process(gifts, results);
        });
    }

    protected override void Created() => ReceiveAllLabel.Text = ConstString.UI_ReceiveAll;

    private static bool IsGift(MailInfoViewOnly mail) => MailBox.KindOf(mail) == MailBoxType.GiftMailBox;
}
