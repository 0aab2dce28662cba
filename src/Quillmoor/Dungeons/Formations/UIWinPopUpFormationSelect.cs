/*
 * Lets the player choose a formation for the party given to Create. A tap writes the id into the
 * party at once and redraws the rows, which read it back through ChosenSpecID, while the heroes
 * stay at their old positions. OK then moves them to the new positions; Cancel, closing and the
 * back key restore the formation from the opening, which specID remembers.
 */
namespace Quillmoor;

/// <summary>Changes the formation of a party in place. Saving the party is left to the opener.</summary>
public sealed class UIWinPopUpFormationSelect : UiWindow, IOwnedThingsView
{
    /// <summary>
    /// A row takes 196 + 8 = 204, so the list is 204 * 4 + 50 = 866 high: four whole rows and the
    /// top of a fifth.
    /// </summary>
    private const int RowPitch = FormationListItem.Height + 8, ListHeight = RowPitch * 4 + 50;

    public Label TitleLabel, CancelButtonLabel, ConfirmButtonLabel;
    public AdvenceListContent FormationList;
    private Party party = null!;

    /// <summary>The party's formation when the window opened.</summary>
    private int specID;

    public int ChosenSpecID => party.SpecID;

    private static FormationDataManager Owned => Game.PlayerData.FormationDataManager;

    private static FormationSpecManager Formations => Game.FormationSpecManager;

    public static UIWinPopUpFormationSelect Create(Party party)
    {
        UIWinPopUpFormationSelect window = Push<UIWinPopUpFormationSelect>();
        window.Init(party);
        window.Show();
        window.TakeBackKey();
        return window;
    }

    public override void Refresh()
    {
        TakeBackKey();
        base.Refresh();
    }

    void IOwnedThingsView.ReadAgain() => RefreshRows();

    /// <summary>
    /// Closing counts as a cancel; otherwise the party would keep a tapped formation while its
    /// heroes still stood at the positions of the old one.
    /// </summary>
    public override void OnButtonClicked_Base_Close() => OnClickedCancelButton();

    /// <param name="index">The id of a formation's row.</param>
    public void OnClickedListItem(int index)
    {
        party.SetSpecID(index);
        RefreshRows();
    }

    public void OnClickedOKButton()
    {
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        // Compared with the id from the opening, not the last tap, so trying several formations
        // and returning to the first moves nobody.
        if (party.SpecID != specID) MoveHeroes(Formations.FindByIndex(specID)!, party.Spec!);
        Hide();
    }

    public void OnClickedCancelButton()
    {
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        // The first formation may have been levelled up from this list in the meantime, so its
        // current level is written back instead of the id from the opening.
        party.SetSpecID(Owned.CurrentLevelOf(specID));
        Hide();
    }

    private void Init(Party edited)
    {
        party = edited;
        specID = party.SpecID;
        TitleLabel.Text = ConstString.UI_FormationSelect;
        ConfirmButtonLabel.Text = ConstString.Confirm;
        CancelButtonLabel.Text = ConstString.Cancel;
        // Puts the party's own formation on top and drops its second appearance: with 11 in use
        // and 3, 11 and 20 available, the list reads 11, 3, 20.
        IEnumerable<int> ids = Owned.GetAllAvailableFormation().Prepend(specID).Distinct();
        FormationList.SetData([.. ids.Select(id => new FormationListItem.Data(Formations.FindByIndex(id)!, this))], resetScroll: true);
    }

    /// <summary>Each keeps their number; reserves stay where they are.</summary>
    private void MoveHeroes(FormationSpec from, FormationSpec to)
    {
        // Collects into a new dictionary, because the positions of two formations can overlap:
        // moving within the old one could overwrite a hero who has not been moved yet.
        Dictionary<int, HeroData> moved = party.Heroes.Where(member => PartyRules.IsReserve(member.Key)).ToDictionary();
        // Pairs positions by their order in the two lists. From 1, 4, 7 to 2, 4, 9 the hero at 1
        // goes to 2, the one at 4 stays and the one at 7 goes to 9; an empty position is skipped.
        // Zip stops at the shorter list, so both need a position for each hero.
        foreach ((int before, int after) in from.PositionNumbers.Zip(to.PositionNumbers))
        {
            if (party.Heroes.TryGetValue(before, out HeroData? hero)) moved[after] = hero;
        }

        party.SetHeroes(moved);
    }

    private void RefreshRows()
    {
        foreach (FormationListItem row in FormationList.GetItemList().Cast<FormationListItem>()) row.Refresh();
    }

    /// <summary>
    /// Called at the opening and again at each Refresh, since a row gives the key up when it opens
    /// the reinforcement window.
    /// </summary>
    private void TakeBackKey() => ExternalInputController.Instance?.SetEscapeKeyEvent(OnClickedCancelButton, this);

    [Layout("UI2/Window/Formation/WinPopUpFormationSelect")]
    private static SceneObject Layout()
    {
        UIWinPopUpFormationSelect win = new();
        return PartyKit.Sheet(win, win.OnClickedCancelButton,
            Kit.Box("Formations", FormationListItem.Width, ListHeight,
                Kit.Rows("List", FormationListItem.Width, ListHeight, RowPitch, FormationListItem.Build()).Into(out win.FormationList)),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnClickedCancelButton).Into(out win.CancelButtonLabel),
                Kit.Answer("OK", Tone.Leaf, win.OnClickedOKButton).Into(out win.ConfirmButtonLabel))).Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample()
    {
        // Comes before the window is made, because Init reads the available formations only once,
        // for the rows.
        PartySamples.OwnFormations();
        Create(Owned.CreateEmptyParty());
    }
}
