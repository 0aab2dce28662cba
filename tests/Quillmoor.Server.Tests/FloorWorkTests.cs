/*
 * Raises floors of the inn through start, complete and cancel requests, and checks the reasons for
 * refusal. The helpers remove one obstacle at a time: HireAFifth provides enough workers and
 * GiveMaterials the materials, so each refusal in between is due to what is still missing. The
 * work itself runs on the test's clock and must outlast a restart.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class FloorWorkTests : RealmTest
{
    private const string Begin = "/inncustomize/start", Complete = "/inncustomize/complete", Cancel = "/inncustomize/cancel";

    [Fact]
    public async Task A_floor_rises_one_level_at_a_time_and_no_higher_than_the_study_allows()
    {
        HireAFifth();
        Assert.Equal(InnCustomize_NoLevel, await client.Fail(Begin, Request(LevelType.Bedroom, 2)));
        Assert.Equal(InvalidReinforceLevel, await client.Fail(Begin, Request(LevelType.Lobby, 3)));
        Assert.Equal(NotEnoughMaterial, await client.Fail(Begin, Request(LevelType.Lobby, 2)));
        GiveMaterials();
        // The materials are there now, so the single worker is what is wrong.
        Assert.Equal(InvalidHero, await client.Fail(Begin, Request(LevelType.Lobby, 2, workers: 1)));

        FloorReinforceStatusInfo work = await client.Call<FloorReinforceStatusInfo>(Begin, Request(LevelType.Lobby, 2));
        Assert.Equal(AlreadyFloorReinforceBegan, await client.Fail(Begin, Request(LevelType.Lobby, 2)));
        // Another floor, but the same five heroes, who are already at work.
        Assert.Equal(BusyHero, await client.Fail(Begin, Request(LevelType.Pub, 2)));
        InnCustomizeReinforceCompleteRequestInfo forNothing = new() { LevelInstanceID = work.LevelID };
        Assert.Equal(TooLowGemCostToImmediatelyComplete, await client.Fail(Complete, forNothing));

        // Moves to the exact end of the work, from which moment it can be completed without gems.
        clock.Now += work.EndTime - work.BeginTime;
        await Restart();
        await client.Call<object>(Complete, forNothing);
        Assert.Equal(CannotFindReinforceStatus, await client.Fail(Complete, forNothing));
        Assert.Equal((2, 2), Read(player => (Floors.Find(player, LevelType.Lobby)!.Level, player.Account.MissionStates["LobbyLevel"])));
        // The lobby now stands at 2, so 3 is the next level, but the study has not risen and holds
        // it back.
        Assert.Equal(LowInnOwnerRoomReinforceLevel, await client.Fail(Begin, Request(LevelType.Lobby, 3)));
    }

    [Fact]
    public async Task The_first_work_on_the_study_cannot_be_cancelled()
    {
        HireAFifth();
        GiveMaterials();
        FloorReinforceStatusInfo work = await client.Call<FloorReinforceStatusInfo>(Begin, Request(LevelType.InnOwnerRoom, 2));
        Assert.Equal(InvalidOperation, await client.Fail(Cancel, work.LevelID));
    }

    /// <summary>
    /// Five workers are the default, and the range throws if the player has fewer heroes, so
    /// HireAFifth must run first.
    /// </summary>
    private InnCustomizeReinforceStartRequestInfo Request(LevelType floor, int level, int workers = 5) =>
        new() { LevelType = floor, TargetLevel = level, Heroes = Heroes[..workers] };

    private void HireAFifth() => Do(player => Realm.Roster.Hire(player, Realm.Roster.SpecOf(player.Heroes.First())));

    private void GiveMaterials() => Do(player =>
    {
        // Twice what the lobby's second level asks for: a material needed 30 times is granted 60
        // times. The work on the study draws on the same grant.
        foreach ((int item, int count) in MaterialRules.Of(Realm.Tables.InnManagement.TryGet(2, LevelType.Lobby)!))
            Realm.Rewards.Grant(player, new() { Items = Realm.Rewards.Make(item, count * 2) });
    });
}
