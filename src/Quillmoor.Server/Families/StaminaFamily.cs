namespace Quillmoor.Server.Families;

internal sealed class StaminaFamily(Realm realm) : Family(realm)
{
    [Operation("/stamina/updateandgetstamina")]
    public UpdateStaminaResultInfo UpdateAndGetStamina(Player player)
    {
        StaminaSupply.Update(player.Account, Clock.Now, Tables);
        return Result(player.Account, CostType.None, 0);
    }

    [Operation("/stamina/refillstamina")]
    public UpdateStaminaResultInfo RefillStamina(Player player, StaminaRefillType type)
    {
        AccountInfo account = player.Account;
        StaminaSupply.Update(account, Clock.Now, Tables);
        int max = Tables.MaxStamina(account.level);
        if (account.stamina >= max) throw new GameServerException(ServerFailureType.InvalidStaminaRefillRequest);

        QuillmoorConstants constants = Tables.Constants;
        (CostType currency, int cost, int gain) = type switch
        {
            StaminaRefillType.FullGem => (CostType.Gem, constants.StaminaRefillGemCost, max),
            StaminaRefillType.HalfGem => (CostType.Gem, constants.StaminaHalfRefillGemCost, max / 2),
            StaminaRefillType.FullFriendshipPoint => (CostType.FriendshipPoint, constants.StaminaRefillFriendshipCost, max),
            _ => throw new GameServerException(ServerFailureType.InvalidStaminaRefillRequest),
        };
        if (currency == CostType.Gem) Wallet.PayGems(account, cost);
        else player.Friends().PayPoints(cost);
        account.stamina = Math.Min(max, account.stamina + gain);
        return Result(account, currency, cost);
    }

    private static UpdateStaminaResultInfo Result(AccountInfo account, CostType currency, int cost) => new()
    {
        Stamina = account.stamina,
        NextUpdateTime = account.stamina_next_supply_time,
        PurchasedCostType = currency,
        PurchasedAmount = cost,
    };
}
