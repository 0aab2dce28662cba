/*
 * Checks that progress outlives kills, power cuts, damaged files and files moved by hand. Most
 * tests earn gold, spoil game.db, its journal or its backup on the disk, and compare what Gold
 * reads after the next start, which is when a rescue happens. EarnAndBeKilled plays in a separate
 * process, since only that can die without closing the database; EarnAndCopy then starts and stops
 * a server properly, so that game.db is complete by itself. The gold it returns is the amount that
 * a backup or copy must bring back.
 */
using System.Runtime.Versioning;
using System.Text;
using Microsoft.Data.Sqlite;

namespace Quillmoor.Server.Tests;

public sealed class SavedGameTests : DataFolderTest
{
    private static readonly HotkeyForTestInfo oneGold = new() { command = HotkeyForTestInfo.CommandType.GetGold, value = 1 };

    /// <summary>
    /// Offsets into the file are worked out with this, so it has to be the page size of the
    /// database.
    /// </summary>
    private const int PageSize = 4096;
    /// <summary>
    /// Stands in a player's saved record, and so leads Damage to a page with real data.
    /// </summary>
    private const string Account = "\"accountId\":\"GOOGLE:";

    /// <summary>Where nothing reads it, and so mends it.</summary>
    private const string Hole = "INSERT INTO saves VALUES (0, 'hole', 0, char(0))";

    private string ServerFolder => Path.Combine(Folder, "server");
    private string Game => Path.Combine(ServerFolder, "game.db");
    /// <summary>
    /// SQLite keeps its write-ahead log under this suffix. What was written last may be only there.
    /// </summary>
    private string Journal => Game + "-wal";
    /// <summary>
    /// Looks anew at each use, and counts the folder itself, whose rights matter too.
    /// </summary>
    private string[] Saved => [ServerFolder, .. Directory.GetFiles(ServerFolder)];

    [Fact]
    public async Task Of_two_first_starts_at_once_one_packs_the_patch_and_the_other_says_that_the_game_is_in_use()
    {
        int packing = 0;
        // Both starts get the same folder and run on the thread pool, so either may win. The
        // checks below pick out the winner by how its task ended.
        Task<GameServer>[] starts = [.. Enumerable.Range(0, 2).Select(_ => Task.Run(() => GameServer.Start(new()
        {
            DataFolder = Folder,
            TablesFolder = ContentFolder.Tables,
            PatchFolder = Path.Combine(ServerFolder, "bundles"),
            PackPatch = _ => Interlocked.Increment(ref packing),
        })))];
        // One start is meant to fail, and WhenAll would throw its exception here. The empty
        // continuation only waits for both.
        await Task.WhenAll(starts).ContinueWith(_ => { }, TaskScheduler.Default);
        // Packing belongs to publishing, so it must be over before it is counted.
        await starts.Single(start => start.IsCompletedSuccessfully).Result.Published;
        Assert.Equal((1, 1), (packing, starts.Count(start => start.IsCompletedSuccessfully)));
        // A task wraps its failure in an AggregateException, and the real one is inside.
        Assert.Contains("in use", Assert.IsType<SavedGameException>(starts.Single(start => start.IsFaulted).Exception!.InnerException).Message);
        await starts.Single(start => start.IsCompletedSuccessfully).Result.DisposeAsync();
    }

    [Fact]
    public async Task A_copy_that_is_put_back_is_neither_ruined_nor_replaced_by_the_journal_of_a_killed_server()
    {
        (long gold, byte[] copy) = await EarnAndCopy();
        // Leaves a journal with three more gold, which belongs to the later game and not to the
        // copy.
        await EarnAndBeKilled();
        await File.WriteAllBytesAsync(Game, copy);
        // Exactly the copy's gold: three more would mean that the foreign journal was applied, and
        // a different amount that the copy was replaced.
        Assert.Equal(gold, await Gold());
    }

    [Fact]
    public async Task What_a_killed_server_has_written_last_waits_for_the_saved_game_to_come_back()
    {
        (long gold, _) = await EarnAndCopy();
        await EarnAndBeKilled();
        // Kept without its journal, which stays in the folder when the game is deleted.
        byte[] game = await File.ReadAllBytesAsync(Game);
        File.Delete(Game);
        // With the game gone, the backup opens the inn. The journal doesn't fit it and has to be
        // put aside, not thrown away.
        Assert.Equal(gold, await Gold());
        await File.WriteAllBytesAsync(Game, game);
        // The 3 gold were only in the journal, so it must have been found again for the game it
        // belongs to.
        Assert.Equal(gold + 3, await Gold());
    }

