namespace Quillmoor.Tests.Resources;

public class PatchHistoryTests
{
    [Theory]
    [InlineData(99, "Android/a0.bundle")]
    [InlineData(100, "Android/all.zip")]
    public void ManyChangesComeAsAnArchive(int changes, string firstTarget)
    {
        PatchHistory server = PatchHistory.Read("123456\n/\n" + Line("all.zip", 7) + string.Concat(Enumerable.Range(0, changes).Select(i => Line($"a{i}.bundle", 1))));
        Assert.Equal(firstTarget, server.FindTargets(PatchHistory.ReadLocal("missing")).First(file => file.NeedDownload).Path);
    }

    [Fact]
    public void OnlyWhatIsMissingOrOtherNeedsADownload()
    {
        PatchHistory local = PatchHistory.Read("1\n/\n" + Line("same.bundle", 1) + Line("old.bundle", 1));
        PatchHistory server = PatchHistory.Read("2\n/\n" + Line("same.bundle", 1) + Line("old.bundle", 2) + Line("new.bundle", 3) + "||Windows/x.bundle||.bundle||1||x||5||Windows||\n");
        Assert.Equal(["Android/old.bundle", "Android/new.bundle"], server.FindTargets(local).Where(file => file.NeedDownload).Select(file => file.Path));
    }

    [Theory]
    [InlineData("")]
    [InlineData("half a li")]
    [InlineData("12\n/\n||Android/a.bundle||.bundle||no number||a||5||Android||\n")]
    public void ADamagedListMeansThatEverythingHasToCome(string text)
    {
        string path = Path.GetTempFileName();
        try
        {
            File.WriteAllText(path, text);
            PatchHistory local = PatchHistory.ReadLocal(path);
            Assert.Equal(0, local.Revision);
            Assert.Empty(local.Files);
        }
        finally { File.Delete(path); }
    }

    private static string Line(string name, uint crc) => $"||Android/{name}||.x||{crc}||{name}||5||Android||\n";
}
