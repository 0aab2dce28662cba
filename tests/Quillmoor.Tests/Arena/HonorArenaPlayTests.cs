/*
 * Plays the honor arena through its windows with scripted taps. The constructor sets the clock,
 * enters the account and leaves the arena preview open, which is where the tests begin. They mix
 * scripts for Play with direct reads of the windows that Await returns, while Until runs the game
 * on until a condition holds. Client, server and clock hang on the one PlayedGame, which Dispose
 * takes down.
 */
using Quillmoor.Server.Services;
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.ArenaTests;

public sealed class HonorArenaPlayTests : IDisposable
{
    private readonly PlayedGame played = new();

    public HonorArenaPlayTests()
    {
        // A season for heroes of the first grade, whom the account has.
        played.Clock.Now = Start.AddDays(14);
        // The clock is moved before the client starts, so that the account enters with the season
        // already in place.
        played.StartOn("device");
        EnterAs("mid");
        EmptyTheInn();
        GoToTheArena();
    }

    public void Dispose() => played.Dispose();

    [Fact]
    public void ARivalIsChosenAndBeatenAfterARestartAndTheNextOneWins()
    {
        Play("tap UiWinHonorArenaPreview/EnterButton", "tap UiWinHonorArena/FightButton", "tap EnterButton");
        // The name is kept from the third row, since it is compared with the result window only
        // after the restart.
        HonorArenaMatchingListItem row = Await<UIWinPopUpHonorArenaMatchingList>().EnemyList[2].GetItem();
        string rival = row.NameLabel.Text;
        Tap(row.Contents);
        Play("tap UIWinPopUpHonorArenaMatchingList/EnterButton");
        Until(() => IsInBattle);
        // ConvertAll builds a list of its own, so the names outlast the restart, after which Foes
        // is read from the resumed battle.
        List<string> opponents = Foes.ConvertAll(foe => foe.HeroData.HeroSpec.UniqueName);
        played.StartOn("device");
        Play("wait Touch", "tap Start", "wait UiWinSimpleConfirm 60", "tap UiWinSimpleConfirm/OK");
        Until(() => IsInBattle);
        Assert.Equal(opponents, Foes.ConvertAll(foe => foe.HeroData.HeroSpec.UniqueName));

        Foes.ForEach(Slay);
        Play("wait GetRewardButton 30", "tap GetRewardButton");
        UiWinPopupHonorArenaResult result = Await<UiWinPopupHonorArenaResult>();
        Assert.Equal(rival, result.EnemyUserNameLabel.Text);
        // A win must raise the score: a text that ends in " +12" passes, one that ends in " -12"
        // does not.
        Assert.Matches(@" \+\d+$", result.ScoreDeltaLabel.Text);
        Play("tap UiWinPopupHonorArenaResult/Next", "tap UIWinPopUpHonorArenaMatchingList/EnterButton");
        Until(() => IsInBattle);
        Play("tap ExitButton", "tap UiWinSimpleConfirm/OK");
        Assert.True(Await<UiWinPopupHonorArenaResult>().LoseSprite.Owner.Active);
        // Two rivals were met, the second lost by leaving. Resuming the first fight must not use
        // up stock again, so 3 of 5 are left.
        Play("tap UiWinPopupHonorArenaResult/Arena", "expect UiWinHonorArena/Stock 3/5");
    }

    [Fact]
    public void RivalsAreRefreshedForNothingThenForGemsAndNobodyAsksInALoop()
    {
        Play("tap UiWinHonorArenaPreview/EnterButton", "tap UiWinHonorArena/FightButton", "tap EnterButton", "wait UIWinPopUpHonorArenaMatchingList");
        // With five free refreshes the taps show 4/5 down to 1/5. The loop stops there because the
        // fifth, tapped below, brings up ForGems instead of a zero.
        for (int left = HonorArenaRules.MaxFreeRefreshes - 1; left > 0; left--) Play("tap RefreshButton", $"expect Free/Number {left}/5");
        Play("tap RefreshButton", "wait ForGems", "tap RefreshButton", "tap UiWinSimpleConfirmUseGem/OK");
        int asked = played.Proxy.Count("/honorarena/checkfreerefreshcount");
        Play("wait 20");
        Assert.Equal(asked, played.Proxy.Count("/honorarena/checkfreerefreshcount"));
        // An hour gives one refresh back, and the client may send just one request to learn of it.
        Play("skip 1h", "expect Free/Number 1/5");
        Assert.Equal(asked + 1, played.Proxy.Count("/honorarena/checkfreerefreshcount"));
    }

    [Fact]
    public void AWinnerSeatsAChampionAndChoosesARuneOnce()
    {
        Play("tap Grade3/HallOfFame", "wait UIWinPopUpHonorArenaHallOfFame", "tap UIWinPopUpHonorArenaHallOfFame/Mascot",
            "tap UIWinPopUpHonorArenaWinnerInfo/OK", "tap UIWinPopUpHonorArenaHallOfFame/OK", "tap UiWinHonorArenaPreview/Close");
        played.RestartAfter((realm, player) =>
        {
            HonorWinner[] winners = [.. realm.Map<HonorWinner>("honor-winners").TakeLast(HonorArenaRules.Grades)];
            foreach (HonorWinner winner in winners)
            {
                winner.UserId = player.UserId;
                winner.Champion = "";
                winner.IsGrandSlam = winner == winners[^1];
            }
        });

        GoToTheArena();
        StandardIconDefaultHolders party = Await<UIWinPopUpHonorArenaSelectWinnerCharacter>().PartyMemberIcons;
        // Index 1 serves both the name and the tap, so the hero awaited in the owner's room is the
        // one picked here.
        string champion = party.Icons[1].HeroIconControl.TargetHeroData!.HeroSpec.UniqueName;
        Tap(party.IconHolders[1]);
        Play("tap UIWinPopUpHonorArenaSelectWinnerCharacter/OK", "tap UiWinSimpleConfirm/OK");
        Dismiss(ConstString.UI_HonorArena_SelectWinnerCharacterDone);
        Play("tap UIWinPopUpHonorArenaSelectRewardRune/OK", "tap UiWinSimpleConfirm/OK", "tap UiWinSimpleNotification/OK",
            "gone UIWinPopUpHonorArenaSelectRewardRune");
        LevelData study = Game.PlayerData.LevelManager.FindLevel(LevelType.InnOwnerRoom)!;
        Until(() => study.NpcActors.Exists(seated => seated.HeroData.HeroSpec.UniqueName == champion));

        Play("tap UiWinHonorArenaPreview/Close", "wait 1");
        UiWinHonorArenaPreview.Create();
        // The extra seconds give a repeated question time to open. The preview must still be on
        // top afterwards.
        Play("wait UiWinHonorArenaPreview", "wait 3");
        Assert.IsType<UiWinHonorArenaPreview>(Stack.Peek());
    }

    /// <summary>
    /// Starts from the inn and returns once the preview is open, so it also serves after a restart.
    /// </summary>
    private static void GoToTheArena() =>
        Play("drag BaseUIPanel -500 0", "tap Arenas/Group", "wait 1", "tap Arenas/Honor arena", "wait UiWinHonorArenaPreview");
}
