/*
 * Starts a local server and a headless host on a temporary folder, builds the main scene, and
 * turns frames by hand until the chat test has its echoes or the frames run out. The exit code is
 * 0 when the expected number came back, otherwise 1.
 */
using Quillmoor.Art;
using Quillmoor.Desktop;
using Quillmoor.Server;

namespace Quillmoor.Workbench;

/// <summary>Runs <see cref="ChatAPITest"/> in the main scene, without a window, and prints what comes back.</summary>
public static class ChatEcho
{
    private const int Echoes = 2, MillisecondsPerFrame = 16, MostFrames = 600;

    public static int Run(string[] arguments)
    {
        DirectoryInfo data = Directory.CreateTempSubdirectory("workbench-");
        GameServer server = LocalServer.Start(data.FullName, seed: null, isForScript: false).Result;
        LocalServer.Connect(server.Address);
        Host.Current = new HeadlessHost { DataFolder = data.FullName };
        Artwork.Register();
        Layouts.Register();
        MainScene.Build();

        List<string?> echoes = [];
        ChatAPITest test = new() { Echoed = echoes.Add };
        // Only a single argument counts: "own" picks the launch address, and another loses its
        // trailing slashes. Otherwise the test keeps its own address.
        if (arguments is [string address]) test.ServerUrl = address == "own" ? Launch.ServerUrl : address.TrimEnd('/');
        _ = new SceneObject("Chat test") { test };
        // Waits at least 600 × 16 ms, about 9.6 seconds, before it gives up.
        for (int frame = 0; frame < MostFrames && echoes.Count < Echoes; frame++)
        {
            Loop.Step();
            Loop.SkipPicture();
            Thread.Sleep(MillisecondsPerFrame);
        }

        Console.WriteLine($"{test.ServerUrl}: {echoes.Count} of {Echoes} echoes: {string.Join(", ", echoes)}");
        Loop.Reset();
        server.DisposeAsync().AsTask().Wait();
        data.Delete(recursive: true);
        return echoes.Count == Echoes ? 0 : 1;
    }
}
