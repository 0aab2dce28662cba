namespace Quillmoor;

/// <summary>The list at the side of the inn: the main quest, and the commissions that have been accepted.</summary>
public sealed class QuestInfo : SceneComponent
{
    public const int Width = 320, Height = 350;

    private const int Margin = 14, TitleHeight = 44;

    public Label ListTitleLabel;
    public AdvenceListContent ListContent;
    public Sprite Paper;

    /// <summary>Rebuilds the inn's list if it can be seen; otherwise that happens when it is shown.</summary>
    public static void Refresh()
    {
        if (MenuPanel.Instance?.InnMenuController.QuestInfo is { ActiveInTree: true } list) list.Init();
    }

    /// <param name="depth">Of the rows: above that of the panel on which the list stands.</param>
    public static SceneObject Build(int depth, out QuestInfo list)
    {
        const int listHeight = Height - TitleHeight - Margin * 2;
        list = new();
        SceneObject title = Kit.Title("Title", 27, width: Width - Margin * 2, color: Hue.Heading).Into(out list.ListTitleLabel);
        SceneObject rows = Kit.Rows("Rows", QuestListItem.Width, listHeight, QuestListItem.Cell, QuestListItem.Build())
            .Into(out list.ListContent).Into(out Panel view);
        view.Depth = depth;
        SceneObject paper = Kit.Picture("Paper", "notice", Width, Height).Into(out list.Paper).With(new TouchBox());
        return Kit.Group("Quests", paper, title.At(0, (Height - TitleHeight) / 2f - Margin), rows.At(-Margin, -TitleHeight / 2f)).With(list);
    }

    public void Init()
    {
        ListTitleLabel.Text = ConstString.UI_QuestListTitle;
        List<PubRequest?> requests = [null, .. Game.PlayerData.PubRequestDataManager.AcceptedCommissions];
        ListContent.SetData([.. requests.Select(request => new QuestListItem.QuestListData(request))], resetScroll: false);
        FitPaper(requests.Count);
    }

    protected override void Activated()
    {
        Init();
        ListContent.GoToStart();
    }

    /// <summary>It hangs from its upper edge, and is no longer than its quests.</summary>
    private void FitPaper(int quests)
    {
        Paper.Height = Math.Min(Height, TitleHeight + Margin * 2 + quests * QuestListItem.Cell);
        Paper.Owner.LocalPosition = new(0, (Height - Paper.Height) / 2f, 0);
    }
}
