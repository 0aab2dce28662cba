namespace Orvane.Network.API.Definitions.PlatformAccounts;

/// <summary>The result of signing in to a platform.</summary>
public class PlatformAccountInfo
{
    public string AccessToken { get; set; }
    public PlatformTypes Platform { get; set; }
    public PlatformTypes DevicePlatform { get; set; }
}
