/*
 * Checks WindowPlace.On on monitors of several sizes, origins and densities: the window must keep
 * the reference shape, sit in the middle across, and stay between the bars at top and bottom.
 */
namespace Hearth.Desktop.Tests;

public sealed class WindowPlaceTests
{
    private const int TitleBar = 32, DesktopBar = 48;

    [Theory]
    [InlineData(0, 0, 1366, 768, 1, 648)]
    [InlineData(0, 0, 1920, 1080, 1, 960)]
    [InlineData(0, 0, 1920, 1080, 1.5f, 900)]
    [InlineData(0, 0, 3840, 2160, 1, 1280)]
    [InlineData(0, 0, 3840, 2160, 2, 1920)]
    [InlineData(1920, 312, 1366, 768, 1, 648)]
    [InlineData(-1920, -200, 1920, 1080, 1, 960)]
    public void TheWholePictureIsSeenOnItsMonitor(int x, int y, int width, int height, float density, int expected)
    {
        WindowPlace place = WindowPlace.On(new Vector2(x, y), width, height, density);

        Assert.Equal(expected, place.Height);
        Assert.Equal((float)InterfaceRoot.ReferenceWidth / InterfaceRoot.ReferenceHeight, (float)place.Width / place.Height, .002f);
        Assert.InRange(place.Left + place.Width / 2, x + width / 2 - 1, x + width / 2 + 1);
        Assert.InRange(place.Top, y + TitleBar * density, int.MaxValue);
        // Both bars grow with the density. At 1.5 they take 48 + 72 of 1080 pixels, which leaves
        // 960 for the expected height of 900.
        Assert.InRange(place.Top + place.Height, 0, y + height - DesktopBar * density);
    }
}
