/*
 * Plays the game through its windows to show that a window lying under others notices what has
 * meanwhile happened to its pieces, heroes and bench. The usual path opens the smith, leaves a
 * choice half made, goes through a hero's details into a second smith window, changes something
 * there and closes everything down to the first window again. The last test adds the job directly
 * instead of tapping through the smith. All steps act on one running game, so their order matters:
 * a step finds only what earlier steps have opened.
 */
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.ItemsTests;

/// <summary>The details of any hero lead to the smith, who takes or uses up what the windows below have listed and chosen.</summary>
public sealed class CoveredWindowTests : IDisposable
{
    /// <summary>
    /// Steps put these window names before a button's name, because several windows that are open
    /// together have an OK, Cancel or Close.
    /// </summary>
    private const string Setup = nameof(UiWinModifyItemOptionTargetSelection), Pieces = nameof(UiWinModifyItemTargetItemSelection);
    private const string Crew = nameof(UiWinModifyItemTargetHeroSelection), Smithy = nameof(UiWinBlacksmith);

    private readonly PlayedGame game = new();

    public CoveredWindowTests()
    {
        game.StartOn("device");
        EnterAs("late");
    }

    private static List<ItemInstance> Gear => Game.PlayerData.InventoryData.EquipItemList;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A bench offers Cancel while a job runs on it. The second window finishes that job with gems,
    /// so the last step can only pass once the first window has dropped its Cancel button.
    /// </summary>
    [Fact]
    public void AJobThatWasFinishedInASecondSmithWindowIsNotListedAnyMore()
    {
        Play("tap MenuCategory_Inn", "tap MenuItem_Blacksmith", "tap More tab/Picture", "wait Workbench/Cancel", "tap Workbench/Start");
        ChoosePieceAndOpenCrew();
        Play("hold Heroes/Place 0/StandardIcon 1.5");
        OpenSmith();
        Play("tap More tab/Picture", "tap Workbench/Finish", "tap UiWinSimpleConfirmUseGem/OK", "tap UiWinModifyItemOptionResult/OK");
        LeaveSmith();
        Play($"tap {Crew}/Cancel", $"tap {Setup}/Cancel", $"gone {Setup}", "gone Workbench/Cancel");
    }

    [Fact]
    public void APieceThatWasTakenApartIsNotChosenAnyMore()
    {
        Play("tap MenuCategory_Inn", "tap MenuItem_Blacksmith", "tap More tab/Picture", "tap Workbench/Start");
        ChoosePieceAndOpenCrew();
        Pick(Await<UiWinModifyItemTargetHeroSelection>().Picker, 5);
        Play($"tap {Crew}/OK", "wait Option 0/Fix", "tap Workers/Choose", "hold Heroes/Place 0/StandardIcon 1.5");
        // Both are fetched before the second smith opens. The piece has to be remembered here,
        // since the control is expected to hold null at the end.
        UiWinModifyItemOptionTargetSelection setup = Window<UiWinModifyItemOptionTargetSelection>();
        ItemInstance piece = setup.ItemOptionControl.Item!;
        OpenSmith();
        Play("tap Disassemble tab/Picture");
        UiWinItemDisassemble tab = Window<UiWinBlacksmith>().DisassembleWin;
        // Turning the order round changes which piece the tap on the icon below hits. It must be
        // the piece chosen in the setup, which the check against the gear confirms.
        tab.InventoryController.WeakestFirst = false;
        tab.Refresh();
        Play("tap Disassemble/Items/StandardIcon", "tap Disassemble/Start",
            "tap WinHighGradeIncludedNotification/OK unless UiWinDisassembleResultPopUp", "tap UiWinDisassembleResultPopUp/OK");
        Assert.DoesNotContain(piece, Gear);
        LeaveSmith();
        // OK is answered with the request to choose a target, so the setup has really let go of
        // the piece and does not merely draw it differently.
        Play($"tap {Crew}/Cancel", $"gone {Crew}", $"tap {Setup}/OK");
        Dismiss(ConstString.UI_Blacksmith_SelectTarget);
        Assert.Null(setup.ItemOptionControl.Item);
    }

