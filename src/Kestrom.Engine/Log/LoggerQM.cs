/*
 * Writers on any thread put entries into a static queue, and one worker thread takes them out in
 * order and calls the observers. The logQueue lock guards the queue and threadMustExit, while
 * criticalSection guards instance; where both are needed, criticalSection is taken first. The
 * queue outlives each logger, so what one leaves behind goes to the next that
 * CreateSingletonLogger starts.
 */
using System.Globalization;
using Kestrom.Engine.Time;

namespace Kestrom.Engine.Log;

public delegate void LogMessageDeleagate(LogTypes logType, string message, UTCDateTime time);

/// <summary>
/// The log of everything below the game. Any thread may write; observers hear of each entry on a thread of the logger's own.
/// Entries wait while no logger runs.
/// </summary>
public class LoggerQM
{
    private static readonly Lock criticalSection = new();
    private static readonly Queue<LogContent> logQueue = new();
    private static LoggerQM? instance;

    private readonly Thread workerThread;
    private bool threadMustExit;

    /// <summary>
    /// An entry taken out while nobody is subscribed is gone, so subscribe before creating the
    /// logger.
    /// </summary>
    public static event LogMessageDeleagate? NewMessage;

    private LoggerQM()
    {
        workerThread = new Thread(Work) { IsBackground = true, Name = nameof(LoggerQM) };
        workerThread.Start();
    }

    public static void CreateSingletonLogger()
    {
        lock (criticalSection)
        {
            if (instance is not null)
            {
                Notice("로거가 이미 초기화되었습니다.");
                return;
            }
            instance = new LoggerQM();
            Notice("로거가 초기화되었습니다.");
        }
    }

    public static void EndLogger()
    {
        lock (criticalSection)
        {
            if (instance is null) return;
            lock (logQueue)
            {
                // Set under the queue's lock, so that the worker can't miss the pulse between its
                // check and its wait.
                instance.threadMustExit = true;
                Monitor.Pulse(logQueue);
            }
            // Waits for an observer that is still busy, but ten seconds at most.
            instance.workerThread.Join(10000);
            instance = null;
            // No worker takes this one any more; it waits for the next logger.
            Notice("로거가 종료되었습니다.");
        }
    }

    public static void Log(string message) => AddLog(LogTypes.Log, message);
    public static void Notice(string message) => AddLog(LogTypes.Notice, message);
    public static void Warning(string message) => AddLog(LogTypes.Warning, message);
    public static void Exception(string message) => AddLog(LogTypes.Exception, message);
    public static void Error(string message) => AddLog(LogTypes.Error, message);
    public static void ReportSuspicious(string message) => AddLog(LogTypes.Suspicious, message);

    /// <summary>
    /// A call with the message alone picks the overload above, where braces are plain text. Here
    /// they are placeholders, and a malformed one throws at the caller.
    /// </summary>
    public static void Log(string message, params object?[] parameters) => Log(Format(message, parameters));
    public static void Notice(string message, params object?[] parameters) => Notice(Format(message, parameters));
    public static void Warning(string message, params object?[] parameters) => Warning(Format(message, parameters));
    public static void Exception(string message, params object?[] parameters) => Exception(Format(message, parameters));
    public static void Error(string message, params object?[] parameters) => Error(Format(message, parameters));
    public static void ReportSuspicious(string message, params object?[] parameters) => ReportSuspicious(Format(message, parameters));

    public static void AddLog(LogTypes logType, string message)
    {
        // The time is that of writing, however late observers hear of it.
        LogContent entry = new() { LogType = logType, Message = message, time = UTCDateTime.Now };
        lock (logQueue)
        {
            logQueue.Enqueue(entry);
            Monitor.Pulse(logQueue);
        }
    }

    private static string Format(string message, object?[] parameters) => string.Format(CultureInfo.InvariantCulture, message, parameters);

    private void Work()
    {
        while (true)
        {
            LogContent? entry;
            lock (logQueue)
            {
                while (!threadMustExit && logQueue.Count == 0) Monitor.Wait(logQueue);
                // Checked before the queue is, so ending doesn't drain it: with five entries
                // waiting, all five stay.
                if (threadMustExit) return;
                entry = logQueue.Dequeue();
            }
            // Outside the lock, so that a slow observer holds up no writer.
            NotifyObservers(entry);
        }
    }

    // An observer that fails must end neither the program nor what the others hear.
    private static void NotifyObservers(LogContent entry)
    {
        foreach (LogMessageDeleagate observer in Delegate.EnumerateInvocationList(NewMessage))
        {
            try
            {
                observer(entry.LogType, entry.Message!, entry.time);
            }
            catch (Exception e)
            {
                Console.Error.WriteLine(e);
            }
        }
    }
}
