using System.Collections.Concurrent;

namespace Quillmoor;

/// <summary>Brings what <see cref="LoggerQM"/> was told into the engine's log, and reports what is serious to the game server.</summary>
public sealed class EngineLogObserver : IDisposable
{
    private readonly ConcurrentQueue<LogContent> waiting = new();

    public EngineLogObserver() => LoggerQM.NewMessage += OnNewMessage;

    public void Dispose() => LoggerQM.NewMessage -= OnNewMessage;

    public void UpdateMainThread()
    {
        while (waiting.TryDequeue(out LogContent? entry))
        {
            Echo(entry.LogType, entry.Message ?? "");
            if (entry.LogType is LogTypes.Log or LogTypes.Warning) continue;

            // A session that is over has an error popup open, and nobody to report to.
            if (Game.IsExit || string.IsNullOrEmpty(Game.PlayerData?.AccountData.APIKey)) continue;
            Game.Network.LogError.ReportError(entry, null, DropReport);
        }
    }

    /// <summary>A report that fails is not worth another word to the player.</summary>
    internal static FailoverActions DropReport(ServerFailureType failure)
    {
        DebugPellix.LogWarning("ErrorMessageSendFailed:" + failure);
        return FailoverActions.NONE;
    }

    /// <summary>An exception that somebody has caught and noted is no reason to end the session.</summary>
    private static void Echo(LogTypes type, string message)
    {
        if (type == LogTypes.Error) DebugPellix.LogError(message);
        else if (type is LogTypes.Warning or LogTypes.Exception) DebugPellix.LogWarning(message);
        else if (type is LogTypes.Log or LogTypes.Notice) DebugPellix.Log(message);
    }

    private void OnNewMessage(LogTypes type, string message, UTCDateTime time) =>
        waiting.Enqueue(new() { LogType = type, Message = message, time = time });
}
