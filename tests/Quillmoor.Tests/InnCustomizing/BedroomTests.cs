/*
 * Plays the inn's bedroom through the running game: putting heroes to bed, waking them by time, by
 * gems or by cancelling, and the buff a rest leaves. The constructor enters the "mid" account,
 * whose first beds are already taken, and Dispose ends the game. Tests drive the windows with Play
 * and Tap, then compare the static game state. Kill starts the game again, so heroes are kept by
 * id across it or read anew after it.
 */
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.InnCustomizingTests;

public sealed class BedroomTests : IDisposable
{
    /// <summary>
    /// The window names go into the Play scripts, so nameof keeps the scripts right when a class is
    /// renamed.
    /// </summary>
    private const string Selection = nameof(UiWinPopUpSelectBedroomUser), Result = nameof(UiWinPopUpUsingBedResult);

    private readonly PlayedGame game = new(patches: true);

    public BedroomTests()
    {
        game.StartOn("device");
        EnterAs("mid");
    }

    private static List<Bed> Beds => Game.BedManager.GetBedStates();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ASleeperWakesStrongerUntilTheBuffEnds()
    {
        Assert.Equal(Orvane.Base.Common.Constant.SharedConstants.BedCount, Beds.Count);
        OpenBedroom();
        Tap(RowOf(4).StartGroup);
        Play($"tap {Selection}/OK");
        Dismiss(ConstString.UI_NoSelectedHeroPopUpMsg);
        // Two heroes are tapped but one stays selected, since a bed takes one. The id is kept
        // because it still finds the hero after the restarts below.
        long id = Assert.Single(Pick(Await<UiWinPopUpSelectBedroomUser>(), 2)).InstanceID;
        // Read before the sleep, as the base which the buff must exceed and to which the value
        // must return.
        float power = PowerOf(id);
        Play($"tap {Selection}/OK", $"gone {Selection}", "tap UiWinBedroom/Close");
        Until(() => Beds[4].User?.Actor is { Status.IsSleeping: true });
        Assert.Same(Beds[4].User!.Actor, OccupantOf(Beds[4]));

        Kill(game);
        long gems = PlayedGame.Account.GemCount;
        OpenBedroom();
        Play("skip 1h", "wait 2");
        Assert.True(IsMarked(MenuItemType.Bedroom));
        Tap(RowOf(4).OnDoneButtonGroup);
        Play($"wait {Result}", "wait 2", $"tap {Result}/OK");
        Assert.Equal(gems, PlayedGame.Account.GemCount);

        Kill(game);
        Assert.True(PowerOf(id) > power);
        UIWinPopUpHeroDetail.CreateWithIcons(Game.PlayerData.HeroManager.FindById(id));
        // The tooltip is open while the day passes, so the end of the buff has to close it as well
        // as take the strength back.
        Play("tap Bedroom buff/Rested", "wait Bedroom buff/Tooltip", "skip 1d", "gone Bedroom buff/Tooltip");
        Assert.Equal(power, PowerOf(id));
    }

    [Fact]
    public void AnEmptyBedSaysWhyNobodyIsOffered()
    {
        game.AllowDrift();
        game.OnServer((realm, player) =>
        {
            // A buff that runs for another day rules a hero out. With one on each hero, OK gives
            // the message for no candidates, not the one for an empty choice.
            foreach (long hero in player.Heroes.Ids)
                player.Account.BedroomBuffs[hero] = new() { BedLevel = 1, UsingHeroId = hero, BuffFinishTime = realm.Clock.Now.AddDays(1) };
        });
        Kill(game);
        OpenBedroom();
        Tap(RowOf(4).StartGroup);
        Play($"wait {Selection}", $"tap {Selection}/OK");
        Dismiss(ConstString.UI_Bedroom_NoCandidatesMsg);
    }

