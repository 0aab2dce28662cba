/*
 * Checks RequestRules, which decides how far a deed moves a pub request and when the request is
 * complete. The test class is itself the IHoldings that the rules ask for items and floor levels,
 * so each test passes this and fills the bag as it needs. Requests from Acting have a goal of 3.
 */
using Orvane.Base.Common.Quests;
using static Orvane.Network.API.Definitions.Spec.PubRareRequestMissionType;

namespace Orvane.Base.Common.Tests.Quests;

public sealed class RequestRulesTests : IHoldings
{
    private readonly Dictionary<int, int> bag = [];

    /// <summary>
    /// The last value tells whether the deed counts. Explored spot 203 serves target 3 but spot 13
    /// does not, so sharing the last digit is not enough. For Blacksmith both the type and the name
    /// of the work must match.
    /// </summary>
    public static TheoryData<PubRareRequestMissionType, string, Deed, bool> Deeds => new()
    {
        { Dungeon, "Cave_Easy_02", Clear("Cave_Easy_02", StageType.Scenario), true },
        { Dungeon, "Cave_Easy_02", Clear("Cave_Hard_02", StageType.Scenario), false },
        { DailyDungeon, "None", Clear("Monday", StageType.Weekly), true },
        { DailyDungeon, "None", Clear("Cave_Easy_02", StageType.Scenario), false },
        { PVP, "None", Clear("PvPMap_01", StageType.Pvp), true },
        { PVP, "None", Deed.ArenaFight(), true },
        { Exploration, "3", Deed.Explored(new() { UniqueIndex = 203 }), true },
        { Exploration, "3", Deed.Explored(new() { UniqueIndex = 13 }), false },
        { Blacksmith, WorkNames.Reinforce, new(Blacksmith, WorkNames.Craft), false },
        { Blacksmith, WorkNames.Reinforce, new(Training, WorkNames.Reinforce), false },
        { Bedroom, "None", new(Bedroom), true },
    };

    public int CountOf(int itemIndex) => bag.GetValueOrDefault(itemIndex);

    /// <summary>
    /// The pub lies below the goal of 3 and the other floors above it, so "All" fails because of a
    /// single floor.
    /// </summary>
    public int LevelOf(LevelType floor) => floor == LevelType.Pub ? 2 : 4;

    [Theory]
    [MemberData(nameof(Deeds))]
    public void ADeedMovesOnlyTheRequestThatAsksForItAndNotBeyondItsGoal(PubRareRequestMissionType type, string target, Deed deed, bool counts)
    {
        Assert.Equal(counts ? 3 : 2, RequestRules.Advance(Acting(type, target), progress: 2, deed, this));
        // A request that has reached its goal stays at 3 even when the deed fits.
        Assert.Equal(3, RequestRules.Advance(Acting(type, target), progress: 3, deed, this));
    }

    /// <summary>
    /// "All" reports 2, the level of the lowest floor. Raising the lobby leaves the progress of a
    /// request for the bedroom at 0, yet that request is complete, because IsCompleted looks at the
    /// floor's level of 4 and not at the progress.
    /// </summary>
    [Theory]
    [InlineData("All", 2, false)]
    [InlineData("Lobby", 4, true)]
    [InlineData("Bedroom", 0, true)]
    public void FloorsAreLookedAtAndNotCounted(string target, int progress, bool isDone)
    {
        PubRequestSpec request = Acting(FloorReinforce, target);
        Assert.Equal(progress, RequestRules.Advance(request, progress: 0, Deed.Raised(LevelType.Lobby), this));
        Assert.Equal(isDone, RequestRules.IsCompleted(request, progress: 0, this));
    }

    [Fact]
    public void ARequestTellsHowFarItIsByDeedsOrByFloors()
    {
        int floors = CommonCalculator.ReinforcedFloors.Count;
        Assert.Equal((2, 3), RequestRules.CountOf(Acting(Bedroom, "None"), progress: 2, this));
        // Counts the floors that have reached the goal, all but the pub, and ignores the progress
        // passed in.
        Assert.Equal((floors - 1, floors), RequestRules.CountOf(Acting(FloorReinforce, "All"), progress: 2, this));
        Assert.Null(RequestRules.CountOf(Acting(FloorReinforce, "Lobby"), progress: 2, this));
    }

    /// <summary>
    /// The request needs 5 of item 7, and the bag already includes what was added. With 6 owned
    /// after adding 2 there were 4 before, so this change completes it; after adding 1 there were
    /// 5, so it was complete already. Item 9 is not asked for and changes nothing.
    /// </summary>
    [Theory]
    [InlineData(4, 7, 1, CollectionChange.Incomplete)]
    [InlineData(6, 7, 2, CollectionChange.JustCompleted)]
    [InlineData(6, 7, 1, CollectionChange.None)]
    [InlineData(4, 9, 1, CollectionChange.None)]
    public void ACollectionIsAnnouncedByTheChangeThatCompletesIt(int owned, int item, int added, CollectionChange expected)
    {
        // ItemID 0 marks an unused place: the bag holds none of it, and the collection can still
        // be completed.
        PubRequestSpec request = new() { RequestType = PubRequestType.Collecting, CollectingSpec = new() { ItemID = [0, 7, 8], Number = [1, 5, 1] } };
        bag[7] = owned;
        bag[8] = 1;
        Assert.Equal(expected, RequestRules.CheckCollection(request, item, added, this));
    }

    private static Deed Clear(string name, StageType type) => Deed.Cleared(new ScenarioDungeonStageSpec { UniqueName = name, Type = type });

    private static PubRequestSpec Acting(PubRareRequestMissionType type, string target) => new()
    {
        RequestType = PubRequestType.Acting,
        ActingSpec = new() { PlayType = PubRareRequestPlayType.InnSuccess, MissionType = type, MissionTarget = target, ClearConditionNum = 3 },
    };
}
