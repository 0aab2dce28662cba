/*
 * Compares inns that were visited under a wrong clock with the same inn visited under a right one.
 * Build makes the inn and returns its database file as bytes. Play writes these bytes back, sets
 * the clock's error before each visit and returns what the last visit has saved. Visit starts a
 * server, looks around as a client and reads all records, and AssertSame names the keys that
 * differ. The file is only replaced or read while no server is running.
 */
using System.Text.RegularExpressions;

namespace Quillmoor.Server.Tests;

/// <summary>The machine's clock is wrong for a visit, and then right again.</summary>
public sealed partial class WrongClockTests : DataFolderTest
{
    private const string Token = "local:preset";

    /// <summary>Everything that ends by the calendar has just begun: day, advent's invasion, summer visit.</summary>
    private static readonly DateTimeOffset start = new(GameCalendar.Epoch.AddDays(TestClock.CycleDays + 17).AddMinutes(10));

    /// <summary>
    /// How far the clock lags. The start is ten minutes into a day, so even the shortest lag falls
    /// on the day before. The last one is computed so that the visit happens at the beginning of
    /// 2015.
    /// </summary>
    private static readonly TimeSpan[] errors =
    [
        TimeSpan.FromMinutes(30), TimeSpan.FromDays(1), TimeSpan.FromDays(8), TimeSpan.FromDays(120), TimeSpan.FromDays(365),

        // A machine without a battery has forgotten the date.
        start - new DateTimeOffset(2015, 1, 1, 0, 0, 0, TimeSpan.Zero),
    ];

    private string Game => Path.Combine(Folder, "server", "game.db");

    [Theory]
    [InlineData(AccountPreset.Mid)]
    [InlineData(AccountPreset.Late)]
    public async Task After_a_visit_with_the_clock_behind_all_is_as_if_it_had_been_right(AccountPreset preset)
    {
        byte[] inn = await Build(preset);
        TimeSpan soon = TimeSpan.FromMinutes(10);
        // The measure for all errors: one visit on time and another ten minutes later. In the
        // plays below only the first visit has a wrong clock.
        Dictionary<string, string> expected = await Play(inn, TimeSpan.Zero, soon);
        foreach (TimeSpan error in errors) AssertSame(expected, await Play(inn, -error, soon), $"{error} behind");
    }

    [Theory]
    [InlineData(AccountPreset.Mid)]
    [InlineData(AccountPreset.Late)]
    public async Task A_visit_with_the_clock_ahead_is_one_after_a_long_absence(AccountPreset preset)
    {
        byte[] inn = await Build(preset);
        TimeSpan year = TimeSpan.FromDays(365), day = TimeSpan.FromDays(1);
        // The year ahead counts as passed, and going back and ahead again adds nothing. Only the
        // last day is new, so the play below must end like one at a year and a day. Both have five
        // visits, because a visit leaves traces of its own.
        Dictionary<string, string> expected = await Play(inn, year, year, year, year, year + day);
        AssertSame(expected, await Play(inn, year, TimeSpan.Zero, year, TimeSpan.Zero, day), "A year ahead");
    }

    private static void AssertSame(Dictionary<string, string> expected, Dictionary<string, string> saved, string visit)
    {
        // Goes through the keys of both sides, so a record that exists on only one of them is
        // reported too.
        string[] changed = [.. expected.Keys.Union(saved.Keys).Where(key => expected.GetValueOrDefault(key) != saved.GetValueOrDefault(key))];
        Assert.True(changed.Length == 0, $"{visit} changes {string.Join(", ", changed)}");
    }

    /// <summary>Visits an inn whenever the machine's clock shows these times after the start.</summary>
    /// <returns>All that is saved in the end.</returns>
    private async Task<Dictionary<string, string>> Play(byte[] inn, params TimeSpan[] times)
    {
        // Begins from the same bytes each time, so one play cannot affect the next.
        await File.WriteAllBytesAsync(Game, inn);
        Dictionary<string, string> saved = [];
        foreach (TimeSpan time in times)
        {
            // Counted from the start, where Build has left the clock, and not from the previous
            // visit.
            clock.Error = time;
            saved = await Visit(SpendTheDay);
        }

        return saved;
    }

