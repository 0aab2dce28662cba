using System.Globalization;

namespace Orvane.Network.API.Definitions.PatchInfo;

/// <summary>A file that the patch server offers.</summary>
public class PatchInfo
{
    private const string Separator = "||";

    /// <summary>Names the entry; its last segment is the name of the local file.</summary>
    public string Path { get; set; }
    public string Extension { get; set; }
    public uint Crc { get; set; }
    public string FileNameInServer { get; set; }
    public long FileSize { get; set; }

    /// <summary>The platform that the file is made for.</summary>
    public string BuildTarget { get; set; }

    /// <summary>Not part of the list: the player's copy is missing or another one.</summary>
    public bool NeedDownload { get; set; }

    /// <summary>Null for a line that is about something else. A number that cannot be read throws.</summary>
    public static PatchInfo? CreatePatchInfoFromString(string line)
    {
        string[] parts = line.Split(Separator);
        return parts.Length < 7 ? null : new()
        {
            Path = parts[1],
            Extension = parts[2],
            Crc = uint.Parse(parts[3], CultureInfo.InvariantCulture),
            FileNameInServer = parts[4],
            FileSize = long.Parse(parts[5], CultureInfo.InvariantCulture),
            BuildTarget = parts[6],
        };
    }

    public static string CreatePatchInfoString(PatchInfo info) => string.Create(CultureInfo.InvariantCulture,
        $"||{info.Path}||{info.Extension}||{info.Crc}||{info.FileNameInServer}||{info.FileSize}||{info.BuildTarget}||\n");
}
