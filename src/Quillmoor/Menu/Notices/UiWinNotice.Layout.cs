/*
 * Builds the notice window's tree of scene objects and fills the window's fields through out
 * parameters, so that the window can change those parts later. The board holds the column of
 * buttons at its lower left and two pages that lie over each other, each with its own banner; the
 * event page starts hidden and Select swaps them. Positions are fixed while building, except on
 * the picture page, where ArrangeLetter sets them anew for each notice because they depend on the
 * height of its text. The samples open the window with chosen contents.
 */
namespace Quillmoor;

public sealed partial class UiWinNotice
{
    /// <summary>
    /// Inside adds up the column, the page and two scroll bars. The banner's height follows from it
    /// and PageHeight from that, so a change to one width also changes how much text and how many
    /// rows fit.
    /// </summary>
    private const int Height = 1010, BoardHeight = 820, PageWidth = 392, Inside = UiWinNoticeItem.Width + PageWidth + Kit.ScrollBarWidth * 2;
    /// <summary>
    /// Whole numbers: the multiplication has to come first, since 200 / 640 alone is 0. Were Inside
    /// 800, the banner would be 250 high and PageHeight 820 - 250 - 8 = 562.
    /// </summary>
    private const int BannerHeight = Inside * 200 / 640, Gap = 8, PageHeight = BoardHeight - BannerHeight - Gap;
    private const int TextWidth = PageWidth - 48, MostTextHeight = 390, EmblemSize = 280, PeriodSize = 21, PeriodHeight = 30;

    [Sample]
    private static void Sample() => Create();

    /// <summary>
    /// Picks from the whole table and not from the window's Notices, so the page shows even if the
    /// notice does not hang on the board now.
    /// </summary>
    [Sample(Variant = "Goals")]
    private static void Goals() =>
        Create()!.Select(Game.NoticeSpecManager.SpecList.First(notice => notice.UniqueID == ClientConstants.GrowthPackageNoticeUniqueIndex));

    [Sample(Variant = "Exchanges")]
    private static void Exchanges()
    {
        UiWinNotice window = Create()!;
        window.Select(Game.NoticeSpecManager.SpecList.First(notice => notice.CollaborationType == CollaborationType.Summer));
        List<CollectEventSpec> exchanges = Game.CollectEventSpecManager.GetAllEventList(CollaborationType.Summer);
        // Select has filled the list for the collaboration that runs now, which may be another or
        // none. The summer rows therefore have to replace it afterwards.
        window.EventList.SetData([.. exchanges.Select(exchange => new UiWinNoticeEventItem.Data(RewardSpec: null, exchange))], resetScroll: true);
    }

