namespace Quillmoor;

/// <summary>A guest: known by this installation alone.</summary>
public sealed class LocalAccountAPI : IPlatformAccountAPI
{
    private const string ByteOrderMark = "\uFEFF";

    private static string TokenPath => GameInstance.Instance.LocalAccountAccessTokenSavePath;

    public void Login(PlatformTypes platform, Action<PlatformAccountInfo?> callback) =>
        callback(new() { Platform = platform, AccessToken = GenAccessToken() });

    public void Logout() => File.Delete(TokenPath);

    /// <summary>The stored token, or the one that this device gets, which is then stored.</summary>
    public string GenAccessToken()
    {
        if (TryLoadLocalAccessToken() is { } known) return known;
        string token = "local:" + DeviceIdentifier.Get();
        LocalFile.WriteText(TokenPath, ByteOrderMark + token + "\n", isPrivate: true);
        return token;
    }

    /// <summary>Nothing for a missing file, and for an empty line: all devices whose file broke would share one inn.</summary>
    public string? TryLoadLocalAccessToken()
    {
        if (!File.Exists(TokenPath)) return null;
        string token = File.ReadLines(TokenPath).FirstOrDefault("").Trim();
        return token.Length == 0 ? null : token;
    }
}
