/*
 * Offers trades until NextUpdateTime and swaps a list of heroes for honor points and gems, with a
 * tutorial variant that also names a hero.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class MercenaryBrokerInfo
{
    public List<int> TradeIds;
    public UTCDateTime NextUpdateTime;
}

public class MercenaryTradeRequestInfo
{
    public int TradeId;
    public bool IsTutorial;
    public string TutoHeroName;
    public List<long> HeroListToTrade;
}

public class MercenaryTradeResultInfo
{
    public int HonorPoint;
    public int Gem;
}
