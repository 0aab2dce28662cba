/*
 * Checks the static logger and the observer that writes to the console. Entries pass from LoggerQM
 * through its NewMessage event into a blocking queue, where the test waits for them. Starting and
 * ending the logger decides when entries are delivered.
 */
using System.Collections.Concurrent;
using Kestrom.Engine.Log;
using Kestrom.Engine.Time;

namespace Kestrom.Engine.Tests.Log;

public class LoggerQMTests
{
    [Fact]
    public void Entries_reach_observers_in_order_though_another_observer_fails()
    {
        BlockingCollection<string> heard = [];
        void Fail(LogTypes type, string message, UTCDateTime time) => throw new InvalidOperationException("This observer always fails.");
        void Hear(LogTypes type, string message, UTCDateTime time) => heard.Add($"{type} {message}");
        void Expect(string entry)
        {
            string? next;
            // Skips entries that are not the expected one, since the logger is shared, and waits
            // up to ten seconds for each.
            do Assert.True(heard.TryTake(out next, TimeSpan.FromSeconds(10)), $"Never heard: {entry}");
            while (next != entry);
        }

        LoggerQM.NewMessage += Fail;
        LoggerQM.NewMessage += Hear;
        try
        {
            // Logged before the logger exists, so it has to be kept and delivered once the logger
            // starts.
            LoggerQM.Warning("{0} of {1:0.0}", "early", 1.5);
            LoggerQM.CreateSingletonLogger();
            LoggerQM.CreateSingletonLogger();
            Expect("Warning early of 1.5");
            Expect("Notice 로거가 초기화되었습니다.");
            Expect("Notice 로거가 이미 초기화되었습니다.");

            LoggerQM.EndLogger();
            LoggerQM.EndLogger();
            // After the end entries are kept again, the notice of the end included, and come in
            // order after the next start. Without arguments the text is not formatted, so {0}
            // stays as it is.
            LoggerQM.ReportSuspicious("late {0}");
            Assert.Empty(heard);

            LoggerQM.CreateSingletonLogger();
            Expect("Notice 로거가 종료되었습니다.");
            Expect("Suspicious late {0}");
        }
        finally
        {
            // The event is static; observers left on it would hear the entries of later tests.
            LoggerQM.EndLogger();
            LoggerQM.NewMessage -= Fail;
            LoggerQM.NewMessage -= Hear;
        }
    }

    [Fact]
    public void Console_shows_time_level_and_message()
    {
        StringWriter console = new();
        TextWriter before = Console.Out;
        Console.SetOut(console);
        try
        {
            using ConsoleWriteLogObserver observer = new();
            observer.OnNewMessage(LogTypes.Error, "No table", new UTCDateTime(2017, 5, 1, 9, 5, 7));
        }
        finally
        {
            Console.SetOut(before);
        }
        Assert.EndsWith("[09:05:07]<Error>:No table" + Environment.NewLine, console.ToString());
    }
}
