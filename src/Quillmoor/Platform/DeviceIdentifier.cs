using System.Security.Cryptography;

namespace Quillmoor;

/// <summary>
/// Tells this installation from every other: 32 random hex digits, made once. A guest's inn hangs on it, so only the player may read it.
/// </summary>
public static class DeviceIdentifier
{
    private const int Digits = 32;

    /// <summary>What the disk has, if that is whole.</summary>
    public static string? Known => LocalFile.ReadText(FilePath)?.Trim() is { } kept && IsWhole(kept) ? kept : null;

    public static string FilePath => LocalFile.PathOf("device.id");

    /// <summary>Nothing when the disk won't give or keep it: an inn begun with it could never be opened again.</summary>
    /// <param name="lost">What it was, if another file remembers.</param>
    public static string? Get(string? lost = null)
    {
        if (File.Exists(FilePath))
        {
            if (LocalFile.ReadText(FilePath)?.Trim() is not { } kept) return null;
            if (IsWhole(kept)) return kept;
            LocalFile.SetAside(FilePath);
        }

        string made = lost ?? RandomNumberGenerator.GetHexString(Digits, lowercase: true);
        return LocalFile.WriteText(FilePath, made + "\n") ? made : null;
    }

    public static bool IsWhole(string identifier) => identifier.Length == Digits && identifier.All(char.IsAsciiHexDigitLower);
}
