/*
 * Lets the player fill a party from a list of heroes and then saves or reverts it. Init remembers
 * the heroes and the formation, and enters a party with the id 0 in PartyList as the temporary
 * one. Each click on the list or on a place changes party.Heroes at once and goes through
 * OnMemberChanged, which redraws the formation and dims the list anew. Saving hands the party to
 * PartyList, while cancelling and a refusal both end in Revert. OnClosed is raised at the end of
 * each of these ways.
 */
namespace Quillmoor;

/// <summary>Chooses the heroes and the formation of a party. It edits the party in place; cancelling, or a refused save, puts it back.</summary>
public partial class UIWinPopUpPartyModification : UiWindow, IOwnedThingsView
{
    public Label MainTitleLabel, FormationNameLabel, PartyPowerLabel, FormationSettingButtonLabel, FormationBuffDescription;
    public Label HeroSelectSubTitleLabel, NoCandidatesLabel, CancelButtonLabel, ConfirmButtonLabel;

    /// <summary>The icon of position n has the index n - 1.</summary>
    public StandardIconDefaultHolders FormationHolder;
    public InventoryControllerHero HeroController;

    /// <summary>The hero list keeps this very list, for when it is sorted anew.</summary>
    private readonly List<HeroData> selectedHeroList = [];
    private Party party = null!;
    /// <summary>
    /// A copy of the dictionary, since party.Heroes itself is changed with each click. Revert needs
    /// the members as they were.
    /// </summary>
    private Dictionary<int, HeroData> originalHeroDic = null!;
    private int originalFormSpecID;
    private bool isStatusNeeded = true, isCalledFromTutorial;
    private HeroGrade honorArenaSeasonGrade = HeroGrade.Invalid;

    /// <summary>The party is as it will stay: at once after cancelling, or when the server has answered a save.</summary>
    public event Action? OnClosed;

    protected static FormationDataManager Saved => Game.PlayerData.FormationDataManager;

    /// <summary>The positions that take a hero, in the order in which they are filled.</summary>
    protected virtual List<int> Places => party.Spec!.PositionNumbers;

    /// <summary>
    /// The list that holds the temporary party and receives the save. An override moves both
    /// together.
    /// </summary>
    protected virtual SavedPartyList PartyList => Saved.PartyList;

    private static HeroDataManager Heroes => Game.PlayerData.HeroManager;

    /// <param name="needStatus">Only idle heroes may be chosen.</param>
    /// <param name="honorArenaSeasonGrade">The only grade that may be chosen; <see cref="HeroGrade.Invalid"/> for any.</param>
    /// <param name="isCalledFromTutorial">Nothing is sent, and a new party stays in the list as the temporary one.</param>
    public static UIWinPopUpPartyModification Create(Party formation, bool needStatus, HeroGrade honorArenaSeasonGrade, bool isCalledFromTutorial)
    {
        UIWinPopUpPartyModification window = Push<UIWinPopUpPartyModification>();
        // Set before Init, which passes the grade on to the hero list and to the icons of the
        // formation.
        window.honorArenaSeasonGrade = honorArenaSeasonGrade;
        window.Init(formation, needStatus, isCalledFromTutorial);
        window.Show();
        return window;
    }

    public override void Refresh()
    {
        TakeBackKey();
        base.Refresh();
    }

    /// <summary>The formation may have changed meanwhile, and so may the heroes.</summary>
    public void ReadAgain()
    {
        // Comes first because it refills selectedHeroList, which the dimming below reads.
        ShowFormation();
        HeroController.ReadAgain();
        DimWhoCannotJoin();
    }

    public override void OnButtonClicked_Base_Close() => OnClickedClose();

    public void OnClickedFormationSelect()
    {
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        UIWinPopUpFormationSelect.Create(party);
    }

