/*
 * Shows an applicant as a card with buttons to accept or decline. Either button asks for
 * confirmation first, and only then does the matching handler send the answer to the server and
 * report the result. Accepting also fetches the guild beforehand to see whether there is room. The
 * applicant is passed from step to step, so the later ones do not depend on what the row shows by
 * then.
 */
namespace Quillmoor;

/// <summary>Somebody who has asked to join.</summary>
public sealed class UiGuildJoinRequestListItem : UIFriendItem
{
    public Label AcceptButtonLabel, RefuseButtonLabel;

    public static SceneObject Build()
    {
        UiGuildJoinRequestListItem row = new();
        return row.Card("Applicant",
            RowButton("Accept", Tone.Leaf, row.OnClicked_AcceptButton).Into(out row.AcceptButtonLabel),
            RowButton("Decline", Tone.Coral, row.OnClicked_RefuseButton).Into(out row.RefuseButtonLabel));
    }

    public override void Init(AccountEnquiryResult account)
    {
        base.Init(account);
        AcceptButtonLabel.Text = ConstString.UI_Accept;
        RefuseButtonLabel.Text = ConstString.UI_Decline;
    }

    public void OnClicked_AcceptButton()
    {
        // Read at the tap, because the fetch answers later, when the row may show somebody else.
        AccountEnquiryResult applicant = AccountInfo;
        GuildProcedure.Fetch(this, guild =>
        {
            string question = string.Format(ConstString.UI_GuildJoinRequestAcceptMsgFormat, Markup.Literal(applicant.UserName));
            // A guild with 30 of 30 members stops here, and one with 29 goes on to the question.
            // The last place can still be taken before the player confirms, which is why
            // AcceptHandler deals with GuildIsFull as well.
            if (guild.MemberInfos.Count >= guild.MaxMemberCount) GuildProcedure.Say(ConstString.UI_GuildIsFull);
            else UiWinSimpleConfirm.CreateB1(question, () => AcceptHandler(applicant));
        });
    }

    public void OnClicked_RefuseButton()
    {
        AccountEnquiryResult applicant = AccountInfo;
        UiWinSimpleConfirm.CreateB1(
            string.Format(ConstString.UI_GuildJoinRequestRefuseMsgFormat, Markup.Literal(applicant.UserName)), () => RefuseHandler(applicant));
    }

    /// <summary>
    /// The three failures that concern the applicant or the guild's room get their own message;
    /// others are left to the default failover.
    /// </summary>
    private static void AcceptHandler(AccountEnquiryResult applicant) => Game.Network.Guild.AcceptJoinGuild(
        applicant.UserID,
        () => GuildProcedure.Say(string.Format(ConstString.UI_GuildJoinRequestAcceptCompleteMsgFormat, Markup.Literal(applicant.UserName))),
        failure => failure switch
        {
            ServerFailureType.AlreadyGuildJoined => GuildProcedure.Refuse(ConstString.UI_AlreadyGuildJoined),
            ServerFailureType.InvalidGuildJoinRequest => GuildProcedure.Refuse(ConstString.UI_InvalidGuildJoinRequest),
            ServerFailureType.GuildIsFull => GuildProcedure.Refuse(ConstString.UI_GuildIsFull),
            _ => FailoverActions.RunDefaultFailover,
        });

    private static void RefuseHandler(AccountEnquiryResult applicant) => Game.Network.Guild.RefuseJoinGuild(
        applicant.UserID,
        () => GuildProcedure.Say(string.Format(ConstString.UI_GuildJoinRequestRefuseCompleteMsgFormat, Markup.Literal(applicant.UserName))));
}
