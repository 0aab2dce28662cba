/*
 * Lists, acts on, locks, deletes and sends mail through the helper, keeping no mailbox copy.
 * Reading and locking use plain Request, the rest RequestWithLoading.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Mail, and the goods that come with it.</summary>
public class MailBox(RawClientRequestHelper client)
{
    public void GetAll(CallbackDelegate<List<MailInfoViewOnly>>? callback, FailoverDelegate? failover = null) =>
        client.Request("/mailbox/getall", callback, failover);

    /// <summary>
    /// Results come back as an array, so check each entry rather than treating the callback as
    /// success for the whole batch.
    /// </summary>
    public void RunAction(long[] mailIDList, CallbackDelegate<MailActionResult[]>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/mailbox/runaction", mailIDList, callback, failover);

    public void Delete(long[] mailIDList, CallbackDelegate? callback) =>
        client.RequestWithLoading("/mailbox/delete", mailIDList, callback);

    public void SendTextMail(TextMailSendRequestInfo request, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/mailbox/sendtextmail", request, callback, failover);

    /// <summary>
    /// Sends no wanted state; take the resulting one from the returned mail.
    /// </summary>
    public void ChangeLockStatus(long mailID, CallbackDelegate<MailInfoViewOnly>? callback, FailoverDelegate? failover = null) =>
        client.Request("/mailbox/changelockstatus", mailID, callback, failover);
}
