using Kestrom.Engine.Time;

namespace Kestrom.Engine.Log;

/// <summary>One entry of the log, as it is also reported to the server.</summary>
public class LogContent
{
    public LogTypes LogType;
    public string? Message;
    public UTCDateTime time;
}
