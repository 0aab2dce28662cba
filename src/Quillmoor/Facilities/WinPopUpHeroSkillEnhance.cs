/*
 * Create only calls NotYet.Say, whichever hero it is given.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class WinPopUpHeroSkillEnhance : UiWindow
{
    public static void Create(HeroData hero) => NotYet.Say();
}
