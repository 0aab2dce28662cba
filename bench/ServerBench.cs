/*
 * Starts a game server in this process on a temporary data folder and times signed requests to it,
 * one against a bare echo server and the others against fixed limits. The order matters: the login
 * gives the id of the account to fill, and the rankings get their 10,000 players only after the
 * first two measurements, which thus run without them. Servers and clients are disposed at the end
 * of the try block, before the folder is deleted.
 */
using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Quillmoor.Server;
using Quillmoor.Server.Players;
using Quillmoor.Server.Services;

namespace Quillmoor.Bench;

/// <summary>Whole requests over the loopback address, for somebody who has played for long.</summary>
public static class ServerBench
{
    private const int Rankers = 10_000;

    public static void Run() => Compare().GetAwaiter().GetResult();

    private static async Task Compare()
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory("quillmoor-bench-");
        try
        {
            string content = Program.ContentRoot;
            await using GameServer server = await GameServer.Start(new()
            {
                DataFolder = folder.FullName,
                TablesFolder = Path.Combine(content, "tables"),
                DeveloperCommands = true,
            });
            await using WebApplication echo = await StartEcho();
            using ServerBenchClient client = new(server.Address), echoClient = new(new Uri(echo.Urls.Single()));
            // Login runs first, as its result is an argument. It also leaves the session in the
            // client, with which the requests below are signed.
            Fill(server, client.Login());

            // The echo client never logs in, so its requests go out unsigned. Besides the 2,000
            // rounds that count, 1,000 run before them as a warm-up.
            Measure.Compare("a signed request that saves nothing, beside a bare echo", () => client.Post("/mainquest/getdialogstatus"),
                () => echoClient.Post("/"), atMost: 3, rounds: 2000);
            HotkeyForTestInfo change = new() { command = HotkeyForTestInfo.CommandType.GetGold, value = 1 };
            // Each call adds gold, so there is a change to save in all 300 calls: 100 to warm up
            // and 200 that count.
            Measure.Limit("a signed request that saves a change to an account of 600 heroes and 1,000 items",
                () => client.Post("/hotkey", change), atMost: 6);
            FillRankings(server.Realm);
            ArenaLeaderboardSelectRequestInfo page = new() { Start = Rankers / 2, End = Rankers / 2 + 29 };
            foreach (string ranking in (string[])["arena", "infinite"])
            {
                Measure.Limit($"a page from the middle of the {ranking} ranking of 10,000 players",
                    () => client.Post($"/{ranking}/selectleaderboard", page), atMost: 5);
            }
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>
    /// Writes straight into the realm in one transaction instead of sending requests. The player
    /// must exist already, which the login sees to.
    /// </summary>
    private static void Fill(GameServer server, long userId) => server.Realm.Transact(() =>
    {
        AccountInfo sample = SampleAccount.Create();
        foreach (HeroInfo hero in sample.HeroInventory.Values) server.Realm.Players[userId].Heroes.Add(hero.InstanceID, hero);
        foreach (ItemInfo item in sample.EquipItemInventory.Values) server.Realm.Players[userId].Equipment.Add(item.Id, item);
        return true;
    });

    private static void FillRankings(Realm realm) => realm.Transact(() =>
    {
        Ladder arena = new(realm, nameof(RetryDungeonType.Arena), GameCalendar.WeekDays);
        for (int i = 0; i < Rankers; i++)
        {
            Player ranker = NewAccount.Make(realm, $"ranker:{i}");
            // Scores repeat after 500 players, so each score from 0 to 499 is shared by 20 of the
            // 10,000 and the rankings are full of ties.
            arena.SetScore(ranker.UserId, score: i % 500);
            realm.InfiniteField.Store(ranker, round: 1, new() { Score = i % 500, Wave = 1 });
        }
    });

    private static async Task<WebApplication> StartEcho()
    {
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new());
        // Port 0 lets the system pick a free one. The real address is known only once the server
        // has started, so the caller reads it from Urls after this method is done.
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel => kestrel.Listen(IPAddress.Loopback, 0));
        WebApplication echo = builder.Build();
        echo.Run(async http =>
        {
            using StreamReader reader = new(http.Request.Body);
            await http.Response.WriteAsync(await reader.ReadToEndAsync());
        });
        await echo.StartAsync();
        return echo;
    }
}
