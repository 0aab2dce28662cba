/*
 * Its three ways in only call NotYet.Say; no hero is selected and no callback is invoked.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class UiWinTrainingRoom : UiWindow
{
    public static void Create() => NotYet.Say();

    public static void CreateWithReinforceHero(HeroData targetHero, Action callback) => NotYet.Say();

    public static void CreateWithEvolutionHero(HeroData targetHero, Action callback) => NotYet.Say();
}
