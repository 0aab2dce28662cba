namespace Quillmoor;

/// <summary>A guest: known by this installation alone.</summary>
public sealed class LocalAccountAPI : IPlatformAccountAPI
{
    private const string ByteOrderMark = "\uFEFF", Prefix = "local:";

    public bool IsAvailable => true;

    /// <summary>What this device signs in with, as long as nothing has to be made for it.</summary>
    public string? KnownToken => TryLoadLocalAccessToken() ?? (DeviceIdentifier.Known is { } device ? Prefix + device : null);

    /// <summary>Why there is no token, for the player.</summary>
    public static string Problem => DeviceIdentifier.IsUnreadable ? TitleTexts.KeyCannotBeRead : TitleTexts.GuestCannotBeKept;

    private static string TokenPath => GameInstance.Instance.LocalAccountAccessTokenSavePath;

    public void Login(PlatformTypes platform, Action<PlatformAccountInfo?> callback) =>
        callback(GenAccessToken() is { } token ? new() { Platform = platform, AccessToken = token } : null);

    public void Logout() => LocalFile.Delete(TokenPath);

    /// <summary>The stored token, or the one that this device gets, which is then stored. Nothing when the disk can keep neither.</summary>
    public string? GenAccessToken()
    {
        string? known = TryLoadLocalAccessToken();
        string? device = DeviceIdentifier.Get(lost: known?[Prefix.Length..]);
        if (known is not null || device is null) return known;
        SaveLocalAccessToken(Prefix + device);
        return Prefix + device;
    }

    /// <summary>Nothing for a missing file, and for a broken one: it would open a stranger's inn or a new one.</summary>
    public string? TryLoadLocalAccessToken()
    {
        string token = LocalFile.ReadText(TokenPath)?.Split('\n')[0].Trim() ?? "";
        return token.StartsWith(Prefix, StringComparison.Ordinal) && DeviceIdentifier.IsWhole(token[Prefix.Length..]) ? token : null;
    }

    public void SaveLocalAccessToken(string token) => LocalFile.WriteText(TokenPath, ByteOrderMark + token + "\n");
}
