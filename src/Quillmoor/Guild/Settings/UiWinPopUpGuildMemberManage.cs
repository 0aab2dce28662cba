/*
 * Lists the members for the master to manage. Create and FetchAgain both end in Init, which turns
 * members into row data and leaves their order as it came.
 */
namespace Quillmoor;

/// <summary>The other members, whom the master can send away or make master.</summary>
public sealed class UiWinPopUpGuildMemberManage : GuildListPopUp
{
    public static void Create(List<GuildMemberInfo> memberList) =>
        PushTitled<UiWinPopUpGuildMemberManage>(ConstString.UI_GuildMemberManageButton).Init(memberList);

    /// <summary>
    /// The player is left out, so a guild of one gives no rows, and the popup says so and goes.
    /// </summary>
    public void Init(List<GuildMemberInfo> memberList) => SetRows(
    [
        .. memberList.Where(member => !GuildProcedure.IsPlayer(member.UserName))
            .Select(member => new UiGuildMemberListItem.Data(ForMemberManage: true, UiWinGuildInfo.ListSortType.RecentPoint, member)),
    ], ConstString.UI_NoGuildMember);

    protected override void FetchAgain() => GuildProcedure.Fetch(this, guild => Init(guild.MemberInfos));

    [Sample]
    private static void Sample() => Create(GuildSamples.Guild.MemberInfos);

    [Layout("UI2/Window/Guild/WinPopUpGuildMemberManage")]
    private static SceneObject Layout() => new UiWinPopUpGuildMemberManage().Form(UIFriendItem.Cell, UiGuildMemberListItem.Build());
}
