namespace Hearth.Desktop.Tests;

public sealed class FramePacerTests
{
    /// <summary>Turns for ten seconds with pictures that take so long, and counts steps and the most in one picture.</summary>
    private static (int Steps, int Most) Run(double pictureSeconds, bool waitsForScreen)
    {
        FramePacer pacer = new();
        (double now, int steps, int most) = (0, 0, 0);
        while (now < 10)
        {
            int due = pacer.StepsDue(now);
            steps += due;
            most = Math.Max(most, due);
            now += due > 0 || waitsForScreen ? pictureSeconds : Math.Min(.008, pacer.Left(now)) + .0001;
        }

        return (steps, most);
    }

    [Theory]
    [InlineData(1 / 59.9, true, 599, 599, 1)]     // a screen sets the pace: one step a picture
    [InlineData(1 / 60.4, true, 604, 604, 1)]
    [InlineData(.001, false, 597, 601, 1)]        // no screen to wait for: the clock does
    [InlineData(1 / 15.0, false, 597, 601, 4)]    // slow pictures: the game keeps its speed
    [InlineData(.2, false, 196, 204, 4)]          // too slow: time beyond four steps is forgotten
    public void StepsFollowTheClock(double pictureSeconds, bool waitsForScreen, int least, int greatest, int most)
    {
        (int steps, int inOne) = Run(pictureSeconds, waitsForScreen);
        Assert.InRange(steps, least, greatest);
        Assert.Equal(most, inOne);
    }
}
