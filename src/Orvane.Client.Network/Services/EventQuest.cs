/*
 * Moves event quests through start, progress and their end, and keeps the server's record of shown
 * dialogs up to date. Quest and dialog calls are separate groups that share only the request
 * helper. Progress is the one request sent without the loading indicator; the class itself stores
 * nothing.
 */
namespace Orvane.Client.Network.Services;

/// <summary>The quests of limited events, and which of their scenes have been shown.</summary>
public class EventQuest(RawClientRequestHelper client)
{
    public void StartEventQuest(
        StartEventQuestInfo request, CallbackDelegate<StartEventQuestResultInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/eventquest/start", request, callback, failover);

    public void CompleteEventQuest(
        ClearEventQuestInfo requestInfo, CallbackDelegate<ClearEventQuestResultInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/eventquest/complete", requestInfo, callback, failover);

    /// <summary>
    /// Completing, cancelling and failing all send a ClearEventQuestInfo, so the route alone
    /// decides how the quest ends.
    /// </summary>
    public void CancelEventQuest(ClearEventQuestInfo requestInfo, CallbackDelegate<ClearEventQuestResultInfo>? callback) =>
        client.RequestWithLoading("/eventquest/cancel", requestInfo, callback);

    /// <summary>
    /// Sent without the indicator, so that play isn't held up by a progress report. The body is a
    /// single long.
    /// </summary>
    public void UpdateEventQuestProgress(long requestInfo, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.Request("/eventquest/updatecount", requestInfo, callback, failover);

    /// <summary>
    /// Takes the same request as cancelling, but its callback gets no result.
    /// </summary>
    public void FailEventQuest(ClearEventQuestInfo requestInfo, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/eventquest/fail", requestInfo, callback, failover);

    public void GetDialogStatus(CallbackDelegate<EventQuestDialogStatusInfo>? callback) =>
        client.RequestWithLoading("/eventquest/getdialogstatus", callback);

    /// <summary>
    /// Reading, updating and clearing all answer with an EventQuestDialogStatusInfo, so the caller
    /// can handle the three replies alike.
    /// </summary>
    public void UpdateDialogStatus(EventQuestDialogStatusInfo requestInfo, CallbackDelegate<EventQuestDialogStatusInfo>? callback) =>
        client.RequestWithLoading("/eventquest/updatedialogstatus", requestInfo, callback);

    public void ClearDialogStatus(CallbackDelegate<EventQuestDialogStatusInfo>? callback) =>
        client.RequestWithLoading("/eventquest/cleardialogstatus", callback);
}
