namespace Quillmoor;

/// <summary>One short cheer in the inn; in a dungeon it goes on until another state is set.</summary>
public sealed class HeroActorStateBattleCry(HeroActor actor)
    : HeroActorState(HeroActorStateType.BattleCry, actor, HeroAnimationType.BATTLECRYSTART_01)
{
    public override bool IsBattleCrying => true;

    protected override void OnAnimationStop()
    {
        bool isInBattle = Actor.ContainingLevel is { IsInnLevel: false };
        if (CurrentAnimation == HeroAnimationType.BATTLECRYSTART_01 && isInBattle) PlayAnimation(HeroAnimationType.BATTLECRYLOOP_01);
        else if (CurrentAnimation != HeroAnimationType.BATTLECRYEND_01) PlayAnimation(HeroAnimationType.BATTLECRYEND_01);
        else if (isInBattle) PlayAnimation(HeroAnimationType.BATTLECRYSTART_01);
        else Actor.moveControl.Stop();
    }
}
