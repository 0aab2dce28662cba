/*
 * Shows a guild with its facts and lets the player ask to join, take the request back or write to
 * the master. RowsOf pairs each guild with a flag that says whether joining is offered, and
 * OnSetItemData hands such a pair to Init, which draws the whole row from it. The join and cancel
 * handlers remember the guild they were started for, and SetRequested notes the new state on it
 * and draws the row again.
 */
namespace Quillmoor;

/// <summary>A guild in the ranking, the search or the requests, with the way to join it or to write to its master.</summary>
public sealed partial class UiGuildListItem : BaseListItem
{
    public GuildIconHandler GuildIcon, FlagIcon;
    public Label RankLabel, NameLabel, MasterNameLabel, MemberCountLabel, PointLabel, DescLabel;
    public Label JoinTypeLabel, JoinButtonLabel, JoinCancelLabel, ContactButtonLabel;
    public SceneObject JoinArea, JoinButton, JoinCancelButton, ContactArea;

    /// <summary>
    /// The pair that the row shows at present. The click handlers read it, so Init must have run
    /// before a tap.
    /// </summary>
    private Data data = null!;

    public static List<object> RowsOf(IEnumerable<GuildShortInfo> guilds, bool canJoin) => [.. guilds.Select(guild => new Data(canJoin, guild))];

    public override void OnSetItemData(int index, object obj) => Init((Data)obj);

    public void Init(Data shown)
    {
        data = shown;
        GuildShortInfo guild = data.Info;
        GuildIcon.UpdateFrom(guild.LogoID);
        FlagIcon.UpdateFrom(guild.CountryCode);
        // Ranks count from 0, so the guild with Rank 0 is shown as 1.
        RankLabel.Text = $"{guild.Rank + 1:n0}";
        NameLabel.Text = $"{ShortLevel.Of(guild.Level)} {ReadingOrder.Isolate(guild.Name)}";
        MasterNameLabel.Text = string.Format(ConstString.UI_GuildItem_MasterNameFormat, ReadingOrder.Isolate(guild.MasterUserName));
        MemberCountLabel.Text = FactText.Of(ConstString.UI_GuildMember, guild.MemberCount, guild.MaxMemberCount);
        PointLabel.Text = string.Format(ConstString.UI_Pvp_PointFormat, guild.RecentGuildPoint);
        DescLabel.Text = guild.Description;
        ContactButtonLabel.Text = ConstString.UI_Contact;
        JoinTypeLabel.Text = guild.IsPrivateGuild ? ConstString.UI_PrivateGuild : ConstString.UI_PublicGuild;
        JoinButtonLabel.Text = guild.IsPrivateGuild ? ConstString.UI_GuildJoinPrivate : ConstString.UI_GuildJoinPublic;
        JoinCancelLabel.Text = ConstString.UI_CancelGuildJoinRequest;
        JoinArea.Active = data.IsJoinAreaActivated;
        JoinButton.Active = !guild.IsJoinRequested;
        JoinCancelButton.Active = guild.IsJoinRequested;
        // Offered only where joining is not, and not for the player's own guild.
        ContactArea.Active = !data.IsJoinAreaActivated && guild.ID != GuildProcedure.State.GuildID;
    }

    public void OnClicked_GuildJoinButton()
    {
        // Kept apart from data, since the row may have been given another guild by the time the
        // answer comes.
        GuildShortInfo asked = data.Info;
        Game.Network.Guild.JoinGuild(asked.Name, joined =>
        {
            // Null means that the request was sent and waits for an answer, so the guild is only
            // noted as requested. Otherwise the player is already a member, and the guild received
            // is used to reopen.
            if (joined is null) GuildProcedure.Say(ConstString.UI_GuildJoinRequestSent, () => SetRequested(asked, isRequested: true));
            else GuildProcedure.Say(ConstString.UI_GuildJoinCompleted, () => GuildProcedure.ReopenWith(joined));
        }, OnRefused);
    }

    public void OnClicked_GuildJoinCancelButton()
    {
        GuildShortInfo asked = data.Info;
        Game.Network.Guild.CancelGuildJoinRequest(
            asked.Name, () => GuildProcedure.Say(ConstString.UI_GuildJoinRequestCanceled, () => SetRequested(asked, isRequested: false)), OnRefused);
    }

    public void OnClicked_ContactButton() => UiWinPopUpSendTextMail.Create(data.Info.MasterUserName, entireGuild: false);

    private void SetRequested(GuildShortInfo guild, bool isRequested)
    {
        // The state belongs to the guild, so it is noted even if the row is gone. A row that still
        // exists is drawn from its present data, which can be another guild by now; the change
        // then shows when the asked guild is drawn again.
        guild.IsJoinRequested = isRequested;
        if (this.Exists()) Init(data);
    }

    /// <summary>
    /// Serves joining and taking back alike. Only AlreadyGuildJoined passes Reopen along, as the
    /// player then has a guild that the list does not reckon with; the other named failures give
    /// just a message.
    /// </summary>
    private static FailoverActions OnRefused(ServerFailureType failure) => failure switch
    {
        ServerFailureType.AlreadyGuildJoined => GuildProcedure.Refuse(ConstString.UI_AlreadyGuildJoined_JoinRequestButton, GuildProcedure.Reopen),
        ServerFailureType.GuildNotExists => GuildProcedure.Refuse(ConstString.UI_GuildNotExist),
        ServerFailureType.AlreadySendGuildJoinRequest => GuildProcedure.Refuse(ConstString.UI_AlreadySentGuildJoinRequest),
        ServerFailureType.GuildIsFull => GuildProcedure.Refuse(ConstString.UI_GuildIsFull),
        _ => FailoverActions.RunDefaultFailover,
    };

    public sealed record Data(bool IsJoinAreaActivated, GuildShortInfo Info);
}
