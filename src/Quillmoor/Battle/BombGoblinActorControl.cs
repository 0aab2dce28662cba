/*
 * Takes an actor and adds nothing to it.
 */
namespace Quillmoor;

[Awaits("Combat")]
public static class BombGoblinActorControl
{
    public static void AddBombSparkEffect(HeroActor actor) { }
}
