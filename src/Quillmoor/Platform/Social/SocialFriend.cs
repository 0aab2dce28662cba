/*
 * Pairs a friend's name with the id; records compare by value.
 */
namespace Quillmoor;

public sealed record SocialFriend(string UserName, string UserID);
