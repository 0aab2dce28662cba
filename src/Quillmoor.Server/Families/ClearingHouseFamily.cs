/*
 * Sells draws of money, heroes, equipment and materials for medals, from an offer that changes
 * daily. Each draw goes through Buy, which checks offer, limit and room and takes the medals, and
 * then rolls its own table. The account holds the day's state: the offer's index, a purchase
 * counter for each place and the time when the next day starts. BeginDay replaces all three
 * together, so counters never outlive the offer they belong to.
 */
using Orvane.Network.API.Definitions.Spec.Arcade;
using RewardType = Orvane.Network.API.Definitions.Spec.Arcade.RewardType;

namespace Quillmoor.Server.Families;

/// <summary>The draws that medals buy in the game room.</summary>
internal sealed class ClearingHouseFamily(Realm realm) : Family(realm)
{
    private const int Counters = SharedConstants.GameRoomClearingHouseItemMaxCnt;

    public override void Prepare(Player player)
    {
        // A list of any other length can't be indexed by CounterOf as Buy does, so it is replaced,
        // and with it the offer and the start time. A list of the right length is left alone.
        if (player.Account.GameRoomClearingHouseItemPurchaseCnt.Count != Counters) BeginDay(player.Account, Clock.Now);
    }

    public override void CatchUp(Player player)
    {
        // Counted from now, because the player may have been away for days and the stored time may
        // lie far back.
        if (player.Account.GameRoomClearingHouseInitTime <= Clock.Now) BeginDay(player.Account, Clock.Now);
    }

    /// <summary>The day has usually begun by itself; a client that is a moment early begins it.</summary>
    [Operation("/gameroom/gameroomclearinghouseinitialization")]
    public GameRoomClearingHouseInitTimeResponseInfo Reset(Player player)
    {
        AccountInfo account = player.Account;
        // Counted from the stored time, not from now: a client two seconds early would otherwise
        // be given the start that is two seconds ahead, and the day would begin twice. When the
        // day has already begun, this only reports it.
        if (account.GameRoomClearingHouseInitTime <= Clock.Now + ServerClock.Tolerance) BeginDay(account, account.GameRoomClearingHouseInitTime);
        return new() { InitTime = account.GameRoomClearingHouseInitTime, DailyShopDataSpecIndex = account.GameRoomClearingHouseDailyItemIndex };
    }

    /// <summary>The table that the request names is not read.</summary>
    [Operation("/gameroom/clearinghouserewardgacha")]
    public GameRoomClearingHouseRewardGachaResponseInfo DrawReward(Player player, GameRoomClearingHouseRewardGachaRequestInfo request)
    {
        // The prize is a currency, so no inventory needs room.
        ArcadeShopDataSpec product = Buy(player, request.UniqueIndex, ArcadeShopGachaType.RewardGacha, into: null);
        ArcadeShopRewardGachaSpec drawn = Tables.ArcadeShopRewardGacha.RewardGachaSpec(product.RewardGachaTableIndex, Realm.Random);
        return new()
        {
            UseMedal = product.Price,
            RewardMedal = EarnIf(RewardType.Medal, CostType.Medal),
            RewardGold = EarnIf(RewardType.Gold, CostType.Gold),
            RewardStamina = EarnIf(RewardType.Stamina, CostType.Stamina),
        };

        // The drawn row has one reward type, so at most one of the three calls pays. A row with
        // 500 gold earns 500 and fills RewardGold, while the other two calls return 0 and touch
        // nothing.
        int EarnIf(RewardType type, CostType currency)
        {
            if (drawn.RewardType != type) return 0;
            Wallet.Earn(player, currency, drawn.RewardAmount);
            return drawn.RewardAmount;
        }
    }

    [Operation("/gameroom/clearinghouseherogacha")]
    public GameRoomClaeringHouseHeroGachaResponseInfo DrawHero(Player player, GameRoomClaeringHouseGachaRequestInfo request)
    {
        ArcadeShopDataSpec product = Buy(player, request.UniqueIndex, ArcadeShopGachaType.HeroGacha, InventoryType.Hero);
        // The table yields only a group; the hero is then drawn among those who carry that group's
        // number.
        int group = Tables.ArcadeShopHeroGacha.HeroGachaSpec(product.HeroGachaTableIndex, Realm.Random).HeroGachaID;
        return new() { UseMedal = product.Price, Hero = Roster.Hire(player, Rewards.DrawHero(hero => hero.HeroGachaID == group)) };
    }

