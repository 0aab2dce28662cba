using Kestrom.Engine.Files;

namespace Quillmoor;

/// <summary>A guest: known by this installation alone.</summary>
public sealed class LocalAccountAPI : IPlatformAccountAPI
{
    private const string ByteOrderMark = "\uFEFF", Prefix = "local:";

    public bool IsAvailable => true;

    /// <summary>
    /// What this device signs in with, as long as nothing has to be made for it. Its two files differ when somebody has put back only one:
    /// then it is the one that opens an inn.
    /// </summary>
    public string? KnownToken => KnownTokens.Find(token => Try(token) == KeyFit.OwnInn) ?? KnownTokens.FirstOrDefault();

    /// <summary>Why there is no token, for the player.</summary>
    public static string Problem => UnreadableFile is { } file ? TitleTexts.KeyCannotBeRead(Path.GetFileName(file)) : TitleTexts.GuestCannotBeKept;

    /// <summary>The one of the two files that is there, but not for us.</summary>
    public static string? UnreadableFile => Files.FirstOrDefault(file => File.Exists(file) && LocalFile.ReadBytes(file) is null);

    /// <summary>The server that has this device's inn, if that isn't the program's own.</summary>
    public static string? ServerElsewhere =>
        Launch.SaveFolder.Length > 0 && LocalFile.ReadText(NewcomerPath) is { Length: > 0 } server ? server : null;

    /// <summary>
    /// Is there while no inn is missed beside it: from before the first key is made until that has opened an inn, whatever cuts the program off
    /// between, and after the inn has been given up. Names the server that has the inn, if another has it.
    /// </summary>
    private static string NewcomerPath => LocalFile.PathOf("newcomer.dat");

    private static string TokenPath => Game.LocalAccountAccessTokenSavePath;

    private static string[] Files => [DeviceIdentifier.FilePath, TokenPath];

    private List<string> KnownTokens =>
        [.. new[] { TryLoadLocalAccessToken(), DeviceIdentifier.Known is { } device ? Prefix + device : null }.OfType<string>()];

    /// <summary>Of keys that came with a copy or from an earlier version, too, only the player may know.</summary>
    public static void CloseFiles() => Array.ForEach(Files, PrivateFiles.Close);

    public void Login(PlatformTypes platform, Action<PlatformAccountInfo?> callback) =>
        callback(GenAccessToken() is { } token ? new() { Platform = platform, AccessToken = token } : null);

    public void Logout() => LocalFile.Delete(TokenPath);

    /// <summary>
    /// What the player would find with the keys of this device. Who has none, or one that has never opened an inn, misses none.
    /// </summary>
    public KeyFit TryKeys()
    {
        string? known = KnownToken;
        KeyFit fit = Try(known ?? "");
        if (fit is KeyFit.OwnInn or KeyFit.OnlyOtherInns) return fit;
        if (known is not null && ServerElsewhere is not null) return KeyFit.NoInnYet;
        return known is null || File.Exists(NewcomerPath) ? KeyFit.NothingKnown : fit;
    }

    /// <summary>The known token, or the one that this device gets, which is then stored. Nothing when the disk can keep neither.</summary>
    public string? GenAccessToken()
    {
        string? known = KnownToken;
        if (known is null)
        {
            if (UnreadableFile is not null) return null;
            ForgetInn();
        }

        string? device = DeviceIdentifier.Get(lost: known?[Prefix.Length..]);
        if (device is null) return known;
        string token = known ?? Prefix + device;
        // One that can't be read, or differs, may open an inn that is elsewhere now.
        if (TryLoadLocalAccessToken() is null && UnreadableFile is null) SaveLocalAccessToken(token);
        return token;
    }

    /// <summary>From now on, an inn would be missed. One that is at home stays so while the player visits another server.</summary>
    public void RememberInn()
    {
        if (Launch.SaveFolder.Length > 0) LocalFile.Delete(NewcomerPath);
        else if (File.Exists(NewcomerPath)) LocalFile.WriteText(NewcomerPath, Launch.ServerUrl);
    }

    /// <summary>From now on, none would.</summary>
    public void ForgetInn() => LocalFile.WriteText(NewcomerPath, "");

    /// <summary>For a key that was made in vain: it would be taken for that of a lost inn.</summary>
    public void Forget() => Array.ForEach(Files, LocalFile.Delete);

    /// <summary>Nothing for a missing file, and for a broken one: it would open a stranger's inn or a new one.</summary>
    public string? TryLoadLocalAccessToken()
    {
        string token = LocalFile.ReadText(TokenPath)?.Split('\n')[0].Trim() ?? "";
        return token.StartsWith(Prefix, StringComparison.Ordinal) && DeviceIdentifier.IsWhole(token[Prefix.Length..]) ? token : null;
    }

    public void SaveLocalAccessToken(string token) => LocalFile.WriteText(TokenPath, ByteOrderMark + token + "\n");

    private static KeyFit Try(string token) => Launch.TryKey(PlatformAccountProcedure.AccountID(ClientConstants.PlatformType, token));
}
