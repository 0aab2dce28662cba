/*
 * Lists the guilds that hold an open join request from the player. Initialize fills the texts and
 * asks the network for the list; when that comes back empty, it asks for the player's own guild,
 * and GoToNewGuild compares the answer with KnownGuildID. That property therefore has to be set
 * before Initialize runs.
 */
namespace Quillmoor;

/// <summary>The guilds that the player has asked.</summary>
public sealed class UiWinGuildJoinManage : TabPage
{
    public Label TitleLabel, NoCandidateLabel;
    public AdvenceListContent GuildListContent;

    /// <summary>As the window was opened.</summary>
    public long KnownGuildID { get; set; }

    public static SceneObject Build()
    {
        UiWinGuildJoinManage page = new();
        return Kit.Page("Requests",
            Head(Heading("Title", out page.TitleLabel)),
            ListToFoot(FullList, UiGuildListItem.Cell, UiGuildListItem.Build("Asked")).Into(out page.GuildListContent),
            Empty("mail", out page.NoCandidateLabel).Hidden()).With(page);
    }

    public void CloseTab() => GuildListContent.SetData(null, resetScroll: true);

    public void Initialize()
    {
        TitleLabel.Text = ConstString.UI_GuildJoinManageTab_TitleText;
        NoCandidateLabel.Text = ConstString.UI_NoJoinRequestSentGuild;
        Game.Network.Guild.GetAllJoinRequestGuild(guilds =>
        {
            // The answer arrives later, when the page may already be gone.
            if (!this.Exists()) return;
            GuildListContent.SetData(UiGuildListItem.RowsOf(guilds, canJoin: true), resetScroll: false);
            NoCandidateLabel.Owner.Active = guilds.Length == 0;
            if (guilds.Length == 0) Game.Network.Guild.GetGuildInfo(GoToNewGuild);
        });
    }

    /// <summary>A request is also gone when a guild has said yes.</summary>
    private void GoToNewGuild(GuildInfo? guild)
    {
        // An ID equal to KnownGuildID means that nothing has changed since the opening, so only a
        // different guild is announced and opened.
        if (guild is not null && guild.ID != KnownGuildID && this.Exists())
            GuildProcedure.Say(ConstString.UI_AlreadyGuildJoined_JoinRequestButton, () => GuildProcedure.ReopenWith(guild));
    }
}
