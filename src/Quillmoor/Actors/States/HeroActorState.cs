namespace Quillmoor;

/// <summary>
/// What a body is doing: which clip it plays, and what follows when that ends. Every change makes a new one. A clip that the body lacks
/// ends at once.
/// </summary>
/// <param name="firstAnimation">None for a state that chooses its clip when it starts.</param>
public abstract class HeroActorState(HeroActorStateType type, HeroActor actor, HeroAnimationType firstAnimation = HeroAnimationType.None)
{
    private int speechEventIndex = SpeechGenerator.NoEvent;

    public HeroActorStateType type { get; } = type;

    /// <summary>The clip of the phase that the state is in.</summary>
    public HeroAnimationType CurrentAnimation { get; private set; } = firstAnimation;

    public virtual bool IsKnockbackable => true;

    public virtual bool IsBattleCrying => false;

    public virtual bool IsSleeping => false;

    public virtual bool IsDrinking => false;

    public virtual bool IsStanding => false;

    public virtual bool IsAttackable => false;

    public virtual bool IsInnStanding => false;

    public virtual bool IsBattleStanding => false;

    public virtual bool IsStartSitting => false;

    public virtual bool IsSat => false;

    public virtual bool IsSitting => false;

    public virtual bool IsStandingUpFromChair => false;

    public virtual bool IsIdle => false;

    public virtual bool IsWalking => false;

    public virtual bool IsRunning => false;

    public virtual bool IsTurnning => false;

    public virtual bool IsFusioning => false;

    public virtual bool IsFusioningL => false;

    public virtual bool IsFusioningR => false;

    public virtual bool IsFlyingBack => false;

    public virtual bool IsStayingDown => false;

    public virtual bool IsAttacking => false;

    public virtual bool IsTeleporting => false;

    public virtual bool IsFusionMain => false;

    public virtual bool IsStunned => false;

    protected HeroActor Actor { get; } = actor;

    protected bool IsInInnLevel => Actor.ContainingLevel is { IsInnLevel: true };

    public virtual void StartState() => PlayAnimation(CurrentAnimation);

    public virtual void UpdateState()
    {
        if (!Actor.actionControl.IsPlaying(CurrentAnimation.ClipName())) OnAnimationStop();
    }

    /// <summary>Begins to leave a seat or a bed; the state stays until that is done.</summary>
    public virtual void ExitState() { }

    public virtual void FinalizeState() { }

    public string DevGetStateString() => type.ToString();

    /// <summary>A clip that loops has only made way for that of a tap or a scene, and comes back when nothing plays any more.</summary>
    protected virtual void OnAnimationStop()
    {
        ActorActionControl clips = Actor.actionControl;
        if (!clips.IsPlayingAny && clips.Animation?.ClipOf(CurrentAnimation.ClipName()) is { Loops: true }) CrossFadeAnimation(CurrentAnimation);
    }

    protected void PlayAnimation(HeroAnimationType animation)
    {
        CurrentAnimation = animation;
        Actor.actionControl.PlayAnimation(animation.ClipName());
    }

    protected void CrossFadeAnimation(HeroAnimationType animation)
    {
        CurrentAnimation = animation;
        Actor.actionControl.CrossFadeAnimation(animation.ClipName());
    }

    protected void StartSpeech(SpeechType speech)
    {
        if (!Actor.IsRemoving) speechEventIndex = Game.SpeechGenerator.CheckSpeechOnStartingEvent(Actor, speech);
    }

    /// <summary>A body that is being removed has no last words.</summary>
    protected void EndSpeech(SpeechType speech)
    {
        SpeechGenerator generator = Game.SpeechGenerator;
        if (Actor.IsRemoving) generator.StopTalkingByCycle(speechEventIndex);
        else generator.CheckSpeechOnTerminatingEvent(Actor, speech, speechEventIndex);
    }
}
