/*
 * Accepts a stage's type and name, and changes no state.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class StageClearInfoManager
{
    public void SetAsCleared(StageType type, string name) { }
}
