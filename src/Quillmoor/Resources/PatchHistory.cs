using System.Globalization;
using Orvane.Network.API.Definitions.PatchInfo;

namespace Quillmoor;

/// <summary>A patch list as the client reads it: the server's, or the one of the last patch that is in place.</summary>
public sealed class PatchHistory
{
    /// <summary>From so many changed bundles on, the archives are fetched instead.</summary>
    private const int ArchiveThreshold = 100;

    private const string ArchiveExtension = ".zip", BuildTarget = "Android";

    private PatchHistory(int revision, IEnumerable<string> lines)
    {
        Revision = revision;
        foreach (string line in lines)
            if (PatchInfo.CreatePatchInfoFromString(line) is { } file) Files[file.Path] = file;
    }

    public int Revision { get; }

    /// <summary>Every file by its path.</summary>
    public Dictionary<string, PatchInfo> Files { get; } = new(StringComparer.Ordinal);

    /// <summary>The list in the data folder. A missing or damaged one means that everything has to come.</summary>
    public static PatchHistory ReadLocal(string path)
    {
        try
        {
            if (File.Exists(path)) return Read(File.ReadAllText(path));
        }
        catch (Exception problem) when (problem is FormatException or OverflowException or IOException or UnauthorizedAccessException)
        {
            LoggerQM.Error("The list of the last patch can't be read: " + problem.Message);
        }

        return new(0, []);
    }

    /// <summary>Throws when the text is no patch list.</summary>
    public static PatchHistory Read(string text)
    {
        string[] lines = text.Split('\n');
        return new(ReadRevision(text), lines);
    }

    /// <summary>The first line, which may be all there is of the text.</summary>
    public static int ReadRevision(string text)
    {
        string first = text.Split('\n', 2)[0].Trim();
        return int.TryParse(first, CultureInfo.InvariantCulture, out int revision)
            ? revision
            : throw new FormatException("No Version Number in server patch list");
    }

    /// <summary>The files that this client uses, marked when the local copy is missing or another one.</summary>
    public List<PatchInfo> FindTargets(PatchHistory local)
    {
        bool IsSame(PatchInfo file) => local.Files.TryGetValue(file.Path, out PatchInfo? own) && own.Crc == file.Crc;

        int changed = Files.Values.Count(file =>
            file.Path.EndsWith(ClientConstants.AssetSuffix, StringComparison.Ordinal) && file.Path.Contains(BuildTarget, StringComparison.Ordinal) && !IsSame(file));
        string extension = changed < ArchiveThreshold ? ClientConstants.AssetSuffix : ArchiveExtension;
        DebugPellix.Log($"PATCH DOWNLOAD EXTENSION : {extension}");
        List<PatchInfo> targets = [.. Files.Values.Where(file =>
            file.BuildTarget == BuildTarget && file.Path.EndsWith(extension, StringComparison.Ordinal))];
        foreach (PatchInfo file in targets) file.NeedDownload = !IsSame(file);
        return targets;
    }
}
