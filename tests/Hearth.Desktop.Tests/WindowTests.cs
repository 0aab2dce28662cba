/*
 * Draws small scenes in a real window and reads the pixels back, or sends it mouse and keyboard
 * input through outside tools and looks at what the scene has heard. The test bodies run inside
 * window.Play, and window.Draw advances the program and returns the picture. The tests share one
 * window through their fixture, so a test that changes its size, its sides or the keyboard layout
 * puts that back before it asserts. Positions are in reference units from the middle, with y
 * upwards; AssertShows turns them into pixels.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;
using Raylib_cs;
using SkiaSharp;

namespace Hearth.Desktop.Tests;

/// <summary>What the window shows and hears. It has half the reference size unless a test changes that.</summary>
[Collection("Window")]
public sealed class WindowTests(WindowFixture window)
{
    /// <summary>
    /// The background, seen wherever no widget covers it. Half-transparent squares are expected to
    /// blend with it.
    /// </summary>
    private static readonly SKColor Night = new(0x1D, 0x21, 0x48);

    private static SceneObject Screen() => new("Interface") { new InterfaceRoot() };

    /// <summary>
    /// Stretches a single orange pixel (255, 128, 0) to the given size, so that the colour seen
    /// depends only on the tint and on what lies beneath.
    /// </summary>
    private static TextureWidget Square(SceneObject screen, float x, float y, int size, Color tint)
    {
        TextureWidget square = new() { Texture = new(new Picture(1, 1, [255, 128, 0, 255])), Width = size, Height = size, Color = tint };
        screen.Add(new SceneObject("Square", x, y) { square });
        return square;
    }

    private static void AssertShows(SKBitmap picture, float x, float y, SKColor expected)
    {
        // The scale comes from the height alone, and y is turned over because bitmap rows run
        // downwards. In a picture of 360 by 640, the point (-160, 400) has scale .5 and lands on
        // pixel (100, 120).
        float scale = (float)picture.Height / InterfaceRoot.ReferenceHeight;
        SKColor seen = picture.GetPixel((int)(picture.Width / 2f + x * scale), (int)(picture.Height / 2f - y * scale));
        // The differences of the three channels are added up, and a sum of 6 leaves room for
        // rounding in the blending.
        int off = Math.Abs(seen.Red - expected.Red) + Math.Abs(seen.Green - expected.Green) + Math.Abs(seen.Blue - expected.Blue);
        Assert.True(off <= 6, $"At {x}, {y} there is {seen}, not {expected}.");
    }

    /// <summary>Thirteen bodies that call back as they are drawn, and together take a fifteenth of a second.</summary>
    private static Camera SlowView(Action<int> drawing)
    {
        for (int i = 0; i < 13; i++)
        {
            // A for loop has one variable for its whole run, so without this copy the callbacks
            // would all report 13.
            int number = i;
            _ = new SceneObject("Slow", 2, 0, i * .1f)
            {
                new MeshBody { Mesh = Shapes.Box(new(4, 8, 1), Color.White), SharedMaterial = new() { Flash = Color.White } },
                new ClipPlayer { Skeleton = new(["Root"], [-1], [default]), Adjust = _ => Dawdle(number) },
            };
        }

        // The view reaches 4 units from the middle each way. The boxes are 4 wide around x = 2, so
        // they fill its right half with white and leave the left half black.
        Camera camera = new() { OrthographicSize = 4, Target = new(80, 80), Background = new(0, 0, 0) };
        new SceneObject("Camera", 0, 0, -10).Add(camera);
        return camera;

        void Dawdle(int number)
        {
            // The callback comes before the pause, so input sent from it arrives while the picture
            // is still being drawn. Thirteen pauses of 5 ms make at least 65 ms.
            drawing(number);
            Thread.Sleep(5);
        }
    }

    private void Tool(string program, params string[] arguments)
    {
        ProcessStartInfo start = new(program, arguments);
        // The tool must act on the display that holds the test window, which need not be the one
        // the tests were started from.
        start.Environment["DISPLAY"] = window.DisplayName;
        using Process tool = Process.Start(start)!;
        // Waiting keeps the order of inputs: the next step begins only after the tool has
        // finished.
        tool.WaitForExit();
    }

    /// <summary>
    /// Draws until the condition holds, because input from another process arrives at no fixed
    /// picture. If it holds at the start, nothing is drawn. After 30 seconds of real time the test
    /// fails with the condition's own source text in the message.
    /// </summary>
    private void Until(Func<bool> isSo, [CallerArgumentExpression(nameof(isSo))] string text = "")
    {
        double latest = GameTime.RealNow + 30;
        while (!isSo())
        {
            if (GameTime.RealNow > latest) Assert.Fail($"It never came to {text}.");
            window.Draw();
        }
    }

    /// <summary>What a hand does to the window.</summary>
    private void Hand(params string[] what) => Tool("xdotool", ["search", "--name", $"^{WindowFixture.Title}$", .. what]);

    [Theory]
    [InlineData(40)]
    [InlineData(300)]
    public void SmallAndLargeQuadsShowTheirTextureTimesTheirTint(int size) => window.Play(() =>
    {
        SceneObject screen = Screen();
        Square(screen, -160, 400, size, Color.White);
        Square(screen, 160, 400, size, new(.5f, 1, 1));
        // The tint leaves (255, 0, 0) at half strength. Over Night (29, 33, 72) that gives about
        // (142, 16, 36), as expected below.
        Square(screen, 0, -400, size, new(1, 0, 1, .5f));
        SKBitmap picture = window.Draw();

        AssertShows(picture, -160, 400, new(255, 128, 0));
        AssertShows(picture, 160, 400, new(128, 128, 0));
        AssertShows(picture, 0, -400, new(142, 16, 36));
        AssertShows(picture, 0, 0, Night);
    });

    [Fact]
    public void WhatIsDrawnAgainInPartsLooksLikeAFreshPicture() => window.Play(() =>
    {
        SceneObject screen = Screen();
        TextureWidget back = Square(screen, 0, 0, 500, Color.White), middle = Square(screen, -200, 300, 90, new(0, 1, 0, .5f));
        TextureWidget front = Square(screen, 200, -300, 200, new(1, 0, 0, .5f));
        // The changes build on one another, so their order matters: the middle square is already
        // moved and turned when it is hidden, and comes back after the back square's depth has
        // changed. The first move has fractions and reaches past the screen's edge.
        Action[] changes =
        [
            () => middle.Owner.LocalPosition = new(-330.3f, 620.7f, 0),
            () => middle.Owner.LocalAngles = new(0, 0, 30),
            () => middle.Enabled = false,
            () => back.Texture!.Patches.Add(new(new(1, 1, [0, 0, 255, 255]), 0, 0)),
            () => back.Depth = 1,
            () => middle.Enabled = true,
            () => front.Texture!.Release(),
        ];
        foreach (Action change in changes)
        {
            SKColor[] before = window.Draw().Pixels;
            change();
            SKColor[] inParts = window.Draw().Pixels;
            // A square larger than the screen comes and goes, which makes the whole picture be
            // drawn anew. That fresh picture is the measure for the one drawn in parts.
            TextureWidget cover = Square(screen, 0, 0, 2000, Color.White);
            window.Draw();
            cover.Owner.DestroyNow();

            // A change that altered no pixel would make the comparison below prove nothing.
            Assert.False(inParts.SequenceEqual(before));
            Assert.True(inParts.SequenceEqual(window.Draw().Pixels), $"Change {Array.IndexOf(changes, change)} has left traces.");
        }
    });

    [Fact]
    public void WindowsThatRestAboveAMovingViewStayTrue() => window.Play(() =>
    {
        SceneObject screen = Screen();
        TextureWidget view = Square(screen, 0, 0, 2000, new(0, 1, 0));
        Square(screen, 0, 0, 1400, new(1, 0, 0, .5f));
        TextureWidget mark = Square(screen, 100, 400, 100, Color.White);
        // The view creeps along so slowly that its colours stay put, yet it keeps changing beneath
        // the two resting squares.
        Tween.Move(view.Owner, new(100, 0, 0), 1000, Clock.Real, Ease.Linear);
        SKBitmap picture = window.Draw(8);
        // The view's green (0, 128, 0) under half-strength red (255, 0, 0) gives (128, 64, 0). If
        // the red were laid on repeatedly without the view beneath being renewed, it would grow
        // stronger.
        AssertShows(picture, 100, -400, new(128, 64, 0));
        AssertShows(picture, 100, 400, new(255, 128, 0));

        mark.Owner.LocalPosition = new(100, -400, 0);
        picture = window.Draw();
        // The place the mark has left must show the blend again, and not the mark's orange.
        AssertShows(picture, 100, 400, new(128, 64, 0));
        AssertShows(picture, 100, -400, new(255, 128, 0));
    });

    [Theory]
    [InlineData(900, 320, 180, 320)]
    [InlineData(450, 1100, 450, 800)]
    public void AResizedWindowKeepsThePortraitShape(int width, int height, int shownWidth, int shownHeight) => window.Play(() =>
    {
        // The square fills the top right corner, from 240 to 360 across and 520 to 640 up. One
        // probe lies just inside it and the other just left of it.
        Square(Screen(), 300, 580, 120, Color.White);
        SKBitmap picture = Resize(width, height);
        // The shared window gets its size back before the assertions, so a failure here doesn't
        // disturb the tests that follow.
        Resize(WindowFixture.Width, WindowFixture.Height);

        Assert.Equal((shownWidth, shownHeight), (picture.Width, picture.Height));
        AssertShows(picture, 350, 630, new(255, 128, 0));
        AssertShows(picture, 220, 630, Night);
        // The top right corner of the shown picture in window pixels, with y downwards. At 900 by
        // 320 it is (540, 0), at 450 by 1100 it is (450, 150), and both must lead to (360, 640).
        Vector2 corner = new((width + shownWidth) / 2, (height - shownHeight) / 2);
        Assert.Equal(new(360, 640), Letterbox.In(width, height).ToReference(corner, height));

        SKBitmap Resize(int across, int down)
        {
            Raylib.SetWindowSize(across, down);
            return window.Draw(10);
        }
    });

    [Fact]
    public void AWideWindowShowsItsSidesAndTheScreenBetweenThem() => window.Play(() =>
    {
        Square(Screen(), 0, 0, 2000, Color.White);
        // Four pixels in a row, two red and two blue: the left half belongs to the left side and
        // the right half to the right side.
        window.Host.Sides = new(new Picture(4, 1, [255, 0, 0, 255, 255, 0, 0, 255, 0, 0, 255, 255, 0, 0, 255, 255]));
        Raylib.SetWindowSize(900, 320);
        window.Draw(10);
        byte[] row = [];
        // The callback runs during the next Draw, so the row stays empty until then. It reads one
        // line of 900 pixels at half the height, four bytes to a pixel.
        window.Host.Capture(_ => row = Gl.Read(new(0, 160, 900, 1)));
        window.Draw();
        window.Host.Sides = null;
        Raylib.SetWindowSize(WindowFixture.Width, WindowFixture.Height);
        window.Draw(10);

        Assert.Equal(new SKColor(255, 0, 0), At(4));
        // The screen is 180 wide in a window of 900, so it lies between 360 and 540. The probes
        // stand four pixels to either side of those borders.
        Assert.Equal(new SKColor(255, 0, 0), At(356));
        Assert.Equal(new SKColor(255, 128, 0), At(364));
        Assert.Equal(new SKColor(255, 128, 0), At(536));
        Assert.Equal(new SKColor(0, 0, 255), At(544));
        Assert.Equal(new SKColor(0, 0, 255), At(895));

        SKColor At(int x) => new(row[x * 4], row[x * 4 + 1], row[x * 4 + 2]);
    });

    [Fact]
    public void AShortTapInTheMiddleOfASlowPictureIsHeard() => window.Play(() =>
    {
        // The input tools speak to an X display, so on other systems the test ends here and counts
        // as passed.
        if (!OperatingSystem.IsLinux()) return;
        (int taps, bool isTapping) = (0, false);
        Screen().Add(new SceneObject("Everywhere") { new TouchBox { Width = 1e5f, Height = 1e5f }, new Button { Clicked = () => taps++ } });
        SlowView(body =>
        {
            // The pattern takes in both numbers, so isTapping guards the two alike. The button
            // goes down at body 2 and up at body 7 of the same picture; looking at its state only
            // between pictures would miss the tap.
            if (isTapping && body is 2 or 7) Hand(body == 2 ? "mousedown" : "mouseup", "1");
        });
        window.Draw();

        isTapping = true;
        window.Draw();
        isTapping = false;
        window.Draw(3);

        Assert.Equal(1, taps);
    });

    [Fact]
    public void APressEndsWithoutATapWhenAnotherWindowTakesTheFocus() => window.Play(() =>
    {
        if (!OperatingSystem.IsLinux()) return;
        int taps = 0;
        Screen().Add(new SceneObject("Everywhere") { new TouchBox { Width = 1e5f, Height = 1e5f }, new Button { Clicked = () => taps++ } });
        Hand("windowfocus", "mousedown", "1");
        // The press must have arrived before the focus is taken away, or the test would not cover
        // a press that is under way.
        Until(() => Touch.IsDown && Raylib.IsWindowFocused());
        // With a depth of 0 the search finds only the root window, which then takes the focus from
        // the test window.
        Tool("xdotool", "search", "--maxdepth", "0", "", "windowfocus");
        Until(() => !Touch.IsDown);
        Hand("mouseup", "1");
        window.Draw(3);
        Assert.Equal(0, taps);

        // A later click must count as usual, which shows that the broken-off press has left
        // nothing behind.
        Hand("windowfocus", "click", "1");
        Until(() => taps > 0);
        Assert.Equal(1, taps);
    });

    /// <summary>
    /// The numbers are X key codes, which name places on the keyboard: 38 is A and 24 is Q on a US
    /// layout. On a French one the two letters trade places, so Ctrl with key 24 marks everything.
    /// The Russian layout has no Latin letter on key 38, and there the place decides.
    /// </summary>
    [Theory]
    [InlineData("us", 38, KeyboardKey.A, true)]
    [InlineData("us", 24, KeyboardKey.Q, false)]
    [InlineData("fr", 38, KeyboardKey.A, false)]
    [InlineData("fr", 24, KeyboardKey.Q, true)]
    [InlineData("ru", 38, KeyboardKey.A, true)]
    public void ShortcutsGoByTheLettersOfTheKeyboard(string layout, int key, KeyboardKey place, bool marksAll) => window.Play(() =>
    {
        if (!OperatingSystem.IsLinux()) return;
        InputField field = new() { Value = "one" };
        Screen().Add(new SceneObject("Field") { new Label(), field });
        field.HasFocus = true;
        Tool("setxkbmap", layout);
        Hand("windowfocus", "keydown", "Control_L", "keydown", $"{key}");
        // Waits by place, since raylib names keys by their US position. Letting go sooner could
        // end the press before the program has seen it.
        Until(() => Raylib.IsKeyDown(place));
        Hand("keyup", $"{key}", "keyup", "Control_L");
        Until(() => !Raylib.IsKeyDown(KeyboardKey.LeftControl));
        Hand("key", "BackSpace");
        Until(() => field.Value != "one");
        // The layout belongs to the display and not to this test, so it is put back before the
        // assertion.
        Tool("setxkbmap", "us");

        // If the shortcut has marked the text, Backspace clears it; otherwise it takes only the
        // last letter and leaves "on".
        Assert.Equal(marksAll ? "" : "on", field.Value);
    });

    [Fact]
    public void ACameraThatRestsAfterOneSlowPictureLeavesItBlurred() => window.Play(() =>
    {
        Camera camera = SlowView(_ => { });
        SceneObject screen = Screen();
        screen.Add(new TextureWidget { Texture = camera.Target, Width = 720, Height = 720 });
        AssertShows(window.Draw(2), -20, 0, SKColors.Black);

        long frame = GameTime.Frame;
        camera.Run(BlurAndRest());
        window.Draw();
        // One Draw must have covered several frames because the picture was slow, and the camera
        // must be off by now. What is seen next comes from its last picture.
        Assert.True(GameTime.Frame - frame >= 3 && !camera.Enabled);
        SKBitmap picture = window.Draw(2);

        // Pixel 170 lies ten left of the edge between black and white, and pixel 5 far from it.
        // The difference shows that white has been smeared across, but only in part.
        Assert.InRange(picture.GetPixel(170, 320).Red - picture.GetPixel(5, 320).Red, 30, 110);

        IEnumerator<Wait> BlurAndRest()
        {
            yield return Wait.Frame;
            camera.Blur = true;
            // The camera must take one picture with the blur on before it is switched off.
            yield return Wait.Picture;
            camera.Enabled = false;
        }
    });

    [Fact]
    public void WhoFailsWithAPictureTakesItFromNobodyElse() => window.Play(() =>
    {
        Screen();
        // This callback throws while the picture is being taken, and Draw must still return a
        // bitmap of full width.
        window.Host.Capture(_ => throw new IOException("The disk is full."));
        using SKBitmap picture = window.Draw();
        Assert.Equal(WindowFixture.Width, picture.Width);
    });

    [Fact]
    public void WithoutFontsLatinLettersHaveTheirOwnShapesAndTheLackIsLoggedOnce() => window.Play(() =>
    {
        List<string> logged = [];
        void Note(LogKind kind, string text, string stack) => logged.Add(text);
        Log.Written += Note;
        List<Glyph> glyphs = [];
        new SkiaText(fontFolders: []).Shape("iW여관", FontFace.Text, 40, 0, glyphs);
        // The handler is removed before the assertions, so a failing one cannot leave it attached
        // to the static event.
        Log.Written -= Note;

        Assert.True(glyphs[0].Fill.Area.Width * 2 < glyphs[1].Fill.Area.Width);
        Assert.All(glyphs, glyph => Assert.NotNull(glyph.Fill.Region));
        // Four signs were shaped without a font, yet the message may appear only once.
        Assert.Equal(["This system has no fonts."], logged);
    });

    [Fact]
    public void ASoundEndsInItsTimeWithOrWithoutASoundCard() => window.Play(() =>
    {
        SoundSource source = new() { Clip = new("Hush", new short[4410]), PlaysWhenCreated = true };
        new SceneObject("Source").Add(source);
        Assert.True(source.IsPlaying);
        while (source.IsPlaying && GameTime.RealNow < 30) window.Host.RunOnce();
        Assert.False(source.IsPlaying);
    });
}
