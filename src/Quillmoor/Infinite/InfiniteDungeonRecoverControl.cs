namespace Quillmoor;

[Awaits("Infinite dungeon")]
public static class InfiniteDungeonRecoverControl
{
    public static void ReloadInfiniteDungeon(RetryDungeonInfo info) { }
}
