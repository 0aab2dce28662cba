namespace Quillmoor;

/// <summary>The advent that runs now, by this machine's own clock.</summary>
public sealed class AdventSpecManager(ITableSource tables) : AdventCalendar(tables)
{
    public AdventStatus AdventDungeonStatus => StatusAt(TimeManager.DeviceNow);

    public int AdventGroupID => GroupAt(TimeManager.DeviceNow);

    /// <summary>Null between two advents.</summary>
    public AdventSpec? CurrentSpec => Find(AdventGroupID);

    public AdventTimeSpec? CurrentTimeSpec => LatestRun(TimeManager.DeviceNow) ?? NextRun(TimeManager.DeviceNow);

    public UTCDateTime FinishPrepareTime => CurrentTimeSpec?.AdventDungeonOpenTime ?? UTCDateTime.MinValue;

    public UTCDateTime FinishDungeonTime => CurrentTimeSpec is { } run ? EndOf(run) : UTCDateTime.MinValue;

    /// <summary>The least value while an advent runs, and after the last.</summary>
    public UTCDateTime NextPrepareTime =>
        AdventDungeonStatus == AdventStatus.Invalid && NextRun(TimeManager.DeviceNow) is { } run ? run.AdventPrepareOpenTime : UTCDateTime.MinValue;
}
