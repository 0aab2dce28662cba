/*
 * Runs one attack through three states. Staring turns the body and takes the ready time from the
 * skill, AttackReady counts it down and calls UseSkill, and Attacking waits for the actor to
 * finish. The skill comes from the context, the target from the actor.
 */
namespace Quillmoor;

/// <summary>Turns to the target, waits for the skill's ready time, and uses the selected skill.</summary>
public sealed class ActionProcAttack : ActionProcBase
{
    public enum State { Staring, AttackReady, Attacking }

    public State AttackState { get; private set; }

    public float AttackReadyInS { get; private set; }

    public override void OnStateStart(TacticsContext context) => AttackState = State.Staring;

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (context.SelectedSkill is not { } skill) return End(context, Return.Failure, "bye bye by no selected skill");
        // Checked before the target, so a blow already begun runs to its end and succeeds even if
        // the target dies meanwhile.
        if (AttackState == State.Attacking)
            return actor.actorState.IsAttacking ? Return.Running : End(context, Return.Success, "bye bye by attack finished");
        if (!actor.ActionTargetActor.IsLiving()) return End(context, Return.Failure, "bye bye by target disappeared");

        if (AttackState == State.Staring)
        {
            AttackReadyInS = skill.AttackReadyInS;
            if (!actor.actorState.IsTurnning) actor.moveControl.SetRotateTargetAngleForStaring(skill);
            // Asked again because the call above may have begun a turn, which has to end before
            // the countdown starts.
            if (!actor.actorState.IsTurnning) AttackState = State.AttackReady;
            return Return.Running;
        }

        // A ban on the base attack ends this as a success, and only for the main attack; other
        // skills go on.
        if (actor.Is(LimitedAction.BaseAttack) && skill == actor.HeroData.FindMainAttackSkill())
            return End(context, Return.Success, "bye bye by limited base attack action");
        // With 0.25 s to wait and steps of 0.1 s, the third tick uses the skill.
        AttackReadyInS -= GameTime.Step;
        if (AttackReadyInS > 0) return Return.Running;
        actor.actionControl.UseSkill(skill);
        AttackState = State.Attacking;
        return Return.Running;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => StopActorAndClearInterrupt(context);

    protected override string StatusLine(TacticsContext context) =>
        $"Attack:{context.SelectedSkill?.SkillName}:{AttackState}" + (AttackReadyInS > 0 ? $" {AttackReadyInS:0.0}s" : "");

    private static Return End(TacticsContext context, Return result, string reason)
    {
        context.DevActionProcState = reason;
        return result;
    }
}
