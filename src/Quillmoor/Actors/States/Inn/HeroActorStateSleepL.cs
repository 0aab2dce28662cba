/*
 * Supplies the left-hand clips; HeroActorStateSleep does all the rest.
 */
namespace Quillmoor;

public sealed class HeroActorStateSleepL(HeroActor actor) : HeroActorStateSleep(
    HeroActorStateType.SleepL, actor, HeroAnimationType.SLEEPLSTART_01, HeroAnimationType.SLEEPLLOOP_01, HeroAnimationType.SLEEPLEND_01);
