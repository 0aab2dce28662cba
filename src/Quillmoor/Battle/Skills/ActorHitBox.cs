namespace Quillmoor;

/// <summary>Where a body can be hit.</summary>
public sealed class ActorHitBox : SceneComponent
{
    public HeroActorActionControl actionControl;

    /// <summary>A body that stands flinches.</summary>
    public void Hit(bool byActiveSkill) => actionControl.StartHit(byActiveSkill);

    /// <summary>Knocks the body down, away from the attacker.</summary>
    public void PowerfulHit(Vector3 enemyPosition, bool byActiveSkill, bool byKilled) =>
        actionControl.StartPowerfullyHit(enemyPosition, byActiveSkill, byKilled);
}
