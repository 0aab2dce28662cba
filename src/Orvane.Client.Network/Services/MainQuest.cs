/*
 * Drives main quests through start, progress, and then completion, cancellation or failure, and
 * separately reads and changes dialog status. Each call is one request, and the caller keeps the
 * current quest and dialog data. The dialog calls all return a MainQuestDialogStatusInfo, so one
 * handler can serve them.
 */
namespace Orvane.Client.Network.Services;

/// <summary>The main story's quests, and which of their scenes have been shown.</summary>
public class MainQuest(RawClientRequestHelper client)
{
    public void StartMainQuest(StartMainQuestInfo request, CallbackDelegate<StartMainQuestResultInfo>? callback) =>
        client.RequestWithLoading("/mainquest/start", request, callback);

    public void CompleteMainQuest(ClearMainQuestInfo requestInfo, CallbackDelegate<ClearMainQuestResultInfo>? callback) =>
        client.RequestWithLoading("/mainquest/complete", requestInfo, callback);

    /// <summary>
    /// Shares request and result types with CompleteMainQuest; only the path separates cancelling
    /// from completing, so mixing them up would still compile.
    /// </summary>
    public void CancelMainQuest(ClearMainQuestInfo requestInfo, CallbackDelegate<ClearMainQuestResultInfo>? callback) =>
        client.RequestWithLoading("/mainquest/cancel", requestInfo, callback);

    /// <summary>
    /// Sends one bare long through plain Request, and its callback returns no updated count.
    /// </summary>
    public void UpdateMainQuestProgress(long requestInfo, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.Request("/mainquest/updatecount", requestInfo, callback, failover);

    /// <summary>
    /// Takes the same request type as completion, but its callback has no result object to read.
    /// </summary>
    public void FailMainQuest(ClearMainQuestInfo requestInfo, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/mainquest/fail", requestInfo, callback, failover);

    public void GetDialogStatus(CallbackDelegate<MainQuestDialogStatusInfo>? callback) =>
        client.RequestWithLoading("/mainquest/getdialogstatus", callback);

    public void UpdateDialogStatus(MainQuestDialogStatusInfo requestInfo, CallbackDelegate<MainQuestDialogStatusInfo>? callback) =>
        client.RequestWithLoading("/mainquest/updatedialogstatus", requestInfo, callback);

    public void ClearDialogStatus(CallbackDelegate<MainQuestDialogStatusInfo>? callback) =>
        client.RequestWithLoading("/mainquest/cleardialogstatus", callback);
}
