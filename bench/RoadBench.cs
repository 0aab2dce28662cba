/*
 * Reads the options of a playthrough, lets an Innkeeper play up to the last quest wanted, and
 * prints a row as each quest is done. The rows come from an event raised during PlayThrough, so
 * the handler is attached before it. The diary's averages and the server's complaints are read
 * after it, when the play is over.
 */
using Quillmoor.Tests.Road;
using static System.FormattableString;

namespace Quillmoor.Bench;

/// <summary>A simulated player goes through the main quests. Prints what each has taken, and where that is more than it should be.</summary>
internal static class RoadBench
{
    public const string Usage = "road [--quest LAST] [--seed SEED] [--answers yes|no]";

    private const int FirstWeek = 7;

    public static void Run() => Run(seed: 1, int.MaxValue, answers: true);

    /// <summary>False for options that it does not know.</summary>
    public static bool Run(string[] options)
    {
        int seed = 1, quest = int.MaxValue;
        bool answers = true;
        // Options come in pairs of name and value. "--seed 3 --quest" gives the pairs "--seed 3"
        // and a lone "--quest", which fits no case, so the method gives false before anything is
        // played. Of a repeated option the last value counts.
        foreach (string[] option in options.Chunk(2))
        {
            switch (option)
            {
                case ["--quest", string last]: quest = int.Parse(last, CultureInfo.InvariantCulture); break;
                case ["--seed", string number]: seed = int.Parse(number, CultureInfo.InvariantCulture); break;
                case ["--answers", "yes" or "no"]: answers = option[1] == "yes"; break;
                default: return false;
            }
        }

        Run(seed, quest, answers);
        return true;
    }

    private static void Run(int seed, int lastQuest, bool answers)
    {
        using Innkeeper player = new(seed, answers);
        Console.WriteLine("  quest  day (most)  minute (most)  fights  lost  replays (most)  longest wait (most)  out of stamina");
        player.QuestDone += entry => Console.WriteLine(Row(entry, RoadTarget.For(entry.Quest)));
        player.PlayThrough(lastQuest);
        // A play that ends early has neither.
        double minutes = player.Diary.MinutesABar, gems = player.Diary.GemsADayAfter(FirstWeek);
        // The 20 here and the 60-120 below are printed for the reader to compare; no code checks
        // them.
        if (minutes > 0) Console.WriteLine(Invariant($"  a full bar of stamina lasts {minutes:0} minutes of replays (20)"));
        if (gems > 0) Console.WriteLine(Invariant($"  gems earned a day after day {FirstWeek}: {gems:0} (60-120)"));
        foreach (string complaint in player.ServerComplaints) Console.WriteLine("  the server says: " + complaint);
    }

    /// <summary>
    /// Puts each figure beside its limit in brackets. The word at the end comes from the target's
    /// own check, not from the rounded figures shown.
    /// </summary>
    private static string Row(DiaryEntry entry, RoadTarget target) =>
        Invariant($"  {entry.Quest,5}{entry.Day,5} {Limit(target.MostDays),-6}{entry.Minute,8:0} {Limit(target.MostMinutes),-6}")
        + Invariant($"{entry.Fights,7}{entry.Defeats,6}{entry.Replays,9} {Limit(target.MostReplays),-6}")
        + Invariant($"{entry.LongestWait.TotalMinutes,10:0.0} min {Limit(target.LongestWait?.TotalMinutes),-8}{entry.EmptyBars,14}")
        + (target.IsMetBy(entry) ? "" : "  MISSED");

    /// <summary>
    /// No limit gives an empty text, which the fixed widths in Row pad so that the columns stay in
    /// line.
    /// </summary>
    private static string Limit(double? most) => most is null ? "" : Invariant($"({most:0})");
}
