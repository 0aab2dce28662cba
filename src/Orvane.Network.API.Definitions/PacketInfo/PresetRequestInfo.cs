namespace Orvane.Network.API.Definitions.PacketInfo;

/// <summary>How far in the game a ready-made account is.</summary>
public enum AccountPreset
{
    New,
    Mid,
    Late,
}

/// <summary>Asks for a ready-made account under an identity, which then signs in as usual.</summary>
public class PresetRequestInfo
{
    public string AccessToken;
    public PlatformTypes PlatformType;
    public AccountPreset Preset;
}
