/*
 * Checks that the local files for settings and marks survive damage, blocked writes, locks and a
 * restart. Each test has its own temporary folder, which the constructor passes to the game
 * through Host.Current, so a host with that folder must be in place before anything is loaded or
 * saved. The settings tests put a file there, load it with a SettingHolder, and compare the values
 * or the file that a later change writes. Dispose sets a plain host again and deletes the folder.
 */
using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor.Tests.FoundationTests;

public sealed class SmallFileTests : IDisposable
{
    private const string SavedByAnEarlierVersion = """
        {"EffectSound":1,"BGM":1,"PushNoti":0,"Resolution":0,"Language":0,"LoginType":1,"NextNoticeTime":1,"SystemMessage":0,
        "NextStarterPackageTime":1,"NextMonthlyPackageTime":1,"NextWeeklyPackageTime":1,"NextDungeonPackageTime":1}
        """;

    /// <summary>
    /// The closing brace is left off so that a case can either close the object at once or add a
    /// Resolution first.
    /// </summary>
    private const string AllChosenBut = """
        {"EffectSound":0,"BGM":0,"PushNoti":1,"Language":5,"LoginType":1,"NextNoticeTime":9,"SystemMessage":1,"HasMovingCode":1,
        "NextStarterPackageTime":9,"NextMonthlyPackageTime":9,"NextWeeklyPackageTime":9,"NextDungeonPackageTime":9
        """;

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("quillmoor-files-");

    public SmallFileTests() => Host.Current = new HeadlessHost { DataFolder = folder.FullName, Language = "ko" };

