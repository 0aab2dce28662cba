namespace Quillmoor;

/// <summary>Runs one kind of dungeon.</summary>
[Awaits("Dungeons")]
public abstract class ModuleDungeonControllerBase : SceneComponent
{
    /// <summary>The stage is built and the party placed.</summary>
    public bool IsStageReady { get; set; }

    public ModuleDungeonUIController UIController { get; } = new();

    public ModuleDungeonUIController GetUIController() => UIController;
}
