/*
 * Plays on while the device clock jumps a year back and then returns, and checks after each jump
 * that the game's time, the stamina countdown and the advent dungeon's status carry on as if
 * nothing had happened.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AccountTests;

/// <summary>The machine's clock goes wrong by a year while somebody plays, and is put right.</summary>
public sealed class WrongClockPlayTests : IDisposable
{
    private readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ThePlayGoesOnByTheServersTime()
    {
        game.StartOn("device");
        EnterAs("mid");
        PlayedGame.Account.UseStamina(1);
        game.OnServer((realm, player) => realm.Wallet.Pay(player, CostType.Stamina, 1));
        UTCDateTime begun = TimeManager.Now;
        // The errors add up: the first pass leaves the clock 365 days behind, and the second
        // cancels that.
        foreach (int days in (int[])[-365, 365])
        {
            game.Clock.Error += TimeSpan.FromDays(days);
            Play("wait 1");
            Assert.InRange(MainTopPanel.Instance.StaminaCounter.RemainSeconds, 0, 300);
            Assert.InRange(TimeManager.Now - begun, TimeSpan.Zero, TimeSpan.FromMinutes(1));
            Assert.Equal(AdventStatus.Prepare, Game.AdventSpecManager.AdventDungeonStatus);
        }
    }
}
