/*
 * Keeps the shown party, its icons and its power in step. A tab sets partyIndex, and
 * UpdateDungeonPartyInfo turns that into form and enteredPartyList and redraws. Taps go through
 * OnClickedFormationIcon: the first picks a hero up, the second puts him down or calls MoveHero,
 * which changes form at once and undoes it if the server refuses. Positions count from 1 and icons
 * from 0, and PositionOf and ShowPositions convert between them.
 */
namespace Quillmoor;

// Showing a party, and moving its heroes with two taps.
public partial class UIWinPopUpDungeonPartySelection
{
    /// <summary>The hero who has been picked up and waits for a position.</summary>
    private StandardIconHandler? checkedFormHeroIcon;

    public void OnPartyButtonClicked(int index)
    {
        partyIndex = index;
        UpdateDungeonPartyInfo();
    }

    /// <summary>When the recent party is no more, none is shown.</summary>
    public virtual void SelectRecentlyUsedFormation()
    {
        // With no recent party or no saved ones, tab 0 is taken. A recent ID that is missing from
        // the list gives -1, and form then stays null.
        int index = RecentPartyID == 0 || SavedParties.Count == 0 ? 0 : SavedParties.ToList().FindIndex(party => party.InstanceID == RecentPartyID);
        if (index >= 0) PartyButtonController.OnPartyButtonClicked(index);
    }

    public virtual void UpdateDungeonPartyInfo()
    {
        // The list may have shrunk: index 4 with two parties left becomes 2, the tab for a new
        // party.
        partyIndex = Math.Min(partyIndex, SavedParties.Count);
        // Select and not OnPartyButtonClicked, which would lead back into this method.
        PartyButtonController.Select(partyIndex);
        form = partyIndex < SavedParties.Count ? SavedParties[partyIndex] : DataManager.CreateEmptyParty();
        FormationNameLabel.Text = FormationDisplay.LevelAndNameOf(form.Spec!);
        FormationBuffDescription.Text = FormationBuffStringMaker.GetFormationBuffString(form.Spec!);
        enteredPartyList.Clear();
        // Empty positions leave no gaps: heroes at 1 and 4 become entries 0 and 1, so an index in
        // this list is not a position.
        enteredPartyList.AddRange(form.Heroes.OrderBy(member => member.Key).Select(member => member.Value));
        ShowPositions();
        UpdatePartyPower();
    }

    public void UpdatePartyPower() =>
        PartyPowerLabel.Text = BattlePowerTextProcedure.BattlePowerText(PartyPowerProcedure.GetPartyPower(enteredPartyList));

    public virtual void OnClickedFormationIcon(StandardIconHandler icon, bool isLongPress)
    {
        // The null check comes first because IsOpen needs form.
        if (form is null || !IsOpen(PositionOf(icon))) return;
        HeroData? hero = icon.HeroIconControl.TargetHeroData;
        // A long press on an empty position counts as a tap, and one on a hero leaves a picked
        // hero picked.
        if (isLongPress && hero is not null)
        {
            UIWinPopUpHeroDetail.CreateWithIcons(hero);
        }
        else if (checkedFormHeroIcon is { } picked)
        {
            checkedFormHeroIcon = null;
            // A second tap on the same icon only puts the hero down.
            if (picked == icon) icon.CheckControl.SetChecked(false);
            else MoveHero(form, PositionOf(picked), PositionOf(icon));
        }
        else if (hero is not null)
        {
            checkedFormHeroIcon = icon;
            icon.CheckControl.SetChecked(true);
        }
    }

    public virtual void OnPartyModifyButtonClicked() => OpenPartyModification(isCalledFromTutorial: false);

    public void InvokeOnPartyModifyButtonClickedFromTutorial() => OpenPartyModification(isCalledFromTutorial: true);

    /// <summary>For the handler of a window that edits the party, which may have lost this one meanwhile.</summary>
    protected void OnPartyModified()
    {
        if (IsInStack) UpdateDungeonPartyInfo();
    }

    private void OpenPartyModification(bool isCalledFromTutorial)
    {
        // Tab 0 is enabled even without saved parties, and clicking it sets form, which the next
        // line needs.
        if (form is null) PartyButtonController.OnPartyButtonClicked(0);
        UIWinPopUpPartyModification.Create(form!, needStatus: true, honorArenaSeasonGrade, isCalledFromTutorial).OnClosed += OnPartyModified;
    }

    /// <summary>Whoever stands there changes places with the hero. The icons follow when the server has answered.</summary>
    private void MoveHero(Party party, int from, int to)
    {
        // A copy, since party.Heroes itself is changed below; PutBack restores from it.
        Dictionary<int, HeroData> before = new(party.Heroes);
        // Hero A at 2 moves to 5: if B stood at 5, B is now at 2, and if 5 was empty, 2 is
        // removed.
        party.Heroes[to] = before[from];
        if (before.TryGetValue(to, out HeroData? other)) party.Heroes[from] = other;
        else party.Heroes.Remove(from);

        // ID 0 is a party that is not saved, so there is nothing to send to the server.
        if (party.InstanceID == 0) ShowPositions();
        else PartyList.Update(party, ShowPositions, refused: PutBack);

        void PutBack()
        {
            party.SetHeroes(before);
            ShowPositions();
        }
    }

    private void ShowPositions()
    {
        // The server may answer after the window has closed, and its icons are then left alone.
        if (!IsInStack) return;
        // A redraw drops the pick, as the hero may no longer stand under that icon.
        checkedFormHeroIcon = null;
        foreach ((int index, StandardIconHandler icon) in PartyFormation.Icons.Index())
        {
            icon.CheckControl.SetChecked(false);
            FormationDisplay.ShowMember(icon, form!.Heroes.GetValueOrDefault(index + 1), honorArenaSeasonGrade);
            // Comes after ShowMember, so that a closed position ends up with the unavailable
            // background.
            if (!IsOpen(index + 1)) icon.ClearAndShowUnavailableFormationBackgroundImage();
        }
    }

    /// <summary>
    /// Reserve positions are open in every formation; the grid depends on the formation's spec.
    /// </summary>
    private bool IsOpen(int position) => PartyRules.IsReserve(position) || form!.Spec!.PositionNumbers.Contains(position);

    private int PositionOf(StandardIconHandler icon) => PartyFormation.Icons.IndexOf(icon) + 1;
}
