/*
 * Checks the purse and the experience of one guest's account: what can be paid, what is refused
 * and with which message, and where levels end. The constructor gives each test a fresh account,
 * and the tests change it directly through AccountProcedure and Own without telling the server.
 * Own reads the current account at each use, so the balances compared are those after the latest
 * change.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AccountTests;

public sealed class PurseTests : IDisposable
{
    private readonly PlayedGame game = new();

    public PurseTests()
    {
        // The balances below change in the game alone and then differ from the server's, which
        // would otherwise count as an error.
        game.AllowDrift();
        game.StartOn("device");
        EnterAsGuest("Marla");
    }

    private static AccountData Own => PlayedGame.Account;

    public void Dispose() => game.Dispose();

    [Fact]
    public void EveryCurrencyPaysUpToItsBalanceAndNoFurther()
    {
        (CostType Type, Action<int> Earn, Func<long> Balance)[] currencies =
        [
            (CostType.Gold, amount => AccountProcedure.IncreaseGold(amount, false), () => Own.GoldCount),
            (CostType.Gem, AccountProcedure.IncreaseGem, () => Own.GemCount),
            (CostType.Mileage, AccountProcedure.IncreaseMileage, () => Own.Mileage),
            (CostType.Medal, AccountProcedure.IncreaseMedal, () => Own.GameRoomMedal),
            (CostType.InfiniteCoin, AccountProcedure.IncreaseInfiniteCoin, () => Own.InfiniteCoinAmount),
            (CostType.Stamina, AccountProcedure.IncreaseStamina, () => Own.Stamina),
        ];
        foreach ((CostType type, Action<int> earn, Func<long> balance) in currencies)
        {
            // With a balance of 800, all is 825: paying 826 or -1 is refused and takes nothing,
            // and paying 825 then leaves exactly 0.
            int all = (int)balance() + 25;
            earn(25);
            Assert.Equal((true, false), (AccountProcedure.CanPay(type, all), AccountProcedure.CanPay(type, all + 1)));
            Assert.Equal("Using value is bigger than player's.", Refusal(() => AccountProcedure.Pay(type, all + 1)));
            Assert.Equal("Using value can not be negative number.", Refusal(() => AccountProcedure.Pay(type, -1)));
            AccountProcedure.Pay(type, all);
            Assert.Equal(0, balance());
        }

        Assert.Equal("Adding value can not be negative number.", Refusal(() => AccountProcedure.IncreaseGem(-1)));
        // Paying nothing is accepted even in a currency that has no purse. Only an amount above
        // zero is refused.
        AccountProcedure.Pay(CostType.Coupon, 0);
        Assert.Equal("Not implemented pay by this cost type(Coupon)", Refusal(() => AccountProcedure.Pay(CostType.Coupon, 1)));
    }

    [Fact]
    public void WhatWasBoughtIsSpentFirst()
    {
        Own.SetGem(800);
        AccountProcedure.IncreasePaidGem(200);
        // Bought gems count towards the total: 800 and 200 make 1000, so 201 can be paid in gems
        // but not in bought ones alone.
        Assert.Equal((true, false), (AccountProcedure.CanPay(CostType.Gem, 201), AccountProcedure.CanPay(CostType.PaidGem, 201)));
        AccountProcedure.Pay(CostType.PaidGem, 50);
        Assert.Equal((950, 150), (Own.GemCount, Own.ChargedGemCount));
        // The 150 bought gems go first and 150 others follow, so 950 falls to 650.
        AccountProcedure.Pay(CostType.Gem, 300);
        Assert.Equal((650, 0), (Own.GemCount, Own.ChargedGemCount));
    }

    [Fact]
    public void ExperienceEndsAtTheHighestLevelAndTheLastOneSeenIsRemembered()
    {
        // The first 40 points complete level 1. The other 30 are a quarter of the 120 that level 2
        // takes.
        Own.AddPlayerExp(40 + 30);
        Assert.Equal((2, .25f), (Own.AccountLevel, AccountProcedure.GetExpRatio()));
        // Level 3 has not been reached, so it cannot have been shown.
        Assert.ThrowsAny<ArgumentException>(() => Own.UpdateLastShownLevelUp(3));
        Own.UpdateLastShownLevelUp(2);
        // Loading again from the device's file shows that the level was saved and not just held in
        // memory.
        Own.LoadLastShownLevelUpDataFromLocalData();
        Assert.Equal(2, Own.LastShownLevelUp);

        Own.AddPlayerExp(int.MaxValue);
        Assert.Equal((Game.PlayerLevelSpec.MaxLevel, 0f), (Own.AccountLevel, AccountProcedure.GetExpRatio()));
        Assert.Empty(Own.AddPlayerExp(1));
    }

    private static string Refusal(Action wish) => Assert.Throws<InvalidOperationException>(wish).Message;
}
