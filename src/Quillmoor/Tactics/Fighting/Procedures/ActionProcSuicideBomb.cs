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
        BombGoblinActorControl.BlowUp(actor, skill, blownFrom);
        return Return.Success;
    }
}
