namespace Quillmoor;

[Awaits("Actors")]
public sealed class HeadEventManager
{
    public static HeadEventManager Instance { get; } = new();

    public void RemoveLevel(LevelData level) { }
}