    [Fact]
    public void OneSleeperIsWokenForGemsAndTheOtherForNothing()
    {
        Play("skip 1m");
        Kill(game);
        HeroData woken = Beds[0].User!, cancelled = Beds[1].User!;
        long gems = PlayedGame.Account.GemCount;
        OpenBedroom();
        Play("tap Bed/Finish");
        // The price is read while the question is open, because OK closes it.
        int price = Await<UiWinSimpleConfirmUseGem>().Cost.Amount;
        Play("tap UiWinSimpleConfirmUseGem/OK", $"tap {Result}/OK", $"gone {Result}");
        Play("tap Bed/Cancel", "tap UiWinSimpleConfirm/OK", "gone Bed/Cancel");
        Assert.All(Beds, bed => Assert.Null(OccupantOf(bed)));

        Assert.Equal(gems - price, PlayedGame.Account.GemCount);
        // Finishing for gems earns the buff and cancelling does not. The gem count above shows
        // that a single price was paid for both.
        Assert.Equal((true, false), (Game.BedManager.HasBedroomBuff(woken.InstanceID), Game.BedManager.HasBedroomBuff(cancelled.InstanceID)));
        Play("skip 1h", "wait 2", "tap Bed/Start");
        Assert.False(IsMarked(MenuItemType.Bedroom));
        List<HeroData?> offered = [.. Await<UiWinPopUpSelectBedroomUser>().Picker.HeroController.IconDataList.Select(entry => entry.TargetData)];
        Assert.Equal((false, true), (offered.Contains(woken), offered.Contains(cancelled)));
    }

    [Theory]
    [InlineData("Finish", nameof(UiWinSimpleConfirmUseGem))]
    [InlineData("Cancel", nameof(UiWinSimpleConfirm))]
    public void WhoWakesWhileAQuestionIsOpenCostsNoGemsAndKeepsTheBuff(string button, string question)
    {
        HeroData sleeper = Beds[0].User!;
        long gems = PlayedGame.Account.GemCount;
        OpenBedroom();
        // The hour passes between question and answer, so the stay is already over when OK is
        // tapped. Both buttons then lead to the result window: Finish takes no gems, and Cancel
        // does not lose the buff.
        Play($"tap Bed/{button}", $"wait {question}", "skip 1h", $"tap {question}/OK", $"tap {Result}/OK");
        Assert.Equal((gems, true), (PlayedGame.Account.GemCount, Game.BedManager.HasBedroomBuff(sleeper.InstanceID)));
    }

    [Fact]
    public void AnIconBlinksWhileItsHeroIsRested()
    {
        StandardIconHandler icon = StandardIconHandler.CreateIconObjectUnder(MainUiConnector.Instance.UiRoot);
        SceneObject mark = icon.HeroIconControl.BedroomBuffControl.HasBedroomBuffIcon.Owner;
        icon.SetIconType(HandlerType.Hero);
        icon.UpdateFrom(Beds[0].User, forDisplay: false);
        Play("skip 1h");
        Game.BedManager.RequestForLeavingBed(0, gemCost: 0);
        Until(() => mark.Active);
        // On, off and on again proves blinking; a steady mark would never pass this wait.
        Until(() => !mark.Active);
        Until(() => mark.Active);

        Play("skip 1d", "wait 1.1");
        // A single look could fall into the dark phase of a blink, so 150 frames in a row must be
        // dark.
        for (int frame = 0; frame < 150; frame++)
        {
            Assert.False(mark.Active);
            Step();
        }
    }

    private static float PowerOf(long id) => Game.PlayerData.HeroManager.FindById(id).Parameters.Defence(heroOnly: false, HeroType.Physical);

    private static Actor? OccupantOf(Bed bed) => bed.Side!.EventStates[bed.BedIndex];

    private static void OpenBedroom() => Play("tap MenuCategory_Inn", "tap MenuItem_Bedroom", "wait Bed", "wait 1");

    /// <summary>
    /// Needs the bedroom window open. Single fails when no row, or more than one, has this index.
    /// </summary>
    private static UiBedItem RowOf(int bed) => Window<UiWinBedroom>().Owner.FindAll<UiBedItem>().Single(row => row.ItemIndex == bed);
}
