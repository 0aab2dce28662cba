namespace Quillmoor;

[Awaits("Combat")]
public sealed class ModuleDungeonUIController
{
    public ModuleDungeonPlayingUIBase? PlayingUI { get; set; }
}
