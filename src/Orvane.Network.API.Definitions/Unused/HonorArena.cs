/*
 * Carries ranker queries by season; an unset SeasonGrade means Grade1, not Invalid.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class HonorArenaRankerListRequestInfo { public HeroGrade SeasonGrade; }

public class HonorArenaRankerPartyRequestInfo
{
    public int seasonIndex;
    public HeroGrade SeasonGrade;
}
