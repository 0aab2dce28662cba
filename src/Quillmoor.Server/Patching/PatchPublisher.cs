using System.IO.Compression;
using System.Text;
using Kestrom.Engine.Files;
using Kestrom.Engine.Patching;
using Orvane.Network.API.Definitions.PatchInfo;

namespace Quillmoor.Server.Patching;

/// <summary>Makes a patch of the bundles in a folder: a list, and an archive of them all for clients that lack many.</summary>
internal static class PatchPublisher
{
    private const string BuildTarget = SharedConstants.BuildTargetAndroid;
    private static readonly string[] listNames = ["patchlist_client_nastage.txt", "patchlist_client_naqa.txt"];

    public static void Publish(string bundles, string published)
    {
        Directory.CreateDirectory(bundles);
        List<string> files = Directory.GetFiles(bundles, "*" + BundleNames.Suffix).Order(StringComparer.Ordinal).ToList();
        List<PatchInfo> infos = files.ConvertAll(Describe);
        int revision = RevisionOf(infos);

        string archive = Path.Combine(published, $"bundles.{revision}.zip");
        string[] lists = Array.ConvertAll(listNames, name => Path.Combine(published, name));

        // A start with nothing new writes nothing, and so works on a full disk. The lists come last: they vouch for the archive.
        if (File.Exists(archive) && lists.All(File.Exists) && lists.Select(ReadText).Distinct().SequenceEqual([ListAll()])) return;
        Patience.Long.Empty(published);
        Pack(files, archive);
        string list = ListAll();
        Array.ForEach(lists, path => File.WriteAllText(path, list));

        string ListAll() =>
            new PatchListInfo { Revision = revision, PatchRootPath = "/", PatchInfoList = [.. infos, Describe(archive)] }.Serialize();
    }

    private static PatchInfo Describe(string path)
    {
        byte[] bytes = Patience.Long.Try(() => File.ReadAllBytes(path));
        string name = Path.GetFileName(path);
        return new()
        {
            Path = $"{BuildTarget}/{name}",
            Extension = Path.GetExtension(path),
            Crc = PatchCRC32.Instance.ComputeChecksum(bytes),
            FileNameInServer = name,
            FileSize = bytes.Length,
            BuildTarget = BuildTarget,
        };
    }

    // Six digits that change with any name or content.
    private static int RevisionOf(List<PatchInfo> infos)
    {
        string lines = string.Concat(infos.Select(PatchInfo.CreatePatchInfoString));
        return 100_000 + (int)(PatchCRC32.Instance.ComputeChecksum(Encoding.UTF8.GetBytes(lines)) % 900_000);
    }

    private static void Pack(List<string> files, string archive)
    {
        using ZipArchive zip = ZipFile.Open(archive, ZipArchiveMode.Create);
        foreach (string file in files) Patience.Long.Try(() => zip.CreateEntryFromFile(file, Path.GetFileName(file)));
    }

    private static string ReadText(string path) => Patience.Long.Try(() => File.ReadAllText(path));
}
