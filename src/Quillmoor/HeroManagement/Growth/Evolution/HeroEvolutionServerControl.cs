/*
 * Sends the evolution request and takes in the answer: it updates the materials, keeps the evolved
 * hero, and reports mission and progress.
 */
namespace Quillmoor;

public sealed class HeroEvolutionServerControl : GrowthServerControl
{
    /// <summary>Null until the answer has come.</summary>
    public HeroInfo? EvolvedHeroInfo { get; private set; }

    public void SendReinforceRequest(HeroData hero)
    {
        // Drops the former answer, so that an old hero is not taken for the new one.
        EvolvedHeroInfo = null;
        Server.Evolution(hero.InstanceID, OnRequestPermitted, BeginRequest());
    }

    private void OnRequestPermitted(TrainingRoomEvolutionPermitInfo info)
    {
        Player.InventoryData.ResetMiscItemList(info.MiscItemInventory);
        EvolvedHeroInfo = info.Hero;
        Player.MissionManager.AddMissionCount(QuestSpec.MissionTypes.HeroEvolutionPlayCount, 1);
        TrainingRoomProcedure.ReportProgress(WorkNames.Evolution);
        // Set last, so that whoever waits for it finds the inventory and EvolvedHeroInfo already
        // filled.
        IsServerResponsReached = true;
    }
}
