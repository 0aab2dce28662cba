/*
 * Checks the arithmetic of CommonCalculator and HonorArenaRules with small numbers that can be
 * worked out by hand: gem prices, job times, growth, honor points, trades, materials and guild
 * progress. Tests that need game constants share one static set, chosen so that each factor shows
 * in the result. The methods take their inputs as arguments and most return a plain value; the one
 * for reinforcement materials adds to a dictionary it is given.
 */
namespace Orvane.Base.Common.Tests.Rules;

public class CommonCalculatorTests
{
    /// <summary>
    /// Shared by the tests of this class and not to be changed by them. Several expected values
    /// follow from these numbers, so altering one means working out the cases again.
    /// </summary>
    private static readonly QuillmoorConstants constants = new()
    {
        ImmediateGemCost_Build = 10,
        HeroMinLevel = 1,
        HeroStatGrowthFactor = 2,
        LaborTimeConstantCOfEnoughMastery = 1,
        LaborTimeConstantTOfEnoughMastery = 1,
        LaborTimeConstantCOfNotEnoughMastery = 0,
        LaborTimeConstantTOfNotEnoughMastery10Percent = 2,
        LaborTimeConstantTOfNotEnoughMastery20Percent = 3,
        LaborTimeConstantTOfNotEnoughMasteryOver20Percent = 4,
        MaxLaborTimeInSeconds = 3500,
        TradeGradeBonus = 1,
        TradeLevelBonus = 1,
        TradeGradeFactor = 1,
        TradeLevelFactor = 1,
        GuildReinforcePointFactorPerSeconds = 600,
    };

    /// <summary>
    /// The Build price of 10 shrinks with the share of time left: 5 of 10 costs 5. It does not fall
    /// below 1, so 1 of 1000 costs 1 and not 0, and a type without a price costs 1 too.
    /// </summary>
    [Theory]
    [InlineData(WorkType.Build, 1, 1, 10)]
    [InlineData(WorkType.Build, 5, 10, 5)]
    [InlineData(WorkType.Build, 1, 1000, 1)]
    [InlineData(WorkType.Invalid, 10, 10, 1)]
    public void FinishingNowCostsGemsByTimeLeft(WorkType type, int left, int total, int gems) =>
        Assert.Equal(gems, CommonCalculator.GetImmediatelyCompleteGemCost(constants, type, left, total));

    /// <summary>
    /// The result is the gifts already received, plus the whole days after today, plus one if
    /// today's is still due. At day 9.6 of 15 five days follow today, so 1 + 5 and 0 + 5 + 1 both
    /// give 6; on the last day 3 + 0 gives 3.
    /// </summary>
    [Theory]
    [InlineData(0, 1, false, 15)]
    [InlineData(9.6, 1, false, 6)]
    [InlineData(9.6, 0, true, 6)]
    [InlineData(14.6, 3, false, 3)]
    public void WhoComesLateToAnEventOfGiftsIsPromisedNoMoreThanItsDays(double now, int received, bool isTodayDue, int inReach)
    {
        UTCDateTime begin = new(new DateTime(2026, 2, 8, 0, 0, 0, DateTimeKind.Utc));
        EventTimeInfo running = new() { EventBeginTime = begin, EventEndTime = begin.AddDays(15) };
        Assert.Equal(inReach, CommonCalculator.AttendEventDaysInReach(running, received, isTodayDue, begin.AddDays(now)));
    }

    /// <summary>
    /// The job takes 1000 seconds and asks for a mastery of 100; twice that halves the time. With
    /// all five workers a shortfall lengthens it: 5 percent doubles it, 10 to 20 percent triple it,
    /// and 21 percent would make 4000, which MaxLaborTimeInSeconds cuts to 3500. With four of five
    /// workers the same shortfall leaves it at 1000.
    /// </summary>
    [Theory]
    [InlineData(200, 5, 500)]
    [InlineData(100, 1, 1000)]
    [InlineData(95, 5, 2000)]
    [InlineData(90, 5, 3000)]
    [InlineData(80, 5, 3000)]
    [InlineData(79, 5, 3500)]
    [InlineData(79, 4, 1000)]
    public void MasteryDecidesHowLongAJobTakes(int mastery, int workers, int seconds) =>
        Assert.Equal(seconds, CommonCalculator.CalculateEffectiveDurationByMastery(constants, 1000, 100, mastery, workers, 5));

    /// <summary>
    /// The share of the way from HeroMinLevel to the top level is raised to HeroStatGrowthFactor:
    /// level 51 of 101 is 50 / 100, and squared that is 0.25.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(51, 0.25)]
    [InlineData(101, 1)]
    public void StatsGrowWithTheLevel(int level, float growth) => Assert.Equal(growth, CommonCalculator.StatGrowthFactor(constants, level, 101));

    /// <summary>
    /// Losses are negative. With equal points 15 are at stake either way; at 1400 against 1000 the
    /// favourite gains 4 and risks 36, and the outsider has the reverse.
    /// </summary>
    [Theory]
    [InlineData(1000, 1000, 15, -15)]
    [InlineData(1400, 1000, 4, -36)]
    [InlineData(1000, 1400, 36, -4)]
    public void HonorPointsFollowTheExpectedResult(int mine, int theirs, int won, int lost)
    {
        Assert.Equal(won, CommonCalculator.HonorArenaVictoryRewardPoint(mine, theirs));
        Assert.Equal(lost, CommonCalculator.HonorArenaDefeatedRewardPoint(mine, theirs));
    }

