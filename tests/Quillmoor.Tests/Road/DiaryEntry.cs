namespace Quillmoor.Tests.Road;

/// <param name="Day">On which it was done; the first is 1.</param>
/// <param name="Minute">All that had been played when it was done.</param>
/// <param name="Replays">Fights that were needed to grow stronger or to find something.</param>
/// <param name="EmptyBars">How often there was too little stamina to go on.</param>
public sealed record DiaryEntry(int Quest, int Day, double Minute, int Fights, int Defeats, int Replays, TimeSpan LongestWait, int EmptyBars);
