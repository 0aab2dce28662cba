namespace Quillmoor.Tests.Road;

/// <summary>What a main quest may take of a player's time. Null is no limit.</summary>
public sealed record RoadTarget(int? MostDays, double? MostMinutes, int? MostReplays, TimeSpan? LongestWait)
{
    private const int EvolutionQuest = 22, FloorsQuest = 36, DragonQuest = 43;

    public static RoadTarget For(int quest) => new(DaysFor(quest), MinutesFor(quest), ReplaysFor(quest), WaitFor(quest));

    public bool IsMetBy(DiaryEntry entry) =>
        !(entry.Day > MostDays) && !(entry.Minute > MostMinutes) && !(entry.Replays > MostReplays) && !(entry.LongestWait > LongestWait);

    private static int? DaysFor(int quest) => quest switch
    {
        <= 26 => 2,
        <= 35 => 4,
        <= DragonQuest => 7,
        _ => 21,
    };

    private static double? MinutesFor(int quest) => quest switch
    {
        <= 4 => 15,
        <= 15 => 70,
        _ => null,
    };

    private static int? ReplaysFor(int quest) => quest switch
    {
        < EvolutionQuest => 0,
        FloorsQuest => 60,
        > DragonQuest => null,
        _ => 10,
    };

    private static TimeSpan? WaitFor(int quest) => quest switch
    {
        <= 8 => TimeSpan.FromMinutes(2),
        <= 24 => TimeSpan.FromMinutes(5),
        <= 33 => TimeSpan.FromMinutes(30),
        <= DragonQuest => TimeSpan.FromHours(8),
        _ => null,
    };
}
