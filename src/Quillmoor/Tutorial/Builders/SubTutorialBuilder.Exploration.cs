/*
 * Lists the steps that take a player through one exploration at the moor's first spot, from the
 * opening scene to the result window. Calling CreateExplorationTutorial only makes the list; the
 * steps run later, one after another, and a step has to complete before the next begins. A tap
 * that opens a window is followed by a wait for it, so the next tap finds its target. The start
 * counts only when no window is left and the spot is under way.
 */
using static Quillmoor.TutorialSteps;

namespace Quillmoor;

// A party explores the moor, and gems bring it home at once.
public static partial class SubTutorialBuilder
{
    private const int ExpressGems = UiExplorationRegionSpot.GemsInTutorial;

    private static UiExplorationMap Moor => Views.ExplorationView.Map!;

    /// <summary>
    /// Looked up afresh at each use, and only inside steps, so the map need not exist while the
    /// list is built. By the time a step points here, it needs a region with a spot in it.
    /// </summary>
    private static UiExplorationRegionSpot FirstSpot => Moor.RegionItems[0].SpotList[0];

    public static TutorialData CreateExplorationTutorial()
    {
        TutorialManager manager = Game.TutorialManager;
        return new(
            () =>
            {
                Moor.ScrollTo(Moor.GetMaxY());
                Stack.CloseAllWindowStack();
                TutorialIntroBuilder.ShowScriptAndWaitComplete("MainScenario_01_15_01", StoryEntryPoint.Beginning);
            },
            manager.WaitRightSwipe,
            () =>
            {
                InnMenu.HideBottomMenu();
                TellAbovePlaces("MainScenario_01_15_02")();
            },
            () => PointAt(FirstSpot.Owner, "Explore", FirstSpot.OnSpotClicked),
            manager.WaitForWindowShowing<UiWinPopUpExplorationReady>,
            Tell("MainScenario_01_15_03"),
            Tap<UiWinPopUpExplorationReady>("Modify", window => window.OnClickedPartyModifyButton()),
            manager.WaitForWindowShowing<UiWinPopUpExplorationPartySelection>,
            () => CreateClickShieldForHeroInPartyModification(0),
            Tap<UiWinPopUpExplorationPartySelection>("OK", window => window.OnConfirmButtonClicked(), Rest),
            TellAboveButtons("MainScenario_01_15_04"),
            Tap<UiWinPopUpExplorationReady>("Start", window => window.ConditionCheckSuccessHandler()),
            WaitUntil(() => Stack.Peek() is null && FirstSpot.CurrentState == UiExplorationRegionSpot.State.OnGoing),
            Tell("MainScenario_01_15_05"),
            Do(() =>
            {
                // The gift is added before its window opens and before the step that spends gems
                // to finish at once.
                AccountProcedure.IncreaseGem(ExpressGems);
                WinAmountOfGoodsGained.CreateGem(ConstString.UI_SellItem_Result, ExpressGems, okHandler: null);
            }),
            manager.WaitForWindowShowing<WinAmountOfGoodsGained>,
            Tap<WinAmountOfGoodsGained>("OK", _ => { }, Rest),
            () =>
            {
                // The tap on OK above does nothing by itself, so the gift window is taken away
                // here.
                Stack.CloseAllWindowStack();
                TellAbovePlaces("MainScenario_01_15_06")();
            },
            () => PointAt(Moor.ImmediateCompleteButtonForTutorial, "Finish", FirstSpot.OnImmediatelyCompleteButtonClicked, .3f),
            manager.WaitForWindowShowing<UiWinSimpleConfirmUseGem>,
            Tell("MainScenario_01_15_07"),
            Tap<UiWinSimpleConfirmUseGem>("OK", window => window.ConditionCheckSuccessHandler(), Rest),
            manager.WaitForWindowShowing<UiWinPopUpExplorationResult>,
            WaitUntil(() => Stack.Peek() is UiWinPopUpExplorationResult { IsCoroutineCompleted: true }),
            Tap<UiWinPopUpExplorationResult>("Exit", window => window.OnExitButtonClicked(), Rest),
            manager.WaitLeftSwipe);
    }
}
