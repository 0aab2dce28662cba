using Orvane.Client.Network.Services;

namespace Quillmoor;

/// <summary>The player's friend record and friends as the server last told them. Both are absent until its first answer.</summary>
public sealed class FriendSyncronizer
{
    public FriendSyncronizer() => SyncToServer();

    public FriendSystemData? FriendSystemData { get; private set; }

    public AccountEnquiryResult[]? FriendList { get; private set; }

    public void SyncToServer(Action? callback = null)
    {
        Friend service = GameInstance.Instance.Network.Friend;
        service.GetFriendSystemData(record => service.EnquiryAllFriend(friends =>
        {
            FriendSystemData = record;
            FriendList = friends;
            callback?.Invoke();
        }));
    }
}
