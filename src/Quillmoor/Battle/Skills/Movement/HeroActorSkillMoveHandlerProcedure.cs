/*
 * Starts the movement task that belongs to a skill's handler; for handlers other than whirlwind
 * and leap it does nothing.
 */
namespace Quillmoor;

public static class HeroActorSkillMoveHandlerProcedure
{
    /// <summary>Whirlwinds and leaps carry the body.</summary>
    public static void TryStartMoveHandler(HeroActor actor, SkillSpec skill)
    {
        if (skill.SkillHandler == SkillHandler.WhirlWind) new HeroActorSkillMoveWhirlWindHandler(actor).StartMove();
        else if (skill.SkillHandler == SkillHandler.LeapAttack) new HeroActorSkillMoveLeapAttackHandler(actor, skill).StartMove();
    }
}
