namespace Quillmoor;

/// <summary>Opens the stages, regions or floor that a main quest brings. Locked features need nothing: they look at the quest's number.</summary>
public static class MainQuestContentOpener
{
    /// <summary>To look at a new floor before a window covers it.</summary>
    private const float QuietSeconds = 2.5f;

    private static MainViewTargetGroupController Views => MainViewTargetGroupController.Instance!;

    /// <param name="done">For a floor, called when it stands and has been seen.</param>
    public static void Open(MainQuestSpec quest, KeyValuePair<long, int> newFloorInfo, Action? done)
    {
        if (quest.OpenContentType == MainQuestOpenContentType.Scenario) MoveStageLimit(quest.OpenContentValue);
        if (quest.OpenContentType == MainQuestOpenContentType.Exploration) OpenRegions(quest.OpenContentValue);
        Views.ExplorationView.Map?.Init(Views.ExplorationView.Height);
        Views.ScenarioDungeonView.WorldMap.Refresh();
        if (quest.OpenContentType == MainQuestOpenContentType.Floor) BuildFloor(quest, newFloorInfo, done);
        else done?.Invoke();
    }

    private static void MoveStageLimit(string stageName)
    {
        Game.StageClearInfoManager.OpenNewScenarioStage(Game.ScenarioDungeonStageSpec[stageName], isMainQuest: true);
        Game.PlayerData.ScenarioDungeonStageDataManager.UpdateMaxStage(stageName);
    }

    private static void OpenRegions(string lastSpot) =>
        Game.StageClearInfoManager.OpenNewRegion(Game.ExplorationSpec.GetSpec(int.Parse(lastSpot, CultureInfo.InvariantCulture)));

    private static void BuildFloor(MainQuestSpec quest, KeyValuePair<long, int> idAndFloor, Action? done)
    {
        LevelType type = MainQuestSpecManager.FloorNamed(quest.OpenContentValue);
        if (quest.TypeOpenCondition == MainQuestOpenCondition.QuestComplete) FirebaseEventLogger.BuiltFloor(type);
        MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
        if (Game.PlayerData.LevelManager.FindLevel(type) is not null)
        {
            done?.Invoke();
            return;
        }

        if (MainUiConnector.Instance.CurrentView != ScreenType.Inn) Views.ChangeViewTo(ScreenType.Inn);
        string name = CommonCalculator.GetLevelSpecNameFromInnLevelType(type);
        LevelData floor = new()
        {
            InstanceID = idAndFloor.Key,
            Floor = idAndFloor.Value,
            Spec = Game.LevelSpec.FindByName(name),
            Name = name,
            Level = GameMachineRules.LevelWhenBuilt(type, Game.PlayerData.LevelManager.FindLevel(LevelType.InnOwnerRoom)!.Level),
        };
        Game.Run(Game.PlayerData.InnCustomManager.BuildNewLevel(floor, showPresentationButCanIgnore: false, () => Game.Run(Admire(done))));
        MenuInitializer.AddItem(Game.MenuItemSpec.SpecList.First(item => item.InnMenuLevelType == type));
    }

    /// <summary>Nothing can be touched meanwhile: the quest is neither over nor open until its reward has been handed out.</summary>
    private static IEnumerator<Wait> Admire(Action? done)
    {
        if (done is null) yield break;
        Game.TutorialManager.SetEnabledClickShield(on: true);
        yield return Wait.Seconds(QuietSeconds);
        Game.TutorialManager.SetEnabledClickShield(on: false);
        done();
    }
}
