/*
 * Handles choosing a hero and confirming its growth for the training room pages, which supply the
 * captions, the candidate filter and the Confirm step. Form builds the page, Initialize hooks up
 * and fills the list, Refresh rereads it after outside changes, and CloseTab unhooks it. Changes
 * of choice go through Select, which keeps the list mark, SelectedHero, the card and the subclass
 * hook in step.
 */
namespace Quillmoor;

/// <summary>A page on which one hero is chosen to grow: a card about that hero, the candidates, and one button.</summary>
public abstract class GrowthTab : TabPage, IConditionCheckTarget
{
    protected const int ButtonWidth = 360;

    private const int HeadingHeight = 34;

    public GrowthHeroInfo HeroCard;
    public InventoryControllerHero CandidateHeroList;
    public Label SelectHeroTitel, EmptyHeroLabel, ConfirmButtonText;

    public HeroData? SelectedHero { get; private set; }

    protected abstract (string ListTitle, string NoCandidates, string Confirm) Captions { get; }

    /// <summary>Builds the page anew, with nobody chosen.</summary>
    public void Initialize()
    {
        // Unhooks first, so that opening the page twice doesn't leave the handlers attached twice;
        // removing one that isn't attached does nothing.
        CloseTab();
        CandidateHeroList.Clicked += CandidateHeroIconClicked;
        CandidateHeroList.Filter += IsCandidate;
        CandidateHeroList.SetAutoBlindIcon();
        CandidateHeroList.SetAutoStatusLabel();
        CandidateHeroList.SetSortActionTypeFirst();
        HeroCard.HeroControl.Icon.SetClickHandler((_, isLongPress) => SelectedIconClickHandler(isLongPress));
        (SelectHeroTitel.Text, EmptyHeroLabel.Text, ConfirmButtonText.Text) = Captions;
        Select(null);
        CandidateHeroList.CreateListContents(null, isInventory: false);
        ShowWhetherEmpty();
    }

    public void CloseTab()
    {
        CandidateHeroList.Clicked -= CandidateHeroIconClicked;
        CandidateHeroList.Filter -= IsCandidate;
        CandidateHeroList.Clear();
    }

    /// <summary>Another window may have changed heroes and purse. The choice stays, unless that hero can't be chosen any more.</summary>
    public void Refresh()
    {
        // The entries must be fresh before EntryOf looks for the hero among them.
        CandidateHeroList.ReadAgain();
        ShowWhetherEmpty();
        // A hero that stays chosen is selected anew, so the card and price follow the changed
        // state.
        Select(EntryOf(SelectedHero) is not null && TrainingRoomProcedure.CanSelectHero(SelectedHero) ? SelectedHero : null);
    }

    /// <param name="hero">Null for nobody.</param>
    public void Select(HeroData? hero)
    {
        // The old mark goes off before the new one goes on: when both are the same hero, it ends
        // up marked.
        EntryOf(SelectedHero)?.SetSelected(false);
        EntryOf(hero)?.SetSelected(true);
        SelectedHero = hero;
        if (hero is null) HeroCard.Clear();
        else HeroCard.SetHero(hero);
        // Comes last, since an override may read SelectedHero, as the evolution price does.
        OnSelectionChanged();
    }

    public void ConditionCheckSuccessHandler()
    {
        // The first obstacle met decides the message: no candidates, nobody chosen, then materials
        // short. A card without materials goes straight to Confirm.
        if (EmptyHeroLabel.Owner.Active) UiWinSimpleNotification.CreateA1(EmptyHeroLabel.Text);
        else if (SelectedHero is not { } hero) UiWinSimpleNotification.CreateA1(ConstString.UI_TrainingRoom_SelectHeroPlease);
        else if (HeroCard.Materials is { } materials && !materials.CanPass()) materials.AfterFailure();
        else Confirm(hero);
    }

    protected abstract bool IsCandidate(HeroData hero);

    /// <summary>A hero is chosen, and what it costs is there.</summary>
    protected abstract void Confirm(HeroData hero);

    protected virtual void OnSelectionChanged() { }

    /// <summary>
    /// Only a successful pick by the player gets here, not a Select called from code or a
    /// deselection.
    /// </summary>
    protected virtual void OnPickedFromList() { }

    protected InventoryIconContext<HeroData>? EntryOf(HeroData? hero) =>
        Array.Find(CandidateHeroList.IconDataList, entry => entry.TargetData == hero);

    /// <param name="confirm">A guarded button.</param>
    protected SceneObject Form(string name, SceneObject card, int cardHeight, SceneObject confirm)
    {
        // Of the four gaps, two lie between the three parts, which leaves two for the space above
        // and below them.
        int listHeight = Height - BarHeight - cardHeight - HeadingHeight - Gap * 4;
        card.Into(out HeroCard);
        // HeroCard must be set first; a card with no material row has nothing to tie to the
        // button.
        HeroCard.Materials?.GuardedButton = confirm.Get<Button>();
        return Kit.Page(name,
            Kit.Vertical("Parts", Gap,
                card,
                Kit.Box("Heading", Inside, HeadingHeight, Heading("Title", out SelectHeroTitel)),
                Kit.Box("List", Inside, listHeight,
                    InventoryControllerHero.Build("Heroes", listHeight, out CandidateHeroList),
                    Empty("hero", out EmptyHeroLabel))).Against(Pivot.Top, Width, Height, Gap),
            Bar(confirm)).With(this);
    }

    /// <summary>
    /// The label's visibility is also what ConditionCheckSuccessHandler reads as a sign of an empty
    /// list.
    /// </summary>
    private void ShowWhetherEmpty() => EmptyHeroLabel.Owner.Active = CandidateHeroList.IconDataList.Length == 0;

    private void CandidateHeroIconClicked(InventoryIconContext<HeroData> icon, bool isLongPress)
    {
        if (icon.TargetData is not { } hero) return;

        if (isLongPress) TrainingRoomProcedure.ShowHero(hero);
        else if (hero == SelectedHero) Select(null);
        else if (TrainingRoomProcedure.CanSelectHero(hero))
        {
            Select(hero);
            OnPickedFromList();
        }
    }

    private void SelectedIconClickHandler(bool isLongPress)
    {
        if (!isLongPress) Select(null);
        else if (SelectedHero is { } hero) TrainingRoomProcedure.ShowHero(hero);
    }
}
