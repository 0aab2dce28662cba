/*
 * Follows a hero through a stay in the bedroom: the bed and the hero must be free, the stay must
 * run its time, and the buff it leaves blocks another stay until it ends.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class BedroomTests : RealmTest
{
    private const string Use = "/bedroom/use", Complete = "/bedroom/completeusing";

    [Fact]
    public async Task A_bed_takes_one_idle_hero_who_is_not_rested_yet()
    {
        // Without a bedroom in the inn the request fails before the bed is looked at.
        Assert.Equal(NoLevel, await client.Fail(Use, Stay(bed: 0, hero: 0)));
        Do(player => Floors.Add(Realm, player, LevelType.Bedroom));
        Assert.Equal(Bedroom_InvalidBed, await client.Fail(Use, Stay(bed: 5, hero: 0)));

        UsingBedInfo stay = await client.Call<UsingBedInfo>(Use, Stay(bed: 0, hero: 0));
        Assert.Equal(Bedroom_BusyBed, await client.Fail(Use, Stay(bed: 0, hero: 1)));
        Assert.Equal(BusyHero, await client.Fail(Use, Stay(bed: 1, hero: 0)));
        // The request offers no gems, so it is refused while time remains and succeeds once the
        // stay is over.
        CompleteUsingBedRequestInfo forNothing = new() { BedIndex = 0 };
        Assert.Equal(TooLowGemCostToImmediatelyComplete, await client.Fail(Complete, forNothing));

        clock.Now += stay.FinishTime - stay.StartTime;
        BedroomBuffInfo buff = await client.Call<BedroomBuffInfo>(Complete, forNothing);
        Assert.Equal(Bedroom_NotUsingBed, await client.Fail(Complete, forNothing));
        Assert.Equal(Bedroom_AlreadyHasBuff, await client.Fail(Use, Stay(bed: 0, hero: 0)));

        // The clock stands at the end of the stay, so this moves it to one second after the buff
        // ends.
        clock.Now += buff.BuffFinishTime.AddSeconds(1) - stay.FinishTime;
        await client.Login();
        Assert.Empty((await client.Call<AccountInfo>("/account/retrieve")).BedroomBuffs);
        await client.Call<UsingBedInfo>(Use, Stay(bed: 0, hero: 0));
    }

    private UseBedRequestInfo Stay(int bed, int hero) => new() { BedIndex = bed, UsingHeroId = Heroes[hero] };
}
