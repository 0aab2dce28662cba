/*
 * Turns the command line into server options, starts the server and keeps it running until SIGINT
 * or SIGTERM. The exit code is 0 after such a stop, 1 when the saved game or a file operation
 * fails, and 2 when a needed folder is not named.
 */
using System.Globalization;
using System.Runtime.InteropServices;

namespace Quillmoor.Server;

/// <summary>The server as a process of its own.</summary>
public static class ServerProgram
{
    private const string Help = """
        --data-dir DIR     where the saved game lies (needed)
        --tables DIR       the game's tables (needed)
        --patch-dir DIR    bundles for clients to download
        --port N           port on the loopback address; a free one when left out
        --seed N           makes every draw repeatable
        --maintenance N    stays closed for so many minutes
        --developer        allows developer commands
        """;

    public static async Task<int> Main(string[] args)
    {
        // Gives the word after the name's first occurrence, or null if the name is absent or
        // stands last, so a closing "--port" counts as left out.
        string? Value(string name) => Array.IndexOf(args, name) is >= 0 and int at && at + 1 < args.Length ? args[at + 1] : null;
        // Text that is no whole number throws instead of counting as left out.
        int? Number(string name) => Value(name) is { } text ? int.Parse(text, CultureInfo.InvariantCulture) : null;

        if (Value("--data-dir") is not { } data || Value("--tables") is not { } tables)
        {
            Console.Error.WriteLine(Help);
            return 2;
        }
        try
        {
            await using GameServer server = await GameServer.Start(new()
            {
                DataFolder = data,
                TablesFolder = tables,
                PatchFolder = Value("--patch-dir"),
                Port = Number("--port") ?? 0,
                Seed = Number("--seed"),
                DeveloperCommands = args.Contains("--developer"),
                MaintenanceUntil = Number("--maintenance") is { } minutes ? DateTimeOffset.UtcNow.AddMinutes(minutes) : null,
            });
            await server.Published;
            // Printed only once Published has completed, so whoever reads the line can rely on
            // that.
            Console.WriteLine($"Listening on {server.Address}");
            TaskCompletionSource stop = new();
            using PosixSignalRegistration interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
            using PosixSignalRegistration terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
            await stop.Task;
            return 0;

            void Stop(PosixSignalContext signal)
            {
                // Without this the signal's default handling would end the process before the
                // server is disposed on the way out of the try block.
                signal.Cancel = true;
                // A second signal may arrive during the shutdown; SetResult would throw then.
                stop.TrySetResult();
            }
        }
        catch (Exception error) when (error is SavedGameException or IOException)
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
    }
}
