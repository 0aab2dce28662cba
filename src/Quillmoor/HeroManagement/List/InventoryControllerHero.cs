namespace Quillmoor;

/// <summary>
/// The scrolling grid of heroes. A window puts it into its layout with <see cref="Build"/>, switches on what it needs, fills it, and marks
/// heroes through their contexts. Switches and settings take effect at the next build.
/// </summary>
public sealed partial class InventoryControllerHero : SceneComponent
{
    private const int RowLength = InventoryRowHero.IconCountInRow;

    public AdvenceListContent ListContents;
    public FilterNote FilterNote;
    public Label? InvenSize;
    public Label? InvenSizeMax;
    private HeroSortingType currentSortingType = HeroSortingType.Grade;
    private HeroGrade honorArenaSeasonGrade = HeroGrade.Invalid;
    private ParamType sortType = ParamType.Invalid;
    private bool useLockedLabel, autoStatusLabel, autoBlindIconByActionTypeStatus, showForMascot, sortActionTypeFirst;
    private List<HeroData> source = [];
    private HeroState[] listedStates = [];

    /// <summary>Without a listener, a tap opens the hero's details.</summary>
    public event InventoryIconContextDelegate<HeroData>? Clicked;

    /// <summary>A hero is listed when all of these agree.</summary>
    public event Predicate<HeroData>? Filter;

    /// <summary>For a choice of heroes who won't come back. Those whom nobody would miss stand before the precious ones.</summary>
    public bool WeakestFirst { get; set; }

    /// <summary>The listed heroes, in their order. Every build makes new contexts.</summary>
    public InventoryIconContext<HeroData>[] IconDataList { get; set; } = [];

    /// <summary>The very list that the last build was given.</summary>
    public IReadOnlyList<HeroData?>? CheckedHeroList { get; private set; } = [];

    public bool IsInventory { get; private set; }

    /// <summary>The places of the party that the list is to fill; null where heroes of one kind may be chosen together.</summary>
    public int? PartyPlaces { get; set; }

    /// <summary>The list is empty only because of what the player has chosen to see.</summary>
    public bool IsHiddenByFilter { get; private set; }

    /// <summary>Shared with the popup that edits it.</summary>
    public List<HeroFilteringType> CurrentFilteringTypes
    {
        get => field ??= [HeroFilteringType.All];
        set;
    }

    /// <summary>The icons that exist now: those in view and one row more.</summary>
    public IEnumerable<InventoryIconHero> Icons => ListContents.GetItemList().Cast<InventoryRowHero>().SelectMany(row => row.Icons);

    private static PlayerData Player => Game.PlayerData;

    public HeroSortingType GetCurrentSortingType() => currentSortingType;

    public void SetCurrentSortingType(HeroSortingType type) => currentSortingType = type;

    public void SetFilteringTypes(List<HeroFilteringType> types) => CurrentFilteringTypes = types;

    /// <summary>Locked heroes say so, and come last.</summary>
    public void SetUseLockedLabel() => useLockedLabel = true;

    /// <summary>Busy heroes say what they are doing.</summary>
    public void SetAutoStatusLabel() => autoStatusLabel = true;

    /// <summary>Heroes with a state label are dimmed, and their contexts inactive.</summary>
    public void SetAutoBlindIcon() => autoBlindIconByActionTypeStatus = true;

    public void SetSortActionTypeFirst() => sortActionTypeFirst = true;

    /// <summary>Only faces, and each of them once.</summary>
    public void ShowForMascot() => showForMascot = true;

    public void SetHonorArenaSeasonGrade(HeroGrade grade) => honorArenaSeasonGrade = grade;

    /// <summary>Writes a stat on the icons and sorts by it. Other values show none and keep the sort key.</summary>
    public void ShowSortTargetPoint(ParamType stat)
    {
        sortType = stat;
        currentSortingType = HeroSortStat.Of(stat)?.Key ?? currentSortingType;
    }

    /// <summary>Lists all hired heroes, from the top.</summary>
    public void CreateListContents(IReadOnlyList<HeroData?>? alreadyCheckedHeroList, bool isInventory) =>
        CreateListContents(Player.HeroManager.AllHiredHeroes, alreadyCheckedHeroList, isInventory, resetScroll: true);

    /// <param name="alreadyCheckedHeroList">These are ticked and dimmed.</param>
    /// <param name="isInventory">Shows at least as many places as the inventory has.</param>
    public void CreateListContents(
        List<HeroData> heroes, IReadOnlyList<HeroData?>? alreadyCheckedHeroList, bool isInventory, bool resetScroll)
    {
        source = heroes;
        IsInventory = isInventory;
        CheckedHeroList = alreadyCheckedHeroList;
        Build(resetScroll);
    }

    /// <summary>After another choice of what is listed, and in which order.</summary>
    public void ShowChoice()
    {
        CreateListContents(CheckedHeroList, IsInventory);
        if (PartyPlaces is { } places) HeroInventoryControllerCommonProcedure.UpdateSameHeroStatus(CheckedHeroList, this, places);
    }