    /// <summary>The bench of the setup below, the workers chosen there, and the piece that a hero is to put on.</summary>
    [Fact]
    public void WhatASecondSmithWindowHasPutToWorkIsNotChosenAnyMore()
    {
        Play("tap MenuCategory_Inn", "tap MenuItem_Blacksmith", "tap More tab/Picture", "tap Workbench/Start");
        ChoosePieceAndOpenCrew();
        HeroPicker below = Await<UiWinModifyItemTargetHeroSelection>().Picker;
        Pick(below, 5);
        Play("hold Heroes/Place 0/StandardIcon 1.5");
        OpenSmith();
        // The ticked entry is read while the equip pop-up still shows its choice; the same piece
        // is then put to work in the second smith window.
        ItemInstance candidate =
            Window<UIWinPopUpHeroDetailEquipItemControl>().EquipListController.IconDataList.First(entry => entry.IsChecked).TargetData!;
        Play("tap More tab/Picture", "tap Workbench/Start", "tap Item/Choose", "wait 1");
        InventoryControllerEquip pieces = Window<UiWinModifyItemTargetItemSelection>().EquipListController;
        // With this filter the rebuilt list offers only the candidate, so the tap on an icon
        // cannot choose another piece.
        pieces.Filter += item => item == candidate;
        pieces.ShowCandidates("");
        Play($"tap {Pieces}/Items/StandardIcon", $"tap {Pieces}/OK", "tap Workers/Choose");
        Pick(Await<UiWinModifyItemTargetHeroSelection>().Picker, 5);
        Play($"tap {Crew}/OK", $"tap {Setup}/OK", "tap UiWinSimpleConfirm/OK unless Workbench/Cancel", "wait 2");
        Assert.True(candidate.IsModifying);

        // The piece ticked for the hero is at work by now, so Equip reports that nothing is
        // selected.
        Play($"tap {Smithy}/Close", "tap Answers/Equip");
        Dismiss(ConstString.UI_HeroDetail_EquipmentSelectionNull);
        Play("tap Answers/Cancel", "tap UIWinPopUpHeroDetail/Close", "gone UIWinPopUpHeroDetail", "wait 1");
        // Five heroes were picked here before the second job took its crew; none may stay chosen.
        Assert.Empty(below.Selected);
        Play($"tap {Crew}/Cancel", $"gone {Crew}", "wait 1");
        // No step closes the setup by hand. It has to go by itself, because the job started above
        // it has taken its bench.
        Assert.Null(Stack.FindWindow<UiWinModifyItemOptionTargetSelection>());
    }

    [Fact]
    public void WhoHasTakenUpWorkNeitherLeavesNorTravels()
    {
        MercenaryTradeIndicator.Process(tutoHero: null);
        UiWinMercenaryTrade trade = Await<UiWinMercenaryTrade>();
        InventoryIconHero icon = trade.HeroController.Icons.First();
        Tap(icon.IconHandler.Owner);
        // A reward other than 0 proves that the tap chose the hero. Without this check, the
        // refusal further down would also come if nobody had ever been chosen.
        Assert.NotEqual("0", trade.HonorPointReward.Text);
        CoverWithDetailsAndRetune(icon.CurrentIconContext!.TargetData!);
        Play("tap UiWinMercenaryTrade/OK");
        Dismiss(ConstString.UI_NoSelectedHeroPopUpMsg);
        Play("close windows");

        // Idle is evaluated again here, so the heroes sent to the bench a moment ago are not among
        // the candidates.
        HeroData traveller = Idle.First();
        UiWinPopUpExplorationReady.Create(Game.ExplorationSpec.GetSpec(1), Enumerable.Empty<Hearth.Wait>().GetEnumerator(), [traveller.InstanceID]);
        UiWinPopUpExplorationReady trip = Await<UiWinPopUpExplorationReady>();
        Assert.Equal(traveller, trip.PartyMemberHolders.Icons[0].HeroIconControl.TargetHeroData);
        CoverWithDetailsAndRetune(traveller);
        Assert.Null(trip.PartyMemberHolders.Icons[0].HeroIconControl.TargetHeroData);
    }

    private static IEnumerable<HeroData> Idle =>
        Game.PlayerData.HeroManager.AllHiredHeroes.Where(hero => hero.ActionType.IsActionType(HeroActionType.DoNothing));

    /// <summary>As the smith does it whom the details lead to.</summary>
    private static void CoverWithDetailsAndRetune(HeroData worker)
    {
        UIWinPopUpHeroDetail.CreateWithIcons(worker);
        // Takes the lowest bench without work; First throws if all of them are busy, which ends
        // the test.
        int bench = Enumerable.Range(0, Game.BlacksmithWorkbenchManager.WorkBenchMaxCount)
            .First(index => Game.BlacksmithWorkbenchManager.GetWork(index) is null);
        ItemInstance piece = Gear.First(UiWinModifyItemTargetItemSelection.CanBeModified);
        // The worker stands first because DistinctBy keeps the first hero of each set. With worker
        // A of set 3 and idle heroes B of set 3, A and C of set 4, the crew is A and C.
        List<HeroData> crew = [.. Idle.Prepend(worker).DistinctBy(hero => hero.HeroSpec.SetID).Take(5)];
        Game.PlayerData.BlacksmithLaborManager.AddWork(piece, new bool[piece.Options.Length], crew, bench, () => { });
        // The details are closed only after the job has begun, so the window below is uncovered
        // when its hero is already busy.
        Until(() => piece.IsModifying);
        Play("tap UIWinPopUpHeroDetail/Close", "gone UIWinPopUpHeroDetail", "wait .5");
    }

    private static void ChoosePieceAndOpenCrew() =>
        Play("tap Item/Choose", $"tap {Pieces}/Items/StandardIcon", $"tap {Pieces}/OK", "tap Workers/Choose");

    /// <summary>From a hero's details.</summary>
    private static void OpenSmith() => Play("tap Weapon slot/StandardIcon", "tap Candidates/StandardIcon", "tap Of the candidate/Reinforce");

    private static void LeaveSmith() =>
        Play($"tap {Smithy}/Close", "tap Answers/Cancel", "tap UIWinPopUpHeroDetail/Close", "gone UIWinPopUpHeroDetail", "wait 1");
}
