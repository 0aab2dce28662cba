/*
 * Tests the developers' object count comparison and the memory test buttons of the top panel, the
 * latter by tapping them in a played inn.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.FoundationTests;

public sealed class DeveloperToolsTests
{
    /// <summary>
    /// The counts go from 5 + 2 + 6 = 13 to 5 + 4 + 3 = 12, hence the delta of -1. "Gone" shows
    /// only in that sum.
    /// </summary>
    [Fact]
    public void OnlyTypesWhoseNumberHasChangedAreListed() => Assert.Equal(
        "[Total:12 | Delta: -1] New: 4\nMore: 3\n",
        ObjectCountProfiler.Compare([new("Same", 5), new("More", 2), new("Gone", 6)], [new("Same", 5), new("New", 4), new("More", 3)]));

    [Fact]
    public void TheMemoryTestsLeaveTheInnAsItWas()
    {
        using PlayedGame game = new();
        game.StartOn("device");
        EnterAs("mid");
        EmptyTheInn();
        MainTopPanel.Instance.ObjectsForDevelopment.Active = true;
        Play("tap Create monster", "tap Monster bodies", "wait FatRat_01", "tap Remove monster", "gone FatRat_01");
        // The bodies present beforehand are noted, so that the hired hero who appears next can be
        // told from them.
        List<HeroActor> staff = Scene.FindAll<HeroActor>();
        Play("tap Create hero");
        HeroActor? made = null;
        Until(() => (made = Scene.FindAll<HeroActor>().Except(staff).FirstOrDefault(body => body.HeroData is { IsHired: true })) is not null);
        Play("wait 1", "tap Remove hero");
        Until(() => !made.Exists());

        Play("tap Run dungeons");
        Until(() => game.Proxy.Count("/scenariodungeon/enter") == 3 && Game.PlayerData.PartyManager.PartyMap.Count == 0);
    }
}
