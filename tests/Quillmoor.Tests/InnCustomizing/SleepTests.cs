/*
 * Follows heroes who have a bed: they walk to it, sleep through the time when other guests leave,
 * and get up when woken. Each test makes its own game and disposes of it at the end. TakenBeds is
 * read anew on each use, so it fits the game that was started last.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.InnCustomizingTests;

public sealed class SleepTests
{
    private static List<Bed> TakenBeds => Game.BedManager.GetBedStates().FindAll(bed => bed.User is not null);

    [Fact]
    public void HeroesWithAStaySleepInTheirBedsUntilItIsOver()
    {
        using PlayedGame game = new();
        // The second round shows that sleepers return to their beds after a restart.
        for (int start = 0; start < 2; start++)
        {
            game.StartOn("device");
            EnterAs("late");
            Assert.Equal(3, TakenBeds.Count);
            Until(() => TakenBeds.TrueForAll(IsSleptIn));
        }

        // Longer than a guest may stay.
        Play("wait 240");
        Assert.All(TakenBeds, bed => Assert.True(IsSleptIn(bed)));

        Play("skip 1d");
        game.StartOn("device");
        EnterAs("late");
        Play("wait 10");
        // The stay is over, so no body appears, yet the bed stays taken and the hero still belongs
        // to a party.
        Assert.Equal(3, TakenBeds.Count(bed => bed.User is { Actor: null, OwnerPartyID: not 0 }));
    }

    [Fact]
    public void WhoIsOnTheWayToBedIsNotSentHomeWithTheOtherGuests()
    {
        using PlayedGame game = new();
        game.StartOn("device");
        EnterAs("mid");
        Bed bed = TakenBeds[0];
        Until(() => bed.User!.Actor?.Tactics.TacticsName == ClientConstants.Tactics_BedroomUser);

        InnHeroCountManager inn = Game.InnHeroCountManager;
        // The count is taken once, so there is one removal for each hero wandering at the start.
        for (int guests = inn.InnWanderingHeroes.Count; guests > 0; guests--) inn.RemoveOneHeroFromInn();

        Play("wait 30");
        Assert.True(IsSleptIn(bed));
    }

    [Fact]
    public void AWokenHeroGetsUpAndLeaves()
    {
        using PlayedGame game = new();
        game.AllowDrift();
        game.StartOn("device");
        EnterAs("mid");
        Bed bed = TakenBeds[0];
        Until(() => IsSleptIn(bed));
        // Hero, body and blanket are fetched before the waking, because the bed forgets its user.
        HeroData hero = bed.User!;
        HeroActor body = hero.Actor!;
        SceneObject blanket = ((Bedroom_01_Actor)body.ContainingLevel!.LvRendering!).BlanketOf(body)!;
        Assert.True(blanket.Active);

        BedProcedure.StopResting(hero);

        Until(() => body.actorState.IsWalking);
        Assert.False(body.Status.IsSleeping || blanket.Active);
        Until(() => !body.Exists());
        Assert.True(bed.User is null && hero.ActionType.IsActionType(HeroActionType.DoNothing));
    }

    /// <summary>
    /// Needs a taken bed. Sleeping is not enough: the body must also be at the place of this very
    /// bed.
    /// </summary>
    private static bool IsSleptIn(Bed bed) =>
        bed.User!.Actor is { Status.IsSleeping: true } body && body.IsAt(bed.Side!.EventInits[bed.BedIndex]!.Position);
}
