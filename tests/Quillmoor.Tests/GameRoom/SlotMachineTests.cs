/*
 * Plays the slot machine with draws fixed in advance and checks reels, prizes, free spins and the
 * way out of the scene. The usual order is Enter, Bet, Rig, a tap on Spin, and Leave once the
 * result window is open. Rig replaces the server's random numbers, so it has to come before the
 * spin it is meant for. Medals are compared with the count taken at the start, less Cost and plus
 * the prize.
 */
using Quillmoor.Art.Sound;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.GameRoomTests;

public sealed class SlotMachineTests : GameRoomTest
{
    private const string Spin = "/slotmachineplay", Result = nameof(UiWinSlotMachineResult);
    /// <summary>
    /// Stake must match the key that Bet presses under Stakes. A paid spin costs it once for each
    /// line.
    /// </summary>
    private const int Stake = 10, Cost = Stake * SlotMachineRules.LineCount;

    private static UiWinSlotMachine Machine => Window<UiWinSlotMachine>();

    /// <summary>
    /// Lists the marks reel by reel, each from row 0 down, which is also the order in which Rig
    /// takes them.
    /// </summary>
    private static IEnumerable<int> ShownMarks =>
        Machine.SlotShow.Reels.SelectMany(reel => Enumerable.Range(0, SlotMachineRules.RowCount).Select(row => reel.IconAt(row).Mark!.UniqueIndex));

    [Fact]
    public void TheReelsShowWhatWasDrawnAndAFreeSpinFollowsTheWins()
    {
        // Bells across the top, clovers along the bottom.
        int[] drawn = [5, 1, 9, 5, 8, 9, 5, 2, 9];
        // Mark 5 is SpecList[4]. The marks 5, 1, 9 / 5, 8, 9 / 5, 2, 9 fill one reel after
        // another, so the top row is 5, 5, 5 and the bottom row 9, 9, 9.
        int prize = Stake * Game.ArcadeSlotSpec.SpecList[4].RewardRatio;
        long medals = Medals;
        Enter();
        Play("tap Spin");
        Dismiss(ConstString.UI_GameRoom_PleaseSelectMedalAndLine);
        Bet();
        Rig(drawn);

        Play("tap Spin");
        double begun = GameTime.Now;
        foreach (SlotReel reel in Machine.SlotShow.Reels)
        {
            // A reel must still be moving when the one before it has stopped, so they have to stop
            // one after another.
            Assert.True(reel.IsMoving);
            Until(() => !reel.IsMoving);
        }

        Assert.Equal(drawn, ShownMarks);
        // The time from the end of the spin sound to the stop of the last reel: not below zero,
        // and half a second at most.
        double silent = GameTime.Now - begun - SoundBook.Clip(GlobalEffectSoundManager.slotSpinSoundName)!.Length;
        Assert.InRange(silent, 0, .5);
        // Nobody watches them stand for long before the prizes are told.
        Assert.Equal($"{medals - Cost:#,##0}", Machine.SlotPlay.MedalCountLabel.Text);
        Play("wait 0.5");
        Assert.Equal($"{medals - Cost + prize:#,##0}", Machine.SlotPlay.MedalCountLabel.Text);
        // Loaded before the free spin is drawn. Its rows are 1, 4, 7 / 2, 5, 8 / 3, 6, 9, which
        // win nothing, so the medals stay as the first spin left them.
        Rig(1, 2, 3, 4, 5, 6, 7, 8, 9);
        Play("tap Spin", $"expect UiSysMsgSlotReward/Message Medals x{prize} won!", "expect UiSysMsgSlotReward/Message Free Spin won!");
        Until(() => Machine.SlotPlay.RewardEnd);

        Assert.Equal(Enumerable.Range(1, SlotMachineRules.MarkCount), ShownMarks);
        // Two requests, the paid spin and the free one, but only one Cost.
        Assert.Equal((2, medals - Cost + prize), (game.Proxy.Count(Spin), Medals));
        Play("tap UiWinSlotMachine/Close", $"expect {Result}/Net/Medals {prize - Cost}");
        Leave();
        Kill(game);
        Assert.Equal(medals - Cost + prize, Medals);
    }

