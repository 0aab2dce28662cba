namespace Quillmoor.Server.Families;

[Awaits("Friends")]
internal sealed class FriendFamily(Realm realm) : Family(realm)
{
    public override void Prepare(Player player)
    {
        FriendSystemData friends = player.Friends;
        friends.InvitationCode ??= player.UserId.ToString("X6");
        friends.RecentlyFriendRequestHistory ??= [];
        friends.RecentlyFriendShipPointSendHistory ??= [];
        if (Players.InvitationCodes.Find(friends.InvitationCode) is null) Players.InvitationCodes.Set(player.UserId, friends.InvitationCode);
    }

    [Operation("/friend/getfriendsystemdata")]
    public FriendSystemData GetFriendSystemData(Player player) => player.Friends;

    [Operation("/friend/enquiryallfriend")]
    public AccountEnquiryResult[] EnquiryAllFriend() => [];
}
