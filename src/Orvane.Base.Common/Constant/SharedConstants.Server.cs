namespace Orvane.Base.Common.Constant;

public partial class SharedConstants
{
    public const string ServerHeaderName_PacketIndex = "packetindex";
    public const string ServerHeaderName_SessionIndex = "sessionindex";
    public const string ServerHeaderName_Time = "server_time";
    public const string ServerHeaderName_AccessToken = "accesstoken";
    public const string ServerHeaderName_AccountID = "accountid";
    public const string ServerFailureIDHeaderName = "failureid";
    public const string ServerFailureTypeHeaderName = "failuretype";

    public const string BuildTargetAndroid = "Android";
    public const string BuildTargetiOS = "iOS";
    public const string BuildTargetNone = "None";

    public const string BundleIdentifier_Global = "quillmoor.global";
    public const string BundleIdentifier_Japan = "quillmoor.japan";
    public const string BundleIdentifier_America = "quillmoor.america";
    public const string BundleIdentifier_ZEV = "quillmoor.zev";
}
