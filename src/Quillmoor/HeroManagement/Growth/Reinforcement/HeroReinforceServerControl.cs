/*
 * Requests a higher reinforcement level and books the answer: level, mission count, spent
 * materials and progress. The materials are the very dictionary that was passed in, so the caller
 * must not change it before the answer arrives.
 */
namespace Quillmoor;

public sealed class HeroReinforceServerControl : GrowthServerControl
{
    public void SendReinforceRequest(HeroData hero, int newLevel, Dictionary<int, int> materials) =>
        Server.Reinforce(hero.InstanceID, newLevel, materials, info => OnRequestPermitted(hero, info, materials), BeginRequest());

    private void OnRequestPermitted(HeroData hero, TrainingRoomReinforcePermitInfo info, Dictionary<int, int> materials)
    {
        // Taken before the level is overwritten: from 3 to 5 counts as 2 for the mission.
        int gained = info.Level - hero.ReinforceLevel.Level;
        hero.ReinforceLevel.SetReinforceLevel(info.Level);
        if (gained > 0) Player.MissionManager.AddMissionCount(QuestSpec.MissionTypes.HeroReinforcingPlayCount, gained);
        foreach ((int item, int count) in materials) Player.InventoryData.RemoveMiscItem(item, count);
        TrainingRoomProcedure.ReportProgress(WorkNames.Reinforce);
        IsServerResponsReached = true;
    }
}
