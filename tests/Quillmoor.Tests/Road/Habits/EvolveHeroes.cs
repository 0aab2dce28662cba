/*
 * Finds out from the data whether anyone in the best party can evolve, before GrowHero goes to the
 * training room. GrowHero picks from all candidates there, so others may evolve too.
 */
namespace Quillmoor.Tests.Road;

/// <summary>Evolves whoever has reached the highest level, when the materials and the gold are there.</summary>
internal sealed class EvolveHeroes : IHabit
{
    public bool TryAct(Innkeeper player) =>
        !ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.TrainingRoom_Evo_Skl, notify: false)
        && StrongestParty.Heroes.Exists(CanEvolve)
        && new GrowHero<WinPopUpHeroEvolutionResult>("Evolve").TryRun(player);

    /// <summary>
    /// Materials and quantities are paired by position, and every pair has to be covered.
    /// </summary>
    private static bool CanEvolve(HeroData hero) =>
        hero.CurrentLevel >= hero.HeroSpec.MaxLevel
        && Game.HeroSpec.FindEvolvedByName(hero.HeroSpec) is not null
        && Game.HeroEvolutionSpec.GetStepFrom(hero.HeroSpec) is { } step
        && step.GoldCost <= PlayedGame.Account.GoldCount
        && step.Materials.Zip(step.Quantitiies).All(need => PlayerHoldings.Current.CountOf(need.First) >= need.Second);
}
