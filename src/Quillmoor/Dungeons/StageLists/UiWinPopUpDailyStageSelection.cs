/*
 * Shows the stages of the current day and guards the entries into them. Create opens the window
 * only on a day with stages, and ShowToday loads them, picks the first choice and fills the texts;
 * EachFrame calls it again when the day changes. The count of cleared stages and the refreshed
 * flag live in the weekly data manager, and both the ready button and the refill go by them. A
 * refill runs from the question through OnResetConfirm and the server to OnReset, which updates
 * that state and the display.
 */
namespace Quillmoor;

/// <summary>Today's stages, with the entries that are left, their paid refill and what the player has of today's prizes.</summary>
public sealed partial class UiWinPopUpDailyStageSelection : StageSelectionWindow<WeeklyDungeonStageSpec>
{
    private const float OwnCountScale = 1.5f;

    public Button ResetButton;
    public Label CountLabel, ResetButtonLabel, OwnInfoButtonLabel, OwnListLabel;
    public SceneObject OwnInfoToggleButton, OwnInfoGroup;
    public StandardIconDefaultHolders OwnItems;
    /// <summary>
    /// The list on display; its first stage also tells which day is shown.
    /// </summary>
    private List<WeeklyDungeonStageSpec> stages = [];

    private static WeeklyDungeonDataManager Weekly => Game.WeeklyDungeonDataManager;

    private static int MaxCount => Game.QuillmoorConstantSpecManager.Constants.MaxDailyDungeonClearCount;

    private static int ResetCost => Game.QuillmoorConstantSpecManager.Constants.DailyDungeonResetGemCost;

    /// <summary>Why the entries can't be refilled now; null when they can.</summary>
    private static string? ResetRefusal => Weekly.WeeklyDungeonListRefreshed ? ConstString.UI_CannotDailyDungeonResetMsgByRefreshCount
        : Weekly.WeeklyDungeonClearedCount == 0 ? ConstString.UI_CannotDailyDungeonResetMsgByFullCount
        : null;

