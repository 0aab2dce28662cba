/*
 * Presents the current quest of the advent's preparing phase and lets the player start it, go to
 * where it is done and collect its reward. Create checks the phase and the quest, then Init fills
 * the whole window from the quest's spec and the player's progress. ShowGoal writes what is asked
 * for, and ShowButtons picks the buttons for the quest's state. The buttons pass their work on to
 * the quest data manager or to AdventQuestLinks.
 */
namespace Quillmoor;

/// <summary>The advent's quest that is offered or started: its story, what it asks for and what it pays.</summary>
public sealed partial class UiWinPopUpAdventPrepare : UiWindow
{
    public Label MainTitleLabel, AdventTips, EpisodeTitleLabel, EpisodeStoryLabel, ClearConditionLabel, RewardTitleLabel;
    public Label StartButtonLabel, RewardButtonLabel, LinkButtonLabel;
    public UITexture DungeonSprite;
    public Sprite RewardButtonSprite;
    public AdventRemainTimeControl AdventTimeController;
    public AdventQuestAchievementControl AdventProgressController;
    public StandardIconDefaultHolders Materials, Rewards;
    public SceneObject StartButton, RewardButton, LinkButton;
    /// <summary>
    /// The quest on display, kept apart from the manager's own so that the window still has one
    /// when the manager has none.
    /// </summary>
    private AdventQuestSpec currentSpec = null!;

    private static AdventQuestDataManager State => Game.PlayerData.AdventQuestDataManager;

