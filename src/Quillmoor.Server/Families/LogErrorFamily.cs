using Kestrom.Engine.Log;

namespace Quillmoor.Server.Families;

/// <summary>Errors that clients report; the number they get back is the entry's in the server's log.</summary>
internal sealed class LogErrorFamily(Realm realm) : Family(realm)
{
    /// <summary>Room for a long stack.</summary>
    private const int LongestReport = 64_000;

    [Operation("/log/errorbeforelogin", BeforeLogin = true, WhileClosed = true, LongestText = LongestReport)]
    public long ReportErrorBeforeLogin(LogContent report) => Realm.Log.Write($"client {report.LogType}: {report.Message}");

    [Operation("/log/error", WhileClosed = true, LongestText = LongestReport)]
    public long ReportError(Player player, LogContent report) =>
        Realm.Log.Write($"client {player.UserId} {report.LogType}: {report.Message}");
}
