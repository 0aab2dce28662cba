/*
 * Lists the guerrilla stages found so far and lets the player enter one. Create gives up with a
 * notice if there are none; otherwise it pushes the window, fills it with RefreshContents and
 * hands that same method to the clear count control, which calls it when the hot time starts or
 * ends. The rows come from the data manager's sorted list. Entry needs both the control's
 * CanEnterDungeon and a chosen stage.
 */
namespace Quillmoor;

/// <summary>The guerrilla stages that the player has found, and how often each.</summary>
public sealed class UiWinPopUpGuerrillaStageSelection : StageSelectionWindow<GuerrillaDungeonStageSpec>
{
    public UiWinPopUpGuerrillaStageSelectionClearCountControl ClearCountControl;
    public UiWinPopUpGuerrillaStageSelectionHotTimeBonusIconControl HotTimeBonusIconControl;

    protected override string EmptyListText => ConstString.UI_GuerrillaDungeonEmptyStages;

    private static GuerrillaDungeonDataManager Finds => Game.GuerrillaDungeonDataManager;

    /// <summary>Null, after a notice, when nothing has been found.</summary>
    public static UiWinPopUpGuerrillaStageSelection? Create()
    {
        if (Finds.OpenedStageCount() == 0)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_GuerrillaDungeonEmptyStages);
            return null;
        }

        UiWinPopUpGuerrillaStageSelection window = Push<UiWinPopUpGuerrillaStageSelection>();
        window.RefreshContents();
        // Init shows the present state without calling back, so the first fill has to come from
        // the line before.
        window.ClearCountControl.Init(window.RefreshContents);
        window.Show();
        return window;
    }

    /// <summary>Without a choice, a row has expired: the list is out of date.</summary>
    public override void ListItemClicked(StageSpec? stageSpec)
    {
        if (TargetStageSpec is null) RefreshContents();
        else base.ListItemClicked(stageSpec);
    }

    public override void BattleReadyButtonClicked()
    {
        // The limit is tested before the choice, so a player without clears hears of the limit
        // even when no stage is chosen.
        if (!ClearCountControl.CanEnterDungeon) UiWinSimpleNotification.CreateA1(ConstString.UI_GuerrillaDungeon_ClearCountLimit);
        else if (TargetStageSpec is null) UiWinSimpleNotification.CreateA1(ConstString.UI_GuerrillaDungeon_StageNotSelected);
        else base.BattleReadyButtonClicked();
    }

    public override void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(ConstString.UI_GuerrillaDungeonTitle, "Battle_Guerrilla");

    /// <summary>
    /// Gives each open find its spec and its stack count. The hot time is the same for all rows and
    /// is read while the list is walked, so a change of it shows only after a refresh.
    /// </summary>
    protected override IEnumerable<StageListItem.Data> Rows() => Finds.GetSortedOpenedStageList().Select(open =>
        new UiWinPopUpGuerrillaStageListItem.Data(StageOf(open), this, open.StackCount, GuerrillaDungeonDataManager.IsHotTime));

    protected override void ShowRewards(GuerrillaDungeonStageSpec stage)
    {
        ShowGold(stage.RewardGold);
        // Set after ShowGold, so that this picture is the one that stays.
        Rewards.Icons[0].OtherItemIconControl.MainOtherIconSprite.SpriteName = "gold";
    }

    /// <summary>
    /// Opened finds carry only a stage name. The cast throws if the name leads to a spec of another
    /// type.
    /// </summary>
    private static GuerrillaDungeonStageSpec StageOf(GuerrillaDungeonOpenInfo open) =>
        (GuerrillaDungeonStageSpec)Game.GuerrillaDungeonStageSpec.FindByName(open.StageSpecName);

    private void RefreshContents()
    {
        // Renewed with every refresh, because a change of the hot time arrives through this method
        // and decides whether the icon is seen.
        HotTimeBonusIconControl.Init();
        // The stage entered last comes first, then the top of the sorted list; with no recent
        // stage and an empty list the choice is null.
        GuerrillaDungeonStageSpec? first =
            Recent.GetRecentlyEnteredGuerrillaDungeon() ?? Finds.GetSortedOpenedStageList().Select(StageOf).FirstOrDefault();
        Init(first, ConstString.UI_GuerrillaDungeonTitle, "dungeon_guerrilla");
    }

    [Layout("UI2/Window/DungeonSelection/GuerrillaDungeon/WinGuerrillaDungeon")]
    private static SceneObject Layout()
    {
        const int plateWidth = 330;
        UiWinPopUpGuerrillaStageSelection win = new() { ClearCountControl = new(), HotTimeBonusIconControl = new() };
        UiWinPopUpGuerrillaStageSelectionClearCountControl count = win.ClearCountControl;
        // Both plates share one box, since the control shows only one of them at a time.
        SceneObject entries = Kit.Box("Entries", plateWidth, ToolsHeight,
            Plate("Count", plateWidth, "key", out count.ClearCountLabel).Taken(out count.NormalGroup),
            Plate("Hot time", plateWidth, "flame", out count.HotTimeRemainTimeLabel).Taken(out count.HotTimeGroup)).With(count);
        SceneObject made = Form(win, BannerHeight,
            StageList(new UiWinPopUpGuerrillaStageListController(), UiWinPopUpGuerrillaStageListItem.Build(), rowsInView: 3),
            entries.Against(Pivot.Right, Inside, ToolsHeight),
            hasGuide: true);
        // The bonus picture goes into the second holder, index 1, beside the gold picture that
        // ShowRewards sets at index 0.
        win.Rewards.IconHolders[1].Add(Kit.Picture("Bonus").Into(out win.HotTimeBonusIconControl.IconSprite).With(win.HotTimeBonusIconControl));
        return made;
    }

    [Sample]
    private static void Sample() => Create();
}
