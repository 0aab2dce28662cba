namespace Quillmoor;

public static class FacebookInviteFriendsProcedure
{
    /// <summary>The link carries the player's invitation code.</summary>
    public static void InviteFriend(Action callback)
    {
        if (FriendProcedure.Friends?.FriendSystemData is { } record) Game.SocialSharing.Invite(InviteLink.For(record.InvitationCode), callback);
    }
}
