/*
 * Coroutines for setting up a level; each ends on its first step, without waiting or touching its
 * arguments.
 */
namespace Quillmoor;

public sealed class LevelInitializer
{
    public IEnumerator<Wait> BuildLevelInstance(LevelInfo level, bool hasFloor)
    {
        yield break;
    }

    public IEnumerator<Wait> InitLevelBottomDeco(GameInitializer initializer)
    {
        yield break;
    }

    public IEnumerator<Wait> WaitForLevelBuildAndAttachUI(LevelInfo level)
    {
        yield break;
    }
}
