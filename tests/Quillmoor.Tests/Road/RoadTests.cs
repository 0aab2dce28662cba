namespace Quillmoor.Tests.Road;

public sealed class RoadTests
{
    [Fact]
    public void ANewPlayerComesThroughTheFirstQuests()
    {
        using Innkeeper player = new(seed: 1);
        player.PlayThrough(quest: 15);
    }
}
