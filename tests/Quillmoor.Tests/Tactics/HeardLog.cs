using System.Collections.Concurrent;

namespace Quillmoor.Tests.TacticsTests;

/// <summary>Listens to the engine's log and to the game's.</summary>
internal sealed class HeardLog : IDisposable
{
    private readonly ConcurrentQueue<string> lines = new();

    public HeardLog()
    {
        LogQueue.Drain();
        Log.Written += OnEngineLog;
        LoggerQM.NewMessage += OnGameLog;
    }

    /// <summary>The errors since the last call, each once: a running game passes its own on to the engine.</summary>
    public List<string> Take()
    {
        LogQueue.Drain();
        List<string> taken = [.. lines.Distinct()];
        lines.Clear();
        return taken;
    }

    public void Dispose()
    {
        Log.Written -= OnEngineLog;
        LoggerQM.NewMessage -= OnGameLog;
    }

    private void OnEngineLog(LogKind kind, string text, string stack)
    {
        if (kind is LogKind.Error or LogKind.Exception) lines.Enqueue(kind == LogKind.Error ? text : text + stack);
    }

    private void OnGameLog(LogTypes type, string text, UTCDateTime time)
    {
        if (type is LogTypes.Error or LogTypes.Exception) lines.Enqueue(text.TrimEnd());
    }
}
