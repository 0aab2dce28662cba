/*
 * Asks the server to raise a hero's skill at the cost of another hero, and applies the answer to
 * the player's data. The consumed hero only leaves its formations here; its body and data are
 * needed by the scene, which removes them itself.
 */
namespace Quillmoor;

/// <summary>The consumed hero stays until the fusion scene removes it.</summary>
public sealed class HeroSkillEnhanceServerControl : GrowthServerControl
{
    /// <summary>
    /// BeginRequest is evaluated before the call goes out, so the flag of an earlier request is
    /// already cleared when the answer comes.
    /// </summary>
    public void SendReinforceRequest(HeroData hero, HeroData consumedHero) => Server.SkillEnhance(
        hero.InstanceID, consumedHero.InstanceID, info => OnRequestPermitted(hero, consumedHero, info), BeginRequest());

    private void OnRequestPermitted(HeroData hero, HeroData consumedHero, TrainingRoomSkillEnhancePermitInfo info)
    {
        IsServerResponsReached = true;
        hero.HeroSkill.InitFromInfo(info.SkillInfo);
        hero.ActiveSkillController.LevelUpSkill();
        Player.MissionManager.AddMissionCount(QuestSpec.MissionTypes.SkillTrainingPlayCount, 1);
        Player.FormationDataManager.RemoveHeroesInParty([consumedHero]);
        AccountProcedure.Pay(CostType.Gold, info.Cost);
        TrainingRoomProcedure.ReportProgress(WorkNames.SkillEnhance);
    }
}
