/*
 * Lets a master change the guild's settings and members, and lets anybody else leave. Initialize
 * stores the guild record and shows one of the two areas by comparing the player with the record's
 * master. Each click on a setting goes through AsMaster, which checks that again and then opens a
 * popup, in two cases after asking the network first. Closing and leaving ask for confirmation,
 * send the request and end in OnGone or OnRefused.
 */
namespace Quillmoor;

/// <summary>What a master may change, and the way out of the guild.</summary>
public sealed partial class UiWinGuildManage : TabPage
{
    public SceneObject MasterArea, MemberArea;
    public Label GuildInfoSubTitleLabel, NameChangeButtonLabel, DescEditButtonLabel, JoinTypeButtonLabel, LogoChangeButtonLabel;
    public Label GuildMemberSubTitleLabel, MemberManageButtonLabel, JoinManageButtonLabel, SendGuildMailButtonLabel;
    public Label DeleteWarningLabel, DeleteButtonLabel, ExitWarningLabel, ExitButtonLabel;

    /// <summary>
    /// Null until Initialize has run; the click handlers and AmIMaster all read it.
    /// </summary>
    private GuildInfo guildInfo = null!;

    /// <summary>
    /// Worked out on every read, so it follows whichever record Initialize stored last.
    /// </summary>
    private bool AmIMaster => GuildProcedure.IsPlayer(guildInfo.MasterUserName);

    public void Initialize(GuildInfo info)
    {
        guildInfo = info;
        GuildInfoSubTitleLabel.Text = ConstString.UI_GuildInfoManageSubTitle;
        NameChangeButtonLabel.Text = ConstString.UI_ChangeGuildNameButton;
        DescEditButtonLabel.Text = ConstString.UI_ChangeGuildDescriptionButton;
        JoinTypeButtonLabel.Text = ConstString.UI_ChangeGuildJoinTypeButton;
        LogoChangeButtonLabel.Text = ConstString.UI_ChangeGuildLogoButton;
        GuildMemberSubTitleLabel.Text = ConstString.UI_GuildMemberManageSubTitle;
        MemberManageButtonLabel.Text = ConstString.UI_GuildMemberManageButton;
        JoinManageButtonLabel.Text = ConstString.UI_GuildJoinRequestManageButton;
        SendGuildMailButtonLabel.Text = ConstString.UI_SendGuildTextMail;
        DeleteWarningLabel.Text = ConstString.UI_GuildDeleteWarning;
        DeleteButtonLabel.Text = ConstString.UI_DeleteGuild;
        ExitWarningLabel.Text = ConstString.UI_GuildExitWarning;
        ExitButtonLabel.Text = ConstString.UI_ExitGuild;
        // The two areas exclude each other, so exactly one is active after this.
        MasterArea.Active = AmIMaster;
        MemberArea.Active = !AmIMaster;
    }

    public void OnClicked_NameChangeButton() => AsMaster(() => UiWinPopUpChangeGuildName.Create(guildInfo));

    public void OnClicked_DescriptionChangeButton() => AsMaster(() => UiWinPopUpChangeGuildDescription.Create(guildInfo));

    public void OnClicked_JoinTypeChangeButton() => AsMaster(() => UiWinPopUpChangeGuildJoinType.Create(guildInfo));

    public void OnClicked_LogoChangeButton() => AsMaster(() => UiWinPopUpChangeGuildLogo.Create(guildInfo));

    /// <summary>
    /// Members can come and go while the page is open, so the list is fetched anew instead of being
    /// read from guildInfo.
    /// </summary>
    public void OnClicked_MemberManageChangeButton() =>
        AsMaster(() => GuildProcedure.Fetch(this, guild => UiWinPopUpGuildMemberManage.Create(guild.MemberInfos)));

    /// <summary>
    /// The requests are not read from the guild record, so the popup opens only once the network
    /// has answered with them.
    /// </summary>
    public void OnClicked_JoinRequestManageChangeButton() =>
        AsMaster(() => Game.Network.Guild.GetAllJoinRequestUser(users => UiWinPopUpGuildJoinRequest.Create([.. users])));

    public void OnClicked_GuildMailButton() => AsMaster(() => UiWinPopUpSendTextMail.Create(receiverName: null, entireGuild: true));

    /// <summary>Closes the guild for its master, and leaves it for anybody else.</summary>
    public void OnClicked_GuildDeleteButton()
    {
        // The name is text chosen by players; it goes through Markup.Literal before it is put into
        // a message.
        string name = Markup.Literal(guildInfo.Name);
        // Not being master is tested first, since a member may leave however many others there
        // are.
        if (!AmIMaster) UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_GuildQuitQuestionMsg, name), GuildQuitHandler);
        else if (guildInfo.MemberInfos.Count > 1) GuildProcedure.Say(ConstString.UI_OnlyMasterInGuildBeforeDeleteGuildMsg);
        else UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_GuildDeleteQuestionMsg, name), GuildDeleteHandler);
    }

    /// <summary>
    /// Does nothing, and says nothing, when the player is not the master of the stored record.
    /// </summary>
    private void AsMaster(Action work)
    {
        if (AmIMaster) work();
    }

    private static void GuildDeleteHandler() => Game.Network.Guild.DeleteGuild(() => OnGone(ConstString.UI_GuildDeleteSuccessMsg), OnRefused);

    private static void GuildQuitHandler() => Game.Network.Guild.QuitGuild(() => OnGone(ConstString.UI_GuildQuitSuccessMsg), OnRefused);

    /// <summary>
    /// Shared end of closing and leaving. The stored guild is cleared at once, before the message
    /// is answered, so code that reads the state meanwhile no longer finds it; the windows close
    /// only after the player has dismissed the message.
    /// </summary>
    private static void OnGone(string message)
    {
        GuildProcedure.State.UpdateGuildInfo(null);
        GuildProcedure.Say(message, () =>
        {
            GuildProcedure.CloseAll();
            GuildReinforceProcedure.CollectFinished();
        });
    }

    /// <summary>Since the record came, somebody has joined, or has made the player master.</summary>
    private static FailoverActions OnRefused(ServerFailureType failure) => failure switch
    {
        ServerFailureType.GuildCannotBeDeleted => GuildProcedure.Refuse(ConstString.UI_OnlyMasterInGuildBeforeDeleteGuildMsg),
        ServerFailureType.GuildMasterCannotQuitGuild => GuildProcedure.Refuse(ConstString.UI_GuildMasterCannotDeleteAccount, GuildProcedure.Reopen),
        _ => FailoverActions.RunDefaultFailover,
    };
}
