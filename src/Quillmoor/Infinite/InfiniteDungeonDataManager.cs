namespace Quillmoor;

[Awaits("Infinite dungeon")]
public sealed class InfiniteDungeonDataManager
{
    public void Init(AccountInfo info) { }
}
