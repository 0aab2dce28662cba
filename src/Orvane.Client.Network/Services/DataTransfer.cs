/*
 * Issues a transfer code, looks up an account and requests the transfer itself, each as a separate
 * request that leaves local data untouched.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Moves an account to another device.</summary>
public class DataTransfer(RawClientRequestHelper client)
{
    public void IssueCode(CallbackDelegate<DataTransferIssuedCodeInfo>? callback) =>
        client.RequestWithLoading("/datatransfer/issuecode", callback);

    public void TransferData(DataTransferRequestInfo req, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/datatransfer/transfer", req, callback, failover);

    /// <summary>
    /// The reply is a string and not a bool, so the caller must interpret it rather than treat any
    /// reply as a yes.
    /// </summary>
    public void CheckAccountExists(string accountID, CallbackDelegate<string>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/datatransfer/checkaccount", accountID, callback, failover);
}
