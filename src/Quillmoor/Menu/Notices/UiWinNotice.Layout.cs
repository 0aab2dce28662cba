namespace Quillmoor;

public sealed partial class UiWinNotice
{
    private const string Template = UiWindowStack.WinPrefabPath_PopUp_Notice;
    private const int Height = 1010, PageHeight = 820, PageWidth = 392, BannerHeight = PageWidth * 200 / 640, Gap = 8;


    [Sample]
    private static void Sample() => Create();

    [Sample(Variant = "Goals")]
    private static void Goals() =>
        Create()!.Select(Game.NoticeSpecManager.SpecList.First(notice => notice.UniqueID == ClientConstants.GrowthPackageNoticeUniqueIndex));

    [Sample(Variant = "Exchanges")]
    private static void Exchanges()
    {
        UiWinNotice window = Create()!;
        window.Select(Game.NoticeSpecManager.SpecList.First(notice => notice.CollaborationType == CollaborationType.Summer));
        List<CollectEventSpec> exchanges = Game.CollectEventSpecManager.GetAllEventList(CollaborationType.Summer);
        window.EventList.SetData([.. exchanges.Select(exchange => new UiWinNoticeEventItem.Data(RewardSpec: null, exchange))], resetScroll: true);
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        const int inside = UiWinNoticeItem.Width + PageWidth + Kit.ScrollBarWidth * 2;
        UiWinNotice win = new();
        SceneObject notices = Kit.Rows("Notices", UiWinNoticeItem.Width, PageHeight, UiWinNoticeItem.Cell, UiWinNoticeItem.Build())
            .Into(out win.NoticeList);
        SceneObject pages = Kit.Box("Pages", PageWidth, PageHeight, PicturePage(win), EventPage(win));
        SceneObject parts = Kit.Vertical("Parts", Gap * 2,
            Kit.Box("Board", inside, PageHeight,
                Kit.Box("Column", UiWinNoticeItem.Width, PageHeight, notices).Against(Pivot.Left, inside, PageHeight),
                pages.Against(Pivot.Right, inside - Kit.ScrollBarWidth * 2, PageHeight)),
            Kit.Horizontal("Foot", Gap * 2,
                SkipBox(win),
                Kit.Button("OK", 260, Tone.Leaf, win.OnConfirmClicked).Into(out win.ConfirmLabel)));
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnButtonClicked_Base_Close, parts.At(0, -22)).Into(out win.TitleLabel);
    }

    private static SceneObject SkipBox(UiWinNotice win)
    {
        const int width = 310, height = 62, mark = 40;
        return Kit.Picture("Skip", "row-even", width, height).With(new Button { Clicked = win.OnCheckBoxClicked }).With(Kit.Horizontal("Parts", Gap,
            Kit.Picture("Box", "slot-empty", mark).With(Kit.Picture("Mark", "tick", mark, color: Hue.Leaf).Taken(out win.CheckIcon)),
            Kit.Text("Label", 24, width: width - mark - Gap * 4, pivot: Pivot.Left).Into(out win.SkipTodayLabel)));
    }

    private static SceneObject PicturePage(UiWinNotice win)
    {
        const int cardHeight = PageHeight - BannerHeight - Gap, textWidth = PageWidth - 48, emblem = 120, rays = 200, textHeight = 390;
        SceneObject shine = Kit.Picture("Rays", "rays", rays, color: Hue.Honey).Into(out Sprite turning)
            .With(new UiSpriteAutoRotator { TargetSprite = turning, SecondsInRotation = 24 });
        return Kit.Vertical("Picture page", Gap,
            Banner(out win.NoticeTexture),
            Kit.Card("Letter", PageWidth, cardHeight, Kit.Vertical("Parts", Gap * 2,
                Kit.Box("Emblem", rays, rays - Gap * 4, shine, Kit.Picture("Picture", width: emblem).Into(out win.NoticeEmblem)),
                Kit.Title("Heading", 31, width: textWidth, color: Hue.Heading).Into(out win.NoticeHeading),
                Kit.Text("Text", 25, width: textWidth, height: textHeight, pivot: Pivot.Top).Into(out win.NoticeText))))
            .Taken(out win.NoticeTextureArea);
    }

    private static SceneObject EventPage(UiWinNotice win)
    {
        const int detailHeight = 112, ownedWidth = 112, ownedHeight = 40, listHeight = PageHeight - BannerHeight - detailHeight - Gap * 2;
        SceneObject owned = Kit.Horizontal("Owned", Gap, [.. Enumerable.Range(0, UiWinNoticeEventItem.MostMaterials).Select(Owned)]);
        SceneObject heroes = Tally("Heroes", Kit.Picture("Icon", "podium", ownedHeight), out win.HeroMaxLevelCountLabel);
        SceneObject rewards =
            Kit.Rows("Rewards", PageWidth, listHeight, UiWinNoticeEventItem.BoardCell, UiWinNoticeEventItem.BuildForBoard(PageWidth));
        return Kit.Vertical("Event page", Gap,
            Banner(out win.EventTexture).With(OnLowerEdge(owned), OnLowerEdge(heroes)),
            Kit.Text("Detail", 22, width: PageWidth - Gap, height: detailHeight).Into(out win.EventDetailLabel),
            Kit.Box("List", PageWidth, listHeight, rewards.Into(out win.EventList))).Taken(out win.EventListArea).Hidden();

        static SceneObject OnLowerEdge(SceneObject tallies) => tallies.At(0, -BannerHeight / 2);   // clear of the faces

        SceneObject Owned(int place)
        {
            UITexture icon = new() { Width = ownedHeight, Height = ownedHeight };
            SceneObject tally = Tally($"Item {place}", new SceneObject("Icon") { icon }, out Label count);
            win.ItemIconList.Add(icon);
            win.ItemCountLabelList.Add(count);
            return tally;
        }

        static SceneObject Tally(string name, SceneObject icon, out Label count) => Kit.Picture(name, "purse", ownedWidth, ownedHeight).With(
            icon.Against(Pivot.Left, ownedWidth, ownedHeight),
            Kit.Text("Count", 22, width: ownedWidth - ownedHeight - Gap, outline: 2).At(ownedHeight / 2f - 2, 0).Into(out count));
    }

    private static SceneObject Banner(out UITexture texture) => new("Banner") { (texture = new() { Width = PageWidth, Height = BannerHeight }) };
}
