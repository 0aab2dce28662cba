namespace Quillmoor.Tests.Road;

/// <summary>Counts what the current main quest takes.</summary>
internal sealed class Diary
{
    private double minutes;
    private int fights, defeats, replays;
    private TimeSpan longestWait;

    public void Play(TimeSpan time) => minutes += time.TotalMinutes;

    public void Wait(TimeSpan time) => longestWait = time > longestWait ? time : longestWait;

    public void Replay() => replays++;

    public void Fight(bool isWon)
    {
        fights++;
        if (!isWon) defeats++;
    }

    /// <summary>The quest is done, and the next one begins.</summary>
    public DiaryEntry Close(int quest, int day)
    {
        DiaryEntry entry = new(quest, day, minutes, fights, defeats, replays, longestWait);
        (fights, defeats, replays, longestWait) = (0, 0, 0, TimeSpan.Zero);
        return entry;
    }
}
