namespace Quillmoor;

[Awaits("Dungeons")]
public static class ModuleDungeonControllerProcedure
{
    /// <summary>The controller whose run is being played; null when there is none.</summary>
    public static ModuleDungeonControllerBase? DungeonControllerByPlayingStatus() => null;
}
