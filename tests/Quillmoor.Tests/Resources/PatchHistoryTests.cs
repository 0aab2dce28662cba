/*
 * Checks how a patch list is parsed and compared with the local one to find what must be
 * downloaded. List and Line build the texts, and damaged lists must end as None or null.
 */
namespace Quillmoor.Tests.ResourcesTests;

public class PatchHistoryTests
{
    [Theory]
    [InlineData(99, "Android/a0.bundle")]
    [InlineData(100, "Android/all.zip")]
    public void ManyChangesComeAsAnArchive(int changes, string firstTarget)
    {
        // The archive stands first in the list, so with 99 changes it must be passed over for
        // a0.bundle; from 100 on it is chosen.
        PatchHistory server = List(123456, [Line("all.zip", 7), .. Enumerable.Range(0, changes).Select(i => Line($"a{i}.bundle", 1))]);
        Assert.Equal(firstTarget, server.GenPatchTargets(PatchHistory.None).First(file => file.NeedDownload).Path);
    }

    [Fact]
    public void OnlyWhatIsMissingOrOtherNeedsADownload()
    {
        PatchHistory local = List(1, Line("same.bundle", 1), Line("old.bundle", 1));
        // The server names old.bundle twice, first with the local checksum 1 and then with 2. The
        // later line counts, and the file is still fetched only once. The Windows line is left
        // out.
        PatchHistory server = List(2, Line("same.bundle", 1), Line("old.bundle", 1), Line("old.bundle", 2), Line("new.bundle", 3),
            "||Windows/x.bundle||.bundle||1||x||5||Windows||\n");
        Assert.Equal(["Android/old.bundle", "Android/new.bundle"],
            server.GenPatchTargets(local).Where(file => file.NeedDownload).Select(file => file.Path));
    }

    [Theory]
    [InlineData("")]
    [InlineData("half a li")]
    [InlineData("12\n/\n||Android/a.bundle||.bundle||no number||a||5||Android||\n")]
    public void ADamagedListMeansThatEverythingHasToCome(string text)
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory("quillmoor-list-");
        try
        {
            File.WriteAllText(Path.Combine(folder.FullName, "list.txt"), text);
            // None is one shared instance, and against it everything listed is missing.
            Assert.Same(PatchHistory.None, PatchHistory.LoadClientPatchHistory(folder.FullName, "list.txt"));
        }
        finally { folder.Delete(recursive: true); }
    }

    [Theory]
    [InlineData("..")]
    [InlineData("C:x.bundle")]
    [InlineData("")]
    public void AListThatNamesNoPlainFileIsNoList(string name) => Assert.Null(PatchHistory.Parse("1\n/\n" + Line(name, 1)));

    /// <summary>
    /// The first line ends in \r\n and the others in \n, so both endings must be read.
    /// </summary>
    private static PatchHistory List(int revision, params string[] lines) => PatchHistory.Parse($"{revision}\r\n/\n{string.Concat(lines)}")!;

    private static string Line(string name, uint crc) => $"||Android/{name}||.x||{crc}||{name}||5||Android||\n";
}
