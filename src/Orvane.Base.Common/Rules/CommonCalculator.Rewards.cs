namespace Orvane.Base.Common.Rules;

public static partial class CommonCalculator
{
    public static int DiscountedCost(int originalCost, float discountRate) => (int)MathF.Floor(originalCost * (1f - discountRate));

    /// <summary>The nearest multiple of ten.</summary>
    public static int RoundedPercentageValue(double value) => ((int)value + 5) / 10 * 10;

    /// <summary>Honor points for trading a hero away: more for a better grade or level than the request asks for.</summary>
    public static int TradeHeroRewardHonorPoint(QuillmoorConstants constants, MercenaryBrokerSpec tradeSpec, HeroGrade heroGrade, int heroLevel)
    {
        float minLevel = 1f;
        if (tradeSpec.Condition1 == MercenaryConditionType.HeroMinLevel) minLevel = tradeSpec.ConditionValue1;
        if (tradeSpec.Condition2 == MercenaryConditionType.HeroMinLevel) minLevel = tradeSpec.ConditionValue2;
        double byGrade = Share(heroGrade - tradeSpec.Grade, HeroGrade.Grade6 - tradeSpec.Grade, constants.TradeGradeFactor);
        double byLevel = Share(heroLevel - minLevel, 100f - minLevel, constants.TradeLevelFactor);
        return (int)(tradeSpec.HonorPoint * (constants.TradeGradeBonus * byGrade + constants.TradeLevelBonus * byLevel + 1.0));

        // A request for the best there is leaves nothing to exceed.
        static double Share(double excess, double most, double exponent) =>
            Math.Pow(excess / most, exponent) is var share && double.IsFinite(share) ? share : 0;
    }

    /// <summary>100 for the first grade, doubled with each further one.</summary>
    public static int CalculateMileageRewardForMercenaryTrade(HeroGrade grade) => grade < HeroGrade.COUNT ? 100 << (int)grade : 0;

    public static int CalculateMercenaryTradeAdditionalRewardCountMultiplier(HeroGrade grade) => (int)grade + 1;

    public static int HonorArenaVictoryRewardPoint(int myScore, int enemyScore) => GetWinningOrDefeatingResultPoint(myScore, enemyScore, 1);

    /// <summary>A loss: zero or below.</summary>
    public static int HonorArenaDefeatedRewardPoint(int myScore, int enemyScore) => GetWinningOrDefeatingResultPoint(myScore, enemyScore, 0);

    /// <summary>Points by the difference between the result (1 won, 0 lost) and what the scores let expect.</summary>
    public static int GetWinningOrDefeatingResultPoint(int myScore, int enemyScore, int vValue)
    {
        double expected = 1 / (Math.Pow(10, (enemyScore - myScore) / 400.0) + 1);
        double stake = Math.Max(300.0, Math.Abs(myScore - enemyScore)) / 10;
        return Convert.ToInt32((vValue - expected) * stake);
    }
}
