using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Quillmoor.Tests.Balance;

/// <summary>A small share of `bench fights`: stages that no luck decides.</summary>
public sealed class BalanceTests : IDisposable
{
    private readonly Sparring sparring = new(seed: 1);

    public void Dispose() => sparring.Dispose();

    [Theory]
    [InlineData("Cave_Easy_01", "Cave_Easy_03", "Woods_Easy_05", "Abbey_Easy_04", "Peak_Hard_45")]
    [InlineData("HonorAbbey_Normal_25", "DailySaturday_Normal", "GoblinGold_Easy", "Gorvath_Hard")]
    public void TheReferencePartyWinsInTime(params string[] names)
    {
        foreach (StageSpec stage in names.Select(Named))
        {
            FightResult fight = Fight(stage, isAtHalfPower: false);
            StageTarget target = StageTarget.For(stage);
            Assert.True(fight.IsWon && target.Allows(fight.Seconds) && target.IsLively(fight), $"{stage.UniqueName}: {fight}");
        }
    }

    [Fact]
    public void HalfThePowerLosesToTheDragon() => Assert.False(Fight(Named("Peak_Easy_15"), isAtHalfPower: true).IsWon);

    private static StageSpec Named(string name) => Sparring.Stages.Single(stage => stage.UniqueName == name);

    private FightResult Fight(StageSpec stage, bool isAtHalfPower)
    {
        sparring.Enter(stage, isAtHalfPower);
        FightResult fight = Sparring.Fight();
        Sparring.Leave();
        return fight;
    }
}