    [Fact]
    public void AFreeSpinWonWithTheLastMedalsIsPlayed()
    {
        // Leaves exactly the price of one spin, taken from client and server alike, so the free
        // spin has to start with no medals at all.
        int spare = (int)Medals - Cost;
        AccountProcedure.Pay(CostType.Medal, spare);
        game.OnServer((realm, player) => realm.Wallet.Pay(player, CostType.Medal, spare));
        Enter();
        Bet();
        // Only the bottom row matches. The nine loaded rolls are used up by this spin, and the
        // free one falls back on the seeded numbers, which are the same in each run.
        Rig(1, 2, 9, 3, 4, 9, 5, 6, 9);
        Play("tap Spin", "expect UiSysMsgSlotReward/Message Free Spin won!");
        Until(() => Machine.SlotPlay.RewardEnd);
        Assert.Equal((2, 0), (game.Proxy.Count(Spin), Medals));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ClosingInMidSpinLosesNeitherPrizeNorFreeSpin(bool beforeTheAnswer)
    {
        long medals = Medals;
        Enter();
        Bet();
        Rig(1, 7, 9, 1, 7, 9, 1, 7, 9);
        // With the answer held back, the window is closed before the client knows what it won.
        // Otherwise the answer may arrive while the reels turn.
        Action? release = beforeTheAnswer ? game.Proxy.Hold(Spin) : null;
        Play("tap Spin", "wait 1", "key Escape", $"wait {Result}");
        release?.Invoke();
        Play($"expect {Result}/Won/Medals 100,000");
        Leave();

        game.Proxy.ClearRules();
        Play("tap Slot machine/Play");
        Bet();
        Rig(1, 2, 3, 4, 5, 6, 7, 8, 9);
        Play("tap Spin", "wait 7");
        // Cost is taken off once although two spins were made, so the free spin was kept while the
        // window was closed.
        Assert.Equal((true, medals - Cost + SlotMachineRules.JackpotMedals), (Machine.SlotPlay.RewardEnd, Medals));
    }

    [Fact]
    public void ARefusedSpinCostsNothingAndTheSceneEndsHoweverItsWindowsGo()
    {
        long medals = Medals;
        Enter();
        Assert.True(Room.LvRendering!.IsLevelLocked);
        Bet();
        game.Proxy.Refuse(Spin, ServerFailureType.CouchbaseLockFailed);
        Play("tap Spin");
        Dismiss(ConstString.UI_CouchBaseLockFailedErrorMsg);
        Assert.Equal((true, false, medals), (Machine.SlotPlay.RewardEnd, Machine.SlotShow.Reels.Exists(reel => reel.IsMoving), Medals));

        // The window is taken off the stack directly, not through its Close button, and the level
        // must still be unlocked in the end.
        Stack.RemoveWindowFromStack(Machine);
        Assert.Null(Stack.FindWindow<UiWinSlotMachineResult>());
        Play("tap UiWinGameRoom/Close", "tap MenuCategory_Inn");
        Assert.False(Room.LvRendering.IsLevelLocked);
    }

    [Fact]
    public void AGuestWhoArrivesDuringTheSceneIsSeenOnlyAfterIt()
    {
        Enter();
        HeroDataManager heroes = Game.PlayerData.HeroManager;
        // A hero without an actor is not yet in the inn, so this one can come in through the door
        // while the scene runs.
        HeroData guest = heroes.AllHiredHeroes.First(hero => hero.Actor is null);
        heroes.StartCreatingActor(guest);
        Until(() => guest.Actor is not null);
        Room.AddEnteringHeroFromDoor(guest, ActorFoeType.Friend, "JustStay", doorIndex: 0);
        Play("wait 2");
        Assert.True(guest.Actor!.Status.IsHidden);

        Stack.RemoveWindowFromStack(Machine);
        Await<UiWinGameRoom>();
        Assert.False(guest.Actor.Status.IsHidden);
    }

    private static void Enter()
    {
        EmptyTheInn();
        Open("Games");
        Play("tap Slot machine/Play");
    }

    private static void Bet() =>
        Play([.. Enumerable.Range(1, SlotMachineRules.LineCount).Select(line => $"tap Lines/Key {line}"), "tap Stakes/Key 2"]);

    private static void Leave()
    {
        Play($"tap {Result}/OK");
        Await<UiWinGameRoom>();
        Assert.False(Game.GlobalObjects.InnEventCameraControl.IsRunning);
    }

    /// <summary>The server's next draws are these marks.</summary>
    private void Rig(params int[] marks) => game.OnServer((realm, _) =>
    {
        // Turns each mark into the sum of the frequencies before it, the lowest roll that belongs
        // to it. With frequencies of 4, 3 and 2, the marks 1, 2 and 3 would give 0, 4 and 7.
        List<ArcadeSlotSpec> table = realm.Tables.ArcadeSlots.SpecList;
        realm.Random = new LoadedDice(new(marks.Select(mark => table.Take(mark - 1).Sum(before => before.Frequency))));
    });

    /// <summary>
    /// Hands out the queued rolls in order, then seeded numbers. Only Next without arguments is
    /// loaded.
    /// </summary>
    private sealed class LoadedDice(Queue<int> rolls) : Random(Seed: 1)
    {
        public override int Next() => rolls.TryDequeue(out int roll) ? roll : base.Next();
    }
}
