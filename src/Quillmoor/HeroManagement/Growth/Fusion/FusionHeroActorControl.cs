namespace Quillmoor;

/// <summary>One of the two heroes of a fusion.</summary>
public sealed class FusionHeroActorControl(HeroData oriHero, bool mayBeCopied) : GrowthHeroActorControl(oriHero, mayBeCopied)
{
    public bool HasBegunMotion => Body.Status.IsFusionMoveBegun;

    /// <summary>The tactics show the hero, bring it to its spot and begin its motion.</summary>
    public void RunToFusionPosition(LevelData room, string tactics, FusionHeroActorControl partner)
    {
        Hero.genuineFunsionTarget = partner.Hero;
        room.AddEnteringHeroFromPos(
            Hero, ActorFoeType.Friend, tactics, ClientConstants.CameraInvisiblePosition, Body.Owner.Angles, isEventHero: true);
    }

    public void StopFloating() => Body.Status.SetIsFusionMoveDone(true);

    protected override void OnLoaded() => Body.Status.SetIsDoingFusion(true);

    protected override void OnReleased()
    {
        Hero.genuineFunsionTarget = null;
        Hero.Actor?.Status.SetIsDoingFusion(false);
    }
}
