using System.Runtime.Versioning;
using System.Text;
using Microsoft.Data.Sqlite;
using Quillmoor.Server.Storage;

namespace Quillmoor.Server.Tests;

public sealed class SavedGameTests : DataFolderTest
{
    private static readonly HotkeyForTestInfo oneGold = new() { command = HotkeyForTestInfo.CommandType.GetGold, value = 1 };

    private const int PageSize = 4096;

    private string ServerFolder => Path.Combine(Folder, "server");
    private string Game => Path.Combine(ServerFolder, "game.db");
    private string Journal => Game + "-wal";
    private string[] Saved => [ServerFolder, .. Directory.GetFiles(ServerFolder)];

    [Fact]
    public async Task Of_two_first_starts_at_once_one_packs_the_patch_and_the_other_says_that_the_game_is_in_use()
    {
        int packing = 0;
        Task<GameServer>[] starts = [.. Enumerable.Range(0, 2).Select(_ => Task.Run(() => GameServer.Start(new()
        {
            DataFolder = Folder,
            TablesFolder = ContentFolder.Tables,
            PatchFolder = Path.Combine(ServerFolder, "bundles"),
            PackPatch = _ => Interlocked.Increment(ref packing),
        })))];
        await Task.WhenAll(starts).ContinueWith(_ => { }, TaskScheduler.Default);
        await starts.Single(start => start.IsCompletedSuccessfully).Result.Published;
        Assert.Equal((1, 1), (packing, starts.Count(start => start.IsCompletedSuccessfully)));
        Assert.Contains("in use", Assert.IsType<SavedGameException>(starts.Single(start => start.IsFaulted).Exception!.InnerException).Message);
        await starts.Single(start => start.IsCompletedSuccessfully).Result.DisposeAsync();
    }

    [Fact]
    public async Task A_copy_that_is_put_back_is_neither_ruined_nor_replaced_by_the_journal_of_a_killed_server()
    {
        (long gold, byte[] copy) = await EarnAndCopy();
        await EarnAndBeKilled();
        await File.WriteAllBytesAsync(Game, copy);
        Assert.Equal(gold, await Gold());
    }

    [Fact]
    public async Task What_a_killed_server_has_written_last_waits_for_the_saved_game_to_come_back()
    {
        (long gold, _) = await EarnAndCopy();
        await EarnAndBeKilled();
        byte[] game = await File.ReadAllBytesAsync(Game);
        File.Delete(Game);
        Assert.Equal(gold, await Gold());
        await File.WriteAllBytesAsync(Game, game);
        Assert.Equal(gold + 3, await Gold());
    }

    [Theory]
    // SQLite itself doesn't notice a hole in a text.
    [InlineData("\"accountId\":\"computer:", 8, true)]
    [InlineData("\"Charter\":", 8, true)]
    [InlineData("\"accountId\":\"GOOGLE:", 8, false)]
    [InlineData("\"accountId\":\"GOOGLE:", PageSize, false)]
    [InlineData("SQLite format 3", PageSize, false)]
    [InlineData("SQLite format 3", int.MaxValue, false)]
    public async Task Whoever_can_not_be_read_whole_goes_on_as_of_the_last_start(string lost, int size, bool isOfNow)
    {
        await Furnish("local:test");
        long gold = await Gold(), lastId = 0;
        await using (GameServer server = await Start())
        {
            server.Realm.Transact(() =>
            {
                server.Realm.Players.FindByAccountId("GOOGLE:local:test")!.Account.gold += 3;
                return lastId = server.Realm.NewId();
            });
        }

        byte[] game = await File.ReadAllBytesAsync(Game), text = Encoding.UTF8.GetBytes(lost);
        // Of earlier versions of a record, pages are left that nobody reads.
        for (int at; (at = game.AsSpan().IndexOf(text)) >= 0;)
        {
            int begin = size < PageSize ? at : at / PageSize * PageSize;
            game.AsSpan(begin, Math.Min(size, game.Length - begin)).Clear();
        }

        await File.WriteAllBytesAsync(Game, size < int.MaxValue ? game : []);
        await using GameServer rescued = await Start();
        Assert.Equal(isOfNow ? gold + 3 : gold, rescued.Realm.Players.FindByAccountId("GOOGLE:local:test")!.Account.gold);
        Assert.InRange(rescued.Realm.NewId(), lastId + 1, long.MaxValue);
        Assert.NotEqual(default, rescued.BackupTime);
    }

