/*
 * Shows a result popup with made-up earnings. Create pushes the window, fills its labels, hands
 * the rewards and the gem amount to the base class, and only then calls Show. ShowResult plays the
 * result as a coroutine and raises the completion flag at its end, while Layout builds the
 * controls and stores them in the fields that the other methods use.
 */
namespace Quillmoor;

/// <summary>The least that a result window consists of. What it presents is made up, and it adds no experience to the account.</summary>
public sealed class ResultSample : UiWinPopUpResultBase
{
    private const int GoldGained = 1250, GemsGained = 20;

    public Label TitleLabel, ButtonLabel;

    public static ResultSample Create(List<ItemInfo> rewards)
    {
        ResultSample window = Push<ResultSample>();
        window.TitleLabel.Text = ConstString.UI_CompletedCommission;
        window.ButtonLabel.Text = ConstString.Confirm;
        window.InitBaseWithAdditionalGemIcon([], rewards, GemsGained);
        window.Show();
        return window;
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        Gold!.StartAnimation(GoldGained);
        // Holds the coroutine until the reward display has run. The gold animation started above
        // is not waited for.
        yield return Wait.For(ItemReward!.ShowReward());
        // Set last, so that the result doesn't count as completed while the rewards are still
        // being shown.
        IsCoroutineCompleted = true;
    }

    [Layout("Samples/Result")]
    private static SceneObject Layout()
    {
        const int headingFont = 25;
        ResultSample win = new();
        return Kit.PopUp(win, null,
            Kit.Title("Experience", headingFont, color: Hue.Heading).Into(out win.TopGroupLabel),
            Kit.PlayerExp("Account", Kit.PopUpInside).Into(out win.PlayerExp),
            Kit.Title("Rewards", headingFont, color: Hue.Heading).Into(out win.BottomGroupLabel),
            Kit.Rewards("Items", 5).Into(out win.ItemReward)
                .With(Kit.Text("Nothing", 23, width: Kit.PopUpInside, color: Hue.Second).Into(out win.NoRewardLabel)),
            Kit.Earning("Gold", ClientConstants.UI_SpriteName_CoinIcon, 170).Into(out win.Gold),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ButtonLabel))).Into(out win.TitleLabel);
    }
}
