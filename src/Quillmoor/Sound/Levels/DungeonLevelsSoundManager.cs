/*
 * Sets the levels of a ready stage to volume 1 through SetVolumes of the base, which also
 * remembers them so that TurnOff can silence them later. An explicit adjustment runs the scenario
 * pass, then the battle pass, and each leaves its levels untouched while no stage of its kind is
 * ready.
 */
namespace Quillmoor;

/// <summary>The levels of a dungeon are heard at full volume as soon as its stage is ready.</summary>
public sealed class DungeonLevelsSoundManager : LevelsSoundManager
{
    /// <summary>
    /// Looks only in the scenario map; a floor missing there gives null.
    /// </summary>
    public override LevelData? GetLevelDataByFloor(int floor) =>
        Levels.ScenarioDgnLevelFloorMap.TryGetValue(floor, out long id) ? Levels.FindById(id) : null;

    public override void AdjustSoundsExplicitly()
    {
        AdjustSoundsInScenarioDungeon();
        AdjustSoundsInBattleDungeon();
    }

    public void AdjustSoundsInScenarioDungeon()
    {
        if (Game.ScenarioDungeonController.IsStageReady) AdjustSoundsInLevels(Levels.ScenarioDgnLevelData);
    }

    public void AdjustSoundsInBattleDungeon()
    {
        IDungeonController[] controllers =
        [
            Game.ArenaBattleDungeonController, Game.WeeklyDungeonController, Game.GuerrillaDungeonController, Game.AdventDungeonController,
            Game.InfiniteDungeonController, Game.EventDungeonController,
        ];
        // One ready controller is enough, since the six share one list of levels.
        if (controllers.Any(controller => controller.IsStageReady)) AdjustSoundsInLevels(Levels.BattleDgnLevelData);
    }

    public void AdjustSoundsInLevels(List<long> idList)
    {
        foreach (long id in idList) SetVolumes(Levels.FindById(id), 1);
    }
}
