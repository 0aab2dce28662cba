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

    /// <summary>What has to wait stands below all that can be taken.</summary>
    public void Initialize() => Show(
        Box.Items.Where(mail => MailBox.IsReward(mail.SourceData)).OrderBy(mail => MailBox.MustWait(mail.SourceData)),
        IsGift,
        ConstString.UI_MailBox_NoGifts);

    public void OnClickReceiveAllGiftItemMail()
    {
        MailInfoViewOnly[] gifts = MailsWhere(mail => IsGift(mail) && !MailBox.MustWait(mail)), greetings = MailsWhere(MailBox.MustWait);
        if (gifts.Length > 0) Collect(gifts);
        else if (greetings.Length == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_MailBox_NoMail);
        else UiWinSimpleConfirm.CreateB1(
            string.Format(ConstString.UI_MailBox_LetGreetingsGoQuestion, greetings.Length), () => LetGo([.. greetings.Select(mail => mail.ID)]));
    }

    protected override void Created() => ReceiveAllLabel.Text = ConstString.UI_ReceiveAll;

    private static bool IsGift(MailInfoViewOnly mail) => MailBox.KindOf(mail) == MailBoxType.GiftMailBox;

    private static void Collect(MailInfoViewOnly[] gifts) => Box.RunAction([.. gifts.Select(mail => mail.ID)], results =>
    {
        if (results.Length == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_MailBox_NoMail);
        else MailActionRewardProcessor.Process(gifts, results);
    });

    private static void LetGo(long[] greetings) => GameInstance.Instance.Network.MailBox.Delete(greetings, () => Box.UpdateNow());
}
