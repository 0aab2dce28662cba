/*
 * Tests exploration trips from the choice of a party to its return, with restarts, gems, helping
 * items, a wrong clock and a lost guild membership. The constructor starts the game, and each test
 * logs in first, as Map and Game hold player data only after that. Trips are begun and ended by
 * taps; Choose fills the party, and time is moved either by skipping it or by shifting the
 * device's date alone. Results are read from ExplorationManager, the account and the inventory.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.ExplorationTests;

public sealed class ExplorationTests : IDisposable
{
    private const string Ready = "UiWinPopUpExplorationReady", Start = $"tap {Ready}/Start";
    private const int Lantern = 430001;

    private readonly PlayedGame game = new(patches: true);

    public ExplorationTests() => game.StartOn("device");

    private static UiExplorationMap Map => MainViewTargetGroupController.Instance!.ExplorationView.Map!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void APartyTakesAsLongAsPromisedComesHomeAfterARestartAndGoesAgain()
    {
        EnterAs("mid");
        game.ExpectCounted(CompletedExplorationCount);
        GoToTheMap();
        // Start is tapped once with nobody chosen, which must be refused and leave the window open
        // for the choice.
        Play("tap Spot 2/Explore", Start);
        Dismiss(ConstString.UI_NoSelectedHeroPopUpMsg);
        List<HeroData> party = Choose(5);
        // The last hero's mastery and the promised time are noted before the start, because both
        // are compared with what the trip really brings.
        int mastery = party[^1].ExplorationPoint;
        string promised = Await<UiWinPopUpExplorationReady>().DurationText.Text;
        Play(Start, "wait Spot 2/Cancel");
        ExplorationInfo trip = Game.ExplorationManager.FindDungeonPartyInfo(2)!;
        Assert.Contains(TimeManager.GenTimeStringFromTimeSpan(trip.EndTime - trip.StartedTime), promised);
        Assert.All(party, hero => Assert.Null(hero.Actor));

        // The hour passes before the restart, so the trip is over when the player logs in again
        // and the spot offers Finish.
        Play("skip 1h");
        game.StartOn("device");
        EnterAgain();
        GoToTheMap();
        Play("tap Spot 2/Finish", "tap Retry", Start, "wait Spot 2/Cancel");
        // Retry has to send the same heroes in the same order. The finished trip gave one point of
        // mastery; the new one has not given its own yet.
        Assert.Equal(trip.PartyMembers, Game.ExplorationManager.FindDungeonPartyInfo(2)!.PartyMembers);
        Assert.Equal(mastery + 1, Game.PlayerData.HeroManager.FindById(trip.PartyMembers[^1]).ExplorationPoint);

        // Cancelling asks first, and afterwards no trip may be on record for the spot.
        Play("tap Spot 2/Cancel", "tap UiWinSimpleConfirm/OK", "wait Spot 2/Explore");
        Assert.Null(Game.ExplorationManager.FindDungeonPartyInfo(2));
    }

    [Fact]
    public void GemsBringAPartyHomeEarlyAndAreSparedWhenItArrivesMeanwhile()
    {
        EnterAs("mid");
        GoToTheMap();
        int lanterns = Game.PlayerData.InventoryData.GetMiscItemTotalCount(Lantern);
        Play("tap Spot 2/Explore", "tap Difficulty/Hard");
        // One hero is too weak for the hard trip, so the start is refused. Choose adds to the
        // party, so the four chosen next join the first.
        Choose(1);
        Play(Start);
        Dismiss(ConstString.UI_CannotStartExplorationPopUp_TooLowPartyPowerMsg);
        Choose(4);
        Play("tap Pack");
        Tap(Await<UiWinPopUpSelectHelpItem>().Owner.FindAll<StandardIconHandler>()
            .First(icon => icon.TargetItemData?.BaseItemIndex == Lantern).Owner);
        // This start asks for confirmation before the party leaves. The trip must then be the hard
        // one, 202, and have used up one lantern.
        Play("tap UiWinPopUpSelectHelpItem/OK", Start, "tap UiWinSimpleConfirm/OK", "wait Spot 2/Cancel");
        Assert.Equal(202, Game.ExplorationManager.FindDungeonPartyInfo(2)!.ExplorationIndex);
        Assert.Equal(lanterns - 1, Game.PlayerData.InventoryData.GetMiscItemTotalCount(Lantern));

        long gems = Game.PlayerData.AccountData.GemCount;
        Play("tap Spot 2/Finish", "tap UiWinSimpleConfirmUseGem/OK", "wait 2", "tap Retry");
        Assert.True(Game.PlayerData.AccountData.GemCount < gems);

        // The count is taken again after the first purchase. This time the trip ends while the
        // question about gems is open: two days are skipped before OK, so the OK must cost
        // nothing.
        gems = Game.PlayerData.AccountData.GemCount;
        Play(Start, "tap UiWinSimpleConfirm/OK", "wait 2", "tap Spot 2/Finish", "skip 2d", "tap UiWinSimpleConfirmUseGem/OK", "wait 2");

        // The back key leads home even if a notice has taken it in between.
        UiWinSimpleNotification.CreateA1("News");
        Dismiss("News");
        Play("key Escape", "wait Spot 2/Explore");
        Assert.True(Game.PlayerData.AccountData.GemCount >= gems);
    }

    [Fact]
    public void APartyComesHomeOnTimeThoughTheClockIsPutBackAndTheMachineSleeps()
    {
        EnterAs("mid");
        GoToTheMap();
        Play("tap Spot 2/Explore");
        Choose(5);
        Play(Start, "wait Spot 2/Cancel");
        // Leaves 20 seconds of the trip. The waits of 1 and 20 seconds cover them, although the
        // date is put back a minute between; if the date were believed, 59 seconds would still be
        // missing.
        game.Clock.Skip(Game.ExplorationManager.FindDungeonPartyInfo(2)!.EndTime - TimeManager.Now - TimeSpan.FromSeconds(20));
        Play("wait 1");
        game.Clock.Error -= TimeSpan.FromMinutes(1);
        Play("wait 20", "tap Spot 2/Finish", "wait 2", "tap Retry", Start, "wait Spot 2/Cancel");

        // Only the date goes on.
        long gems = Game.PlayerData.AccountData.GemCount;
        // The date alone jumps 8 hours ahead, which must count as time that has passed. The trip
        // ends by itself, and the gems stay as they were.
        game.Clock.Error += TimeSpan.FromHours(8);
        Play("wait 2", "tap Spot 2/Finish", "wait 2", "tap Retry", Start, "wait Spot 2/Cancel");
        Assert.Equal(gems, Game.PlayerData.AccountData.GemCount);

        // The first tap afterwards is quicker than any answer: the finds are taken home, not thrown away.
        Play("tap Spot 2/Cancel", "wait UiWinSimpleConfirm/OK", "wait .5");
        // The question is already open when the date jumps, and OK is tapped with no wait between.
        // Retry can only appear if the trip was finished and not cancelled.
        game.Clock.Error += TimeSpan.FromHours(8);
        Tap(Await<UiWinSimpleConfirm>().Owner.FindObject("OK")!);
        Play("wait 2", "tap Retry", Start, "wait Spot 2/Cancel");
    }

    [Fact]
    public void TheMapNamesTheQuestsThatOpenItAndScrollsNoFurtherThanItsEnds()
    {
        EnterAs("new");
        Play("wait 1");
        // Before the first visit only the first two regions have their pictures; after it all four
        // must.
        Assert.Equal([true, true, false, false], Map.RegionItems.Select(region => region.Land.Texture is not null));
        GoToTheMap();
        Assert.All(Map.RegionItems, region => Assert.NotNull(region.Land.Texture));
        Assert.All(Map.RegionItems, region => Assert.False(region.PlayingComponents.Active));
        Assert.Contains("15", Map.RegionItems[0].UnlockCondition.Text);
        Play("drag BaseUIPanel 0 300");
        // A drag beyond the end stops exactly at GetMaxY.
        Assert.Equal(Map.GetMaxY(), Map.RegionMap.Owner.LocalPosition.Y);
        // A far too long drag tests the other end. The layers are checked one by one, by position
        // plus height, so each must stop with its edge on the same line.
        Map.OnDragVerticalEvent(-99_999);
        Assert.All((Widget[])[Map.RegionMap, Map.BackgroundMap, Map.Clouds],
            layer => Assert.Equal(-Map.GetMaxY(), layer.Owner.LocalPosition.Y + layer.Height, tolerance: .1));
    }

    [Fact]
    public void APartyThatCountedOnTheGuildHearsThatItIsTooWeakWhenThePlayerWasSentAway()
    {
        const int mapRoom = 20, trip = 202, mastery = 300;
        // The guild's map room and the heroes' mastery are raised during the login, so the client
        // starts out with both.
        game.EnterAs(AccountPreset.Mid, (realm, player) =>
        {
            realm.Guilds.Of(player)!.FloorLevels[GuildFloorType.ExplorationManage] = mapRoom;
            foreach (HeroInfo hero in player.Heroes) hero.ExplorationPoint = mastery;
        });
        ExplorationSpec spot = Game.ExplorationSpec.GetSpec(trip);
        // The scout is free, but the points in its own parameters fall short of what the spot
        // asks.
        HeroData scout = Game.PlayerData.HeroManager.AllHiredHeroes.First(
            hero => HeroProcedure.IsStillFree(hero) && hero.Parameters.ExplorationPoint(heroOnly: false) < spot.ExplorationPoint);
        // The player is removed on the server only. The client still counts on the guild when the
        // window opens and lets the start go through.
        game.OnServer((realm, player) => realm.Guilds.Release(realm.Guilds.Of(player)!, player));
        UiWinPopUpExplorationReady.Create(spot, Enumerable.Empty<Wait>().GetEnumerator(), [scout.InstanceID]);
        Play(Start);
        Dismiss(ConstString.UI_CannotStartExplorationPopUp_TooLowPartyPowerMsg);
        // One request proves that the refusal came from the server and not from the client's own
        // check. By then the client must also know that it has no guild.
        Assert.Equal((GuildDataManager.NoGuild, 1), (GuildProcedure.State.GuildID, game.Proxy.Count("/exploration/start")));
    }

    private static void GoToTheMap() => Play("wait 1", "drag BaseUIPanel 400 0", "wait 2");

    /// <summary>Adds the best of those who may still join.</summary>
    private static List<HeroData> Choose(int count)
    {
        Play("tap Modify");
        HeroPicker picker = Await<UiWinPopUpExplorationPartySelection>().Picker;
        // The icons are searched anew for each hero, because a tap changes which of them may still
        // be chosen. The first active one is taken, and First fails if too few are left.
        for (int i = 0; i < count; i++)
            Tap(picker.HeroController.Icons.First(icon => icon.CurrentIconContext is { IsButtonColorActive: true }).IconHandler.Owner);
        // The selection is copied before OK closes the window it belongs to.
        List<HeroData> party = [.. picker.Selected];
        Play("tap UiWinPopUpExplorationPartySelection/OK");
        return party;
    }
}
