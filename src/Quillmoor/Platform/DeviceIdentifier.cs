using System.Security.Cryptography;

namespace Quillmoor;

/// <summary>Tells this installation from every other: 32 random hex digits, made once. A guest's inn hangs on it, so only the player may read it.</summary>
public static class DeviceIdentifier
{
    private const int Digits = 32;

    public static string Get()
    {
        string path = LocalFile.PathOf("device.id");
        if (File.Exists(path) && File.ReadAllText(path).Trim() is { Length: Digits } known) return known;
        string made = RandomNumberGenerator.GetHexString(Digits, lowercase: true);
        LocalFile.WriteText(path, made + "\n", isPrivate: true);
        return made;
    }
}
