/*
 * Accepts calls about the inn's citizens and does nothing with them.
 */
namespace Quillmoor;

[Awaits("Inn management")]
public sealed class InnCitizenCountManager : SceneComponent
{
    public void Init() { }

    public void RemoveHeroFromQueue(HeroData hero) { }
}
