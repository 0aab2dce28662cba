using System.Text.RegularExpressions;

namespace Quillmoor.Server.Storage;

/// <summary>
/// Mends a game that was played while the machine's clock was ahead: its saved times would hold up everything until that date.
/// What was still to come then, comes as soon after now. What had come or happened by then, has done so by now; but letters last as long as ever.
/// </summary>
internal static partial class SavedTimes
{
    /// <summary>The latest supply of stamina that any account waits for. It is never far off, so it tells when the game was last played.</summary>
    public static UTCDateTime? LatestSupply(Database database) => database.Read(
        // A damaged account is refused when it is asked for, and must not keep out the others.
        "SELECT json_extract(data, '$.stamina_next_supply_time') FROM saves WHERE part = 'account' AND json_valid(data)",
        row => UTCDateTime.TryParse(row.GetValue(0) as string, out UTCDateTime time) ? time : (UTCDateTime?)null)
        .Max();

    /// <summary>Works on the disk alone: whatever has been read from there must be read anew.</summary>
    /// <param name="then">How late it was by the clock that was ahead.</param>
    public static void BringBack(Database database, UTCDateTime then, ServerClock clock)
    {
        TimeSpan lead = then - clock.Now;
        TimeSpan leadInDays = CommonCalculator.NextDailyMissionStartTime(then) - clock.NextMidnight;
        foreach ((long owner, string part, long id, string text) in database.Read("SELECT owner, part, id, data FROM saves",
                     row => (row.GetInt64(0), row.GetString(1), row.GetInt64(2), row.GetString(3))))
        {
            string mended = Times().Replace(text, found =>
            {
                UTCDateTime time = UTCDateTime.Parse(Regex.Unescape(found.Groups["time"].Value));
                bool isOldLetter = found.Groups["letter"].Success && time <= then;
                return isOldLetter ? found.Value : $"{found.Groups["letter"]}\"{Mend(time).ToWireString()}\"";
            });
            if (mended != text)
                database.Run("UPDATE saves SET data = $1 WHERE owner = $2 AND part = $3 AND id = $4", mended, owner, part, id);
        }

        UTCDateTime Mend(UTCDateTime time)
        {
            if (time <= clock.Now || time.Year == UTCDateTime.MaxValue.Year) return time;
            // Days and weeks still end at midnight.
            return time.ToUniversalTime().TimeOfDay == TimeSpan.Zero
                ? Later(time - leadInDays, clock.NextMidnight)
                : Later(time - lead, clock.Now);
        }
    }

    private static UTCDateTime Later(UTCDateTime one, UTCDateTime other) => one > other ? one : other;

    [GeneratedRegex("""
        (?<letter>"ExpireTime":)?"(?<time>\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(?:\.\d+)?(?:Z|(?:[+-]|\\u002B)\d\d:\d\d))"
        """)]
    private static partial Regex Times();
}
