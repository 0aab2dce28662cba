using Quillmoor.Server.Storage;

namespace Quillmoor.Server.Tests;

public sealed class CrashTests : TestHome
{
    private static readonly HotkeyForTestInfo oneGold = new() { command = HotkeyForTestInfo.CommandType.GetGold, value = 1 };

    [Fact]
    public async Task A_killed_server_has_lost_nothing_that_it_answered_and_does_nothing_twice()
    {
        const int Clients = 6, Kills = 3;
        var random = new Random(1);
        var players = new (TestClient Client, long Gold)[Clients];
        await using (var first = await Start())
        {
            for (var i = 0; i < Clients; i++)
            {
                var client = await new TestClient(first.Address).Login($"local:{i}");
                players[i] = (client, (await client.Call<AccountInfo>("/account/retrieve")).gold);
            }
        }

        for (var kill = 0; kill <= Kills; kill++)
        {
            using var server = await ServerProcess.Start(Folder);
            for (var i = 0; i < Clients; i++)
            {
                players[i].Client = players[i].Client.MoveTo(server.Address);
                // The request that was cut off, once more: it may or may not have been carried out.
                await players[i].Client.Call<object>("/hotkey", oneGold);
                players[i].Gold++;
                Assert.Equal(players[i].Gold, (await players[i].Client.Call<AccountInfo>("/account/retrieve")).gold);
            }
            if (kill == Kills) break;
            var load = Task.WhenAll(Enumerable.Range(0, Clients).Select(i => Task.Run(() => Earn(i))));
            await Task.Delay(random.Next(50, 250));
            server.Kill();
            await load;
        }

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
        await using var server = await Start();
        using var client = await new TestClient(server.Address).Login();
        var before = await client.Call<AccountInfo>("/account/retrieve");

        var pages = server.Realm.Database.Read("PRAGMA page_count", row => row.GetInt64(0)).Single();
        server.Realm.Database.Run($"PRAGMA max_page_count = {pages}");
        var failures = 0;
        for (var i = 0; i < 50 && failures == 0; i++)
        {
            using var another = new TestClient(server.Address);
            var login = await another.Send("/auth/login", another.Body(new LoginRequestInfo { AccessToken = $"local:{i}" }));
            if (login.Failure is { } failure)
            {
                Assert.Equal(ServerFailureType.CouchbaseDocumentWriteFailed, failure);
                failures++;
            }
        }
        Assert.Equal(1, failures);

        server.Realm.Database.Run("PRAGMA max_page_count = 1000000");
        using var next = await new TestClient(server.Address).Login("local:after");
        await client.Call<object>("/hotkey", oneGold);
        var after = await client.Call<AccountInfo>("/account/retrieve");
        Assert.Equal((before.userId, before.gold + 1), (after.userId, after.gold));
        Assert.Equal(before.HeroInventory.Keys, after.HeroInventory.Keys);
    }

    [Fact]
    public async Task A_saved_game_that_cannot_be_used_says_why()
    {
        await using (await Start())
        {
            var busy = await Assert.ThrowsAsync<SavedGameException>(Start);
            Assert.Contains("in use", busy.Message);
        }

        var path = Path.Combine(Folder, "server", "game.db");
        var bytes = await File.ReadAllBytesAsync(path);
        bytes.AsSpan(bytes.Length / 3, bytes.Length / 2).Fill(0x5A);
        await File.WriteAllBytesAsync(path, bytes);
        var damaged = await Assert.ThrowsAsync<SavedGameException>(Start);
        Assert.Contains("damaged", damaged.Message);
        Assert.Equal(bytes, await File.ReadAllBytesAsync(path));
    }
}
