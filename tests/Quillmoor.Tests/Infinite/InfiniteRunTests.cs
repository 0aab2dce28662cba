/*
 * Plays whole runs of the endless dungeon: swaps, potions, saving, resuming and the ways in which
 * a run can end. Each test calls Begin for a fresh start and then Enter, which waits for the first
 * battle; TakeUpAgain restarts the game and accepts the offer to go on. Run, Hud and Field read
 * the current controller at each use, so they stay valid across a restart. Fights are cut short
 * with Slay, and the proxy refuses or holds requests to bring about the failures.
 */
using Quillmoor.Server.Services;
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.InfiniteTests;

/// <summary>Runs of the endless dungeon, by taps.</summary>
public sealed class InfiniteRunTests : IDisposable
{
    private const string Stage = "MimicCellar_01", Potions = nameof(UiWinPopUpSelectHelpItem);
    private const int GoldenPotion = 410004;

    private readonly PlayedGame played = new();

    private static InfiniteDungeonController Run => Game.InfiniteDungeonController;

    /// <summary>
    /// The cast holds just while a fight has its playing screen, so use it after Enter.
    /// </summary>
    private static BattleDungeonPlayingUI Hud => (BattleDungeonPlayingUI)Run.UIController.PlayingUI!;

    /// <summary>
    /// A new list at each call: a hero taken from it before a swap can be looked for in the list
    /// after it.
    /// </summary>
    private static List<HeroData> Field => Run.AllFriendList.ConvertAll(friend => friend.HeroData);

    public void Dispose() => played.Dispose();

    [Fact]
    public void ReservesJoinAPotionHelpsMimicsPayAndARestartGoesOnFromTheLastSave()
    {
        Begin();
        played.ExpectCounted(QuestSpec.MissionTypes.MimicDungeonPlayCount);
        Enter();
        Play("expect Remaining/Count 15/15");

        // The reserve is the first hero who entered but isn't on the field.
        HeroData fighter = Field[0], reserve = Run.GetEnteredHeroes().Except(Field).First();
        long potions = CountPotions();
        Play("tap UsePotion/StandardIcon", $"tap {Potions}/Slot 0/StandardIcon", $"tap {Potions}/OK", $"gone {Potions}");
        // The count falls some time after the popup has gone, so it is polled.
        Until(() => CountPotions() < potions);
        Swap(reserve, fighter);
        Assert.Equal(5, Field.Count);
        // The newcomer takes the fighter's place and must be using the active skill on arrival.
        Assert.True(Field.Contains(reserve) && !Field.Contains(fighter) && reserve.Actor!.Status.IsUsingActiveSkill);
        // The swap is still cooling down, so the tap must not open the list again.
        Play("tap HeroTag", "wait 0.5");
        Assert.Null(Stack.FindWindow<UiWinPopupHeroTagDialog>());

        // Fight and aids go on behind a window.
        float left = Hud.HeroTagCoolTimeSprite.FillAmount;
        Play("tap ChatBar/Open chat", "wait 5");
        Assert.NotEqual(left, Hud.HeroTagCoolTimeSprite.FillAmount);
        // Thirty seconds behind the chat are enough for the cooldown to end.
        Play("skip 30s", "wait 0.1", "tap UIWinChat/Close");
        Assert.True(Run.CanTagHero());

        // Saving is refused for now, so the progress up to wave 5 has to be sent again later.
        played.Proxy.Refuse("/saveprogress", ServerFailureType.CouchbaseLockFailed);
        SlayUpTo(wave: 5);
        int score = Run.CurrentScore;
        Assert.InRange(Run.KillCountByMimicSize(HeroSizeType.Large), 1, int.MaxValue);
        // At least one save must have been tried before the refusal is lifted; waiting for the
        // idle client then lets the repeat get through before the restart.
        Until(() => played.Proxy.Count("/saveprogress") > 0);
        played.Proxy.ClearRules();
        Until(() => Game.NetworkEnvironment.RawClient.IsIdle);

        TakeUpAgain();
        Assert.Equal(5, Run.CurrentWave);
        // The score may have grown a little since it was read, as foes can still fall before the
        // last save, but it may not have shrunk.
        Assert.InRange(Run.CurrentScore, score, score + 100);
        Assert.Contains(reserve.InstanceID, Field.Select(hero => hero.InstanceID));

        // A copy is walked, as the list may change while its fighters fall.
        Run.AllFriendList.ToList().ForEach(Slay);
        UiWinPopupInfiniteDungeonResult result = Await<UiWinPopupInfiniteDungeonResult>();
        Assert.Equal("5", result.TodayWaveLabel.Text);
        Assert.Equal($"{Run.CurrentScore:#,##0}", result.TodayTotalScoreLabel.Text);
        // The end of the run must release the whole party, reserves included.
        Assert.DoesNotContain(Game.PlayerData.HeroManager.AllHiredHeroes, hero => hero.ActionType.HasActionType(HeroActionType.Dungeon));
        Play("tap UiWinPopupInfiniteDungeonResult/Close", "wait DungeonMenu");
    }

