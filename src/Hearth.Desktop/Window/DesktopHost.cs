using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>The same frame as everywhere, in a portrait window.</summary>
public sealed class DesktopHost : Host, IDisposable
{
    private const long GarbageAllowed = 40 << 20;
    private const double PollSeconds = .008;
    private const int RestMilliseconds = 50;

    /// <summary>A picture that stays the same is shown again after so long, since a window forgets what was covered.</summary>
    private const double RepeatSeconds = .25;

    private static readonly string NoWindow = "No window can be opened: is there a display with OpenGL 3.3? " + (OperatingSystem.IsWindows()
        ? "A newer driver for the graphics card may bring it. Remote desktops and virtual machines often lack it."
        : "Without a screen, xvfb-run -a gives one.");

    /// <summary>How the library says that there is no display, no OpenGL, or none that will do.</summary>
    private static readonly string[] WindowFailures =
        ["GLFW: Failed to initialize", "GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65544", "GLFW: Error: 65545"];

    /// <summary>It works in libraries that the end of the program takes apart, so nobody may leave before it is over.</summary>
    private static Task preparation = Task.CompletedTask;

    private readonly DesktopGraphics graphics;
    private readonly SkiaText text;
    private readonly Recorder? recorder;
    private readonly IDisposable? sound;
    private readonly WindowInput input = new();
    private readonly FramePacer pacer = new();
    private readonly CountingScheduler work = new();
    private readonly ScriptDriver? script;
    private Action<byte[]?>? captured;
    private double polledAt, shownAt;
    private bool mustRelease;
    private double lookedAt;
    private int sweeps;
    private long swept;

