/*
 * Moves the test clock far ahead or back between visits and checks that an inn recovers once the
 * date is right again. Enter loads a preset account, and Visit then makes the requests of a normal
 * start, which gives the server the chance to notice the new date and repair what it saved.
 * StartEverything uses up limits and starts waits on the wrong date, so that there is something to
 * repair. The order is the same throughout: enter, shift the clock, visit, shift it back, and
 * visit again before anything is checked.
 */
using System.Text.RegularExpressions;
using Quillmoor.Server.Services;

namespace Quillmoor.Server.Tests;

/// <summary>The machine's clock is a year ahead for a visit, and then right again.</summary>
public sealed partial class ClockAheadTests : RealmTest
{
    private const string Token = "local:preset";

    private static readonly TimeSpan Year = TimeSpan.FromDays(365);

    /// <summary>Letters last longest of all that has an end.</summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromDays(31);

    [Theory]
    [InlineData(AccountPreset.Mid)]
    [InlineData(AccountPreset.Late)]
    public async Task Nothing_of_an_inn_waits_for_the_date_that_was_shown(AccountPreset preset)
    {
        await Enter(preset);
        clock.Now += Year;
        await Visit();
        Do(StartEverything);
        // Goes back an hour less than it went forward, so by the right date one hour has passed
        // since the start.
        clock.Now -= Year - TimeSpan.FromHours(1);
        // The session opened on the wrong date no longer counts, so the next visit has to log in
        // again.
        Assert.Equal(ServerFailureType.SessionExpired, await client.Fail("/stamina/updateandgetstamina"));
        await Visit();

        UTCDateTime latest = new(clock.Now.UtcDateTime + LongestWait);
        // Searches the raw text of every saved part for timestamps, so a date in a newly added
        // field is covered without being named here.
        IEnumerable<(string Part, UTCDateTime Time)> saved = Realm.Database
            .Read("SELECT part, data FROM saves", row => (Part: row.GetString(0), Text: row.GetString(1)))
            .SelectMany(record => Times().Matches(record.Text).Select(time => (record.Part, UTCDateTime.Parse(time.Groups[1].Value))));
        // Anything later than the longest wait must be left over from the year ahead. Dates in the
        // last year that can be represented are exempt, as they stand for no end.
        Assert.DoesNotContain(saved, entry => entry.Time > latest && entry.Time.Year < UTCDateTime.MaxValue.Year);

        // The next day is like any other.
        Do(player => player.Account.stamina = 0);
        // Read before the clock moves on, since exactly one more gift is expected after the next
        // visit.
        int gifts = Read(player => player.Record<AttendInfo>("attendance").LastReceivedIndex);
        clock.Now += TimeSpan.FromDays(1);
        await Visit();
        Do(player =>
        {
            AccountInfo account = player.Account;
            Assert.Equal(gifts + 1, player.Record<AttendInfo>("attendance").LastReceivedIndex);
            Assert.Equal(Realm.Tables.MaxStamina(account.level), account.stamina);
            // From here on the limits that StartEverything used up must be fresh again. A reset
            // time left a year ahead would keep them spent.
            Assert.Empty(account.DailyMissionStates);
            Assert.Equal(Realm.Tables.Constants.MaxGuerrillaDungeonClearCount, account.GuerrillaDungeonClearLimitCount);
            Assert.All(account.GameMachinePlayCnt, plays => Assert.Equal(0, plays));
            Assert.All(account.GameRoomClearingHouseItemPurchaseCnt, bought => Assert.Equal(0, bought));
            Assert.Equal(0, account.WeeklyDungeonClearedCount + account.TouchEventGoldAcquiredCount + account.TouchEventGemAcquiredCount);
            // A boost that was used on the wrong date must not still be resting until then.
            Assert.All(account.BoostTimeController.Values, times => Assert.All(times, time => Assert.True(time <= Realm.Clock.Now)));
        });
        // Attendance can only be checked by a member, and not every preset needs to have a guild.
        if (Read(player => player.Account.guildId) != 0) Assert.True(await client.Call<bool>("/guild/attendcheck"));
    }

    [Fact]
    public async Task To_and_fro_brings_no_more_than_there_and_back_once()
    {
        await Enter(AccountPreset.Late);
        List<string> belongings = [];
        for (int trip = 0; trip < 3; trip++)
        {
            clock.Now += Year;
            await Visit();
            clock.Now -= Year;
            await Visit();
            // Taken after the return, once per trip. The first trip may bring something, but the
            // second and third must leave exactly the same text, so repeating it earns nothing.
            belongings.Add(Read(player => $"{player.Account.gold} {player.Account.gem} {player.Account.mileage} {player.Friends.FriendShipPoint} "
                + $"{player.Equipment.Count} {player.Heroes.Count} {Realm.Mail.Waiting(player).Count} {player.Account.DailyMissionClearList.Count}"));
        }

        Assert.Single(belongings.Distinct());
    }

