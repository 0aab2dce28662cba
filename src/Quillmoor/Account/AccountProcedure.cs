/*
 * Tests, spends and credits the account's currencies, and adds the sounds that go with a change.
 * CanPay and Pay both choose by CostType; dungeon tickets are the one cost taken from the
 * inventory instead of the account. Pay doesn't call CanPay, so the order of the two is up to the
 * caller. The Increase methods add through AccountData, several of them by way of Collect, and the
 * experience methods read the level table to show progress.
 */
namespace Quillmoor;

/// <summary>
/// The one way in which features test, pay and earn. They ask <see cref="CanPay"/> before a request and pay when the server has accepted it.
/// </summary>
public static partial class AccountProcedure
{
    private static AccountData Account => Game.PlayerData.AccountData;

    /// <summary>
    /// The comparison is inclusive: 100 gold covers a cost of 100. PaidGem looks at the charged
    /// gems alone. A type without a case gives false here, while Pay throws for it.
    /// </summary>
    public static bool CanPay(CostType type, int cost) => type switch
    {
        CostType.Gold => Account.GoldCount >= cost,
        CostType.Gem => Account.GemCount >= cost,
        CostType.PaidGem => Account.ChargedGemCount >= cost,
        CostType.Mileage => Account.Mileage >= cost,
        CostType.Stamina => Account.Stamina >= cost,
        CostType.FriendshipPoint => Account.FriendshipPoint >= cost,
        CostType.InfiniteCoin => Account.InfiniteCoinAmount >= cost,
        CostType.Medal => Account.GameRoomMedal >= cost,
        CostType.DungeonTicket => Game.PlayerData.InventoryData.GetMiscItemTotalCount(SharedConstants.DungeonTicketBaseIndex) >= cost,
        _ => false,
    };

    public static void Pay(CostType type, int cost)
    {
        // Something free ends here, so it plays no sound and doesn't throw, even for a type that
        // the switch below has no case for.
        if (cost == 0) return;
        switch (type)
        {
            case CostType.Gold: Account.UseGold(cost); break;
            case CostType.Gem or CostType.PaidGem: Account.UseGem(cost); break;
            case CostType.Mileage: Account.UseMileage(cost); break;
            case CostType.Stamina: Account.UseStamina(cost); break;
            case CostType.FriendshipPoint: Account.UseFriendshipPoint(cost); break;
            case CostType.InfiniteCoin: Account.UseInfiniteCoin(cost); break;
            case CostType.Medal: Account.UseGameRoomMedal(cost); break;
            case CostType.DungeonTicket: Game.PlayerData.InventoryData.RemoveMiscItem(SharedConstants.DungeonTicketBaseIndex, cost); break;
            default: throw new InvalidOperationException($"Not implemented pay by this cost type({type})");
        }

        // Stamina and dungeon tickets are spent without the payment sound. An unknown type has
        // already thrown, so the sound follows only a cost that was handled.
        if (type is not (CostType.Stamina or CostType.DungeonTicket)) Game.SoundControl.UiSoundManager.PlayPayment();
    }

    /// <summary>
    /// The caller decides about the sound, where the gem and Collect methods go by whether the
    /// value is above zero.
    /// </summary>
    public static void IncreaseGold(int goldValue, bool needSoundExplicitly)
    {
        Account.AddGold(goldValue);
        if (needSoundExplicitly) Game.SoundControl.UiSoundManager.PlayCoins(goldValue);
    }

    /// <summary>
    /// Zero or a negative value still reaches AddGem, only without the sound.
    /// </summary>
    public static void IncreaseGem(int value)
    {
        Account.AddGem(value);
        if (value > 0) Game.SoundControl.UiSoundManager.PlayGems();
    }

    public static void IncreasePaidGem(int value)
    {
        Account.AddPaidGem(value);
        if (value > 0) Game.SoundControl.UiSoundManager.PlayGems();
    }

    public static void IncreaseMileage(int value) => Collect(value, Account.AddMileage);

    public static void IncreaseMedal(int value) => Collect(value, Account.AddMedal);

    public static void IncreaseInfiniteCoin(int value) => Collect(value, Account.AddInfiniteCoin);

    public static void IncreaseFriendshipPoint(int value) => Collect(value, Account.AddFriendshipPoint);

    public static void IncreaseAdventPoint(int value) => Account.AddAdventPoint(value);

    public static void IncreaseStamina(int value)
    {
        // UpdateStamina takes the new total, not the difference: with 20 held and 5 more, it gets
        // 25. The counter in the top bar is refreshed after this, and skipped when there is none.
        Collect(value, more => Account.UpdateStamina(Account.Stamina + more));
        MainTopPanel.Instance.StaminaCounter?.UpdateStamina(false);
    }

    /// <summary>What the next level needs; at the highest one, more than anybody gathers.</summary>
    public static long GetMaxExp(int level) => level < Game.PlayerLevelSpec.MaxLevel ? Game.PlayerLevelSpec.LevelUpExp.ExpTable[level] : int.MaxValue;

    /// <summary>How far the account is on its way to the next level, from 0 to 1; 0 at the highest one.</summary>
    public static float GetExpRatio() =>
        Account.AccountLevel is >= 1 and int level && level < Game.PlayerLevelSpec.MaxLevel ? (float)Account.AccountExp / GetMaxExp(level) : 0;

    /// <summary>
    /// Adds first and then plays the token sound, so nothing is heard if the addition throws.
    /// </summary>
    private static void Collect(int value, Action<int> add)
    {
        add(value);
        if (value > 0) Game.SoundControl.UiSoundManager.PlayTokens();
    }
}
