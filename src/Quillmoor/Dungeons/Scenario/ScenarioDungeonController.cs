namespace Quillmoor;

/// <summary>Runs the stages of the campaign, with the stories that follow a first clear.</summary>
public sealed class ScenarioDungeonController : ModuleDungeonControllerBase
{
    /// <summary>The opening fight is unknown to the server.</summary>
    public bool UseFakeClearForTutorial;

    /// <summary>Plays the quest's dialog, and then what it is given.</summary>
    private Action<Action>? mainQuestDialog;
    private List<StoryScriptSpec>? clearStoryScripts;
    private ScenarioDungeonReturnPermitInfo? clearInfo;

    public override ScreenType ScreenType => ScreenType.ScenarioDungeon;

    private static PartyData? PartyInPlay => Game.PlayerData.PartyManager.FindPartyData(PartyType.ScenarioDungeon);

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

    public static void ApplyClearResult(ScenarioDungeonReturnPermitInfo permit) => ApplyRewards(permit.TotalGold, permit.RewardItems);

    public void SetClearInfo(ScenarioDungeonReturnPermitInfo permit) => clearInfo = permit;

    public override void OnStageInit() => View.HideWorldMap();

    public override void OnWaveStarted() { }

    public override void OnEnemyDied(LevelData lvData, HeroData enemy) { }

    public override void OnAllWaveEnemyDied(LevelData lvData, HeroData lastEnemy) => OnWaveCleared(lastEnemy);

    public override void OnPartyMemberDied(LevelData lvData, HeroData hero)
    {
        if (!UseFakeClearForTutorial) ReportDeath(hero);
    }

    public override void OnAllPartyMemberDied(LevelData lvData, HeroData hero)
    {
        Run(ShowFailureOnceFallen(lvData, hero));
        PlayingUI.ExitButtonControl.Hide();
    }

    public override void OnStageCleared()
    {
        if (IsStageCleared || AllPartyDied) return;
        IsStageCleared = true;
        if (UseFakeClearForTutorial) FakeOnStageClearedForTutorial();
        else SendClearedInfo();
    }

    public override void OpenRewardPopUp()
    {
        if (clearStoryScripts is null)
        {
            ShowQuestDialogAndResult();
            return;
        }

        InStoryMode = true;
        UiWinStoryPlayer.Create(clearStoryScripts, () =>
        {
            InStoryMode = false;
            clearStoryScripts = null;
            ShowQuestDialogAndResult();
        });
    }

    public override void SendReturnToInnInfo()
    {
        if (PartyInPlay is { } party) Return(party, _ => LeaveStage());
    }

    public override void OnDungeonCleared(LevelData lvData)
    {
        View.ShowWorldMap();
        base.OnDungeonCleared(lvData);
    }

    public void SendClearedInfo()
    {
        CloseWindowsIfDungeonShown();
        PartyData party = PartyInPlay!;
        Return(party, permit =>
        {
            // Every stage pays gold. Without any, the server had closed the run before: the player gave up at the last moment.
            if (permit.TotalGold == 0)
            {
                LeaveStage();
                return;
            }

            ShowVictory(party, permit);
            ApplyClearResult(permit);
        });
    }

    public void FakeOnStageClearedForTutorial() => ShowVictory(PartyInPlay!, CreateFakeScenarioDungeonReturnPermitInfoForTutorial(PartyInPlay!));

    public void SetCleared(PartyData party)
    {
        StageSpec spec = party.TargetStageSpec;
        if (!Game.StageClearInfoManager.IsCleared(spec))
        {
            FirebaseEventLogger.ScenarioDungeonCleared(spec.StageIndex);
            clearStoryScripts = Game.StoryScriptManager.GetScriptList(spec.UniqueName, StoryEntryPoint.Ending) is [_, ..] scripts ? scripts : null;
            Game.PlayerData.MissionManager.SetMissionValue(QuestSpec.MissionTypes.ClearedScenarioDungeonStageIndex, spec.StageIndex);
        }

        if (spec.Type == StageType.Scenario)
        {
            mainQuestDialog = then =>
                MainQuestDialogProcedure.ShowDialogInScenarioDungeon(MainQuestDescType.QuestStageComplete, spec.UniqueName, then);
        }

        Game.StageClearInfoManager.SetAsCleared(spec.Type, spec.UniqueName);
    }

    public void PopUpResultInfo() => UiWinPopUpScenarioDungeonResult.Create(clearInfo!, PlayingUI.CurrentStage, UseFakeClearForTutorial);

    private static void Return(PartyData party, CallbackDelegate<ScenarioDungeonReturnPermitInfo> replied) => Game.Network.ScenarioDungeon.Return(
        new() { PartyID = party.InstanceID, PartyMembers = [.. party.HeroInstanceIdList] }, replied, Game.NetworkEnvironment.FailOverInsisting);

    private void ShowVictory(PartyData party, ScenarioDungeonReturnPermitInfo permit)
    {
        SetCleared(party);
        PlayingUI.ShowVictoryUI();
        SetClearInfo(permit);
    }

    private void ShowQuestDialogAndResult()
    {
        Action<Action>? dialog = mainQuestDialog;
        mainQuestDialog = null;
        if (dialog is null) PopUpResultInfo();
        else dialog(PopUpResultInfo);
    }
}