    [Theory]
    [InlineData(Account, PageSize)]
    // SQLite itself doesn't notice a hole in a text.
    [InlineData(Account, 8)]
    [InlineData("SQLite format 3", PageSize)]
    [InlineData("SQLite format 3", int.MaxValue)]
    public async Task A_damaged_game_goes_on_as_it_was_left_and_after_a_crash_as_it_was_found(string lost, int size)
    {
        (long gold, _) = await EarnAndCopy();
        // Twice, because a rescued game must also leave a backup that can help the next time.
        for (int start = 0; start < 2; start++)
        {
            await Damage(Game, lost, size);
            await using GameServer server = await Start();
            Assert.NotEmpty(server.DamagedFile!);
            Assert.Equal(gold, server.Realm.Players.FindByAccountId("GOOGLE:local:test")!.Account.gold);
            server.ForgetRescue();
            // Looks into a copy, so that opening it can't change the backup itself.
            File.Copy(Game + Database.BackupSuffix, Game + ".look");
            // The note about a rescue is kept in the saves. Once forgotten it must be gone from
            // the backup too, or it would come back with it.
            using (Database backup = new(Game + ".look")) Assert.Empty(backup.Read("SELECT 1 FROM saves WHERE part = 'rescue'", _ => true));
            File.Delete(Game + ".look");
        }

        await EarnAndBeKilled();
        // Moves the journal into game.db and empties it. The last three gold are then in the
        // damaged file alone, and the start falls back to the backup.
        using (Database crashed = new(Game)) crashed.Run("PRAGMA wal_checkpoint(TRUNCATE)");
        await Damage(Game, lost, size);
        Assert.Equal(gold, await Gold());
        // The second start must find a whole game, with the same gold as after the rescue.
        Assert.Equal(gold, await Gold());
    }

    /// <summary>A disk may lose a whole page that was to be written, and keep what stood there before.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_game_whose_parts_no_longer_fit_together_is_damaged_too(bool hasBackup)
    {
        (long gold, byte[] game) = await EarnAndCopy();
        using (Database database = new(Game))
        {
            // SQLite makes this index by itself for a unique column or key of the players table,
            // and the schema tells its first page.
            const string search = "SELECT rootpage FROM sqlite_master WHERE name = 'sqlite_autoindex_players_1'";
            long page = database.Read(search, row => row.GetInt64(0)).Single();
            // Pages count from 1, so page 3 begins at byte 2 * 4096 = 8192.
            Span<byte> index = game.AsSpan((int)(page - 1) * PageSize, PageSize);
            // Spoils a key in the index only. The table still has the right value, so each page
            // can be read, but the two disagree.
            index.Slice(index.IndexOf("GOOGLE:"u8), 8).Clear();
        }

        // Only after the database is closed, as its closing may still write to the file.
        await File.WriteAllBytesAsync(Game, game);
        // Without a backup the gold can only come out of the damaged file, whose table is still
        // right.
        if (!hasBackup) Array.ForEach(Database.BackupsOf(Game), File.Delete);
        Assert.Equal(gold, await Gold());
    }

    /// <summary>A long record has pages of its own, and SQLite looks at none of its letters.</summary>
    [Fact]
    public async Task A_game_with_a_record_whose_parts_no_longer_fit_together_is_damaged_too()
    {
        (long gold, _) = await EarnAndCopy();
        // Drops characters 100 to 998 from the middle. For SQLite it is still a proper text, but
        // the record in it can no longer be read.
        using (Database game = new(Game)) game.Run("UPDATE saves SET data = substr(data, 1, 99) || substr(data, 999) WHERE part = 'account'");
        Assert.Equal(gold, await Gold());
    }