    /// <summary>
    /// Gives null after a message when the phase is not on or no quest is left to show. This check
    /// also ensures that the first Init finds a spec.
    /// </summary>
    public static UiWinPopUpAdventPrepare? Create()
    {
        if (Game.AdventSpecManager.AdventDungeonStatus != AdventStatus.Prepare || State.CurrentSpec is null)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_AdventPrepareNotOpenedMsg);
            return null;
        }

        UiWinPopUpAdventPrepare window = Push<UiWinPopUpAdventPrepare>();
        window.Init();
        window.Show();
        return window;
    }

    public void Init()
    {
        // If the manager no longer has a current quest when Init runs again, the quest shown last
        // stays, since all the lines below need one.
        currentSpec = State.CurrentSpec ?? currentSpec;
        LangSpecManager texts = Game.AdventLang;
        Game.TextureResourceManager.SetTexture(DungeonSprite, AdventKit.BannerOf(dungeonIndex: 1));
        MainTitleLabel.Text = texts.FindByName(currentSpec.UiTitleID);
        AdventTips.Text = ConstString.UI_PrepareForAdventTip;
        AdventTimeController.Init(Game.AdventSpecManager.FinishPrepareTime);
        AdventProgressController.Init();
        EpisodeTitleLabel.Text = string.Format(ConstString.UI_AdventEpisodeFormat, currentSpec.QuestID, texts.FindByName(currentSpec.UiNameID));
        EpisodeStoryLabel.Text = texts.FindByName(currentSpec.RequestDescriptionID);
        RewardTitleLabel.Text = ConstString.UI_RewardText;
        StartButtonLabel.Text = ConstString.UI_AdventQuestStartButtonText;
        RewardButtonLabel.Text = ConstString.UI_GetRewardText;
        LinkButtonLabel.Text = ConstString.UI_QuestLinkButtonLabel;
        ShowGoal();
        QuestIconRow.Fill(Rewards, [.. AdventQuestRules.ItemsPaid(Game.ItemDropSetManager.FindById(currentSpec.DropSetId))], ShowItem);
        ShowButtons();
    }

    public void ShowButtons()
    {
        // An index of 1 or more marks a quest that has been started; below that it is only on
        // offer.
        bool isStarted = State.CurrentQuestIndex >= 1;
        StartButton.Active = !isStarted;
        RewardButton.Active = isStarted;
        AskAnew();
        // The collect button is there from the start of the quest, and its sprite tells whether
        // the goal is met. Both the recorded progress and the player's holdings go into that test.
        RewardButtonSprite.SpriteName = AdventQuestRules.IsCompleted(currentSpec, State.CurrentProgress, PlayerHoldings.Current)
            ? ClientConstants.ActivatedButtonSpriteName
            : ClientConstants.DeactivatedButtonSpriteName;
        // Only rare quests have a mission with a place to go to, so the link is hidden for the
        // others and until the quest is started.
        LinkButton.Active = isStarted && currentSpec.RequestType == AdventQuestType.Rare;
        // Must follow the line above, as it depends on the link being active. With the link on the
        // left, the collect button takes the mirrored place on the right; alone, it stands in the
        // centre.
        RewardButton.At(LinkButton.Active ? -LinkButton.LocalPosition.X : 0, 0);
    }

    public void OnClickStartButton() => State.StartQuest();

    public void OnClickRewardButton() => State.CompleteQuest();

    /// <summary>
    /// Reads rareSpec without a check, which relies on ShowButtons showing this button for rare
    /// quests only.
    /// </summary>
    public void OnClickLinkButton() => AdventQuestLinks.Follow(currentSpec.rareSpec);

    private void ShowGoal()
    {
        QuestIconRow.Fill(Materials, [.. AdventQuestRules.ItemsWanted(currentSpec)], (icon, slot) =>
        {
            // ShowItem comes first because it updates the whole icon with the plain count; the
            // labels are then overwritten with held and wanted.
            ShowItem(icon, slot);
            MiscItemStandardIconControl stack = icon.MiscItemIconControl;
            // The held number is capped at the wanted one: with 5 wanted, 2 held shows 2/5 and 7
            // held shows 5/5.
            stack.CountLabel.Text = stack.CountLabelBottom.Text = $"{Math.Min(slot.Count, PlayerHoldings.Current.CountOf(slot.Item))}/{slot.Count}";
        });
        ClearConditionLabel.Owner.Active = currentSpec.RequestType == AdventQuestType.Rare;
        // Leaves before rareSpec is read, as only rare quests are known to need it.
        if (!ClearConditionLabel.Owner.Active) return;
        int goal = currentSpec.rareSpec.ClearConditionNum;
        // The progress is capped like the item counts, so 12 of 10 shows as 10/10 under the
        // description.
        ClearConditionLabel.Text = $"{Describe(currentSpec.rareSpec)}\n{Math.Min(State.CurrentProgress, goal)}/{goal}";
    }

    private static string Describe(AdventRareQuestSpec mission)
    {
        // The text from the language table is a format whose arguments depend on the mission: two
        // place names for an exploration, the stage's name for a dungeon and the needed number for
        // the rest. A new text must not use more places than its type supplies, or string.Format
        // throws.
        string format = Game.AdventLang.FindByName(mission.ClearConditionDesc);
        switch (mission.MissionType)
        {
            case AdventRareQuestMissionType.Exploration:
                ExplorationSpec spot = Game.ExplorationSpec.GetSpec(int.Parse(mission.MissionTarget, CultureInfo.InvariantCulture));
                LangSpecManager places = Game.LocationNameLangSpec;
                return string.Format(format, places.FindByName(spot.UiNameId), places.FindByName(spot.UiSubNameId));
            case AdventRareQuestMissionType.Dungeon:
                return string.Format(format, StageSpecNameProcedure.FindUiNameOfGoal(Game.ScenarioDungeonStageSpec[mission.MissionTarget]));
            default:
                return string.Format(format, mission.ClearConditionNum);
        }
    }

    /// <summary>
    /// Shared by goal and rewards: a slot holds the item's number and how many of it, and the
    /// picture comes from the item's spec.
    /// </summary>
    private static void ShowItem(StandardIconHandler icon, (int Item, int Count) slot) =>
        icon.UpdateFrom(Game.ItemGenSpec.FindBaseSpec(slot.Item), slot.Count, setAsReward: false);
}