    /// <summary>Signs in and has a look around.</summary>
    private async Task<Dictionary<string, string>> Visit(Action<Realm, Player>? change = null)
    {
        // Disposed at the end of the visit, so consecutive visits have a restart between them and
        // the file is free for reading or replacing.
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login(Token);
        long userId = (await client.Call<AccountInfo>("/account/retrieve")).userId;
        if (!(await client.Call<AttendInfo>("/attendcheck/updateandget")).LastAttendRewardReceived)
            await client.Call<object>("/attendcheck/trysendrewardmail");
        string[] windows =
        [
            "/guild/getinfo", "/guild/ranking", "/arena/calculate", "/honorarena/calculate", "/honorarena/rankersof5weeks", "/infinite/status",
            "/luckyshop/getlist", "/friend/enquiryallfriend", "/mailbox/getall",
        ];
        foreach (string path in windows) await client.Call<object>(path);
        // The replies are not looked at, so a refusal here does not end the visit.
        foreach (string path in (string[])["/guild/attendcheck", "/guild/attendreward"]) await client.SendJson(path, "null");
        Realm realm = server.Realm;
        // The player is brought up to the present first. Otherwise the day's allowances would be
        // used up on a state that still belongs to an earlier time.
        if (change is not null) realm.Transact(() => change(realm, realm.CatchUp(realm.Players[userId])));
        // Gives records and scores the same form, a key and a text, so that both can be compared
        // in one dictionary.
        const string everything = """
            SELECT owner || ' ' || part || ' ' || id, data FROM saves
            UNION ALL SELECT ladder || ' ' || season || ' ' || user_id, score || ' ' || reached || ' ' || is_settled FROM scores
            """;
        // Leads cuts out the fields that tell how the time was known: a text with ,"Lead":5 in it
        // loses just that piece. The pattern begins with the comma, so a field in first place
        // would remain.
        return realm.Transact(() => realm.Database.Read(everything, row => (Key: row.GetString(0), Text: row.GetString(1)))
            .ToDictionary(record => record.Key, record => Leads().Replace(record.Text, "")));
    }

    private async Task<byte[]> Build(AccountPreset preset)
    {
        // Both tests start from the same moment, and the inn is made before any error is set.
        clock.Now = start;
        await using (GameServer server = await Start())
        {
            PresetRequestInfo request = new() { AccessToken = Token, PlatformType = PlatformTypes.GOOGLE, Preset = preset };
            await new TestClient(server.Address).Call<object>("/hotkey/preset", request);
        }

        // A first visit without spending anything, so that what a first login changes is already
        // in the file and is the same for all plays.
        await Visit();
        return await File.ReadAllBytesAsync(Game);
    }

    /// <summary>Uses up what a day allows, and whatever has to rest afterwards.</summary>
    private static void SpendTheDay(Realm realm, Player player)
    {
        // The time stands still within a transaction, so all the stamps below are equal.
        UTCDateTime now = realm.Clock.Now;
        AccountInfo account = player.Account;
        account.WeeklyDungeonClearedTime = account.LastTouchEventGoldTime = account.LastTouchEventGemTime = now;
        account.WeeklyDungeonClearedCount = account.TouchEventGoldAcquiredCount = account.TouchEventGemAcquiredCount = 3;
        account.GuerrillaDungeonClearLimitCount = 0;
        account.GameMachinePlayCnt[0] = account.GameRoomClearingHouseItemPurchaseCnt[0] = 1;
        // Overwrites two entries in each list, which must therefore hold at least two.
        foreach (List<UTCDateTime> times in account.BoostTimeController.Values) times[0] = times[1] = now;
        realm.ArenaTickets.Spend(player, isHonor: true);
        realm.Progress.Report(player, QuestSpec.MissionTypes.DeadHeroCount);
    }

    /// <summary>Of clock and letters: which way the time was known plays no part.</summary>
    [GeneratedRegex("""
        ,"(Leads?|BehindSince|CaughtUp)":(\[.*?\]|"[^"]*"|\d+)
        """)]
    private static partial Regex Leads();
}
