/*
 * Improves one hero in the training room, at the cost of materials, gold or a second hero. The
 * three operations follow one path: Candidate finds the hero and checks that the work is allowed,
 * Tables gives the price, the price is taken, the hero is changed and Progress hears of it. Prices
 * are worked out here; the materials in a request are only compared with them.
 */
namespace Quillmoor.Server.Families;

/// <summary>What the training room does to a hero at once: reinforcement, evolution and a higher skill level.</summary>
internal sealed class HeroGrowthFamily(Realm realm) : Family(realm)
{
    [Operation("/trainingroom/reinforce")]
    public TrainingRoomReinforcePermitInfo Reinforce(Player player, TrainingRoomReinforceRequestInfo request)
    {
        HeroInfo hero = Candidate(player, request.HeroId, MainQuestLockContentType.TrainingRoom_Reinforce);
        HeroSpec kind = Roster.SpecOf(hero);
        // Several levels may be taken at once, but at least one: a hero at 3 can ask for 4 or
        // more, up to the maximum.
        int level = Require.InRange(request.NewReinforceLevel, hero.ReinfoceLevel + 1, SharedConstants.MaxHeroReinforceLevel,
            ServerFailureType.TrainingRoom_InvalidReinforceLevel);
        // Filled by the calculator with item and count for the whole way from the present level to
        // the new one.
        Dictionary<int, int> materials = [];
        CommonCalculator.GetHeroReinforceRequiredMaterials(
            Tables.HeroReinforcements, hero.ReinfoceLevel, level, kind.HeroClassType, kind.Grade, materials);

        // The client takes its own list out of its bag, so that list must be ours.
        bool isSameList = Used(materials).SetEquals(Used(Require.Present(request.Materials)));
        Require.That(isSameList, ServerFailureType.TrainingRoom_InvalidReinforceMaterialCount);
        foreach ((int item, int count) in materials) Inventory.Take(player, item, count);
        // Must be reported before the level is set, or the difference would be 0. Going from 3 to
        // 5 reports 2.
        Progress.Report(player, QuestSpec.MissionTypes.HeroReinforcingPlayCount, level - hero.ReinfoceLevel);
        hero.ReinfoceLevel = level;
        Progress.Report(player, new Deed(PubRareRequestMissionType.Training, WorkNames.Reinforce));
        return new() { Level = level };
    }

    [Operation("/trainingroom/evolution")]
    public TrainingRoomEvolutionPermitInfo Evolve(Player player, TrainingRoomEvolutionRequestInfo request)
    {
        HeroInfo hero = Candidate(player, request.HeroId, MainQuestLockContentType.TrainingRoom_Evo_Skl);
        HeroSpec kind = Roster.SpecOf(hero);
        HeroSpec nextForm = Require.Present(Tables.Heroes.FindEvolvedByName(kind), ServerFailureType.TrainingRoom_Evolution_MaxEvolutionLevel);
        // Only a hero at the top level of its present form can take the next one.
        Require.That(hero.CurrentLevel >= kind.MaxLevel, ServerFailureType.TrainingRoom_Evolution_NotEnoughLevel);
        HeroEvolutionSpec step = Require.Present(Tables.HeroEvolutions.GetStepFrom(kind), ServerFailureType.Hero_NoSuchEvolutionLevel);

        Wallet.Pay(player, CostType.Gold, step.GoldCost);
        // Items and counts are paired by position, and the longer list's surplus is ignored.
        foreach ((int item, int count) in step.Materials.Zip(step.Quantitiies)) Inventory.Take(player, item, count);
        // The answer below sends this same HeroInfo, so it relies on Evolve changing it in place.
        Roster.Evolve(player, hero, nextForm);
        Progress.Report(player, QuestSpec.MissionTypes.HeroEvolutionPlayCount);
        Progress.Report(player, new Deed(PubRareRequestMissionType.Training, WorkNames.Evolution));
        return new() { Hero = hero, MiscItemInventory = [.. player.Materials] };
    }

    [Operation("/trainingroom/skillenhance")]
    public TrainingRoomSkillEnhancePermitInfo EnhanceSkill(Player player, TrainingRoomSkillEnhanceRequestInfo request)
    {
        HeroInfo hero = Candidate(player, request.HeroId, MainQuestLockContentType.TrainingRoom_Evo_Skl);
        HeroInfo consumed = Roster.Find(player, request.ConsumedHeroId);
        HeroSpec kind = Roster.SpecOf(hero);
        // A hero cannot be used up for itself. Only the set has to agree, so the two may be of
        // different kinds within it.
        Require.That(consumed != hero && Roster.SpecOf(consumed).SetID == kind.SetID, ServerFailureType.TrainingRoom_SkillEnhance_NoMatchingHero);
        int level = hero.HeroSkill.SkillLevel + 1, cost = Tables.SkillLevels.GetSkillLevelUpCost(kind.Grade, level);
        // A negative cost marks a level that cannot be bought; 0 would pass as free.
        Require.That(cost >= 0, ServerFailureType.TrainingRoom_SkillEnhance_NoMoreLevel);

        Wallet.Pay(player, CostType.Gold, cost);
        Roster.Remove(player, consumed.InstanceID, ServerFailureType.TrainingRoom_HeroIsLocked);
        Roster.SetSkillLevel(hero, level);
        Progress.Report(player, QuestSpec.MissionTypes.SkillTrainingPlayCount);
        Progress.Report(player, new Deed(PubRareRequestMissionType.Training, WorkNames.SkillEnhance));
        return new() { SkillInfo = hero.HeroSkill, Cost = cost };
    }

    /// <summary>
    /// Makes the comparison blind to order and to empty entries: { 101: 2, 102: 0 } equals { 101: 2
    /// }, but { 101: 3 } does not.
    /// </summary>
    private static HashSet<(int Item, int Count)> Used(Dictionary<int, int> materials) =>
        [.. materials.Where(entry => entry.Key != ItemGenBaseSpec.InvalidIndex && entry.Value > 0).Select(entry => (entry.Key, entry.Value))];

    /// <summary>
    /// The common gate of the three operations: the inn has the room, the main quest has opened
    /// this work, and the hero is idle.
    /// </summary>
    private HeroInfo Candidate(Player player, long heroId, MainQuestLockContentType work)
    {
        Require.Present(Floors.Find(player, LevelType.TrainingRoom), ServerFailureType.NoLevel);
        Progress.RequireOpened(player, work);
        return Roster.Idle(player, heroId);
    }
}