    /// <summary>Builds the list anew where it stands, if any hero has come, gone or changed. What is marked has to be marked again then.</summary>
    public void ReadAgain()
    {
        if (!source.Select(HeroState.Of).SequenceEqual(listedStates)) Build(resetScroll: false);
    }

    public void CreateListContentsForTutorial(HeroData hero) =>
        CreateListContents([hero], null, isInventory: false, resetScroll: true);

    public void InvokeClickedHandlerForTutorial(InventoryIconHero icon, bool isLongPress) => Clicked?.Invoke(icon.CurrentIconContext!, isLongPress);

    public void Clear() => ListContents.SetData(null, resetScroll: true);

    public void OnClickedExtendInventorySize() => InventoryExtendProcedure.Offer(InventoryType.Hero, () =>
    {
        if (this.Exists()) Build(resetScroll: true);
    });

    private void Build(bool resetScroll)
    {
        listedStates = [.. source.Select(HeroState.Of)];
        ShowSize(source.Count);
        List<HeroData> admitted = [.. source];
        foreach (Predicate<HeroData> admits in Delegate.EnumerateInvocationList(Filter)) admitted = admitted.FindAll(admits);
        IconDataList = [.. Listed(admitted).Select(ContextOf)];
        FilterNote.Owner.Active = IsHiddenByFilter = IconDataList.Length == 0 && admitted.Count > 0;
        foreach (InventoryIconHero icon in Icons) Disconnect(icon);
        ListContents.SetData(Rows(IsInventory ? Player.AccountData.HeroInventorySize : 0), resetScroll);
        foreach (InventoryIconHero icon in Icons) Connect(icon);
    }

    private void ShowSize(int count)
    {
        int size = Player.AccountData.HeroInventorySize;
        InvenSize?.Text =
            string.Format(size < count ? ConstString.UI_InventorySizeOver_FormatText : ConstString.UI_InventorySizeDefault_FormatText, count);
        InvenSizeMax?.Text = $"{size:n0}";
    }

    private IEnumerable<HeroData> Listed(List<HeroData> heroes)
    {
        List<HeroData> listed = [.. FilterHeroList(heroes, CurrentFilteringTypes)];
        SortHeroList(listed, currentSortingType, WeakestFirst, sortActionTypeFirst, useLockedLabel);
        if (WeakestFirst) listed = [.. listed.OrderBy(Reluctance)];
        return showForMascot ? listed.DistinctBy(hero => hero.HeroSpec.FaceIconName) : listed;
    }

    /// <summary>First those whom nobody would miss, then the precious ones, and last whoever can't leave.</summary>
    private static int Reluctance(HeroData hero)
    {
        if (hero.IsLocked || !hero.ActionType.IsActionType(HeroActionType.DoNothing)) return 2;
        return PreciousRules.IsPrecious(hero) ? 1 : 0;
    }

    private InventoryIconContext<HeroData> ContextOf(HeroData hero)
    {
        bool isChosen = CheckedHeroList?.Any(chosen => chosen?.InstanceID == hero.InstanceID) == true;
        return new() { TargetData = hero, IsChecked = isChosen, IsButtonColorActive = !isChosen };
    }

    /// <param name="places">How many are drawn even when they are empty.</param>
    private List<object> Rows(int places)
    {
        List<object> rows = [];
        foreach (InventoryIconContext<HeroData>[] contexts in IconDataList.Chunk(RowLength))
            rows.Add(new InventoryRowHero.Data(contexts, IsTemporary: rows.Count * RowLength >= places));
        while (rows.Count * RowLength < places) rows.Add(new InventoryRowHero.Data(null, IsTemporary: false));
        return rows;
    }

    private void Connect(InventoryIconHero icon)
    {
        HeroStandardIconControl hero = icon.IconHandler.HeroIconControl;
        icon.Clicked += OnIconClicked;
        hero.StateLabelControl.SetLimitedGradeStatusOfHonorArena(honorArenaSeasonGrade);
        if (useLockedLabel) hero.StateLabelControl.SetUsingLockedLabel();
        if (autoStatusLabel) hero.StateLabelControl.SetUpdatingStateLabelForHero();
        if (autoBlindIconByActionTypeStatus) hero.StateLabelControl.SetUpdatingBlindByHeroState();
        if (showForMascot) hero.ShowForMascot();
        hero.SetSortType(sortType);
        icon.BeginMirroring();
    }

    private void Disconnect(InventoryIconHero icon)
    {
        icon.Clicked -= OnIconClicked;
        icon.EndMirroring();
    }

    private void OnIconClicked(InventoryIconHero icon, bool isLongPress)
    {
        if (icon.CurrentIconContext is not { TargetData: { } hero } context) return;
        if (Clicked is null) UiWinHeroManagement.Create(hero);
        else Clicked(context, isLongPress);
    }
}
