/*
 * Accepts the account at Init and keeps nothing of it.
 */
namespace Quillmoor;

[Awaits("Friends")]
public sealed class FacebookInvitedFriends
{
    public void Init(AccountInfo info) { }
}
