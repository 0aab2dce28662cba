/*
 * Shows one formation in the selection list and handles its two buttons. OnSetItemData stores the
 * row's Data and Refresh draws everything from it, asking the parent window which formation is in
 * use. Use reports the row's id to that window, which redraws the rows; the upgrade button opens
 * the reinforcement window, whose callback puts the new level into the same Data.
 */
namespace Quillmoor;

/// <summary>One owned formation, to be used or levelled up.</summary>
public sealed class FormationListItem : BaseListItem
{
    public const int Width = 580, Height = 196;

    private const int Margin = 14, Gap = 8, NameFont = 26, BuffFont = 21, BuffHeight = 62, ButtonHeight = 54, MarkFont = 18;
    private const int MarkWidth = 110, MarkHeight = 26;
    private const float GridScale = .5f, UsedAlpha = .5f;
    /// <summary>
    /// Three margins are taken off: one at each edge and one between grid and words. That leaves
    /// 580 - 42 = 538, less the grid at half size.
    /// </summary>
    private const int WordsWidth = Width - (int)(PartyKit.GridSize * GridScale) - Margin * 3;

    public Label FormationNameLabel, FormationBuffLabel, IsUsingLabel, ReinforceButtonLabel, UseButtonLabel;
    public Sprite Background, ReinforceButtonSprite, UseButtonSprite;
    public SceneObject IsUsing;
    public StandardIconDefaultHolders FormationHolder;
    private Data data = null!;

    public sealed class Data(FormationSpec spec, UIWinPopUpFormationSelect parentWindow)
    {
        /// <summary>Changes with a level-up.</summary>
        public FormationSpec Spec { get; set; } = spec;

        public UIWinPopUpFormationSelect ParentWindow { get; } = parentWindow;

        /// <summary>
        /// Asks the window each time instead of storing a flag, so one change of the party's
        /// formation is right for all rows; they show it at their next Refresh.
        /// </summary>
        public bool IsUsing => ParentWindow.ChosenSpecID == Spec.UniqueID;
    }

    public FormationSpec Spec => data.Spec;

    /// <summary>
    /// A formation at its top level has no next row, which is what turns the upgrade button grey
    /// and its text to the maximum.
    /// </summary>
    private bool CanLevelUp => Game.FormationSpecManager.FindNextLevel(Spec) is not null;

    public override void OnSetItemData(int index, object obj)
    {
        data = (Data)obj;
        Refresh();
    }

    /// <summary>
    /// Needs data, so it may run only after OnSetItemData. It sets both the used and the unused
    /// look, since a row can change from either to the other.
    /// </summary>
    public void Refresh()
    {
        FormationNameLabel.Text = FormationDisplay.LevelAndNameOf(Spec);
        FormationBuffLabel.Text = FormationBuffStringMaker.GetFormationBuffString(Spec);
        IsUsingLabel.Text = ConstString.IsUsing;
        UseButtonLabel.Text = ConstString.ToUse;
        ReinforceButtonLabel.Text = CanLevelUp ? ConstString.UI_FormationReinforcement : ConstString.UI_FormationReinforcementMaxLevel;
        ReinforceButtonSprite.SpriteName = CanLevelUp ? ClientConstants.ActivatedButtonSpriteName2 : ClientConstants.DeactivatedButtonSpriteName;
        UseButtonSprite.SpriteName = data.IsUsing ? ClientConstants.HighlightedButtonSpriteName : ClientConstants.ActivatedButtonSpriteName;
        IsUsing.Active = data.IsUsing;
        // Build puts the chosen card behind this one, so half alpha lets it show through for the
        // formation in use.
        Background.Alpha = data.IsUsing ? UsedAlpha : 1;
        FormationDisplay.Draw(FormationHolder, Spec);
    }

    public void OnClickedUseButton() => data.ParentWindow.OnClickedListItem(Spec.UniqueID);

    public void OnClickedReinforceButton()
    {
        // At the top level the button only looks inactive and still takes taps; this check keeps
        // the reinforcement window from opening without a next level.
        if (!CanLevelUp) return;
        // The row can be given other data before the level-up is done. The callback therefore
        // holds the Data that was tapped, not the field, and the new level cannot land on another
        // formation.
        Data raised = data;
        // Lets go of the selection window's back key before another window opens; that window
        // takes it again in its Refresh.
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        UIWinPopUpFormationReinforcement.Create(Spec, newID => raised.Spec = Game.FormationSpecManager.FindByIndex(newID)!);
    }

    internal static SceneObject Build()
    {
        FormationListItem row = new();
        int buttonWidth = Kit.Share(WordsWidth, 2, Gap);
        return Kit.Group("Formation",
            Kit.Picture("Chosen", "card-chosen", Width, Height),
            Kit.Card("Card", Width, Height).Into(out row.Background),
            Kit.Horizontal("Parts", Margin,
                PartyKit.Grid("Grid", out row.FormationHolder).Scaled(GridScale),
                Kit.Vertical("Words", Gap, Pivot.Left,
                    Kit.Title("Name", NameFont, width: WordsWidth - MarkWidth, pivot: Pivot.Left).Into(out row.FormationNameLabel),
                    Kit.Text("Effects", BuffFont, width: WordsWidth, height: BuffHeight, pivot: Pivot.Left, color: Hue.Plum)
                        .Into(out row.FormationBuffLabel),
                    Kit.Horizontal("Buttons", Gap,
                        Kit.Button("Upgrade", buttonWidth, Tone.Leaf, row.OnClickedReinforceButton, height: ButtonHeight)
                            .Into(out row.ReinforceButtonSprite).Into(out row.ReinforceButtonLabel),
                        Kit.Choice("Use", buttonWidth, row.OnClickedUseButton, height: ButtonHeight)
                            .Into(out row.UseButtonSprite).Into(out row.UseButtonLabel)))),
            Kit.Picture("In use", "band-use", MarkWidth, MarkHeight).Taken(out row.IsUsing).Against(Pivot.TopRight, Width, Height, Margin)
                .With(Kit.Text("Label", MarkFont, width: MarkWidth - Gap, color: Hue.White, outline: 2).Into(out row.IsUsingLabel)))
            .With(row);
    }
}
