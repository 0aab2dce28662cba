/*
 * Starts a game on a clock that runs a year ahead, sets it right during play, and checks that the
 * next stamina point is then at most five minutes away.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AccountTests;

/// <summary>The machine's clock is corrected by a year while somebody plays.</summary>
public sealed class ClockAheadPlayTests : IDisposable
{
    private readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheGameStartsAnewAndNothingInItWaitsForAYear()
    {
        TimeSpan year = TimeSpan.FromDays(365);
        game.Clock.Now += year;
        game.StartOn("device");
        EnterAs("mid");
        // One point is spent in the game and on the server alike, so both agree and a countdown is
        // running when the clock changes.
        PlayedGame.Account.UseStamina(1);
        game.ChangeOnServer(account => account.stamina--);
        game.Clock.Now -= year;
        GameInstance.Instance.PlayerData.MailBox.UpdateNow();
        Play("wait UiWinSimpleNotification", "tap UiWinSimpleNotification/OK");
        game.AllowErrors("SessionExpired");
        EnterAgain();
        int seconds = MainTopPanel.Instance.StaminaCounter.RemainSeconds;
        Assert.InRange(seconds, 0, 300);
    }
}