    /// <summary>So may be all that was written just before a power cut.</summary>
    [Theory]
    [InlineData(8, PageSize)]
    [InlineData(PageSize, 8)]
    [InlineData(PageSize, 0)]
    public async Task Where_game_and_backup_are_damaged_the_backup_before_it_takes_their_place(int lostByGame, int lostByBackup)
    {
        (long gold, _) = await EarnAndCopy();
        string backup = Game + Database.BackupSuffix;
        DateTime before = new(2026, 3, 1, 20, 0, 0, DateTimeKind.Utc);
        // Makes the backup look old, so that the next start makes a new one and keeps this one as
        // the former.
        File.SetLastWriteTimeUtc(backup, before);
        await Gold();
        // The power may fail again as soon as it is back.
        for (int cut = 0; cut < 2; cut++)
        {
            await Damage(Game, Account, lostByGame);
            await Damage(backup, Account, lostByBackup);
            // Damage has written the file anew and so changed its time. An hour later than the
            // other, it still counts as the newer of the two.
            File.SetLastWriteTimeUtc(backup, before.AddHours(1));
            // A size of 0 damages nothing and stands here for a backup that is missing.
            if (lostByBackup == 0) File.Delete(backup);
            await using GameServer server = await Start();
            // The time shows which backup was used: the older one, as the newer is damaged or
            // gone.
            Assert.Equal((before, gold), (server.BackupTime, server.Realm.Players.FindByAccountId("GOOGLE:local:test")!.Account.gold));
            server.ForgetRescue();
        }

        // After two rescues the good backup is still in its place with its old time, and no
        // damaged one has pushed it out.
        Assert.Equal(before, File.GetLastWriteTimeUtc(Game + Database.FormerBackupSuffix));
    }

    [Fact]
    public async Task What_stands_in_the_way_of_the_backup_before_keeps_no_new_one_from_being_made()
    {
        await EarnAndCopy();
        // A folder under this name keeps the old backup from being moved there.
        Directory.CreateDirectory(Game + Database.FormerBackupSuffix);
        // Old enough for a new backup to be due at the next start.
        File.SetLastWriteTimeUtc(Game + Database.BackupSuffix, DateTime.UtcNow.AddHours(-1));
        (long gold, _) = await EarnAndCopy();
        await File.WriteAllBytesAsync(Game, new byte[PageSize]);
        // Expects the gold of the second round. The backup from the first would give less, so a
        // new one was made in spite of the folder.
        Assert.Equal(gold, await Gold());
    }

    /// <summary>It may be what has filled the disk.</summary>
    [Fact]
    public async Task A_backup_that_cannot_be_finished_takes_no_room()
    {
        // A finished backup can't take the place of a folder, so the last step of making it fails.
        Directory.CreateDirectory(Game + Database.BackupSuffix);
        await Gold();
        // The backup is written under this ending first, and what is left of it must be deleted
        // after the failure.
        Assert.Empty(Directory.GetFiles(ServerFolder, "*.new"));
    }

