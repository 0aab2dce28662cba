/*
 * Lets the player choose party and help item, then checks and starts the entry. Open pushes the
 * window, and Init sets the stage, the mode's control and the price before InitWithoutStage fills
 * the texts, wires the taps and selects the recent party. Selecting sets form and
 * enteredPartyList, which entering reads later. The enter button leads to
 * ConditionCheckSuccessHandler, which checks stamina or tickets and goes on to
 * ProcessEnterDungeon, where the control takes over.
 */
namespace Quillmoor;

/// <summary>
/// Stands before every entry: the player picks a saved party and a help item, and enters. Arenas and other modes derive from it,
/// build their layout with <see cref="Form"/> and override what differs.
/// </summary>
public partial class UIWinPopUpDungeonPartySelection : UiWindow, IConditionCheckTarget
{
    public Label MainTitleLabel, FormationSubTitleLabel, FormationNameLabel, PartyPowerLabel, PartyModifyButtonLabel, FormationBuffDescription;
    public Label HelpItemSubTitleLabel, HelpItemName, HelpItemDescription, HelpItemSelectButtonLabel, EmptyItemLabel;
    public Label CancelButtonLabel, EnterButtonLabel;
    public PartyButtonController PartyButtonController;

    /// <summary>The icon of position n has the index n - 1.</summary>
    public StandardIconDefaultHolders PartyFormation;
    public StandardIconDefaultHolder HelpItemHolder;
    public QuestNotiIconControl HelpItemSelectMainQuestNotiIcon;
    /// <summary>
    /// Null in a layout without a stamina price, so Init sets the amount only if it is there.
    /// </summary>
    public CheckCost? StaminaCost;
    public Button PartySettingButtonForTutorial, EnterButtonForTutorial;
    public SceneObject EmptyItemInfoGroup, ItemInfoGroup;

    /// <summary>The heroes of the shown party, by their positions.</summary>
    protected readonly List<HeroData> enteredPartyList = [];
    /// <summary>
    /// Stays null in a window that is set up with InitWithoutStage alone; the enter step here then
    /// stops after the check for heroes.
    /// </summary>
    protected StageSpec? targetStageSpec;
    protected UIWinPopUpDungeonControlInterface? partyControl;

    /// <summary>The shown party; none while no tab is selected.</summary>
    protected Party? form;
    protected int partyIndex;
    /// <summary>
    /// Stamina is looked at first, so a mode that costs tickets must turn checkStamina off as well
    /// as checkTicket on. With both off, the enter step here does nothing.
    /// </summary>
    protected bool checkStamina = true, checkTicket;
    protected HeroGrade honorArenaSeasonGrade = HeroGrade.Invalid;

    /// <summary>The parties that the tabs stand for.</summary>
    public IReadOnlyList<Party> SavedParties => PartyList.Parties;

    protected static FormationDataManager DataManager => Game.PlayerData.FormationDataManager;

    /// <summary>
    /// A mode with parties of its own overrides this and RecentPartyID together, as the recent ID
    /// is looked up in this list.
    /// </summary>
    protected virtual SavedPartyList PartyList => DataManager.PartyList;

    protected virtual long RecentPartyID => DataManager.RecentPartyID;

    /// <summary>
    /// The icon is the only place that holds the choice; clearing the icon clears the help item of
    /// the entry.
    /// </summary>
    protected ItemInstance? HelpItem => HelpItemHolder.Icon.TargetItemData;

    public static UIWinPopUpDungeonPartySelection Create(StageSpec stageSpec) => Open<UIWinPopUpDungeonPartySelection>(stageSpec);

    public void Init(StageSpec stageSpec)
    {
        // Stage and control are set before InitWithoutStage, which already shows a party and so
        // runs overridable methods.
        targetStageSpec = stageSpec;
        partyControl = CreatePartyControl(stageSpec);
        StaminaCost?.SetAmount(StaminaFor(stageSpec));
        InitWithoutStage(StageSpecNameProcedure.FindUiName(stageSpec));
        if (MainQuestNotifyIconChecker.NeedMainQuestNotification(
                PubRareRequestPlayType.InnSuccess, PubRareRequestMissionType.UsePotion, WorkNames.Dungeon))
            HelpItemSelectMainQuestNotiIcon.Show();
    }

