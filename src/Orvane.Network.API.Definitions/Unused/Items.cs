/*
 * Carries a synthesis target and its materials as instance ids.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class ItemSynthesisRequestInfo
{
    public long TargetID { get; set; }
    public long[] MaterialItemIDList { get; set; }
}
