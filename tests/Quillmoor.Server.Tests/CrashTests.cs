/*
 * Checks what becomes of the saved game when the server is killed, the disk is full or the file
 * can't be used. The first test counts the gold from answered requests on the client side and
 * compares it with the account after each new start. The other two bring about the failure
 * themselves, through a page limit in the database or by overwriting the file, and then check that
 * existing data stayed as it was.
 */
namespace Quillmoor.Server.Tests;

public sealed class CrashTests : DataFolderTest
{
    private static readonly HotkeyForTestInfo oneGold = new() { command = HotkeyForTestInfo.CommandType.GetGold, value = 1 };

    [Fact]
    public async Task A_killed_server_has_lost_nothing_that_it_answered_and_does_nothing_twice()
    {
        const int Clients = 6, Kills = 3;
        // A fixed seed repeats the same delays before the kills, though not the same interleaving
        // of requests.
        Random random = new(1);
        (TestClient Client, long Gold)[] players = new (TestClient Client, long Gold)[Clients];
        // This server creates the accounts and is disposed before the first process opens the same
        // folder.
        await using (GameServer first = await Start())
        {
            for (int i = 0; i < Clients; i++)
            {
                TestClient client = await new TestClient(first.Address).Login($"local:{i}");
                players[i] = (client, (await client.Call<AccountInfo>("/account/retrieve")).gold);
            }
        }

        // Runs Kills + 1 times: with 3 kills the rounds are 0 to 3, and the last one checks the
        // gold and stops before any new load.
        for (int kill = 0; kill <= Kills; kill++)
        {
            using ServerProcess server = await ServerProcess.Start(Folder);
            for (int i = 0; i < Clients; i++)
            {
                players[i].Client = players[i].Client.MoveTo(server.Address);
                // The request that was cut off, once more: it may or may not have been carried out.
                await players[i].Client.Call<object>("/hotkey", oneGold);
                // One coin is counted whether or not the cut-off request was carried out. If it
                // was, the repeat must not pay again; if it wasn't, the repeat pays now.
                players[i].Gold++;
                Assert.Equal(players[i].Gold, (await players[i].Client.Call<AccountInfo>("/account/retrieve")).gold);
            }
            if (kill == Kills) break;
            Task load = Task.WhenAll(Enumerable.Range(0, Clients).Select(i => Task.Run(() => Earn(i))));
            await Task.Delay(random.Next(50, 250));
            server.Kill();
            // The tasks must have ended before the next round, as they use and change the same
            // entries of players.
            await load;
        }

        // Sends requests until the connection breaks. Gold is raised after the answer, so the
        // request that was cut off is left uncounted.
        async Task Earn(int i)
        {
            try
            {
                while (true)
                {
                    await players[i].Client.Call<object>("/hotkey", oneGold);
                    players[i].Gold++;
                }
            }
            catch (HttpRequestException)
            {
                // Killed.
            }
        }
    }

    [Fact]
    public async Task A_full_disk_refuses_the_request_and_leaves_the_account_as_it_was()
    {
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        AccountInfo before = await client.Call<AccountInfo>("/account/retrieve");

        long pages = server.Realm.Database.Read("PRAGMA page_count", row => row.GetInt64(0)).Single();
        // Allows no more pages than the file has now, so writes fail as soon as the free space
        // within them is used up.
        server.Realm.Database.Run($"PRAGMA max_page_count = {pages}");
        int failures = 0;
        // New accounts fill that space. The loop ends at the first failure, so the count of 1
        // below means that the limit was really reached within 50 logins.
        for (int i = 0; i < 50 && failures == 0; i++)
        {
            using TestClient another = new(server.Address);
            TestClient.Reply login = await another.Send("/auth/login", another.Body(new LoginRequestInfo { AccessToken = $"local:{i}" }));
            if (login.Failure is { } failure)
            {
                Assert.Equal(ServerFailureType.CouchbaseDocumentWriteFailed, failure);
                failures++;
            }
        }
        Assert.Equal(1, failures);

        server.Realm.Database.Run("PRAGMA max_page_count = 1000000");
        using TestClient next = await new TestClient(server.Address).Login("local:after");
        await client.Call<object>("/hotkey", oneGold);
        AccountInfo after = await client.Call<AccountInfo>("/account/retrieve");
        Assert.Equal((before.userId, before.gold + 1), (after.userId, after.gold));
        Assert.Equal(before.HeroInventory.Keys, after.HeroInventory.Keys);
    }

    [Fact]
    public async Task A_saved_game_that_cannot_be_used_says_why()
    {
        await using (await Start())
        {
            SavedGameException busy = await Assert.ThrowsAsync<SavedGameException>(Start);
            Assert.Contains("in use", busy.Message);
        }

        string path = Path.Combine(Folder, "server", "game.db");
        byte[] bytes = await File.ReadAllBytesAsync(path);
        // Overwrites from one third to five sixths of the file: of 120,000 bytes, those from
        // 40,000 to 99,999.
        bytes.AsSpan(bytes.Length / 3, bytes.Length / 2).Fill(0x5A);
        // Without backups there is no earlier copy beside the damaged file.
        Array.ForEach(Database.BackupsOf(path), File.Delete);
        await File.WriteAllBytesAsync(path, bytes);
        SavedGameException damaged = await Assert.ThrowsAsync<SavedGameException>(Start);
        Assert.Contains("damaged", damaged.Message);
        // The failed start must leave the damaged file byte for byte as it found it.
        Assert.Equal(bytes, await File.ReadAllBytesAsync(path));
    }
}
