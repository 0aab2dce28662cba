/*
 * One row of the reward list, with a button to collect it and the time left to do so.
 * OnSetItemData ties the row to a mail, and EachFrame keeps the time current by comparing the
 * seconds left with those last shown. A click claims the mail through the mail box and passes the
 * results to MailActionRewardProcessor. Friendship points that have no room are refused before any
 * request.
 */
namespace Quillmoor;

/// <summary>A reward in the mail box, with the time that is left to claim it.</summary>
public sealed class UiWinMailBoxItem : BaseListItem
{
    private const int Margin = 14, Gap = 12, IconSize = 76, MessageHeight = 58, ButtonWidth = 150;
    /// <summary>
    /// RowWidth less 28 for margins, 76 for the icon, 150 for the button and 24 for the two gaps,
    /// so RowWidth - 278.
    /// </summary>
    private const int TextWidth = UiWinMailTab.RowWidth - Margin * 2 - IconSize - ButtonWidth - Gap * 2;
    /// <summary>
    /// Stands for a mail that doesn't expire. Real times are far smaller, so it can't be mistaken
    /// for one.
    /// </summary>
    private const long Unlimited = long.MaxValue;

    public Label MessageText, ExpireTimeText, ActionText;
    public Sprite RewardIcon;
    public Button ActionButton;
    private MailBoxItemData? connectedData;
    /// <summary>
    /// The value behind the present text, including -1 and Unlimited; ShowTime alone sets it.
    /// </summary>
    private long shownSeconds;

    public static SceneObject Build()
    {
        UiWinMailBoxItem row = new();
        SceneObject words = Kit.Vertical("Words", 2, Pivot.Left,
            Kit.Text("Message", 23, width: TextWidth, height: MessageHeight, pivot: Pivot.Left).Into(out row.MessageText),
            Kit.Horizontal("Expiry", 6,
                Kit.Picture("Clock", "hourglass", 22),
                Kit.Text("Time", 19, width: TextWidth / 2, pivot: Pivot.Left).Into(out row.ExpireTimeText)));
        row.MessageText.ReadsMarkup = false;
        return Kit.Card("Gift", UiWinMailTab.RowWidth, UiWinMailTab.RowHeight, Kit.Horizontal("Parts", Gap,
            Kit.Picture("Icon", width: IconSize).Into(out row.RewardIcon),
            words,
            Kit.Button("Collect", ButtonWidth, Tone.Honey, row.OnButtonClicked_RunAction, height: 62)
                .Into(out row.ActionText).Into(out row.ActionButton))).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        connectedData = obj as MailBoxItemData;
        if (connectedData is null)
        {
            DebugPellix.LogError("Failed to convert to UiWinMailBoxItem.Data");
            return;
        }

        RewardIcon.SpriteName = connectedData.RewardIconSpriteName;
        MessageText.Text = connectedData.Message;
        ActionText.Text = connectedData.ActionButtonText;
        // The button only looks off and still takes clicks, so that a click can explain why the
        // points have to wait.
        ActionButton.LooksOff = MailBox.MustWait(connectedData.SourceData);
        ShowTime(SecondsLeft(connectedData));
    }

    public void OnButtonClicked_RunAction()
    {
        if (connectedData is not { } mail) return;
        // Asked again at the click, since the player's points may have changed since the row was
        // filled.
        if (MailBox.MustWait(mail.SourceData))
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_Friendshippoint_Full);
            return;
        }

        MailBox box = Game.PlayerData.MailBox;
        box.RunAction([mail.ID], results =>
        {
            // Without a result the mail is no longer there, and its row has to go.
            if (results.Length == 0) box.UpdateNow(MainUiConnector.Instance.WindowStack.RefreshTop);
            else MailActionRewardProcessor.Process([mail.SourceData], results);
        });
    }

    protected override void EachFrame()
    {
        // The label is set only when the whole second changes, not in every frame. An expired or
        // unlimited mail keeps its value and so costs no further updates.
        if (connectedData is not null && SecondsLeft(connectedData) is var seconds && seconds != shownSeconds) ShowTime(seconds);
    }

    /// <summary>-1 when it has expired.</summary>
    private static long SecondsLeft(MailBoxItemData mail)
    {
        if (mail.ExpireTime == UTCDateTime.MaxValue) return Unlimited;
        TimeSpan left = mail.ExpireTime - TimeManager.Now;
        // Fractions are cut off, so half a second left gives 0, which still counts as claimable;
        // only -1 means expired.
        return left <= TimeSpan.Zero ? -1 : (long)left.TotalSeconds;
    }

    private void ShowTime(long seconds)
    {
        shownSeconds = seconds;
        bool isExpired = seconds < 0;
        // Set both ways, because a row that showed an expired mail may be given a valid one next.
        ActionButton.Owner.Active = !isExpired;
        ExpireTimeText.Color = isExpired ? Hue.Loss : Hue.Second;
        // Unlimited must come before the test for days, which it would pass as well. From one day
        // on only whole days are shown: 90000 seconds give 1, while 86399 go to the duration
        // label.
        ExpireTimeText.Text = seconds switch
        {
            Unlimited => ConstString.UI_UnlimitedMail,
            < 0 => DurationUIProcedure.GetLengthLabel(0),
            >= TimeSpan.SecondsPerDay => string.Format(ConstString.UI_DayTextFormat, seconds / TimeSpan.SecondsPerDay),
            _ => DurationUIProcedure.GetDurationLabel(TimeSpan.FromSeconds(seconds)),
        };
    }
}
