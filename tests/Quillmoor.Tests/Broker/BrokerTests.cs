/*
 * Plays the farewell of heroes through the mercenary broker, from the choice in the trade window
 * to the result and the state kept by the server. Every test enters with a prepared account, opens
 * the window, ticks heroes and accepts. Choose does the ticking and hands back the window, and
 * Confirm answers the questions in between. PlayedGame runs the game and is disposed of after each
 * test.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.BrokerTests;

public sealed class BrokerTests : IDisposable
{
    private readonly PlayedGame game = new(patches: true);

    public BrokerTests() => game.StartOn("device");

    private static MercenaryTradeEventNPCControl Broker => Game.MercenaryBrokerManager.NpcControl;

    private static List<HeroData> Hired => Game.PlayerData.HeroManager.AllHiredHeroes;

    public void Dispose() => game.Dispose();

    [Fact]
    public void SevenHeroesLeaveThroughTheGateForWhatTheWindowPromised()
    {
        EnterAs("mid");
        // The broker has to be ready before the trade starts. The same indicator disappears during
        // the scene and returns when it is over.
        Until(() => Broker.ReturnQuestButtonIndicator is not null);
        int heroes = Hired.Count;
        long honor = Game.PlayerData.AccountData.Mileage;
        Play("open UiWinHeroManagement", "tap Return");
        // The promise is read before confirming, since it is compared both with the result window
        // and with the honor credited at the end.
        string promised = Choose(7).HonorPointReward.Text;
        Confirm();

        Until(() => Game.GlobalObjects.InnEventCameraControl.IsRunning);
        Assert.Null(Broker.ReturnQuestButtonIndicator);
        int windows = Stack.Count;
        Play("key Escape");
        // Escape must neither close nor open a window while the scene is running.
        Assert.Equal(windows, Stack.Count);
        Until(() => MercenaryTradeEventNPCControl.Room!.FriendActors.Count(body => body.actorState.IsRunning) >= 2);
        Assert.Equal(promised, Await<UiWinMercenaryTradeResult>().HonorPointReward.Text);
        Assert.Equal((1, heroes - 7), (Stack.Count, Hired.Count));
        Play("tap UiWinMercenaryTradeResult/OK");
        Until(() => Broker.ReturnQuestButtonIndicator is not null);

        // Starting and entering again shows that the loss of the heroes and the gain in honor
        // outlast the session.
        game.StartOn("device");
        EnterAgain();
        Assert.Equal((heroes - 7, honor + int.Parse(promised)), (Hired.Count, Game.PlayerData.AccountData.Mileage));
    }

    [Fact]
    public void WithoutTheBrokerATradeEndsWithoutItsScene()
    {
        EnterAs("mid");
        // With the inn emptied there is no broker to play the scene, so the result window must
        // come without it.
        EmptyTheInn();
        int heroes = Hired.Count;
        MercenaryTradeIndicator.Process(tutoHero: null);
        Choose(2);
        Confirm();
        Await<UiWinMercenaryTradeResult>();
        Assert.Equal((1, heroes - 2), (Stack.Count, Hired.Count));
    }

    [Fact]
    public void AFarewellAlwaysAsksOnceAndNamesWhoIsDearestFirst()
    {
        game.EnterAs(AccountPreset.Mid, (realm, player) => realm.Roster.Hire(player, realm.Tables.Heroes.FindByName("Pip_01")));
        MercenaryTradeIndicator.Process(tutoHero: null);
        InventoryControllerHero list = Await<UiWinMercenaryTrade>().HeroController;
        IEnumerable<HeroData> free = list.IconDataList.Select(entry => entry.TargetData!)
            .Where(hero => hero.ActionType.IsActionType(HeroActionType.DoNothing) && !hero.IsLocked);
        List<bool> precious = [.. free.Select(hero => PreciousRules.IsPrecious(hero))];
        // False sorts before true, so this demands that the common heroes come first and the
        // precious ones last.
        Assert.Equal(precious.Order(), precious);
        List<InventoryIconHero> icons = [.. list.Icons];
        // One hero who is in a party and one common hero are ticked. The question must name the
        // first of them.
        HeroData fighter = Tick(FormationDataManager.IsHeroInParty);
        HeroData common = Tick(hero => !PreciousRules.IsPrecious(hero));
        Play($"expect UiWinMercenaryTrade/OK {ItemTexts.Counted(ConstString.UI_MercenaryTradeTitle, 2)}", "tap UiWinMercenaryTrade/OK");
        string[] question = Await<WinHighGradeIncludedNotification>().GradeIncludedMessageLabel.Text.Split('\n');
        Assert.Contains(question, line => line.Contains(UiWinHeroDetailUpdatorName.NameOf(fighter)));

        Play("tap WinHighGradeIncludedNotification/Cancel", "gone WinHighGradeIncludedNotification", "wait .5");
        // A second tap on the same hero takes the tick away, so only the common one leaves. The
        // question still comes, though nobody precious is left in the choice.
        Tick(hero => hero == fighter);
        Play("tap UiWinMercenaryTrade/OK", "tap WinHighGradeIncludedNotification/OK", "wait WinPopUp2C1", "wait UiWinMercenaryTradeResult 60");
        Assert.True(Hired.Contains(fighter) && !Hired.Contains(common));

        HeroData Tick(Predicate<HeroData> suits)
        {
            // Locked heroes and those with an owner party are skipped. If nobody suits, First
            // throws and the test fails here.
            InventoryIconHero icon = icons.First(
                icon => icon.CurrentIconContext?.TargetData is { OwnerPartyID: 0, IsLocked: false } hero && suits(hero));
            Tap(icon.IconHandler.Owner);
            return icon.CurrentIconContext!.TargetData!;
        }
    }

    [Fact]
    public void TheLastFourAreNotEvenOffered()
    {
        EnterAs("new");
        MercenaryTradeIndicator.Process(tutoHero: null);
        Play("tap UiWinMercenaryTrade/OK");
        Dismiss(ConstString.UI_NoSelectedHeroPopUpMsg);
        Choose(1);
        // A single hero is already too many for this account, so the trade is refused with a
        // warning.
        Play("tap UiWinMercenaryTrade/OK");
        Dismiss(ConstString.UI_Mercenary_Warning4Herores);
    }

    [Fact]
    public void ASortLeavesTheTwinsOfThoseWhoLeaveToBeChosen()
    {
        EnterAs("late");
        MercenaryTradeIndicator.Process(tutoHero: null);
        InventoryControllerHero list = Choose(1).HeroController;
        Play("tap UiWinMercenaryTrade/Sort", "tap UIWinPopUpHeroSortFilter/OK", "wait 1");
        Assert.Equal(list.IconDataList.Min(entry => entry.TargetData!.HeroSpec.Grade), list.IconDataList[0].TargetData!.HeroSpec.Grade);
        // The tick must survive the sort, and it must still be the only one.
        HeroData leaving = Assert.Single(list.IconDataList, entry => entry.IsChecked).TargetData!;
        List<InventoryIconContext<HeroData>> twins = [.. list.IconDataList.Where(entry =>
            entry.TargetData != leaving && entry.TargetData!.HeroSpec.SetID == leaving.HeroSpec.SetID
            && entry.TargetData.ActionType.IsActionType(HeroActionType.DoNothing) && !entry.TargetData.IsLocked)];
        // Without this check the next one would pass on an empty list and prove nothing.
        Assert.NotEmpty(twins);
        Assert.All(twins, twin => Assert.True(twin.IsButtonColorActive));
    }

    private static UiWinMercenaryTrade Choose(int count)
    {
        UiWinMercenaryTrade window = Await<UiWinMercenaryTrade>();
        // ToList takes the icons before the first tap, so changes that a tap makes to the list
        // cannot disturb the loop.
        foreach (InventoryIconHero icon in window.HeroController.Icons.Take(count).ToList()) Tap(icon.IconHandler.Owner);
        return window;
    }

    /// <summary>Says yes to every question.</summary>
    private static void Confirm()
    {
        // The number of questions depends on who was chosen, so popups are accepted until
        // WinPopUp2C1 appears, which is left alone. The short wait gives an answered popup time to
        // go, so that it is not taken for the next question.
        Play("tap UiWinMercenaryTrade/OK");
        while (Await<UiPopUp>() is var question and not WinPopUp2C1) Play($"tap {question.GetType().Name}/OK", "wait 0.3");
    }
}
