/*
 * Carries gems used at the mercenary broker, once with broker info.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class MercenaryBrokerUpdateInfo { public int UsedGem; }

public class MercenaryBrokerUpdatePermitInfo
{
    public int UsedGem;
    public MercenaryBrokerInfo Info;
}
