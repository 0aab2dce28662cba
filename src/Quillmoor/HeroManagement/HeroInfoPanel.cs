/*
 * Shows one hero picked from the list and keeps the list, the panel and the window's listeners in
 * step. A click on an icon opens the panel or moves it to another hero, and a second click on the
 * same hero closes it. The selected icon context is the only record of the choice; the hero is
 * read from it each time. HeroListController has to be set before the panel is shown, closed or
 * refreshed, because the list's margin and icons are reached through it.
 */
namespace Quillmoor;

/// <summary>The chosen hero of the management window, over the foot of its list.</summary>
public sealed partial class HeroInfoPanel : SceneComponent
{
    /// <summary>
    /// Room kept free in the list while the panel is open, 10 less than the panel's Height of 400.
    /// Look at both when one changes.
    /// </summary>
    private const int ListMargin = 390;

    private readonly HeroLockButton lockButton = new();

    public Label NameLabel, LockButtonLabel, ReinforceButtonLabel, EvolutionButtonLabel, SkillEnhanceButtonLabel, TrainingButtonLabel;
    public Label EquipmentTitleLabel, RelicTitleLabel, RuneTitleLabel, SkillTitleLabel;
    public Button ReinforceButton, EvolutionButton, SkillEnhanceButton, TrainingButton;
    public UiWinHeroDetailUpdatorExp ExpUpdator;
    public Sprite LockButtonSprite;
    public UiHeroEquipmentIconUpdater EquipmentIconUpdater, RelicIconUpdater, RuneIconUpdater;
    public CurrentBaseStatUpdater CurrentBaseStatUpdater;
    public UIWinPopUpHeroDetailPersonality PersonalityControl;
    public UiWinHeroDetailUpdatorSkills SkillUpdator;
    public LayerTabController LayerTabController;
    public StandardIconDefaultHolder IconHolder;

    /// <summary>
    /// While this is set, its icon is marked as selected. Change it through SelectItem and
    /// DeselectItem, which keep the mark and the field together.
    /// </summary>
    private InventoryIconContext<HeroData>? selectedItemContext;

    /// <summary>Another hero or none is chosen.</summary>
    public event Action? StatusChanged;

    /// <summary>Set by the window.</summary>
    public InventoryControllerHero? HeroListController { get; set; }

    private HeroData? Selected => selectedItemContext?.TargetData;

    private UiHeroEquipmentIconUpdater[] Rows => [EquipmentIconUpdater, RelicIconUpdater, RuneIconUpdater];

    public void OnIconClicked(InventoryIconContext<HeroData>? iconContext, bool isLongPress)
    {
        // Clicks are ignored while a lock request is under way, so the selection can't move to
        // another hero by a click before the answer comes.
        if (iconContext?.TargetData is not { } hero || lockButton.IsBusy) return;
        if (hero == Selected)
        {
            Close();
            return;
        }

        if (!Owner.Active) SetShown(true);
        // The old icon must lose its mark before SelectItem overwrites the context, or it would
        // stay marked. Listeners are told last, when Selected already gives the new hero.
        DeselectItem();
        SelectItem(iconContext);
        StatusChanged?.Invoke();
    }

    /// <summary>
    /// Only marks the icon and fills the panel. It neither clears an earlier choice, nor opens the
    /// panel, nor raises StatusChanged; that is left to the caller.
    /// </summary>
    public void SelectItem(InventoryIconContext<HeroData> iconContext)
    {
        selectedItemContext = iconContext;
        iconContext.SetSelected(true);
        UpdateFrom(iconContext.TargetData);
    }

    public void DeselectItem()
    {
        selectedItemContext?.SetSelected(false);
        selectedItemContext = null;
    }

    public void SelectItemIconOfItemData(HeroData targetData)
    {
        // Without a matching icon in the current list nothing is selected, which Refresh uses as
        // its sign to close.
        if (Array.Find(HeroListController!.IconDataList, icon => icon.TargetData == targetData) is { } found) SelectItem(found);
    }

    public void Close()
    {
        // The choice is dropped before the event, so listeners find no hero selected.
        DeselectItem();
        StatusChanged?.Invoke();
        SetShown(false);
    }

    /// <summary>For a tab that is being left; its list is built anew when it comes back.</summary>
    public void Clear() => Close();

    /// <summary>The list may have been built anew meanwhile, and the hero may have left or evolved, which makes a new record.</summary>
    public void Refresh()
    {
        if (Selected is not { } hero) return;

        DeselectItem();
        // The search goes by id because the record itself may be another one. If the hero is found
        // and has an icon, the panel stays open and no event is raised; otherwise nothing is
        // selected and the next line closes it.
        if (Game.PlayerData.HeroManager.TryFindById(hero.InstanceID) is { } present) SelectItemIconOfItemData(present);
        if (Selected is null) Close();
    }

