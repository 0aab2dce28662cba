/*
 * Keeps the account's balances and lets them change only through its methods. Gains pass through
 * Sum and costs through Remaining, which throw on a bad amount before anything is assigned, so a
 * refused change leaves the balance as it was. Some methods also report the amount to the
 * missions. Two things live elsewhere: friendship points in the friend system, and advent tickets
 * in the inventory.
 */
namespace Quillmoor;

// What the player owns. Callers ask AccountProcedure.CanPay first; paying more than there is is a fault of ours.
public sealed partial class AccountData
{
    /// <summary>
    /// TooMuch must be a constant, as Remaining uses it as a default argument.
    /// </summary>
    private const string NegativeGain = "Adding value can not be negative number.", NegativeCost = "Using value can not be negative number.",
        TooMuch = "Using value is bigger than player's.";

    public long GoldCount { get; private set; }

    /// <summary>The part of the gold that was bought; spending uses it up first.</summary>
    public long ChargedGoldCount { get; private set; }

    public long GemCount { get; private set; }

    /// <summary>The part of the gems that was bought; spending uses it up first.</summary>
    public long ChargedGemCount { get; private set; }

    public long Mileage { get; private set; }

    public long GameRoomMedal { get; private set; }

    public long InfiniteCoinAmount { get; private set; }

    public long AdventPoint { get; private set; }

    public int Stamina { get; private set; }

    /// <summary>Up to here the account's level is supplied; gifts may go beyond.</summary>
    public int MaxStamina => Game.PlayerLevelSpec.GetPlayerLevelSpec(AccountLevel).MaxStamina;

    /// <summary>
    /// UseStamina sets this when it takes from a full supply; UpdateNextSupplyTime overwrites it.
    /// </summary>
    public UTCDateTime StaminaNextSupplyTime { get; private set; }

    /// <summary>The friend system's balance, which the account only borrows.</summary>
    public long FriendshipPoint => FriendSyncronizer?.FriendSystemData?.FriendShipPoint ?? 0;

    private static QuillmoorConstants Constants => Game.QuillmoorConstantSpecManager.Constants;

