using System.Net.Sockets;
using Kestrom.Engine.Files;
using Orvane.Network.API.Definitions.PlatformAccounts;
using Quillmoor.Server.Storage;

namespace Quillmoor.Desktop;

/// <summary>
/// Catches what keeps the game from starting. The console gets a line at once. People read the reason in the window, until they close that: whoever
/// starts the game by its icon never sees a console. A script just ends.
/// </summary>
/// <param name="folder">Where the game keeps its files.</param>
internal sealed class StartGuard(string folder, bool isForScript)
{
    private const string DiskIsFull = "The disk is full. Make some room on it, or choose another folder with --data-dir.";

    private StartProblem problem;

    public bool HasRefused { get; private set; }

    /// <summary>False when the player has to be told why this step has failed.</summary>
    public bool Try(Action step)
    {
        if (HasRefused) return false;
        try
        {
            step();
            return true;
        }
        catch (Exception reason) when (!isForScript)
        {
            Console.Error.WriteLine(Explain(reason));
            problem = KindOf(reason);
            HasRefused = true;
            return false;
        }
    }

    /// <summary>In place of the title.</summary>
    public void ShowReason()
    {
        Launch.SaveFolder = folder;
        MainScene.BuildAround(() => RefusedStart.Build(problem));
    }

    public static string Explain(Exception reason) => reason switch
    {
        IOException error when DiskSpace.IsMissing(error) => DiskIsFull,
        SavedGameException or FormatException or InvalidOperationException or IOException or UnauthorizedAccessException => reason.Message,
        _ => reason.ToString(),
    };

    private static StartProblem KindOf(Exception reason) => reason switch
    {
        SavedGameException refusal => refusal.Problem,
        IOException error when DiskSpace.IsMissing(error) => StartProblem.DiskFull,
        UnauthorizedAccessException => StartProblem.Forbidden,
        _ when reason.GetBaseException() is SocketException => StartProblem.PortTaken,
        _ => StartProblem.Unknown,
    };
}
