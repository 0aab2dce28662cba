/*
 * Draws one guild member as a list row, in one of two uses chosen by Data: with a mail button, or
 * with the buttons that hand over the guild and expel. Build makes the row and its parts;
 * OnSetItemData then takes a Data, and Init overwrites what the row showed before. Handing over
 * and expelling go through Ask, which takes the name at the click, and a static handler calls the
 * server once the player has confirmed.
 */
namespace Quillmoor;

/// <summary>A member, who can be written to or, by the master, sent away or made master.</summary>
public sealed class UiGuildMemberListItem : UIFriendItem
{
    private const int PointsRight = 104, PointsWidth = 190, CrownSize = 46;

    public Sprite GuildMasterIcon;
    public Label RecentGuildPointLabel, SendMailButtonLabel, ForceQuitButtonLabel, TransferGuildButtonLabel;
    public SceneObject SendMailGroup, ManageGroup;

    public static SceneObject Build()
    {
        // The row must exist before its parts, because the buttons are bound to its methods and
        // the out parameters fill its fields.
        UiGuildMemberListItem row = new();
        SceneObject buttons = Kit.Group("Choices",
            RowButton("Write", Tone.Sky, row.OnClicked_SendMailButton).Into(out row.SendMailButtonLabel).Taken(out row.SendMailGroup),
            Kit.Vertical("Manage", 2,
                RowButton("Hand over", Tone.Honey, row.OnClicked_TransferGuildButton).Into(out row.TransferGuildButtonLabel),
                RowButton("Expel", Tone.Coral, row.OnClicked_ForceQuitButton).Into(out row.ForceQuitButtonLabel)).Taken(out row.ManageGroup));
        return row.Card("Member", buttons).With(
            Kit.Picture("Crown", "crown", CrownSize).Against(Pivot.TopLeft, Width, Height).Into(out row.GuildMasterIcon),
            Kit.Text("Points", 22, width: PointsWidth, pivot: Pivot.Right, color: Hue.Gain).At(PointsRight, -4).Into(out row.RecentGuildPointLabel));
    }

    public static AccountEnquiryResult ProfileOf(GuildMemberInfo member) =>
        new() { UserName = member.UserName, AccountLevel = member.AccountLevel, Mascot = member.Mascot, LastLoginTime = member.LastLoginTime };

    public override void OnSetItemData(int index, object obj)
    {
        base.OnSetItemData(index, obj);
        // The list must hold Data objects; a row object of another type makes this cast throw.
        Init((Data)obj);
    }

    public void Init(Data data)
    {
        GuildMemberInfo member = data.Info;
        Init(ProfileOf(member));
        SendMailButtonLabel.Text = ConstString.UI_SendTextMail;
        ForceQuitButtonLabel.Text = ConstString.UI_ForceQuitGuild;
        TransferGuildButtonLabel.Text = ConstString.UI_TransferGuild;
        // Attendance is shown only while the list is sorted by it. Sorting by level or last login
        // still shows recent points.
        RecentGuildPointLabel.Text = data.SortType == UiWinGuildInfo.ListSortType.RecendAttendCheck
            ? string.Format(ConstString.UI_RecentAttendCheckFormat, member.RecentAttendCheckCount)
            : string.Format(ConstString.UI_RecentGuildPointFormat, member.RecentGuildPoint);
        // Written for ordinary members too, or a reused row would keep the crown of the master it
        // showed before.
        GuildMasterIcon.Alpha = member.MemberType == GuildMemberType.Master ? 1 : 0;
        // The two groups are never on together: a managing list shows ManageGroup, any other list
        // shows the mail button, and the player's own row there shows neither.
        SendMailGroup.Active = !data.ForMemberManage && !GuildProcedure.IsPlayer(member.UserName);
        ManageGroup.Active = data.ForMemberManage;
    }

    public void OnClicked_SendMailButton() => UiWinPopUpSendTextMail.Create(AccountInfo.UserName, entireGuild: false);

    public void OnClicked_ForceQuitButton() => Ask(ConstString.UI_GuildForceQuitMsgFormat, ForceQuitHandler);

    public void OnClicked_TransferGuildButton()
    {
        // Checked at the click to spare a needless question. The server can still refuse for the
        // same reason after the answer, which TransferHandler deals with.
        if (GuildProcedure.IsBuilding) GuildProcedure.Say(ConstString.UI_GuildCannotTransferWhenReinforcing);
        else Ask(ConstString.UI_GuildTransferMsgFormat, TransferHandler);
    }

    /// <summary>By the time of the answer the list may have given this row to somebody else.</summary>
    private void Ask(string format, Action<string> handler)
    {
        string name = AccountInfo.UserName;
        UiWinSimpleConfirm.CreateB1(About(format, name), () => handler(name));
    }

    private static string About(string format, string name) => string.Format(format, Markup.Literal(name));

    private static void ForceQuitHandler(string name) => Game.Network.Guild.ForceQuitGuild(
        name, () => GuildProcedure.Say(About(ConstString.UI_GuildForceQuitCompleteMsgFormat, name)));

    /// <summary>
    /// Two failures get a message of their own: a guild under reinforcement, and GuildNotJoined,
    /// which reuses the text of a completed expulsion. Other failures take the default path.
    /// </summary>
    private static void TransferHandler(string name) => Game.Network.Guild.TransferGuild(
        name,
        () => GuildProcedure.Say(About(ConstString.UI_GuildTransferCompleteMsgFormat, name), GuildProcedure.Reopen),
        failure => failure switch
        {
            ServerFailureType.GuildFloorIsReinforcing => GuildProcedure.Refuse(ConstString.UI_GuildCannotTransferWhenReinforcing),
            ServerFailureType.GuildNotJoined => GuildProcedure.Refuse(About(ConstString.UI_GuildForceQuitCompleteMsgFormat, name)),
            _ => FailoverActions.RunDefaultFailover,
        });

    public sealed record Data(bool ForMemberManage, UiWinGuildInfo.ListSortType SortType, GuildMemberInfo Info);
}