    public void AddGold(int amount)
    {
        // Sum comes first: a negative amount throws here and never reaches the mission count.
        GoldCount = Sum(GoldCount, amount);
        Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.AcquiredGoldAmount, amount);
    }

    /// <summary>
    /// Raises the sum alone, so these gems count as not bought.
    /// </summary>
    public void AddGem(int amount) => GemCount = Sum(GemCount, amount);

    /// <summary>
    /// Raises the sum and the bought part alike, since the bought gems are contained in GemCount.
    /// </summary>
    public void AddPaidGem(int amount)
    {
        GemCount = Sum(GemCount, amount);
        ChargedGemCount = Sum(ChargedGemCount, amount);
    }

    public void AddMileage(int amount)
    {
        Mileage = Sum(Mileage, amount);
        Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.AcquiredMileageAmount, amount);
    }

    public void AddMedal(int amount) => GameRoomMedal = Sum(GameRoomMedal, amount);

    public void AddInfiniteCoin(int amount) => InfiniteCoinAmount = Sum(InfiniteCoinAmount, amount);

    public void AddAdventPoint(int amount) => AdventPoint = Sum(AdventPoint, amount);

    public void AddFriendshipPoint(int amount)
    {
        // Sum serves as the check here, for the difference passed on is amount again: with 30
        // points and 50 more, 80 - 30 = 50. Without friend data the balance reads 0 and nothing is
        // added.
        long sum = Sum(FriendshipPoint, amount);
        FriendSyncronizer.FriendSystemData?.AddFriendShipPoint((int)(sum - FriendshipPoint), Constants, Game.NetworkEnvironment.DoneAt);
    }

    public void UseGold(int cost)
    {
        // Must come before the bought part is lowered, so that a cost beyond the balance throws
        // with both still unchanged.
        GoldCount = Remaining(GoldCount, cost);
        // With 100 gold, 30 of it bought, a cost of 50 leaves 50 gold and none bought; Max stops
        // the bought part at 0.
        ChargedGoldCount = Math.Max(0, ChargedGoldCount - cost);
    }

    public void UseGem(int cost)
    {
        GemCount = Remaining(GemCount, cost);
        ChargedGemCount = Math.Max(0, ChargedGemCount - cost);
    }

    public void UseMileage(int cost) => Mileage = Remaining(Mileage, cost);

    public void UseGameRoomMedal(int cost) => GameRoomMedal = Remaining(GameRoomMedal, cost);

    public void UseInfiniteCoin(int cost) => InfiniteCoinAmount = Remaining(InfiniteCoinAmount, cost);

    public void RemoveAdventPoint(int cost) => AdventPoint = Remaining(AdventPoint, cost, "Removing value is bigger than player's.");

    public void UseFriendshipPoint(int cost)
    {
        // Without friend data the balance counts as 0, so any cost above 0 throws, and a cost of 0
        // changes nothing.
        long rest = Remaining(FriendshipPoint, cost);
        FriendSyncronizer.FriendSystemData?.FriendShipPoint = rest;
    }

    /// <summary>
    /// Tickets are misc items, so neither Remaining nor its messages apply to them.
    /// </summary>
    public void UseAdventTicket(int count) => Game.PlayerData.InventoryData.RemoveMiscItem(SharedConstants.AdventTicketBaseIndex, count);

    /// <summary>The supply of new points begins when the player falls below the most that the level allows.</summary>
    public void UseStamina(int value)
    {
        // The rest lies between 0 and Stamina, so it fits an int.
        int rest = (int)Remaining(Stamina, value);
        // Compares the stamina from before the cost, so it must run before the assignment below.
        // With a maximum of 10, going from 10 to 9 starts the wait, and so does 12 to 11; from 9
        // to 8 the wait already running is kept, or each use would put off the next supply.
        if (Stamina >= MaxStamina) StaminaNextSupplyTime = Game.NetworkEnvironment.DoneAt.AddMinutes(Constants.StaminaSupplyIntervalMinutes);
        Stamina = rest;
        MainTopPanel.Instance.StaminaCounter?.UpdateStamina(false);
        Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.UsedStaminaAmount, value);
    }

    /// <summary>
    /// Sets the value outright: a negative one becomes 0 instead of throwing, and one above
    /// MaxStamina is kept. Neither the supply time nor the missions are touched.
    /// </summary>
    public void UpdateStamina(int value) => Stamina = Math.Max(0, value);

    public void UpdateNextSupplyTime(UTCDateTime time) => StaminaNextSupplyTime = time;

    /// <summary>
    /// Replaces the sum and leaves the bought part alone; a negative value throws.
    /// </summary>
    public void SetGem(long value) => GemCount = Checked(value);

    public void SetInfiniteCoin(long value) => InfiniteCoinAmount = Checked(value);

    public void ClearGold() => GoldCount = 0;

    public void ClearGem() => GemCount = 0;

    public void ClearMedal() => GameRoomMedal = 0;

    /// <summary>Only the bought parts; the sums stay.</summary>
    public void UpdateChargedMoney(GemGoldDetailInfo detail)
    {
        ChargedGemCount = detail.ChargedGem;
        ChargedGoldCount = detail.ChargedGold;
    }

    /// <summary>
    /// The balance is a long and amount is widened to one, so the sum may pass the range of an int.
    /// </summary>
    private static long Sum(long balance, int amount) => balance + Checked(amount);

    /// <summary>
    /// Hands the amount back so that it can stand inside an expression; 0 is allowed.
    /// </summary>
    private static long Checked(long amount) => amount >= 0 ? amount : throw new InvalidOperationException(NegativeGain);

    private static long Remaining(long balance, int cost, string tooMuch = TooMuch)
    {
        // A negative cost would pass the comparison below and raise the balance: 100 - (-5) = 105.
        if (cost < 0) throw new InvalidOperationException(NegativeCost);
        // A cost equal to the balance is allowed and leaves 0.
        return cost <= balance ? balance - cost : throw new InvalidOperationException(tooMuch);
    }
}