    [Fact]
    public async Task Work_that_was_begun_ahead_takes_as_long_as_it_would_have()
    {
        await Enter(AccountPreset.Late);
        clock.Now += Year;
        await Visit();
        // Frees bed 0, which the request below uses. The hero also has to be one who is not busy
        // elsewhere.
        Do(player => player.Account.BedInfo.Clear());
        long hero = Read(player => player.Heroes.Ids.Except(Realm.Roster.Busy(player)).First());
        UsingBedInfo stay = await client.Call<UsingBedInfo>("/bedroom/use", new UseBedRequestInfo { BedIndex = 0, UsingHeroId = hero });
        TimeSpan length = stay.FinishTime - stay.StartTime;
        clock.Now -= Year;
        await Visit();
        // Measures against the server's clock, which need not agree with the machine's. A stay of
        // eight hours must have between 7:55 and 8:00 left, so it neither ends at once nor lasts a
        // year longer.
        TimeSpan left = Read(player => player.Account.BedInfo[0].FinishTime - Realm.Clock.Now);
        Assert.InRange(left, length - TimeSpan.FromMinutes(5), length);
    }

    /// <summary>As without its battery, until it has asked somebody for the time.</summary>
    [Fact]
    public async Task A_machine_that_has_forgotten_the_date_changes_nothing_for_good()
    {
        await Enter(AccountPreset.Late);
        Do(StartEverything);
        string before = State();
        DateTimeOffset now = clock.Now;
        clock.Now = new(2015, 1, 1, 0, 0, 0, TimeSpan.Zero);
        await Visit();
        // Returns to the exact moment of the first state, so that no stamina or other gain over
        // time can explain a difference.
        clock.Now = now;
        await Visit();
        Assert.Equal(before, State());

        // Serialised to one string so that nested lists and dates are compared by content. It
        // takes in mail, guild ranking, honor winners and neighbours' levels, which could also
        // change with the date.
        string State() => Read(player =>
        {
            AccountInfo account = player.Account;
            return JsonSerializer.Serialize(new object[]
            {
                account.gold, account.gem, account.stamina, account.stamina_next_supply_time, account.DailyMissionStates, account.WeeklyMissionStates,
                account.GuerrillaDungeonClearLimitCount, account.BoostTimeController, account.AdventQuestInfo, account.GameMachinePlayCnt,
                Realm.Mail.Waiting(player).Count, Realm.Guilds.Ranking().ConvertAll(guild => guild.Exp),
                Realm.Map<HonorWinner>("honor-winners").Ids.ToArray(),
                Realm.Neighbours.Ids.Select(id => Realm.Neighbours.Visit(id).Account.level).ToArray(),
            });
        });
    }

    /// <summary>
    /// The preset is requested by a separate client without a login. Visit then logs in with the
    /// same token and so reaches that account.
    /// </summary>
    private async Task Enter(AccountPreset preset)
    {
        PresetRequestInfo request = new() { AccessToken = Token, PlatformType = PlatformTypes.GOOGLE, Preset = preset };
        await new TestClient(server.Address).Call<object>("/hotkey/preset", request);
        await Visit();
    }

    /// <summary>What every start of the game asks for, and a look around.</summary>
    private async Task Visit()
    {
        await client.Login(Token);
        // The account's id is only known after the login, and the base class has to be pointed at
        // this player.
        userId = (await client.Call<AccountInfo>("/account/retrieve")).userId;
        // The reward letter is only requested while the day's reward is outstanding, so several
        // visits on one day are allowed.
        if (!(await client.Call<AttendInfo>("/attendcheck/updateandget")).LastAttendRewardReceived)
            await client.Call<object>("/attendcheck/trysendrewardmail");
        string[] windows =
        [
            "/guild/getinfo", "/arena/calculate", "/honorarena/calculate", "/honorarena/rankersof5weeks", "/infinite/status", "/luckyshop/getlist",
            "/friend/enquiryallfriend", "/mailbox/getall",
        ];
        foreach (string path in windows) await client.Call<object>(path);
    }

    /// <summary>Uses up what a day allows, and whatever has to rest afterwards.</summary>
    private void StartEverything(Player player)
    {
        AccountInfo account = player.Account;
        // All times are taken from the server's clock, so during a visit ahead they are saved with
        // the wrong date.
        account.WeeklyDungeonClearedTime = account.LastTouchEventGoldTime = account.LastTouchEventGemTime = Realm.Clock.Now;
        account.WeeklyDungeonClearedCount = account.TouchEventGoldAcquiredCount = account.TouchEventGemAcquiredCount = 3;
        account.GuerrillaDungeonClearLimitCount = 0;
        account.GameMachinePlayCnt[0] = account.GameRoomClearingHouseItemPurchaseCnt[0] = 1;
        // Sets the first two times of every boost, so each list must hold at least two.
        foreach (List<UTCDateTime> times in account.BoostTimeController.Values) times[0] = times[1] = Realm.Clock.Now;
        Realm.ArenaTickets.Spend(player, isHonor: true);
        // Reported progress fills the daily mission states, which the next day has to empty again.
        Realm.Progress.Report(player, QuestSpec.MissionTypes.DeadHeroCount);
    }

    /// <summary>
    /// Finds quoted strings that begin with a date and a T, and captures them without the quotes.
    /// "2026-04-18T12:00:00Z" matches, while a date without a time does not.
    /// </summary>
    [GeneratedRegex("""
        "(\d{4}-\d\d-\d\dT[^"]+)"
        """)]
    private static partial Regex Times();
}
