namespace Quillmoor;

public sealed class UiWinRewardMailTab : UiWinMailTab
{
    public Label ReceiveAllLabel;

    public static SceneObject Build()
    {
        UiWinRewardMailTab tab = new();
        return tab.Page("Gifts", "gift", UiWinMailBoxItem.Build(),
            BarButton("Collect all", Tone.Leaf, tab.OnClickReceiveAllGiftItemMail).Into(out tab.ReceiveAllLabel));
    }

    public void Initialize() => Show(
        Box.Items.Where(mail => mail.MailBoxType is MailBoxType.ItemGachaMailBox or MailBoxType.GiftMailBox), ConstString.UI_MailBox_NoGifts);

    public void OnClickReceiveAllGiftItemMail()
    {
        MailInfoViewOnly[] gifts = MailsWhere(mail => MailBox.KindOf(mail) == MailBoxType.GiftMailBox);
        if (gifts.Length == 0)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_MailBox_NoMail);
            return;
        }

        Box.RunAction([.. gifts.Select(mail => mail.ID)], results =>
        {
            if (results.Length == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_MailBox_NoMail);
            else MailActionRewardProcessor.Process(gifts, results);
        });
    }

    protected override void Created() => ReceiveAllLabel.Text = ConstString.UI_ReceiveAll;
}