    public override void Refresh()
    {
        // Reads the saved parties again, so changes made in other windows show up here.
        UpdateDungeonPartyInfo();
        base.Refresh();
    }

    public void OnClickedPotionButton() => UiWinPopUpSelectHelpItem.Create(SelectHelpItem, ItemSubCategory.CombatConsumable, HelpItem, useBlur: true);

    /// <summary>
    /// Also the callback of the selection window. Null means no help item.
    /// </summary>
    public void SelectHelpItem(ItemGenBaseSpec? itemSpec)
    {
        // Cleared first, so that nothing of the former item remains when the new one is null.
        HelpItemHolder.Icon.ClearAndShowBaseBackgroundImage();
        HelpItemHolder.Icon.UpdateFrom(itemSpec, setAsReward: true);
        HelpItemName.Text = itemSpec is null ? "" : Game.ItemNameLangSpec.FindByName(itemSpec.UiNameId);
        HelpItemDescription.Text =
            itemSpec is null ? ConstString.UI_NoSelectedItemMsg : HelpItemStringMaker.HelpItemDescription(itemSpec, isMultiLine: true);
        if (itemSpec is null) ShowEmptyItemInfoGroup();
        else ShowItemInfoGroup();
    }

    public void ShowItemInfoGroup() => ShowHelpItemBlock(hasItem: true);

    public void ShowEmptyItemInfoGroup() => ShowHelpItemBlock(hasItem: false);

    /// <summary>The enter step, after the conditions of the button.</summary>
    public virtual void ConditionCheckSuccessHandler()
    {
        // The check for heroes comes first and tells the player itself.
        if (!HasHeroes() || targetStageSpec is not { } stage) return;
        // Only the ticket branch casts the stage, so checkTicket is for advent stages alone.
        if (checkStamina) EnterIfStaminaLasts(stage);
        else if (checkTicket) EnterIfTicketsLast((AdventDungeonStageSpec)stage);
    }

    public void InvokeConditionCheckSuccessHandlerForTutorial() => ConditionCheckSuccessHandler();

    public void EnterDungeon() => ProcessEnterDungeon(useTicket: false);

    public void EnterDungeonWithTicket() => ProcessEnterDungeon(useTicket: true);

    /// <summary>Requests are answered in their order, so the server knows the saved party when the entry comes.</summary>
    public void ProcessEnterDungeon(bool useTicket)
    {
        // 0 for a party that is not saved. This needs form, which HasHeroes has ensured on the way
        // through the enter button.
        long formID = form!.InstanceID;
        // The entry does not wait for this answer; the local recent ID changes only when it comes.
        Game.NetworkEnvironment.InBackground(
            () => Game.Network.Party.UpdateRecentFormation(formID, () => DataManager.SetRecentPartyID(formID)));
        // A copy, because UpdateDungeonPartyInfo clears and refills the list, and an event entry
        // may wait for a tutorial before it uses the heroes. Without a control nothing is
        // requested.
        partyControl?.EnterDungeonRequest([.. enteredPartyList], formID, useTicket, HelpItem, Game.TutorialManager.IsPlayingTutorial);
    }

    /// <summary>
    /// Forms a scenario party from the shown heroes, without a help item and without asking the
    /// server. Form and stage must be set.
    /// </summary>
    public void GetPartyDataForTutorial(out PartyData partyData) => partyData = Game.PlayerData.PartyManager.CreateParty(instanceID: 0,
        PartyType.ScenarioDungeon, enteredPartyList, targetStageSpec!, dungeonTrackIndex: 0, form!.InstanceID, null, isInfiniteParty: false)!;

    protected static T Open<T>(StageSpec stage) where T : UIWinPopUpDungeonPartySelection
    {
        // Init must come between Push and Show: it needs the layout's fields, and the window
        // should appear filled.
        T window = Push<T>();
        window.Init(stage);
        window.Show();
        return window;
    }

