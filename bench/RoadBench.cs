using Quillmoor.Tests.Road;

namespace Quillmoor.Bench;

/// <summary>A simulated player goes through the main quests. Prints what each has taken, beside what it should take.</summary>
internal static class RoadBench
{
    public static void Run() => Run(seed: 1, lastQuest: 44);

    public static void Run(int seed, int lastQuest)
    {
        Console.WriteLine("  quest  day  minute  fights  lost  replays  longest wait");
        Innkeeper player = new(seed);
        try { player.PlayThrough(lastQuest); }
        finally
        {
            foreach (DiaryEntry entry in player.Diary.Entries)
            {
                Console.WriteLine(FormattableString.Invariant($"  {entry.Quest,5}{entry.Day,5}{entry.Minute,8:0}{entry.Fights,8}{entry.Defeats,6}")
                    + FormattableString.Invariant($"{entry.Replays,9}  {entry.LongestWait:g}"));
            }
        }

        player.Dispose();
    }
}
