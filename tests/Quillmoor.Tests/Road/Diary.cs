namespace Quillmoor.Tests.Road;

/// <summary>What each main quest has taken.</summary>
public sealed class Diary
{
    private readonly OrderedDictionary<int, DiaryEntry> entries = [];

    public IReadOnlyCollection<DiaryEntry> Entries => entries.Values;

    private DiaryEntry Today => entries.GetAt(entries.Count - 1).Value;

    internal void Open(int quest)
    {
        if (!entries.ContainsKey(quest)) entries[quest] = new() { Quest = quest, Minute = entries.Count == 0 ? 0 : Today.Minute };
    }

    internal void Close(int day) => Today.Day = day;

    internal void Play(TimeSpan time) => Today.Minute += time.TotalMinutes;

    internal void Wait(TimeSpan time) => Today.LongestWait = time > Today.LongestWait ? time : Today.LongestWait;

    internal void Fight(bool isWon)
    {
        Today.Fights++;
        if (!isWon) Today.Defeats++;
    }

    internal void Replay() => Today.Replays++;
}
