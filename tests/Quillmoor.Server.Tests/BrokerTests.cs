/*
 * Trades heroes at the mercenary broker through the test client and compares the account before
 * and after. Hire puts known heroes on the roster, and Refused sends a trade that must fail with a
 * given code and leave the Snapshot as it was. One accepted trade then shows the payment and the
 * loss of the hero, and a second test covers the trade of the tutorial.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class BrokerTests : RealmTest
{
    private const string Path = "/mercenarybroker/trade";
    private const int Anybody = 1, Archers = 7;

    [Fact]
    public async Task The_last_four_the_locked_the_busy_and_the_unfitting_stay()
    {
        // This has to run before the hires: the same kind of trade goes through for a spare hero
        // once the roster has grown.
        await Refused(MercenaryBroker_MinimumHeroCountLimit, Anybody, Heroes[0]);
        long spare = Hire("Bodo_01"), locked = Hire("Bodo_01"), busy = Hire("Bodo_01");
        Do(player =>
        {
            player.Heroes[locked].IsLocked = true;
            Realm.Runs.Enter(player, PartyType.ScenarioDungeon, "", [busy], stamina: 0, helpItem: 0);
            // Only trade 7 is on the account's list, so trade 8 below asks for an update, while
            // 999 is no trade at all. Trade 1 is accepted without being listed.
            player.Account.MercenaryBroker.TradeIds = [Archers];
        });

        await Refused(MercenaryBroker_HeroIsLocked, Anybody, spare, locked);
        await Refused(BusyHero, Anybody, spare, busy);
        await Refused(InvalidHero, Anybody, spare, spare);
        await Refused(MercenaryBroker_WrongHeroGrade, Archers, spare);
        await Refused(MercenaryBroker_WrongHeroClass, Archers, Hire(Realm.Tables.Heroes.CollectableHeroSpecs
            .First(hero => hero is { Grade: HeroGrade.Grade3, HeroClassType: ClassType.Tanker }).UniqueName));
        await Refused(MercenaryBroker_NeedUpdateList, Archers + 1, spare);
        await Refused(MercenaryBroker_InvalidTradeId, 999, spare);

        MercenaryTradeResultInfo paid = await client.Call<MercenaryTradeResultInfo>(Path, Request(Anybody, spare));
        Assert.True(paid.HonorPoint > 0);
        // Equality with the whole balance also requires that no honor was there before.
        Assert.Equal(paid.HonorPoint, Read(player => player.Account.mileage));
        Assert.DoesNotContain(spare, Heroes);
    }

    [Fact]
    public async Task The_guest_of_the_tutorial_is_paid_for_once()
    {
        // The hero is given by name here, and the id -5 belongs to nobody on the roster. Only the
        // name changes between the refusal and the success.
        MercenaryTradeRequestInfo trade = new() { TradeId = Anybody, IsTutorial = true, TutoHeroName = "Bodo_01", HeroListToTrade = [-5] };
        Assert.Equal(MercenaryBroker_NotMatchedHero, await client.Fail(Path, trade));
        trade.TutoHeroName = "68_NoNameYet1";
        await client.Call<MercenaryTradeResultInfo>(Path, trade);
        // The identical request fails the second time, when the hero's name is already in the
        // collected set.
        Assert.Equal(MercenaryBroker_NotMatchedHero, await client.Fail(Path, trade));
        Assert.Contains(trade.TutoHeroName, Read(player => player.Account.CollectedHeroSet));
    }

    private static MercenaryTradeRequestInfo Request(int id, params long[] heroes) => new() { TradeId = id, HeroListToTrade = [.. heroes] };

    private long Hire(string name) => Read(player => Realm.Roster.Hire(player, Realm.Tables.Heroes.FindByName(name)).InstanceID);

    private async Task Refused(ServerFailureType failure, int id, params long[] heroes)
    {
        string before = Snapshot();
        Assert.Equal(failure, await client.Fail(Path, Request(id, heroes)));
        Assert.Equal(before, Snapshot());
    }
}
