/*
 * Turns account actions into requests on fixed server routes through the shared request helper.
 * The methods return nothing, so a result reaches the caller only through the callback. Calls that
 * go through RequestWithLoading show the loading indicator, while lighter ones such as the name
 * check or the language change use Request and leave the screen free. Creating an account and the
 * developer reset also write to the raw client, whose packet counter is shared with the other
 * services that use it.
 */
namespace Orvane.Client.Network.Services;

/// <summary>The player's account: its name, language, mascot and identities, and what others may see of it.</summary>
public class Account(RawClientRequestHelper client, RawClient rawClient)
{
    public void Create(CreateAccountRequestInfo request, CallbackDelegate? callback, FailoverDelegate? failover = null)
    {
        // The counter has to be back at zero before the request is handed over; set afterwards,
        // the request could still be built with the old count.
        rawClient.PacketIndex = 0;
        client.RequestWithLoading("/account/create", request, callback, failover);
    }

    /// <summary>
    /// Goes without the loading indicator, so the player can keep typing while the answer is on its
    /// way.
    /// </summary>
    public void IsExistUserName(string userName, CallbackDelegate<bool>? callback, FailoverDelegate? failover = null) =>
        client.Request("/account/isexistusername", userName, callback, failover);

    public void ChangeUserName(string userName, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/account/changeusername", userName, callback, failover);

    /// <summary>
    /// Same as passing a null failover to the overload below, which has no default for it.
    /// </summary>
    public void Retrieve(CallbackDelegate<AccountInfo>? callback) => Retrieve(callback, null);

    public void Retrieve(CallbackDelegate<AccountInfo>? callback, FailoverDelegate? failover) =>
        client.RequestWithLoading("/account/retrieve", callback, failover);

    public void GetAccountLevel(long userID, CallbackDelegate<int>? callback) =>
        client.Request("/account/getaccountlevel", userID, callback);

    /// <summary>
    /// Wraps token and platform in the same LoginRequestInfo that Auth.Login sends, so the caller
    /// needs a platform access token at hand.
    /// </summary>
    public void Reset(string accessToken, PlatformTypes platform, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/account/resetaccount",
            new LoginRequestInfo { AccessToken = accessToken, LoginPlatformType = platform }, callback, failover);

    public void ResetForDev(string accessToken, PlatformTypes platform, CallbackDelegate? callback, FailoverDelegate? failover = null)
    {
        // As in Create, the shared counter is cleared first, so that this request already starts
        // from zero.
        rawClient.PacketIndex = 0;
        client.RequestWithLoading("/account/resetaccount_for_dev",
            new LoginRequestInfo { AccessToken = accessToken, LoginPlatformType = platform }, callback, failover);
    }

    public void SetAccountMascot(int setId, HeroGrade grade, CallbackDelegate? callback) =>
        client.RequestWithLoading("/account/setaccountmascot", new AccountMascotInfo { SetID = setId, Grade = grade }, callback);

    public void EnquiryAccount(long targetUserID, CallbackDelegate<AccountEnquiryResult>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/account/enquiryaccountbyid", targetUserID, callback, failover);

    /// <summary>
    /// The argument's type picks the route: EnquiryAccount(42) asks by ID, EnquiryAccount("42")
    /// looks for a player named 42.
    /// </summary>
    public void EnquiryAccount(string targetUserName, CallbackDelegate<AccountEnquiryResult>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/account/enquiryaccountbyname", targetUserName, callback, failover);

    public void TakeDailyReceiptProduct(
        int productIndex, CallbackDelegate<DailyReceiptProductServiceInfo>? callback, FailoverDelegate? failover = null) =>
        client.Request(
            "/account/takedailyreceiptproduct", new TakeDailyReceiptProductRequestInfo { ProductIndex = productIndex }, callback, failover);

    public void ChangeLanguage(LanguageType language, CallbackDelegate? callback) =>
        client.Request("/account/updatelanguage", language, callback);

    /// <summary>
    /// Needs a name of its own because an account ID is a string too, and the string overload of
    /// EnquiryAccount would take it for a user name. The reply is a bare string, not an
    /// AccountEnquiryResult.
    /// </summary>
    public void EnquiryAccountByAccountID(string accountID, CallbackDelegate<string>? callback) =>
        client.RequestWithLoading("/account/enquiryaccountbyaccountid", accountID, callback);

    public void LinkAccount(AccountLinkRequestInfo requestInfo, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/account/linkaccount", requestInfo, callback, failover);

    public void SetMidnightPushNotification(bool status, CallbackDelegate? callback) =>
        client.Request("/account/updatemidnightpush", status, callback);
}
