using Orvane.Network.API.Definitions.PacketInfo;
using Quillmoor.Art.Bundles;
using Quillmoor.Server;

namespace Quillmoor.Desktop;

/// <summary>The game server inside the program, on the game's own clock.</summary>
public static class LocalServer
{
    /// <param name="isForScript">Only then are developer commands taken.</param>
    /// <param name="answered">Hears how long each request has taken.</param>
    public static Task<GameServer> Start(string folder, int? seed, bool isForScript, Action<TimeSpan>? answered = null, int port = 0)
    {
        string content = Path.Combine(AppContext.BaseDirectory, "content"), tables = Path.Combine(content, "tables");
        return GameServer.Start(new()
        {
            DataFolder = folder,
            Port = port,
            TablesFolder = tables,
            PatchFolder = Path.Combine(folder, "server", "bundles"),
            PackPatch = bundles => GameBundles.Pack(bundles, tables, Path.Combine(content, "texts")),
            Clock = TimeManager.Device,
            Seed = seed,
            FirstTutorial = TutorialNames.IntroTutorial,
            DeveloperCommands = isForScript,
            Answered = answered,
        });
    }

    /// <summary>The game will play and patch here.</summary>
    public static void Connect(GameServer server, string folder)
    {
        Connect(server.Address);
        Launch.SaveFolder = folder;
        Launch.DamagedFile = server.DamagedFile;
        Launch.BackupTime = server.BackupTime;
        Launch.ForgetRescue = server.ForgetRescue;
        Launch.TryKey = server.TryKey;
        Launch.SetOwnAccount = server.SetOwnAccount;
    }

    /// <summary>The game will play and patch there.</summary>
    public static void Connect(Uri address)
    {
        Launch.ServerUrl = address.ToString().TrimEnd('/');
        Launch.PatchUrl = Launch.ServerUrl + "/patch/";
        ResourceManager.LoadThroughAssetBundle = true;
    }
}
