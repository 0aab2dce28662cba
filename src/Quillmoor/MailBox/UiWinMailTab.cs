namespace Quillmoor;

/// <summary>A page of the mail box: a list of mails, and a button that deals with all of them.</summary>
public abstract class UiWinMailTab : SceneComponent
{
    public const int Width = Kit.SheetWidth, RowWidth = 594, RowHeight = 108;

    private const int ListWidth = 604, ListHeight = 836, BarY = -478, RowGap = 8, ButtonWidth = 340;

    public AdvenceListContent MailListContents;
    public Label EmptyLabel;
    public SceneObject EmptyNotice;
    public Button AllButton;

    protected static MailBox Box => Game.PlayerData.MailBox;

    /// <param name="button">Stands in the bar below the list.</param>
    protected SceneObject Page(string name, string emptyPicture, SceneObject row, SceneObject button) => Kit.Page(name,
        Kit.Rows("Mails", ListWidth, ListHeight, RowHeight + RowGap, row).WithRoomForBar().Into(out MailListContents),
        Kit.Vertical("Empty", 20, Kit.Picture("Picture", emptyPicture, 150), Kit.Text("Label", 25, width: RowWidth, color: Hue.Second))
            .Into(out EmptyLabel).Taken(out EmptyNotice).Hidden(),
        Kit.ButtonBar("Bar", Width, button).At(0, BarY)).With(this);

    protected SceneObject BarButton(string name, Tone tone, Action clicked) => Kit.Button(name, ButtonWidth, tone, clicked).Into(out AllButton);

    /// <param name="isForAll">What the button below deals with.</param>
    protected void Show(IEnumerable<MailBoxItemData> mails, Func<MailInfoViewOnly, bool> isForAll, string whenEmpty)
    {
        MenuPanel.Instance?.InnMenuController.UpdateNewMailIcon();
        if (!this.Exists()) return;
        List<object> rows = [.. mails];
        EmptyLabel.Text = whenEmpty;
        EmptyNotice.Active = rows.Count == 0;
        AllButton.LooksOff = !Box.MailList.Any(isForAll);
        MailListContents.SetData(rows, resetScroll: false);
    }

    /// <summary>No more than one request may name.</summary>
    protected static MailInfoViewOnly[] MailsWhere(Func<MailInfoViewOnly, bool> fits) =>
        [.. Box.MailList.Where(fits).Take(SharedConstants.LongestListInRequest)];
}
