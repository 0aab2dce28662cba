/*
 * Gives callers a reload call that leaves everything as it is.
 */
namespace Quillmoor;

[Awaits("Arena")]
public static class ArenaRecoverControl
{
    public static void ReloadArena(RetryDungeonInfo info, bool isHonorArena) { }
}