    [Fact]
    public async Task What_can_be_read_of_a_damaged_game_without_a_backup_goes_on_in_a_new_one()
    {
        PresetRequestInfo inn = new() { AccessToken = "local:preset", PlatformType = PlatformTypes.GOOGLE, Preset = AccountPreset.Mid };
        AccountInfo before = await Visit(client => client.Call<object>("/hotkey/preset", inn));
        // As the earlier versions have left it.
        using (Database database = Database.Open(Game)) database.Run("DROP TABLE unread");
        File.Delete(Game + Database.BackupSuffix);
        byte[] damaged = await File.ReadAllBytesAsync(Game);
        int pages = damaged.Length / PageSize;
        foreach (int page in (int[])[pages / 5, pages / 2]) damaged.AsSpan(page * PageSize, PageSize).Fill(0x5A);
        await File.WriteAllBytesAsync(Game, damaged);

        foreach ((bool isRescued, bool isRead) in ((bool, bool)[])[(true, false), (true, true), (false, false)])
        {
            AccountInfo after = await Visit(_ => Task.CompletedTask, isRescued, isRead);
            Assert.Equal((before.userId, before.level, before.gold, before.guildId), (after.userId, after.level, after.gold, after.guildId));
            Assert.Equal(before.HeroInventory.Keys, after.HeroInventory.Keys);
            Assert.Equal(damaged, await File.ReadAllBytesAsync(Assert.Single(Directory.GetFiles(ServerFolder, "game.db.damaged-*"))));
        }

        async Task<AccountInfo> Visit(Func<TestClient, Task> begin, bool isRescued = false, bool isRead = false)
        {
            await using GameServer server = await Start();
            Assert.Equal(isRescued, server.DamagedFile is not null);
            if (isRead) server.ForgetRescue();
            using TestClient client = new(server.Address);
            await begin(client);
            await client.Login(inn.AccessToken);
            return await client.Call<AccountInfo>("/account/retrieve");
        }
    }

    [Fact]
    public async Task A_rescue_that_was_kept_from_its_work_loses_nothing()
    {
        await Furnish("local:preset");
        (long gold, _) = await EarnAndCopy();
        await EarnAndBeKilled();
        byte[] damaged = await File.ReadAllBytesAsync(Game);
        damaged.AsSpan(damaged.Length / PageSize / 2 * PageSize, PageSize).Fill(0x5A);
        await File.WriteAllBytesAsync(Game, damaged);
        byte[] journal = await File.ReadAllBytesAsync(Journal);

        DirectoryInfo obstacle = Directory.CreateDirectory(Game + ".rescued");
        await Assert.ThrowsAsync<SavedGameException>(Start);
        Assert.Equal(damaged, await File.ReadAllBytesAsync(Game));
        Assert.Equal(journal, await File.ReadAllBytesAsync(Journal));
        obstacle.Delete();
        Assert.Equal(gold + 3, await Gold());
    }

    /// <summary>A single failed read looks to SQLite like damage.</summary>
    [Fact]
    public async Task A_whole_game_is_left_as_it_is_whatever_made_it_look_damaged()
    {
        await EarnAndBeKilled();
        byte[] game = await File.ReadAllBytesAsync(Game), journal = await File.ReadAllBytesAsync(Journal);
        string[] files = Saved;
        Rescue.Run(Game, log: null);
        Assert.Equal(files, Saved);
        Assert.Equal(game, await File.ReadAllBytesAsync(Game));
        Assert.Equal(journal, await File.ReadAllBytesAsync(Journal));
    }

    [Theory]
    [InlineData(SqliteCode.ReadOnly)]
    [InlineData(SqliteCode.CannotOpen)]
    public void Whoever_may_not_write_the_saved_game_reads_what_to_do(int code) =>
        Assert.Contains("Give yourself the right", SavedGameException.From(new SqliteException("", code), Game)!.Message);

    [Fact]
    public async Task Nobody_else_on_this_machine_can_read_the_saved_game_not_even_one_of_earlier_versions()
    {
        if (OperatingSystem.IsWindows()) return;
        await EarnAndBeKilled();
        AssertClosed();
        foreach (string path in Saved) File.SetUnixFileMode(path, File.GetUnixFileMode(path) | UnixFileMode.GroupRead | UnixFileMode.OtherRead);
        await using GameServer server = await Start();
        AssertClosed();
    }

    [UnsupportedOSPlatform("windows")]
    private void AssertClosed()
    {
        foreach (string path in Saved) Assert.Equal((path, UnixFileMode.None), (path, File.GetUnixFileMode(path) & (UnixFileMode)0b111_111));
    }

    private async Task<(long Gold, byte[] Copy)> EarnAndCopy()
    {
        await EarnAndBeKilled();
        return (await Gold(), await File.ReadAllBytesAsync(Game));
    }

    /// <summary>So that the file has many pages.</summary>
    private async Task Furnish(string accessToken)
    {
        await using GameServer server = await Start();
        using TestClient client = new(server.Address);
        await client.Call<object>("/hotkey/preset",
            new PresetRequestInfo { AccessToken = accessToken, PlatformType = PlatformTypes.GOOGLE, Preset = AccountPreset.Mid });
    }

    private async Task EarnAndBeKilled()
    {
        using ServerProcess server = await ServerProcess.Start(Folder);
        using TestClient client = await new TestClient(server.Address).Login();
        for (int i = 0; i < 3; i++) await client.Call<object>("/hotkey", oneGold);
        server.Kill();
    }

    private async Task<long> Gold()
    {
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        return (await client.Call<AccountInfo>("/account/retrieve")).gold;
    }
}
