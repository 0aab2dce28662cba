/*
 * Carries a season's result; dividing Rank by Total as longs drops the fraction.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class InfiniteSeasonRewardInfo
{
    public string SeasonID { get; set; }
    public long Rank { get; set; }
    public long Total { get; set; }
    public int GemReward { get; set; }
}
