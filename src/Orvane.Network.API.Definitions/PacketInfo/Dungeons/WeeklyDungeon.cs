/*
 * Carries weekly dungeon runs from entry to reward, tied together by PartyID. Unlike the
 * scenario's, the return permit also brings a clear count and the time of the clear, so the
 * receiver can update both without asking again.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class WeeklyDungeonEnterInfo
{
    public string TargetStageSpec;
    public List<long> PartyMembers;
    public int HelpItemUniqueIndex;
}

public class WeeklyDungeonEnterPermitInfo { public long PartyID; }

public class WeeklyDungeonReturnInfo
{
    public long PartyID;
    public List<long> PartyMembers;
}

public class WeeklyDungeonReturnPermitInfo
{
    public long PartyID;
    public int TotalHeroExp;
    public int TotalAccountExp;
    public int TotalGold;
    public List<ItemInfo> RewardItems;
    public int ClearCount;
    public UTCDateTime ClearedTime;
}

public class WeeklyDungeonRebirthInfo
{
    public long PartyID;
    public int UseGem;
}
