using System.Globalization;
using Hearth;

namespace Quillmoor.Desktop;

/// <summary>The time of a scripted play. The data folder keeps it, so that the next script there finds no skipped day undone.</summary>
internal static class ScriptClock
{
    private const string FileName = "script-time.txt";

    public static SteppedClock Resume(string folder, DateTimeOffset start)
    {
        string? kept = LocalFile.ReadText(Path.Combine(folder, FileName));
        bool isLater = DateTimeOffset.TryParse(kept, CultureInfo.InvariantCulture, out DateTimeOffset end) && end > start;
        return new(isLater ? end : start);
    }

    public static void Keep(string folder, SteppedClock clock) =>
        LocalFile.WriteText(Path.Combine(folder, FileName), clock.Now.ToString("O", CultureInfo.InvariantCulture));
}
