/*
 * Takes a felled hero through three clips: flying back, lying and getting up. OnAnimationStop
 * leads from the first to the second, OnDownLoop chooses between getting up and dying, and the end
 * of the last leads to the stun state or back to the tactics. Active skills are barred until the
 * hero begins to get up or leaves the state.
 */
namespace Quillmoor;

/// <summary>Flies back, lies on the ground, and then gets up or dies.</summary>
public sealed class HeroActorStateDown(HeroActor actor, bool byActiveSkill)
    : HeroActorState(HeroActorStateType.Down, actor, HeroAnimationType.DOWNSTART_01)
{
    /// <summary>
    /// Checked once a frame: with steps of 0.03 s the hero lies for four frames, 0.12 s.
    /// </summary>
    private const float ShortestLyingSeconds = .1f;

    private float downLoopTime;

    public bool ByActiveSkill { get; } = byActiveSkill;

    public override bool IsFlyingBack => CurrentAnimation == HeroAnimationType.DOWNSTART_01;

    public override bool IsStayingDown => CurrentAnimation == HeroAnimationType.DOWNLOOP_01;

    public override bool IsKnockbackable => IsGettingUp || (IsStayingDown && Actor.Is(UnusualCondition.Stun));

    private bool IsGettingUp => CurrentAnimation == HeroAnimationType.DOWNEND_01;

    /// <summary>
    /// Dead, but not yet through Die, which sets isKilled; this keeps the death from being handled
    /// twice.
    /// </summary>
    private bool IsDying => !Actor.AmIAlive && !Actor.isKilled;

    public override void StartState()
    {
        base.StartState();
        Actor.Status.SetIsActiveSkillUsable(false);
        Actor.Tactics.SuspendTactics();
        if (!CommonCalculator.IsEmptyOrNoneString(Actor.HeroActorSpec.DownStartEffect)) EffectProcedure.CreateDownEffect(Actor);
    }

    public override void UpdateState()
    {
        if (IsStayingDown) OnDownLoop();
        else base.UpdateState();
    }

    /// <summary>No other state saves a dead body from its end.</summary>
    public override void FinalizeState()
    {
        // GetUp has already allowed the skills again if the last clip was reached.
        if (!IsGettingUp) Actor.Status.SetIsActiveSkillUsable(true);
        if (IsDying && !Actor.IsRemoving) Die();
    }

    protected override void OnAnimationStop()
    {
        if (IsFlyingBack)
        {
            StayDown();
            return;
        }

        Actor.moveControl.Stop();
        if (Actor.Is(UnusualCondition.Stun)) Actor.ChangeState(HeroActorStateType.Stun);
        else Actor.Tactics.ResumeTactics();
    }

    private void StayDown()
    {
        CrossFadeAnimation(HeroAnimationType.DOWNLOOP_01);
        if (!Actor.AmIAlive) EffectProcedure.CreateDyingEffect(Actor);
    }

    private void OnDownLoop()
    {
        downLoopTime += GameTime.Step;
        // A living, stunned hero stays down, but the time runs on, so it gets up in the first
        // frame after the stun. A dead one doesn't wait for the stun to end.
        if (downLoopTime < ShortestLyingSeconds || (Actor.AmIAlive && Actor.Is(UnusualCondition.Stun))) return;
        if (IsDying) Die();
        else GetUp();
    }

    private void GetUp()
    {
        CrossFadeAnimation(HeroAnimationType.DOWNEND_01);
        Actor.Status.SetIsActiveSkillUsable(true);
    }

    private void Die()
    {
        // Set before the change of state: leaving this one runs FinalizeState, which would
        // otherwise find the hero still dying and call Die again.
        Actor.isKilled = true;
        Actor.ChangeState(HeroActorStateType.Die);
        HeroProcedure.Kill(Actor.HeroData);
    }
}