    public void Dispose()
    {
        Host.Current = new HeadlessHost();
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// Values before the damage are kept: the text cut off in "Langu" still gives BGM 0, while a
    /// bare BGM gives the default 1. A byte order mark or a missing file is not damage and leaves
    /// no .damaged copy.
    /// </summary>
    [Theory]
    [InlineData(null, 1, false)]
    [InlineData("\uFEFF{\"BGM\":0}", 0, false)]
    [InlineData("{\"BGM\":0,\"Langu", 0, true)]
    [InlineData("{\"BGM\":0,\"OfALaterVersion\":3,\"PushNoti\":\"much\"}", 0, true)]
    [InlineData("BGM", 1, true)]
    public void SettingsKeepWhatCanBeReadAndGetTheRest(string? stored, int music, bool isSetAside)
    {
        if (stored is not null) File.WriteAllText(SavePath, stored);
        SettingHolder settings = new();
        settings.LoadLocalSetting();
        settings.SetSettingValue(SettingTypes.Resolution, 2);
        Dictionary<string, long> written = System.Text.Json.JsonSerializer.Deserialize<Dictionary<string, long>>(File.ReadAllText(SavePath))!;
        // Just values that were read or set are written; a BGM that came from the default stays
        // out of the file.
        Assert.Equal((2, music == 0), (written["Resolution"], written.ContainsKey("BGM")));
        Assert.Equal((music, 1), (settings.GetSettingValue(SettingTypes.BGM), settings.GetSettingValue(SettingTypes.Language)));
        Assert.Equal(isSetAside, File.Exists(SavePath + ".damaged"));
    }

    /// <summary>
    /// With a card, a stored Resolution of 0 counts as the player's choice, except in
    /// SavedByAnEarlierVersion, where it gives way to 2. Without a card or a file the answer is 0.
    /// </summary>
    [Theory]
    [InlineData(false, null, 0)]
    [InlineData(true, null, 2)]
    [InlineData(true, "{\"BGM\":1,\"Resolution\":0}", 0)]
    [InlineData(true, SavedByAnEarlierVersion, 2)]
    [InlineData(true, AllChosenBut + "}", 2)]
    [InlineData(true, AllChosenBut + ",\"Resolution\":0}", 0)]
    public void AGraphicsCardGetsTheFinestPictureUntilThePlayerChooses(bool hasCard, string? stored, int resolution)
    {
        Host.Current = new Machine(hasCard) { DataFolder = folder.FullName };
        if (stored is not null) File.WriteAllText(SavePath, stored);
        SettingHolder settings = new();
        settings.LoadLocalSetting();
        Assert.Equal(resolution, settings.GetSettingValue(SettingTypes.Resolution));
    }

    [Fact]
    public void ASettingThatFoundNoRoomLeavesTheOldFileAndIsWrittenAtTheNextChance()
    {
        SettingHolder settings = new();
        settings.LoadLocalSetting();
        settings.SetSettingValue(SettingTypes.PushNoti, 1);
        // A folder in the place of the .new file makes the save fail before the old file is
        // touched.
        DirectoryInfo obstacle = Directory.CreateDirectory(SavePath + ".new");
        settings.SetSettingValue(SettingTypes.BGM, 0);
        Assert.Equal("{\"PushNoti\":1}", File.ReadAllText(SavePath));
        obstacle.Delete();
        // The value is already 0 in memory, yet setting it again must write, because the last
        // write failed.
        settings.SetSettingValue(SettingTypes.BGM, 0);
        Assert.Equal("{\"PushNoti\":1,\"BGM\":0}", File.ReadAllText(SavePath));
    }

    [Fact]
    public void SettingsThatCannotBeReadAreNotWrittenOver()
    {
        if (!OperatingSystem.IsLinux()) return;
        // This file can be opened, but reading it from the start fails.
        const string unreadable = "/proc/self/mem";
        File.CreateSymbolicLink(SavePath, unreadable);
        SettingHolder settings = new();
        settings.LoadLocalSetting();
        settings.SetSettingValue(SettingTypes.BGM, 0);
        // The link itself was moved aside, as its target shows, and a new file took its place.
        Assert.Equal((unreadable, "{\"BGM\":0}"), (new FileInfo(SavePath + ".damaged").LinkTarget, File.ReadAllText(SavePath)));
    }

    [Fact]
    public void SettingsThatAnotherProgramHoldsAreWaitedForAndThenLeftAsTheyAre()
    {
        const string stored = "{\"BGM\":0}";
        File.WriteAllText(SavePath, stored);
        SettingHolder settings = new();
        FileStream scanner = new(SavePath, FileMode.Open, FileAccess.Read, FileShare.None);
        // The lock goes away on another thread, perhaps after loading has begun, so the load must
        // outlast it.
        Task.Run(scanner.Dispose);
        settings.LoadLocalSetting();
        Assert.Equal(0, settings.GetSettingValue(SettingTypes.BGM));

        // This lock lasts for the whole load. As the content stayed unknown, the next change must
        // not overwrite it.
        using (new FileStream(SavePath, FileMode.Open, FileAccess.Read, FileShare.None)) settings.LoadLocalSetting();
        settings.SetSettingValue(SettingTypes.Resolution, 2);
        Assert.Equal(stored, File.ReadAllText(SavePath));
    }

    [Fact]
    public void MarksOutliveARestartAndTellWhenTheLastOneGoes()
    {
        Marks before = new(), after = new();
        // The second 1203 is neither told nor stored again.
        Array.ForEach([1203, 1377, 1203], before.Add);
        Assert.Equal(("+1203+1377", "[1203,1377]"), (before.Told, File.ReadAllText(LocalFile.PathOf("marks.dat"))));
        after.Load();
        // Loading alone tells nothing that the test relies on; this call reports the loaded marks
        // as added. Removing the unknown 9 is silent, and "none" follows the last real removal.
        after.InitializeNewItemEvents();
        Array.ForEach([9, 1377, 1203], after.Remove);
        Assert.Equal("+1203+1377-1377-1203 none", after.Told);
    }

    private sealed class Machine(bool hasCard) : HeadlessHost
    {
        public override bool HasGraphicsCard => hasCard;
    }

    private sealed class Marks : NewMarkLocalStorageBase<int>
    {
        public string Told { get; private set; } = "";

        protected override string SavePath => LocalFile.PathOf("marks.dat");

        protected override void OnAddNewItem(int id) => Told += "+" + id;

        protected override void OnRemoveNewItem(int id) => Told += "-" + id;

        protected override void OnRemoveAllNewItems() => Told += " none";
    }
}
