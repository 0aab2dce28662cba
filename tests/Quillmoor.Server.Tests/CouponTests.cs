/*
 * Redeems coupon codes as two players and checks that a code works once per player, or once for
 * everybody, and that refusals name their reason, also after a restart and a week later.
 */
using static Orvane.Base.Common.Constant.SharedConstants;
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class CouponTests : RealmTest
{
    private const string Redeem = "/coupon/getreward_userinputcode";

    [Fact]
    public async Task A_coupon_serves_once_and_each_refusal_has_its_reason()
    {
        (TestClient other, _) = await Meet("Bram");
        await other.Call<object>(Redeem, "NEWINN");
        // Spaces and lower case are accepted, and this counts as the same code as the WELCOME
        // refused below.
        await client.Call<object>(Redeem, " welcome ");
        await client.Call<object>(Redeem, "FIRSTLAMP");
        await other.Call<object>(Redeem, "WELCOME");
        Assert.Equal(AlreadyReceivedCouponCodeByOtherPlayer, await other.Fail(Redeem, "FIRSTLAMP"));
        Assert.Equal(AlreadyReceivedCouponCodeByOtherPlayer, await other.Fail(Redeem, "FIRSTLAMP"));

        await Restart();
        // NEWINN still worked for the other player at the start; seven days later it has expired.
        clock.Now += TimeSpan.FromDays(7);
        Assert.Equal(AlreadyReceivedCouponCode, await client.Fail(Redeem, "WELCOME"));
        Assert.Equal(ExpiredCouponCode, await client.Fail(Redeem, "NEWINN"));
        Assert.Equal(InvalidCouponCode, await client.Fail(Redeem, ""));
        // The two codes that this client redeemed brought one mail each, and the refused attempts
        // added none.
        Assert.Single(await MailOf(client, MailType_CouponRewardGem));
        Assert.Single(await MailOf(client, MailType_CouponRewardEquip));
    }
}
