using Kestrom.Engine.Patching;
using Orvane.Network.API.Definitions.PatchInfo;

namespace Quillmoor;

/// <summary>A patch list as the client reads it: the server's, or the one of the last patch that is in place.</summary>
public sealed class PatchHistory
{
    private const string ArchiveExtension = ".zip", BuildTarget = SharedConstants.BuildTargetAndroid;

    /// <summary>By path.</summary>
    private readonly Dictionary<string, PatchInfo> files = new(StringComparer.Ordinal);

    private PatchHistory(int revision, IEnumerable<PatchInfo> listed)
    {
        Revision = revision;
        foreach (PatchInfo file in listed) files[file.Path] = file;
    }

    /// <summary>Of a client that has nothing yet.</summary>
    public static PatchHistory None { get; } = new(0, []);

    public int Revision { get; }

    /// <summary>So is a list of which only the revision was read.</summary>
    public bool IsEmpty => files.Count == 0;

    /// <summary>Nothing for a text that is no patch list, or that names a place outside the data folder. The revision alone is a list.</summary>
    public static PatchHistory? Parse(string text)
    {
        string[] lines = text.Split('\n');
        if (!int.TryParse(lines[0], CultureInfo.InvariantCulture, out int revision)) return null;
        try
        {
            List<PatchInfo> listed = [.. lines.Select(PatchInfo.CreatePatchInfoFromString).OfType<PatchInfo>()];
            return listed.TrueForAll(HasPlainName) ? new(revision, listed) : null;
        }
        catch (Exception problem) when (problem is FormatException or OverflowException)
        {
            return null;
        }
    }

    /// <summary>
    /// What the data folder really holds of the last patch. A bundle that is missing or damaged counts as never fetched; so does
    /// everything when the list itself is.
    /// </summary>
    public static PatchHistory LoadClientPatchHistory(string folder, string listName)
    {
        LocalFile.DeleteUnfinished(folder, ClientConstants.AssetSuffix, ArchiveExtension);
        if (LocalFile.ReadText(Path.Combine(folder, listName)) is not { } text) return None;
        if (Parse(text) is not { } list)
        {
            LoggerQM.Error("The list of the last patch can't be read; everything is fetched anew.");
            return None;
        }

        List<PatchInfo> bundles = list.Ending(ClientConstants.AssetSuffix);
        int damaged = bundles.RemoveAll(bundle => !IsWhole(Path.Combine(folder, FileNameOf(bundle)), bundle.Crc));
        if (damaged == 0) return list;
        LoggerQM.Error($"{damaged} downloaded files are missing or damaged and are fetched anew.");
        return new(0, bundles);
    }

    /// <summary>Its name in the data folder.</summary>
    public static string FileNameOf(PatchInfo file) => file.Path.Split('/', '\\')[^1];

    /// <summary>The bundles that this client uses, or their archives when many have changed; marked when the local copy is not the same.</summary>
    public List<PatchInfo> GenPatchTargets(PatchHistory local)
    {
        int changed = files.Values.Count(file => file.Path.EndsWith(ClientConstants.AssetSuffix, StringComparison.Ordinal)
            && file.Path.Contains(BuildTarget, StringComparison.Ordinal) && !local.Has(file));
        bool areFew = changed < ClientConstants.FileCountDiffToDownloadZipPatchFile;
        List<PatchInfo> targets = Ending(areFew ? ClientConstants.AssetSuffix : ArchiveExtension);
        foreach (PatchInfo file in targets) file.NeedDownload = !local.Has(file);
        return targets;
    }

    /// <summary>This client's bundles that are gone from the server's list.</summary>
    public List<PatchInfo> BundlesGoneFrom(PatchHistory server)
    {
        HashSet<string> kept = [.. server.Ending(ClientConstants.AssetSuffix).Select(FileNameOf)];
        return Ending(ClientConstants.AssetSuffix).FindAll(bundle => !kept.Contains(FileNameOf(bundle)));
    }

    private static bool HasPlainName(PatchInfo file) =>
        FileNameOf(file) is not ("" or "." or "..") and var name && name.IndexOfAny([':', .. Path.GetInvalidFileNameChars()]) < 0;

    private static bool IsWhole(string path, uint crc) => LocalFile.ReadBytes(path) is { } data && PatchCRC32.Instance.ComputeChecksum(data) == crc;

    private bool Has(PatchInfo file) => files.TryGetValue(file.Path, out PatchInfo? own) && own.Crc == file.Crc;

    private List<PatchInfo> Ending(string extension) =>
        [.. files.Values.Where(file => file.BuildTarget == BuildTarget && file.Path.EndsWith(extension, StringComparison.Ordinal))];
}
