/*
 * Gives tests on Linux a display: where DISPLAY is unset or empty, it starts Xvfb, waits for the
 * number that Xvfb picks and puts it in DISPLAY. In other cases it starts nothing, and Dispose has
 * nothing to do. Windows must be closed before Dispose, which kills the server.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Hearth.Desktop.Tests;

/// <summary>The machine's display, or a virtual one if it has none.</summary>
internal sealed partial class Display : IDisposable
{
    private readonly Process? server;

    public Display()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 }) return;
        server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", "1280x1400x24", "-nolisten", "tcp"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        // Errors are read and dropped, since a full pipe would make Xvfb wait.
        server.ErrorDataReceived += (_, _) => { };
        server.BeginErrorReadLine();
        // Blocks until Xvfb is ready and writes its number; null means that its output closed
        // first.
        string? number = server.StandardOutput.ReadLine();
        Name = ":" + (number ?? throw new InvalidOperationException("Xvfb does not start."));
        // Programs that we start get what .NET has set; the window library asks the C library.
        Environment.SetEnvironmentVariable("DISPLAY", Name);
        if (SetVariable("DISPLAY", Name, 1) != 0) throw new InvalidOperationException("DISPLAY can't be set.");
    }

    /// <summary>
    /// Initializers run before the constructor's body, so a display that was already set is kept.
    /// </summary>
    public string? Name { get; } = Environment.GetEnvironmentVariable("DISPLAY");

    public void Dispose()
    {
        if (server is null) return;
        Environment.SetEnvironmentVariable("DISPLAY", null);
        server.Kill();
        server.WaitForExit();
        server.Dispose();
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int replace);
}
