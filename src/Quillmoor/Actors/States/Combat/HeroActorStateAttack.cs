/*
 * Plays the clip of the hero's current skill once, with its casting effects and, in the inn,
 * speech. StartState puts on super armor and, unless an active skill is in use, suspends the
 * tactics; FinalizeState takes both back. UpdateState changes to the stand once the clip has
 * stopped, so a clip that still plays in FinalizeState means that the attack was broken off.
 */
namespace Quillmoor;

public sealed class HeroActorStateAttack(HeroActor actor) : HeroActorStateSkill(HeroActorStateType.Attack, actor)
{
    private string curSkillAnimationName = "";
    private SceneObject? castingEffect, projectileCastingEffect;
    /// <summary>
    /// Remembers that the attack began in the inn, so that its speech is ended even if the hero is
    /// no longer there.
    /// </summary>
    private bool speaks;

    public override void StartState()
    {
        // The current skill must be set before this state starts; null would fail at its first use
        // below.
        SkillSpec skill = Actor.CurrentSkillSpec!;
        speaks = IsInInnLevel;
        if (speaks) StartSpeech(SpeechType.Attack);
        curSkillAnimationName = skill.SkillAnimName;
        if (Actor.Status.IsUsingActiveSkill)
        {
            Actor.actionControl.PlayAnimation(curSkillAnimationName);
        }
        else
        {
            Actor.actionControl.CrossFadeAnimation(curSkillAnimationName);
            Actor.Tactics.SuspendTactics();
        }

        Actor.WearSuperArmor();
        AfterDelay(skill.CastingEffectTime, () => castingEffect = CreateCastingEffect(Actor.CurrentSkillSpec?.CastingEffect));
        AfterDelay(skill.ProjectileCastingEffectTime, CreateProjectileCastingEffect);
        if (skill.EffectHitStartType == EffectHitStartType.OnBeginning) CreateHitEffectsOnFoes();
    }

    public override void UpdateState()
    {
        if (!Actor.actionControl.IsPlaying(curSkillAnimationName)) Actor.moveControl.StartStand();
    }

    public override void FinalizeState()
    {
        if (speaks || IsInInnLevel) EndSpeech(SpeechType.Attack);
        bool isInterrupted = Actor.actionControl.IsPlaying(curSkillAnimationName);
        // Only a broken attack takes its effects along; after a full clip they are left alone
        // here.
        if (isInterrupted)
        {
            HeroActorActionControl.PlayingDungeonUI?.BreakWarning(Actor);
            castingEffect?.Destroy();
            projectileCastingEffect?.Destroy();
        }

        if (!Actor.Status.IsUsingActiveSkill) Actor.Tactics.ResumeTactics();
        Actor.RemoveSuperArmor();
    }

    private void CreateProjectileCastingEffect()
    {
        string? name = Actor.CurrentSkillSpec?.ProjectileCastingEffect;
        if (CommonCalculator.IsEmptyOrNoneString(name)) return;
        projectileCastingEffect = EffectProcedure.CreateSkillCastingEffect(Actor, Actor.projectile.Position, name!);
        // Hung on the projectile so that the effect moves along with it.
        projectileCastingEffect?.SetParent(Actor.projectile, Keep.Scale);
    }

    private void CreateHitEffectsOnFoes()
    {
        if (Actor.ContainingLevel is not { } level) return;
        // FoeType is the hero's own side here: one marked Friend strikes the EnemyActors, any
        // other the FriendActors.
        foreach (HeroActor foe in Actor.HeroData.FoeType == ActorFoeType.Friend ? level.EnemyActors : level.FriendActors)
            if (foe.Status.IsInBattle) EffectProcedure.CreateSkillHitEffectObject(Actor)?.Position = foe.Position;
    }
}
