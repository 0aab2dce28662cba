/*
 * Gathers the difficulty, party and help item for a trip and asks the server to start it. Init
 * ends by choosing a difficulty row, which calls SetSpecBasedInfo; that sets targetSpec, on which
 * the estimate and the request depend. Changes to the party end in SetPartyInfo, which redraws the
 * heroes and the estimate. A start runs from ConditionCheckSuccessHandler through the checks of
 * party and quest to ProcessExploration, and a refusal by the server comes back to OnRefused.
 */
namespace Quillmoor;

/// <summary>Before a party sets off: where to, how hard, who goes, and what they pack.</summary>
public sealed partial class UiWinPopUpExplorationReady : TallPopUp, IConditionCheckTarget, IOwnedThingsView
{
    public UITexture BackgroundTexture;
    public CheckCost Cost;
    public Label AreaSubTitleText, TipText, RequiredPartyPower, TimeText, DurationText, RewardInfoText;
    public Label PartySubTitleText, PartyPowerTitle, PartyPowerText, PartyModifyButtonText;
    public Label HelpItemNameText, HelpItemBuffText, HelpItemSelectButtonText, EnterButtonLabel;
    public StandardIconDefaultHolders RewardItemHolders, PartyMemberHolders;
    public StandardIconDefaultHolder HelpItemHolder;
    public SceneObject PartyModifyButton;
    public QuestNotiIconControl HelpItemSelectMainQuestNotiIcon;
    public ReadyMarkTweener ReadyToWorkMark;
    public UiWinPopUpExplorationReadyGuerrillaDifficultyControl GuerrillaInfo;

    /// <summary>
    /// Stays null until the difficulty control reports its first row during Init.
    /// </summary>
    private ExplorationSpec targetSpec = null!;
    private IEnumerator<Wait> pushParty = null!;
    /// <summary>
    /// This class replaces the list and does not edit it in place, because the picker and the
    /// holders are handed the same list.
    /// </summary>
    private List<HeroData> selectedHeroList = [];
    private ItemGenBaseSpec? helpItem;

    /// <summary>
    /// Read afresh on each use, since the flag can change while the window is open or a request is
    /// under way.
    /// </summary>
    private static bool IsTutorialCleared => Game.PlayerData.AccountData.IsExplorationTutoCleared;

    /// <param name="pushParty">Runs once the server has let the party go.</param>
    public static UiWinPopUpExplorationReady Create(ExplorationSpec spec, IEnumerator<Wait> pushParty, List<long>? selectedParty)
    {
        var window = Push<UiWinPopUpExplorationReady>();
        window.pushParty = pushParty;
        // Turns the ids into heroes and drops those no longer free; no ids at all give an empty
        // party. It comes before Init, which already draws the party.
        window.selectedHeroList = JobProcedure.FindWorkers(selectedParty ?? []).FindAll(HeroProcedure.IsStillFree);
        window.Init(spec);
        window.Show();
        return window;
    }

    public void OnClickedPartyModifyButton() => UiWinPopUpExplorationPartySelection.Create(party =>
    {
        selectedHeroList = party;
        SetPartyInfo();
    }, targetSpec, selectedHeroList);

    public void OnClickedSelectItemButton() =>
        UiWinPopUpSelectHelpItem.Create(ShowHelpItem, ItemSubCategory.ExplorationConsumable, HelpItemHolder.Icon.TargetItemData, useBlur: true);

