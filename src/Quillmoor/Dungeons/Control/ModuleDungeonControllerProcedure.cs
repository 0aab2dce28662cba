namespace Quillmoor;

public static class ModuleDungeonControllerProcedure
{
    private static readonly StageType[] PlayedTypes =
        [StageType.Pvp, StageType.Weekly, StageType.Guerrilla, StageType.Scenario, StageType.Advent, StageType.Infinite, StageType.Event];

    /// <summary>The controller of the run that the player is looking at; null when there is none.</summary>
    public static IDungeonController? ShownRun =>
        MainUiConnector.Instance.CurrentView == ScreenType.ScenarioDungeon ? DungeonControllerByPlayingStatus() : null;

    /// <summary>Also while its stage is still being built: the map's menu has made way by then.</summary>
    public static bool HasFightOnScreen =>
        MainUiConnector.Instance.CurrentView == ScreenType.ScenarioDungeon && !Game.GlobalObjects.DungeonBottomMenu.MenuStatus;

    public static IDungeonController DungeonControllerByStageType(StageType type) => type switch
    {
        StageType.Scenario => Game.ScenarioDungeonController,
        StageType.Weekly => Game.WeeklyDungeonController,
        StageType.Guerrilla => Game.GuerrillaDungeonController,
        StageType.Pvp => Game.ArenaBattleDungeonController,
        StageType.Advent => Game.AdventDungeonController,
        StageType.Infinite => Game.InfiniteDungeonController,
        StageType.Event => Game.EventDungeonController,
        _ => throw new ArgumentException("No dungeon controller for the stage type : " + type),
    };

    /// <summary>The controller whose run is being played; null when there is none.</summary>
    public static IDungeonController? DungeonControllerByPlayingStatus()
    {
        foreach (StageType type in PlayedTypes)
        {
            IDungeonController? controller = DungeonControllerByStageType(type);
            if (controller?.GetUIController() is { IsPlaying: true } hud && hud.PlayingUI?.CurrentStage?.StageSpec.Type == type) return controller;
        }

        return null;
    }
}
