/*
 * Gathers what one workbench needs for a modification, and starts it. Create opens the window
 * empty; OnItemSelected and OnHeroSelected take the answers of the two choosing windows, and a new
 * item starts again with no workers. ConditionCheckSuccessHandler goes through the state and
 * either starts the work or says what is missing. The spec, the crew and the chosen item are set
 * together and emptied together, so a check of one vouches for the others.
 */
namespace Quillmoor;

/// <summary>Sets up the job of one workbench: the item, the options to keep, and the workers.</summary>
public sealed partial class UiWinModifyItemOptionTargetSelection : TallPopUp, IConditionCheckTarget, IOwnedThingsView
{
    public Label EquipmentTitleLabel, SelectEquipmentButtonLabel, MaterialTitleLabel, SelectHeroTitleLabel, SelectHeroButtonLabel;
    public Label ConfirmButtonLabel, CancelButtonLabel, EmptyItemLabel, EmptyHeroLabel;
    public UiWinModifyItemOptionFixControl ItemOptionControl;
    public UiRequiredMaterialsHolder Materials;
    public Sprite SelectHeroButtonSprite;
    public StandardIconDefaultHolders HeroIcons;
    public ModifyCrewFacts CrewFacts;

    private ItemGenModifySpec? modifySpec;
    /// <summary>
    /// Null while no item is chosen; a crew with no workers means that only the heroes are missing.
    /// </summary>
    private ModifyCrew? crew;
    /// <summary>
    /// The item as it was when chosen, which ReadAgain compares with its present state.
    /// </summary>
    private ItemState chosenItem;
    private int workbenchIndex;

    public static UiWinModifyItemOptionTargetSelection Create(int workbenchIndex)
    {
        UiWinModifyItemOptionTargetSelection window = Push<UiWinModifyItemOptionTargetSelection>();
        window.Init(workbenchIndex);
        window.Show();
        return window;
    }

    public void OnSelectEquipmentButtonClicked() => UiWinModifyItemTargetItemSelection.Create().OnConfirm += OnItemSelected;

    public void OnSelectHeroButtonClicked()
    {
        // Without an item there is no spec to choose heroes by, and the click does nothing. With a
        // spec there is a crew too, if only an empty one.
        if (modifySpec is not null) UiWinModifyItemTargetHeroSelection.Create(modifySpec, crew!.Workers).OnConfirm += OnHeroSelected;
    }

    /// <summary>Drops the fixes and the workers of the item before.</summary>
    public void OnItemSelected(ItemInstance item)
    {
        chosenItem = ItemState.Of(item);
        modifySpec = Game.ItemGenSpec.GetModifySpec(item.ItemRarity, item.BaseSpec!.IsHonor);
        EmptyItemLabel.Owner.Active = false;
        ItemOptionControl.Init(item, modifySpec);
        // Otherwise the materials of the item before would stay in the list beside the new ones.
        Materials.Clear();
        foreach ((int material, int count) in modifySpec.Materials) Materials.AddNecessaryMaterial(material, count);
        ButtonSpriteProcedure.SetDivideButtonYellow(SelectHeroButtonSprite);
        OnHeroSelected(new(modifySpec, []));
    }

    public void ConditionCheckSuccessHandler()
    {
        // The first thing missing decides the answer: materials, then an item, then workers.
        // Enough mastery starts the work at once. A crew that falls short but is still ready to
        // work needs the player's consent, with the duration in the question; any other is
        // refused.
        if (!Materials.CanPass()) Materials.AfterFailure();
        else if (crew is null) UiWinSimpleNotification.CreateA1(ConstString.UI_Blacksmith_SelectTarget);
        else if (crew.Workers.Count == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_Blacksmtih_SelectWorkers);
        else if (crew.HasEnoughMastery) StartWork();
        else if (!crew.IsReadyToWork) UiWinSimpleNotification.CreateA1(ConstString.UI_Blacksmith_ItemModify_NotEnoughBlacksmithPoint);
        else UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_MasteryNotEnough_ButFullParty, crew.DurationText), StartWork);
    }

    /// <summary>The heroes' details lead to a second window of the smith, with all of his work.</summary>
    public void ReadAgain()
    {
        // The bench has been given work in the meantime, so there is nothing left to set up here.
        if (Game.BlacksmithWorkbenchManager.GetWork(workbenchIndex) is not null)
        {
            Hide();
            return;
        }

        ItemInstance? item = Game.PlayerData.InventoryData.FindEquipmentItem(chosenItem.Item?.InstanceID ?? 0);
        // An item that is gone or can't be modified any more empties the window. One that has
        // changed is chosen anew, which drops the fixes. An unchanged one keeps its fixes and
        // loses only the workers who are no longer free.
        if (item is null || !UiWinModifyItemTargetItemSelection.CanBeModified(item)) ClearItem();
        else if (ItemState.Of(item) != chosenItem) OnItemSelected(item);
        else OnHeroSelected(new(modifySpec!, crew!.Workers.FindAll(HeroProcedure.IsStillFree)));
    }

    private void Init(int bench)
    {
        workbenchIndex = bench;
        TitleLabel.Text = SmithyProcedure.WorkbenchTitle(bench);
        EmptyItemLabel.Text = ConstString.UI_Blacksmith_SelectTarget;
        EmptyHeroLabel.Text = ConstString.UI_TrainingRoom_SelectHeroPlease;
        EquipmentTitleLabel.Text = ConstString.Equipment;
        SelectEquipmentButtonLabel.Text = ConstString.UI_Blacksmith_SelectEquipment;
        MaterialTitleLabel.Text = ConstString.UI_Blacksmith_RequiredMaterials;
        SelectHeroTitleLabel.Text = ConstString.Hero;
        SelectHeroButtonLabel.Text = ConstString.UI_Blacksmith_SelectHero;
        ConfirmButtonLabel.Text = ConstString.Confirm;
        CancelButtonLabel.Text = ConstString.Cancel;
        ClearItem();
    }

    private void ClearItem()
    {
        chosenItem = default;
        modifySpec = null;
        EmptyItemLabel.Owner.Active = true;
        ButtonSpriteProcedure.SetDivideButtonGray(SelectHeroButtonSprite);
        ItemOptionControl.Clear();
        Materials.Clear();
        OnHeroSelected(null);
    }

    private void OnHeroSelected(ModifyCrew? chosen)
    {
        crew = chosen;
        // No crew and an empty crew look the same here: the prompt takes the place of the icons.
        List<HeroData> workers = crew?.Workers ?? [];
        EmptyHeroLabel.Owner.Active = workers.Count == 0;
        HeroIcons.Owner.Active = workers.Count > 0;
        HeroIcons.ShowHeroes(workers);
        CrewFacts.Show(crew);
    }

    /// <summary>
    /// Needs an item and a crew, which ConditionCheckSuccessHandler has made sure of. The window
    /// stays until AddWork calls back; then the list of benches is filled again, if the smith's
    /// window is open, and this one hides.
    /// </summary>
    private void StartWork() => Game.PlayerData.BlacksmithLaborManager
        .AddWork(ItemOptionControl.Item!, ItemOptionControl.OptionFixInfo, crew!.Workers, workbenchIndex, () =>
        {
            MainUiConnector.Instance.WindowStack.FindWindow<UiWinBlacksmith>()?.ModifyWin.Init();
            Hide();
        });
}
