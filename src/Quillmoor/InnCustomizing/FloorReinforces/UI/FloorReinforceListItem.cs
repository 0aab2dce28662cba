/*
 * Fills a row for raising one floor, either with the gain, the materials and the job controls of
 * the next level, or with the reason why it can't be raised now. OnSetItemData stores the floor
 * type and runs Init, which chooses between Open and Close. JobTimes reports the running work, and
 * the button methods lead to the choice of heroes, to the completion shared with the gauge, or to
 * a question before cancelling. After a cancel Init runs again to draw the new state.
 */
namespace Quillmoor;

/// <summary>A floor's next level: what it brings and takes, or how far the work on it has come.</summary>
public sealed class FloorReinforceListItem : JobListItem
{
    public const int Height = 196, Cell = Height + 6;

    private const float IconScale = .5f, CountScale = 1.7f;

    public SceneObject EnabledGroup;
    public Label EnabledReinforceUINameLabel, TitleLabel, BeforeLabel, AfterLabel;
    public Sprite Icon;

    /// <summary>The materials, and during the work its heroes.</summary>
    public StandardIconDefaultHolders IconHolders;

    public QuestNotiIconControl StartButtonMainQuestNotiIcon;
    public ClosedRow DisabledGroup;

    private LevelData? floor;

    public LevelType FloorType { get; private set; }

    /// <summary>
    /// Looked up on each read, so it follows the work as it starts and ends; null means that none
    /// is running.
    /// </summary>
    protected override (UTCDateTime Start, UTCDateTime Finish)? JobTimes =>
        FloorReinforce.StatusOf(floor) is { } work ? (work.BeginTime, work.EndTime) : null;

    protected override string StartCaption => ConstString.UI_ConfirmEnhanceButtonText;

    protected override string CompletedCaption => ConstString.UI_CompletedFloorReinforce;

    public static SceneObject Build()
    {
        // Two values, the arrow and two gaps fill the line exactly. If LinesWidth were 400, each
        // value would get (400 - 22) / 2 - 4 = 185, and 185 + 4 + 22 + 4 + 185 = 400.
        const int arrow = 22, gap = 4, valueFont = 21, valueWidth = (LinesWidth - arrow) / 2 - gap, iconsHeight = 56;
        FloorReinforceListItem row = new();
        SceneObject card = row.Card("Open", Height,
            Kit.Vertical("Sign", 8,
                Kit.Picture("Icon", width: PictureSize - 8).Into(out row.Icon),
                Kit.RoundButton("About", Tone.Sky, "info", row.OnMoreInfoButtonClicked, size: 44)),
            Line(30, Kit.Title("Title", 27, width: LinesWidth, pivot: Pivot.Left).Into(out row.EnabledReinforceUINameLabel)),
            Line(20, Kit.Text("Brings", 19, width: LinesWidth, pivot: Pivot.Left, color: Hue.Second).Into(out row.TitleLabel)),
            Kit.Horizontal("Change", gap,
                Kit.Text("Before", valueFont, width: valueWidth, color: Hue.Plum).Into(out row.BeforeLabel),
                Kit.Picture("Arrow", "arrow-right", arrow, color: Hue.Lamp),
                Kit.Text("After", valueFont, width: valueWidth, color: Hue.Gain).Into(out row.AfterLabel)),
            Kit.Box("Icons", LinesWidth, iconsHeight, HeroPicker.BuildPlaces(SharedConstants.FullWorkParty, out row.IconHolders).Scaled(IconScale)));
        // The quest star sits at the upper left corner of the start button, 10 in from its left
        // edge and 1 below its top.
        row.StartGroup.Add(QuestNotiIconControl.Build("Quest", "star", out row.StartButtonMainQuestNotiIcon)
            .At(10 - ButtonWidth / 2f, ButtonHeight / 2f - 1));
        return Kit.Box("Upgrade", Width, Height, card.Taken(out row.EnabledGroup), ClosedRow.Build(Width, Height, out row.DisabledGroup)).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        FloorType = (LevelType)obj;
        Init();
    }

    /// <summary>
    /// The null-forgiving mark relies on Init, which opens the row only when a next spec exists.
    /// </summary>
    public override void OnStartButtonClicked() => UiWinFloorReinforceHeroSelection.Create(FloorReinforce.GetNextReinforceSpec(FloorType)!);

    /// <summary>
    /// Complete decides by the end time whether gems are due, so this button and the one for
    /// finished work can share it.
    /// </summary>
    public override void OnImmediateCompleteButtonClicked() => FloorReinforceLevelUI.Complete(floor!);

    public override void OnCompleteButtonClicked() => FloorReinforceLevelUI.Complete(floor!);

