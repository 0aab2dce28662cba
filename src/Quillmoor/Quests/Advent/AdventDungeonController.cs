/*
 * Reports the end of an advent stage to the server and applies the reward that comes back.
 * `SendReturn` passes on the party and whether the stage was cleared, and `ApplyClearResult` books
 * the points and gold of the permit.
 */
namespace Quillmoor;

/// <summary>Runs the stages of an advent.</summary>
public sealed class AdventDungeonController() : ReturningDungeonController<AdventDungeonReturnPermitInfo>(PartyType.AdventDungeon)
{
    protected override void CreateResultWindow() => UiWinPopUpAdventDungeonResult.Create(ClearInfo!, PlayingUI.CurrentStage);

    protected override void SendReturn(
        long partyId, List<long> members, CallbackDelegate<AdventDungeonReturnPermitInfo> replied, FailoverDelegate refused) =>
        Game.Network.AdventDungeon.Return(new() { PartyID = partyId, PartyMembers = members, IsCleared = IsStageCleared }, replied, refused);

    protected override void ApplyClearResult(AdventDungeonReturnPermitInfo permit)
    {
        // The points that the server grants decide this, not the local `IsStageCleared`: a permit
        // with 0 points leaves the stage unmarked.
        if (permit.TotalAdventPoint > 0) Game.StageClearInfoManager.SetAsCleared(StageType.Advent, stage!.StageSpec.UniqueName);
        ApplyRewards(permit.TotalGold, []);
        AccountProcedure.IncreaseAdventPoint(permit.TotalAdventPoint);
    }
}
