/*
 * Plays one practice strike as a ticked action: Staring for a single tick, a short wind-up in
 * AttackReady, then Attacking until the actor stands again. The fake-skill flag goes up in Strike
 * and comes down when the action finishes, is abandoned or is interrupted to reach safety. Neither
 * the state nor the wind-up is reset here, so an instance serves for one strike.
 */
namespace Quillmoor;

/// <summary>One strike at the trainee's target, which is only for show.</summary>
public sealed class ActionProcTraining : ActionProcBase
{
    private const float WindUpSeconds = .3f;

    private float attackReadyInS = WindUpSeconds;

    public enum State { Staring, AttackReady, Attacking }

    public State AttackState { get; private set; }

    public override void OnStateStart(TacticsContext context) => context.SelectedSkill = context.OwnerActor.HeroData.FindMainAttackSkill();

    public override void OnAbandon(TacticsContext context) => context.OwnerActor.Status.SetIsUsingFakeSkill(false);

    protected override Return DoTickNormal(TacticsContext context)
    {
        if (context.SelectedSkill is not { } skill) return Return.Failure;

        HeroActor actor = context.OwnerActor;
        switch (AttackState)
        {
            case State.Staring:
                AttackState = State.AttackReady;
                break;
            case State.AttackReady:
                attackReadyInS -= GameTime.Step;
                // With no target the count stays at or below zero and the strike waits, trying
                // again on later ticks.
                if (attackReadyInS <= 0 && Game.PlayerData.TrainingDataManager.GetTrainingTarget(actor.HeroData) is { } target)
                    Strike(actor, target.Actor, skill);
                break;
            // While the actor isn't standing yet, no case matches and the action keeps running.
            case State.Attacking when actor.actorState.IsStanding:
                actor.Status.SetIsUsingFakeSkill(false);
                return Return.Success;
        }

        return Return.Running;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context)
    {
        context.OwnerActor.Status.SetIsUsingFakeSkill(false);
        return StopActorAndClearInterrupt(context);
    }

    private void Strike(HeroActor actor, HeroActor? target, SkillSpec skill)
    {
        actor.Status.SetIsUsingFakeSkill(true);
        actor.TargetChange(target);
        actor.actionControl.UseSkill(skill);
        AttackState = State.Attacking;
    }
}
