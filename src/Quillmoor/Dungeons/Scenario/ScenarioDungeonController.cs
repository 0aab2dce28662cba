/*
 * Turns the end of a campaign stage into a recorded clear, an ending story, a quest dialog and the
 * result window. SendClearedInfo takes the base's way, whose permit comes to OnClearPermitted, or
 * for the tutorial makes up a permit on the spot. Both ways call SetCleared, which leaves the
 * story scripts and the quest dialog in two fields. OpenRewardPopUp later plays what these hold,
 * story first, empties them and ends with the result window.
 */
namespace Quillmoor;

/// <summary>Runs the stages of the campaign, with the stories that follow a first clear.</summary>
public sealed class ScenarioDungeonController() : ReturningDungeonController<ScenarioDungeonReturnPermitInfo>(PartyType.ScenarioDungeon)
{
    /// <summary>The opening fight is unknown to the server.</summary>
    public bool UseFakeClearForTutorial;

    /// <summary>Plays the quest's dialog, and then what it is given.</summary>
    private Action<Action>? mainQuestDialog;
    private List<StoryScriptSpec>? clearStoryScripts;

    private static PartyData? PartyInPlay => Game.PlayerData.PartyManager.FindPartyData(PartyType.ScenarioDungeon);

    /// <summary>
    /// Fills a permit from the stage's own reward values instead of a server reply. The party's
    /// target must be a campaign stage, or the cast throws; a reward item that is not found gives
    /// an empty item list.
    /// </summary>
    public static ScenarioDungeonReturnPermitInfo CreateFakeScenarioDungeonReturnPermitInfoForTutorial(PartyData party)
    {
        ScenarioDungeonStageSpec spec = (ScenarioDungeonStageSpec)party.TargetStageSpec;
        ItemGenBaseSpec? item = Game.ItemGenSpec.FindBaseSpec(spec.RewardItemId);
        return new()
        {
            PartyMembers = [.. party.HeroInstanceIdList],
            TotalAccountExp = spec.PlayerExpReward,
            TotalHeroExp = spec.HeroExpReward,
            TotalGold = spec.RewardGold,
            RewardItems = item is null ? [] : [Game.ItemGenSpec.CreateMiscItem(item, spec.RewardItemCount).Pack()],
        };
    }

    public override void OnPartyMemberDied(LevelData lvData, HeroData hero)
    {
        if (!UseFakeClearForTutorial) ReportDeath(hero);
    }

    public override void OpenRewardPopUp()
    {
        if (clearStoryScripts is null)
        {
            ShowQuestDialogAndResult();
            return;
        }

        // Stays on until the story player calls back.
        InStoryMode = true;
        UiWinStoryPlayer.Create(clearStoryScripts, () =>
        {
            InStoryMode = false;
            // Emptied so that a later call goes straight to the quest dialog instead of playing
            // the story again.
            clearStoryScripts = null;
            // Drops what OnClearPermitted remembered, now that the story has been played to its
            // end.
            UnheardWords.Forget();
            ShowQuestDialogAndResult();
        });
    }

    public void FakeOnStageClearedForTutorial()
    {
        PartyData party = PartyInPlay!;
        SetCleared(party);
        PlayingUI.ShowVictoryUI();
        SetClearInfo(CreateFakeScenarioDungeonReturnPermitInfoForTutorial(party));
    }

    public void SetCleared(PartyData party)
    {
        StageSpec spec = party.TargetStageSpec;
        // Has to be asked before SetAsCleared at the end of this method, or a first clear would
        // look like a repeated one.
        if (!Game.StageClearInfoManager.IsCleared(spec))
        {
            FirebaseEventLogger.ScenarioDungeonCleared(spec);
            // An empty list becomes null, so the rest of the class can test for null alone to know
            // whether there is a story.
            clearStoryScripts = Game.StoryScriptManager.GetScriptList(spec.UniqueName, StoryEntryPoint.Ending) is [_, ..] scripts ? scripts : null;
            Game.PlayerData.MissionManager.SetMissionValue(QuestSpec.MissionTypes.ClearedScenarioDungeonStageIndex, spec.StageIndex);
            if (spec is ScenarioDungeonStageSpec last && Game.ScenarioDungeonStageSpec.IsChapterEnd(last))
                UiSysMsgRequestClear.CreateAndPushMessage(ConstString.UI_ScenarioChapterClearRewardReceived);
        }

        // Stands outside the first-clear check, so the quest dialog is prepared for repeated
        // clears too.
        if (spec.Type == StageType.Scenario)
        {
            mainQuestDialog = then =>
                MainQuestDialogProcedure.ShowDialogInScenarioDungeon(MainQuestDescType.QuestStageComplete, spec.UniqueName, then);
        }

        Game.StageClearInfoManager.SetAsCleared(spec.Type, spec.UniqueName);
    }

    /// <summary>
    /// Needs the base call: the override in this class would start the chain of story and dialog
    /// again.
    /// </summary>
    public void PopUpResultInfo() => base.OpenRewardPopUp();

    protected override void CreateResultWindow() =>
        UiWinPopUpScenarioDungeonResult.Create(ClearInfo!, PlayingUI.CurrentStage, UseFakeClearForTutorial);

    protected override void SendClearedInfo()
    {
        if (UseFakeClearForTutorial) FakeOnStageClearedForTutorial();
        else base.SendClearedInfo();
    }

    protected override void SendReturn(
        long partyId, List<long> members, CallbackDelegate<ScenarioDungeonReturnPermitInfo> replied, FailoverDelegate refused) =>
        Game.Network.ScenarioDungeon.Return(new() { PartyID = partyId, PartyMembers = members }, replied, refused);

    protected override void OnClearPermitted(ScenarioDungeonReturnPermitInfo permit)
    {
        // Every stage pays gold. Without any, the server had closed the run before: the player gave up at the last moment.
        if (permit.TotalGold == 0)
        {
            // Leaves before SetCleared, so such a run is not recorded as a clear and brings no
            // story or result window.
            LeaveStage();
            return;
        }

        SetCleared(PartyInPlay!);
        // Can be asked only after SetCleared, which decides whether there is a story.
        if (clearStoryScripts is not null) UnheardWords.Remember(PartyInPlay!.TargetStageSpec.UniqueName);
        base.OnClearPermitted(permit);
    }

    protected override void ApplyClearResult(ScenarioDungeonReturnPermitInfo permit) => ApplyRewards(permit.TotalGold, permit.RewardItems);

    private void ShowQuestDialogAndResult()
    {
        // Taken out of the field before it is run, so the same dialog cannot be played a second
        // time.
        Action<Action>? dialog = mainQuestDialog;
        mainQuestDialog = null;
        if (dialog is null) PopUpResultInfo();
        else dialog(PopUpResultInfo);
    }
}
