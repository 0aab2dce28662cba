/*
 * Reads and changes a player's balances, which live in the account or, for friendship points, with
 * the friends. Pay checks the price against Balance, settles what hangs on the currency, and then
 * books the negative amount through Change. Earn and RefillStamina book through Change as well.
 * Change itself checks no amounts, so its callers must do that first. Stamina also depends on
 * time: Pay may start its clock, and SupplyStamina moves it on.
 */
namespace Quillmoor.Server.Services;

/// <summary>The only place where money and stamina change. Bought gems and gold are spent first, as the client counts them.</summary>
internal sealed class Wallet(Realm realm) : RealmPart(realm)
{
    private TimeSpan StaminaInterval => TimeSpan.FromMinutes(Tables.Constants.StaminaSupplyIntervalMinutes);

    /// <summary>
    /// Gold and gems are totals that include the bought share. A new currency needs a case here and
    /// in Change, and one in ShortageOf unless a lack of it should be reported as one of gems.
    /// </summary>
    public long Balance(Player player, CostType currency) => currency switch
    {
        CostType.Gold => player.Account.gold,
        CostType.Gem => player.Account.gem,
        CostType.PaidGem => player.Account.paidgem,
        CostType.Mileage => player.Account.mileage,
        CostType.Medal => player.Account.gameroommedal,
        CostType.InfiniteCoin => player.Account.infiniteCoin,
        CostType.Stamina => player.Account.stamina,
        CostType.FriendshipPoint => player.Friends.FriendShipPoint,
        _ => throw new GameServerException(ServerFailureType.InvalidCostType),
    };

    public void Pay(Player player, CostType currency, int cost)
    {
        Require.That(cost >= 0, ServerFailureType.InvalidMoneyAmount);
        Require.That(cost <= Balance(player, currency), ShortageOf(currency));
        // A free purchase ends here, after the currency was checked, so it neither restarts the
        // stamina clock nor counts for a quest.
        if (cost == 0) return;
        AccountInfo account = player.Account;
        switch (currency)
        {
            case CostType.Gold:
                // The bought share shrinks first and stops at 0: with 100 gold, 30 of it bought, a
                // price of 50 leaves 50 gold, none bought.
                account.paidgold = Math.Max(0, account.paidgold - cost);
                break;
            case CostType.Gem:
                account.paidgem = Math.Max(0, account.paidgem - cost);
                break;
            case CostType.Stamina:
                // Must look at the stamina before Change lowers it. From a full bar the wait
                // starts now; below that, the wait already running goes on.
                if (account.stamina >= Tables.MaxStamina(account.level)) account.stamina_next_supply_time = Clock.Now + StaminaInterval;
                Progress.Report(player, QuestSpec.MissionTypes.UsedStaminaAmount, cost);
                break;
        }
        Change(player, currency, -cost);
    }

    /// <summary>Stamina may go beyond what the level supplies; friendship points stop at their limit.</summary>
    public void Earn(Player player, CostType currency, int amount)
    {
        Require.That(amount >= 0, ServerFailureType.InvalidMoneyAmount);
        // Throws on a currency it doesn't know, before any quest hears of the gain.
        Change(player, currency, amount);
        if (currency == CostType.Gold) Progress.Report(player, QuestSpec.MissionTypes.AcquiredGoldAmount, amount);
        if (currency == CostType.Mileage) Progress.Report(player, QuestSpec.MissionTypes.AcquiredMileageAmount, amount);
    }

    /// <summary>Gold from the store.</summary>
    public void EarnPaidGold(Player player, int amount)
    {
        // Goes first because it refuses a negative amount before the bought share is touched.
        Earn(player, CostType.Gold, amount);
        player.Account.paidgold += amount;
    }

    public void EarnAdventPoints(Player player, int amount)
    {
        Require.That(amount >= 0, ServerFailureType.InvalidMoneyAmount);
        player.Account.adventpoint += amount;
    }

    /// <summary>Adds stamina, but not beyond what the account's level supplies.</summary>
    public void RefillStamina(Player player, long most = long.MaxValue) =>
        Change(player, CostType.Stamina, (int)Math.Clamp(Tables.MaxStamina(player.Account.level) - player.Account.stamina, 0, most));

    /// <summary>Stamina comes back a point at a time. The next supply then lies ahead, or the client would ask without end.</summary>
    public void SupplyStamina(Player player)
    {
        UTCDateTime next = player.Account.stamina_next_supply_time;
        if (next > Clock.Now) return;
        // The supply due at that moment counts too, hence the 1. Due at 12:00, every 5 minutes,
        // and now 12:12: 12 / 5 + 1 = 3 supplies, and the next is at 12:15.
        long supplies = (Clock.Now - next).Ticks / StaminaInterval.Ticks + 1;
        RefillStamina(player, supplies);
        player.Account.stamina_next_supply_time = next + StaminaInterval * supplies;
    }

    private void Change(Player player, CostType currency, int by)
    {
        AccountInfo account = player.Account;
        switch (currency)
        {
            case CostType.Gold: account.gold += by; break;
            case CostType.Gem: account.gem += by; break;
            case CostType.Mileage: account.mileage += by; break;
            case CostType.Medal: account.gameroommedal += by; break;
            case CostType.InfiniteCoin: account.infiniteCoin += by; break;
            // Added as long and then capped, so a huge gain stops at the int limit and doesn't
            // wrap round to a negative number.
            case CostType.Stamina: account.stamina = int.CreateSaturating((long)account.stamina + by); break;
            case CostType.PaidGem:
                // Bought gems are part of all gems, so both numbers move together.
                account.gem += by;
                account.paidgem += by;
                break;
            case CostType.FriendshipPoint: player.Friends.AddFriendShipPoint(by, Tables.Constants, Clock.Now); break;
            default: throw new GameServerException(ServerFailureType.InvalidCostType);
        }
    }

    /// <summary>
    /// Both kinds of gems end in the default. Balance has thrown on unknown currencies before Pay
    /// asks for this.
    /// </summary>
    private static ServerFailureType ShortageOf(CostType currency) => currency switch
    {
        CostType.Gold => ServerFailureType.NotEnoughGold,
        CostType.Mileage => ServerFailureType.NotEnoughMileage,
        CostType.Medal => ServerFailureType.GameRoom_NoMedal,
        CostType.InfiniteCoin => ServerFailureType.NotEnoughInfiniteCoin,
        CostType.Stamina => ServerFailureType.NotEnoughStamina,
        CostType.FriendshipPoint => ServerFailureType.NotEnoughFriendShipPoint,
        _ => ServerFailureType.NotEnoughGem,
    };
}
