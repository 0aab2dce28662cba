/*
 * Plays whole starts of the game against a server whose answers the test can hold, drop or replace
 * through game.Proxy. A test usually prepares a device folder or a proxy rule, calls StartOn, and
 * then goes through the windows with Play, Await, Download and Restarts. A device's folder
 * outlives a start, so a second StartOn with the same name meets what the first one left. Faults
 * that a test provokes must be announced with AllowErrors. The helpers at the end make tables,
 * archives and damaged files.
 */
using System.IO.Compression;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.ResourcesTests;

/// <summary>The road of the real program, and every way in which it can be cut.</summary>
public sealed class PatchingTests : IDisposable
{
    private const string ListName = "patchlist_client_nastage.txt", Table = "text.PlayerExpSpec_Data.bundle";
    private const string ListFailed = "Download PatchList Failed, Please Restart the game";

    private readonly PlayedGame game = new(patches: true);

    private static MainTitlePanel Title => MainTitlePanel.Instance!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheFirstStartDownloadsAnArchiveTheNextNothingAndALaterOneWhatHasChanged()
    {
        game.StartOn("device");
        // The first Cancel refuses the download and brings the question whether to leave; the
        // second refuses to leave and leads back to the download. Nothing may have been fetched by
        // then.
        Play("tap UiWinSimpleConfirm/Cancel");
        Assert.Equal(ConstString.UI_ApplicationExitMsg, Await<UiWinSimpleConfirm>().MessageLabel.Text);
        Play("tap UiWinSimpleConfirm/Cancel");
        Assert.Equal(0, game.Proxy.Count(".zip"));
        Download();
        EnterAsGuest("Marla");
        // The proxy counts on over all starts, so the numbers below are totals. The second start
        // adds one request for the list and none for files.
        Assert.Equal((1, 0, 2), (game.Proxy.Count(".zip"), game.Proxy.Count(".bundle"), game.Proxy.Count(ListName)));
        Assert.Empty(Directory.GetFiles(Folder, "*.zip"));

        game.StartOn("device");
        EnterAgain();
        Assert.Equal(("Marla", 1, 3), (PlayedGame.Account.UserName, game.Proxy.Count(".zip"), game.Proxy.Count(ListName)));

        game.Publish(folder => WriteTable(folder, maxStamina: 77));
        game.StartOn("device");
        Download();
        EnterAgain();
        // One changed table comes as a single bundle, and the archive count stays at 1.
        Assert.Equal((1, 1, 77), (game.Proxy.Count(".zip"), game.Proxy.Count(".bundle"), PlayedGame.Account.MaxStamina));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void WhateverACutLeavesBehindTheNextStartEndsWithWholeFiles()
    {
        game.AllowErrors("fetched anew");
        game.StartOn("whole");
        Download();
        string whole = Folder;
        // Asks says whether a download window is accepted after the cut. Where it is false, an
        // open window fails the test, because the device already has all it needs.
        byte[] archive = Archive(Directory.GetFiles(whole, "*.bundle"));
        (string Name, bool Asks, Action<string> Cut)[] cuts =
        [
            ("half a download", true, folder =>
            {
                Array.ForEach([.. Directory.GetFiles(folder, "*.bundle"), Path.Combine(folder, ListName)], File.Delete);
                // A download carries the ending .new until it is complete, so these 1000 bytes
                // must not be taken for an archive.
                File.WriteAllBytes(Path.Combine(folder, "bundles.1.zip.new"), archive[..1000]);
            }),
            ("half unpacked", false, folder =>
            {
                // Here the archive is complete under its final name. Unpacking must start over,
                // bring back the missing prefabs and replace the halved table, all without asking.
                File.WriteAllBytes(Path.Combine(folder, "bundles.1.zip"), archive);
                Array.ForEach(Bundles(folder, BundleNames.Prefab), File.Delete);
                Halve(Path.Combine(folder, Table));
            }),
            ("half a list", true, folder => Halve(Path.Combine(folder, ListName))),
            ("an empty list", true, folder => File.WriteAllText(Path.Combine(folder, ListName), "")),
            ("half a file", true, folder => Halve(Path.Combine(folder, Table))),
            ("many files gone", true, folder => Array.ForEach(Bundles(folder, BundleNames.Text), File.Delete)),
        ];
        foreach ((string name, bool asks, Action<string> cut) in cuts)
        {
            string folder = game.FolderOf(name);
            // Each cut gets a folder of its own with a full copy, so no cut builds on the damage
            // of another.
            foreach (string file in Directory.GetFiles(whole)) File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
            cut(folder);
            game.StartOn(name);
            // A start ends either with a window or with the title ready to be touched, and which
            // one depends on the cut.
            Until(() => Stack.Count > 0 || Title.TouchTheScreenLabel.Alpha > 0);
            if (asks && Stack.Count > 0) Download();
            Assert.True(Stack.Count == 0, name);
            Assert.Equal(Patched(whole), Patched(folder));
        }

        EnterAsGuest("Marla");
    }

    [Fact]
    public void WhatIsLostAfterTheCheckIsFetchedAnewAfterANotice()
    {
        game.AllowErrors("There is no downloaded table", "can't be read", "Can't read TextAsset", "fetched anew", "AssetBundle", "No such hero actor",
            "is missing");
        // Each loss strikes a folder that the round before has made whole again.
        Action<string>[] losses =
        [
            folder => File.Delete(Path.Combine(folder, Table)),
            folder => Halve(Path.Combine(folder, Table)),
            folder => Array.ForEach(Directory.GetFiles(folder, "*.bundle"), File.Delete),
            folder => Halve(Path.Combine(folder, "prefab.innkeeper_01.bundle")),
            folder => File.Delete(Path.Combine(folder, "prefab.kit.bundle")),
        ];
        game.StartOn("device");
        Download();
        EnterAsGuest("Marla");
        foreach (Action<string> lose in losses)
        {
            game.StartOn("device");
            // The patch check is over once the title can be touched. Only then are files taken
            // away, so it is the loading after Start that has to notice.
            Play("wait Touch");
            lose(Folder);
            Play("tap Start");
            Restarts(() => Dismiss(Game.IntroLangSpec.FindByName("Title_DataBroken")));
            Download();
            EnterAgain();
            Assert.Equal("Marla", PlayedGame.Account.UserName);
        }
    }

    [Fact]
    public void AnArchiveLeftBehindIsNotUnpackedOverNewerFiles()
    {
        game.StartOn("device");
        Download();
        // This archive holds the table from before the publishing. If it were unpacked after the
        // download, MaxStamina would not be 77.
        File.WriteAllBytes(Path.Combine(Folder, "bundles.1.zip"), Archive(Path.Combine(Folder, Table)));
        game.Publish(folder => WriteTable(folder, maxStamina: 77));
        game.StartOn("device");
        Download();
        EnterAsGuest("Marla");
        Assert.Equal(77, PlayedGame.Account.MaxStamina);
    }

    [Fact]
    public void OnlyBundlesThatTheServerNoLongerListsAreCleanedAway()
    {
        game.StartOn("device");
        Download();
        Assert.Equal((false, true), (IsKept("gone.bundle"), IsKept(Table)));

        game.StartOn("device");
        Play("wait Touch");
        // The second start finds an equal revision and so has no full server list. A file that is
        // missing from such a list must not be deleted.
        Assert.True(IsKept("unknown.bundle"), "Of an equal patch only the revision is read.");

        static bool IsKept(string name)
        {
            string file = Path.Combine(Folder, name);
            // Only a missing file is created, so the real table is not overwritten with an empty
            // one. The list built below names just this file, which makes it the one candidate for
            // cleaning.
            if (!File.Exists(file)) File.WriteAllText(file, "");
            PatchHistory local = PatchHistory.Parse($"1\n/\n||Android/{name}||.bundle||0||{name}||0||Android||\n")!;
            Game.ResourceManager.CleanStalePatchData(local);
            return File.Exists(file);
        }
    }

    [Theory]
    [InlineData("broken")]
    [InlineData("../outside.bundle")]
    public void AnArchiveThatCannotBeUnpackedIsFetchedAnewAfterANotice(string entry)
    {
        game.AllowErrors("[UNZIP PATCH] FAILED");
        using (FileStream file = File.Create(Path.Combine(game.FolderOf("device"), "bundles.1.zip")))
        {
            // The stream stays open because a zip gets its directory of entries only when the
            // ZipArchive is disposed, and the file can be halved only after that. The half without
            // the directory can't be opened as an archive.
            using (ZipArchive zip = new(file, ZipArchiveMode.Create, leaveOpen: true)) zip.CreateEntry(entry);
            if (entry == "broken") file.SetLength(file.Length / 2);
        }

        game.StartOn("device");
        Restarts(() => Dismiss(ListFailed));
        Download();
        // The entry with ".." would land beside the device's folder if its path were followed.
        Assert.False(File.Exists(Path.Combine(Folder, "..", "outside.bundle")));
    }

    [Fact]
    public void AFullDiskIsNamedWhenTheArchiveFindsNoRoom()
    {
        const string FullDisk = "/dev/full";
        // The device exists on Linux, where every write to it fails for lack of space. Elsewhere
        // the test ends here without checking anything.
        if (!File.Exists(FullDisk)) return;
        game.AllowErrors("[UNZIP PATCH] FAILED");
        File.WriteAllBytes(Path.Combine(game.FolderOf("device"), "bundles.1.zip"), Archive(ContentFile));
        // The link has the name of the archive's only entry, so unpacking that entry writes to the
        // full device.
        File.CreateSymbolicLink(Path.Combine(game.FolderOf("device"), Path.GetFileName(ContentFile)), FullDisk);

        // Whoever unpacks onto the device has it alone, and tests of several processes may want it at once.
        using Mutex turn = new(false, @"Global\quillmoor-full-disk");
        turn.WaitOne();
        try
        {
            game.StartOn("device");
            Restarts(() => Dismiss(Game.IntroLangSpec.FindByName("Title_DiskFull")));
        }
        finally
        {
            // Released even after a failed check, so that other test processes need not wait for
            // this one to exit.
            turn.ReleaseMutex();
        }

        Download();
    }

    [Fact]
    public void AListThatDoesNotComeEndsInANoticeThatStartsAnew()
    {
        game.AllowErrors("Cannot Load Patch File");
        (string Title, Action Break)[] troubles =
        [
            ("Error:Error", () => game.Proxy.Drop(ListName)),
            ("Error:404", () => game.Proxy.Answer(ListName, "123456\n", status: 404)),
            ("Error:200", () => game.Proxy.Answer(ListName, "<html>Please sign in to the hotel's network</html>")),
        ];
        game.StartOn("device");
        foreach ((string title, Action trouble) in troubles)
        {
            trouble();
            Assert.Equal(title, Await<UiWinErrorNotification>().TitleLabel.Text);
            // Cleared after each trouble, so that the next one stands alone and the download at
            // the end finds a working server.
            game.Proxy.ClearRules();
            Restarts(() => Dismiss(ListFailed));
        }

        Download();
    }

    [Fact]
    public void AFileThatBreaksOffIsDamagedOrFindsNoRoomWaitsForThePlayer()
    {
        game.AllowErrors("CRC Error", "can't be written");
        game.Proxy.Answer(".zip", "something else");
        game.StartOn("device");
        Play("wait UiWinSimpleConfirm", "tap UiWinSimpleConfirm/OK");
        Assert.Contains("damaged", Await<UiWinSimpleNotification>().MessageLabel.Text);
        // Leaves time for a further try, which must not come while the window is open. The count
        // of 3 shows that the archive was tried three times before the player was asked.
        Play("wait 2");
        Assert.Equal(3, game.Proxy.Count(".zip"));
        Assert.Empty(Directory.GetFiles(Folder, "*.zip*"));

        game.Proxy.Drop(".zip");
        Play("tap UiWinSimpleNotification/OK");
        Assert.Equal("Data Transfer Error : Error", Await<UiWinSimpleNotification>().TitleLabel.Text);

        game.Proxy.ClearRules();
        string archive = Game.ResourceManager.PatchTargets.Single().FileNameInServer;
        // A folder under the name of the unfinished download keeps the file from being created,
        // which the game reports as a full disk.
        DirectoryInfo obstacle = Directory.CreateDirectory(Path.Combine(Folder, archive + ".new"));
        Play("tap UiWinSimpleNotification/OK");
        Assert.Contains("disk full", Await<UiWinSimpleNotification>().MessageLabel.Text);

        obstacle.Delete();
        Play("tap UiWinSimpleNotification/OK");
        EnterAsGuest("Marla");
    }

    [Fact]
    public void ADownloadThatStandsStillForHalfAMinuteWaitsForThePlayer()
    {
        game.Proxy.Hold(".zip");
        game.StartOn("device");
        // No window after 28 seconds, but one within the next 3, which brackets the limit of half
        // a minute.
        Play("wait UiWinSimpleConfirm", "tap UiWinSimpleConfirm/OK", "wait 28");
        Assert.Equal(0, Stack.Count);
        Play("wait UiWinSimpleNotification 3");
        Assert.Equal("Data Transfer Error : TimedOut", Await<UiWinSimpleNotification>().TitleLabel.Text);

        Action release = game.Proxy.Hold(".zip");
        // The new try gets its full time again: 20 seconds of silence stay below the limit, though
        // together with the first wait they would exceed it.
        Play("tap UiWinSimpleNotification/OK", "wait 20");
        release();
        EnterAsGuest("Marla");
    }

    [Fact]
    public void ALargePatchTellsTheStoryUntilItIsSkippedOrHasBeenToldOnce()
    {
        // 11 << 20 is 11,534,336 bytes. Random bytes hardly compress, so the archive stays as
        // large as the patch has to be for the story; the fixed seed makes each run alike.
        byte[] noise = new byte[11 << 20];
        new Random(1).NextBytes(noise);
        game.Publish(folder => File.WriteAllBytes(Path.Combine(folder, "large.bundle"), noise));
        Action release = game.Proxy.Hold(".zip");
        game.StartOn("skipping");
        Play("wait UiWinSimpleConfirm", "tap UiWinSimpleConfirm/OK");
        Until(() => Title.BottomIntroTextLabel.Text == Line(1) && Title.BackgroundTexture1.Alpha == 1);
        // The first picture fades out over the second, which is already fully opaque below it.
        Until(() => Title.BackgroundTexture1.Alpha < .5f);
        Assert.Equal(("Textures/Intro/scene_01", "Textures/Intro/scene_02", 1f),
            (Title.BackgroundTexture1.Texture!.Name, Title.BackgroundTexture2.Texture!.Name, Title.BackgroundTexture2.Alpha));
        // The story can't be skipped while the archive is held back; the button comes only after
        // the release.
        Assert.False(Title.SkipButton.Active);
        release();
        Until(() => Title.SkipButton.Active);
        Play("tap Title/Skip", "wait Touch");
        Assert.Equal((0f, 1f, true), (Title.BackgroundTexture1.Alpha, Title.QuillmoorTextureNA.Alpha, Title.Stage.Active));

        game.StartOn("watching");
        Play("wait UiWinSimpleConfirm", "tap UiWinSimpleConfirm/OK");
        Until(() => Title.BottomIntroTextLabel.Text == Line(6));
        // The download is no longer held on this device, yet the title must not invite a touch
        // while the sixth line is showing.
        Assert.Equal(0, Title.TouchTheScreenLabel.Alpha);
        Play("wait Touch");

        static string Line(int number) => Game.IntroLangSpec.FindByName($"Intro_0{number}");
    }

    private static string ContentFile => Path.Combine(Content.Folder, "tables", "PlayerExpSpec_Data.csv");

    private static void WriteTable(string folder, int maxStamina)
    {
        using FileStream file = File.Create(Path.Combine(folder, Table));
        // Both rows carry the same value, so the result does not depend on whether the player has
        // 0 or 40 experience.
        byte[] text = System.Text.Encoding.UTF8.GetBytes($"Exp,MaxStamina\n0,{maxStamina}\n40,{maxStamina}\n");
        new Bundle(Table, [new("text", "PlayerExpSpec_Data", text)]).Write(file);
    }

    private static void Halve(string path) => File.WriteAllBytes(path, File.ReadAllBytes(path)[..(int)(new FileInfo(path).Length / 2)]);

    private static byte[] Archive(params string[] files)
    {
        using MemoryStream bytes = new();
        // The inner using must end before ToArray, since disposing the archive writes its
        // directory. ToArray still works on the stream closed by that.
        using (ZipArchive zip = new(bytes, ZipArchiveMode.Create))
            Array.ForEach(files, file => zip.CreateEntryFromFile(file, Path.GetFileName(file)));
        return bytes.ToArray();
    }

    private static string[] Bundles(string folder, string beginning) =>
        [.. Directory.GetFiles(folder, "*.bundle").Where(file => Path.GetFileName(file).StartsWith(beginning, StringComparison.Ordinal))];

    /// <summary>
    /// Compares names and lengths, not contents. The name need only contain "bundle", so a leftover
    /// bundles.1.zip or its .new file would show up as a difference.
    /// </summary>
    private static string[] Patched(string folder) =>
        [.. new DirectoryInfo(folder).GetFiles().Where(file => file.Name.Contains("bundle")).Select(file => $"{file.Name} {file.Length}").Order()];
}
