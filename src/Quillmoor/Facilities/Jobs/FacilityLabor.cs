namespace Quillmoor;

/// <summary>A job in the restaurant, the alchemy room or the smithy. One that is only proposed has no id yet.</summary>
public abstract class FacilityLabor
{
    public long InstanceID { get; init; }

    public List<HeroData> Workers { get; init; } = [];

    public UTCDateTime StartTime { get; init; }

    public UTCDateTime FinishTime { get; set; }

    /// <summary>At least 1, also when the job is done; the server says what is really charged.</summary>
    public int ImmediateEndRequireGemCost => Math.Max(1, JobProcedure.GetGemCost(WorkType, FinishTime, PricedSeconds));

    protected abstract WorkType WorkType { get; }

    /// <summary>The length in the table, not the job's own.</summary>
    protected abstract int PricedSeconds { get; }
}
