namespace Quillmoor;

/// <summary>Where a mail is listed.</summary>
public enum MailBoxType
{
    /// <summary>A reward that is claimed by itself.</summary>
    ItemGachaMailBox = 0,

    /// <summary>A reward that can be claimed together with others.</summary>
    GiftMailBox = 1,
    FriendRequest = 2,
    TextMail = 3,
    GuildJoinRequest = 4,
    Invalid = 99,
}
