/*
 * Supplies the request, the result window and the clear handling that the returning base calls for
 * the daily dungeon.
 */
namespace Quillmoor;

/// <summary>Runs the stages of the daily dungeon.</summary>
public sealed class WeeklyDungeonController() : ReturningDungeonController<WeeklyDungeonReturnPermitInfo>(PartyType.WeeklyDungeon)
{
    protected override void CreateResultWindow() => UiWinPopUpDailyDungeonResult.Create(ClearInfo!, PlayingUI.CurrentStage);

    protected override void SendReturn(
        long partyId, List<long> members, CallbackDelegate<WeeklyDungeonReturnPermitInfo> replied, FailoverDelegate refused) =>
        Game.Network.WeeklyDungeon.Return(new() { PartyID = partyId, PartyMembers = members }, replied, refused);

    protected override void ApplyClearResult(WeeklyDungeonReturnPermitInfo permit)
    {
        // Time and count belong together: the manager's count getter returns the stored count only
        // while the stored time is of today, and otherwise resets it to 0.
        Game.WeeklyDungeonDataManager.SetClearedTime(permit.ClearedTime);
        Game.WeeklyDungeonDataManager.SetClearedCount(permit.ClearCount);
        ApplyRewards(permit.TotalGold, permit.RewardItems);
    }
}
