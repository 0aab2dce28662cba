using Hearth;
using Quillmoor.Art;

namespace Quillmoor.Tests.AppTests;

public sealed class WindowSidesTests : IDisposable
{
    private readonly Host before = Host.Current;

    public void Dispose()
    {
        Loop.Reset();
        Host.Current = before;
    }

    [Theory]
    [InlineData(720, 1280, 0)]
    [InlineData(700, 1400, 0)]
    [InlineData(1920, 1080, 778)]
    public void SkyAndMoorFillExactlyWhatAWideWindowLeaves(int width, int height, int beside)
    {
        Loop.Reset();
        Artwork.Register();
        WideHost host = new(width, height);
        Host.Current = host;
        Scene.Build(() => new("Window") { new WindowSides() });
        for (int i = 0; i < 5; i++) Loop.Step();

        Assert.Equal(beside > 0, host.Sides is not null);
        if (host.Sides is { } sides) Assert.InRange(sides.Width / 2, beside, beside + 128);
    }

    private sealed class WideHost : HeadlessHost
    {
        private readonly (int, int) size;

        public WideHost(int width, int height)
        {
            size = (width, height);
            Scheduler = new AtOnceScheduler();
        }

        public override (int Width, int Height) WindowSize => size;
    }
}