    /// <summary>All that a window needs which enters by its own means.</summary>
    protected void InitWithoutStage(string title)
    {
        MainTitleLabel.Text = title;
        FormationSubTitleLabel.Text = ConstString.Party;
        PartyModifyButtonLabel.Text = ConstString.UI_PartyModify_Text;
        HelpItemSubTitleLabel.Text = ConstString.UI_PotionTitle;
        HelpItemSelectButtonLabel.Text = ConstString.UI_SelectPotion;
        EmptyItemLabel.Text = ConstString.UI_PleaseSelectPotion;
        CancelButtonLabel.Text = ConstString.UI_ScenarioDungeonResult_Exit;
        EnterButtonLabel.Text = ConstString.BattleMenu_DungeonsEnterButtonLabel;
        // Starts with the empty block, so a choice made before this call is lost.
        SelectHelpItem(null);
        // The icon is empty at first, and a tap on it must still open the selection.
        HelpItemHolder.Icon.SetClickableEvenWithNullData();
        HelpItemHolder.Icon.SetClickHandler((_, _) => OnClickedPotionButton());
        PartyFormation.SetClickHandler(OnClickedFormationIcon);
        // Empty positions need taps too, as the second tap of a move may land on one.
        foreach (StandardIconHandler icon in PartyFormation.Icons) icon.SetClickableEvenWithNullData();
        // Draws the tabs even if the next call selects none.
        PartyButtonController.Init();
        // Comes last, because it draws the party into the icons that have just been wired.
        SelectRecentlyUsedFormation();
    }

    /// <summary>A mode with a window of its own makes its control there.</summary>
    protected virtual UIWinPopUpDungeonControlInterface? CreatePartyControl(StageSpec stage) => DungeonPartyControl.For(stage);

    /// <summary>Tells the player when nobody stands on the grid: reserves alone can't fight.</summary>
    protected bool HasHeroes()
    {
        // With no tab selected the list is empty, so the lambda never touches the null form. A
        // party with heroes only in reserve positions gives false.
        bool hasFighter = enteredPartyList.Exists(hero => PartyRules.IsOnGrid(form!.PositionOf(hero.InstanceID)));
        if (!hasFighter) UiWinSimpleNotification.CreateA1(ConstString.UI_TrainingRoom_NoHeroSelected);
        return hasFighter;
    }

    /// <summary>
    /// For a scenario stage the price depends on a running tutorial and on whether the stage is
    /// cleared; the other modes take it straight from the spec.
    /// </summary>
    private static int StaminaFor(StageSpec stage) => stage is ScenarioDungeonStageSpec scenario
        ? ScenarioDungeonStageSpecManager.StaminaToEnter(
            scenario, Game.TutorialManager.IsPlayingTutorial, Game.StageClearInfoManager.IsCleared(scenario))
        : stage.RequireActingpower;

    private void EnterIfStaminaLasts(StageSpec stage)
    {
        // Worked out again at the moment of entering, since a tutorial or a clear may have changed
        // it after Init.
        int stamina = StaminaFor(stage);
        // Only a check: the stamina is taken once the server has let the party in.
        if (!AccountProcedure.CanPay(CostType.Stamina, stamina))
        {
            CommonProcedure.CreateNotEnoughStaminaPopUp(stamina);
        }
        else if (EventQuestProcedure.CheckMissionTarget(stage, enteredPartyList))
        {
            EnterDungeon();
        }
        else
        {
            // The party misses the target of an event mission, so the player is asked first, and
            // EnterDungeon runs only through this callback.
            EventQuestProcedure.AskToGoWithoutTarget(EnterDungeon);
        }
    }

    private void EnterIfTicketsLast(AdventDungeonStageSpec stage)
    {
        int tickets = Game.PlayerData.InventoryData.GetMiscItemTotalCount(SharedConstants.AdventTicketBaseIndex);
        // Having exactly the required number is enough: with 2 required, 2 tickets enter and 1
        // brings the message.
        if (tickets < stage.RequireActingticket) UiWinSimpleNotification.CreateA1(ConstString.UI_NotEnoughTicketDesc);
        else EnterDungeonWithTicket();
    }

    private void ShowHelpItemBlock(bool hasItem)
    {
        // The two groups share one place, so they are switched together and exactly one is active.
        ItemInfoGroup.Active = hasItem;
        EmptyItemInfoGroup.Active = !hasItem;
    }
}
