/*
 * Fetches stamina from the server, buys refills and raises stamina at a level-up. Server answers
 * pass through ApplyStamina, which sets the amount together with the next supply time.
 * SyncToServer relies on that time to know when asking is worthwhile. Refills and level-ups also
 * redraw the counter in the top bar, while a sync leaves that to its caller's callback.
 */
namespace Quillmoor;

/// <summary>Keeps the account's stamina in step with the server, which owns it.</summary>
public sealed class StaminaSyncronizer
{
    private static readonly TimeSpan WaitForSupply = TimeSpan.FromSeconds(.5);

    private readonly AccountData accountData;
    private bool isRefilling;

    /// <summary>
    /// Subscribes for the level-up event and never unsubscribes, so the event keeps this object and
    /// its account reachable.
    /// </summary>
    public StaminaSyncronizer(AccountData accountData)
    {
        this.accountData = accountData;
        Game.EventProcedure.AccountLevelUp += OnAccountLevelUp;
    }

    /// <summary>Brings the account up to date as soon as its supply time has passed.</summary>
    public void SyncToServer(Action done)
    {
        // Too early to ask: it looks again every half second until the supply time has passed, and
        // done waits as long. With two seconds to go, that makes about four waits.
        if (accountData.StaminaNextSupplyTime > TimeManager.Now)
        {
            Game.RealTimeEventManager.RegisterInstantEvent(TimeManager.Now + WaitForSupply, () => SyncToServer(done));
            return;
        }

        // A repeat goes through SyncToServer again, so the supply time is checked anew.
        Game.Network.Stamina.UpdateAndGetStamina(result =>
        {
            ApplyStamina(result);
            done();
        }, Game.NetworkEnvironment.FailOverThenRepeat(() => SyncToServer(done), same: done));
    }

    /// <summary>Pays what the server says it has taken. A second wish while the first is on its way does nothing.</summary>
    public void RefillStamina(StaminaRefillType type)
    {
        if (isRefilling) return;
        QuillmoorConstants constants = Game.QuillmoorConstantSpecManager.Constants;
        (CostType cost, int amount) = type switch
        {
            StaminaRefillType.FullFriendshipPoint => (CostType.FriendshipPoint, constants.StaminaRefillFriendshipCost),
            StaminaRefillType.HalfGem => (CostType.Gem, constants.StaminaHalfRefillGemCost),
            _ => (CostType.Gem, constants.StaminaRefillGemCost),
        };
        // Checked here before the server is asked, so a player who can't pay gets the fitting
        // pop-up and no request is sent.
        if (!AccountProcedure.CanPay(cost, amount))
        {
            if (cost == CostType.Gem) CommonProcedure.CreateNotEnoughGemPopUp();
            else CommonProcedure.CreateNotEnoughFriendshipPointPopUp();
            return;
        }

        isRefilling = true;
        Game.Network.Stamina.RefillStamina(type, result =>
        {
            isRefilling = false;
            // Cost and amount come from the answer, not from the price worked out above; zero
            // takes nothing.
            if (result.PurchasedAmount > 0) AccountProcedure.Pay(result.PurchasedCostType, result.PurchasedAmount);
            ApplyStamina(result);
            MainTopPanel.Instance.StaminaCounter?.UpdateStamina(false);
            UiWinSimpleNotification.CreateA1(ConstString.UI_CompleteRefillStamina);
        }, OnRefillFailed);
    }

    /// <summary>The last point may have come by itself while the player was choosing.</summary>
    private FailoverActions OnRefillFailed(ServerFailureType failure)
    {
        FailoverActions answer = FailoverActions.NONE;
        if (failure == ServerFailureType.InvalidStaminaRefillRequest) UiWinSimpleNotification.CreateA1(ConstString.UI_UnavailableRefillStamina);
        else answer = Game.NetworkEnvironment.DefaultFailOver(failure);
        // Only Retry keeps the flag set, because the request is then still under way. Any other
        // answer lets the player try again.
        isRefilling = answer == FailoverActions.Retry;
        return answer;
    }

    private void ApplyStamina(UpdateStaminaResultInfo result)
    {
        accountData.UpdateStamina(result.Stamina);
        accountData.UpdateNextSupplyTime(result.NextUpdateTime);
    }

    private void OnAccountLevelUp(int level)
    {
        // Fills up to the new level's maximum but never lowers: with a maximum of 120, 80 becomes
        // 120 and 130 stays 130.
        accountData.UpdateStamina(Math.Max(accountData.Stamina, Game.PlayerLevelSpec.GetPlayerLevelSpec(level).MaxStamina));
        MainTopPanel.Instance.StaminaCounter?.UpdateStamina(false);
    }
}
