/*
 * Holds session, user and payment records as flat fields, linked by app id and unique user id.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class TevLogSessionInfo
{
    public string MobileAppID;
    public string GameUniqueUserID;
    public int Server;
    /// <summary>
    /// A plain DateTime, not UTCDateTime, so the type itself doesn't guarantee UTC.
    /// </summary>
    public DateTime StartSessionTime;
    public DateTime EndSessionTime;
}

public class TevLogUserInfo
{
    public string MobileAppID;
    public string GameUniqueUserID;
    public int GameUserID;
    public string Nickname;
    public string Platform;
    public string AuthType;
    public string ExtendEmail;
    public string ExtendUserID;
    public string ExtendName;
    public string ExtendGender;
    public string ExtendLocale;
    public bool UserType;
}

public class TevLogPaymentInfo
{
    public string MobileAppID;
    public string GameUniqueUserID;
    public int Server;
    public bool NewPaying;
    public string Currency;
    /// <summary>
    /// Being decimal, it holds amounts like 4.99 exactly, which a float can't.
    /// </summary>
    public decimal Price;
    public string ItemID;
    public string ItemName;
    public string Platform;
}