    public override void OnCancelButtonClicked()
    {
        // Kept in a local because the row may be given another floor before the player answers;
        // the cancel and the gauge then still belong to the floor that was asked about.
        LevelData worked = floor!;
        // Work on the innkeeper's own room can't be cancelled while that room is at level 1; the
        // player gets a notice and no question.
        if (FloorType == LevelType.InnOwnerRoom && worked.Level == 1)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_FloorReinforceCannotBeCanceled);
            return;
        }

        AskToCancel(ConstString.UI_InnCustomize_CancelBuildMsg, () => FloorReinforce.CancelFloorReinforce(worked.Spec.Type, () =>
        {
            FloorReinforceLevelUI.Of(worked)?.Hide();
            // The row may be gone by the time the callback runs, so it is redrawn only if it still
            // exists.
            if (this.Exists()) Init();
        }));
    }

    public void OnMoreInfoButtonClicked() => UiWinPopUpFloorInfo.Create(FloorType);

    /// <summary>
    /// The level of the innkeeper's room decides which levels the floors may reach. The player must
    /// have that room, as its level is read without a null check.
    /// </summary>
    private static bool IsReinforceable(InnManagementSpec next) =>
        Game.InnOwnerRoomSpecManager.Allows(next, Game.PlayerData.LevelManager.FindLevel(LevelType.InnOwnerRoom)!.Level);

    private void Init()
    {
        // Found before either face is filled, because JobTimes and Open read the work from this
        // field.
        floor = Game.PlayerData.LevelManager.FindLevel(FloorType);
        // The order of the tests matters, since each needs what the one before has found. No
        // current spec means that the floor is not open yet, and no next spec that there is no
        // further level. Only a floor with both is measured against the innkeeper's room, and if
        // that is too low, the reason names the level it needs.
        if (FloorReinforce.GetCurrentReinforceSpec(FloorType) is not { } current) Close(FloorTexts.GetOpeningHint(FloorType));
        else if (FloorReinforce.GetNextReinforceSpec(FloorType) is not { } next) Close(ConstString.UI_WaitForNextUpdate);
        else if (!IsReinforceable(next))
            Close(string.Format(ConstString.UI_FloorReinforce_LowInnOwnerRoomLevelMsg, Game.InnOwnerRoomSpecManager.LevelFor(next)));
        else Open(current, next);
    }

    private void Close(string reason)
    {
        EnabledGroup.Active = false;
        // BBCode marks are taken out of the name, so that the closed row's own colour applies to
        // it.
        DisabledGroup.Show(BBCodeProcedure.RemoveBBCode(FloorTexts.GetNameWithLevel(FloorType)), reason);
        ShowDisabled();
    }

    private void Open(InnManagementSpec current, InnManagementSpec next)
    {
        EnabledGroup.Active = true;
        DisabledGroup.Hide();
        Icon.SpriteName = LevelTypeProcedure.GetIconName(FloorType);
        EnabledReinforceUINameLabel.Text = FloorTexts.GetNameWithLevel(FloorType);
        // The NextLevel fields of the current row describe the step up from it, so the name and
        // the kind of the gain come from current and not from next.
        string brings = current.NextLevelStrUniqueName;
        TitleLabel.Text = CommonCalculator.IsEmptyOrNoneString(brings) ? "" : Game.InnManagementLang.FindByName(brings);
        // The same kind of value is read at two levels: going from class 3 to 4, this label shows
        // the value for 3 and the one below it the value for 4.
        BeforeLabel.Text = FloorTexts.GetNextLevelValue(FloorType, current.NextLevelStrDataType, current.Class);
        AfterLabel.Text = FloorTexts.GetNextLevelValue(FloorType, current.NextLevelStrDataType, next.Class);
        if (FloorReinforce.StatusOf(floor) is { } work) IconHolders.ShowHeroes(JobProcedure.FindWorkers(work.HeroIdList));
        else ShowMaterials(MaterialRules.Of(next));

        ShowJob(DurationUIProcedure.GetLengthLabel(next.ReinforceTimeSec));
        StartButtonMainQuestNotiIcon.SetShown(FloorReinforce.IsWantedByMainQuest(FloorType));
    }

    /// <summary>
    /// Materials take the places in order: with two of them, places 0 and 1 are filled and the rest
    /// are blanked.
    /// </summary>
    private void ShowMaterials(List<(int Item, int Count)> materials)
    {
        foreach ((int place, StandardIconHandler icon) in IconHolders.Icons.Index())
        {
            // Set on every place, even one about to be blanked, because the same holders show
            // heroes while work is running.
            icon.SetIconType(HandlerType.Consumable);
            if (place >= materials.Count)
            {
                // Without this a place would go on showing the item or hero from an earlier
                // filling.
                icon.HideAllContentsToMakeInvisibleIcon();
                continue;
            }

            // Undoes the blanking for a place that was empty last time and is needed now.
            icon.ShowContents();
            icon.SetItemCountLocationType(ItemCountShowLocationType.Normal);
            // The holders are shrunk to .5, so the count is enlarged to stay readable: .5 * 1.7 =
            // .85 of its plain size.
            icon.MiscItemIconControl.CountLabel.Owner.Scaled(CountScale);
            icon.UpdateFrom(Game.ItemGenSpec.FindBaseSpec(materials[place].Item), materials[place].Count, setAsReward: false);
        }
    }
}