    public DesktopHost(DesktopOptions options)
    {
        DataFolder = options.DataFolder ?? Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), options.Title);
        Language = options.Language ?? DeviceLanguage();
        script = options.Script;
        Scheduler = work;
        Directory.CreateDirectory(DataFolder);

        // A window takes a while to open.
        Task<SkiaText> fonts = Task.Run(() => new SkiaText(options.FontFolders) { Language = Language });
        Task<Texture> effects = EffectCanvas.Sheet is { } known ? Task.FromResult(known) : Task.Run(EffectSheet.Paint);
        Task<Image[]> icon = Task.Run(() => options.Icon is { } paint ? WindowIcon.Paint(paint) : []);
        preparation = Task.WhenAll(fonts, effects, icon);
        OpenWindow(options, icon);
        graphics = new(PollWhenDue);
        text = fonts.GetAwaiter().GetResult();
        Mixer mixer = new();
        if (script is { Records: true }) sound = recorder = new(mixer);
        else sound = script is { Listens: true } ? new MutedCard(mixer) : SoundCard.Open(mixer);
        Audio = sound is null ? new SilentAudio() : recorder ?? (IAudio)mixer;
        EffectCanvas.Sheet = effects.GetAwaiter().GetResult();
        // The first touch would wait until its smaller copies are made.
        GpuTexture.Of(EffectCanvas.Sheet)!.Use(mayShrink: true);
    }

    public override IGraphics Graphics => graphics;

    public override IText Text => text;

    public override IAudio Audio { get; }

    public override bool HasGraphicsCard => !Gl.IsSoftware;

    public override string GraphicsDeviceName => Gl.Renderer;

    public override int GraphicsMemory => Gl.Memory;

    public override int LargestTexture => Gl.LargestTexture;

    public override (int Width, int Height) WindowSize => (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    public override unsafe string Clipboard
    {
        get => new(Raylib.GetClipboardText_());
        set => Raylib.SetClipboardText(value);
    }

    /// <summary>Answers, loads and pictures don't come any faster, so frames must not run away from them.</summary>
    private bool CanHurry => captured is null && work.IsIdle && recorder is not { IsWaiting: true };

    private static double Now => (double)Stopwatch.GetTimestamp() / Stopwatch.Frequency;

    /// <summary>Opens the window, calls <paramref name="start"/> and turns frames until the game or the player quits.</summary>
    /// <returns>The program's exit code: 1 if its script has failed, whose reason is in the log.</returns>
    public static int Run(Action start, DesktopOptions? options = null)
    {
        options ??= new();
        using DesktopHost host = new(options);
        Current = host;
        start();
        options.Script?.Start();
        while (!host.HasQuit) host.RunOnce();
        return options.Script?.Failure is null ? 0 : 1;
    }

    public override void Capture(Action<byte[]?> taken) => captured += taken;

    public override bool Record(string? path)
    {
        recorder?.Record(path);
        return recorder is not null;
    }

    public override void ReleaseMemory() => mustRelease = true;

    public override void OpenPage(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out Uri? page) || page.Scheme is not ("http" or "https"))
        {
            Log.Warning($"'{address}' is no web page.");
            return;
        }

        try { Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose(); }
        catch (Exception error) { Log.Warning($"No browser opened '{address}': {error.Message}"); }
    }

    /// <summary>Steps what is due and draws a picture, or waits a little.</summary>
    public void RunOnce()
    {
        Poll();
        if (Raylib.IsWindowMinimized())
        {
            Rest();
            return;
        }

        bool hurries = script is { HurriedSteps: > 0 } && CanHurry;
        int steps = hurries ? script!.HurriedSteps : pacer.StepsDue(Now);
        if (steps == 0)
        {
            Thread.Sleep((int)Math.Ceiling(Math.Min(PollSeconds, pacer.Left(Now)) * 1000));
            return;
        }

        long begun = Stopwatch.GetTimestamp();
        int taken = 0;
        do
        {
            // A script makes its movements frame by frame.
            Touch.FramesAtOnce = script is null ? steps - taken : 1;
            Loop.Step();
            recorder?.Step();
            PollWhenDue();
        }
        while (++taken < steps && !HasQuit && (!hurries || CanHurry));

        TimeSpan stepped = Stopwatch.GetElapsedTime(begun);
        DrawPicture();
        if (mustRelease) ReleaseNow();
        else SweepWhenGrown();
        script?.CountPicture(stepped / taken, Stopwatch.GetElapsedTime(begun));
    }

    public void Dispose()
    {
        sound?.Dispose();
        Raylib.CloseWindow();
        Current = new HeadlessHost();
    }

    /// <summary>Draws and shows a picture now, whether one is due or not.</summary>
    public void DrawPicture()
    {
        // The window may have gone during the last steps, and has no size then.
        if (Raylib.IsWindowMinimized()) return;
        Letterbox shape = Letterbox.In(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        text.Scale = shape.Scale;
        graphics.Begin(shape, Sides, SidesVeil);
        Loop.Draw();
        if (!graphics.HasChanged && captured is null && Now - shownAt < RepeatSeconds) return;
        shownAt = Now;
        graphics.End();
        if (captured is { } taken)
        {
            captured = null;
            Hand(graphics.ReadWindow(), taken);
        }

        Raylib.SwapScreenBuffer();
    }

    /// <summary>Until somebody wants to see the game again, or closes it.</summary>
    private void Rest()
    {
        SoundCard? card = sound as SoundCard;
        card?.Pause();
        while (Raylib.IsWindowMinimized() && !HasQuit)
        {
            Thread.Sleep(RestMilliseconds);
            Poll();
        }

        if (!HasQuit) card?.Resume();
    }

    private void ReleaseNow()
    {
        mustRelease = false;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        NativeHeap.HandBackFreedMemory();
    }

    /// <summary>
    /// What a closed window leaves is old by then, and the runtime lets the old heap double before it looks there. The sweep runs beside the game.
    /// </summary>
    private void SweepWhenGrown()
    {
        if (Now < lookedAt + 1) return;
        lookedAt = Now;
        long used = GC.GetTotalMemory(forceFullCollection: false);
        if (GC.CollectionCount(GC.MaxGeneration) != sweeps)
        {
            sweeps = GC.CollectionCount(GC.MaxGeneration);
            swept = used;
        }
        else if (used > swept + GarbageAllowed)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        }
    }

    private static void Hand(byte[] picture, Action<byte[]?> takers)
    {
        foreach (Action<byte[]?> taker in Delegate.EnumerateInvocationList(takers))
        {
            try { taker(picture); }
            catch (Exception error) { Log.Exception(error); }
        }
    }

    private void PollWhenDue()
    {
        if (Now - polledAt >= PollSeconds) Poll();
    }

    private void Poll()
    {
        polledAt = Now;
        input.Read();

        // The library forgets the wish at its next look, and a slow picture has several.
        if (Raylib.WindowShouldClose()) Quit();
    }

    private static void OpenWindow(DesktopOptions options, Task<Image[]> icon)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        unsafe { Raylib.SetTraceLogCallback(&Note); }

        // Otherwise the library waits inside itself while the window is minimised, and hears nobody who closes it.
        ConfigFlags flags = ConfigFlags.ResizableWindow | ConfigFlags.HiddenWindow | ConfigFlags.AlwaysRunWindow;
        if (options.WaitsForScreen) flags |= ConfigFlags.VSyncHint;
        Raylib.SetConfigFlags(OperatingSystem.IsMacOS() ? flags | ConfigFlags.HighDpiWindow : flags);
        (int width, int height) = options.Size ?? (InterfaceRoot.ReferenceWidth / 2, InterfaceRoot.ReferenceHeight / 2);
        Raylib.InitWindow(width, height, options.Title);
        if (!Raylib.IsWindowReady())
        {
            Task.WaitAny(preparation);
            throw new InvalidOperationException(NoWindow);
        }

        if (options.Size is null) FitScreen();
        Raylib.SetWindowMinSize(InterfaceRoot.ReferenceWidth / 4, InterfaceRoot.ReferenceHeight / 4);
        Raylib.SetExitKey(KeyboardKey.Null);
        WindowIcon.Show(icon.GetAwaiter().GetResult());
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
    }

    private static void FitScreen()
    {
        // A hidden window has no place yet on Linux. There the main monitor is the first.
        int monitor = OperatingSystem.IsLinux() ? 0 : Raylib.GetCurrentMonitor();
        // A Mac counts in points.
        float density = OperatingSystem.IsMacOS() ? 1 : Raylib.GetWindowScaleDPI().Y;
        WindowPlace place = WindowPlace.On(
            Raylib.GetMonitorPosition(monitor), Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor), density);
        Raylib.SetWindowSize(place.Width, place.Height);
        Raylib.SetWindowPosition(place.Left, place.Top);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static unsafe void Note(int level, sbyte* format, sbyte* values)
    {
        string text = Logging.GetLogMessage((nint)format, (nint)values);
        Log.Warning(text);
        // Later the same numbers stand for small things, such as a clipboard that can't be read.
        if (Raylib.IsWindowReady() || !Array.Exists(WindowFailures, start => text.StartsWith(start, StringComparison.Ordinal))) return;

        // The library would go on without a window and crash, and no exception can pass through it.
        ParentConsole.Report(NoWindow);
        Task.WaitAny(preparation);
        Environment.Exit(1);
    }

    private static string DeviceLanguage()
    {
        string language = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName;
        return language == "iv" ? "en" : language;
    }
}
