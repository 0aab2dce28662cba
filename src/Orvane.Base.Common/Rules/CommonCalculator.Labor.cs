namespace Orvane.Base.Common.Rules;

/// <summary>The formulas that client and server share.</summary>
public static partial class CommonCalculator
{
    /// <summary>Gems that finish a timed work now; at least 1.</summary>
    public static int GetImmediatelyCompleteGemCost(QuillmoorConstants constants, WorkType type, int leftTimeAsSeconds, int totalTimeAsSeconds)
    {
        float basePrice = type switch
        {
            WorkType.Build => constants.ImmediateGemCost_Build,
            WorkType.Alchemy => constants.ImmediateGemCost_Alchemy,
            WorkType.Cook => constants.ImmediateGemCost_Cook,
            WorkType.Bed => constants.ImmediateGemCost_Bed,
            WorkType.Training => constants.ImmediateGemCost_Training,
            WorkType.Modify => constants.ImmediateGemCost_Modify,
            WorkType.Exploration => constants.ImmediateGemCost_Exploration,
            WorkType.GameMachine => constants.ImmediateGemCost_GameMachine,
            _ => 0,
        };
        float total = totalTimeAsSeconds;
        float gems = basePrice * (total / (total + constants.ImmediateGemCost_TimeFactor)) * (leftTimeAsSeconds / total);
        return (int)Math.Max(gems, 1f);
    }

    /// <summary>Gems that finish a reinforcement now: one for each five minutes begun.</summary>
    public static int CalculateCompleteEnhanceCost(TimeSpan remainTime) => (int)Math.Ceiling(remainTime.TotalSeconds / 300.0);

    /// <summary>How long a job takes: good workers are faster; a full party of poor ones is slower; a party with room left changes nothing.</summary>
    public static int CalculateEffectiveDurationByMastery(
        QuillmoorConstants constants, int baseTimeSeconds, int requiredMastery, int realMastery, int partyMemberCount, int maxPartyMemberCount)
    {
        bool isEnough = realMastery >= requiredMastery;
        if (!isEnough && partyMemberCount < maxPartyMemberCount) return baseTimeSeconds;
        double exponent = isEnough ? constants.LaborTimeConstantCOfEnoughMastery : constants.LaborTimeConstantCOfNotEnoughMastery;
        double factor = GetLaborTimeConstantTOfNotEnoughMastery(constants, realMastery, requiredMastery);
        float ratio = requiredMastery == realMastery ? 1 : (float)requiredMastery / realMastery;
        double seconds = Math.Truncate(baseTimeSeconds * (factor * Math.Pow(ratio, exponent)));
        return Convert.ToInt32(Math.Min(seconds, constants.MaxLaborTimeInSeconds));
    }

    // Single precision decides the borders: 90 of 100 is just beyond a tenth, 80 of 100 just within a fifth.
    public static float GetLaborTimeConstantTOfNotEnoughMastery(QuillmoorConstants constants, int realMastery, int requiredMastery)
    {
        if (realMastery >= requiredMastery) return constants.LaborTimeConstantTOfEnoughMastery;
        return (1f - (float)realMastery / requiredMastery) switch
        {
            <= 0.1f => constants.LaborTimeConstantTOfNotEnoughMastery10Percent,
            <= 0.2f => constants.LaborTimeConstantTOfNotEnoughMastery20Percent,
            _ => constants.LaborTimeConstantTOfNotEnoughMasteryOver20Percent,
        };
    }

    /// <summary>What workers bring to a job together, with all that they wear.</summary>
    public static int PartyMastery(IEnumerable<HeroStats> workers, HeroMasteryType type) =>
        (int)workers.Aggregate(0f, (sum, worker) => sum + worker.Mastery(type));

    /// <summary>A hero's mastery after a job, up to what the hero's kind can reach.</summary>
    public static int MasteryPoint(HeroSpecManager heroes, int curPoint, int increaseValue, string heroUniqueName, HeroMasteryType masteryType)
    {
        HeroSpec hero = heroes.FindByName(heroUniqueName);
        return Math.Min(curPoint + increaseValue, masteryType switch
        {
            HeroMasteryType.Alchemy => hero.AlchemyMax,
            HeroMasteryType.Blacksmith => hero.BlacksmithMax,
            HeroMasteryType.Cook => hero.CookMax,
            HeroMasteryType.Build => hero.BuildMax,
            HeroMasteryType.Exploration => hero.ExplorationMax,
            _ => 0,
        });
    }
}
