/*
 * Builds and fills the card that the friend rows have in common: portrait, name, level and time
 * since the last login. A derived row calls Card once to lay itself out with its own buttons,
 * which also sets the labels that Init writes to. Init then runs for each account the row is
 * given, and keeps it in AccountInfo for the button handlers.
 */
namespace Quillmoor;

/// <summary>What every row of the friend window shows of a player.</summary>
public abstract class UIFriendItem : BaseListItem
{
    public const int Width = TabPage.Inside, Height = 130, Cell = Height + 6;
    private const int Margin = 14, FaceSize = 104, ButtonWidth = 164, ButtonHeight = 54;

    public UITexture Mascot;
    public Label UserNameLabel, AccountLevelLabel, LastConnectionTime;

    /// <summary>
    /// Null until the first Init, so handlers may read it only after that.
    /// </summary>
    protected AccountEnquiryResult AccountInfo { get; private set; } = null!;

    public override void OnSetItemData(int index, object obj)
    {
        // Other kinds of data are passed over, which lets UIFriendPrepareAcceptItem call this with
        // a PendingRequest.
        if (obj is AccountEnquiryResult account) Init(account);
    }

    public virtual void Init(AccountEnquiryResult account)
    {
        AccountInfo = account;
        Mascot.ShowMascot(account.Mascot);
        UserNameLabel.Text = account.UserName;
        AccountLevelLabel.Text = ShortLevel.Of(account.AccountLevel);

        // Somebody who has just come may be a moment ahead of this machine's clock.
        TimeSpan away = (TimeManager.Now - account.LastLoginTime).Duration();
        // Days counts whole days: 23 hours away gives 0 and the hour format, 25 hours gives 1 and
        // the day format.
        LastConnectionTime.Text = away.Days < 1
            ? string.Format(ConstString.UI_LastConnectTimeHourFormat, DurationUIProcedure.InWords(away, DurationUnit.Hour))
            : string.Format(ConstString.UI_LastConnectTimeDayFormat, DurationUIProcedure.InWords(away, DurationUnit.Day));
    }

    protected static SceneObject RowButton(string name, Tone tone, Action clicked, string icon = "") =>
        Kit.Button(name, ButtonWidth, tone, clicked, icon: icon, height: ButtonHeight);

    /// <summary>The row's card, with its one or two buttons on the right.</summary>
    protected SceneObject Card(string name, params ReadOnlySpan<SceneObject> buttons)
    {
        // What face, buttons and four margins leave over: Width - 104 - 164 - 56, so Width - 324.
        const int textWidth = Width - FaceSize - ButtonWidth - Margin * 4;
        SceneObject player = Kit.Horizontal("Player", Margin,
            Kit.Portrait("Face", FaceSize).Into(out Mascot),
            Kit.Vertical("Texts", 8, Pivot.Left,
                Kit.Title("Name", 28, width: textWidth, pivot: Pivot.Left).Into(out UserNameLabel),
                Kit.Text("Level", 22, width: textWidth, pivot: Pivot.Left, color: Hue.Heading).Into(out AccountLevelLabel),
                Kit.Text("Last seen", 20, width: textWidth, pivot: Pivot.Left, color: Hue.Second).Into(out LastConnectionTime)));
        // Players' names are shown as they are written, not read as markup. The label exists only
        // once the lines above have built it.
        UserNameLabel.ReadsMarkup = false;
        return Kit.Card(name, Width, Height, Kit.Group("Contents",
            player.Against(Pivot.Left, Width, Height, Margin),
            Kit.Vertical("Buttons", 2, buttons).Against(Pivot.Right, Width, Height, Margin))).With(this);
    }
}
