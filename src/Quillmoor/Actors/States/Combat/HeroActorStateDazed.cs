namespace Quillmoor;

/// <summary>Reels, and can't use active skills, until the condition that is the cause ends.</summary>
public abstract class HeroActorStateDazed(HeroActorStateType type, HeroActor actor) : HeroActorState(type, actor, HeroAnimationType.STUN_01)
{
    public override void StartState()
    {
        base.StartState();
        Actor.Status.SetIsActiveSkillUsable(false);
    }

    public override void FinalizeState() => Actor.Status.SetIsActiveSkillUsable(true);
}
