using System.Collections.Concurrent;

namespace Hearth;

public enum LogKind
{
    Info,
    Warning,
    Error,
    Exception,
}

/// <summary>The engine's log. Observers may be called from any thread.</summary>
public static class Log
{
    private static readonly ConcurrentDictionary<string, bool> Said = new();

    /// <summary>Kind, text and stack trace (empty but for exceptions).</summary>
    public static event Action<LogKind, string, string>? Written;

    public static void Info(string text) => Write(LogKind.Info, text, "");

    public static void Warning(string text) => Write(LogKind.Warning, text, "");

    public static void Error(string text) => Write(LogKind.Error, text, "");

    public static void Exception(Exception error) =>
        Write(LogKind.Exception, $"{error.GetType().Name}: {error.Message}", error.StackTrace ?? "");

    /// <summary>For what is missing and may be asked for in every frame.</summary>
    public static void Once(string text)
    {
        if (Said.TryAdd(text, true)) Warning(text);
    }

    internal static void Reset() => Said.Clear();

    private static void Write(LogKind kind, string text, string stack)
    {
        if (Written is not { } written) return;
        foreach (Action<LogKind, string, string> observer in written.GetInvocationList().Cast<Action<LogKind, string, string>>())
        {
            try { observer(kind, text, stack); }
            catch (Exception) { /* an observer that fails has nobody left to tell */ }
        }
    }
}
