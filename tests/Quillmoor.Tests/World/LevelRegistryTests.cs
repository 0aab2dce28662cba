/*
 * Checks how the registry numbers floors and refuses levels, with data alone and no scenery built.
 * Levels go in through the calls that skip the creation of actors, and the maps of floors and
 * InstanceIDs are read back.
 */
namespace Quillmoor.Tests.WorldTests;

public sealed class LevelRegistryTests : IClassFixture<Inn>
{
    private readonly Inn inn;

    public LevelRegistryTests(Inn inn)
    {
        this.inn = inn;
        foreach (LevelData level in Inn.Levels.LevelIdMap.Values.ToArray()) Inn.Levels.RemoveLevelData(level);
    }

    /// <summary>
    /// The push stops at the first gap: adding at 3 to 3 4 6 moves 3 and 4, while 6 stays because 5
    /// was free. At 0 it goes downwards instead: -1 0 1 becomes -2 -1 1.
    /// </summary>
    [Theory]
    [InlineData("1 2 3 4 5", 3, "1 2 4 5 6")]
    [InlineData("3 4 6", 3, "4 5 6")]
    [InlineData("-1 0 1", 0, "-2 -1 1")]
    [InlineData("1 2", 3, "1 2")]
    public void LevelsMakeRoomForANewOne(string floors, int at, string then)
    {
        LevelData[] before = [.. floors.Split(' ').Select(floor => inn.Level("Bedroom_01", int.Parse(floor)))];
        foreach (LevelData level in before) Inn.Levels.AddLevelDataWithoutActorCreation(level);
        LevelData added = inn.Level("Pub_01", at);
        Inn.Levels.AddLevelDataAtWithoutActorCreation(added, at);
        Assert.Equal(then, string.Join(' ', before.Select(level => level.Floor)));
        Assert.All([.. before, added], level => Assert.Equal(level.InstanceID, Inn.Levels.InnLevelFloorMap[level.Floor]));
    }

    [Fact]
    public void ASecondLevelOfTheSameIdOrASecondGateChangesNothing()
    {
        // Each has a free floor of its own, so the refusals come from the second gate and the
        // repeated InstanceID, not from a taken floor.
        LevelData gate = inn.Level("DungeonGate_01", 1), other = inn.Level("DungeonGate_01", 2), same = inn.Level("Pub_01", 3);
        Inn.Levels.AddLevelDataWithoutActorCreation(gate);
        same.InstanceID = gate.InstanceID;
        Assert.Throws<InvalidOperationException>(() => Inn.Levels.AddLevelDataWithoutActorCreation(other));
        Assert.Throws<InvalidOperationException>(() => Inn.Levels.AddLevelDataWithoutActorCreation(same));
        Assert.Equal([gate.InstanceID], Inn.Levels.AllLevelData);
        Assert.Equal([gate.InstanceID], Inn.Levels.InnLevelFloorMap.Values);
    }
}