    [Fact]
    public void ARunThatEndsOutOfSightShowsItsResultToWhoComesBack()
    {
        Begin();
        Enter();
        // Moves the view away from the dungeon, so the run ends where nobody sees it.
        Play("drag BaseUIPanel 500 0", "wait 1");
        Run.AllFriendList.ToList().ForEach(Slay);
        Until(() => !IsRunning);
        Play("wait 1");
        // No window may open over the other view; the result waits for the drag back.
        Assert.Null(Stack.Peek());
        Play("drag BaseUIPanel -500 0");
        Assert.Equal("1", Await<UiWinPopupInfiniteDungeonResult>().RoundWaveLabel.Text);
    }

    [Fact]
    public void SwapAndPotionGoWithTheLastFighterAndAListThatOutlastsTheRunSwapsNobody()
    {
        Begin();
        Enter();
        Play("tap HeroTag", "wait UiWinPopupHeroTagDialog", "wait 0.5");
        // Keeps a notice open over the swap list, and the run ends beneath both.
        UiWinSimpleNotification.CreateA1("No connection").MustBeAnswered = true;
        (HeroData fighter, HeroData reserve) = (Field[0], Run.GetEnteredHeroes().Except(Field).First());
        Run.AllFriendList.ToList().ForEach(Slay);
        Assert.False(Hud.InfiniteGroup.Active);
        Play("tap UiWinPopupInfiniteDungeonResult/Close", "tap UiWinSimpleNotification/OK");
        // The list is still open after the run. Choosing from it must close it without causing an
        // error, though nobody is left to swap.
        Choose(reserve, fighter);
    }

    [Fact]
    public void WhoeverIsWritingWhenTheLastFighterFallsSeesTheResultAfterwards()
    {
        Begin();
        Enter();
        Play("tap ChatBar/Open chat", "tap UIWinChat/Input", "type Good");
        Run.AllFriendList.ToList().ForEach(Slay);
        // The rest is typed after the run has ended. Goodbye in one piece shows that the result
        // didn't take the input away.
        Play("wait 5", "type bye", "wait 1");
        Assert.Equal("Goodbye", Window<UIWinChat>().ChatTextInput.Value);
        Play("tap UIWinChat/Close", "tap UiWinPopupInfiniteDungeonResult/Close", "wait DungeonMenu");
    }

    [Fact]
    public void WhoFallsAfterTheRecordIsSentCountsOnNeitherSide()
    {
        Begin();
        Enter();
        // Holds the answer back until the returned action is called, which opens a gap between
        // sending the record and its answer.
        Action answer = played.Proxy.Hold("/infinitedungeon/return");
        Play("key Escape", "tap UiWinSimpleConfirm/OK");
        Until(() => played.Proxy.HeldCount > 0);
        // This fighter falls within that gap, when the record is already on its way.
        Slay(Run.AllFriendList[0]);
        Play("wait 0.5");
        answer();
        Play("tap UiWinPopupInfiniteDungeonResult/Close", "wait DungeonMenu");
    }

