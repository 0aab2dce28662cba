/*
 * Subscribes to LoggerQM.NewMessage on creation, writes each message it gets to the console, and
 * unsubscribes on Dispose.
 */
using System.Globalization;
using Kestrom.Engine.Time;

namespace Kestrom.Engine.Log;

/// <summary>Prints the log on the console until disposed.</summary>
public sealed class ConsoleWriteLogObserver : IDisposable
{
    public ConsoleWriteLogObserver()
    {
        Console.WriteLine("Write Log Observer Enabled!");
        LoggerQM.NewMessage += OnNewMessage;
    }

    public void OnNewMessage(LogTypes type, string message, UTCDateTime time) =>
        Console.WriteLine($"[{time.ToString("HH:mm:ss", CultureInfo.InvariantCulture)}]<{type}>:{message}");

    public void Dispose() => LoggerQM.NewMessage -= OnNewMessage;
}
