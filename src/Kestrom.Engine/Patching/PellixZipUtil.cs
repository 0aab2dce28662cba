using System.IO.Compression;
using Kestrom.Engine.Files;

namespace Pellix.FileCompression.Net35.ZipUtil;

/// <summary>Unpacks the archives of a patch.</summary>
public static class PellixZipUtil
{
    /// <summary>Unpacks the archive into the folder, over what is there, and runs the action after each entry.</summary>
    public static void Unzip(string path, string utf8Name, Action? action = null)
    {
        string folder = Path.TrimEndingDirectorySeparator(Path.GetFullPath(path)) + Path.DirectorySeparatorChar;
        using ZipArchive archive = Open(utf8Name);
        foreach (ZipArchiveEntry entry in archive.Entries)
        {
            string target = Path.GetFullPath(Path.Combine(folder, entry.FullName));
            if (!target.StartsWith(folder, StringComparison.Ordinal)) throw new IOException($"The entry {entry.FullName} leads out of {folder}");
            if (entry.Name == "")
            {
                Directory.CreateDirectory(target);
            }
            else
            {
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                entry.ExtractToFile(target, overwrite: true);
            }
            action?.Invoke();
        }
    }

    /// <summary>How many files and folders the archives hold together.</summary>
    public static int GetTotalEntries(IEnumerable<string> inputFileNames) => inputFileNames.Sum(name =>
    {
        using ZipArchive archive = Open(name);
        return archive.Entries.Count;
    });

    /// <summary>What has just been downloaded is what virus scanners look into.</summary>
    private static ZipArchive Open(string name) => Patience.Long.Try(() => ZipFile.OpenRead(name));
}
