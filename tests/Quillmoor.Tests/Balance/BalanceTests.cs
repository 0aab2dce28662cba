/*
 * Fights chosen stages with a fixed seed and holds the outcome against the stage's target, or
 * against a second fight on the same stage. One Sparring serves all stages of a test, so Fight
 * enters, fights and leaves before the next begins.
 */
namespace Quillmoor.Tests.Balance;

/// <summary>A small share of `bench fights`: stages that no luck decides.</summary>
public sealed class BalanceTests : IDisposable
{
    /// <summary>Of the party's health.</summary>
    private const double ClearlyMore = .15;

    private readonly Sparring sparring = new(seed: 1);

    public void Dispose() => sparring.Dispose();

    [Theory]
    [InlineData("Cave_Easy_01", "Cave_Easy_03", "Woods_Easy_05", "Abbey_Easy_04", "Peak_Hard_45")]
    [InlineData("HonorAbbey_Normal_25", "DailySaturday_Normal", "GoblinGold_Hard", "Gorvath_Hard")]
    public void WhoBreaksGreatBlowsWinsInTime(params string[] names)
    {
        foreach (StageSpec stage in names.Select(Named))
        {
            FightResult fight = Fight(stage, answers: true);
            StageTarget target = StageTarget.For(stage);
            Assert.True(fight.IsWon && target.Allows(fight.Seconds) && target.IsLively(fight), $"{stage.UniqueName}: {fight}");
        }
    }

    [Fact]
    public void WhoOnlyWatchesIsInDanger()
    {
        StageSpec stage = Named("Peak_Easy_15");
        // Seed and stage decide the heroes, so both fights have the same party and only the
        // tapping differs. A low of 50% against 30% passes; 40% against 30% is too close.
        double answering = Fight(stage, answers: true).LowestHealth, watching = Fight(stage, answers: false).LowestHealth;
        Assert.True(answering > watching + ClearlyMore, $"{answering:0%} and {watching:0%}");
    }

    [Fact]
    public void HalfThePowerLosesToTheDragon() => Assert.False(Fight(Named("Peak_Easy_15"), answers: false, isAtHalfPower: true).IsWon);

    /// <summary>
    /// Single throws on an unknown or doubled name, so a renamed stage can't be skipped silently.
    /// </summary>
    private static StageSpec Named(string name) => Sparring.Stages.Single(stage => stage.UniqueName == name);

    private FightResult Fight(StageSpec stage, bool answers, bool isAtHalfPower = false)
    {
        sparring.Enter(stage, isAtHalfPower);
        FightResult fight = Sparring.Fight(answers);
        Sparring.Leave();
        return fight;
    }
}
