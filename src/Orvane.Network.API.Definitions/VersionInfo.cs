/*
 * Holds the build's numbers and formats them as text.
 */
namespace Orvane.Network.API.Definitions;

/// <summary>The client's build, sent with every request.</summary>
public class VersionInfo
{
    public int AssetRevision { get; set; }
    public int BinaryRevision { get; set; }
    public long ProtocolCRC { get; set; }
    public int MajorVersion { get; set; }
    public int MinorVersion { get; set; }

    /// <summary>
    /// Binary precedes asset: 1, 2, binary 30, asset 400 and CRC 77 give "v1.2.30.400.77" under
    /// every culture.
    /// </summary>
    public override string ToString() =>
        FormattableString.Invariant($"v{MajorVersion}.{MinorVersion}.{BinaryRevision}.{AssetRevision}.{ProtocolCRC}");
}
