using Orvane.Client.Network.Services;

namespace Quillmoor;

/// <summary>
/// The player's friend record and friends as the server last told them. Both are absent until its first answer; after a refusal they are asked
/// for again.
/// </summary>
public sealed class FriendSyncronizer
{
    public FriendSyncronizer() => SyncToServer();

    public FriendSystemData? FriendSystemData { get; private set; }

    public AccountEnquiryResult[]? FriendList { get; private set; }

    public void SyncToServer(Action? callback = null) => Sync(callback, refused: null);

    /// <summary>For what the server has done or refused already: the player hears of that in any case.</summary>
    public void SyncAndGoOn(Action next) => Sync(next, refused: next);

    /// <summary>The sender's share, at once.</summary>
    public void ApplySentPoints(long[] targets)
    {
        Game.PlayerData.AccountData.AddFriendshipPoint(targets.Length * Game.QuillmoorConstantSpecManager.Constants.SenderFriendShipPointCount);
        UTCDateTime midnight = CommonCalculator.NextDailyMissionStartTime(Game.NetworkEnvironment.DoneAt);
        FriendSystemData?.RecentlyFriendShipPointSendHistory.AddRange(
            targets.Select(id => new FriendRequestHistoryInfo { UserID = id, NextRequestableTime = midnight }));
    }

    public void ApplyDeletion(long userID) => FriendList = [.. (FriendList ?? []).Where(friend => friend.UserID != userID)];

    private void Sync(Action? callback, Action? refused)
    {
        Friend service = Game.Network.Friend;
        FailoverDelegate repeat = Game.NetworkEnvironment.FailOverThenRepeat(() => SyncToServer());
        service.GetFriendSystemData(record => service.EnquiryAllFriend(friends =>
        {
            FriendSystemData = record;
            FriendList = friends;
            callback?.Invoke();
        }, OnRefused), OnRefused);

        FailoverActions OnRefused(ServerFailureType failure)
        {
            FailoverActions action = repeat(failure);
            if (action != FailoverActions.Retry && !Game.NetworkEnvironment.IsGivenUp) refused?.Invoke();
            return action;
        }
    }
}
