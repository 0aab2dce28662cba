namespace Quillmoor;

/// <summary>Plays nothing, so the body goes on lying as it has fallen.</summary>
public sealed class HeroActorStateDie(HeroActor actor) : HeroActorState(HeroActorStateType.Die, actor)
{
    public override void StartState() { }

    public override void UpdateState() { }
}
