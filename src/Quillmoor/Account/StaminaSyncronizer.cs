namespace Quillmoor;

/// <summary>Keeps the account's stamina in step with the server, which owns it.</summary>
public sealed class StaminaSyncronizer
{
    private static readonly TimeSpan WaitForSupply = TimeSpan.FromSeconds(.5);

    private readonly AccountData accountData;

    public StaminaSyncronizer(AccountData accountData)
    {
        this.accountData = accountData;
        Game.EventProcedure.AccountLevelUp += OnAccountLevelUp;
    }

    private static GameInstance Game => GameInstance.Instance;

    /// <summary>Brings the account up to date as soon as its supply time has passed.</summary>
    public void SyncToServer(Action done)
    {
        if (accountData.StaminaNextSupplyTime > TimeManager.Now)
        {
            Game.RealTimeEventManager.RegisterInstantEvent(TimeManager.Now + WaitForSupply, () => SyncToServer(done));
            return;
        }

        Game.Network.Stamina.UpdateAndGetStamina(result =>
        {
            Take(result);
            done();
        });
    }

    public void RefillStamina(StaminaRefillType type)
    {
        QuillmoorConstants constants = Game.QuillmoorConstantSpecManager.Constants;
        (CostType cost, int amount) = type switch
        {
            StaminaRefillType.FullFriendshipPoint => (CostType.FriendshipPoint, constants.StaminaRefillFriendshipCost),
            StaminaRefillType.HalfGem => (CostType.Gem, constants.StaminaHalfRefillGemCost),
            _ => (CostType.Gem, constants.StaminaRefillGemCost),
        };
        if (!AccountProcedure.CanPay(cost, amount))
        {
            if (cost == CostType.Gem) CommonProcedure.CreateNotEnoughGemPopUp();
            else CommonProcedure.CreateNotEnoughFriendshipPointPopUp();
            return;
        }

        Game.Network.Stamina.RefillStamina(type, result =>
        {
            if (result.PurchasedAmount > 0) AccountProcedure.Pay(result.PurchasedCostType, result.PurchasedAmount);
            Take(result);
            MainTopPanel.Instance.StaminaCounter?.UpdateStamina(false);
            UiWinSimpleNotification.CreateA1(ConstString.UI_CompleteRefillStamina);
        });
    }

    private void Take(UpdateStaminaResultInfo result)
    {
        accountData.UpdateStamina(result.Stamina);
        accountData.UpdateNextSupplyTime(result.NextUpdateTime);
    }

    private void OnAccountLevelUp(int level)
    {
        int most = Game.PlayerLevelSpec.GetPlayerLevelSpec(level).MaxStamina;
        if (accountData.Stamina >= most) return;
        accountData.UpdateStamina(most);
        MainTopPanel.Instance.StaminaCounter?.UpdateStamina(false);
    }
}
