/*
 * Publishes the desktop program for Windows and plays it under Wine. The `game` field holds the
 * home folder, the environment and the program to start; the constructor fills in the environment
 * first, and the test then publishes into the home folder and points `Program` there. The steps of
 * the test lean on each other: the second play goes on from what the killed one left.
 */
using System.Diagnostics;
using static Playthrough.InstalledGame;

namespace Playthrough;

/// <summary>What players on Windows get, under Wine, which locks files as Windows does.</summary>
public sealed class WindowsBuildTests : IDisposable
{
    private readonly InstalledGame game = new();

    public WindowsBuildTests()
    {
        game.Allowed.AddRange(["ALSA lib", "AUDIO: Failed"]);
        game.Environment["TMPDIR"] = game.Home;
        game.Environment["WINEPREFIX"] = Path.Combine(game.Home, "wine");
        game.Environment["WINEDEBUG"] = "-all";
        // Installers ask, gamepads crash when they are let go, and the debugger keeps what has crashed.
        game.Environment["WINEDLLOVERRIDES"] = "appwiz.cpl,hid,winedbg.exe=";
        // .NET would crash: Wine maps memory differently.
        game.Environment["DOTNET_EnableWriteXorExecute"] = "0";
    }

    public void Dispose()
    {
        // WINEPREFIX tells `wineserver` which server to end, so it needs the game's environment.
        // It has to be gone before the game is disposed of, while the prefix still lies in the
        // game's home.
        ProcessStartInfo end = new("wineserver", ["--kill"]);
        foreach ((string name, string value) in game.Environment) end.Environment[name] = value;
        using (Process server = Process.Start(end)!) server.WaitForExit();
        game.Dispose();
    }

    [WineFact]
    public void TheInnOpensAgainAfterAKillInAFightAndAProgramWithoutItsFolderSaysSo()
    {
        string folder = Path.Combine(game.Home, "game"), sign = Path.Combine(game.DataFolder, "fight.json");
        Publish(folder);
        game.Program = ["wine", Path.Combine(folder, "Quillmoor.Desktop.exe")];

        game.PlayUntilKilled([.. Script("windows-fight"), $"dump {sign}", "wait 60"], Path.GetFileName(sign));
        // A log that is not empty shows that the kill left SQLite changes outside the main
        // database file, so the next play has to recover them.
        Assert.NotEqual(0, new FileInfo(Path.Combine(game.DataFolder, "server", "game.db-wal")).Length);
        game.Play(Script("windows-again"));

        File.Delete(Path.Combine(folder, "libSkiaSharp.dll"));
        Assert.Contains("Unpack the whole folder", game.Run().Complaints);
    }

    /// <summary>As the README says.</summary>
    private static void Publish(string folder)
    {
        string[] arguments =
            ["publish", "src/Quillmoor.Desktop", "-c", "Release", "-r", "win-x64", "--self-contained", "-o", folder, "--disable-build-servers"];
        ProcessStartInfo start = new("dotnet", arguments) { WorkingDirectory = Path.GetFullPath("../..", Pictures), RedirectStandardOutput = true };
        using Process publisher = Process.Start(start)!;
        // Read before waiting: a publisher that fills the pipe would stand still, and
        // `WaitForExit` would not return.
        string output = publisher.StandardOutput.ReadToEnd();
        publisher.WaitForExit();
        Assert.True(publisher.ExitCode == 0, output);
    }
}
