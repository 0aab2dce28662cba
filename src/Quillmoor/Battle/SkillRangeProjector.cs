/*
 * Its one coroutine, initialize, ends at once without doing anything.
 */
namespace Quillmoor;

[Awaits("Combat")]
public sealed class SkillRangeProjector : SceneComponent
{
    public IEnumerator<Wait> initialize()
    {
        yield break;
    }
}
