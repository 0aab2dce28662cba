/*
 * Carries an advent dungeon run between client and server. Entering names the stage and the
 * heroes, and its permit brings a PartyID; the return and rebirth requests name their run by such
 * an id. The return is answered with the totals earned.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class AdventDungeonEnterInfo
{
    public string TargetStageSpec;
    public List<long> PartyMembers;
    public bool IsUseTicket;
    public int HelpItemUniqueIndex;
}

public class AdventDungeonEnterPermitInfo
{
    public long PartyID;
    public int UsedAP;
    public int AdventPoint;
}

public class AdventDungeonReturnInfo
{
    public long PartyID;
    public List<long> PartyMembers;

    /// <summary>Without it the return is a retreat, which pays nothing.</summary>
    public bool IsCleared;
}

public class AdventDungeonReturnPermitInfo
{
    public long PartyID;
    public List<long> PartyMembers;
    public int TotalHeroExp;
    public int TotalAccountExp;
    public int TotalGold;
    public int TotalAdventPoint;
}

public class AdventDungeonRebirthInfo
{
    public long PartyID;
    public int UseGem;
}
