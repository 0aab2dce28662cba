/*
 * Carries an event dungeon run: the permit to enter brings a PartyID, by which return and rebirth
 * name the run.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class EventDungeonEnterInfo
{
    public string TargetStageSpec;
    public List<long> PartyMembers;
    public int HelpItemUniqueIndex;
}

public class EventDungeonEnterPermitInfo { public long PartyID; }

/// <summary>
/// Has no IsCleared, unlike AdventDungeonReturnInfo.
/// </summary>
public class EventDungeonReturnInfo
{
    public long PartyID;
    public List<long> PartyMembers;
}

public class EventDungeonReturnPermitInfo
{
    public long PartyID;
    public int TotalHeroExp;
    public int TotalAccountExp;
    public int TotalGold;
    /// <summary>
    /// Null unless it is set, so check it before looping.
    /// </summary>
    public List<ItemInfo> RewardItems;
    public int ClearCount;
    public UTCDateTime ClearedTime;
}

public class EventDungeonRebirthInfo
{
    public long PartyID;
    public int UseGem;
}
