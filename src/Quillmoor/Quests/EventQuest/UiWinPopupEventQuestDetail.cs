/*
 * Shows one event quest and lets the player start or complete it. Create fills the window through
 * UpdateSpec, which stores the quest in spec and then sets conditions, rewards and buttons from
 * it. The buttons act on that stored quest, either directly through the data manager or, where a
 * choice is involved, through EventQuestProcedure. After a start or a completion ShowNews
 * refreshes the window, which then takes up whatever quest is current.
 */
namespace Quillmoor;

/// <summary>The offered or running event quest: who asks, for what, and what it pays.</summary>
public sealed partial class UiWinPopupEventQuestDetail : UiWindow
{
    public Label TitleLabel, CommissionName, EventStoryTitleLabel, EventStoryDescriptionLabel, EventQuestCompletedLabel;
    public Label ConditionAreaTitleLabel, ConditionLabel, RewardsAreaTitleLabel, NoItemLabel, ExpValue, GemValue, GoldValue, MileageValue;
    public Label ConfirmButtonLabel, CancelButtonLabel, CompleteButtonLabel;
    public SceneObject StoryModeGroup, StartQuestButton, CancelButton, CompleteButton;
    public UITexture NPCIcon;
    public UiRequiredMaterialsHolder Materials;
    public StandardIconDefaultHolders Rewards;

    /// <summary>
    /// The quest on show, set only by UpdateSpec; null when the chain is finished, and then neither
    /// quest button does anything.
    /// </summary>
    private EventQuestSpec? spec;

    private static EventQuestDataManager Quests => Game.PlayerData.EventQuestDataManager;

    /// <param name="spec">Null when the chain is finished. A choice comes up above the window.</param>
    public static UiWinPopupEventQuestDetail Create(EventQuestSpec? spec)
    {
        // The texts are filled before Show, and BeginChoice comes last so that its window is
        // pushed above this one.
        UiWinPopupEventQuestDetail window = Push<UiWinPopupEventQuestDetail>();
        window.Init();
        window.UpdateSpec(spec);
        window.Show();
        EventQuestProcedure.BeginChoice();
        return window;
    }

    /// <summary>
    /// Reads the current quest anew instead of keeping the one given to Create, so a completed
    /// quest makes room for its successor.
    /// </summary>
    public override void Refresh()
    {
        base.Refresh();
        UpdateSpec(Quests.CurrentQuestSpec);
    }

    /// <summary>
    /// A choice has no work to accept, so its button goes to BeginChoice, which starts it if needed
    /// and opens the window with the two ways.
    /// </summary>
    public void OnStartQuestClicked()
    {
        if (spec is null || !EventQuestDataManager.IsEventRunning) return;
        if (spec.RequestType == PubRequestType.Branch) EventQuestProcedure.BeginChoice();
        else Quests.StartQuest(spec, ShowNews);
    }

    /// <summary>
    /// A quest that leads to a choice goes through CheckBranchQuest, which waits until no dungeon
    /// is being played and opens the choice after completing. Others are completed here and then
    /// show the next quest.
    /// </summary>
    public void OnCompleteClicked()
    {
        if (spec is null || !EventQuestDataManager.IsEventRunning) return;
        if (spec.DropSetType == MainQuestDropsetType.Branch) EventQuestProcedure.CheckBranchQuest();
        else Quests.CompleteQuest(spec, ShowNews);
    }

    private void ShowNews()
    {
        // The player may have closed the window before the callback comes; the quest display
        // outside it needs the news either way.
        if (IsInStack) Refresh();
        QuestInfo.Refresh();
    }

    /// <summary>
    /// Sets the labels that do not depend on the quest, so once per window is enough.
    /// </summary>
    private void Init()
    {
        TitleLabel.Text = ConstString.UI_EventQuest_Title;
        ConditionAreaTitleLabel.Text = ConstString.UI_PubCommissionClearCondition;
        RewardsAreaTitleLabel.Text = ConstString.UI_PubCommissionClearRewards;
        ConfirmButtonLabel.Text = ConstString.UI_PubCommissionReceive;
        CancelButtonLabel.Text = ConstString.UI_CloseButton;
        CompleteButtonLabel.Text = ConstString.ToComplete;
    }

    private void UpdateSpec(EventQuestSpec? quest)
    {
        // Must come first, because the three methods called at the end read the field and not the
        // parameter.
        spec = quest;
        StoryModeGroup.Active = quest is not null;
        EventQuestCompletedLabel.Text = quest is null ? ConstString.UI_EventQuest_CompletedDesc : "";
        CommissionName.Text = quest is null ? ConstString.UI_EventQuest_Completed : Game.PubRequestTitleLang.FindByName(quest.UiNameID);
        if (quest is not null)
        {
            Game.FaceIconTextureResourceManager.SetTexture(NPCIcon, quest.RequestClientIcon);
            EventStoryTitleLabel.Text = $"[{Game.PubRequestClientLang.FindByName(quest.RequestClientDescriptID)}]";
            EventStoryDescriptionLabel.Text = Game.PubRequestDescLang.FindByName(quest.RequestDescriptionID);
        }

        UpdateConditions();
        UpdateRewards();
        SetButtons();
    }

    private void UpdateConditions()
    {
        // Icons and text share one place: a collecting quest shows its materials, and the text
        // below is then empty.
        Materials.Owner.Active = spec?.CollectingSpec is not null;
        if (Materials.Owner.Active) Materials.UpdateFrom(spec!);
        // The order of the cases matters. Null comes before anything that reads the quest, and
        // collecting before the text cases. A choice with neither an acting nor a playing spec
        // gets the general line, and only the started quest is shown with its progress.
        ConditionLabel.Text = spec switch
        {
            null => ConstString.UI_EventQuest_NoConditions,
            { CollectingSpec: not null } => "",
            { RequestType: PubRequestType.Branch, ActingSpec: null, PlayingSpec: null } => ConstString.UI_EventQuest_Branch_Description,
            _ when spec == Quests.StartedQuest =>
                RequestConditionStringMaker.GetClearCondition(spec, isCompleted: false, Quests.CurrentProgress),
            _ => RequestConditionStringMaker.GetClearCondition(spec, isCompleted: false),
        };
    }

    private void UpdateRewards()
    {
        // With no quest each amount is 0, so no sum of the quest shown before stays behind.
        Kit.Pay(ExpValue, spec?.PlayerExp ?? 0);
        Kit.Pay(GemValue, spec?.DefaultRewardGem ?? 0);
        Kit.Pay(GoldValue, spec?.DefaultRewardGold ?? 0);
        Kit.Pay(MileageValue, spec?.DefaultRewardHonorPoint ?? 0);

        // Has to run before the next line, which reads from the row whether there are any icons to
        // show.
        QuestIconRow.FillWithPrizes(Rewards, spec);
        NoItemLabel.Text = Rewards.Owner.Active ? "" : ConstString.UI_NoRewardItems;
    }

    /// <summary>A choice keeps its start button, which brings the choice back.</summary>
    private void SetButtons()
    {
        // An instance id of 0 means that no quest has been started, so the offered one can be
        // accepted.
        StartQuestButton.Active = spec is not null && (Quests.CurrentInstanceID == 0 || spec.RequestType == PubRequestType.Branch);
        CompleteButton.Active = Quests.IsGoalReached;
        // Beside another button the close button stands at -136; alone it stands in the middle.
        CancelButton.At(StartQuestButton.Active || CompleteButton.Active ? -ButtonX : 0, 0);
    }
}
