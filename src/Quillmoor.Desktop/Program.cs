/*
 * Starts the game and cleans up after it. Main reads the options, checks that the program's files
 * are there and turns whatever Play throws into a message and an exit code. Play prepares the data
 * folder, picks the clock, starts server and layouts in the background and then runs the window,
 * whose Start callback waits for both before it builds the first scene. A StartGuard goes through
 * all these steps: without a script it remembers the first failure for the window to show, with
 * one it lets the exception through to Main. The finally block in Play ends the server before it
 * saves the clock and deletes a temporary folder.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using Hearth;
using Hearth.Desktop;
using Kestrom.Engine.Files;
using Orvane.Client.Network.RawClients;
using Orvane.Network.API.Definitions.PlatformAccounts;
using Quillmoor.Art;
using Quillmoor.Art.Pictures;
using Quillmoor.Art.Rooms;
using Quillmoor.Server;
using Quillmoor.Server.Storage;

namespace Quillmoor.Desktop;

/// <summary>Puts window, pictures, server and game together.</summary>
public static class Program
{
    /// <summary>
    /// Also names the default data folder, so another name would leave existing saved games behind.
    /// </summary>
    private const string Name = "Quillmoor";

    /// <summary>What lies beside the program, and is needed at once.</summary>
    private static readonly string[] Libraries = ["raylib", "libSkiaSharp", "libHarfBuzzSharp", "e_sqlite3"];

    /// <summary>A first start asks before it downloads; the prompt takes a second to fade in.</summary>
    private static readonly string[] ToTheTitle = ["tap OK unless Touch", "wait Touch 60", "wait 0.9"];

    /// <summary>
    /// Returns 2 for unreadable options, 1 for a failed start or run, 0 after help, and otherwise
    /// what the window's host returns.
    /// </summary>
    public static int Main(string[] arguments)
    {
        // Whoever just starts the game may close the console and play on.
        if (arguments.Length > 0) ParentConsole.Join();
        // Taken from the raw arguments, because a report about bad options comes before there is
        // an Options object.
        ParentConsole.IsUnwatched = arguments.Contains("--script") || arguments.Contains("--screenshot");
        Options options;
        try
        {
            options = Options.Read(arguments);
        }
        catch (FormatException problem)
        {
            ParentConsole.Report($"{problem.Message}\n\n{Options.Help}");
            return 2;
        }

        if (options.WantsHelp)
        {
            Console.WriteLine(Options.Help);
            return 0;
        }

        if (!IsUnpacked())
        {
            ParentConsole.Report("Files of the game are missing. Unpack the whole folder first, then start the game in it.");
            return 1;
        }

        // The game has languages of its own, with numbers that look the same on every machine.
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        // Info is left out here; Play adds PrintInformation for it when there is a script.
        Log.Written += PrintLog;
        try
        {
            return Play(options);
        }
        catch (Exception problem)
        {
            ParentConsole.Report(StartGuard.Explain(problem));
            return 1;
        }
    }

    /// <summary>Windows starts a program in a packed folder without the rest of it, and virus scanners take single libraries away.</summary>
    private static bool IsUnpacked() => !OperatingSystem.IsWindows() || (Directory.Exists(Path.Combine(AppContext.BaseDirectory, "content", "texts"))
        && Array.TrueForAll(Libraries, name => NativeLibrary.TryLoad(name, typeof(Program).Assembly, null, out _)));

    private static int Play(Options options)
    {
        // DoNotVerify gives the path even when the folder doesn't exist yet; without it the result
        // would be an empty string.
        string folder = options.DataFolder ?? Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), Name);
        // A screenshot counts as a script here, so its failures are thrown too. Developer commands
        // and request times below need a real --script.
        StartGuard guard = new(folder, isForScript: options is not { Script: null, Screenshot: null });
        // After a failure without a script this is false and the guard has refused: no server
        // starts, and the window only shows the reason.
        bool hasFolder = guard.Try(() => PrepareFolder(folder, isOurs: options.DataFolder is null));
        // Resume takes the later of two times: if the folder keeps one two days past --date, the
        // clock starts at the kept one. A server elsewhere has its own time, so there is no
        // stepped clock for it.
        SteppedClock? clock = options is { Server: null } and ({ Script: not null } or { Date: not null })
            ? ScriptClock.Resume(folder, options.Date ?? DateTimeOffset.UtcNow)
            : null;
        ScriptDriver? script = ScriptFor(options, clock);
        // Must be set before the server starts, since LocalServer.Start hands this clock to it.
        TimeManager.Device = clock ?? TimeProvider.System;
        RequestTimes? requests = options.Script is null ? null : new();
        if (options.Script is not null) Log.Written += PrintInformation;

        // A window asks for a folder, also one that only says that there can't be any.
        string? shelter = hasFolder || Directory.Exists(folder) ? null : Directory.CreateTempSubdirectory(Name).FullName;

        // Set by Connect when the server is elsewhere, and held until the finally block.
        IDisposable? reserved = null;

        // Server and layouts wake while the window opens.
        Task layouts = Task.Run(Layouts.Register);
        Task<GameServer>? server = options.Server is null && hasFolder
            ? Task.Run(() => LocalServer.Start(
                folder, options.Seed, isForScript: options.Script is not null, requests is null ? null : requests.Add, options.Port))
            : null;
        try
        {
            DesktopOptions window = new()
            {
                Title = Name,
                Icon = ProgramIcon.Paint,
                DataFolder = shelter ?? folder,
                Language = options.LanguageCode,
                Script = script,
            };
            int end = DesktopHost.Run(Start, window);
            // Waits for the patch to be published and rethrows its failure, so that Main reports
            // it and returns 1. After a refusal the player has already seen a reason.
            if (!guard.HasRefused) Published()?.GetAwaiter().GetResult();
            return guard.HasRefused ? 1 : end;
        }
        finally
        {
            // Without a window the end comes while the server still opens its files.
            if (server is not null) Task.WaitAny(server);
            // Result is read only after success. A failed server's exception has already come out
            // through Connect, and throwing here would hide it.
            if (server is { IsCompletedSuccessfully: true }) server.Result.DisposeAsync().AsTask().Wait();
            reserved?.Dispose();
            // Whoever was refused has no business in this folder.
            if (clock is not null && server is not { IsFaulted: true }) ScriptClock.Keep(folder, clock);
            if (shelter is not null) Directory.Delete(shelter, recursive: true);
            // Comes after the server has been disposed, so that the last requests are counted too.
            if (requests is not null) Console.WriteLine($"server: {requests}");
        }

        // The layouts must be registered and the Launch values set before MainScene.Build. Connect
        // comes last of the preparations because it may wait for the server, or fail.
        void Start()
        {
            if (clock is not null) Loop.FrameBegins += clock.Step;
            Loop.FrameBegins += StopWithoutPatch;
            layouts.GetAwaiter().GetResult();
            LevelArt.IsRich = Host.Current.HasGraphicsCard;
            // The scale of the artwork: 1 when the window is as high as the reference, 2 when it
            // is twice as high.
            Artwork.Register((float)Host.Current.WindowSize.Height / InterfaceRoot.ReferenceHeight);
            Launch.Port = options.Port;
            Launch.Seed = options.Seed;
            Launch.Language = options.Language;
            FirebaseInit.DeepLinkURL = options.Invite ?? "";
            // Also false when PrepareFolder has failed earlier, without running Connect at all.
            if (!guard.Try(Connect))
            {
                guard.ShowReason();
                return;
            }

            MainScene.Build();
            // Result doesn't block, as Connect has already waited for the server. Nothing waits
            // for this connection or looks at its failure.
            if (server is not null) _ = Task.Run(() => WebClient.Connect(server.Result.Address));
        }

        void Connect()
        {
            if (options.Server is { } elsewhere)
            {
                LocalServer.Connect(elsewhere);
                reserved = GameServer.Reserve(folder);
            }
            else
            {
                // There is a server here: it is missing only after --server or a failed folder,
                // and after the latter the guard never runs Connect. GetResult throws the server's
                // own exception instead of an AggregateException, so StartGuard can tell its kind.
                LocalServer.Connect(server!.GetAwaiter().GetResult(), folder);
            }

            if (server is not null && options.Port > 0) Console.WriteLine($"Other games on this machine join with --server {server.Result.Address}");
        }

        // Null while the server is still starting, when it has failed and when it is elsewhere.
        Task? Published() => server is { IsCompletedSuccessfully: true } ? server.Result.Published : null;

        // Runs in every frame and acts once publishing the patch has failed. With a script it
        // quits, and the wait after DesktopHost.Run then throws the failure. Without one the guard
        // records it and the scene changes to the reason; from then on HasRefused ends the check
        // early.
        void StopWithoutPatch()
        {
            if (guard.HasRefused || Published() is not { IsFaulted: true } unpublished) return;
            if (script is not null) Host.Current.Quit();
            else if (!guard.Try(() => unpublished.GetAwaiter().GetResult())) Scene.Change(guard.ShowReason);
        }
    }

    /// <param name="isOurs">A folder that the player has chosen may hold other things as well.</param>
    private static void PrepareFolder(string folder, bool isOurs)
    {
        try
        {
            if (isOurs) PrivateFiles.OwnFolder(folder);
            else PrivateFiles.CreateFolder(folder);
            // Creating a folder that exists proves nothing about writing to it, so a file with a
            // random name is made and deletes itself on closing.
            File.Create(Path.Combine(folder, Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose).Dispose();
        }
        catch (Exception problem) when (problem is UnauthorizedAccessException || (problem is IOException error && !DiskSpace.IsMissing(error)))
        {
            // A full disk isn't caught here, so that StartGuard can name it as such instead of
            // blaming permissions.
            throw new SavedGameException(
                StartProblem.Forbidden, $"The game can't keep its files in {folder}. Choose another folder with --data-dir.", problem);
        }
    }

    /// <summary>
    /// Gives null when a person plays. With --screenshot alone the lines are those of ToTheTitle
    /// and then the shot; with --script as well, the shot follows the script's own lines.
    /// </summary>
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
