/*
 * Answers a request for a hero's details with NotYet.Say alone.
 */
namespace Quillmoor;

[Awaits("Heroes")]
public sealed class UIWinPopUpHeroDetail : UiWindow
{
    public static void CreateWithIcons(HeroData hero) => NotYet.Say();
}
