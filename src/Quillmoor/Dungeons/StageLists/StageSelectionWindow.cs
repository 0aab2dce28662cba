/*
 * Runs what the stage windows of all modes have in common: the choice, the list and the details of
 * the chosen stage. A derived window calls Init, which stores the choice and has RefreshStages
 * build the list from Rows. A click on a row comes back through IStageChooser to ListItemClicked,
 * which changes only the choice and the details. The rows read ChosenStage in each frame and so
 * mark themselves. InitializeInfo clears the details before it fills them, and leaves the rewards
 * to ShowRewards of the derived window.
 */
namespace Quillmoor;

/// <summary>A mode's stages in a list, the enemies and rewards of the chosen one, and the way on to the party.</summary>
public abstract partial class StageSelectionWindow<TStage> : UiWindow, IStageChooser where TStage : StageSpec
{
    public Label TitleLabel, StageNameLabel, DifficultyLabel, EnemiesLabel, DropRewardsLabel, DivideBarLabel, StageEmptyLabel, EnterButtonLabel;

    /// <summary>Filled, but in no layout shown.</summary>
    public Label RecommendPowerLabel, RecommendPowerValueLabel, TipTextLabel;
    public UITexture Picture;
    public StandardIconDefaultHolders Enemies, Rewards;
    public StageListController StageListController;

    /// <summary>
    /// Null means that nothing is chosen; names and icons then stay empty.
    /// </summary>
    public TStage? TargetStageSpec { get; protected set; }

    StageSpec? IStageChooser.ChosenStage => TargetStageSpec;

    protected static RecentlyEnteredDungeonDataManager Recent => Game.PlayerData.RecentlyEnteredDungeonDataManager;

    /// <summary>What the list says when it has no rows.</summary>
    protected virtual string EmptyListText => "";

    public virtual void ListItemClicked(StageSpec? stageSpec)
    {
        // The cast lets null through and throws for a stage of another mode. The list isn't
        // rebuilt, so it keeps its scroll position.
        TargetStageSpec = (TStage?)stageSpec;
        InitializeInfo();
    }

    public virtual void BattleReadyButtonClicked() => UIWinPopUpDungeonPartySelection.Create(TargetStageSpec!);

    /// <summary>
    /// Does nothing by default; a window whose layout has the guide button overrides it.
    /// </summary>
    public virtual void OnMoreInfoButtonClicked() { }

    /// <param name="pictureName">A texture for the head of the window.</param>
    protected void Init(TStage? stageSpec, string title, string pictureName)
    {
        TitleLabel.Text = title;
        EnemiesLabel.Text = ConstString.UI_StageEnemies;
        DropRewardsLabel.Text = ConstString.UI_RewardText;
        DivideBarLabel.Text = ConstString.UI_StageList;
        EnterButtonLabel.Text = ConstString.UI_ReadyForBattleButton;
        RecommendPowerLabel.Text = ConstString.UI_RecommendPower;
        TipTextLabel.Text = "{TIP TIP TIP!}";
        Game.TextureResourceManager.SetTexture(Picture, pictureName);
        // Has to be set before RefreshStages, which scrolls to this stage and shows its details.
        TargetStageSpec = stageSpec;
        RefreshStages();
    }

    /// <summary>Builds the list anew around the choice.</summary>
    protected void RefreshStages()
    {
        StageListController.AddListContents([.. Rows()], TargetStageSpec);
        StageEmptyLabel.Text = StageListController.HasContents ? "" : EmptyListText;
        InitializeInfo();
    }

    /// <summary>
    /// Read once for each RefreshStages; the order given here is the order and numbering in the
    /// list.
    /// </summary>
    protected abstract IEnumerable<StageListItem.Data> Rows();

    /// <summary>
    /// Each row gets this window as its chooser, to report clicks to and to ask for the choice.
    /// </summary>
    protected IEnumerable<StageListItem.Data> RowsOf(IEnumerable<TStage> stages) => stages.Select(stage => new StageListItem.Data(stage, this));

    /// <summary>Fills the reward icons, which are empty.</summary>
    protected abstract void ShowRewards(TStage stage);

    protected void ShowItems(List<ItemGenBaseSpec> items)
    {
        // Zip ends with the shorter side: of seven items five are shown, and with two items the
        // other three icons stay off.
        foreach ((StandardIconHandler icon, ItemGenBaseSpec item) in Rewards.Icons.Zip(items))
        {
            icon.Owner.Active = true;
            icon.UpdateFrom(item, setAsReward: true);
        }
    }

    protected void ShowGold(int gold)
    {
        // Without gold the first icon stays off, as InitializeInfo left it.
        if (gold <= 0) return;
        Rewards.Icons[0].Owner.Active = true;
        Rewards.Icons[0].OtherItemIconControl.UpdateFromGold(gold);
    }

    protected void ShowItemsOrGold(int dropSetId, List<ItemGenBaseSpec> items, int gold)
    {
        // A stage with a drop set shows only its items, even if it has gold too.
        if (dropSetId != ItemDropSetSpec.InvalidDropSetId) ShowItems(items);
        else ShowGold(gold);
    }

    private void InitializeInfo()
    {
        // All icons go off first, since filling turns on only those it needs. Otherwise two
        // enemies after a stage with five would leave three old ones standing.
        foreach (StandardIconHandler icon in Enemies.Icons.Concat(Rewards.Icons))
        {
            icon.ClearAndShowBaseBackgroundImage();
            icon.Owner.Active = false;
        }

        StageNameLabel.Text = DifficultyLabel.Text = "";
        if (TargetStageSpec is not { } stage) return;
        StageNameLabel.Text = StageSpecNameProcedure.FindUiName(stage);
        if (StageSpecNameProcedure.DifficultyOf(stage) is { } difficulty)
            DifficultyLabel.Text = DifficultyUIColorProcedure.GetColoredMessageByDifficulty(difficulty);
        RecommendPowerValueLabel.Text = "TEMP " + stage.StageIndex;
        TipTextLabel.Text = "MUST BE INCLUDED : " + StageNameLabel.Text;
        ShowEnemies(stage);
        ShowRewards(stage);
    }

    /// <summary>Not all may find a place: after the bosses, those come first whose blows ask for taps.</summary>
    private void ShowEnemies(TStage stage)
    {
        // A stage of level 20 and a LevelMod of 2 give a monster of level 22. The sort is stable,
        // so equals keep the order of GetEnemies.
        IEnumerable<HeroData> monsters = StageSpecManager.GetEnemies(stage, Game.WaveSpec, Game.HeroSpec)
            .Select(monster => HeroDataManager.CreateDummyHeroData(monster, stage.StageLevel + monster.LevelMod))
            .OrderByDescending(monster => monster.HeroSpec.IsBoss)
            .ThenByDescending(monster => FingerKickProcedure.BlowOf(monster) is not null);
        foreach ((StandardIconHandler icon, HeroData monster) in Enemies.Icons.Zip(monsters))
        {
            icon.Owner.Active = true;
            icon.UpdateFrom(monster, forDisplay: false);
        }
    }
}