    /// <summary>
    /// The loss is cut to the points at hand: with 10 points it stops at -10, where equal players
    /// with 1000 lose 15.
    /// </summary>
    [Theory]
    [InlineData(0, 9, 0)]
    [InlineData(10, 10, -10)]
    [InlineData(1000, 1000, -15)]
    public void NobodyLosesMoreHonorPointsThanTheyHave(int mine, int theirs, int lost) =>
        Assert.Equal(lost, HonorArenaRules.LossOf(mine, theirs));

    [Fact]
    public void TradesPayMoreForBetterHeroes()
    {
        MercenaryBrokerSpec trade = new()
        {
            Grade = HeroGrade.Grade2,
            HonorPoint = 100,
            Condition1 = MercenaryConditionType.ClassArcher,
            Condition2 = MercenaryConditionType.HeroMinLevel,
            ConditionValue2 = 20,
        };
        // A hero that just meets the grade and the minimum level earns the plain HonorPoint.
        Assert.Equal(100, CommonCalculator.TradeHeroRewardHonorPoint(constants, trade, HeroGrade.Grade2, 20));
        // One grade and 40 levels above what was asked add 75 to the 100.
        Assert.Equal(175, CommonCalculator.TradeHeroRewardHonorPoint(constants, trade, HeroGrade.Grade3, 60));
        // The same trade is changed and used again, so these lines must stay below the checks
        // above. For a Grade6 trade a Grade7 hero earns no bonus.
        trade.Grade = HeroGrade.Grade6;
        trade.ConditionValue2 = 100;
        Assert.Equal(100, CommonCalculator.TradeHeroRewardHonorPoint(constants, trade, HeroGrade.Grade7, 100));
        Assert.Equal(25600, CommonCalculator.CalculateMileageRewardForMercenaryTrade(HeroGrade.Grade9));
        // Random is no real grade and earns nothing.
        Assert.Equal(0, CommonCalculator.CalculateMileageRewardForMercenaryTrade(HeroGrade.Random));
    }

    /// <summary>
    /// Halves go up: 15.0 becomes 20, while 14.9 still goes down to 10.
    /// </summary>
    [Theory]
    [InlineData(14.9, 10)]
    [InlineData(15.0, 20)]
    [InlineData(24.99, 20)]
    public void PercentagesRoundToTens(double value, int rounded) => Assert.Equal(rounded, CommonCalculator.RoundedPercentageValue(value));

    [Fact]
    public void HeroReinforcementAddsUpEachStep()
    {
        // The rows meet at level 4, and a row's upper level belongs to the next one: the step from
        // 4 to 5 is paid by the second row.
        HeroReinforceSpecManager steps = new(Tables.Of<HeroReinforceSpec>(
            "HeroGrade,HeroClassType,ReinforceLvMin,ReinforceLvMax,Material1,Quantity1,Material2,Quantity2\n"
            + "Grade1,Archer,1,4,11,2,12,1\nGrade1,Archer,4,9,11,5,0,0"));
        // Starts with one piece of material 12 to show that costs are added to what the dictionary
        // holds.
        Dictionary<int, int> materials = new() { [12] = 1 };

        CommonCalculator.GetHeroReinforceRequiredMaterials(steps, 2, 6, ClassType.Archer, HeroGrade.Grade1, materials);

        // The steps from 2 and 3 cost 2 each and those from 4 and 5 cost 5 each, 14 of material 11
        // in all. Material 12 is needed in the first two steps, which makes 2 on top of the 1
        // already there.
        Assert.Equal((14, 3), (materials[11], materials[12]));
    }

    [Fact]
    public void GuildFloorsRiseWithTheirVolunteers()
    {
        UTCDateTime now = new(2026, 5, 1);
        GuildFloorStatusInfo floor = new()
        {
            ReinforceUserInfos =
            [
                new() { ReinforcePoint = 10, ReinforceSpeed = 2, LastPointUpdatedTime = now.AddMinutes(-5) },
                new() { ReinforcePoint = 1, ReinforceSpeed = 1, LastPointUpdatedTime = now },
            ],
        };
        // Speed counts by the minute: 10 points + 5 minutes * 2 = 20 for the first volunteer, and
        // 1 for the second, whose points were updated just now.
        Assert.Equal(21, CommonCalculator.CurrentGuildReinforceProgress(new() { ReinforceCompletePoint = 100 }, floor, now));
        // The same 21 points stop at ReinforceCompletePoint, here 15.
        Assert.Equal(15, CommonCalculator.CurrentGuildReinforceProgress(new() { ReinforceCompletePoint = 15 }, floor, now));
        Assert.Equal(3, CommonCalculator.CurrentGuildReinforceSpeedPerUser(constants, [new() { BuildPoint = 10 }, new() { BuildPoint = 20 }]));
    }
}
