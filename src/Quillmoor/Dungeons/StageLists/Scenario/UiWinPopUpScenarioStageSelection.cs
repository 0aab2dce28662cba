/*
 * Shows the stages of one dungeon at the selected difficulty, with the rewards of the chosen
 * stage, and leads on to the party selection. Create sets the dungeon and the difficulty control
 * before the base Init, because the rows are looked up by both. When the player picks another
 * difficulty, the control's event calls ShowDifficulty, which moves the choice to the new list and
 * refreshes the rows.
 */
namespace Quillmoor;

/// <summary>The stages of one dungeon of the campaign, a difficulty at a time.</summary>
public sealed class UiWinPopUpScenarioStageSelection : StageSelectionWindow<ScenarioDungeonStageSpec>
{
    public Label EmptyRewardLabel;
    public ScenarioDungeonDifficultyControl DifficultyControl;
    public UiWinPopUpScenarioStageSelectionGuerrillaMarkControl GuerrillaMark;
    private int dungeonIndex;

    private List<ScenarioDungeonStageSpec> Stages => Game.ScenarioDungeonStageSpec.GetStageList(dungeonIndex, DifficultyControl.SelectedDifficulty);

    protected override string EmptyListText => ConstString.UI_ScenarioDungeonEmptyStages;

    public static UiWinPopUpScenarioStageSelection Create(ScenarioDungeonStageSpec spec)
    {
        UiWinPopUpScenarioStageSelection window = Push<UiWinPopUpScenarioStageSelection>();
        window.dungeonIndex = spec.DungeonIndex;
        window.EmptyRewardLabel.Text = ConstString.UI_ScenarioDungeonEmptyReward;
        window.DifficultyControl.Init(spec);
        // Subscribed after the control's Init, whose own first selection would otherwise run
        // ShowDifficulty before the window has been given its stage.
        window.DifficultyControl.OnDifficultyChanged += window.ShowDifficulty;
        window.Init(spec, Game.LocationNameLangSpec.FindByName(spec.DungeonUiNameId), $"dungeon_{spec.DungeonIndex}");
        window.Show();
        return window;
    }

    /// <summary>
    /// Goes on without a null check, so a stage must have been chosen.
    /// </summary>
    public override void BattleReadyButtonClicked() => UiWinPopupScenarioDungeonPartySelection.Create(TargetStageSpec!, false);

    public void BattleReadyButtonClickedForTutorial() => BattleReadyButtonClicked();

    public override void OnMoreInfoButtonClicked()
    {
        if (ScenarioDungeonStageSpecManager.IsOfHonorWorld(TargetStageSpec!))
            UiWinMoreInfo.Create(ConstString.UI_TitleHonorScenarioDungeon, "Battle_HonorScenario");
        else
            UiWinMoreInfo.Create(ConstString.UI_TitleScenarioDungeon, "Battle_Scenario");
    }

    protected override IEnumerable<StageListItem.Data> Rows() => RowsOf(Stages);

    /// <summary>
    /// Runs for the chosen stage, so the goblin plate is renewed here together with the items. The
    /// label for no items takes the place of an empty list.
    /// </summary>
    protected override void ShowRewards(ScenarioDungeonStageSpec stage)
    {
        List<ItemGenBaseSpec> items = ScenarioDungeonStageSpecManager.GetRewards(stage, Game.ItemDropSetManager);
        EmptyRewardLabel.Owner.Active = items.Count == 0;
        ShowItems(items);
        GuerrillaMark.Init(stage);
    }

    /// <summary>Chooses the stage with the number of the last choice, or the last one that is open.</summary>
    private void ShowDifficulty()
    {
        ScenarioDungeonStageSpec before = TargetStageSpec!;
        // Looked up in the list of the old difficulty, because the control has already moved on
        // and Stages now gives the new one.
        int number = Game.ScenarioDungeonStageSpec.GetStageList(dungeonIndex, before.Difficulty).IndexOf(before);
        // With the third stage chosen, the number is 2 and the first three stages of the new list
        // are looked at. If only two of them are open, the second is chosen; if none is, the old
        // stage stays. A stage missing from its list gives -1, which takes nothing and also keeps
        // the old one.
        TargetStageSpec = Stages.Take(number + 1).LastOrDefault(Game.StageClearInfoManager.IsOpened, before);
        RefreshStages();
    }

    [Layout("UI2/Window/DungeonSelection/ScenarioDungeon/WinScenarioDungeon")]
    private static SceneObject Layout()
    {
        UiWinPopUpScenarioStageSelection win = new();
        SceneObject made = Form(win, BannerHeight,
            StageList(new UiWinPopUpScenarioStageListController(), UiWinPopUpScenarioStageListItem.Build(), rowsInView: 5.5f),
            ScenarioDungeonDifficultyControl.Build(Inside * 3 / 4, out win.DifficultyControl).Against(Pivot.Right, Inside, ToolsHeight),
            hasGuide: true,
            UiWinPopUpScenarioStageSelectionGuerrillaMarkControl.Build(out win.GuerrillaMark).Against(Pivot.TopRight, Inside, BannerHeight, 12));
        // The buttons above the list say it, and the goblins' mark in the same picture names another difficulty.
        win.DifficultyLabel.Owner.Active = false;
        // Lies in the rewards area, and ShowRewards turns it on only for a stage without items.
        win.Rewards.Owner.Add(Kit.Text("No items", 23, width: Inside / 2, color: Hue.Second).Into(out win.EmptyRewardLabel));
        return made;
    }

    [Sample]
    private static void Sample() => Create(Game.ScenarioDungeonStageSpec.EasyRoad[0]);
}
