/*
 * Answers the calendar's questions for the present moment. Each property reads the clock anew, so
 * two reads around a change of phase can differ.
 */
namespace Quillmoor;

/// <summary>The advent that runs now.</summary>
public sealed class AdventSpecManager(ITableSource tables) : AdventCalendar(tables)
{
    public AdventStatus AdventDungeonStatus => StatusAt(TimeManager.Now);

    public int AdventGroupID => GroupAt(TimeManager.Now);

    /// <summary>Null between two advents.</summary>
    public AdventSpec? CurrentSpec => Find(AdventGroupID);

    /// <summary>
    /// Null when there is neither a latest nor a next run; the two times below then give
    /// `MinValue`.
    /// </summary>
    public AdventTimeSpec? CurrentTimeSpec => LatestRun(TimeManager.Now) ?? NextRun(TimeManager.Now);

    public UTCDateTime FinishPrepareTime => CurrentTimeSpec?.AdventDungeonOpenTime ?? UTCDateTime.MinValue;

    public UTCDateTime FinishDungeonTime => CurrentTimeSpec is { } run ? EndOf(run) : UTCDateTime.MinValue;
}
