/*
 * Plays the same fight twice with different stays behind its windows and compares the records as
 * text. Fight does the playing, Enter brings a fresh game to its first battle, and Standing turns
 * the moment into one line. The second test instead starts a training room scene over a running
 * fight and sees it through to the end.
 */
using Hearth;
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.InfiniteTests;

/// <summary>A run that windows have covered for minutes is the same run as one that they have covered for a moment.</summary>
public sealed class HeldRunTests
{
    private const string Potions = nameof(UiWinPopUpSelectHelpItem), Drawn = nameof(UiWinPopUpCashShopHeroGachaResult);
    private const int OneHero = 1;

    private static InfiniteDungeonController Run => Game.InfiniteDungeonController;

    /// <summary>
    /// One run leaves windows open for a moment, the other for over a minute. The lists must match
    /// line by line, which works because each call to Fight starts its own game.
    /// </summary>
    [Fact]
    public void NeitherTheScoreNorTheAidsNorAnybodyNoticesHowLongAWindowWasOpen() => Assert.Equal(Fight("wait 0.2"), Fight("skip 1m", "wait 2"));

    /// <summary>The details of a hero lead there from any fight.</summary>
    [Fact]
    public void ASceneInTheInnThatBeginsOverAFightComesToItsEnd()
    {
        using PlayedGame played = new();
        Enter(played, "late");
        UiWinTrainingRoom.Create();
        Play("tap Reinforce/StandardIcon", "tap Stepper/Plus", "tap Reinforce/OK",
            "wait WinPopUpHeroReinforceResult 60", "tap WinPopUpHeroReinforceResult/OK", "tap UiWinTrainingRoom/Close");
    }

    /// <param name="stay">What passes behind each window.</param>
    /// <returns>How things stand from time to time.</returns>
    private static List<string> Fight(params string[] stay)
    {
        using PlayedGame played = new();
        Enter(played, "mid");
        List<string> moments = [];

        // A potion and then a swap are under way before the first record, so that their remaining
        // times are compared too.
        Open("tap UsePotion/StandardIcon", Potions);
        Play($"tap {Potions}/Slot 0/StandardIcon", $"tap {Potions}/OK", $"gone {Potions}");
        Open("tap HeroTag", nameof(UiWinPopupHeroTagDialog));
        UiWinPopupHeroTagDialog swap = Window<UiWinPopupHeroTagDialog>();
        // The order matters: first the hero who comes in, then the one who makes room.
        Tap(swap.HeroHolder.Icons[^1].Owner);
        Tap(swap.HeroSelector.Icons[0].Owner);
        Play("gone UiWinPopupHeroTagDialog", "wait 2");
        moments.Add(Standing());

        // Seconds that are saved bring mimics, so each that passed behind a question would cost points.
        Ask();
        Foes.ForEach(Slay);
        Ask();
        // Slays until a living foe is on its way but not yet in battle, so that the record catches
        // bodies in motion, where lost or extra time shows in the positions.
        Until(() =>
        {
            Foes.ForEach(Slay);
            return Dungeon.AllEnemyList.Exists(foe => foe is { AmIAlive: true, Status.IsInBattle: false, moveControl.isMoving: true });
        });
        moments.Add(Standing());

        // What a window shows goes on.
        Open("tap TopPanel/Shop", nameof(UiWinCashShop));
        // The tile is found by its spec index, as its place in the shop says nothing about what it
        // sells.
        Tap(Window<UiWinCashShop>().Owner.FindAll<UICashShopItem>().Find(tile => tile.ConnectedData?.Spec.UniqueIndex == OneHero)!.PurchaseButton);
        Play("tap UiWinSimpleConfirm/OK", "wait Again 30", $"tap {Drawn}/OK", "tap UiWinCashShop/Close", "gone UiWinCashShop", "wait 2");
        moments.Add(Standing());
        return moments;

        // The stay comes after the window is there, so the time passes behind it and not before
        // it.
        void Open(string command, string window) => Play([command, "wait " + window, .. stay]);

        // Asks to leave and then declines, which covers the fight with a question but lets the run
        // go on.
        void Ask()
        {
            Open("key Escape", nameof(UiWinSimpleConfirm));
            Play("tap UiWinSimpleConfirm/Cancel", "gone UiWinSimpleConfirm");
        }
    }

    /// <summary>
    /// The caller owns the game and disposes of it; this returns once the first battle has begun.
    /// </summary>
    private static void Enter(PlayedGame played, string account)
    {
        played.StartOn("device");
        EnterAs(account);
        EmptyTheInn();
        Play("enter MimicCellar_01");
        Until(() => IsInBattle);
    }

    /// <summary>
    /// Holds the game clock, score, both remaining times and each body's place and health. Friends
    /// come before foes, in list order, so a changed order counts as a difference too.
    /// </summary>
    private static string Standing()
    {
        BattleDungeonPlayingUI hud = (BattleDungeonPlayingUI)Dungeon.UIController.PlayingUI!;
        IEnumerable<string> bodies = Dungeon.AllFriendList.Concat(Dungeon.AllEnemyList)
            .Select(body => $"{body.HeroData.HeroSpec.UniqueName} {body.Position:0.00} {body.HeroData.Parameters.CurHP}");
        return $"{GameTime.Now:0.000}: {Run.CurrentScore} points, swap {hud.HeroTagCoolTimeSprite.FillAmount:0.000}, "
            + $"potion {hud.HelpItemRemainTimeSprite.FillAmount:0.000}, {string.Join(", ", bodies)}";
    }
}