    /// <summary>The gold is there. Gear and buffs count towards the requirement, though the label shows them not.</summary>
    public void ConditionCheckSuccessHandler()
    {
        float power = selectedHeroList.Sum(hero => hero.Parameters.ExplorationPoint(heroOnly: false));
        // The order of the cases matters. An empty party is turned back even in the tutorial, and
        // the tutorial then skips the check of points. With a requirement of 100 and a power of
        // 80, a party with a free place is refused, while a full one may still go once the player
        // has agreed to the duration shown.
        if (selectedHeroList.Count == 0)
            UiWinSimpleNotification.CreateA1(ConstString.UI_NoSelectedHeroPopUpMsg);
        else if (!IsTutorialCleared)
            ProcessExploration();
        else if (power >= ExplorationManager.RequireExplorationPoint(targetSpec.ExplorationPoint))
            CheckEventQuest();
        else if (selectedHeroList.Count < SharedConstants.FullWorkParty)
            UiWinSimpleNotification.CreateA1(ConstString.UI_CannotStartExplorationPopUp_TooLowPartyPowerMsg);
        else
            UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_MasteryNotEnough_ButFullParty, DurationText.Text), CheckEventQuest);
    }

    /// <summary>
    /// Drops heroes who have become busy since they were chosen, then redraws, so that they are not
    /// sent along in a request.
    /// </summary>
    public void ReadAgain()
    {
        selectedHeroList = selectedHeroList.FindAll(HeroProcedure.IsStillFree);
        SetPartyInfo();
    }

    private void Init(ExplorationSpec spec)
    {
        LangSpecManager places = Game.LocationNameLangSpec;
        Game.TextureResourceManager.SetTexture(BackgroundTexture, spec.EnterWindowBackgroundImage);
        TitleLabel.Text = FactText.Of(places.FindByName(spec.UiNameId), places.FindByName(spec.UiSubNameId));
        AreaSubTitleText.Text = ConstString.UI_Exploration_AreaInfo;
        TipText.Text = ConstString.UI_Exploration_Tip;
        TimeText.Text = ConstString.UI_Exploration_Duration;
        PartySubTitleText.Text = ConstString.UI_Exploration_PartyInfo;
        RewardInfoText.Text = ConstString.UI_Exploration_Rewards;
        PartyPowerTitle.Text = ConstString.UI_ExplorationPointDescription;
        PartyModifyButtonText.Text = ConstString.UI_PartyModify_Text;
        HelpItemSelectButtonText.Text = ConstString.UI_TravelGoods_Select;
        EnterButtonLabel.Text = ConstString.UI_ExplorationStartButtonText;
        // Starts with nothing packed, which also sets the effect text to its place for that case.
        ShowHelpItem(null);
        HelpItemSelectMainQuestNotiIcon.SetShown(MainQuestNotifyIconChecker.NeedMainQuestNotification(
            PubRareRequestPlayType.InnSuccess, PubRareRequestMissionType.UsePotion, WorkNames.Exploration));
        PartyMemberHolders.SetClickHandler((_, _) => OnClickedPartyModifyButton());
        // Has to be set before Init, which reports the first row at once. In the other order
        // targetSpec would stay null and the cost and rewards unset.
        GuerrillaInfo.OnSpecChanged = SetSpecBasedInfo;
        GuerrillaInfo.Init(spec.UniqueIndex);
    }

    /// <summary>
    /// Runs for the first row and again at each change of difficulty. targetSpec is set first
    /// because SetPartyInfo reads it. Before the tutorial is cleared, the window shows the fixed
    /// tutorial power and a cost of 0 gold in place of the spec's values.
    /// </summary>
    private void SetSpecBasedInfo(ExplorationSpec spec)
    {
        targetSpec = spec;
        RequiredPartyPower.Text = $"{(IsTutorialCleared ? spec.ExplorationPoint : ExplorationSpecManager.MinPowerValueForTutorial):n0}";
        RewardIconProcedure.InitIconsWithDropSets(RewardItemHolders, [ExplorationManager.FindsAt(spec)]);
        Cost.SetAmount(IsTutorialCleared ? spec.GoldCost : 0);
        SetPartyInfo();
    }

    private void SetPartyInfo()
    {
        PartyMemberHolders.ShowHeroes(selectedHeroList);
        ExplorationEstimate.Of(targetSpec, selectedHeroList).ShowOn(PartyPowerText, DurationText, ReadyToWorkMark);
    }

    /// <summary>
    /// Null stands for nothing packed: the name is emptied, and the request will later carry
    /// InvalidIndex.
    /// </summary>
    private void ShowHelpItem(ItemGenBaseSpec? item)
    {
        helpItem = item;
        RewardIconProcedure.SetItem(HelpItemHolder.Icon, item);
        HelpItemNameText.Text = item is null ? "" : Game.ItemNameLangSpec.FindByName(item.UiNameId);
        HelpItemBuffText.Text = item is null ? ConstString.UI_TravelGoods_Nothing : HelpItemStringMaker.HelpItemDescription(item, isMultiLine: true);

        // Alone it stands in the middle of the card.
        SceneObject effect = HelpItemBuffText.Owner;
        // The name is 36 high and the effect 72, together 108. Below the name, the effect's middle
        // therefore lies 18 under the middle of the column, which is half of LineHeight.
        effect.LocalPosition = effect.LocalPosition with { Y = item is null ? 0 : -LineHeight / 2f };
    }

    private void CheckEventQuest()
    {
        // A party that meets the event quest's target sets off at once; otherwise the player is
        // asked, and ProcessExploration is handed over as the way on.
        if (EventQuestProcedure.CheckMissionTarget(targetSpec, selectedHeroList)) ProcessExploration();
        else EventQuestProcedure.AskToGoWithoutTarget(ProcessExploration);
    }

    private void ProcessExploration()
    {
        StartExplorationRequestInfo request = new()
        {
            ExplorationId = targetSpec.UniqueIndex,
            PartyMembers = selectedHeroList.ConvertAll(hero => hero.InstanceID),
            HelpItemIndex = helpItem?.UniqueIndex ?? ItemGenBaseSpec.InvalidIndex,
        };
        // Noted before the request goes out, so that the answer can tell whether the tutorial was
        // cleared in between.
        bool isTutorial = !IsTutorialCleared;
        Game.Network.Exploration.Start(request, info =>
        {
            // The item leaves the inventory only after the server has accepted, so a refusal does
            // not use it up.
            if (helpItem is not null) UseUp(helpItem);
            Hide();
            UiSoundManager.Instance?.PlayJobStart();
            Game.Run(Game.ExplorationManager.StartExploration(info, pushParty));
            // The tutorial has been given up meanwhile.
            if (isTutorial && IsTutorialCleared) Game.ExplorationManager.BringAllBack();
        }, OnRefused);
    }

    /// <summary>The guild whose help the party has counted on may have sent the player away: then the party is judged without it.</summary>
    private FailoverActions OnRefused(ServerFailureType failure)
    {
        // Only a wrong member count while a guild is known is handled here; other failures take
        // the default way.
        if (failure != ServerFailureType.InvalidExplorationPartyMemberCount || GuildProcedure.State.Info is null)
            return FailoverActions.RunDefaultFailover;
        Game.Network.Guild.GetGuildInfo(guild =>
        {
            GuildProcedure.State.UpdateGuildInfo(guild);
            // The guild's answer comes later, and the player may have closed the window by then.
            if (!IsInStack) return;
            SetPartyInfo();
            // Without a guild the whole check runs again, now on the updated state. If the guild
            // is still there, its loss does not explain the refusal, and the player is told that
            // the party is too weak.
            if (guild is null) ConditionCheckSuccessHandler();
            else UiWinSimpleNotification.CreateA1(ConstString.UI_CannotStartExplorationPopUp_TooLowPartyPowerMsg);
        });
        return FailoverActions.NONE;
    }

    private static void UseUp(ItemGenBaseSpec item)
    {
        Game.PlayerData.InventoryData.RemoveMiscItem(item.UniqueIndex, 1);
        // Only an item whose passive at level 0 has a FindCount above zero is reported as a
        // UsePotion deed; the item is used up either way.
        if (Game.PassiveSkillSpec.GetSpecByIdAndLevel(item.HasPassiveID, 0) is not { FindCount: > 0 }) return;
        DeedProcedure.Report(new Deed(PubRareRequestMissionType.UsePotion, WorkNames.Exploration));
    }
}
