/*
 * Restarts the game on 28 days in a row with the same guest and allows no faults on any of them,
 * once from the clock's first day and once from 1825 days later.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.App;

public sealed class CalendarDayTests
{
    private const int DaysOfACycle = 28;

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void TheGameStartsOnEveryDayOfACycle(int yearsOn)
    {
        using PlayedGame game = new();
        game.Clock.Skip(TimeSpan.FromDays(365 * yearsOn));
        game.StartOn("device");
        EnterAsGuest("Marla");
        for (int day = 0; day < DaysOfACycle; day++)
        {
            game.Clock.Skip(TimeSpan.FromDays(1));
            game.StartOn("device");
            EnterAgain();
            Assert.Empty(game.Faults);
        }
    }
}
