namespace Quillmoor.Tests.Road;

public sealed class RoadTests
{
    [Fact]
    public void ANewPlayerComesThroughTheFirstHourWithoutReplaysOrLongWaits()
    {
        using Innkeeper player = new(seed: 1);
        player.QuestDone += entry => Assert.True(RoadTarget.For(entry.Quest).IsMetBy(entry), $"{entry} misses {RoadTarget.For(entry.Quest)}.");
        player.PlayThrough(quest: 15);
    }
}
