/*
 * Follows one account's stamina as it is spent, regained over time, refilled for gems and capped
 * at its maximum. The test sets the stamina in the realm, moves the clock and asks the server, and
 * Expect checks the amount, the price and the time of the next point together.
 */
namespace Quillmoor.Server.Tests;

public sealed class StaminaTests : DataFolderTest
{
    [Fact]
    public async Task Stamina_comes_back_a_point_at_a_time_up_to_the_maximum_and_can_be_bought()
    {
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        // A new account starts full, so this first reading serves as the maximum, and a refill is
        // refused.
        AccountInfo account = await client.Call<AccountInfo>("/account/retrieve");
        (int max, TimeSpan interval) = (account.stamina, TimeSpan.FromMinutes(server.Realm.Tables.Constants.StaminaSupplyIntervalMinutes));
        Assert.Equal(ServerFailureType.InvalidStaminaRefillRequest, await client.Fail("/stamina/refillstamina", StaminaRefillType.FullGem));

        server.Realm.Transact(() => server.Realm.Players[account.userId].Account.stamina = 2);
        // Three intervals and a second turn 2 into 5. The next step stops one second short of the
        // fourth interval, so the spare second must be kept but not rounded up.
        clock.Now += interval * 3 + TimeSpan.FromSeconds(1);
        await Expect("/stamina/updateandgetstamina", null, 5, 0);
        clock.Now += interval - TimeSpan.FromSeconds(2);
        await Expect("/stamina/updateandgetstamina", null, 5, 0);

        // Half the maximum, in whole points, is added to what is there.
        await Expect("/stamina/refillstamina", StaminaRefillType.HalfGem, 5 + max / 2, server.Realm.Tables.Constants.StaminaHalfRefillGemCost);
        Assert.Equal(ServerFailureType.NotEnoughFriendShipPoint, await client.Fail("/stamina/refillstamina", StaminaRefillType.FullFriendshipPoint));
        clock.Now += TimeSpan.FromDays(30);
        await Expect("/stamina/updateandgetstamina", null, max, 0);

        async Task Expect(string path, object? content, int stamina, int paid)
        {
            UpdateStaminaResultInfo result = await client.Call<UpdateStaminaResultInfo>(path, content);
            Assert.Equal((stamina, paid), (result.Stamina, result.PurchasedAmount));
            UTCDateTime now = new(clock.Now.UtcDateTime);
            // The next point is due later than now and at most one interval away, even when
            // stamina is full.
            Assert.True(result.NextUpdateTime > now && result.NextUpdateTime <= now + interval);
        }
    }
}
