namespace Quillmoor;

/// <summary>The body's active skill goes off at once, and takes the body with it.</summary>
public sealed class ActionProcSuicideBomb : ActionProcBase
{
    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        HeroData hero = actor.HeroData;
        if ((hero.FindUsableSkill(SkillType.Active) ?? context.SelectedSkill) is not { } skill) return Return.Failure;
        Vector3 blownFrom = actor.ActionTargetActor?.Position ?? actor.Position + actor.Forward;

        actor.CurrentSkillSpec = skill;
        actor.skillHandler.HeroActor_SkillHandler();
        EffectProcedure.CreateSkillCastingEffect(actor, actor.Position, skill.CastingEffect)?.SetParent(Game.EffectBase, Keep.World);
        actor.FirstHitBox?.PowerfulHit(blownFrom, byActiveSkill: false, byKilled: true);
        actor.CheckAsDead();
        DamageTextManager.Manager.CreateDamageText(hero, (int)hero.Parameters.MaxHP(heroOnly: false), DamageTextManager.TextType.Normal);
        actor.soundControl.ActorSound_Skill_Main(sound: null);
        context.StopTactics();
        while (actor.GetTargetedActors() > 0) actor.SubTargetedActor();
        return Return.Success;
    }
}
