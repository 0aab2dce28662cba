namespace Quillmoor;

/// <summary>Runs the guerrilla stages, which bring gold and nothing else.</summary>
public sealed class GuerrillaDungeonController() : ReturningDungeonController<GuerrillaDungeonReturnPermitInfo>(PartyType.GuerrillaDungeon)
{
    private UTCDateTime clearedTime;

    public override void OpenRewardPopUp()
    {
        GuerrillaDungeonDataManager finds = Game.GuerrillaDungeonDataManager;

        // The victory may have stood on the screen until the clears of a new day came.
        if (TimeManager.IsTheSameDate(clearedTime, TimeManager.Now)) finds.ClearCountInfo.ResetCountFromServer(ClearInfo!.ClearCountLimit);
        finds.RemoveDungeon(stage!.StageSpec.UniqueName);
        UiWinPopUpGuerrillaDungeonResult.Create(ClearInfo!, PlayingUI.CurrentStage);
    }

    protected override void SendReturn(
        long partyId, List<long> members, CallbackDelegate<GuerrillaDungeonReturnPermitInfo> replied, FailoverDelegate refused) =>
        Game.Network.GuerrillaDungeon.Return(new() { PartyID = partyId, PartyMembers = members }, replied, refused);

    protected override void ApplyClearResult(GuerrillaDungeonReturnPermitInfo permit)
    {
        clearedTime = Game.NetworkEnvironment.DoneAt;
        ApplyRewards(permit.TotalGold, []);
    }
}
