/*
 * Passes the request to Game.SocialSharing, which calls back only with a list.
 */
namespace Quillmoor;

public static class FacebookGetFriendListProcedure
{
    public static void GetFriendList(Action<List<SocialFriend>> callback) => Game.SocialSharing.GetFriends(callback);
}
