/*
 * Checks the work on guild floors: who may start, join and speed it up, and how the volunteered
 * heroes are paid. A master starts a floor by sending a hero, members add theirs, the clock jumps
 * 60 days to finish it, and the participants collect one by one. Mastery, read before and after,
 * shows whether the payment has reached Marla, the player behind the inherited client. Change
 * edits her guild directly to meet the level and points a start demands.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class GuildWorkTests : RealmTest
{
    private const string Send = "/guild/reinforce", Boost = "/guild/accelreinforce", Complete = "/guild/completereinforce";
    private const GuildFloorType Floor = GuildFloorType.Warehouse;

    [Fact]
    public async Task Two_players_raise_a_floor_that_only_the_master_starts_and_each_collects_it_once()
    {
        await client.Call<object>("/account/changeusername", "Marla");
        using TestClient bram = await new TestClient(server.Address).Login("local:bram");
        await bram.Call<object>("/account/changeusername", "Bram");
        long his = (await bram.Call<AccountInfo>("/account/retrieve")).HeroInventory.Values.First().InstanceID, hers = Heroes[0];
        Do(player => Realm.Guilds.Found(player, "Kettles"));
        await bram.Call<GuildInfo>("/guild/join", "Kettles");

        // The refusals come in a fixed order: level, then points, then the rest. Each step removes
        // one obstacle to reach the next, so the calls cannot be rearranged.
        Assert.Equal(NotEnoughGuildLevel, await client.Fail(Send, Request(hers)));
        Change(guild => guild.Level = 2);
        Assert.Equal(NotEnoughGuildPoint, await client.Fail(Send, Request(hers)));
        Change(guild => guild.Points = 1000);
        // A member can only add heroes to work under way, which the master has not begun.
        Assert.Equal(GuildFloorIsNotReinforcing, await bram.Fail(Send, Request(his)));
        Assert.Equal(MasterMustVolunteerHero, await client.Fail(Send, Request()));
        // Another player's hero must be refused; the reason is left open, since only the failure
        // matters.
        await client.Fail(Send, Request(his));
        await client.Call<object>(Send, Request(hers));
        Assert.Contains(hers, Read(Realm.Roster.Busy));
        // Bram may speed up the work only once he has a hero in it: the same call succeeds after
        // he has sent one.
        Assert.Equal(GuildReinforceCannotBeAccelerated, await bram.Fail(Boost, Floor));
        await bram.Call<object>(Send, Request(his));
        await bram.Call<object>(Boost, Floor);
        Assert.Equal(GuildFloorIsReinforcing, await client.Fail("/guild/transfer", "Bram"));
        Assert.Equal(GuildReinforceIsNotCompleted, await client.Fail(Complete, Floor));

        clock.Now += TimeSpan.FromDays(60);
        await Restart();
        using TestClient bramAgain = await new TestClient(server.Address).Login("local:bram");
        await client.Login();
        int before = Mastery();
        GuildReinforceCompleteInfo result = await bramAgain.Call<GuildReinforceCompleteInfo>(Complete, Floor);
        int goal = Realm.Tables.GuildReinforce.FindByFloorTypeAndLevel(Floor, 2)!.ReinforceCompletePoint;
        // Points are shared out as floats, hence the tolerance. The shares must add up to what
        // level 2 costs, however long after the finish they are collected.
        Assert.Equal(goal, result.ParticipatedUserInfos.Sum(user => user.ReinforcePoint), tolerance: 1f);
        Assert.Empty(Read(Realm.Roster.Busy));
        // Bram's collecting frees all the heroes but pays only his own; Marla's must wait until
        // she collects.
        Assert.Equal(before, Mastery());
        Assert.Equal(2, (await client.Call<GuildReinforceCompleteInfo>(Complete, Floor)).ParticipatedUserInfos.Count);
        Assert.True(Mastery() > before);
        foreach (TestClient member in (TestClient[])[client, bramAgain])
        {
            Assert.Equal(GuildFloorIsNotReinforcing, await member.Fail(Complete, Floor));
            Assert.False((await member.Call<GuildInfo>("/guild/getinfo")).CompletedReinforceExists);
        }
    }

    [Fact]
    public async Task Who_leaves_after_a_floor_is_done_keeps_what_the_heroes_have_learnt()
    {
        await client.Call<object>("/account/changeusername", "Marla");
        (TestClient master, long masterId) = await Meet("Bram");
        using TestClient bram = master;
        Do(_ => Realm.Guilds.Found(Realm.Players[masterId], "Kettles"));
        await client.Call<GuildInfo>("/guild/join", "Kettles");
        Change(guild => (guild.Level, guild.Points) = (2, 1000));
        await bram.Call<object>(Send, Request(Read(_ => Realm.Players[masterId].Heroes.First().InstanceID)));
        await client.Call<object>(Send, Request(Heroes[0]));
        int before = Mastery();
        clock.Now += TimeSpan.FromDays(60);
        await client.Login();
        await client.Call<object>("/guild/quit", new object());
        // Having left, she can no longer complete the floor as a member, so the next call has to
        // hand over what her hero learnt.
        Assert.Equal(GuildNotJoined, await client.Fail(Complete, Floor));
        await client.Call<object>("/guild/getcompletereinforceinfo");
        Assert.True(Mastery() > before);
        // Her collecting must not clear the master's own notice of the finished floor.
        Assert.Single(Read(_ => GuildWorks.UnseenBy(Realm.Players[masterId]).Keys.ToList()));
    }

    [Fact]
    public async Task Who_leaves_takes_the_heroes_along_and_leaves_the_work_done()
    {
        await client.Call<object>("/account/changeusername", "Marla");
        await client.Call<GuildInfo>("/guild/join", "Lantern Lane");
        // Single throws unless exactly one floor is being worked on, so the test relies on this
        // neighbour guild having one under way.
        GuildFloorType floor = (await client.Call<GuildInfo>("/guild/getinfo")).FloorStatus.Values.Single(status => status.IsReinforcing).FloorType;
        await client.Call<object>(Send, new GuildReinforceRequestInfo { FloorType = floor, Heroes = [Heroes[0]] });
        await client.Call<object>(Boost, floor);
        await client.Call<object>("/guild/quit", new object());
        Assert.Empty(Read(Realm.Roster.Busy));
        GuildWork work = Read(_ => Realm.Guilds.FindByName("Lantern Lane")!.Works[floor]);
        // Her entry is gone, but the points gathered so far stay with the remaining volunteers, so
        // leaving does not set the guild back.
        Assert.Null(work.Find(userId));
        Assert.True(work.Volunteers.Sum(volunteer => volunteer.Points) >= 500);
    }

    [Fact]
    public async Task A_finished_floor_pays_a_member_who_looks_or_signs_in_after_leaving()
    {
        await client.Call<object>("/account/changeusername", "Marla");
        await client.Call<GuildInfo>("/guild/join", "Lantern Lane");
        int first = await BuildUntilUnseen();
        await client.Call<object>("/guild/getcompletereinforceinfo");
        int second = await BuildUntilUnseen();
        // Holds only if the first floor was paid when she looked at the result, because the second
        // round read her mastery before its own payment.
        Assert.True(second > first);
        await client.Call<object>("/guild/quit", new object());
        // This time she never looks before leaving, so signing in has to bring the payment.
        await client.Login();
        await client.Call<AccountInfo>("/account/retrieve");
        Assert.True(Mastery() > second);

        async Task<int> BuildUntilUnseen()
        {
            GuildInfo guild = await client.Call<GuildInfo>("/guild/getinfo");
            GuildFloorType floor = guild.FloorStatus.Values.Single(status => status.IsReinforcing).FloorType;
            await client.Call<object>(Send, new GuildReinforceRequestInfo { FloorType = floor, Heroes = [Heroes[0]] });
            int before = Mastery();
            clock.Now += TimeSpan.FromDays(60);
            await client.Login();
            Assert.True((await client.Call<GuildInfo>("/guild/getinfo")).CompletedReinforceExists);
            // Signing in and viewing the guild while still a member only announce the finished
            // floor; paying here would spoil both cases of the test.
            Assert.Equal(before, Mastery());
            return before;
        }
    }

    /// <summary>
    /// Follows only the first hero, so a test must volunteer that one to see a gain.
    /// </summary>
    private int Mastery() => Read(player => player.Heroes.First().BuildPoint);

    /// <summary>
    /// Called without arguments it gives an empty list, the case of a master who sends nobody.
    /// </summary>
    private static GuildReinforceRequestInfo Request(params long[] heroes) => new() { FloorType = Floor, Heroes = [.. heroes] };

    /// <summary>
    /// Fails if Marla is in no guild; she need not be its master.
    /// </summary>
    private void Change(Action<Guild> change) => Do(player => change(Realm.Guilds.Of(player)!));
}
