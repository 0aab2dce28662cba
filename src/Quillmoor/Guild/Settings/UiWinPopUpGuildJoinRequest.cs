/*
 * Lists the players who ask to join. Create pushes the window first, because SetRows ignores rows
 * for a window that is not in the stack. Init serves both the first list and the one that
 * FetchAgain reads from the server.
 */
namespace Quillmoor;

/// <summary>Those who wait at the guild's door.</summary>
public sealed class UiWinPopUpGuildJoinRequest : GuildListPopUp
{
    public static void Create(List<AccountEnquiryResult> requestUserList) =>
        PushTitled<UiWinPopUpGuildJoinRequest>(ConstString.UI_GuildJoinRequestManageButton).Init(requestUserList);

    /// <summary>
    /// An empty list makes the base class say this message and then remove the popup.
    /// </summary>
    public void Init(List<AccountEnquiryResult> requestUserList) => SetRows([.. requestUserList], ConstString.UI_NoGuildJoinRequest);

    protected override void FetchAgain() => Game.Network.Guild.GetAllJoinRequestUser(users => Init([.. users]));

    [Sample]
    private static void Sample() => Create(GuildSamples.Guild.MemberInfos.ConvertAll(UiGuildMemberListItem.ProfileOf));

    [Layout("UI2/Window/Guild/WinPopUpGuildJoinRequest")]
    private static SceneObject Layout() => new UiWinPopUpGuildJoinRequest().Form(UIFriendItem.Cell, UiGuildJoinRequestListItem.Build());
}
