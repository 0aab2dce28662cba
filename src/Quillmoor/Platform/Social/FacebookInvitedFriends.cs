namespace Quillmoor;

/// <summary>The friends whom the game server already knows the player has brought.</summary>
public sealed class FacebookInvitedFriends
{
    private List<string> invitedFriendList = [];

    public int InvitedCount => invitedFriendList.Count;

    public void Init(AccountInfo info) => invitedFriendList = info.FacebookInvitedFriendsList ?? [];

    public bool IsInvited(string userId) => invitedFriendList.Contains(userId);

    public void AddInvitedFriend(string userId) => invitedFriendList.Add(userId);

    /// <summary>Reports those who are new, and answers whether that has earned a reward.</summary>
    public void TryAddNewFriends(IEnumerable<string> friendIds, Action<bool> callback)
    {
        List<string> fresh = [.. friendIds.Where(id => !IsInvited(id)).Distinct()];
        if (fresh.Count == 0) callback(false);
        else Game.Network.FacebookFriend.Invite(fresh, OnReported);

        void OnReported(bool isRewarded)
        {
            fresh.ForEach(AddInvitedFriend);
            callback(isRewarded);
        }
    }
}
