/*
 * Keeps the player's stamina up to date and sells refills. CatchUp lets the wallet add what is
 * due, which is why the plain query only reads the account. Both operations answer through Result,
 * where a query shows no currency and a cost of 0.
 */
namespace Quillmoor.Server.Families;

internal sealed class StaminaFamily(Realm realm) : Family(realm)
{
    public override void CatchUp(Player player) => Wallet.SupplyStamina(player);

    [Operation("/stamina/updateandgetstamina")]
    public UpdateStaminaResultInfo UpdateAndGetStamina(Player player) => Result(player.Account, CostType.None, 0);

    [Operation("/stamina/refillstamina")]
    public UpdateStaminaResultInfo RefillStamina(Player player, StaminaRefillType type)
    {
        int max = Tables.MaxStamina(player.Account.level);
        // A player at or above the maximum can't buy.
        Require.That(player.Account.stamina < max, ServerFailureType.InvalidStaminaRefillRequest);

        // The full kinds add the whole maximum to what is left, not just the gap; half of 45 is
        // 22, as the division drops the rest.
        QuillmoorConstants constants = Tables.Constants;
        (CostType currency, int cost, int gain) = type switch
        {
            StaminaRefillType.FullGem => (CostType.Gem, constants.StaminaRefillGemCost, max),
            StaminaRefillType.HalfGem => (CostType.Gem, constants.StaminaHalfRefillGemCost, max / 2),
            StaminaRefillType.FullFriendshipPoint => (CostType.FriendshipPoint, constants.StaminaRefillFriendshipCost, max),
            _ => throw new GameServerException(ServerFailureType.InvalidStaminaRefillRequest),
        };
        Wallet.Pay(player, currency, cost);
        Wallet.RefillStamina(player, gain);
        return Result(player.Account, currency, cost);
    }

    private static UpdateStaminaResultInfo Result(AccountInfo account, CostType currency, int cost) => new()
    {
        Stamina = account.stamina,
        NextUpdateTime = account.stamina_next_supply_time,
        PurchasedCostType = currency,
        PurchasedAmount = cost,
    };
}
