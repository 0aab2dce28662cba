/*
 * Sets the limits for a main quest by its number and judges a diary entry against them. For builds
 * one record from the switch tables below, and IsMetBy holds the entry against it; RoadTests does
 * both whenever a quest is done.
 */
namespace Quillmoor.Tests.Road;

/// <summary>What a main quest may take of a player's time. Null is no limit.</summary>
/// <param name="LeastDays">The story should not be over too soon.</param>
public sealed record RoadTarget(int LeastDays, int? MostDays, double? MostMinutes, int? MostReplays, TimeSpan? LongestWait)
{
    private const int EvolutionQuest = 22, FloorsQuest = 36, DragonQuest = 43;

    public static RoadTarget For(int quest) =>
        new(quest == DragonQuest ? 5 : 1, DaysFor(quest), MinutesFor(quest), ReplaysFor(quest), WaitFor(quest));

    /// <summary>
    /// A comparison with null is false, so each upper limit is a negated greater-than and a null
    /// limit lets everything pass. A limit itself still passes: quest 15 may end at minute 70.
    /// Before quest 36, EmptyBars must be 0.
    /// </summary>
    public bool IsMetBy(DiaryEntry entry) =>
        entry.Day >= LeastDays && !(entry.Day > MostDays) && !(entry.Replays > MostReplays)
        && !(entry.Minute > MostMinutes) && !(entry.LongestWait > LongestWait)
        && (entry.Quest >= FloorsQuest || entry.EmptyBars == 0);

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
