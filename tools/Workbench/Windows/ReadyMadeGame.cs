using Hearth.Desktop;
using Quillmoor.Art;
using Quillmoor.Desktop;
using Quillmoor.Server;

namespace Quillmoor.Workbench;

/// <summary>The whole game with its server, in a window and a data folder that go away together.</summary>
internal static class ReadyMadeGame
{
    private const int Seed = 1;

    /// <param name="begin">Runs when the title stands.</param>
    public static void Run(string title, Action begin)
    {
        Log.Written += (kind, text, _) => Console.WriteLine($"{kind}: {text}");
        DirectoryInfo data = Directory.CreateTempSubdirectory("workbench-");
        Launch.Seed = Seed;
        GameServer server = LocalServer.Start(data.FullName, Seed, isForScript: true).Result;
        LocalServer.Connect(server.Address);
        (int, int) size = (InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight);
        DesktopHost.Run(Start, new() { Title = title, Size = size, DataFolder = data.FullName });
        server.DisposeAsync().AsTask().Wait();
        data.Delete(recursive: true);

        void Start()
        {
            Artwork.Register();
            Layouts.Register();
            MainScene.Build();
            begin();
        }
    }

    /// <summary>Plays commands one after the other.</summary>
    /// <param name="failed">Hears which command has failed, and why.</param>
    public static IEnumerator<Wait> Play(string name, IEnumerable<string> lines, Action<string> failed)
    {
        ScriptDriver script = GameScript.Create(name, lines, clock: null);
        for (script.Step(); !script.IsDone; script.Step()) yield return Wait.Frame;
        if (script.Failure is { } failure) failed(failure);
    }
}
