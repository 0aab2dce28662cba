using Hearth;
using Hearth.Desktop;
using Quillmoor.Art;
using Quillmoor.Art.Bundles;
using Quillmoor.Server;
using Quillmoor.Server.Storage;

namespace Quillmoor.Desktop;

/// <summary>Puts window, pictures, server and game together.</summary>
public static class Program
{
    private const string Name = "Quillmoor";

    public static int Main(string[] arguments)
    {
        Options options;
        try
        {
            options = Options.Read(arguments);
        }
        catch (FormatException problem)
        {
            Console.Error.WriteLine($"{problem.Message}\n\n{Options.Help}");
            return 2;
        }

        if (options.WantsHelp)
        {
            Console.WriteLine(Options.Help);
            return 0;
        }

        Log.Written += Tell;
        try
        {
            return Play(options);
        }
        catch (Exception problem) when (problem is SavedGameException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(problem.Message);
            return 1;
        }
    }

    private static int Play(Options options)
    {
        string folder = options.DataFolder
            ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), Name);
        Directory.CreateDirectory(folder);
        GameServer? server = options.Server is null ? StartServer(folder, options.Seed) : null;
        try
        {
            Uri address = options.Server ?? server!.Address;
            Launch.ServerUrl = address.ToString().TrimEnd('/');
            Launch.PatchUrl = new Uri(address, "patch/").ToString();
            ResourceManager.LoadThroughAssetBundle = true;
            (Launch.Seed, Launch.Language) = (options.Seed, options.Language);
            return DesktopHost.Run(Start, new()
            {
                Title = Name,
                DataFolder = folder,
                Language = options.LanguageCode,
                Script = options.Script,
                Screenshot = options.Screenshot,
            });
        }
        finally
        {
            server?.DisposeAsync().AsTask().Wait();
        }
    }

    private static void Start()
    {
        Artwork.Register((float)Host.Current.WindowSize.Height / InterfaceRoot.ReferenceHeight);
        Layouts.Register();
        MainScene.Build();
    }

    private static GameServer StartServer(string folder, int? seed)
    {
        string content = Path.Combine(AppContext.BaseDirectory, "content"), tables = Path.Combine(content, "tables");
        string bundles = Path.Combine(folder, "server", "bundles");
        GameBundles.Pack(bundles, tables, Path.Combine(content, "texts"));
        return Task.Run(() => GameServer.Start(new() { DataFolder = folder, TablesFolder = tables, PatchFolder = bundles, Seed = seed })).GetAwaiter().GetResult();
    }

    private static void Tell(LogKind kind, string text, string stack)
    {
        if (kind != LogKind.Info) Console.Error.WriteLine($"{kind}: {text}{(stack.Length > 0 ? "\n" + stack : "")}");
    }
}
