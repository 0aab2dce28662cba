/*
 * Carries a pub request's instance id, once with its progress.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class UpdatePubEmergencyRequestInfo
{
    public long InstanceID;
    public int CurrentProgress;
}

public class PubCommissionInfo { public long InstanceID; }
