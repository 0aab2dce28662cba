/*
 * Shows what a finished play has earned, the basic medals and the bonus on separate lines, and can
 * send the same hero to the same machine again. Create is called after the medals have been
 * credited, so the popup only displays them. It keeps just the machine's index; for another play
 * it reads the hero from the account.
 */
namespace Quillmoor;

/// <summary>The medals of a play, and the offer to let the same hero play again.</summary>
public sealed class UiWinPopUpGameMachineResult : JobResultPopUp
{
    public Label BasicRewadTextLabel, BasicRewadMedalLabel, RecommendConditionRewardTextLabel, RecommendConditionRewardMedalLabel, RetryButtonLabel;
    private int gameMachineIndex;

    public static UiWinPopUpGameMachineResult Create(int basicRewadMedal, int recommendConditionRewardMedal, int index)
    {
        var window = Push<UiWinPopUpGameMachineResult>();
        // The labels are filled before the window is shown.
        window.Init(basicRewadMedal, recommendConditionRewardMedal, index);
        window.Show();
        return window;
    }

    /// <summary>
    /// The machine has no user any more, so the hero is the one the account recorded when the play
    /// began. Hide is handed over as a callback and runs only once the server has accepted the new
    /// play; if the day's plays are used up, the popup stays open under the notice.
    /// </summary>
    public void OnRetryButtonClicked() =>
        UiGameMachineItemProcedure.StartPlay(gameMachineIndex, AccountProcedure.GetGameMachineRecentUseHeroId(gameMachineIndex), Hide);

    private void Init(int basic, int bonus, int index)
    {
        gameMachineIndex = index;
        MainTitleLabel.Text = ConstString.UI_GameRoom_GuestRewardNotice_Title;
        ResultLabel.Text = ConstString.UI_GameRoom_GuestRewardNotice_SubTitle;
        BasicRewadTextLabel.Text = ConstString.UI_GameRoom_GuestRewardNotice_BaseReward;
        BasicRewadMedalLabel.Text = $"{basic:#,##0}";
        RecommendConditionRewardTextLabel.Text = ConstString.UI_GameRoom_GuestRewardNotice_BonusReward;
        // A hero who was not recommended has a bonus of 0, and the line then shows 0 rather than
        // disappearing.
        RecommendConditionRewardMedalLabel.Text = $"{bonus:#,##0}";
        ConfirmButtonLabel.Text = ConstString.UI_ExplorationResultExitButtonText;
        RetryButtonLabel.Text = ConstString.UI_ExplorationResultRetryButtonText;
        Game.GlobalEffectSoundManager.PlayExploreResultPopUpSound();
    }

    /// <summary>
    /// Appears as 194 and 90; their sum is not shown.
    /// </summary>
    [Sample]
    private static void Sample() => Create(basicRewadMedal: 194, recommendConditionRewardMedal: 90, index: 2);

    [Layout("UI2/Window/GameRoom/GameRoomGuest/WinPopUpGameMachineResult")]
    private static SceneObject Layout()
    {
        const int showcaseHeight = 170, rowGap = 8;
        UiWinPopUpGameMachineResult win = new();
        return win.Form(
            Kit.Showcase("Winnings", showcaseHeight, Kit.Picture("Medals", "heap-5-medal", showcaseHeight)),
            [
                Kit.Vertical("Rewards", rowGap,
                    MedalRow.Build("Prize", out win.BasicRewadTextLabel, out win.BasicRewadMedalLabel),
                    MedalRow.Build("Bonus", out win.RecommendConditionRewardTextLabel, out win.RecommendConditionRewardMedalLabel)),
            ],
            Kit.Answer("Again", Tone.Leaf, win.OnRetryButtonClicked).Into(out win.RetryButtonLabel));
    }
}