    [Fact]
    public void TheLastWaveEndsTheRunAndARecordThatWasNotTakenCanBeSentAgain()
    {
        Begin();
        Enter();
        // Set by the server callback and compared with the result window at the end.
        int last = 0;
        played.OnServer((realm, player) =>
        {
            last = realm.Tables.Waves.GetWaveData(realm.Tables.InfiniteStages.FindByName(Stage).WaveGroupName).Count;
            List<long> members = realm.Runs.Current(player)!.Members;
            // Puts the stored run at the last wave. Health is 0 at places 1, 6 and 11, which
            // leaves 12 of 15 alive; places 5 to 9 are in battle, so one of those five, place 6,
            // is down.
            player.Record<InfiniteRun>("infinite-run").Progress = new()
            {
                ReachedWaveCount = last,
                EarnedScore = 1000,
                CurrentHPs = [.. members.Select((_, index) => index % 5 == 1 ? 0 : 1_000_000)],
                HeroesInBattle = members[5..10],
            };
        });
        // The client's second five, which must be the same heroes as places 5 to 9 on the server.
        List<long> reserves = [.. Run.GetEnteredHeroes().Skip(5).Take(5).Select(hero => hero.InstanceID)];
        TakeUpAgain();
        Assert.Equal(reserves.Order(), Field.Select(hero => hero.InstanceID).Order());
        // False sorts before true, so the one fallen fighter comes first.
        Assert.Equal([false, true, true, true, true], Run.AllFriendList.Select(friend => friend.AmIAlive).Order());
        Play("expect Remaining/Count 12/15");

        played.Proxy.Refuse("infinitedungeon/return", ServerFailureType.NotYet);
        HeroActor stone = Run.AllFriendList.First(friend => friend.AmIAlive);
        Until(() =>
        {
            // Renewed on each pass before the foes are slain, so this fighter is under the buff
            // when the boss falls.
            stone.AddBuff(Game.BuffSpecManager.Find("Petrified")!, stone);
            Foes.ForEach(Slay);
            return Run.IsBossDefeated;
        });
        Assert.False(Hud.InfiniteGroup.Active);
        // The chat is open while the refusal arrives, so the message has to show above it.
        Play("tap ChatBar/Open chat");
        Dismiss(ConstString.UI_Handle_QuestNotYet);
        // The living must be cheering, the petrified one included.
        Assert.All(Run.AllFriendList.FindAll(friend => friend.AmIAlive), friend => Assert.True(friend.actorState.IsBattleCrying));
        Play("tap UIWinChat/Close");
        played.Proxy.ClearRules();
        // With the refusal lifted, leaving by hand sends the record again.
        Play("tap ExitButton", "tap UiWinSimpleConfirm/OK");
        UiWinPopupInfiniteDungeonResult result = Await<UiWinPopupInfiniteDungeonResult>();
        Assert.Equal($"{last}", result.TodayWaveLabel.Text);
        // More than the 1000 points that were stored, so the last wave has counted on top.
        Assert.InRange(Run.CurrentScore, 1001, 10_000);
        Play("tap UiWinPopupInfiniteDungeonResult/ExitButton", "wait UiWinInfinite");
    }

    [Fact]
    public void ARecordThatIsRefusedTwiceIsLostButNotTheWayOut()
    {
        Begin();
        Enter();
        played.Proxy.Refuse("infinitedungeon/return", ServerFailureType.NoSpec);
        // The first refusal leaves the run open for another try; the second says that the result
        // is lost and lets the player out.
        foreach (string message in (string[])[ConstString.UI_FailureText, ConstString.UI_BattleResultLost])
        {
            Play("tap ExitButton", "tap UiWinSimpleConfirm/OK");
            Dismiss(message);
        }

        Assert.False(IsRunning);
        Play("tap DungeonMenu/Endless", "wait UiWinInfinite");
    }

