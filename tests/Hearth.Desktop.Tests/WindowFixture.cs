using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;
using SkiaSharp;

namespace Hearth.Desktop.Tests;

/// <summary>One real window for all tests that need it. It belongs to one thread, so everything that touches it runs there.</summary>
public sealed class WindowFixture : IDisposable
{
    public const int Width = 360, Height = 640;

    public static readonly string Title = $"Hearth tests {Environment.ProcessId}";
    private readonly BlockingCollection<Action> work = [];
    private readonly Thread thread;
    private readonly Display display = new();
    private DesktopHost? host;

    public WindowFixture()
    {
        thread = new(() =>
        {
            foreach (Action action in work.GetConsumingEnumerable()) action();
        });
        thread.Start();
        string folder = Path.Combine(Path.GetTempPath(), "hearth-desktop-tests");
        Do(() => host = new(new() { Title = Title, Size = (Width, Height), DataFolder = folder, Language = "en" }));
    }

    public DesktopHost Host => host!;

    public string? DisplayName => display.Name;

    public void Do(Action action)
    {
        ExceptionDispatchInfo? failure = null;
        using ManualResetEventSlim done = new();
        work.Add(() =>
        {
            try { action(); }
            catch (Exception error) { failure = ExceptionDispatchInfo.Capture(error); }
            done.Set();
        });
        done.Wait();
        failure?.Throw();
    }

    /// <summary>Starts with an empty scene, builds one, and runs the test in the window's thread.</summary>
    public void Play(Action test) => Do(() =>
    {
        Loop.Reset();
        Hearth.Host.Current = Host;
        test();
        Loop.Reset();
    });

    /// <summary>Turns until so many pictures are drawn, and gives the last one.</summary>
    public SKBitmap Draw(int pictures = 1)
    {
        SKBitmap? last = null;
        for (int i = 0; i < pictures; i++)
        {
            bool isDrawn = false;
            Host.Capture(file =>
            {
                last = SKBitmap.Decode(file);
                isDrawn = true;
            });
            while (!isDrawn) Host.RunOnce();
        }

        return last!;
    }

    public void Dispose()
    {
        Do(() => Host.Dispose());
        work.CompleteAdding();
        thread.Join();
        display.Dispose();
    }
}

[CollectionDefinition("Window")]
public sealed class WindowCollection : ICollectionFixture<WindowFixture>;
