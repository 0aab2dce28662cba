namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class DungeonRecoverControl
{
    public void AskDungeonRetry() { }
}
