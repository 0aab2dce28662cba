namespace Orvane.Network.API.Definitions.PlatformAccounts;

public static class PlatformIdentity
{
    /// <summary>The text that names a platform identity in records, headers and enquiries. Without a platform it is the token alone.</summary>
    public static string AccountID(PlatformTypes platform, string? token) => platform == PlatformTypes.DEV ? token ?? "" : $"{platform}:{token}";

    /// <summary>What is the player's own in such a text, without the names of platforms before it.</summary>
    public static string OwnPart(string accountID) => accountID[(accountID.LastIndexOf(':') + 1)..];
}
