namespace Orvane.Network.API.Definitions;

public class SharedConstant
{
    /// <summary>The id of no hero, item or other instance.</summary>
    public const long InvalidInstanceID = 0;

    public const string ServerHeaderName_PacketIndex = "packetindex";
    public const string ServerHeaderName_SessionIndex = "sessionindex";
    public const string ServerHeaderName_Time = "server_time";
    public const string ServerHeaderName_AccessToken = "accesstoken";
    public const string ServerHeaderName_AccountID = "accountid";
    public const string ServerFailureIDHeaderName = "failureid";
    public const string ServerFailureTypeHeaderName = "failuretype";
}
