namespace Orvane.Base.Common.Constant;

public partial class SharedConstants
{
    /// <summary>So many workers may begin a job however little mastery they have.</summary>
    public const int FullWorkParty = MaxHeroCountInLaborParty;

    /// <summary>As many as stand in the bedroom.</summary>
    public const int BedCount = 5;

    /// <summary>What one boost takes off a job.</summary>
    public static readonly TimeSpan BoostGain = TimeSpan.FromSeconds(WorkReductionTime);
}