    /// <summary>It may leave a journal full of zeros, and somebody may put the backup back by hand beside a journal.</summary>
    [Fact]
    public async Task What_was_earned_before_the_last_ten_minutes_outlives_a_power_cut()
    {
        byte[] game, backup, journal;
        long gold;
        await using (GameServer server = await Start())
        {
            using TestClient client = await new TestClient(server.Address).Login();
            await client.Call<object>("/hotkey", oneGold);
            // Ten minutes on, the next request also brings the journal into the game and renews
            // the backup.
            clock.Advance(600);
            gold = (await client.Call<AccountInfo>("/account/retrieve")).gold;
            // Waits until that request has been tidied up after.
            await client.Call<object>("/hotkey", oneGold);
            // Read while the server is running, so these are the files as a power cut would leave
            // them at this moment.
            game = await File.ReadAllBytesAsync(Game);
            backup = await File.ReadAllBytesAsync(Game + Database.BackupSuffix);
            journal = await File.ReadAllBytesAsync(Journal);
        }

        // First the game beside a journal of zeros, then the backup beside a journal that belongs
        // to the game. Neither journal may be applied or keep the inn shut, and the gold earned
        // after the ten minutes is lost in both cases.
        foreach ((byte[] left, byte[] beside) in ((byte[], byte[])[])[(game, new byte[journal.Length]), (backup, journal)])
        {
            await File.WriteAllBytesAsync(Game, left);
            await File.WriteAllBytesAsync(Journal, beside);
            Assert.Equal(gold, await Gold());
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(PageSize)]
    public async Task A_damaged_backup_keeps_nobody_out_of_an_inn_that_opens_without_it(int size)
    {
        (long gold, _) = await EarnAndCopy();
        // The game has a fault of its own, so the start looks for a backup, and finds only spoiled
        // ones.
        using (Database game = new(Game)) game.Run(Hole);
        foreach (string backup in Database.BackupsOf(Game)) await File.WriteAllBytesAsync(backup, new byte[size]);
        Assert.Equal(gold, await Gold());
        // Both backups are put aside under a new name with their size unchanged, and not deleted.
        Assert.Equal([size, size], Directory.GetFiles(ServerFolder, "game.db.backup*.damaged-*").Select(file => new FileInfo(file).Length));

        // There is a new one for the next time.
        await File.WriteAllBytesAsync(Game, new byte[PageSize]);
        // The start before this one has made the backup from which the gold comes now.
        Assert.Equal(gold, await Gold());
    }

    [Fact]
    public async Task A_backup_with_a_hole_is_better_than_no_inn()
    {
        (long gold, _) = await EarnAndCopy();
        // The game is destroyed below, so this flawed backup is the best there is, and it must be
        // used rather than refused.
        using (Database backup = new(Game + Database.BackupSuffix)) backup.Run(Hole);
        await File.WriteAllBytesAsync(Game, new byte[PageSize]);
        Assert.Equal(gold, await Gold());
    }

    /// <summary>All that followed would be lost with it.</summary>
    [Fact]
    public async Task Who_plays_on_a_game_that_was_damaged_meanwhile_is_told_within_ten_minutes()
    {
        (long gold, _) = await EarnAndCopy();
        await using (GameServer server = await Start())
        {
            using TestClient client = await new TestClient(server.Address).Login();
            // Goes through the server's own connection, so the damage happens while it is playing.
            server.Realm.Database.Run(Hole);
            clock.Advance(600);
            // Still answered, as the check comes after the request. It finds the hole, and from
            // the next request on the server refuses.
            await client.Call<object>("/hotkey", oneGold);
            Assert.Equal(ServerFailureType.ServerStatus_NotProcessible, await client.Fail("/hotkey", oneGold));
        }

        // The gold from the last request went into the damaged game, so only the backup's amount
        // is left.
        Assert.Equal(gold, await Gold());
    }

    [Fact]
    public async Task A_rescue_that_was_kept_from_its_work_loses_nothing()
    {
        (long gold, _) = await EarnAndCopy();
        byte[] damaged = new byte[PageSize];
        await File.WriteAllBytesAsync(Game, damaged);
        // A folder stands where the rescue wants to put its working copy.
        DirectoryInfo obstacle = Directory.CreateDirectory(Game + ".copy");
        await Assert.ThrowsAsync<SavedGameException>(Start);
        // The rescue must not touch the game before its copy is made, so the damaged bytes are all
        // still there.
        Assert.Equal(damaged, await File.ReadAllBytesAsync(Game));
        obstacle.Delete();
        // With the obstacle gone, the next start does the whole rescue.
        Assert.Equal(gold, await Gold());
    }

    /// <summary>Somebody tidies up, or a program that keeps copies does. Windows doesn't let them.</summary>
    [Fact]
    public async Task What_was_earned_outlives_a_saved_game_that_is_deleted_while_it_is_open()
    {
        (long gold, _) = await EarnAndCopy();
        await using (GameServer server = await Start())
        {
            using TestClient client = await new TestClient(server.Address).Login();
            // On Unix an open file lives on without its name, so the server notices nothing and
            // would lose it all when it closes.
            if (!OperatingSystem.IsWindows()) File.Delete(Game);
            await client.Call<object>("/hotkey", oneGold);
        }

        // The backup alone has no more than the old gold, so the extra 1 shows that the open game
        // itself was saved.
        Assert.Equal(gold + 1, await Gold());
    }

    /// <summary>Some folders of clouds and networks have none.</summary>
    [Fact]
    public async Task A_saved_game_needs_no_shared_memory_and_its_backup_no_journal()
    {
        await EarnAndBeKilled();
        using (Database game = new(Game))
        {
            Assert.True(game.IsWhole());
            // Checked while the database is open and has been read. SQLite does without this file
            // for such a journal only if the connection has locked the database for itself.
            Assert.False(File.Exists(Game + "-shm"));
        }

        // Bytes 18 and 19 of a SQLite file hold its write and read version: 1 stands for the old
        // kind of journal, 2 for a write-ahead log.
        byte[] journalModes = (await File.ReadAllBytesAsync(Game + Database.BackupSuffix))[18..20];
        Assert.Equal([1, 1], journalModes);
    }

    /// <summary>A single failed read looks to SQLite like damage.</summary>
    [Fact]
    public async Task A_whole_game_is_left_as_it_is_whatever_made_it_look_damaged()
    {
        await EarnAndBeKilled();
        byte[] game = await File.ReadAllBytesAsync(Game), journal = await File.ReadAllBytesAsync(Journal);
        // Taken before the rescue, so that any file it puts aside or leaves behind would show.
        string[] files = Saved;
        // Called directly, as if damage had been reported, though nothing is wrong with the game.
        Rescue.Run(Game, log: null);
        Assert.Equal(files, Saved);
        Assert.Equal(game, await File.ReadAllBytesAsync(Game));
        // The journal must stay too, as it holds what the killed server wrote last.
        Assert.Equal(journal, await File.ReadAllBytesAsync(Journal));
    }

    /// <summary>
    /// Missing rights can show up under either of these codes.
    /// </summary>
    [Theory]
    [InlineData(SqliteCode.ReadOnly)]
    [InlineData(SqliteCode.CannotOpen)]
    public void Whoever_may_not_write_the_saved_game_reads_what_to_do(int code) =>
        Assert.Contains("Give yourself the right", SavedGameException.From(new SqliteException("", code), Game)!.Message);

    [Fact]
    public async Task Nobody_else_on_this_machine_can_read_the_saved_game_not_even_one_of_earlier_versions()
    {
        // Windows has no such file modes, and the calls below would throw there.
        if (OperatingSystem.IsWindows()) return;
        await EarnAndBeKilled();
        AssertClosed();
        // Opens the folder and each file to others, as an earlier version may have left them. The
        // next start has to close them again.
        foreach (string path in Saved) File.SetUnixFileMode(path, File.GetUnixFileMode(path) | UnixFileMode.GroupRead | UnixFileMode.OtherRead);
        await using GameServer server = await Start();
        AssertClosed();
    }

    /// <summary>
    /// Lets the compiler accept the calls for Unix modes; the caller has to leave early on Windows.
    /// </summary>
    [UnsupportedOSPlatform("windows")]
    private void AssertClosed()
    {
        // The six lowest bits are the rights of the group and of others: mode 600 gives none, 644
        // gives read to both. The path is compared as well, so that a failure names the file.
        foreach (string path in Saved) Assert.Equal((path, UnixFileMode.None), (path, File.GetUnixFileMode(path) & (UnixFileMode)0b111_111));
    }

    /// <summary>
    /// Overwrites part of a closed file with zeros, beginning at the last place where the text
    /// stands, which must be in the file.
    /// </summary>
    private static async Task Damage(string file, string lost, int size)
    {
        byte[] bytes = await File.ReadAllBytesAsync(file);
        // Less than a page is lost from the text itself, a page or more from the start of its
        // page: a text at 9000 gives 9000 / 4096 * 4096 = 8192.
        int at = bytes.AsSpan().LastIndexOf(Encoding.UTF8.GetBytes(lost)), begin = size < PageSize ? at : at / PageSize * PageSize;
        // Stops at the end of the file, so int.MaxValue clears all the rest and 0 nothing.
        bytes.AsSpan(begin, Math.Min(size, bytes.Length - begin)).Clear();
        await File.WriteAllBytesAsync(file, bytes);
    }

    private async Task<(long Gold, byte[] Copy)> EarnAndCopy()
    {
        await EarnAndBeKilled();
        // Gold is read first, and its server has closed by the time the file is copied, so the
        // copy needs no journal.
        return (await Gold(), await File.ReadAllBytesAsync(Game));
    }

    private async Task EarnAndBeKilled()
    {
        using ServerProcess server = await ServerProcess.Start(Folder);
        using TestClient client = await new TestClient(server.Address).Login();
        for (int i = 0; i < 3; i++) await client.Call<object>("/hotkey", oneGold);
        // Killed and not closed, so the three gold stay in the journal and no final tidying takes
        // place.
        server.Kill();
    }

    /// <summary>
    /// Each call is a full start, login and stop, so it also rescues a damaged game and may renew
    /// the backup.
    /// </summary>
    private async Task<long> Gold()
    {
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        return (await client.Call<AccountInfo>("/account/retrieve")).gold;
    }
}
