namespace Quillmoor;

/// <summary>Carries out the body's current skill when its clip comes to the hit.</summary>
public sealed partial class HeroActorSkillHandler : SceneComponent
{
    private HeroActor actor = null!;
    private Action? onSkillHandlerCalled;

    public HitEffectHandler HitEffectHandler { get; private set; } = null!;

    public SkillLogicalHit SkillLogicalHit { get; } = new();

    public SkillHeal SkillHeal { get; } = new();

    public SkillProjectile SkillProjectile { get; } = new();

    public SkillHandlerBuffControl BuffControl { get; private set; } = null!;

    /// <summary>Lent to the searches for a target, which would otherwise make a list several times a second.</summary>
    internal List<HeroActor> Candidates { get; } = [];

    public void Init(HeroActor owner)
    {
        actor = owner;
        HitEffectHandler = new(owner);
        BuffControl = new(owner);
    }

    /// <summary>The moment in which the current skill lands.</summary>
    public void HeroActor_SkillHandler()
    {
        if (actor.CurrentSkillSpec is null) return;
        if (actor.Status.IsUsingActiveSkill) ActiveSkillController.SkillBarOf(actor)?.OnHeroSkillFire(actor.HeroData);
        UseSkill();
        CreateCarpet();
    }

    public void UseSkill()
    {
        onSkillHandlerCalled?.Invoke();
        if (actor.CurrentSkillSpec is not { } skill) return;
        switch (skill.SkillHandler)
        {
            case SkillHandler.NONE:
                break;
            case SkillHandler.Heal:
                SkillHeal.Heal(actor, showMiss: true);
                break;
            case SkillHandler.LogicalHitOnTarget or SkillHandler.WhirlWind or SkillHandler.LeapAttack:
                SkillLogicalHit.LogicalHitOnTarget(actor, actor.ActionTargetActor, skill, showMiss: true, useCarpet: false);
                break;
            case SkillHandler.StraightProjectile:
                SkillProjectile.ProcessStraightProjectile(actor);
                break;
            case SkillHandler.StraightPiercingProjectile:
                SkillProjectile.ProcessStraightPiercingProjectile(actor);
                break;
            default:
                LoggerQM.Error("[SkillHandler] not implemented : " + skill.SkillHandler);
                break;
        }
    }

    public void CreateCarpet()
    {
        if (actor.CurrentSkillSpec is { CarpetEffectSpec: not null } skill) new CarpetEffect(actor, skill).Start();
    }

    /// <summary>Called at every hit of this body, of whatever skill, until it is cleared.</summary>
    public void Set_OnSkillHandlerCalled(Action action) => onSkillHandlerCalled = action;

    public void Clear_OnSkillHandlerCalled() => onSkillHandlerCalled = null;
}
