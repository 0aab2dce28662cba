using Orvane.Network.API.Definitions;

namespace Orvane.Base.Common.Constant;

public partial class SharedConstants
{
    public const string BuildTargetAndroid = "Android";

    public const string BundleIdentifier_Global = "quillmoor.global";
    public const string BundleIdentifier_Japan = "quillmoor.japan";
    public const string BundleIdentifier_America = "quillmoor.america";
    public const string BundleIdentifier_ZEV = "quillmoor.zev";

    /// <summary>Of client and server. Nobody gets past the title whose <see cref="VersionInfo.ProtocolCRC"/> the server lacks.</summary>
    public static VersionInfo CreateVersionInfo() => new()
    {
        MajorVersion = 1,
        MinorVersion = 0,
        BinaryRevision = 36610,
        AssetRevision = 0,
        ProtocolCRC = 0xA8DCFA98,
    };
}
