/*
 * Holds the data exchanged around an account: signing in, creating one, linking a platform, moving
 * an account by an issued code, and announcing maintenance. The types are bare carriers, so a
 * member that nobody sets keeps the default of its type. Login and creation use properties while
 * the others use public fields, so a serializer has to be set up to cover both kinds.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class LoginRequestInfo
{
    public string AccessToken { get; set; }
    public PlatformTypes LoginPlatformType { get; set; }
    /// <summary>
    /// Kept apart from LoginPlatformType, so a player can sign in with another platform than that
    /// of the device.
    /// </summary>
    public PlatformTypes DevicePlatformType { get; set; }
    public BuildType BuildType { get; set; }
    public string FCMToken { get; set; }
    public LanguageType LanguageType { get; set; }
    public string AdjustTrackerID { get; set; }
}

/// <summary>The session. <see cref="apikey"/> signs every later exchange.</summary>
public class AuthLoginToClient
{
    public string AccountID;
    public int SessionIndex;
    /// <summary>Null leaves the present key in place.</summary>
    public string apikey;
    public UTCDateTime apikey_timestamp;
}

public class CreateAccountRequestInfo
{
    public string UserName { get; set; }
    public string AccessToken { get; set; }
    public PlatformTypes DevicePlatformType { get; set; }
    public PlatformTypes PlatformType { get; set; }
    public LanguageType LanguageType { get; set; }
    public BuildType BuildType { get; set; }
    public string FCMToken { get; set; }
    public string AdjustTrackerID { get; set; }
}

public class AccountLinkRequestInfo
{
    public string AccessToken;
    public PlatformTypes PlatformType;
}

public class DataTransferIssuedCodeInfo
{
    public string Code;
    public UTCDateTime ExpiryDate;
}

public class DataTransferRequestInfo
{
    public string UserName;
    public string Code;
    public PlatformTypes PlatformType;
    public string AccessToken;
}

public class MaintenanceStatusInfo
{
    public UTCDateTime EndTime;
    public string Message;
}
