namespace Quillmoor;

public static class ScreenTypeProcedure
{
    /// <summary>The screen on which a level is seen; the inn for none.</summary>
    public static ScreenType GetScreenType(LevelData? level) =>
        level is not null && (level.IsScenarioDungeonLevel || level.IsBattleDungeonLevel) ? ScreenType.ScenarioDungeon : ScreenType.Inn;
}
