/*
 * Fixes the header names for packets, sessions and failures; sender and receiver must spell them
 * alike, so a change has to reach both together.
 */
namespace Orvane.Network.API.Definitions;

public partial class SharedConstant
{
    public const string ServerHeaderName_PacketIndex = "packetindex";
    public const string ServerHeaderName_SessionIndex = "sessionindex";
    public const string ServerHeaderName_Time = "server_time";
    public const string ServerHeaderName_AccountID = "accountid";
    public const string ServerFailureIDHeaderName = "failureid";
    public const string ServerFailureTypeHeaderName = "failuretype";
}
