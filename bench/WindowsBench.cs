using Hearth.Desktop;
using Quillmoor.Art;
using Quillmoor.Art.Bundles;
using Quillmoor.Server.Players;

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
        DirectoryInfo folder = Directory.CreateTempSubdirectory("quillmoor-bench-");
        Loop.Reset();
        Host.Current = new HostWithFonts { DataFolder = folder.FullName };
        Artwork.Register();
        Layouts.Register();
        WindowSamples.BuildStage();
        AccountInfo account = new() { name = "Marigold", level = 1 };
        Player.FillEmptyMembers(account);
        Game.PlayerData.AccountData.InitAccountData(account);
        foreach ((string name, Action open) in WindowSamples.All)
        {
            open();
            CloseAfterAMoment();

            // One opening is too short to bear the collection of what loading and drawing have left.
            GC.Collect();
            Measure.Once($"second opening of {name}", open, Budget);
            CloseAfterAMoment();
        }

        // The lists get their pictures as the game does: each is painted when it is first seen.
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
