/*
 * Sends heroes to play at the game room's machines and follows the medals, gems and daily play
 * counts that result. A play starts by picking a hero in the selection window, and ends by being
 * collected, bought off with gems or cancelled. Where a test needs a special account state, it
 * writes the same value on the server and in the client's account, so that the two agree. Refusals
 * set on the proxy stand in for server failures until ClearRules lifts them.
 */
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.GameRoomTests;

public sealed class GameMachineTests : GameRoomTest
{
    private const string Selection = nameof(UiWinPopUpSelectGameMachineUser), Result = nameof(UiWinPopUpGameMachineResult);

    private static ArcadeGuestSpec First => Game.ArcadeGuestSpec.SpecList[0];

    [Fact]
    public void AFavouriteHeroPlaysAcrossARestartAndBringsTheBonus()
    {
        Open("Guests");
        Assert.Equal(3, Window<UiWinGameRoom>().Owner.FindAll<UiGameMachineItem>().Count);
        Play("tap Machine/Start", $"tap {Selection}/OK");
        Dismiss(ConstString.UI_NoSelectedHeroPopUpMsg);
        Play("tap Heroes/StandardIcon");
        HeroData hero = Assert.Single(Window<UiWinPopUpSelectGameMachineUser>().Picker.Selected);
        // The bonus needs a condition that the picked hero meets, so the first such row is made
        // the favourite of machine 0.
        int favourite = Game.ArcadeGuestConditionSpec.SpecList.First(row => GameMachineRules.IsRecommended(hero.HeroSpec, row)).UniqueIndex;
        game.ChangeOnServer(account => account.GameMachineRecommendConditionIndexList[0] = favourite);
        PlayedGame.Account.GameMachineRecommendConditionIndexList[0] = favourite;
        Play($"tap {Selection}/OK", "wait Machine/Cancel");

        Kill(game);
        long medals = Medals;
        Play("skip 1h", "wait 1");
        Assert.True(IsMarked(MenuItemType.GameRoom));
        Open("Guests");
        Play("tap Machine/Collect", $"expect {Result}/Bonus/Medals {First.BonusMedal}", $"tap {Result}/Again", "wait Machine/Cancel");

        Assert.Equal(medals + First.RewardMedal + First.BonusMedal, Medals);
        // Again has put the same hero back on the machine, so its new play has begun and there is
        // nothing left to collect.
        Assert.Equal(hero.InstanceID, Game.GameMachineManager.GetGameMachinesInFloor()[0].User?.InstanceID);
        Assert.False(IsMarked(MenuItemType.GameRoom));
    }

    [Fact]
    public void OnePlayIsBoughtOffAndOneGivenUpAndARefusalShowsNoPrize()
    {
        long gems = PlayedGame.Account.GemCount;
        Open("Guests");
        StartPlay();
        game.Proxy.Refuse("/completeusing", ServerFailureType.CouchbaseLockFailed);
        Play("tap Machine/Finish", "tap UiWinSimpleConfirmUseGem/OK");
        Dismiss(ConstString.UI_CouchBaseLockFailedErrorMsg);
        Assert.Null(Stack.FindWindow<UiWinPopUpGameMachineResult>());

        game.Proxy.ClearRules();
        Play("tap Machine/Finish");
        // The price is read while the confirmation is open, because the OK in the next step closes
        // it.
        int price = Await<UiWinSimpleConfirmUseGem>().Cost.Amount;
        Play("tap UiWinSimpleConfirmUseGem/OK", $"tap {Result}/Again");
        // Taken after the first play's prize, so the comparison below shows that a cancelled play
        // pays nothing. It still counts towards the limit: two of the plays are used.
        long medals = Medals;
        Play("tap Machine/Cancel", "tap UiWinSimpleConfirm/OK", "gone Machine/Cancel", $"expect Machine/Plays 2/{First.MaxPlayCount}");

        Assert.True(price > 0);
        // Only one price is missing, so the refused attempt cost no gems.
        Assert.Equal((gems - price, medals), (PlayedGame.Account.GemCount, Medals));
    }

    [Fact]
    public void TheLimitEndsAtMidnightAlsoIfTheFirstRequestFails()
    {
        game.ChangeOnServer(account => account.GameMachinePlayCnt[0] = First.MaxPlayCount);
        PlayedGame.Account.GameMachinePlayCnt[0] = First.MaxPlayCount;
        Open("Guests");
        Play("tap Machine/Start", "tap Heroes/StandardIcon", $"tap {Selection}/OK");
        Dismiss(ConstString.UI_GameRoom_GuestSlot_DailyPlayCountOver);

        // The first request after midnight fails, and the player's window must stay on top with no
        // error over it. A minute later the client has asked again, this time with success.
        game.Proxy.Refuse("/gamemachineplaycnt", ServerFailureType.CouchbaseLockFailed);
        Play("skip 14h", "wait 1");
        Assert.IsType<UiWinPopUpSelectGameMachineUser>(Stack.Peek());
        game.Proxy.ClearRules();
        Play("skip 1m", "wait 1");

        // The new day has cleared the picked hero, so one is tapped again before OK.
        Assert.Empty(Window<UiWinPopUpSelectGameMachineUser>().Picker.Selected);
        Play("tap Heroes/StandardIcon", $"tap {Selection}/OK", $"expect Machine/Plays 1/{First.MaxPlayCount}");
        Assert.All(Game.ArcadeGuestConditionSpec.SpecList, row => Assert.NotNull(GameMachineRecommendConditionLabel.TextOf(row)));
    }

    private static void StartPlay() => Play("tap Machine/Start", "tap Heroes/StandardIcon", $"tap {Selection}/OK", $"gone {Selection}");
}
