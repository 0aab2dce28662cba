/*
 * Offers a search by guild name and, below it, a list of recommended guilds that can be refreshed.
 * Initialize starts a refresh, sets the texts and resets the search form. OnClickSearch sends the
 * wanted name, and a found guild is shown by OnSearchingGuildAdded in its own row, apart from the
 * recommended list. The two requests run independently, and both answers check that the page still
 * exists.
 */
namespace Quillmoor;

/// <summary>Finding a guild: by its name, or among those that have room.</summary>
public sealed class UiWinSearchGuild() : SearchPage(UiGuildListItem.Cell)
{
    public Label FindGuildSubTitleLabel, FindGuildLabel, RecommendGuildTitleLabel, RefreshButtonLabel, NoCandidateLabel;
    public UiGuildListItem SearchedGuildInfo;
    public AdvenceListContent GuildListContent;

    public static SceneObject Build()
    {
        UiWinSearchGuild page = new();
        SceneObject form = Kit.Vertical("Form", Gap,
            Kit.Text("Hint", 22, width: Inside, pivot: Pivot.Left, color: Hue.Plum).Into(out page.FindGuildLabel),
            page.SearchLine("Line", TextRule.GuildName, page.OnClickSearch));
        SceneObject body = page.Body(form, UiGuildListItem.Build("Found").Into(out page.SearchedGuildInfo),
            UiGuildListItem.Cell, UiGuildListItem.Build("Recommended"), out page.RecommendGuildTitleLabel).Into(out page.GuildListContent);
        // Starts hidden, so that it does not show before the first answer; OnClickRefresh then
        // turns it on or off with each list.
        page.MiddleGroup.Add(Empty("guild", out page.NoCandidateLabel).Hidden());
        return Kit.Page("Find",
            Head(Heading("Title", out page.FindGuildSubTitleLabel)),
            body,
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
        ResetSearchingForm();
    }

    /// <summary>
    /// Empties the recommended list and puts its scroll back to the start.
    /// </summary>
    public void CloseTab() => GuildListContent.SetData(null, resetScroll: true);

    /// <summary>
    /// Runs both for the button and on every Initialize. The list returns to its top, since a new
    /// recommendation need not have anything in common with the last.
    /// </summary>
    public void OnClickRefresh() => Game.Network.Guild.GetRecommendGuild(guilds =>
    {
        if (!this.Exists()) return;
        GuildListContent.SetData(UiGuildListItem.RowsOf(guilds, canJoin: true), resetScroll: true);
        NoCandidateLabel.Owner.Active = guilds.Length == 0;
    });

    public void OnClickSearch()
    {
        // An empty name is answered on the spot and never reaches the network.
        if (Wanted.Length == 0) GuildProcedure.Say(ConstString.UI_Guild_TypeGuildName);
        else Game.Network.Guild.SearchGuild(Wanted, OnSearchingGuildAdded, OnRefused);
    }

    public void OnSearchingGuildAdded(GuildShortInfo guild)
    {
        if (!this.Exists()) return;
        // The result is made visible first and then filled with the guild that was found.
        ShowResult(isShown: true);
        SearchedGuildInfo.Init(new(IsJoinAreaActivated: true, guild));
    }

    /// <summary>
    /// Only a failed search gets its own message; every other failure is left to the default
    /// handling.
    /// </summary>
    private static FailoverActions OnRefused(ServerFailureType failure) =>
        failure == ServerFailureType.GuildSearchFailed ? GuildProcedure.Refuse(ConstString.UI_SearchGuildFailed) : FailoverActions.RunDefaultFailover;
}
