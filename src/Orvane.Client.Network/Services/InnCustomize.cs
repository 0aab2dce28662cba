/*
 * Manages floor reinforcement by level ID, from start to completion, cancellation or boost, and
 * collects floor earnings through AutoEarning. Both classes only build requests and leave timing
 * and balances to the caller.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Raising the level of the inn's floors.</summary>
public class InnCustomize(RawClientRequestHelper client)
{
    public void StartFloorReinforce(InnCustomizeReinforceStartRequestInfo request, CallbackDelegate<FloorReinforceStatusInfo>? callback) =>
        client.RequestWithLoading("/inncustomize/start", request, callback);

    /// <summary>
    /// Puts the level ID and gem number into one payload; 7 and 30 become LevelInstanceID = 7 and
    /// UseGem = 30.
    /// </summary>
    public void CompleteFloorReinforce(long levelID, int useGem, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/inncustomize/complete",
            new InnCustomizeReinforceCompleteRequestInfo { LevelInstanceID = levelID, UseGem = useGem }, callback, failover);

    /// <summary>
    /// Sends the level ID bare, while complete and boost wrap it in objects, so the payload shapes
    /// differ.
    /// </summary>
    public void CancelFloorReinforce(long levelID, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/inncustomize/cancel", levelID, callback, failover);

    public void BoostFloorReinforce(long levelID, CallbackDelegate? callback) =>
        client.RequestWithLoading("/inncustomize/boost", new InnCustomizeReinforceBoostRequestInfo { LevelInstanceID = levelID }, callback);
}

/// <summary>The gold that floors earn by themselves.</summary>
public class AutoEarning(RawClientRequestHelper client)
{
    /// <summary>
    /// Uses plain Request, unlike the floor work above.
    /// </summary>
    public void HarvestMaintenanceExpense(long targetLevelId, CallbackDelegate<EarnedMaintenanceExpenseInfo>? callback) =>
        client.Request("/autoearning/maintenanceexpense", new EarnMaintenanceExpenseRequestInfo { TargetLevelId = targetLevelId }, callback);
}
