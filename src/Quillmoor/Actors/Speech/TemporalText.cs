/*
 * Create returns null for every input, so callers must accept null.
 */
namespace Quillmoor;

[Awaits("Actors")]
public sealed class TemporalText : SceneComponent
{
    public static TemporalText? Create(HeroData ownerHero, float waitInS, string message) => null;
}
