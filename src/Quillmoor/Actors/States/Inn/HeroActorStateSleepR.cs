/*
 * Supplies the right-hand clips; HeroActorStateSleep does all the rest.
 */
namespace Quillmoor;

public sealed class HeroActorStateSleepR(HeroActor actor) : HeroActorStateSleep(
    HeroActorStateType.SleepR, actor, HeroAnimationType.SLEEPRSTART_01, HeroAnimationType.SLEEPRLOOP_01, HeroAnimationType.SLEEPREND_01);
