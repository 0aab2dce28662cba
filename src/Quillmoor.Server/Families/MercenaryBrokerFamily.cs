/*
 * Trades a player's heroes for honor points and gems against a short list of requests. CatchUp
 * draws that list and stores it on the account with the time it runs out; Trade then takes either
 * the one-time tutorial path or the ordinary one, which looks up the request in the stored list.
 * Both paths end in Reward, which only works out the amounts, and Trade credits them to the wallet
 * and reports the deed.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Families;

internal sealed class MercenaryBrokerFamily(Realm realm) : Family(realm)
{
    /// <summary>
    /// Draws can repeat an id or hit the always-on request, so up to 100 are tried to find 5
    /// different ones. If they don't turn up, the offer is simply shorter.
    /// </summary>
    private const int RequestsInOffer = 5, MostDraws = 100, HoursPerOffer = 4;

    /// <summary>Clients hear of a new offer only when they sign in.</summary>
    public override void CatchUp(Player player)
    {
        // An offer made at 10:00 holds until just before 14:00. One without ids is replaced at
        // once, whatever its time.
        if (player.Account.MercenaryBroker is { TradeIds.Count: > 0 } offer && offer.NextUpdateTime > Clock.Now) return;
        // Lazy: the draws happen while TradeIds is being filled and stop at the fifth new id.
        // Enumerating this a second time would draw other requests.
        IEnumerable<int> drawn = Enumerable.Range(0, MostDraws).Select(_ => Tables.MercenaryBroker.GetRandomSpec(Realm.Random).UniqueID);
        player.Account.MercenaryBroker = new()
        {
            TradeIds = [.. drawn.Where(id => id != MercenaryBrokerSpecManager.AlwaysOnId).Distinct().Take(RequestsInOffer)],
            NextUpdateTime = Clock.Now.AddHours(HoursPerOffer),
        };
    }

    [Operation("/mercenarybroker/trade")]
    public MercenaryTradeResultInfo Trade(Player player, MercenaryTradeRequestInfo trade)
    {
        // Every check is made in here, so a refused trade throws before anything is earned.
        MercenaryTradeResultInfo reward = trade.IsTutorial ? TakeTutorialHero(player, trade.TutoHeroName) : TakeHeroes(player, trade);
        Wallet.Earn(player, CostType.Mileage, reward.HonorPoint);
        Wallet.Earn(player, CostType.Gem, reward.Gem);
        Progress.Report(player, new Deed(PubRareRequestMissionType.ReturnHero));
        return reward;
    }

    /// <summary>
    /// Class and gender conditions are recognised by whether they convert, so those two guards must
    /// stand before the last arm, which reports everything else as a wrong stat.
    /// </summary>
    private static ServerFailureType FailureOf(MercenaryConditionType condition) => condition switch
    {
        MercenaryConditionType.HonorHero => MercenaryBroker_WrongHeroHonorHero,
        MercenaryConditionType.HonorMaxLevel => MercenaryBroker_WrongHeroHonorHeroLevel,
        MercenaryConditionType.HeroMinLevel => MercenaryBroker_WrongHeroMinLevel,
        _ when TradeRules.ToClassType(condition) != ClassType.Invalid => MercenaryBroker_WrongHeroClass,
        _ when TradeRules.ToGenderType(condition) != GenderType.None => MercenaryBroker_WrongHeroSex,
        _ => MercenaryBroker_WrongHeroStat,
    };

    private MercenaryTradeResultInfo TakeTutorialHero(Player player, string? name)
    {
        // The flag lets this path through once per account, and only for the tutorial's own guest.
        Require.That(!player.Account.IsShopTutoCleared && name == SharedConstants.TutorialGuest, MercenaryBroker_NotMatchedHero);
        player.Account.IsShopTutoCleared = true;
        // It came by a draw that only the client has played. The gems for that were handed out when the quest began.
        Wallet.Pay(player, CostType.Gem, Tables.CashShop.FirstDrawPrice);
        HeroSpec guest = Tables.Heroes.FindByName(SharedConstants.TutorialGuest);
        Roster.Meet(player, guest);
        Progress.Report(player, new Deed(PubRareRequestMissionType.CashShop, WorkNames.Hero));
        // Valued as a level 1 hero against the always-on request, since no drawn offer is
        // involved.
        return Reward(Tables.MercenaryBroker.GetAlwaysOnListSpec(), [(guest.Grade, 1)]);
    }

    private MercenaryTradeResultInfo TakeHeroes(Player player, MercenaryTradeRequestInfo trade)
    {
        MercenaryBrokerSpec request = RequestOnOffer(player, trade.TradeId);
        // The cap is the whole roster, so the number given away is limited by the next check
        // instead.
        List<HeroInfo> heroes = Roster.Idle(player, trade.HeroListToTrade, most: player.Heroes.Count());
        Require.That(player.Heroes.Count() - heroes.Count >= TradeRules.MinimumResidentHeroCountLimit, MercenaryBroker_MinimumHeroCountLimit);
        foreach (HeroInfo hero in heroes)
        {
            HeroSpec kind = Roster.SpecOf(hero);
            Require.That(TradeRules.FitsGrade(request, kind), MercenaryBroker_WrongHeroGrade);
            if (TradeRules.UnmetCondition(request, kind, hero.CurrentLevel, Roster.StatsOf(player, hero)) is { } unmet)
                throw new GameServerException(FailureOf(unmet));
            Roster.Remove(player, hero.InstanceID, whenLocked: MercenaryBroker_HeroIsLocked);
        }

        // The list still holds the removed heroes, so grade and level can be read after they have
        // left the roster.
        return Reward(request, heroes.ConvertAll(hero => (Roster.SpecOf(hero).Grade, hero.CurrentLevel)));
    }

    /// <summary>
    /// An id missing from the table is invalid, while a known one that isn't on the player's list
    /// means the client's list is stale. The time of the offer isn't looked at: it stays open until
    /// CatchUp replaces it.
    /// </summary>
    private MercenaryBrokerSpec RequestOnOffer(Player player, int id)
    {
        if (id == MercenaryBrokerSpecManager.AlwaysOnId) return Tables.MercenaryBroker.GetAlwaysOnListSpec();
        Require.That(Tables.MercenaryBroker.SpecList.Exists(request => request.UniqueID == id), MercenaryBroker_InvalidTradeId);
        Require.That(player.Account.MercenaryBroker.TradeIds.Contains(id), MercenaryBroker_NeedUpdateList);
        return Tables.MercenaryBroker.GetSpec(id);
    }

    /// <summary>
    /// Gems are flat per hero, so 3 heroes at 10 gems give 30; honor points depend on each one's
    /// grade and level.
    /// </summary>
    private MercenaryTradeResultInfo Reward(MercenaryBrokerSpec request, List<(HeroGrade Grade, int Level)> heroes) => new()
    {
        HonorPoint = heroes.Sum(hero => CommonCalculator.TradeHeroRewardHonorPoint(Tables.Constants, request, hero.Grade, hero.Level)),
        Gem = request.Gem * heroes.Count,
    };
}
