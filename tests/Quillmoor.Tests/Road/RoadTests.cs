/*
 * Plays the main quests up to 15 with seed 1, holds each against its RoadTarget, and then wins two
 * dungeon fights by only watching.
 */
namespace Quillmoor.Tests.Road;

public sealed class RoadTests
{
    [Fact]
    public void ANewPlayerComesThroughTheFirstHourWithoutReplaysOrLongWaits()
    {
        using Innkeeper player = new(seed: 1);
        // The handler runs inside PlayThrough, so the first quest that misses its target ends the
        // play there.
        player.QuestDone += entry => Assert.True(RoadTarget.For(entry.Quest).IsMetBy(entry), $"{entry} misses {RoadTarget.For(entry.Quest)}.");
        player.PlayThrough(quest: 15);

        // Gorvath's visit is news now, and an invasion is on.
        PlayedGame.Play("skip 1d");
        WinByWatching("GorvathCollaboButton", "Ready");
        WinByWatching("Advent", "UiWinPopUpAdventDungeonMap/Dungeon 1/Button", "Battle");

        void WinByWatching(params string[] way)
        {
            Hand.CloseAll();
            Hand.GoTo(ScreenType.ScenarioDungeon);
            Hand.Press(way);
            Campaign.Enter();
            Assert.True(new Campaign(player, answers: false).Watch(), $"The fight behind {way[0]} is lost.");
        }
    }
}
