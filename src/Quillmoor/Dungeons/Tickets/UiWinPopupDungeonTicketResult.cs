/*
 * Plays the result of a sweep from start to end. Create adds a found guerrilla dungeon to the
 * game's data and chooses the template, and Open fills the window and shows it. Show starts
 * ShowResult, which adds a row for each ticket, then lets the account gain its experience and
 * checks for a new main quest. Until that is done, IsShowingResult makes Hide do nothing and the
 * confirm button stays disabled.
 */
namespace Quillmoor;

/// <summary>Presents a sweep ticket by ticket. It gives the account its experience, and can't be closed before that.</summary>
public sealed class UiWinPopupDungeonTicketResult : UiWindow
{
    private const string Template = "UI2/Window/DungeonTicketResult/WinPopupDungeonTicketResult";
    private const string TemplateWithGuerrilla = "UI2/Window/DungeonTicketResult/WinPopupDungeonTicketResultWithGuerrilla";
    private const string PlainNumber = "{0:n0}";
    private const float SecondsBetweenTickets = .2f;
    /// <summary>
    /// A row of 112 and a space of 6 give a pitch of 118, so four rows make the list 472 high.
    /// </summary>
    private const int RowPitch = DungeonTicketResultListItem.Height + 6, ListHeight = RowPitch * 4, TotalsHeight = 132, EarningWidth = 200;

    public Label MainTitleLabel, ConfirmLabel;
    public UiPlayerExpResult PlayerExp;
    public UiPointEarningAnimator ExpEarningAnimator, GoldEarningAnimator;
    public AdvenceListContent RewardContent;
    /// <summary>
    /// Null in the plain template, which has no place for it.
    /// </summary>
    public UiWinPopUpScenarioDungeonResultGuerrillaResultContorl? GuerrillaResultControl;
    public Button ConfirmButton;
    /// <summary>
    /// Set by Open before Show, because ShowResult reads it.
    /// </summary>
    private ScenarioDungeonUseTicketPermitInfo rewardInfo = null!;

    public bool IsShowingResult { get; private set; } = true;

    public static UiWinPopupDungeonTicketResult Create(ScenarioDungeonUseTicketPermitInfo rewardInfo)
    {
        // Both are needed: a dungeon reported while no event runs is neither added nor shown.
        bool hasFound = GuerrillaDungeonDataManager.IsEventRunning && rewardInfo.GuerrillaDungeonFoundCount > 0;
        if (hasFound) Game.GuerrillaDungeonDataManager.AddDungeon(rewardInfo.GuerrillaDungeonFound, rewardInfo.GuerrillaDungeonFoundCount);
        return Open(hasFound ? TemplateWithGuerrilla : Template, rewardInfo);
    }

    public override void Hide()
    {
        // Stops every way of closing that goes through Hide, not just the button.
        if (!IsShowingResult) base.Hide();
    }

    public override void Show()
    {
        base.Show();
        RunPausing(ShowResult());
    }

    private static UiWinPopupDungeonTicketResult Open(string template, ScenarioDungeonUseTicketPermitInfo rewardInfo)
    {
        UiWinPopupDungeonTicketResult window = Push<UiWinPopupDungeonTicketResult>(template);
        window.rewardInfo = rewardInfo;
        window.MainTitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.ConfirmLabel.Text = ConstString.Confirm;
        window.ConfirmButton.Enabled = false;
        window.GuerrillaResultControl?.Init(rewardInfo.GuerrillaDungeonFound, rewardInfo.GuerrillaDungeonFoundCount, showCount: true);
        window.PlayerExp.Init();
        window.Show();
        return window;
    }

    private IEnumerator<Wait> ShowResult()
    {
        // Nothing moves before the window is fully open.
        yield return Wait.Until(() => CurrentState == WindowState.Open);
        // The reward counts for one ticket: 3 tickets with 120 experience each give 360. The same
        // sum feeds the animation and GainExp.
        int exp = rewardInfo.TicketCount * rewardInfo.AccountExp;
        ExpEarningAnimator.StartAnimation(exp);
        GoldEarningAnimator.StartAnimation(rewardInfo.TicketCount * rewardInfo.GoldReward);
        foreach (List<ItemInfo> items in rewardInfo.ItemRewards)
        {
            // The cast hands the list over as a single entry, which the row turns back into a
            // List<ItemInfo>. A ticket without items still gets its row.
            RewardContent.AddData((object)items);
            RewardContent.SetScrollEnable(false);
            // A frame passes before IsSpringing is read. If the list is moving, the next ticket
            // waits for it to settle, otherwise for .2 seconds.
            yield return Wait.Frame;
            yield return RewardContent.IsSpringing ? Wait.Until(() => !RewardContent.IsSpringing) : Wait.Seconds(SecondsBetweenTickets);
        }

        RewardContent.SetScrollEnable(true);
        // The quest check has to wait for this, so that it sees the account with its new
        // experience.
        yield return Wait.For(PlayerExp.GainExp(exp));
        Game.PlayerData.MainQuestDataManager.CheckNewMainQuest();
        // Has to be cleared before the button can be used, as Hide would ignore the click. No wait
        // lies between the two.
        IsShowingResult = false;
        ConfirmButton.Enabled = true;
    }

    [Layout(Template)]
    private static SceneObject Layout() => Form(new());

    [Layout(TemplateWithGuerrilla)]
    private static SceneObject LayoutWithGuerrilla()
    {
        UiWinPopupDungeonTicketResult win = new();
        return Form(win, UiWinPopUpScenarioDungeonResultGuerrillaResultContorl.Build(out win.GuerrillaResultControl));
    }

    /// <summary>
    /// What is passed in more stands between the list of tickets and the confirm button.
    /// </summary>
    private static SceneObject Form(UiWinPopupDungeonTicketResult win, params ReadOnlySpan<SceneObject> more)
    {
        const int width = DungeonTicketResultListItem.Width, margin = PartyKit.Margin;
        SceneObject made = PartyKit.Sheet(win, close: null,
        [
            Kit.Card("Totals", PartyKit.Inside, TotalsHeight, Kit.Vertical("Parts", margin / 2,
                Kit.PlayerExp("Account", width - margin).Into(out win.PlayerExp),
                Kit.Horizontal("Earnings", margin,
                    Kit.Earning("Experience", "star", EarningWidth).Into(out win.ExpEarningAnimator),
                    Kit.Earning("Gold", ClientConstants.UI_SpriteName_CoinIcon, EarningWidth).Into(out win.GoldEarningAnimator)))),
            Kit.Box("Tickets", width, ListHeight,
                Kit.Rows("List", width, ListHeight, RowPitch, DungeonTicketResultListItem.Build()).Into(out win.RewardContent)),
            .. more,
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmLabel).Into(out win.ConfirmButton)),
        ]);
        // The format groups the digits and drops decimals, so 1234 appears as 1,234 where the
        // comma is the separator.
        win.ExpEarningAnimator.PrintFormat = win.GoldEarningAnimator.PrintFormat = PlainNumber;
        return made.Into(out win.MainTitleLabel);
    }

    /// <summary>
    /// Skips Create, so no dungeon is added to the game's data. The second ticket is empty and the
    /// third has one item, which shows both kinds of row; the gold comes to 3 * 74 = 222.
    /// </summary>
    [Sample]
    private static void Sample() =>
        Open(TemplateWithGuerrilla, new() { TicketCount = 3, GoldReward = 74, ItemRewards = [PartySamples.Loot(), [], PartySamples.Loot()[..1]] })
            .GuerrillaResultControl!.Show(PartySamples.Stage(StageType.Guerrilla), count: 2, showCount: true);
}
