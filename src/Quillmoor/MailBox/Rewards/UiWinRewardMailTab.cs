namespace Quillmoor;

public sealed class UiWinRewardMailTab : UiWinMailTab
{
    public Label ReceiveAllLabel;
    public Sprite ReceiveAllSprite;

    public static SceneObject Build()
    {
        UiWinRewardMailTab tab = new();
        return tab.Page("Gifts", "gift", UiWinMailBoxItem.Build(),
            BarButton("Collect all", Tone.Leaf, tab.OnClickReceiveAllGiftItemMail).Into(out tab.ReceiveAllLabel).Into(out tab.ReceiveAllSprite));
    }

    /// <summary>Chests are opened one by one, so that with nothing else there the button for all looks off.</summary>
    public void Initialize()
    {
        Show(Box.Items.Where(mail => mail.MailBoxType is MailBoxType.ItemGachaMailBox or MailBoxType.GiftMailBox), ConstString.UI_MailBox_NoGifts);
        if (!this.Exists()) return;
        if (Box.MailList.Exists(IsGift)) ButtonSpriteProcedure.SetOkButtonSprite(ReceiveAllSprite);
        else ButtonSpriteProcedure.SetDisabledButtonSprite(ReceiveAllSprite);
    }

    public void OnClickReceiveAllGiftItemMail()
    {
        MailInfoViewOnly[] gifts = MailsWhere(IsGift);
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

    private static bool IsGift(MailInfoViewOnly mail) => MailBox.KindOf(mail) == MailBoxType.GiftMailBox;
}