    /// <summary>Null, after a notice, on a day without stages.</summary>
    public static UiWinPopUpDailyStageSelection? Create()
    {
        // Checked before the window is pushed, because ShowToday takes stages[0].
        if (Weekly.GetStageSpecsOfTheDay().Count == 0)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_NotOpenedAreaMsg);
            return null;
        }

        UiWinPopUpDailyStageSelection window = Push<UiWinPopUpDailyStageSelection>();
        window.ShowToday();
        window.Show();
        return window;
    }

    public override void BattleReadyButtonClicked()
    {
        // With a limit of 5, four cleared stages still let the player on. At five the refill is
        // offered, or only a notice if it has been used.
        if (Weekly.WeeklyDungeonClearedCount < MaxCount)
        {
            base.BattleReadyButtonClicked();
        }
        else if (Weekly.WeeklyDungeonListRefreshed)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_DailyDungeonCannotEnterCountMax);
        }
        else
        {
            string message =
                $"{ConstString.UI_DailyDungeonCannotEnterCountMax}\n\n{ConstString.UI_UseGemMessageTemplate}\n{ConstString.UI_DailyDungeonResetMsg}";
            UiWinSimpleConfirmUseGem.Create(ResetCost, message, OnResetConfirm, null, useCustom: true);
        }
    }

    public void OnResetButtonClicked()
    {
        // The same check runs again on confirmation, since the state may change while the question
        // is open.
        if (CanReset()) UiWinSimpleConfirmUseGem.Create(ResetCost, ConstString.UI_DailyDungeonResetMsg, OnResetConfirm, null);
    }

    /// <summary>
    /// Serves the button and also the icons in the stock, so a tap on one of those closes it.
    /// </summary>
    public void OnToggleOwnInfoButtonClicked() => OwnInfoGroup.Active = !OwnInfoGroup.Active;

    public override void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(ConstString.UI_TitleDailyDungeon, "Battle_Weekly");

    protected override IEnumerable<StageListItem.Data> Rows() => RowsOf(stages);

    protected override void ShowRewards(WeeklyDungeonStageSpec stage) => ShowItemsOrGold(stage.DropSetId, RewardsOf(stage), stage.RewardGold);

    /// <summary>After midnight the server would refuse yesterday's stages.</summary>
    protected override void EachFrame()
    {
        // An empty list never matches. A new day replaces list, choice, title and count and closes
        // the own stock.
        if (stages is [var first, ..] && first.Week != TimeManager.Today()) ShowToday();
    }

    private static List<ItemGenBaseSpec> RewardsOf(WeeklyDungeonStageSpec stage) =>
        WeeklyDungeonStageSpecManager.GetRewards(stage, Game.ItemDropSetManager);

    /// <summary>Says why not.</summary>
    private static bool CanReset()
    {
        // Has a side effect: the player sees the reason, so callers needn't report a refusal
        // themselves.
        if (ResetRefusal is { } refusal) UiWinSimpleNotification.CreateA1(refusal);
        return ResetRefusal is null;
    }

    private void ShowToday()
    {
        // Has to come before Init, which reads this list through Rows.
        stages = Weekly.GetStageSpecsOfTheDay();
        WeeklyDungeonStageSpec first = Recent.GetRecentlyEnteredDailyDungeon() ?? stages[0];
        ResetButtonLabel.Text = ConstString.UI_DailyDungeonEntranceCountReset;
        OwnInfoButtonLabel.Text = ConstString.UI_OwnItemButtonLabel;
        OwnListLabel.Text = ConstString.UI_OwnItemList;
        SetOwnInfo();
        // Title and picture come from the first choice and stay when another row is clicked.
        Init(first, Game.DungeonTitleNameWeeklyLangSpec.FindByName(first.UiTitleNameId), first.UiStageMainImage);
        InitEntranceCountGroup();
    }

    private void InitEntranceCountGroup()
    {
        // With a limit of 5 and two cleared stages, 3 of 5 are shown.
        CountLabel.Text = string.Format(ConstString.UI_DailyDungeonCountFormat, MaxCount - Weekly.WeeklyDungeonClearedCount, MaxCount);
        ResetButton.LooksOff = ResetRefusal is not null;
    }

    private void SetOwnInfo()
    {
        OwnInfoGroup.Active = false;
        // On weekends neither the toggle nor the stock is offered, and the icons aren't filled.
        OwnInfoToggleButton.Active = stages[0].Week is not (DayOfWeek.Saturday or DayOfWeek.Sunday);
        if (!OwnInfoToggleButton.Active) return;
        foreach ((StandardIconHandler icon, WeeklyDungeonStageSpec stage) in OwnItems.Icons.Zip(stages))
        {
            // Only the first reward of a stage is shown, with the total the player owns. A stage
            // without rewards leaves its place unfilled but still clickable.
            if (RewardsOf(stage) is [var prize, ..])
                icon.UpdateFrom(prize, Game.PlayerData.InventoryData.GetMiscItemTotalCount(prize.UniqueIndex), setAsReward: false);
            icon.SetClickableEvenWithNullData();
            icon.SetClickHandler((_, _) => OnToggleOwnInfoButtonClicked());
            icon.MiscItemIconControl.SetInfoScale(OwnCountScale);
        }
    }

    /// <summary>Midnight may have passed while the question stood.</summary>
    private void OnResetConfirm()
    {
        if (CanReset()) Game.Network.WeeklyDungeon.Reset(OnReset);
    }

    private void OnReset()
    {
        // The cost is booked in the callback of the request, not when the player confirms.
        AccountProcedure.Pay(CostType.Gem, ResetCost);
        Weekly.SetClearedCount(0);
        Weekly.SetListRefreshed();
        // Reads the two values set just before, so it has to follow them: the count is full again
        // and the button looks off.
        InitEntranceCountGroup();
        UiWinSimpleNotification.CreateA1(ConstString.UI_DailyDungeonRefreshedMsg);
    }
}
