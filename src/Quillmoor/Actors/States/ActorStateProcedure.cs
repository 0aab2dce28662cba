/*
 * Turns a state type into a new state object for a hero, and answers from the clips of the body
 * which movements it can play. CreateNewState only constructs the state; StartState is not called
 * here. The questions all go through Has, which asks the hero's action control for the clip name
 * of an animation type.
 */
namespace Quillmoor;

/// <summary>Makes the states of a body, and tells whether it has the clips for them.</summary>
public static class ActorStateProcedure
{
    /// <param name="param">For Down and Hit, whether an active skill is the cause; for Sit, a <see cref="HeroActorSitStartType"/>.</param>
    public static HeroActorState? CreateNewState(HeroActorStateType newType, HeroActor actor, object? param = null)
    {
        // Each call gives a fresh object, because states keep the progress of one run in their
        // fields, such as the time spent lying down. A param of the wrong type is no error: for
        // Down and Hit anything but true counts as false, and for Sit anything but a start type
        // becomes Start. The warm-up attack reads the hero's CurrentSkillSpec in its constructor,
        // so the skill must be set before this call.
        HeroActorState? state = newType switch
        {
            HeroActorStateType.Idle => new HeroActorStateIdle(actor),
            HeroActorStateType.Attack => new HeroActorStateAttack(actor),
            HeroActorStateType.AttackWithWarmUp => new HeroActorStateAttackWithWarmUp(actor),
            HeroActorStateType.Stand => new HeroActorStateStand(actor),
            HeroActorStateType.BStand => new HeroActorStateBattleStand(actor),
            HeroActorStateType.Down => new HeroActorStateDown(actor, byActiveSkill: param is true),
            HeroActorStateType.Hit => new HeroActorStateHit(actor, byActiveSkill: param is true),
            HeroActorStateType.Run => new HeroActorStateRun(actor),
            HeroActorStateType.Sit => new HeroActorStateSit(actor, param as HeroActorSitStartType? ?? HeroActorSitStartType.Start),
            HeroActorStateType.Walk => new HeroActorStateWalk(actor),
            HeroActorStateType.Teleport => new HeroActorStateTeleport(actor),
            HeroActorStateType.TurnL => new HeroActorStateTurnL(actor),
            HeroActorStateType.TurnR => new HeroActorStateTurnR(actor),
            HeroActorStateType.SleepL => new HeroActorStateSleepL(actor),
            HeroActorStateType.SleepR => new HeroActorStateSleepR(actor),
            HeroActorStateType.Drinking => new HeroActorStateDrinking(actor),
            HeroActorStateType.BattleCry => new HeroActorStateBattleCry(actor),
            HeroActorStateType.FusionMain => new HeroActorStateFusionMain(actor),
            HeroActorStateType.FusionL => new HeroActorStateFusionL(actor),
            HeroActorStateType.FusionR => new HeroActorStateFusionR(actor),
            HeroActorStateType.Die => new HeroActorStateDie(actor),
            HeroActorStateType.Stun => new HeroActorStateStun(actor),
            HeroActorStateType.Slumber => new HeroActorStateSlumber(actor),
            HeroActorStateType.Work => new HeroActorStateWork(actor),
            HeroActorStateType.Evolution => new HeroActorStateEvolution(actor),
            HeroActorStateType.Rank1SitLoop => new HeroActorStateRank1SitLoop(actor),
            _ => null,
        };
        // A type without an arm above is logged and comes back as null, which the caller has to
        // handle.
        if (state is null) LoggerQM.Error("No matching State available!");
        return state;
    }

    public static bool IsRunnable(HeroActor actor) => Has(actor, HeroAnimationType.RUN_01);

    public static bool IsWalkable(HeroActor actor) => Has(actor, HeroAnimationType.WALK_01);

    public static bool CanStartTeleportEnd(HeroActor actor) => Has(actor, HeroAnimationType.TELEPORT_01);

    /// <summary>
    /// Needs the start clips of both sides; a body that has only the left one counts as unable to
    /// sleep.
    /// </summary>
    public static bool IsSleepable(HeroActor actor) => Has(actor, HeroAnimationType.SLEEPLSTART_01) && Has(actor, HeroAnimationType.SLEEPRSTART_01);

    public static bool IsDrinkable(HeroActor actor) => Has(actor, HeroAnimationType.DRINKING_01);

    /// <summary>
    /// Looks for one clip only, so a yes says nothing about the loop or end clips of the same
    /// movement.
    /// </summary>
    private static bool Has(HeroActor actor, HeroAnimationType animation) => actor.actionControl.IsExist(animation.ClipName());
}
