/*
 * Works out mastery, readiness, duration and their texts for a set of workers and one
 * modification. Nothing is stored: each property is calculated anew from the list it was given, so
 * a change in that list shows at the next read.
 */
namespace Quillmoor;

/// <summary>The workers chosen for a modification, and what follows from their mastery.</summary>
public sealed class ModifyCrew(ItemGenModifySpec spec, List<HeroData> workers)
{
    private const int FullParty = SharedConstants.FullWorkParty;

    public List<HeroData> Workers => workers;

    public int Mastery => CommonCalculator.PartyMastery(workers.Select(hero => hero.Parameters), HeroMasteryType.Blacksmith);

    public bool HasEnoughMastery => Mastery >= spec.BlacksmithPoint;

    /// <summary>
    /// Takes the number of workers into account as well, so it is a separate question from
    /// HasEnoughMastery.
    /// </summary>
    public bool IsReadyToWork => MasteryPointProcedure.IsReadyToWork(Mastery, spec.BlacksmithPoint, workers.Count, FullParty);

    /// <summary>
    /// The base time comes from the spec and the smithy's room; mastery and the size of the party
    /// then adjust it.
    /// </summary>
    public TimeSpan Duration => TimeSpan.FromSeconds(CommonCalculator.CalculateEffectiveDurationByMastery(
        Game.QuillmoorConstantSpecManager.Constants, SmithyRules.ModifySeconds(spec, SmithyProcedure.RoomSpec),
        spec.BlacksmithPoint, Mastery, workers.Count, FullParty));

    public string DurationText => DurationUIProcedure.GetDurationLabelWithMasteryColor(Duration, HasEnoughMastery, workers.Count, FullParty);

    public string MasteryText => MasteryPointProcedure.GetRequiredPointLabel(Mastery, spec.BlacksmithPoint, workers.Count, FullParty);
}