    [Layout("UI2/Window/Notice/WinNotice")]
    private static SceneObject Layout()
    {
        UiWinNotice win = new();
        SceneObject notices = Kit.Rows("Notices", UiWinNoticeItem.Width, PageHeight, UiWinNoticeItem.Cell, UiWinNoticeItem.Build())
            .Into(out win.NoticeList);
        // The column and both pages share one box of the board's full size and are set against its
        // edges, so hiding a page moves nothing else.
        SceneObject parts = Kit.Vertical("Parts", Gap * 2,
            Kit.Box("Board", Inside, BoardHeight,
                Kit.Box("Column", UiWinNoticeItem.Width, PageHeight, notices).Against(Pivot.BottomLeft, Inside, BoardHeight),
                PicturePage(win),
                EventPage(win)),
            Kit.Horizontal("Foot", Gap * 2,
                SkipBox(win),
                Kit.Button("OK", 260, Tone.Leaf, win.OnConfirmClicked).Into(out win.ConfirmLabel)));
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnButtonClicked_Base_Close, parts.At(0, -22)).Into(out win.TitleLabel);
    }

    private static SceneObject SkipBox(UiWinNotice win)
    {
        // The whole strip is the button, so a click on the words counts too. The tick is a child
        // of its box, which stays visible when the tick is hidden. The label gets 310 - 40 - 32 =
        // 238.
        const int width = 310, height = 62, mark = 40;
        return Kit.Picture("Skip", "row-even", width, height).With(new Button { Clicked = win.OnCheckBoxClicked }).With(Kit.Horizontal("Parts", Gap,
            Kit.Picture("Box", "slot-empty", mark).With(Kit.Picture("Mark", "tick", mark, color: Hue.Leaf).Taken(out win.CheckIcon)),
            Kit.Text("Label", 24, width: width - mark - Gap * 4, pivot: Pivot.Left).Into(out win.SkipTodayLabel)));
    }

    private static SceneObject PicturePage(UiWinNotice win)
    {
        // 280 * 3 / 5 = 168, so the turning rays stand out around the picture.
        const int emblem = EmblemSize * 3 / 5;
        SceneObject shine = Kit.Picture("Rays", "rays", EmblemSize, color: Hue.Honey).Into(out Sprite turning)
            .With(new UiSpriteAutoRotator { TargetSprite = turning, SecondsInRotation = 24 });
        // The area taken is the page with its banner, so switching NoticeTextureArea off hides
        // both.
        return Page("Picture page", Banner(out win.NoticeTexture),
            Kit.Card("Letter", PageWidth + Kit.ScrollBarWidth, PageHeight,
                Kit.Box("Emblem", EmblemSize, EmblemSize, shine, Kit.Picture("Picture", width: emblem).Into(out win.NoticeEmblem)),
                Kit.Title("Heading", 31, width: TextWidth, color: Hue.Heading).Into(out win.NoticeHeading),
                Kit.Text("Period", PeriodSize, width: TextWidth, color: Hue.Second).Into(out win.NoticePeriod),
                Kit.Text("Text", 25, width: TextWidth, height: MostTextHeight).Into(out win.NoticeText))
                .Against(Pivot.BottomRight, Inside, BoardHeight))
            .Taken(out win.NoticeTextureArea);
    }

    /// <summary>The picture is as wide as the board; what it is about stands below it, beside the column.</summary>
    private static SceneObject Page(string name, SceneObject banner, SceneObject contents) =>
        Kit.Box(name, Inside, BoardHeight, banner.Against(Pivot.Top, Inside, BoardHeight), contents);

    /// <summary>The emblem takes what the text leaves.</summary>
    private void ArrangeLetter()
    {
        // Needs the heading, period and text of the notice to be set already, because it measures
        // them.
        const int margin = 20, title = 40;
        // 70 with a period and 40 without, so a missing period leaves no hole.
        int heading = NoticePeriod.Text.Length > 0 ? title + PeriodHeight : title;
        float text = MathF.Min(NoticeText.TextSize.Y, MostTextHeight);
        // The emblem shrinks first, then the rest becomes air in 3.5 shares: one above the emblem,
        // one below it, half a share between heading and text, and one at the bottom. With a
        // PageHeight of 562, a heading of 70 and a text of 100, the emblem could have 312 but
        // stops at 280, and the air is 112 / 3.5 = 32. A text of 200 leaves the emblem 212.
        float emblem = MathF.Min(EmblemSize, PageHeight - margin * 4 - heading - text), air = (PageHeight - emblem - heading - text) / 3.5f;
        // Heights count upwards from the middle of the page, so each part below is placed by
        // subtracting from this top edge.
        float top = PageHeight / 2f - air;
        // The parent is the box that holds rays and picture, so both scale and move together.
        SceneObject picture = NoticeEmblem.Owner.Parent!;
        picture.LocalScale = new(emblem / EmblemSize);
        picture.At(0, top - emblem / 2);
        NoticeHeading.Owner.At(0, top - emblem - air - title / 2f);
        NoticePeriod.Owner.At(0, top - emblem - air - title - PeriodHeight / 2f);
        NoticeText.Owner.At(0, top - emblem - air * 1.5f - heading - text / 2);
    }

    private static SceneObject EventPage(UiWinNotice win)
    {
        // The list gets what detail, period and gap leave: with a PageHeight of 562 that is 562 -
        // 30 - 112 - 8 = 412.
        const int detailHeight = 112, ownedWidth = 112, ownedHeight = 40, listHeight = PageHeight - PeriodHeight - detailHeight - Gap;
        // The tallies are built in order of place, and each adds itself to the window's two lists.
        // ShowOwned relies on that order.
        SceneObject owned = Kit.Horizontal("Owned", Gap, [.. Enumerable.Range(0, UiWinNoticeEventItem.MostMaterials).Select(Owned)]);
        // This tally lies on the same spot as those of the items. They don't collide, since
        // ShowRewardList shows this one for HeroMaxLevel alone and the others for ItemCollect
        // alone.
        SceneObject heroes = Tally("Heroes", Kit.Picture("Icon", "podium", ownedHeight), out win.HeroMaxLevelCountLabel);
        SceneObject rewards =
            Kit.Rows("Rewards", PageWidth, listHeight, UiWinNoticeEventItem.BoardCell, UiWinNoticeEventItem.BuildForBoard(PageWidth));
        // The page is set against a width that is two scroll bars smaller, which brings it in from
        // the right edge by one bar. OnLowerEdge subtracts the same bar, so the tallies stand over
        // the middle of the page; change both together.
        return Page("Event page", Banner(out win.EventTexture).With(OnLowerEdge(owned), OnLowerEdge(heroes)),
            Kit.Box("Rewards page", PageWidth, PageHeight,
                Kit.Text("Detail", 22, width: PageWidth - Gap, height: detailHeight).Against(Pivot.Top, PageWidth, PageHeight)
                    .Into(out win.EventDetailLabel),
                Kit.Text("Period", PeriodSize, width: PageWidth - Gap, height: PeriodHeight, color: Hue.Second)
                    .Against(Pivot.Top, PageWidth, PageHeight, detailHeight).Into(out win.EventPeriod),
                Kit.Box("List", PageWidth, listHeight, rewards.Into(out win.EventList)).Against(Pivot.Bottom, PageWidth, PageHeight))
                .Against(Pivot.BottomRight, Inside - Kit.ScrollBarWidth * 2, BoardHeight))
            .Taken(out win.EventListArea).Hidden();

        // Clear of the faces, and of the column.
        static SceneObject OnLowerEdge(SceneObject tallies) => tallies.At((Inside - PageWidth) / 2f - Kit.ScrollBarWidth, -BannerHeight / 2);

        SceneObject Owned(int place)
        {
            UITexture icon = new() { Width = ownedHeight, Height = ownedHeight };
            SceneObject tally = Tally($"Item {place}", new SceneObject("Icon") { icon }, out Label count);
            win.ItemIconList.Add(icon);
            win.ItemCountLabelList.Add(count);
            return tally;
        }

        // The count must stay a direct child of the purse, because the window hides a tally
        // through its label's parent. The icon covers -56 to -16 from the middle; the label, 64
        // wide and centred at 18, begins at -14 and so clears it.
        static SceneObject Tally(string name, SceneObject icon, out Label count) => Kit.Picture(name, "purse", ownedWidth, ownedHeight).With(
            icon.Against(Pivot.Left, ownedWidth, ownedHeight),
            Kit.Text("Count", 22, width: ownedWidth - ownedHeight - Gap, outline: 2).At(ownedHeight / 2f - 2, 0).Into(out count));
    }

    private static SceneObject Banner(out UITexture texture) => new("Banner") { (texture = new() { Width = Inside, Height = BannerHeight }) };
}
