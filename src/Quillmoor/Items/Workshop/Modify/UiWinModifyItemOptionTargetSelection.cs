namespace Quillmoor;

/// <summary>Sets up the job of one workbench: the item, the options to keep, and the workers.</summary>
public sealed partial class UiWinModifyItemOptionTargetSelection : TallPopUp, IConditionCheckTarget
{
    public Label EquipmentTitleLabel, SelectEquipmentButtonLabel, MaterialTitleLabel, SelectHeroTitleLabel, SelectHeroButtonLabel;
    public Label ConfirmButtonLabel, CancelButtonLabel, EmptyItemLabel, EmptyHeroLabel;
    public UiWinModifyItemOptionFixControl ItemOptionControl;
    public UiRequiredMaterialsHolder Materials;
    public Sprite SelectHeroButtonSprite;
    public StandardIconDefaultHolders HeroIcons;
    public ModifyCrewFacts CrewFacts;

    private ItemGenModifySpec? modifySpec;
    private ModifyCrew? crew;
    private int workbenchIndex;

    public static UiWinModifyItemOptionTargetSelection Create(int workbenchIndex)
    {
        UiWinModifyItemOptionTargetSelection window = Push<UiWinModifyItemOptionTargetSelection>(Template);
        window.Init(workbenchIndex);
        window.Show();
        return window;
    }

    public void OnSelectEquipmentButtonClicked() => UiWinModifyItemTargetItemSelection.Create().OnConfirm += OnItemSelected;

    public void OnSelectHeroButtonClicked()
    {
        if (modifySpec is not null) UiWinModifyItemTargetHeroSelection.Create(modifySpec).OnConfirm += OnHeroSelected;
    }

    /// <summary>Drops the fixes and the workers of the item before.</summary>
    public void OnItemSelected(ItemInstance item)
    {
        modifySpec = GameInstance.Instance.ItemGenSpec.GetModifySpec(item.ItemRarity, item.BaseSpec!.IsHonor);
        EmptyItemLabel.Owner.Active = false;
        ItemOptionControl.Init(item, modifySpec);
        Materials.Clear();
        foreach ((int material, int count) in modifySpec.Materials) Materials.AddNecessaryMaterial(material, count);
        ButtonSpriteProcedure.SetDivideButtonYellow(SelectHeroButtonSprite);
        OnHeroSelected(new(modifySpec, []));
    }

    public void ConditionCheckSuccessHandler()
    {
        if (!Materials.CanPass()) Materials.AfterFailure();
        else if (crew is null) UiWinSimpleNotification.CreateA1(ConstString.UI_Blacksmith_SelectTarget);
        else if (crew.Workers.Count == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_Blacksmtih_SelectWorkers);
        else if (crew.HasEnoughMastery) StartWork();
        else if (!crew.IsReadyToWork) UiWinSimpleNotification.CreateA1(ConstString.UI_Blacksmith_ItemModify_NotEnoughBlacksmithPoint);
        else UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_MasteryNotEnough_ButFullParty, crew.DurationText), StartWork);
    }

    /// <summary>The player may come back with more gold, or with a worker in other gear.</summary>
    protected override void OnOpenEvent(bool isByRefresh)
    {
        if (!isByRefresh) return;

        ItemOptionControl.ShowCost();
        Materials.UpdateIcons();
        ShowCrewFacts();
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
        ButtonSpriteProcedure.SetDivideButtonGray(SelectHeroButtonSprite);
        ItemOptionControl.Clear();
        Materials.Clear();
        OnHeroSelected(null);
    }

    private void OnHeroSelected(ModifyCrew? chosen)
    {
        crew = chosen;
        List<HeroData> workers = crew?.Workers ?? [];
        EmptyHeroLabel.Owner.Active = workers.Count == 0;
        HeroIcons.Owner.Active = workers.Count > 0;
        HeroIcons.ShowHeroes(workers);
        ShowCrewFacts();
    }

    /// <summary>Until somebody is to work in it, the room makes nothing faster.</summary>
    private void ShowCrewFacts()
    {
        CrewFacts.Show(crew);
        if (modifySpec is not null && crew is { Workers.Count: 0 })
            CrewFacts.DurationLabel.Text = TimeManager.GenTimeStringFromTimeSpan(TimeSpan.FromSeconds(modifySpec.RunningTime));
    }

    private void StartWork() => GameInstance.Instance.PlayerData.BlacksmithLaborManager
        .AddWork(ItemOptionControl.Item!, ItemOptionControl.OptionFixInfo, crew!.Workers, workbenchIndex, () =>
        {
            MainUiConnector.Instance.WindowStack.FindWindow<UiWinBlacksmith>()?.ModifyWin.Init();
            Hide();
        });
}
