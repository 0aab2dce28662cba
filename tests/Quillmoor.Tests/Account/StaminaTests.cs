/*
 * Follows stamina as it comes back with time, is refilled for gems and grows with the level. The
 * constructor stops the clock and spends ten points, so each test begins at 31 of 41 with five
 * minutes to the next point. Time then passes only through After, which skips ahead, lets the
 * counter redraw and returns its two labels. What the counter shows, what the account holds and
 * how often the server was asked are compared separately, since the display may run ahead of the
 * server.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AccountTests;

public sealed class StaminaTests : IDisposable
{
    private const string Supply = "/stamina/updateandgetstamina", Refill = "/stamina/refillstamina";

    private readonly PlayedGame game = new();

    /// <summary>An innkeeper who has just spent ten of the forty-one points.</summary>
    public StaminaTests()
    {
        game.Clock.IsStopped = true;
        game.StartOn("device");
        EnterAsGuest("Marla");
        // Paid on the server as well as in the game, so that both hold 31 and the server's later
        // answers fit the display.
        game.OnServer((realm, player) => realm.Wallet.Pay(player, CostType.Stamina, 10));
        AccountProcedure.Pay(CostType.Stamina, 10);
    }

    private static StaminaCounter Counter => MainTopPanel.Instance.StaminaCounter;

    private static (string, string) Shown => (Counter.StaminaCounterLabel.Text, Counter.StaminaRemainTimeLabel.Text);

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheCountdownFollowsTheClockAndTheServerConfirmsEachPoint()
    {
        Assert.Equal(("31/41", "5:00"), Shown);
        // Of 300 seconds 62 are left after 238, and 5 after another 57. No point is due yet, so
        // the server is not asked.
        Assert.Equal(("31/41", "1:02"), After(238));
        Assert.Equal(("31/41", "0:05"), After(57));
        Assert.Equal(0, game.Proxy.Count(Supply));

        Action release = game.Proxy.Hold(Supply);
        // The display counts the point at once, while the account keeps 31 until the server's
        // answer is released. After comes first in the tuple, so the time has passed before
        // Stamina is read.
        Assert.Equal((("32/41", "5:00"), 31), (After(5), PlayedGame.Account.Stamina));
        release();
        Until(() => PlayedGame.Account.Stamina == 32);

        // The machine sleeps for a quarter of an hour, then for a night.
        After(16 * 60);
        // Sixteen minutes bring three points in fifteen, and the minute left over shortens the
        // next countdown to 4:00.
        Until(() => PlayedGame.Account.Stamina == 35);
        Assert.Equal(("35/41", "4:00"), Shown);
        After(8 * 3600);
        Until(() => PlayedGame.Account.Stamina == 41);
        // One request for each of the three waits, however many points were due. At 41 the
        // countdown is gone, and another hour asks nothing.
        Assert.Equal((("41/41", ""), 3), (After(3600), game.Proxy.Count(Supply)));
    }

    [Fact]
    public void ARefillIsPaidOnceHoweverOftenItIsAskedFor()
    {
        long gems = PlayedGame.Account.GemCount;
        MainTopPanel.Instance.OnBuyStaminaClicked();
        Await<UIWinPopUpStaminaRefillCostSelect>().OnClicked_FriendshipPoint();
        Play("tap UIWinPopUpStaminaRefillCostSelect/OK");
        Dismiss(ConstString.UI_ShortageFriendshipPoint);

        MainTopPanel.Instance.OnBuyStaminaClicked();
        Await<UIWinPopUpStaminaRefillCostSelect>().OnClicked_OK();
        // Asked while the first refill is still on its way. A second request would cost another 50
        // gems.
        PlayedGame.Account.StaminaSyncronizer.RefillStamina(StaminaRefillType.FullGem);
        Dismiss(ConstString.UI_CompleteRefillStamina);
        Assert.Equal((("41/41", ""), gems - 50, 1), (Shown, PlayedGame.Account.GemCount, game.Proxy.Count(Refill)));

        // As when the last point comes by itself while the popup is open.
        PlayedGame.Account.StaminaSyncronizer.RefillStamina(StaminaRefillType.FullGem);
        Dismiss(ConstString.UI_UnavailableRefillStamina);
        game.StartOn("device");
        EnterAgain();
        Assert.Equal((41, gems - 50), (PlayedGame.Account.Stamina, PlayedGame.Account.GemCount));
    }

    [Fact]
    public void ANewLevelFillsTheStaminaAndLeavesWhatIsBeyondIt()
    {
        game.AllowDrift();
        // Levels 1 and 2 take 40 and 120, leaving 7 of the 220 for level 3. Two levels raise the
        // limit from 41 to 43, and stamina is filled up to it.
        Assert.Equal([40, 120, 220], PlayedGame.Account.AddPlayerExp(40 + 120 + 7));
        Assert.Equal((3, 7L, ("43/43", "")), (PlayedGame.Account.AccountLevel, PlayedGame.Account.AccountExp, Shown));
        Play("wait UiSysMsgLevelUp");

        AccountProcedure.IncreaseStamina(77);
        // Stamina is at 43 + 77 = 120, above the new limit of 44, and the new level must not cut
        // it down to that.
        PlayedGame.Account.AddPlayerExp(220);
        Assert.Matches(@"^\[\w{6}\]120\[-\]/44$", Shown.Item1);
        AccountProcedure.IncreaseStamina(880);
        // From 120 another 880 make 1,000, which is shown without the limit.
        Assert.Matches(@"^\[\w{6}\]1,000\[-\]$", Shown.Item1);
    }

    [Fact]
    public void TheCountdownBeginsWithItsWholeTimeWhileTimeGoesOn()
    {
        game.AllowDrift();
        PlayedGame.Account.UpdateStamina(41);
        // Two looks at this clock never agree. A countdown that took its start and the present
        // from separate looks would have lost a moment and show 4:59.
        TimeManager.Device = new RestlessClock(game.Clock);
        PlayedGame.Account.UseStamina(1);
        TimeManager.Device = game.Clock;
        Assert.Equal(("40/41", "5:00"), Shown);
    }

    private (string, string) After(double seconds)
    {
        game.Clock.Skip(TimeSpan.FromSeconds(seconds));
        // The skip moves the clock at once, but the labels change only when the game runs on.
        Play("wait 0.3");
        return Shown;
    }

    /// <summary>Later at each look.</summary>
    private sealed class RestlessClock(TimeProvider clock) : TimeProvider
    {
        private int looks;

        public override long TimestampFrequency => clock.TimestampFrequency;

        public override DateTimeOffset GetUtcNow() => clock.GetUtcNow();

        /// <summary>
        /// Multiplied before it is divided, so the nth look is n thousandths of a second ahead of
        /// the real clock.
        /// </summary>
        public override long GetTimestamp() => clock.GetTimestamp() + ++looks * clock.TimestampFrequency / 1000;
    }
}
