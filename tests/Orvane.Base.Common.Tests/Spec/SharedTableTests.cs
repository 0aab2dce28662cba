namespace Orvane.Base.Common.Tests.Spec;

public class SharedTableTests
{
    /// <summary>
    /// The point rows are out of order on purpose, so that a lookup relying on table order fails.
    /// </summary>
    private readonly ArenaRankRewardSpecManager arena = new(
        Tables.Of<RankingRewardData>("RankType,Ranking,GemReward\nRank,1,300\nRank,3,200\nPercentage,1000,100"),
        Tables.Of<PointRewardData>("Point,GemReward\n50,5\n100,10\n10,1"));

    /// <summary>
    /// Ranks count from 0 while the table counts from 1: rank 0 is first place, and ranks 1 and 2
    /// fall in the tier that ends at 3. Beyond that the percentage tier applies, which takes in
    /// rank 3 of 100 but not rank 20. A negative rank or an empty arena finds nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 300)]
    [InlineData(1, 100, 200)]
    [InlineData(2, 100, 200)]
    [InlineData(3, 100, 100)]
    [InlineData(20, 100, null)]
    [InlineData(-1, 100, null)]
    [InlineData(0, 0, null)]
    public void ARankFindsItsTier(long rank, long total, int? gems) => Assert.Equal(gems, arena.TryGetRewardFromRank(rank, total)?.GemReward);

    [Fact]
    public void RankingTiersHaveNeighbours()
    {
        RankingRewardData[] tiers = arena.GetAllRankingReward();
        // Next leads to the better tier and previous to the worse one, so the first tier has no
        // next and the last no previous.
        Assert.Null(arena.TryGetNextRankingData(tiers[0], 100));
        Assert.Same(tiers[1], arena.TryGetNextRankingData(tiers[2], 100));
        Assert.Same(tiers[1], arena.TryGetPrevRankingData(tiers[0]));
        Assert.Null(arena.TryGetPrevRankingData(tiers[2]));
        // Null stands for a player without a tier. With two players in all, the way up leads
        // straight to the second tier and not to the percentage one.
        Assert.Same(tiers[1], arena.TryGetNextRankingData(null, 2));
    }

    [Fact]
    public void ScoresFindTheirTierInAnyTableOrder()
    {
        PointRewardData[] rows = arena.GetAllScoreReward();
        // The highest tier not above the score counts: 75 gets the one for 50, and 5 is below the
        // lowest.
        Assert.Equal(50, arena.TryGetRewardFromScore(75)?.Point);
        Assert.Null(arena.TryGetRewardFromScore(5));
        Assert.Equal(50, arena.TryGetNextScoreData(rows[2])?.Point);
        Assert.Equal(100, arena.TryGetNextScoreData(rows[1])?.Point);
        // From no tier at all, the next is the lowest.
        Assert.Equal(10, arena.TryGetNextScoreData(null)?.Point);
        Assert.Equal(100, arena.TryGetPrevScoreData(rows[2])?.Point);
    }

    [Fact]
    public void FloorsAreFoundByLevelAndSortedForLists()
    {
        const string header = "UniqueID,SortIndex,Class,FloorLevelType\n";
        InnManagementSpecManager floors = new(Tables.Of<InnManagementSpec>(header + "7,5,1,Pub\n8,2,2,Pub\n9,2,1,Lobby"));

        // Class and floor type together form the key, so class 1 may appear for both Pub and
        // Lobby.
        Assert.Equal(8, floors.TryGet(2, LevelType.Pub)?.UniqueID);
        Assert.Null(floors.TryGet(3, LevelType.Pub));
        // Sorted by SortIndex; 8 and 9 share the index 2 and keep their table order.
        Assert.Equal([8, 9, 7], floors.GetSortedAll().Select(row => row.UniqueID));
        // Two rows with the same class and type fail while loading, as a lookup could return just
        // one of them.
        InvalidDataException error = Assert.Throws<InvalidDataException>(() =>
            new InnManagementSpecManager(Tables.Of<InnManagementSpec>(header + "1,1,1,Pub\n2,2,1,Pub")));
        Assert.Equal("duplicated key:1, Pub", error.Message);
    }

    /// <summary>
    /// Reaching a reward's points exactly is enough: at 100 the first is current and the second
    /// next. Below the first reward, current is a row with id 0 and not null. At 700, past the last
    /// reward at 600, the answer is the same as at 0. The row at 50 belongs to group 1 and must not
    /// show up.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(100, 2, 1)]
    [InlineData(700, 1, 0)]
    public void AdventPointsLeadFromRewardToReward(long points, int next, int current)
    {
        AdventRewardServerSpecManager rewards = new(
            Tables.Of<AdventRewardSpec>("RewardGroupID,RewardID,AchievePoint\n1,1,50\n2,1,100\n2,2,300\n2,3,600"));
        Assert.Equal(next, rewards.NextRewardSpec(points, 2)?.RewardID);
        Assert.Equal((2, current), (rewards.CurrRewardSpec(points, 2)!.RewardGroupID, rewards.CurrRewardSpec(points, 2)!.RewardID));
    }

    [Fact]
    public void ASkillBeyondTheTableHasNoPrice()
    {
        SkillLevelUpSpecManager costs = new(Tables.Of<SkillLevelUpSpec>("HeroGrade,SkillLevel,GoldCost\nGrade2,2,500"));
        Assert.Equal(500, costs.GetSkillLevelUpCost(HeroGrade.Grade2, 2));
        // A missing price is -1, which callers can tell from a price of 0 and must check before
        // charging.
        Assert.Equal(-1, costs.GetSkillLevelUpCost(HeroGrade.Grade2, 6));
    }
}
