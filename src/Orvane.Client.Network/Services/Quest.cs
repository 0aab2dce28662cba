/*
 * Clears quests and fetches mission states, which reach the caller only through callbacks.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Achievements, and daily and weekly missions.</summary>
public class Quest(RawClientRequestHelper client)
{
    /// <summary>
    /// Yields a NewWeeklyMissionStateInfo, not the refresh type of UpdateWeeklyStatus, so the two
    /// need separate handlers.
    /// </summary>
    public void ResetWeeklyMission(CallbackDelegate<NewWeeklyMissionStateInfo>? callback, FailoverDelegate? failover = null) =>
        client.Request("/quest/resetweeklymission", callback, failover);

    public void Clear(int questId, CallbackDelegate<QuestRewardInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/quest/clear", new QuestClearRequestInfo { QuestId = questId }, callback, failover);

    /// <summary>
    /// Despite its name it sends no new status: it asks for the current one, and the caller applies
    /// it. The weekly and daily versions work alike.
    /// </summary>
    public void UpdateAchievementStatus(CallbackDelegate<QuestStateRefreshInfo>? callback) =>
        client.RequestWithLoading("/quest/getachievementstatus", callback);

    public void UpdateWeeklyStatus(CallbackDelegate<QuestStateRefreshInfo>? callback) =>
        client.RequestWithLoading("/quest/getweeklystatus", callback);

    public void UpdateDailyStatus(CallbackDelegate<QuestStateRefreshInfo>? callback) =>
        client.RequestWithLoading("/quest/getdailystatus", callback);
}
