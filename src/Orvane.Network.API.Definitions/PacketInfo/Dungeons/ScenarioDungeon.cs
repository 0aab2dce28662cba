/*
 * Covers a scenario stage in two ways: played, through the enter, rebirth and return messages that
 * share a PartyID, or settled by tickets, where no party is named. Both ways report a found
 * guerrilla dungeon by its string.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class ScenarioDungeonEnterInfo
{
    public string TargetStageSpec;
    public List<long> PartyMembers;
    public bool IsInTutorial;
    public int HelpItemUniqueIndex;
}

public class ScenarioDungeonEnterPermitInfo
{
    public long PartyID;
    public int UsedAP;
}

public class ScenarioDungeonReturnInfo
{
    public long PartyID;
    public List<long> PartyMembers;
}

public class ScenarioDungeonReturnPermitInfo
{
    public long PartyID;
    public List<long> PartyMembers;
    public int TotalHeroExp;
    public int TotalAccountExp;
    public int TotalGold;
    public List<ItemInfo> RewardItems;
    public string GuerrillaDungeonFound;
}

public class ScenarioDungeonRebirthInfo
{
    public long PartyID;
    public int UseGem;
}

public class ScenarioDungeonUseTicketInfo
{
    public string TargetStageSpec;
    public int TicketCount;
}

/// <summary>Experience and gold are those of one ticket.</summary>
public class ScenarioDungeonUseTicketPermitInfo
{
    public int TicketCount;
    /// <summary>
    /// Multiply by TicketCount for the whole gain: 3 tickets at 50 experience give 150.
    /// </summary>
    public int AccountExp;
    public int GoldReward;
    /// <summary>
    /// Nested, unlike the flat RewardItems of a played run, so a reader has to walk both levels.
    /// </summary>
    public List<List<ItemInfo>> ItemRewards;
    public string GuerrillaDungeonFound;
    public int GuerrillaDungeonFoundCount;
}
