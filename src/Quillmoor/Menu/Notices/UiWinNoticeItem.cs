/*
 * Builds and fills one button of the notice board. Build lays out the parts and ties them to a new
 * row, and OnSetItemData later fills that row from its Data, or leaves only the background if
 * there is no notice. The button holds no selection of its own: a click goes to the board, and
 * ShowSelection asks the board which look to wear. ShowTime stores the end of the event, from
 * which EachFrame keeps the remaining time up to date.
 */
namespace Quillmoor;

/// <summary>A button in the column of the notice board.</summary>
public sealed class UiWinNoticeItem : BaseListItem
{
    public const int Width = 184, Height = 142, Cell = Height + 6;

    private const string SelectedBGSpriteName = "ui_img_notice_button1", DeselectedBGSpriteName = "ui_img_notice_button2";
    private const string SelectedDecoSpriteName = "ui_img_notice_button1_deco", DeselectedDecoSpriteName = "ui_img_notice_button2_deco";
    /// <summary>
    /// From the top, the picture takes 9 to 61 and the name 64 to 90; the time takes the 40 above
    /// the lower margin, 93 to 133. Changing one height means checking this sum against Height.
    /// </summary>
    private const int PictureHeight = 52, NameHeight = 26, TimeHeight = 40, Margin = 9;

    public Sprite TitleSprite, BackgroundSprite, BackgroundDecoSprite;
    public UITexture EventBackgroundTexture;
    public SceneObject EventNameArea, RemainTimeArea;
    public Label EventNameLabel, RemainTimeLabel;

    private readonly SecondHand secondHand = new();
    private Data? connectedData;
    private UTCDateTime end;

    public static SceneObject Build()
    {
        const int inside = Width - Margin * 2, emblem = 28, nameWidth = inside - 12;
        // The row comes first because the calls below write the parts they make into its fields.
        // The name is given no place here: ShowTime does that, once its height is known.
        UiWinNoticeItem row = new() { EventBackgroundTexture = new() { Width = inside, Height = PictureHeight } };
        return Kit.Picture("Notice", DeselectedBGSpriteName, Width, Height).Into(out row.BackgroundSprite)
            .With(row).With(new Button { Clicked = row.OnClicked }).With(
                Kit.Picture("Ring", DeselectedDecoSpriteName, Width, Height).Into(out row.BackgroundDecoSprite),
                new SceneObject("Picture") { row.EventBackgroundTexture }.Against(Pivot.Top, Width, Height, Margin),
                Kit.Picture("Emblem", width: emblem).Against(Pivot.TopLeft, Width, Height).Into(out row.TitleSprite),
                Kit.Text("Name", 21, width: nameWidth, height: NameHeight).Into(out row.EventNameLabel).Taken(out row.EventNameArea),
                Kit.Text("Time", 17, width: inside, height: TimeHeight, color: Hue.Plum).Against(Pivot.Bottom, Width, Height, Margin)
                    .Into(out row.RemainTimeLabel).Taken(out row.RemainTimeArea));
    }

    public override void OnSetItemData(int index, object obj)
    {
        connectedData = obj as Data;
        // Wrong data is logged but does not end the method: it goes on as an empty button, so
        // nothing of an earlier notice stays visible.
        if (connectedData is null) LoggerQM.Error("Failed to convert to UiWinNoticeItem.Data");

        NoticeSpec? notice = connectedData?.Spec;
        // Must run before the early return, or a recycled button that turns empty could keep the
        // selected look.
        ShowSelection();
        // The time area is switched on only for the moment; ShowTime decides whether it stays.
        TitleSprite.Owner.Active = EventBackgroundTexture.Owner.Active = EventNameArea.Active = RemainTimeArea.Active = notice is not null;
        if (notice is null) return;

        Owner.Name = notice.UiTitleNameID;
        TitleSprite.SpriteName = notice.TitleSpriteName;
        Game.TextureResourceManager.SetTexture(EventBackgroundTexture, notice.DecoTextureName);
        ShowTime(CommonCalculator.EventEndTime(Game.EventInfo, notice.EventType));
        EventNameLabel.Text = NoticeProcedure.TitleOf(notice);
    }

    /// <summary>
    /// An empty button, or one not filled yet, gives -1.
    /// </summary>
    public int GetSpecIndex() => connectedData?.Spec?.UniqueID ?? -1;

    public void OnClicked()
    {
        if (connectedData is { Spec: { } notice }) connectedData.Board.Select(notice);
    }

    /// <summary>Buttons are recycled, so the board knows which notice is chosen.</summary>
    public void ShowSelection()
    {
        bool isSelected = connectedData is { Spec: { } notice } && connectedData.Board.IsSelected(notice);
        BackgroundSprite.SpriteName = isSelected ? SelectedBGSpriteName : DeselectedBGSpriteName;
        BackgroundDecoSprite.SpriteName = isSelected ? SelectedDecoSpriteName : DeselectedDecoSpriteName;
    }

    protected override void EachFrame()
    {
        // The area is asked first, so a button without an end does no work here.
        if (RemainTimeArea.Active && secondHand.Moves()) WriteTime();
    }

    /// <summary>A notice without an end leaves that room to its name.</summary>
    private void ShowTime(UTCDateTime eventEnd)
    {
        end = eventEnd;
        // Both extremes of the date stand for no end.
        RemainTimeArea.Active = end != UTCDateTime.MinValue && end != UTCDateTime.MaxValue;
        // The name is 26 high above a time and 66 without one.
        EventNameLabel.Height = RemainTimeArea.Active ? NameHeight : NameHeight + TimeHeight;
        // Placed anew at each filling, after the height is set, because a recycled button may have
        // had the other height. The offset is 9 + 52 + 3 = 64.
        EventNameArea.Against(Pivot.Top, Width, Height, Margin + PictureHeight + 3);
        if (RemainTimeArea.Active) WriteTime();
    }

    /// <summary>
    /// The end is shown in the player's local time, but the time left is taken from the unconverted
    /// end, as Now is UTC too; a converted one would be off by the time zone.
    /// </summary>
    private void WriteTime() =>
        RemainTimeLabel.Text = string.Format(ConstString.UI_EventDurationFormat, DurationUIProcedure.GetMomentLabel(end.ToLocalTime()))
            + "\n" + string.Format(ConstString.UI_EventLeftTime, DurationUIProcedure.InWords(end - TimeManager.Now, DurationUnit.Hour));

    /// <param name="Spec">Null for an empty button that fills the column.</param>
    public sealed record Data(NoticeSpec? Spec, UiWinNotice Board);
}
