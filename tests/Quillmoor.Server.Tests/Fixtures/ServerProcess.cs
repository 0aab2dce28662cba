/*
 * Runs the server as a separate process, so that a test can end it without an orderly stop. Start
 * returns once the server has printed its address.
 */
using System.Diagnostics;

namespace Quillmoor.Server.Tests;

/// <summary>The server in a process that can be killed.</summary>
internal sealed class ServerProcess : IDisposable
{
    private readonly Process process;

    private ServerProcess(Process process, Uri address) => (this.process, Address) = (process, address);

    public Uri Address { get; }

    public static async Task<ServerProcess> Start(string folder)
    {
        // Starts the very assembly that holds this class, with the developer commands switched on.
        string[] arguments = [typeof(ServerProcess).Assembly.Location, "--data-dir", folder, "--tables", ContentFolder.Tables, "--developer"];
        ProcessStartInfo start = new("dotnet", arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        Process process = Process.Start(start)!;
        string? line = await process.StandardOutput.ReadLineAsync();
        // "Listening on X" splits into an empty part and X. Anything else, or no line at all,
        // throws with the error output.
        if (line?.Split("Listening on ") is [_, string address]) return new(process, new Uri(address));
        throw new InvalidOperationException(await process.StandardError.ReadToEndAsync());
    }

    public void Kill()
    {
        process.Kill();
        // Waits until the process is gone, so that a successor can take over its folder.
        process.WaitForExit();
    }

    public void Dispose()
    {
        if (!process.HasExited) Kill();
        process.Dispose();
    }
}
