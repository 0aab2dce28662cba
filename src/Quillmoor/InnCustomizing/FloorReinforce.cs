/*
 * Puts no hero to work and offers no boost.
 */
namespace Quillmoor;

[Awaits("Inn management")]
public sealed class FloorReinforce
{
    public void MakeHeroesWork() { }

    public static bool IsBoostable() => false;
}
