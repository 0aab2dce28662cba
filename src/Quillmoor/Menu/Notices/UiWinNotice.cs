/*
 * Runs the notice board, from opening it to closing it. Create pushes the window, and Init sets
 * the labels and calls ReadAgain, which fetches the current notices, refills the column if they
 * have changed, notes when the next event ends and selects a notice. Select then shows one of the
 * two pages and fills it. LateFrame calls ReadAgain again once the noted end has come. The
 * selection is kept as a notice's UniqueID and not as its place, so it outlasts a refilled column.
 */
using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>The notice board: a column of notices, and beside it the chosen one as a picture with its text or as an event's rewards.</summary>
public sealed partial class UiWinNotice : UiWindow, IOwnedThingsView
{
    /// <summary>
    /// A shorter board is filled up with buttons that have no notice: one notice gives one real
    /// button and two empty ones.
    /// </summary>
    private const int LeastButtons = 3;

    public Label TitleLabel, SkipTodayLabel, ConfirmLabel;
    public SceneObject CheckIcon;
    public AdvenceListContent NoticeList;

    public SceneObject NoticeTextureArea;
    public UITexture NoticeTexture;
    public Sprite NoticeEmblem;
    public Label NoticeHeading, NoticePeriod, NoticeText;

    public SceneObject EventListArea;
    public UITexture EventTexture;
    public Label EventPeriod, EventDetailLabel, HeroMaxLevelCountLabel;
    public AdvenceListContent EventList;
    /// <summary>
    /// The layout fills this list and the next in step: the same index in both is the same tally.
    /// </summary>
    public List<Label> ItemCountLabelList = [];
    public List<UITexture> ItemIconList = [];

    private int currentNoticeSpecIndex;
    /// <summary>
    /// MaxValue stands for no end to wait for.
    /// </summary>
    private UTCDateTime nextEnd = UTCDateTime.MaxValue;

    /// <summary>What hangs on the board, from the top.</summary>
    public List<NoticeSpec> Notices { get; private set; } = [];

    public static bool IsSkippedToday => Game.GlobalObjects.SettingHolder.IsSkippedToday(SettingTypes.NextNoticeTime);

    /// <summary>Null during a tutorial.</summary>
    public static UiWinNotice? Create()
    {
        if (Game.TutorialManager.IsPlayingTutorial) return null;
        UiWinNotice window = Push<UiWinNotice>();
        window.Init();
        window.Show();
        return window;
    }

    public bool IsSelected(NoticeSpec notice) => notice.UniqueID == currentNoticeSpecIndex;

    /// <summary>Shows the notice with this id, if it hangs on the board, and scrolls to its button.</summary>
    public void SetNotice(int specIndex)
    {
        int place = Notices.FindIndex(notice => notice.UniqueID == specIndex);
        if (place < 0) return;
        Select(Notices[place]);
        // The buttons are made in the order of Notices, so the place found there is also the row
        // to scroll to.
        NoticeList.SetFocusItem(place);
    }

    /// <summary>Also takes down the notices of events that have ended meanwhile.</summary>
    public void ReadAgain()
    {
        List<NoticeSpec> current = NoticeProcedure.CurrentNotices();
        // The count is checked as well because an empty board equals the empty list the window
        // starts with; without it the empty buttons would never be made.
        if (Notices.Count == 0 || !current.SequenceEqual(Notices)) SetListContents(current);
        // Ends that have passed are left out, or LateFrame would read again in each frame. At
        // 11:00, ends at 10:00 and 12:00 give 12:00. The appended MaxValue keeps Min from failing
        // on an empty sequence.
        nextEnd = Notices.Select(notice => CommonCalculator.EventEndTime(Game.EventInfo, notice.EventType))
            .Where(end => end > TimeManager.Now).Append(UTCDateTime.MaxValue).Min();
        // The shown notice stays if it still hangs there; otherwise the top one takes its place.
        // An empty board selects nothing.
        if ((Notices.Find(IsSelected) ?? Notices.FirstOrDefault()) is { } shown) Select(shown);
    }

    public void Select(NoticeSpec notice)
    {
        // Such a notice leaves the selection and the page as they were.
        if (notice.Type == NoticeType.Invalid) return;
        // Has to be asked before the next line overwrites the index. ReadAgain may select the same
        // notice once more, and the player's place in the reward list is then kept.
        bool isAnother = !IsSelected(notice);
        currentNoticeSpecIndex = notice.UniqueID;
        // The search includes inactive buttons, so that none of them keeps an old mark.
        foreach (UiWinNoticeItem button in NoticeList.Owner.FindAll<UiWinNoticeItem>(inactive: true)) button.ShowSelection();

        NoticeTextureArea.Active = notice.Type != NoticeType.Event;
        EventListArea.Active = notice.Type == NoticeType.Event;
        if (notice.Type == NoticeType.Event) ShowRewardList(notice, resetScroll: isAnother);
        else ShowNoticeTexture(notice);
    }