    public void OnClickedPartySave()
    {
        // A click after the window has left the Open state is ignored. A second one would
        // otherwise call RemoveTemporary again, which throws when no temporary party is left.
        if (CurrentState != WindowState.Open) return;
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        bool isNew = party.InstanceID == 0;
        // Taken out before the request, because the answer enters the party under the id that the
        // server gave it, and the entry with the id 0 would stay beside it.
        if (isNew && !isCalledFromTutorial) PartyList.RemoveTemporary();
        // A new party without heroes has nothing to save and just closes. A saved one that was
        // emptied still goes to Save, which dissolves it.
        if (isCalledFromTutorial || (isNew && party.Heroes.Count == 0)) RaiseClosed();
        else PartyList.Save(party, RaiseClosed, refused: Revert);
        // Does not wait for the server: OnClosed, or the revert after a refusal, may come when the
        // window is already hidden.
        Hide();
    }

    public void OnClickedClose()
    {
        if (CurrentState != WindowState.Open) return;
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        if (party.InstanceID == 0) PartyList.RemoveTemporary();
        Revert();
        Hide();
    }

    protected void Init(Party formation, bool needStatus, bool calledFromTutorial)
    {
        party = formation;
        isStatusNeeded = needStatus;
        isCalledFromTutorial = calledFromTutorial;
        originalHeroDic = new(party.Heroes);
        originalFormSpecID = party.SpecID;
        // The counterpart is RemoveTemporary, called on cancelling and on saving outside the
        // tutorial.
        if (party.InstanceID == 0) PartyList.AddTemporary(party);

        MainTitleLabel.Text = ConstString.UI_PartySetting_Title;
        FormationSettingButtonLabel.Text = ConstString.UI_FormationSelect;
        HeroSelectSubTitleLabel.Text = ConstString.UI_Blacksmith_ItemModify_TargetHeroTitle;
        CancelButtonLabel.Text = ConstString.Cancel;
        ConfirmButtonLabel.Text = ConstString.Confirm;
        // The text depends on whether the player has hired any hero at all, not on how many may
        // join this party.
        NoCandidatesLabel.Text = Heroes.AllHiredHeroes.Count > 0 ? "" : ConstString.UI_Blacksmith_ItemModify_TargetHeroEmpty;
        FormationHolder.SetClickHandler(OnClickedPlace);
        HeroController.SetSortActionTypeFirst();
        HeroController.SetHonorArenaSeasonGrade(honorArenaSeasonGrade);
        HeroController.SetAutoStatusLabel();
        if (isStatusNeeded) HeroController.SetAutoBlindIcon();
        HeroController.Clicked += OnClickedListHero;
        // Must run before the list is created, as it fills the selectedHeroList that is handed
        // over there.
        ShowFormation();
        HeroController.CreateListContents(selectedHeroList, isInventory: false);
        DimWhoCannotJoin();
        TakeBackKey();
    }

    private void OnClickedListHero(InventoryIconContext<HeroData> entry, bool isLongPress)
    {
        HeroData hero = entry.TargetData!;
        if (isLongPress)
        {
            ExternalInputController.Instance?.ResetEscapeKeyEvent();
            UiWinHeroManagement.Create(hero);
        }
        else if (entry.IsChecked)
        {
            TakeOff(hero);
        }
        else if (entry.IsButtonColorActive && MayJoin(hero))
        {
            // The first free place in the order of Places: with places 1, 2, 4 and heroes on 1 and
            // 4, the new one gets 2. First cannot fail, because MayJoin has found fewer heroes
            // than places.
            party.Heroes[Places.First(place => !party.Heroes.ContainsKey(place))] = hero;
            OnMemberChanged(hero, isMember: true);
        }
    }

    private void OnClickedPlace(StandardIconHandler icon, bool isLongPress)
    {
        // An empty place has no hero, and a click on it does nothing.
        if (icon.HeroIconControl.TargetHeroData is not { } hero) return;
        if (!isLongPress)
        {
            TakeOff(hero);
            return;
        }

        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        UIWinPopUpHeroDetail.CreateWithIcons(hero);
    }

