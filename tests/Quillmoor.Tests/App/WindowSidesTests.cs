/*
 * Checks what is shown beside the upright picture when the window is wider than it: the pictures
 * of sky and moor, and the veil that carries flashes and fades of the screen outwards. The first
 * test builds WindowSides alone under a host of a given size; the others play the whole game and
 * read Sides and SidesVeil from the current host. The host is static, so it is remembered before a
 * test and put back after it.
 */
using Quillmoor.Art;

namespace Quillmoor.Tests.AppTests;

public sealed class WindowSidesTests : IDisposable
{
    private readonly Host before = Host.Current;

    public void Dispose()
    {
        // The loop is reset while the test's host is still the current one, and only then is the
        // old host put back.
        Loop.Reset();
        Host.Current = before;
    }

    /// <summary>
    /// The last number is the width left on each side, in units of a picture 720 by 1280. For 1920
    /// by 1080 the window is 1920 × 1280 / 1080 = 2275.6 units wide; less 720 that leaves 1555.6,
    /// or 778 a side. 700 by 1400 is narrower than the picture and leaves nothing.
    /// </summary>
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
        // One texture holds both sides, hence the half. It may be up to 128 units wider than
        // needed, but not narrower.
        if (host.Sides is { } sides) Assert.InRange(sides.Width / 2, beside, beside + 128);
    }

    [Fact]
    public void SunsetAndNightChangeInTheSameFrameAsTheScreen()
    {
        using PlayedGame game = new(patches: true);
        game.StartOn("device");
        PlayedGame.Device.Window = (1920, 1080);
        PlayedGame.Download();
        // Same compares references, so this rests on Load giving one texture for one name.
        Assert.Same(Picture("evening"), Host.Current.Sides);

        PlayedGame.SignInAsGuest();
        PlayedGame.Until(() => MainUiConnector.Instance.LoadingScreen.Contents.Active);
        // Read at the first poll that finds the loading screen up, so a picture that changed a
        // frame late would fail.
        Assert.Same(Picture("night"), Host.Current.Sides);
        PlayedGame.Until(() => !MainUiConnector.Instance.LoadingScreen.Contents.Active);
        Assert.Same(Picture("night"), Host.Current.Sides);

        MainSceneLoader.Restart();
        // Waits until the cover of the title has begun to lift, when evening must be back already.
        PlayedGame.Until(() => MainTitlePanel.Instance is { Cover: < 1 });
        Assert.Same(Picture("evening"), Host.Current.Sides);
    }

    [Fact]
    public void LastingFlashesAndVeilsOfTheScreenFillTheWholeWindow()
    {
        using PlayedGame game = new();
        game.StartOn("device");
        PlayedGame.EnterAs("mid");
        TutorialManager tutorials = Game.TutorialManager;
        tutorials.Owner.Active = true;
        tutorials.Flash(Color.White);
        Assert.InRange(Brightest(), .2f, .5f);

        tutorials.StartFadeOutUsingFaderImmediately(.5f);
        PlayedGame.Play("wait 1");
        Assert.Equal(.5f, Host.Current.SidesVeil.A, tolerance: .001f);
        // Switching the owner off has to take its veil away too; otherwise the sides would stay
        // dark.
        tutorials.Owner.Active = false;
        PlayedGame.Play("wait 1");
        Assert.Equal(0, Host.Current.SidesVeil.A);

        PlayedGame.Play("tap TopPanel/Shop", "wait 1");
        Game.GlobalObjects.GachaPresentationManager.StartOpenBook(null);
        Assert.InRange(Brightest(), .8f, 1);

        PlayedGame.Play("close windows", "wait 1");
        Assert.Equal(0, Host.Current.SidesVeil.A);
        PlayedGame.Play("open UiWinStoryPlayer", "wait 1");
        Assert.Equal(PlayedGame.Stack.FindWindow<UiWinStoryPlayer>()!.Background.FinalAlpha, Host.Current.SidesVeil.A, tolerance: .001f);

        // Gives the peak of one flash. Call it right after the flash is started, while the veil is
        // still as before: it waits for the veil to change, then keeps the highest red times alpha
        // until the old colour returns. For a white flash that is its highest alpha.
        static float Brightest()
        {
            Color before = Host.Current.SidesVeil;
            float most = 0;
            PlayedGame.Until(() => Host.Current.SidesVeil != before);
            PlayedGame.Until(() =>
            {
                most = Math.Max(most, Host.Current.SidesVeil.R * Host.Current.SidesVeil.A);
                return Host.Current.SidesVeil == before;
            });
            return most;
        }
    }

    private static Texture? Picture(string hour) => BuiltInPictures.Load($"Textures/beside_{hour}_896");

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
