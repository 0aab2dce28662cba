/*
 * Holds the tunable numbers of the game as public fields, grouped by feature, without any logic.
 * No field has a default here, so one that is not filled reads as zero. The fields stay writable,
 * and whoever shares an instance sees a change at once. Numbers fixed at compile time lie in
 * SharedConstants instead. Hero stats get their instance through HeroStatTables, and
 * HeroReinforceSpecManager takes it as an argument.
 */
namespace Orvane.Base.Common;

/// <summary>The balance of the game. Every field is a row of the constants table.</summary>
public sealed class QuillmoorConstants
{
    // Stamina, inventory, names
    public int StaminaSupplyIntervalMinutes;
    public int StaminaRefillGemCost;
    public int StaminaRefillFriendshipCost;
    public int StaminaHalfRefillGemCost;
    public int InventoryExtendedSize;
    public int InventoryExtendGemCost;
    public int ChangeNameGemCost;

    // Friendship
    public int SenderFriendShipPointCount;
    public int ReceiverFriendShipPointCount;
    public int MaxFriendShipPoint;

    // Dungeons
    public int MaxDailyDungeonClearCount;
    public int DailyDungeonResetGemCost;
    public int AllRebirthGemCost;
    public int MaxGuerrillaDungeonClearCount;
    public int InfiniteResetRoundGemCost;

    // Heroes
    public float HeroStatGrowthFactor;
    public int HeroMinLevel;
    public int HeroMaxLevel;
    public int DefFactor;
    public int HeroFirstMaxLevelGemRewardCount;
    public int HeroRepeatedMaxLevelGemRewardCount;
    /// <summary>
    /// The share added at the highest reinforcement level. HeroReinforceSpecManager multiplies it
    /// by (level / MaxHeroReinforceLevel) raised to EnchantFactor, so at level 99 the power is 1
    /// and the whole bonus counts.
    /// </summary>
    public float EnchantBonus;
    /// <summary>
    /// The exponent of that curve: above 1 the gain comes mostly at high levels, below 1 mostly at
    /// low ones. With a bonus of 0.5 and a factor of 2, level 33 of 99 gives 0.5 * (1/3)^2, about
    /// 0.056. It must be positive for level 0 to add nothing.
    /// </summary>
    public float EnchantFactor;

    // Pub commissions
    public int PubRequestRefreshGemCost;

    // Arena and honor arena
    public int ArenaBattleTimeMinutes;
    public int ArenaTicketSupplyIntervalMinutes;
    public int MaxArenaTicket;
    public int ArenaTicketGemCost;
    public int HonorArenaBattleTimeMinutes;
    public int HonorArenaTicketSupplyIntervalMinutes;
    public int MaxHonorArenaTicket;
    public int HonorArenaTicketGemCost;
    public int HonorArenaMatchingListRefreshCostGem;

    // New accounts
    public int InitialGoldAmount;
    public int InitialGemAmount;
    public int InitialHonorPoint;
    public int InitialMedalAmount;

    // Gems that finish a work at once
    public int ImmediateGemCost_Build;
    public int ImmediateGemCost_Alchemy;
    public int ImmediateGemCost_Cook;
    public int ImmediateGemCost_Bed;
    public int ImmediateGemCost_GameMachine;
    public int ImmediateGemCost_Training;
    public int ImmediateGemCost_Modify;
    public int ImmediateGemCost_Exploration;
    public int ImmediateGemCost_TimeFactor;

    // Exploration
    public int ExplorationDropsetTotalCount;

    // Work time by mastery
    public float LaborTimeConstantCOfEnoughMastery;
    public float LaborTimeConstantTOfEnoughMastery;
    public float LaborTimeConstantCOfNotEnoughMastery;
    public float LaborTimeConstantTOfNotEnoughMastery10Percent;
    public float LaborTimeConstantTOfNotEnoughMastery20Percent;
    public float LaborTimeConstantTOfNotEnoughMasteryOver20Percent;
    public int MaxLaborTimeInSeconds;

    // Mercenary trade
    public float TradeGradeBonus;
    public float TradeLevelBonus;
    public float TradeGradeFactor;
    public float TradeLevelFactor;

    // Guilds and floors
    public int GuildCreateGemCost;
    public int GuildNameChangeGemCost;
    public int GuildReinforcePointFactorPerSeconds;
    public int FloorMaxLevel;
}
