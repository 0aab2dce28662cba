using System.Security.Cryptography;

namespace Quillmoor;

/// <summary>
/// Tells this installation from every other: 32 random hex digits, made once. A guest's inn hangs on it, so only the player may read it.
/// </summary>
public static class DeviceIdentifier
{
    private const int Digits = 32;

    /// <summary>Nothing when the disk won't give or keep it: an inn begun with it could never be opened again.</summary>
    public static string? Get()
    {
        string path = LocalFile.PathOf("device.id");
        if (File.Exists(path))
        {
            if (LocalFile.ReadText(path)?.Trim() is not { } known) return null;
            if (IsWhole(known)) return known;
            LocalFile.SetAside(path);
        }

        string made = RandomNumberGenerator.GetHexString(Digits, lowercase: true);
        return LocalFile.WriteText(path, made + "\n", isPrivate: true) ? made : null;
    }

    public static bool IsWhole(string identifier) => identifier.Length == Digits && identifier.All(char.IsAsciiHexDigitLower);
}
