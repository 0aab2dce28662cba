namespace Quillmoor.Server.Families;

[Awaits("Friends")]
internal sealed class FriendFamily(Realm realm) : Family(realm)
{
    [Operation("/friend/getfriendsystemdata")]
    public FriendSystemData GetFriendSystemData(Player player) => player.Friends();

    [Operation("/friend/enquiryallfriend")]
    public AccountEnquiryResult[] EnquiryAllFriend() => [];
}
