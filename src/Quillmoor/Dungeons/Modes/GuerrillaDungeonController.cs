namespace Quillmoor;

/// <summary>Runs the guerrilla stages, which bring gold and nothing else.</summary>
public sealed class GuerrillaDungeonController() : ReturningDungeonController<GuerrillaDungeonReturnPermitInfo>(PartyType.GuerrillaDungeon)
{
    protected override void CreateResultWindow()
    {
        GuerrillaDungeonDataManager finds = Game.GuerrillaDungeonDataManager;

        // The victory may have stood on the screen until the clears of a new day came.
        if (TimeManager.IsTheSameDate(ClearedAt, TimeManager.Now)) finds.ClearCountInfo.ResetCountFromServer(ClearInfo!.ClearCountLimit);
        finds.RemoveDungeon(stage!.StageSpec.UniqueName);
        UiWinPopUpGuerrillaDungeonResult.Create(ClearInfo!, PlayingUI.CurrentStage);
    }

    protected override void SendReturn(
        long partyId, List<long> members, CallbackDelegate<GuerrillaDungeonReturnPermitInfo> replied, FailoverDelegate refused) =>
        Game.Network.GuerrillaDungeon.Return(new() { PartyID = partyId, PartyMembers = members }, replied, refused);

    protected override void ApplyClearResult(GuerrillaDungeonReturnPermitInfo permit) => ApplyRewards(permit.TotalGold, []);
}