    /// <summary>
    /// Three conditions: a place is free, the hero is idle if that is asked for, and the grade is
    /// admitted.
    /// </summary>
    private bool MayJoin(HeroData hero) =>
        party.Heroes.Count < Places.Count
        && (!isStatusNeeded || hero.ActionType.IsActionType(HeroActionType.DoNothing))
        && HasAdmittedGrade(hero);

    private bool HasAdmittedGrade(HeroData hero) => honorArenaSeasonGrade == HeroGrade.Invalid || honorArenaSeasonGrade == hero.HeroSpec.Grade;

    private void TakeOff(HeroData hero)
    {
        // The position is looked up by id. If the hero stands nowhere in the party, nothing is
        // removed and the call throws.
        if (!party.Heroes.Remove(party.PositionOf(hero.InstanceID))) throw new InvalidOperationException("Wrong PartyData");
        OnMemberChanged(hero, isMember: false);
    }

    private void OnMemberChanged(HeroData hero, bool isMember)
    {
        // The list need not contain the hero; then only the formation and the dimming are brought
        // up to date.
        if (Array.Find(HeroController.IconDataList, entry => entry.TargetData == hero) is { } listed)
        {
            listed.SetSelected(isMember);
            listed.IsNeedToCheckParty = true;
        }

        ShowFormation();
        DimWhoCannotJoin();
    }

    private void ShowFormation()
    {
        FormationNameLabel.Text = FormationDisplay.LevelAndNameOf(party.Spec!);
        FormationBuffDescription.Text = FormationBuffStringMaker.GetFormationBuffString(party.Spec!);
        selectedHeroList.Clear();
        selectedHeroList.AddRange(party.Heroes.Values);
        PartyPowerLabel.Text = BattlePowerTextProcedure.BattlePowerText(PartyPowerProcedure.GetPartyPower(selectedHeroList));
        List<int> places = Places;
        // Index 0 is position 1. A free place shows its rank in Places, not its position: with
        // places 1, 3, 5 the icon of position 5 shows 3, and that of position 2 appears as
        // unavailable. An occupied place is finished after ShowMember.
        foreach ((int index, StandardIconHandler icon) in FormationHolder.Icons.Index())
        {
            HeroData? hero = party.Heroes.GetValueOrDefault(index + 1);
            FormationDisplay.ShowMember(icon, hero, honorArenaSeasonGrade);
            if (hero is not null) continue;
            if (places.Contains(index + 1)) icon.UpdateFormationNumber(places.IndexOf(index + 1) + 1);
            else icon.ClearAndShowUnavailableFormationBackgroundImage();
        }
    }

    private void DimWhoCannotJoin() => HeroInventoryControllerCommonProcedure.UpdateSameHeroStatus(selectedHeroList, HeroController, Places.Count);

    /// <summary>By their ids, since a member may have evolved or left while the window was covered.</summary>
    private void Revert()
    {
        // Heroes who are gone are dropped, and the others return to their old positions with their
        // current records. This comes before RemoveEmptyParties, so that the party is judged by
        // its restored members, and OnClosed comes last, so that listeners find it restored.
        party.SetHeroes(originalHeroDic
            .Where(member => Heroes.ContainsId(member.Value.InstanceID))
            .ToDictionary(member => member.Key, member => Heroes.FindById(member.Value.InstanceID)));
        Saved.RemoveEmptyParties();
        party.SetSpecID(Saved.CurrentLevelOf(originalFormSpecID));
        RaiseClosed();
    }

    private void RaiseClosed() => OnClosed?.Invoke();

    /// <summary>
    /// Makes the escape key cancel this window. The handlers that open another window give the key
    /// up first, and Refresh claims it again.
    /// </summary>
    private void TakeBackKey() => ExternalInputController.Instance?.SetEscapeKeyEvent(OnClickedClose, this);
}
