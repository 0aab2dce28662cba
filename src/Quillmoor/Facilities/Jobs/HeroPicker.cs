namespace Quillmoor;

/// <summary>
/// Places for heroes, and the list of idle ones from which taps fill them. With a single place, a new choice replaces the old one.
/// Its two parts may stand anywhere in a layout.
/// </summary>
public sealed class HeroPicker : SceneComponent, IOwnedThingsView
{
    public const int ReadyMarkSize = 56;

    private const int HeadingHeight = 34, PlaceGap = 10;

    public StandardIconDefaultHolders Places;
    public InventoryControllerHero HeroController;
    public Label HeroListTitleLabel, NoCandidatesMessage;

    private Action? changed;
    private string noCandidatesText = "";

    /// <summary>In the order of the places.</summary>
    public List<HeroData> Selected { get; } = [];

    /// <summary>What a long press on a hero opens.</summary>
    public Action<HeroData> ShowDetails { get; set; } = hero => UiWinHeroManagement.Create(hero);

    /// <summary>Which of the idle heroes can be chosen; all of them without it.</summary>
    public Predicate<HeroData>? Accepts { get; set; }

    private int PlaceCount => Places.IconHolders.Count;

    public static SceneObject BuildPlaces(int count, out StandardIconDefaultHolders holders)
    {
        const int size = StandardIconHandler.Size;
        holders = new() { IconType = HandlerType.Hero };
        holders.IconHolders.AddRange(Enumerable.Range(1, count).Select(place => Kit.Box($"Slot {place}", size, size)));
        return Kit.Horizontal("Slots", PlaceGap, [.. holders.IconHolders]).With(holders);
    }

    /// <summary>A tick that bobs once the chosen heroes may begin.</summary>
    public static SceneObject BuildReadyMark(out ReadyMarkTweener mark)
    {
        SceneObject tick = Kit.Picture("Tick", "tick", ReadyMarkSize, color: Hue.Leaf);
        return Kit.Group("Ready", tick).With(mark = new() { ReadyText = tick }).Hidden();
    }

    /// <summary>The list under its heading; it carries the picker.</summary>
    public SceneObject BuildList(int width, int height)
    {
        const int gap = StandardIconHandler.Overhang;
        int listHeight = height - HeadingHeight - gap;
        return Kit.Vertical("Candidates", gap,
            Kit.Box("Heading", width, HeadingHeight,
                Kit.Title("Title", 25, width: width, pivot: Pivot.Left, color: Hue.Heading).At(-width / 2f, 0).Into(out HeroListTitleLabel)),
            Kit.Box("List", width, listHeight,
                InventoryControllerHero.Build("Heroes", listHeight, out HeroController),
                Kit.Text("Nobody", 24, width: width, color: Hue.Second).Into(out NoCandidatesMessage))).With(this);
    }

    /// <summary>Set the list's order and filters first.</summary>
    /// <param name="onChanged">Called now, and after every change.</param>
    public void Init(IEnumerable<HeroData>? preselected, Action? onChanged)
    {
        changed = onChanged;
        Selected.Clear();
        Selected.AddRange(preselected ?? []);
        HeroController.SetAutoBlindIcon();
        HeroController.SetAutoStatusLabel();
        HeroController.SetSortActionTypeFirst();
        HeroController.Clicked -= OnCandidateClicked;
        HeroController.Clicked += OnCandidateClicked;
        HeroController.CreateListContents(Selected, isInventory: false);
        ShowCaptions(ConstString.UI_Blacksmith_ItemModify_TargetHeroTitle, ConstString.UI_Blacksmith_ItemModify_TargetHeroEmpty);
        foreach ((int place, StandardIconHandler icon) in Places.Icons.Index())
        {
            icon.SetClickHandler((_, isLongPress) =>
            {
                if (place < Selected.Count) OnChosenClicked(Selected[place], isLongPress);
            });
        }

        Redraw();
    }

    /// <summary>After <see cref="Init"/>, for other words than the usual ones.</summary>
    public void ShowCaptions(string listTitle, string noCandidates)
    {
        HeroListTitleLabel.Text = listTitle;
        noCandidatesText = noCandidates;
        ShowWhetherEmpty();
    }

    /// <summary>For a button that needs a hero: where nobody is listed, the player hears that instead.</summary>
    public void AskForHero() =>
        UiWinSimpleNotification.CreateA1(HeroController.IconDataList.Length > 0 ? ConstString.UI_NoSelectedHeroPopUpMsg : noCandidatesText);

    /// <summary>Whoever has left or taken up work is not chosen any more; others may have new gear.</summary>
    public void ReadAgain()
    {
        Selected.RemoveAll(hero => !HeroProcedure.IsStillFree(hero) || Accepts?.Invoke(hero) == false);
        HeroController.ReadAgain();
        ShowWhetherEmpty();
        Redraw();
    }

    private void ShowWhetherEmpty() => NoCandidatesMessage.Text = HeroController.IconDataList.Length == 0 ? noCandidatesText : "";

    private void OnCandidateClicked(InventoryIconContext<HeroData> entry, bool isLongPress)
    {
        if (entry.TargetData is not { } hero) return;

        if (isLongPress) ShowDetails(hero);
        else if (entry.IsChecked) Deselect(hero);
        else if (entry.IsButtonColorActive && hero.ActionType.IsActionType(HeroActionType.DoNothing) && Accepts?.Invoke(hero) != false)
            Select(hero);
    }

    private void OnChosenClicked(HeroData hero, bool isLongPress)
    {
        if (isLongPress) ShowDetails(hero);
        else Deselect(hero);
    }

    private void Select(HeroData hero)
    {
        if (PlaceCount == 1 && Selected is [var former]) Deselect(former);
        if (Selected.Count >= PlaceCount) return;

        EntryOf(hero)?.SetSelected(true);
        Selected.Add(hero);
        Redraw();
    }

    private void Deselect(HeroData hero)
    {
        EntryOf(hero)?.SetSelected(false);
        Selected.Remove(hero);
        Redraw();
    }

    private void Redraw()
    {
        Places.ShowHeroes(Selected);
        if (PlaceCount > 1) HeroInventoryControllerCommonProcedure.UpdateSameHeroStatus(Selected, HeroController, PlaceCount);
        changed?.Invoke();
    }

    private InventoryIconContext<HeroData>? EntryOf(HeroData hero) => Array.Find(HeroController.IconDataList, entry => entry.TargetData == hero);
}
