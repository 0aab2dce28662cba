namespace Quillmoor;

/// <summary>What a messaging service brings: this machine has none, so there is no token, and invites come by the command line.</summary>
public static class FirebaseInit
{
    /// <summary>Sent with each login, so that the server can reach the player.</summary>
    public static string FCMToken { get; set; } = "";

    /// <summary>The link of the last invite, until its reward was collected.</summary>
    public static string DeepLinkURL { get; set; } = "";

    public static void ClearDeepLink() => DeepLinkURL = "";
}
