/*
 * Keeps a deep link that starts out empty, and accepts logins without recording them.
 */
namespace Quillmoor;

public static class FirebaseInit
{
    public static string DeepLinkURL { get; set; } = "";
}

public static class FirebaseLoginEventLogger
{
    public static void Login(string accountId) { }
}
