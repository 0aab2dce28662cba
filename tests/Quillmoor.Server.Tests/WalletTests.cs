/*
 * Checks the wallet directly, without client requests: earning, paying, refused amounts, the order
 * in which gems are spent and the counters of earned gold. Changes go through Do or AssertRefused,
 * and balances are read back through Read.
 */
namespace Quillmoor.Server.Tests;

public sealed class WalletTests : RealmTest
{
    /// <summary>
    /// Gem and PaidGem share one failure; the other currencies have their own.
    /// </summary>
    [Theory]
    [InlineData(CostType.Gold, ServerFailureType.NotEnoughGold)]
    [InlineData(CostType.Gem, ServerFailureType.NotEnoughGem)]
    [InlineData(CostType.PaidGem, ServerFailureType.NotEnoughGem)]
    [InlineData(CostType.Mileage, ServerFailureType.NotEnoughMileage)]
    [InlineData(CostType.Medal, ServerFailureType.GameRoom_NoMedal)]
    [InlineData(CostType.InfiniteCoin, ServerFailureType.NotEnoughInfiniteCoin)]
    [InlineData(CostType.Stamina, ServerFailureType.NotEnoughStamina)]
    [InlineData(CostType.FriendshipPoint, ServerFailureType.NotEnoughFriendShipPoint)]
    public void Every_currency_is_earned_and_paid_but_never_below_nothing(CostType currency, ServerFailureType shortage)
    {
        // Currencies start with different balances, so the amounts below are reckoned from this
        // one.
        int had = (int)Read(player => Realm.Wallet.Balance(player, currency));
        Do(player => Realm.Wallet.Earn(player, currency, 30));
        // The balance is had + 30, so this asks for exactly one too many.
        AssertRefused(shortage, player => Realm.Wallet.Pay(player, currency, had + 31));
        AssertRefused(ServerFailureType.InvalidMoneyAmount, player => Realm.Wallet.Pay(player, currency, -1));
        AssertRefused(ServerFailureType.InvalidMoneyAmount, player => Realm.Wallet.Earn(player, currency, -1));
        // Leaves had + 30 - (had + 28) = 2. That also shows that the three refusals before have
        // changed nothing.
        Do(player => Realm.Wallet.Pay(player, currency, had + 28));
        Assert.Equal(2, Read(player => Realm.Wallet.Balance(player, currency)));
    }

    [Fact]
    public void Bought_gems_go_first()
    {
        Do(player => Realm.Wallet.Earn(player, CostType.PaidGem, 50));
        Do(player => Realm.Wallet.Pay(player, CostType.Gem, 20));
        // The gem balance includes bought ones: 300 at the start and 50 bought make 350. Paying 20
        // lowers the total to 330 and the bought part from 50 to 30.
        Assert.Equal((330, 30), Read(player => (player.Account.gem, player.Account.paidgem)));
    }

    [Fact]
    public void Earnings_count_for_the_day_the_week_and_for_ever()
    {
        Do(player => Realm.Wallet.Earn(player, CostType.Gold, 100));
        // Five days on it is another day but still the same week, so the day has 10 and the week
        // 110. One day more begins a new week and clears both, while the lasting counter keeps
        // 110.
        clock.Now += TimeSpan.FromDays(5);
        Do(player => Realm.Wallet.Earn(player, CostType.Gold, 10));
        Assert.Equal([10, 110, 110], Counters());
        clock.Now += TimeSpan.FromDays(1);
        Assert.Equal([0, 0, 110], Counters());

        // Listed as day, week and for ever. A counter that is missing reads as 0.
        int[] Counters() => Read(player =>
            new[] { player.Account.DailyMissionStates, player.Account.WeeklyMissionStates, player.Account.MissionStates }
                .Select(counters => counters.GetValueOrDefault(nameof(QuestSpec.MissionTypes.AcquiredGoldAmount))).ToArray());
    }
}
