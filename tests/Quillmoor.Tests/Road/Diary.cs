namespace Quillmoor.Tests.Road;

/// <summary>Counts what the current main quest takes, and what the whole road has brought.</summary>
public sealed class Diary
{
    private readonly Dictionary<int, int> gemsByDay = [];
    private double replayMinutes, replayBars;
    private int fights, defeats, replays, emptyBars;
    private TimeSpan longestWait;

    /// <summary>How long a full bar of stamina lasts when it is spent on replays.</summary>
    public double MinutesABar => replayMinutes / replayBars;

    /// <summary>On an average day after this one.</summary>
    public double GemsADayAfter(int day) => gemsByDay.Where(entry => entry.Key > day).Select(entry => entry.Value).DefaultIfEmpty().Average();

    internal TimeSpan Played { get; private set; }

    internal void Play(TimeSpan time) => Played += time;

    internal void Wait(TimeSpan time) => longestWait = time > longestWait ? time : longestWait;

    internal void RunOutOfStamina() => emptyBars++;

    internal void Earn(int day, int gems) => gemsByDay[day] = gemsByDay.GetValueOrDefault(day) + gems;

    /// <param name="time">With all that came before and after the fight.</param>
    /// <param name="bar">What it has cost, as a part of a full bar of stamina.</param>
    internal void Replay(TimeSpan time, double bar)
    {
        replays++;
        replayMinutes += time.TotalMinutes;
        replayBars += bar;
    }

    internal void Fight(bool isWon)
    {
        fights++;
        if (!isWon) defeats++;
    }

    /// <summary>The quest is done, and the next one begins.</summary>
    internal DiaryEntry Close(int quest, int day)
    {
        DiaryEntry entry = new(quest, day, Played.TotalMinutes, fights, defeats, replays, longestWait, emptyBars);
        fights = 0;
        defeats = 0;
        replays = 0;
        longestWait = TimeSpan.Zero;
        emptyBars = 0;
        return entry;
    }
}
