/*
 * Checks which stages follow which, on the real stage table. A dungeon has 15 stages in each of
 * three difficulties, so 1 to 15 are the first dungeon on easy, 16 to 45 the same dungeon on the
 * harder ones, and 46 starts the next on easy; the honor stages begin at 10001. Following goes by
 * the index, NextInStrength by difficulty first, and the Opened methods by what a player may
 * enter.
 */
namespace Orvane.Base.Common.Tests.Rules;

public sealed class StageOpeningTests
{
    private readonly ScenarioDungeonStageSpecManager stages = new(new FolderTableSource(ContentFolder.Tables));

    /// <summary>
    /// The limit holds back easy stages alone. Clearing 15 opens the harder 16 in any case, and 46
    /// as well once the limit reaches it. Clearing 45 opens nothing, since 46 hangs on 15.
    /// </summary>
    [Theory]
    [InlineData(1, 2, "2")]
    [InlineData(2, 2, "")]
    [InlineData(15, 15, "16")]
    [InlineData(15, 46, "46 16")]
    [InlineData(30, 15, "31")]
    [InlineData(45, 46, "")]
    [InlineData(180, 15, "10001")]
    [InlineData(10001, 15, "10002")]
    public void AClearOpensWhatTheLimitAllows(int cleared, int limit, string opened) =>
        Assert.Equal(opened, string.Join(' ', stages.OpenedByClear(Name(cleared), Name(limit)).Select(stage => stage.StageIndex)));

    /// <summary>
    /// Past the last easy stage of a dungeon, the next easy one is 46 and not 16.
    /// </summary>
    [Theory]
    [InlineData(2, 3)]
    [InlineData(15, 46)]
    public void ARaisedLimitOpensTheNextEasyStage(int oldLimit, int opened) => Assert.Equal(opened, stages.OpenedBeyond(Name(oldLimit))?.StageIndex);

    [Theory]
    [InlineData(45, 46)]
    [InlineData(180, 10001)]
    [InlineData(10180, null)]
    public void TheHonorWorldFollowsTheNormalOneAndNothingFollowsIt(int played, int? next) =>
        Assert.Equal(next, stages.Following(stages[Name(played)])?.StageIndex);

    /// <summary>The weakest stages of the next difficulty are stronger than the last dungeon of this one.</summary>
    [Theory]
    [InlineData(14, 15)]
    [InlineData(15, 46)]
    [InlineData(30, 61)]
    [InlineData(150, 16)]
    [InlineData(165, 31)]
    [InlineData(180, 10001)]
    [InlineData(10015, 10016)]
    [InlineData(10180, null)]
    public void APartyGrowsThroughAllDungeonsBeforeTheNextDifficulty(int played, int? next) =>
        Assert.Equal(next, stages.NextInStrength(stages[Name(played)])?.StageIndex);

    /// <summary>
    /// The manager works with unique names; this lets the cases use plain indexes.
    /// </summary>
    private string Name(int index) => stages.FindByIndex(index).UniqueName;
}