    public void UpdateFrom(HeroData? hero)
    {
        // Null empties the equipment rows and leaves the name, face and stats as they were. The
        // second pass over the rows, further down, needs the hero's spec and so comes after the
        // null check.
        foreach (UiHeroEquipmentIconUpdater row in Rows) row.UpdateFrom(hero);
        if (hero is null) return;

        NameLabel.Text = UiWinHeroDetailUpdatorName.NameOf(hero);
        IconHolder.Icon.UpdateFrom(hero, forDisplay: false);
        ExpUpdator.UpdateFrom(hero);
        LockButtonSprite.SpriteName = HeroLockButton.SpriteOf(hero);
        LockButtonLabel.Owner.Active = hero.IsLocked;
        CurrentBaseStatUpdater.UpdateForm(hero);
        PersonalityControl.Init(hero);
        SkillUpdator.UpdateFrom(hero);
        ShowWhatIsPossible(hero);
        foreach (UiHeroEquipmentIconUpdater row in Rows)
        {
            row.ShowEquippableItemIndicator(hero.HeroSpec);
            row.ShowHasSuperiorCandidateMark();
        }
    }

    public void OnCloseButtonClicked() => Close();

    public void OnLockButtonClicked()
    {
        if (Selected is not { } hero) return;

        // The answer may come after the panel is gone, hence the check. Selected is read anew
        // because the close button still works while the request runs, and it may be null by then.
        lockButton.Toggle(hero, () =>
        {
            if (!this.Exists()) return;

            UpdateFrom(Selected);
            // The list's icons show the lock too, so they are refreshed along with the panel.
            foreach (InventoryIconHero icon in HeroListController!.Icons) icon.IconHandler.HeroIconControl.RefreshHeroLockInfo();
        });
    }

    public void OnHeroDetailButtonClicked()
    {
        if (Selected is { } hero) UIWinPopUpHeroDetail.CreateWithIcons(hero);
    }

    public void OnClickedEquipmentIcon(UiHeroEquipmentIcon equipmentIcon, bool isLongPress)
    {
        if (Selected is not { } hero) return;

        // A short press opens the choice of items for that slot, even an empty one. A long press
        // shows the item worn there, and does nothing if there is none.
        if (!isLongPress)
            UIWinPopUpHeroDetailEquipItemControl.Create(hero, EquipmentIconUpdater, RelicIconUpdater, RuneIconUpdater, equipmentIcon.SlotIndex);
        else if (equipmentIcon.IconHandler.TargetItemData is { } item)
            UiWinPopUpEquipDetail.CreateForArenaResult(item);
    }

    protected override void Created()
    {
        LockButtonLabel.Text = ConstString.UI_HeroLocked;
        ReinforceButtonLabel.Text = ConstString.UI_TrainingRoom_ReinforceTabTitle;
        EvolutionButtonLabel.Text = ConstString.UI_TrainingRoom_EvolutionTabTitle;
        SkillEnhanceButtonLabel.Text = ConstString.UI_TrainingRoom_SkillEnhanceTabTitle;
        TrainingButtonLabel.Text = ConstString.UI_TrainingRoom_TrainingHeroesTitle;
        EquipmentTitleLabel.Text = ConstString.UIWinHeroDetail_Equipments;
        RelicTitleLabel.Text = ConstString.UIWinHeroDetail_Relics;
        RuneTitleLabel.Text = ConstString.UIWinHeroDetail_Runes;
        SkillTitleLabel.Text = ConstString.UIWinHeroDetail_Skills;
        // Clicks on icons of all three rows arrive at one handler, which passes on the slot index.
        foreach (UiHeroEquipmentIcon icon in Rows.SelectMany(row => row.Equipments)) icon.Clicked += OnClickedEquipmentIcon;

        // Same order as the pages in Build: worn items, stats, skills. Index 0 opens the worn
        // items first.
        string[] captions = [ConstString.UIWinHeroDetail_Equipments, ConstString.UI_HeroDetail_StatButoon, ConstString.UIWinHeroDetail_Skills];
        LayerTabController.Initialize(captions, selectedIndex: 0);
    }

    private void SetShown(bool isShown)
    {
        // The list gets a margin of 390 while the panel covers its foot and 0 afterwards, so its
        // last heroes can still be reached.
        HeroListController!.ListContents.SetMargin(isShown ? ListMargin : 0);
        Owner.Active = isShown;
    }
}
