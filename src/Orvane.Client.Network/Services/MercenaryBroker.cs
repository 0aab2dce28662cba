/*
 * Gathers the trade's arguments into one request and sends it through the helper.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Trades with the mercenary broker.</summary>
public class MercenaryBroker(RawClientRequestHelper client)
{
    /// <summary>
    /// Tutorial fields go out with every trade, so ordinary trades must pass false and still supply
    /// a value for tutoHeroName.
    /// </summary>
    public void Trade(int tradeId, List<long> heroListToTrade, bool isTutorial, string tutoHeroName,
        CallbackDelegate<MercenaryTradeResultInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/mercenarybroker/trade",
            new MercenaryTradeRequestInfo
            {
                TradeId = tradeId,
                HeroListToTrade = heroListToTrade,
                IsTutorial = isTutorial,
                TutoHeroName = tutoHeroName,
            },
            callback, failover);
}