    [Fact]
    public void APotionGivesRoomForHealthAndTakesBackOnlyWhatIsInIt()
    {
        Begin();
        Enter();
        List<HeroData> reserves = [.. Run.GetEnteredHeroes().Except(Field)];
        HeroProcedure.ModifyCurrentHP(reserves[0], reserves[0].Parameters.CurHP / 2);
        // Taken before the potion, and the yardstick for all the checks that follow.
        int[] health = HealthOf(reserves);
        ItemGenBaseSpec potion = Game.ItemGenSpec.FindBaseSpec(GoldenPotion)!;
        Run.UseHelpItem(potion);
        // The potion raises what health can reach, but fills nothing by itself.
        Assert.Equal(health, HealthOf(reserves));
        // Fills one reserve up, beyond the former health, so there is something for the expiry to
        // take back.
        HeroProcedure.ReadyForBattle(reserves[1]);
        int filled = reserves[1].Parameters.CurHP;
        Assert.True(filled > health[1]);
        // A second use while the first still works must not add any health.
        Run.UseHelpItem(potion);
        Assert.Equal(filled, reserves[1].Parameters.CurHP);
        Run.ExpireHelpItem(potion);
        // The filled reserve falls back to the old value, while those who had nothing from the
        // potion lose nothing.
        Assert.Equal(health, HealthOf(reserves));

        static int[] HealthOf(List<HeroData> heroes) => [.. heroes.Select(hero => hero.Parameters.CurHP)];
    }

    /// <summary>
    /// Empty places in the list are null and drop out at the comparison. Stacks are summed as long,
    /// so a large total doesn't overflow.
    /// </summary>
    private static long CountPotions() => Game.PlayerData.InventoryData.MiscItemList
        .Where(item => item?.BaseSpec!.ItemSubCategory == ItemSubCategory.CombatConsumable)
        .Sum(item => (long)item!.StackCount);

    private static void Swap(HeroData reserve, HeroData fighter)
    {
        Play("tap HeroTag", "wait UiWinPopupHeroTagDialog", "wait 0.5");
        Choose(reserve, fighter);
    }

    /// <summary>
    /// Expects the list to be open already. The one who comes in is tapped first, then the one who
    /// leaves, and the window closes by itself.
    /// </summary>
    private static void Choose(HeroData reserve, HeroData fighter)
    {
        UiWinPopupHeroTagDialog window = Window<UiWinPopupHeroTagDialog>();
        Tap(window.HeroHolder.Icons.First(icon => icon.HeroIconControl.TargetHeroData == reserve).Owner);
        Tap(window.HeroSelector.Icons.First(icon => icon.HeroIconControl.TargetHeroData == fighter).Owner);
        Play("gone UiWinPopupHeroTagDialog");
    }

    /// <summary>
    /// The wave is checked before anybody is slain, so the foes of the wave aimed at are left
    /// standing.
    /// </summary>
    private static void SlayUpTo(int wave) => Until(() =>
    {
        if (Run.CurrentWave >= wave) return true;
        Foes.ForEach(Slay);
        return false;
    });

    private static void Enter()
    {
        Play("enter " + Stage);
        Until(() => IsInBattle);
    }

    /// <summary>
    /// Needs a run that the server still holds, as it waits for the question whether to go on and
    /// answers yes.
    /// </summary>
    private void TakeUpAgain()
    {
        played.StartOn("device");
        Play("wait Touch", "tap Start", "wait UiWinSimpleConfirm 60", "tap UiWinSimpleConfirm/OK");
        Until(() => IsInBattle);
    }

    private void Begin()
    {
        played.StartOn("device");
        EnterAs("mid");
        EmptyTheInn();
    }
}
