namespace Quillmoor;

/// <summary>A guest: known by this installation alone.</summary>
public sealed class LocalAccountAPI : IPlatformAccountAPI
{
    private const string ByteOrderMark = "\uFEFF", Prefix = "local:";

    public bool IsAvailable => true;

    private static string TokenPath => GameInstance.Instance.LocalAccountAccessTokenSavePath;

    public void Login(PlatformTypes platform, Action<PlatformAccountInfo?> callback) =>
        callback(GenAccessToken() is { } token ? new() { Platform = platform, AccessToken = token } : null);

    public void Logout() => LocalFile.Delete(TokenPath);

    /// <summary>The stored token, or the one that this device gets, which is then stored. Nothing when the disk can keep neither.</summary>
    public string? GenAccessToken()
    {
        if (TryLoadLocalAccessToken() is { } known) return known;
        if (DeviceIdentifier.Get() is not { } device) return null;
        SaveLocalAccessToken(Prefix + device);
        return Prefix + device;
    }

    /// <summary>Nothing for a missing file, and for a broken one: it would open a stranger's inn or a new one.</summary>
    public string? TryLoadLocalAccessToken()
    {
        string token = LocalFile.ReadText(TokenPath)?.Split('\n')[0].Trim() ?? "";
        return token.StartsWith(Prefix, StringComparison.Ordinal) && DeviceIdentifier.IsWhole(token[Prefix.Length..]) ? token : null;
    }

    public void SaveLocalAccessToken(string token) => LocalFile.WriteText(TokenPath, ByteOrderMark + token + "\n", isPrivate: true);
}
