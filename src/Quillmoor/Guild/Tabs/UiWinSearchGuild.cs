namespace Quillmoor;

/// <summary>Finding a guild: by its name, or among those that have room. A result pushes the list below it down.</summary>
public sealed class UiWinSearchGuild : TabPage
{
    private const int ListHeight = 657, SubTitleHeight = 44, SearchWidth = 170, FormHeight = TallList - ListHeight - SubTitleHeight;

    public Label FindGuildSubTitleLabel, FindGuildLabel, SearchButtonLabel, RecommendGuildTitleLabel, RefreshButtonLabel, NoCandidateLabel;
    public InputField GuildNameInput;
    public UiGuildListItem SearchedGuildInfo;
    public SceneObject MiddleGroup;
    public Panel GuildListPanel;
    public AdvenceListContent GuildListContent;
    public ScrollIndicator ScrollIndicator;

    public static SceneObject Build()
    {
        UiWinSearchGuild page = new();
        SceneObject list = List(ListHeight, UiGuildListItem.Cell, UiGuildListItem.Build("Recommended")).WithArrows()
            .Into(out page.GuildListPanel).Into(out page.ScrollIndicator).Into(out page.GuildListContent);
        list.Find<ScrollBar>()!.Owner.Active = false;
        float listTop = list.LocalPosition.Y + ListHeight / 2f, formBottom = listTop + SubTitleHeight;
        SceneObject form = Kit.Vertical("Form", Gap,
            Kit.Text("Hint", 22, "", Inside, pivot: Pivot.Left, color: Hue.Plum).Into(out page.FindGuildLabel),
            Kit.Horizontal("Line", Gap,
                Kit.Field("Input", 0, 0, Inside - SearchWidth - Gap, limit: SharedConstants.LongestGuildName).Into(out page.GuildNameInput),
                Kit.Button("Search", SearchWidth, Tone.Sky, page.OnClickSearch, height: SmallButton).Into(out page.SearchButtonLabel)));
        page.GuildNameInput.Submitted = page.OnClickSearch;
        return Kit.Page("Find", 0, 0,
            Head(Heading("Title", out page.FindGuildSubTitleLabel)),
            form.At(0, formBottom + FormHeight / 2f),
            UiGuildListItem.Build("Found").At(0, formBottom - UiGuildListItem.Cell / 2f).Into(out page.SearchedGuildInfo).Hidden(),
            Kit.Group("Middle",
                Kit.Text("Subtitle", 0, listTop + SubTitleHeight / 2f, 23, "", Inside, color: Hue.Second).Into(out page.RecommendGuildTitleLabel),
                list,
                Empty("guild", out page.NoCandidateLabel).Hidden()).Taken(out page.MiddleGroup),
            Bar(Kit.Button("Refresh", 300, Tone.Wood, page.OnClickRefresh, icon: "swirl").Into(out page.RefreshButtonLabel))).With(page);
    }

    public void Initialize()
    {
        OnClickRefresh();
        FindGuildSubTitleLabel.Text = ConstString.UI_GuildSearchTabText;
        FindGuildLabel.Text = ConstString.UI_SearchGuildDescription;
        SearchButtonLabel.Text = ConstString.UI_GuildSearchButton;
        RecommendGuildTitleLabel.Text = ConstString.UI_RecommendGuildList;
        RefreshButtonLabel.Text = ConstString.UI_Refresh;
        NoCandidateLabel.Text = ConstString.UI_NoGuildRanking;
        GuildNameInput.Value = "";
        MakeRoomForResult(isShown: false);
    }

    public void OnClickRefresh() => Game.Network.Guild.GetRecommendGuild(guilds =>
    {
        if (!this.Exists()) return;
        GuildListContent.SetData(UiGuildListItem.RowsOf(guilds, canJoin: true), resetScroll: true);
        NoCandidateLabel.Owner.Active = guilds.Length == 0;
    });

    public void OnClickSearch()
    {
        if (GuildNameInput.Value.Length == 0) GuildProcedure.Say(ConstString.UI_Guild_TypeGuildName);
        else Game.Network.Guild.SearchGuild(GuildNameInput.Value, ShowFound, OnRefused);
    }

    private static FailoverActions OnRefused(ServerFailureType failure) =>
        failure == ServerFailureType.GuildSearchFailed ? GuildProcedure.Refuse(ConstString.UI_SearchGuildFailed) : FailoverActions.RunDefaultFailover;

    private void ShowFound(GuildShortInfo guild)
    {
        if (!this.Exists()) return;
        MakeRoomForResult(isShown: true);
        SearchedGuildInfo.Init(new(IsJoinAreaActivated: true, guild));
    }

    private void MakeRoomForResult(bool isShown)
    {
        int room = isShown ? UiGuildListItem.Cell : 0;
        SearchedGuildInfo.Owner.Active = isShown;
        MiddleGroup.At(0, -room);
        GuildListPanel.ClipRegion = GuildListPanel.ClipRegion with { Y = room / 2f, Height = ListHeight - room };
        ScrollIndicator.Refresh();
    }
}
