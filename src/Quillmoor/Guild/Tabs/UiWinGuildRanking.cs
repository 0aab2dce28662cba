/*
 * Shows the ranked guilds, and above them the player's own guild when the page is built with room
 * for it. Initialize fills the own row from the record at hand, then asks the network for the
 * ranking and fills the list. If the own guild is in that answer, its row is drawn again from the
 * ranking's entry.
 */
namespace Quillmoor;

/// <summary>The best guilds, below the player's own if there is one.</summary>
public sealed class UiWinGuildRanking : TabPage
{
    private const int DivideHeight = 44;

    public Label TitleLabel;
    public AdvenceListContent GuildListContent;
    /// <summary>
    /// Null, like DivideBarLabel, when Build was called without an own guild; both are reached
    /// through null checks.
    /// </summary>
    public UiGuildListItem? MyGuildItem;
    public Label? DivideBarLabel;

    public static SceneObject Build(bool withOwnGuild)
    {
        UiWinGuildRanking page = new();
        // The own row and the bar below it take their height from the list: with them it is
        // FullList - (Cell + 44), without them the whole of FullList.
        int listHeight = FullList - (withOwnGuild ? UiGuildListItem.Cell + DivideHeight : 0);
        SceneObject made = Kit.Page("Ranking",
            Head(Heading("Title", out page.TitleLabel)),
            ListToFoot(listHeight, UiGuildListItem.Cell, UiGuildListItem.Build("Ranked")).Into(out page.GuildListContent)).With(page);
        if (!withOwnGuild) return made;
        return made.With(Kit.Vertical("Own", 0,
            UiGuildListItem.Build("Own guild").Into(out page.MyGuildItem),
            Kit.Box("Divide", Inside, DivideHeight, Kit.Text("Label", 23, width: Inside, color: Hue.Second).Into(out page.DivideBarLabel)))
            .Against(Pivot.Top, Width, Height, HeadHeight));
    }

    /// <param name="guildInfo">The player's guild; without one the others can be joined.</param>
    public void Initialize(GuildInfo? guildInfo)
    {
        TitleLabel.Text = ConstString.UI_GuildRankingTitleText;
        DivideBarLabel?.Text = ConstString.UI_GuildRankingTabText;
        // Fills the row before the network answers, and keeps it filled when the guild is not
        // among the ranked ones.
        if (guildInfo is not null) ShowOwn(ShortInfoOf(guildInfo));
        Game.Network.Guild.GetHighRanking(guilds =>
        {
            if (!this.Exists()) return;
            GuildListContent.SetData(UiGuildListItem.RowsOf(guilds, canJoin: guildInfo is null), resetScroll: false);
            // Without a guild, guildInfo?.ID is null and equals no ID, so nothing is found and the
            // own row is left alone.
            if (guilds.FirstOrDefault(guild => guild.ID == guildInfo?.ID) is { } own) ShowOwn(own);
        });
    }

    private void ShowOwn(GuildShortInfo guild) => MyGuildItem?.Init(new(IsJoinAreaActivated: false, guild));

    /// <summary>
    /// Brings the full record into the short form that the row takes; the member count is taken
    /// from the length of the member list.
    /// </summary>
    private static GuildShortInfo ShortInfoOf(GuildInfo guild) => new()
    {
        ID = guild.ID,
        Name = guild.Name,
        CountryCode = guild.CountryCode,
        LogoID = guild.LogoID,
        Description = guild.Description,
        IsPrivateGuild = guild.IsPrivateGuild,
        MasterUserName = guild.MasterUserName,
        Level = guild.Level,
        Rank = guild.Rank,
        RecentGuildPoint = guild.RecentGuildPoint,
        MemberCount = guild.MemberInfos.Count,
        MaxMemberCount = guild.MaxMemberCount,
    };
}
