/*
 * Describes the levels of the inn, their reinforcement and the maintenance gold they yield. A
 * reinforcement starts by LevelType and target level, but boosting and completing it name the
 * level's instance id.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class LevelInfo
{
    public long InstanceID;
    public string SpecName;
    public int floor;
    public int Level;
    /// <summary>Bits of the level's status.</summary>
    public int RawStatusFlag;
}

public class FloorReinforceStatusInfo
{
    public int SpecIndex;
    public UTCDateTime BeginTime { get; set; }
    public UTCDateTime EndTime { get; set; }
    public long LevelID { get; set; }
    public List<long> HeroIdList { get; set; }
    public int UsedGold { get; set; }
    /// <summary>
    /// Sent beside the two times, so the actual span, EndTime minus BeginTime, can be compared with
    /// the seconds of the spec.
    /// </summary>
    public int TotalSecondsInSpec { get; set; }
}

public class InnCustomizeReinforceStartRequestInfo
{
    public LevelType LevelType;
    public int TargetLevel;
    public List<long> Heroes;
}

public class InnCustomizeReinforceBoostRequestInfo { public long LevelInstanceID; }

public class InnCustomizeReinforceCompleteRequestInfo
{
    public long LevelInstanceID;
    public int UseGem;
}

public class EarnMaintenanceExpenseRequestInfo { public long TargetLevelId; }

public class EarnedMaintenanceExpenseInfo
{
    public int EarnedGoldAmount;
    /// <summary>
    /// An absolute time, so the receiver can store it without adding an interval to its own clock.
    /// </summary>
    public UTCDateTime NewGainTime;
}
