/*
 * Checks the checksum and the unpacking of patch archives. Pack writes a small archive into a
 * temporary folder, and the tests unpack it into the subfolder "to" beside it. xUnit makes a new
 * instance for each case, so every case has its own folder, which Dispose deletes.
 */
using System.IO.Compression;
using Kestrom.Engine.Patching;
using Pellix.FileCompression.Net35.ZipUtil;

namespace Kestrom.Engine.Tests.Patching;

public sealed class PatchTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("", 0)]
    [InlineData("123456789", 0xE3069283)]
    public void Checksum_is_the_known_one(string text, uint expected) =>
        Assert.Equal(expected, PatchCRC32.Instance.ComputeChecksum([.. text.Select(c => (byte)c)]));

    [Fact]
    public void Archives_unpack_over_what_is_there()
    {
        string archive = Pack("tables/", "tables/heroes.csv", "new.txt");
        Directory.CreateDirectory(Path.Combine(folder, "to/tables"));
        // Longer than the new content, so its tail would remain if the file were overwritten
        // without being shortened.
        File.WriteAllText(Path.Combine(folder, "to/tables/heroes.csv"), "a much longer text than the new one");

        int entries = 0;
        PellixZipUtil.Unzip(Path.Combine(folder, "to"), archive, () => entries++);

        // The folder entry "tables/" counts as well, both in the callback and in the total.
        Assert.Equal((3, 3), (entries, PellixZipUtil.GetTotalEntries([archive])));
        Assert.Equal("tables/heroes.csv", File.ReadAllText(Path.Combine(folder, "to/tables/heroes.csv")));
        Assert.True(File.Exists(Path.Combine(folder, "to/new.txt")));
    }

    [Theory]
    [InlineData("../outside.txt")]
    [InlineData("../to-gether/outside.txt")]
    [InlineData("/outside.txt")]
    public void Entries_leading_out_of_the_folder_are_refused(string entry)
    {
        string archive = Pack("first.txt", entry);
        string[] before = Directory.GetFileSystemEntries(folder);
        Assert.Throws<IOException>(() => PellixZipUtil.Unzip(Path.Combine(folder, "to"), archive));
        Assert.Equal(["first.txt"], Directory.GetFiles(Path.Combine(folder, "to")).Select(Path.GetFileName));
        // Listed after packing, so the archive is already in the earlier count and the one
        // addition is the folder "to".
        Assert.Equal(before.Length + 1, Directory.GetFileSystemEntries(folder).Length);
    }

    /// <summary>
    /// Each file holds its own entry name as its text. The archive is closed on return, so the
    /// caller can read it at once.
    /// </summary>
    private string Pack(params string[] entries)
    {
        string name = Path.Combine(folder, "patch.zip");
        using ZipArchive archive = ZipFile.Open(name, ZipArchiveMode.Create);
        foreach (string entry in entries)
        {
            using StreamWriter writer = new(archive.CreateEntry(entry).Open());
            if (!entry.EndsWith('/')) writer.Write(entry);
        }
        return name;
    }
}
