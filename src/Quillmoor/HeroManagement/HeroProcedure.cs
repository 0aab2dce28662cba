/*
 * Takes hero records and actors through static methods and keeps no state, so nothing has to be
 * set up before a call. The two methods that return a float give 0 for every input.
 */
namespace Quillmoor;

[Awaits("Heroes")]
public static class HeroProcedure
{
    public static void Kill(HeroData hero) { }

    public static void ModifyCurrentHP(HeroData hero, int newHP) { }

    public static void RemoveHeroFromContainingLevel(HeroActor actor) { }

    public static float GetAngleToTargetEnemy(HeroActor attacker) => 0;

    public static void HideHero(HeroActor actor) { }

    public static void RevealHero(HeroActor actor, Vector3 position) { }

    public static void RemoveHeroDelayed(HeroData hero) { }

    public static float GetDistanceLackingToTargetEnemy(HeroActor attacker, HeroActor? defender, float attackRadius) => 0;
}