    public void OnCheckBoxClicked()
    {
        CheckIcon.Active = !CheckIcon.Active;
        // Setting the tick closes the window at once and stores the skip; removing it only changes
        // the mark. If today is already skipped, setting it again leaves the window open.
        if (CheckIcon.Active && !IsSkippedToday) OnConfirmClicked();
    }

    public void OnConfirmClicked()
    {
        if (CheckIcon.Active) Game.GlobalObjects.SettingHolder.SkipToday(SettingTypes.NextNoticeTime);
        Hide();
    }

    protected override void LateFrame()
    {
        // ReadAgain moves nextEnd beyond the present, so this runs once for each end and not in
        // every frame.
        if (TimeManager.Now >= nextEnd) ReadAgain();
    }

    private void Init()
    {
        TitleLabel.Text = ConstString.UI_Title_Notice;
        SkipTodayLabel.Text = ConstString.UI_SkipNoticeToday;
        ConfirmLabel.Text = ConstString.Confirm;
        CheckIcon.Active = IsSkippedToday;
        ReadAgain();
    }

    private void SetListContents(List<NoticeSpec> notices)
    {
        Notices = notices;
        // ElementAtOrDefault gives null for the places beyond the last notice, which makes their
        // buttons empty.
        IEnumerable<UiWinNoticeItem.Data> buttons = Enumerable.Range(0, Math.Max(notices.Count, LeastButtons))
            .Select(place => new UiWinNoticeItem.Data(notices.ElementAtOrDefault(place), this));
        NoticeList.SetData([.. buttons], resetScroll: false);
    }

    private void ShowNoticeTexture(NoticeSpec notice)
    {
        Game.TextureResourceManager.SetTexture(NoticeTexture, notice.MainTextureName);
        NoticeEmblem.SpriteName = notice.TitleSpriteName;
        NoticeHeading.Text = NoticeProcedure.TitleOf(notice);
        NoticePeriod.Text = NoticeProcedure.PeriodOf(notice);
        NoticeText.Text = NoticeProcedure.TextOf(notice);
        // Comes last, as it measures the texts set above.
        ArrangeLetter();
    }

    private void ShowRewardList(NoticeSpec notice, bool resetScroll)
    {
        if (!string.IsNullOrEmpty(notice.MainTextureName)) Game.TextureResourceManager.SetTexture(EventTexture, notice.MainTextureName);
        EventPeriod.Text = NoticeProcedure.PeriodOf(notice);
        EventDetailLabel.Text = NoticeProcedure.TextOf(notice);
        HeroMaxLevelCountLabel.Owner.Parent!.Active = notice.EventType == LimitedEventType.HeroMaxLevel;
        HeroMaxLevelCountLabel.Text = $"{Game.PlayerData.AccountData.FinishedHeroes.Ids.Count:n0}";

        // The exchanges belong to the collaboration that runs now, whatever the notice itself
        // names. For other events the list is empty, which makes ShowOwned hide all item tallies.
        List<CollectEventSpec> exchanges = notice.EventType == LimitedEventType.ItemCollect
            ? Game.CollectEventSpecManager.GetAllEventList(CommonCalculator.GetCollaborationStatus(Game.EventInfo, TimeManager.Now))
            : [];
        // An item wanted by several exchanges gets one tally: wants of 5, 7 and of 7, 9 give 5, 7,
        // 9.
        ShowOwned([.. exchanges.SelectMany(exchange => exchange.CollectItemIndexs).Distinct()]);
        IEnumerable<UiWinNoticeEventItem.Data> rows = notice.EventType == LimitedEventType.ItemCollect
            ? exchanges.Select(exchange => new UiWinNoticeEventItem.Data(RewardSpec: null, exchange))
            : Game.EventRewardSpecManager.GetEventRewardList(notice.EventType).Select(reward => new UiWinNoticeEventItem.Data(reward));
        EventList.SetData([.. rows], resetScroll);
    }

    private void ShowOwned(List<int> items)
    {
        // Goes through the tallies and not the items, so that spare ones are hidden: two items
        // leave the third tally off. Items beyond the last tally are not shown, nor is one whose
        // row can't be found.
        for (int i = 0; i < ItemCountLabelList.Count; i++)
        {
            ItemGenBaseSpec? item = i < items.Count ? Game.ItemGenSpec.FindBaseSpec(items[i]) : null;
            ItemCountLabelList[i].Owner.Parent!.Active = item is not null;
            if (item is null) continue;
            ItemCountLabelList[i].Text = $"x{Game.PlayerData.InventoryData.GetMiscItemTotalCount(item.UniqueIndex):n0}";
            Game.ItemIconTextureResourceManager.SetTexture(ItemIconList[i], item.IconName);
        }
    }
}
