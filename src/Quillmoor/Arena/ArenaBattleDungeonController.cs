namespace Quillmoor;

[Awaits("Arena")]
public sealed class ArenaBattleDungeonController : ModuleDungeonControllerBase
{
    /// <summary>The fight has lasted so long that blows are tripled and heals halved.</summary>
    public bool SuddenDeathBegin { get; set; }
}
