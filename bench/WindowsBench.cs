using Hearth;
using Hearth.Desktop;
using Quillmoor.Art;
using Quillmoor.Art.Bundles;
using Quillmoor.Tests;

namespace Quillmoor.Bench;

/// <summary>From the push of each window to the return of its creation function, with real texts and fonts.</summary>
public static class WindowsBench
{
    private const double Budget = 8;

    private sealed class HostWithFonts : HeadlessHost
    {
        public override IText Text { get; } = new SkiaText();
    }

    public static void Run()
    {
        using (PlayedGame game = new())
        {
            game.StartOn("device");
            Host.Current = new HostWithFonts { DataFolder = Host.Current.DataFolder, Scheduler = Host.Current.Scheduler };
            PlayedGame.EnterAs("new");
            foreach ((string name, Action open) in WindowSamples.All) Time(name, open);
        }

        MeasureLists();
    }

    private static void Time(string name, Action open)
    {
        open();
        CloseAfterAMoment();

        // One opening is too short to bear the collection of what loading and drawing have left.
        GC.Collect();
        Measure.Once($"second opening of {name}", open, Budget);
        CloseAfterAMoment();
    }

    /// <summary>The lists get their pictures as the game does: each is painted when it is first seen.</summary>
    private static void MeasureLists()
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory("quillmoor-bench-");
        Loop.Reset();
        Host.Current = new HostWithFonts { DataFolder = folder.FullName };
        Artwork.Register();
        Layouts.Register();
        WindowSamples.BuildStage();
        Func<string, Bundle?> builtIn = AssetResourceLoader.BuiltIn;
        AssetResourceLoader.BuiltIn = GameBundles.All(Path.Combine(Program.ContentRoot, "tables")).ToDictionary(one => one.Name).GetValueOrDefault;
        HeroListBench.Run();
        BagBench.Run();
        AssetResourceLoader.BuiltIn = builtIn;
        Loop.Reset();
        folder.Delete(recursive: true);
    }

    private static void CloseAfterAMoment()
    {
        for (int i = 0; i < 20; i++) Loop.Step();
        Loop.Draw();
        WindowSamples.Clear();
        Loop.Step();
    }
}