    [Operation("/gameroom/clearinghouseequipgacha")]
    public GameRoomClearingHouseEquipGachaResponseInfo DrawEquipment(Player player, GameRoomClaeringHouseGachaRequestInfo request)
    {
        ArcadeShopDataSpec product = Buy(player, request.UniqueIndex, ArcadeShopGachaType.EquipGacha, InventoryType.Equipment);
        // Two steps, as with heroes: first a group from the product's table, then an item of that
        // group.
        int group = Tables.ArcadeShopEquipGacha.EquipGachaSpec(product.EquipGachaTableIndex, Realm.Random).EquipGachaID;
        return new() { UseMedal = product.Price, NewEquips = [Inventory.Add(player, Rewards.DrawItem(item => item.EquipGachaID == group))] };
    }

    /// <summary>Each piece is an entry of its own: the client shows their number.</summary>
    [Operation("/gameroom/clearinghouseematerialgacha")]
    public GameRoomClearingHouseMaterialGachaResponseInfo DrawMaterial(Player player, GameRoomClaeringHouseGachaRequestInfo request)
    {
        ArcadeShopDataSpec product = Buy(player, request.UniqueIndex, ArcadeShopGachaType.MaterialGacha, InventoryType.Miscellaneous);
        ArcadeShopMaterialGachaSpec drawn = Tables.ArcadeShopMaterialGacha.MaterialGachaSpec(product.MaterialGachaTableIndex, Realm.Random);
        // Drawn once, before the count: all pieces of one purchase are the same material.
        ItemInfo piece = Rewards.DrawItem(item => item.MaterialGachaID == drawn.MaterialGachaID);
        // The upper bound of Next is exclusive, hence the + 1: a range of 2 to 4 can give 2, 3 or
        // 4.
        int count = Realm.Random.Next(drawn.RewardAmountMin, drawn.RewardAmountMax + 1);
        return new() { UseMedal = product.Price, ResultItems = [.. Enumerable.Repeat(piece, count).Select(one => Inventory.Add(player, one))] };
    }

    /// <summary>
    /// The common gate of the four draws. It needs a game room and a product that is in today's
    /// offer under the draw type asked for, so an index sent to the wrong operation finds nothing.
    /// Medals are taken last, after limit and room have been checked.
    /// </summary>
    private ArcadeShopDataSpec Buy(Player player, int index, ArcadeShopGachaType type, InventoryType? into)
    {
        AccountInfo account = player.Account;
        Require.Present(Floors.Find(player, LevelType.GameRoom), ServerFailureType.NoLevel);
        List<ArcadeShopDataSpec> offer = Tables.ArcadeShopData.OnOffer(account.GameRoomClearingHouseDailyItemIndex);
        ArcadeShopDataSpec product = Require.Present(offer.Find(row => row.UniqueIndex == index && row.GachaType == type), ServerFailureType.NoSpec);
        // Raised first and checked after: with a limit of 3, the third purchase makes 3 and
        // passes, the fourth makes 4 and is refused. A refused request saves nothing, so the extra
        // count isn't kept.
        int bought = ++account.GameRoomClearingHouseItemPurchaseCnt[ArcadeShopDataSpecManager.CounterOf(product)];
        Require.That(bought <= product.MaxPurchaseCount, ServerFailureType.GameRoom_ClearingHouseItemPurchaeCntOver);
        if (into is { } bag) Inventory.RequireRoomForPurchase(player, bag);
        Wallet.Pay(player, CostType.Medal, product.Price);
        return product;
    }

    /// <summary>
    /// The time stored is that of the next start after the given one, so it also says when this
    /// day's offer and counters run out.
    /// </summary>
    private void BeginDay(AccountInfo account, UTCDateTime start)
    {
        account.GameRoomClearingHouseItemPurchaseCnt = [.. new int[Counters]];
        account.GameRoomClearingHouseDailyItemIndex = Tables.ArcadeShopData.DailyShopDataSpecGacha(Realm.Random);
        account.GameRoomClearingHouseInitTime = CommonCalculator.NextDailyMissionStartTime(start);
    }
}
