/*
 * Fetches the player's saved friends record, filling in a missing code or history, and takes
 * friendship points from it.
 */
namespace Quillmoor.Server.Players;

/// <summary>Friendship points and the invitation code. Friends themselves follow.</summary>
[Awaits("Friends")]
internal static class FriendAccount
{
    public static FriendSystemData Friends(this Player player)
    {
        FriendSystemData friends = player.Record<FriendSystemData>("friends");
        // The user id in hexadecimal, padded to at least six digits: 255 gives 0000FF.
        friends.InvitationCode ??= player.UserId.ToString("X6");
        friends.RecentlyFriendRequestHistory ??= [];
        friends.RecentlyFriendShipPointSendHistory ??= [];
        return friends;
    }

    public static void PayPoints(this FriendSystemData friends, int cost)
    {
        if (friends.FriendShipPoint < cost) throw new GameServerException(ServerFailureType.NotEnoughFriendShipPoint);
        friends.FriendShipPoint -= cost;
    }
}
