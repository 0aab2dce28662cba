namespace Orvane.Base.Common.Spec;

/// <summary>The advents and their runs. A run is some days of preparation and, straight after, some days of dungeons.</summary>
public class AdventCalendar : SpecTable<AdventSpec>
{
    public const int NoGroup = -1;

    private readonly List<AdventTimeSpec> timeSpecList = [];

    /// <summary>A run of an advent that does not exist is left out.</summary>
    public AdventCalendar(ITableSource tables) : base(tables, SharedConstants.SpecName_AdventSpec)
    {
        foreach (AdventTimeSpec run in new SpecLoader<AdventTimeSpec>(tables, SharedConstants.SpecName_AdventTimeSpec).GetAllSpecList())
        {
            if (Find(run.AdventIndex) is not { } advent) continue;
            run.AdventPrepareOpenTime = UTCDateTime.Parse(run.AdventOpenDate);
            run.AdventDungeonOpenTime = run.AdventPrepareOpenTime.AddHours(advent.PreparatoryTime);
            timeSpecList.Add(run);
        }
    }

    public AdventSpec? Find(int groupID) => SpecList.Find(advent => advent.UniqueID == groupID);

    /// <summary>The last moment of a run still belongs to it.</summary>
    public AdventStatus StatusAt(UTCDateTime now) => timeSpecList.Find(run => run.AdventPrepareOpenTime <= now && now <= EndOf(run)) switch
    {
        null => AdventStatus.Invalid,
        var run => now < run.AdventDungeonOpenTime ? AdventStatus.Prepare : AdventStatus.Dungeon,
    };

    public int GroupAt(UTCDateTime now) => StatusAt(now) == AdventStatus.Invalid ? NoGroup : LatestRun(now)!.AdventIndex;

    /// <summary>It may be over; null before the first.</summary>
    public AdventTimeSpec? LatestRun(UTCDateTime now) => timeSpecList.FindLast(run => run.AdventPrepareOpenTime <= now);

    public AdventTimeSpec? NextRun(UTCDateTime now) => timeSpecList.Find(run => run.AdventPrepareOpenTime > now);

    /// <summary>The first moment with another status. Null after the last run.</summary>
    public UTCDateTime? NextChange(UTCDateTime now) => StatusAt(now) switch
    {
        AdventStatus.Prepare => LatestRun(now)!.AdventDungeonOpenTime,
        AdventStatus.Dungeon => EndOf(LatestRun(now)!).AddTicks(1),
        _ => NextRun(now)?.AdventPrepareOpenTime,
    };

    public UTCDateTime EndOf(AdventTimeSpec run) => run.AdventDungeonOpenTime.AddHours(Find(run.AdventIndex)!.AdventTime);
}
