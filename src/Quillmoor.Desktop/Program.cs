using System.Globalization;
using Hearth;
using Hearth.Desktop;
using Kestrom.Engine.Files;
using Orvane.Client.Network.RawClients;
using Quillmoor.Art;
using Quillmoor.Art.Rooms;
using Quillmoor.Server;
using Quillmoor.Server.Storage;

namespace Quillmoor.Desktop;

/// <summary>Puts window, pictures, server and game together.</summary>
public static class Program
{
    private const string Name = "Quillmoor";

    private const string DiskIsFull = "The disk is full. Make some room on it, or choose another folder with --data-dir.";

    /// <summary>A first start asks before it downloads; the prompt takes a second to fade in.</summary>
    private static readonly string[] ToTheTitle = ["tap OK unless Touch", "wait Touch 60", "wait 0.9"];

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

        // The game has languages of its own, with numbers that look the same on every machine.
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Log.Written += PrintLog;
        try
        {
            return Play(options);
        }
        catch (Exception problem)
            when (problem is SavedGameException or FormatException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(problem is IOException error && DiskSpace.IsMissing(error) ? DiskIsFull : problem.Message);
            return 1;
        }
    }

    private static int Play(Options options)
    {
        string folder = options.DataFolder ?? Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), Name);
        PrepareFolder(folder, isOurs: options.DataFolder is null);
        SteppedClock? clock = options is { Server: null } and ({ Script: not null } or { Date: not null })
            ? ScriptClock.Resume(folder, options.Date ?? DateTimeOffset.UtcNow)
            : null;
        ScriptDriver? script = ScriptFor(options, clock);
        TimeManager.Device = clock ?? TimeProvider.System;
        RequestTimes? requests = options.Script is null ? null : new();
        if (options.Script is not null) Log.Written += PrintInformation;

        // Server and layouts wake while the window opens.
        Task layouts = Task.Run(Layouts.Register);
        Task<GameServer>? server = options.Server is null
            ? Task.Run(() => LocalServer.Start(folder, options.Seed, isForScript: options.Script is not null, requests is null ? null : requests.Add))
            : null;
        try
        {
            int end = DesktopHost.Run(Start, new() { Title = Name, DataFolder = folder, Language = options.LanguageCode, Script = script });
            if (server is { IsCompletedSuccessfully: true, Result.Published: { IsFaulted: true } unpublished }) unpublished.GetAwaiter().GetResult();
            return end;
        }
        finally
        {
            // Without a window the end comes while the server still opens its files.
            if (server is not null) Task.WaitAny(server);
            if (server is { IsCompletedSuccessfully: true }) server.Result.DisposeAsync().AsTask().Wait();
            // Whoever was refused has no business in this folder.
            if (clock is not null && server is not { IsFaulted: true }) ScriptClock.Keep(folder, clock);
            if (requests is not null) Console.WriteLine($"server: {requests}");
        }

        void Start()
        {
            if (clock is not null) Loop.FrameBegins += clock.Step;
            Loop.FrameBegins += QuitWithoutPatch;
            layouts.GetAwaiter().GetResult();
            LevelArt.IsRich = Host.Current.HasGraphicsCard;
            Artwork.Register((float)Host.Current.WindowSize.Height / InterfaceRoot.ReferenceHeight);
            if (options.Server is { } elsewhere) LocalServer.Connect(elsewhere);
            else LocalServer.Connect(server!.GetAwaiter().GetResult(), folder);
            Launch.Seed = options.Seed;
            Launch.Language = options.Language;
            FirebaseInit.DeepLinkURL = options.Invite ?? "";
            MainScene.Build();
            if (server is not null) _ = Task.Run(() => WebClient.Connect(server.Result.Address));
        }

        void QuitWithoutPatch()
        {
            if (server is { IsCompletedSuccessfully: true, Result.Published.IsFaulted: true }) Host.Current.Quit();
        }
    }

    /// <param name="isOurs">A folder that the player has chosen may hold other things as well.</param>
    private static void PrepareFolder(string folder, bool isOurs)
    {
        try
        {
            if (isOurs) PrivateFiles.OwnFolder(folder);
            else PrivateFiles.CreateFolder(folder);
            File.Create(Path.Combine(folder, Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose).Dispose();
        }
        catch (Exception problem) when (problem is UnauthorizedAccessException || (problem is IOException error && !DiskSpace.IsMissing(error)))
        {
            throw new IOException($"The game can't keep its files in {folder}. Choose another folder with --data-dir.", problem);
        }
    }

    private static ScriptDriver? ScriptFor(Options options, SteppedClock? clock)
    {
        if (options is { Script: null, Screenshot: null }) return null;
        IEnumerable<string> lines = options.Script is { } file ? File.ReadLines(file) : ToTheTitle;
        if (options.Screenshot is { } picture) lines = lines.Append($"shot {picture}");
        return GameScript.Create(Path.GetFileName(options.Script ?? "screenshot"), lines, clock);
    }

    /// <summary>Only a developer cares.</summary>
    private static void PrintInformation(LogKind kind, string text, string stack)
    {
        if (kind == LogKind.Info) Console.WriteLine($"{kind}: {text}");
    }

    private static void PrintLog(LogKind kind, string text, string stack)
    {
        if (kind != LogKind.Info) Console.Error.WriteLine($"{kind}: {text}{(stack.Length > 0 ? "\n" + stack : "")}");
    }
}
