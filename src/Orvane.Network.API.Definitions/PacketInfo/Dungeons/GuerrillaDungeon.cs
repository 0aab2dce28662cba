/*
 * Holds the messages of a guerrilla dungeon run as plain data without logic. Entering names a
 * stage and the heroes, the permit gives a PartyID, and the return and rebirth messages carry a
 * PartyID to say which run they mean.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class GuerrillaDungeonEnterInfo
{
    public string TargetStageSpec;
    public List<long> PartyMembers;
    public int HelpItemUniqueIndex;
}

public class GuerrillaDungeonEnterPermitInfo { public long PartyID; }

public class GuerrillaDungeonReturnInfo
{
    public long PartyID;
    public List<long> PartyMembers;
}

public class GuerrillaDungeonReturnPermitInfo
{
    public long PartyID;
    public List<long> PartyMembers;
    public int TotalGold;
    public int ClearCountLimit;
}

public class GuerrillaDungeonRebirthInfo
{
    public long PartyID;
    public int UseGem;
}

public class GuerrillaDungeonOpenInfo
{
    public string StageSpecName;
    public int StackCount;
}

public class GuerrillaDungeonAddInfo
{
    public string TargetStageSpec;
    public UTCDateTime OpenTime;
}
