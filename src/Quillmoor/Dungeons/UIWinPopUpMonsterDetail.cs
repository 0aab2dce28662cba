/*
 * Answers a request for a monster's details with NotYet.Say, whatever the monster.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UIWinPopUpMonsterDetail : UiWindow
{
    public static void Create(HeroData monster) => NotYet.Say();
}
