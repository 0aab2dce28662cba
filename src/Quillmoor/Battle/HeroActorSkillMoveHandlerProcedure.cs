namespace Quillmoor;

[Awaits("Combat")]
public static class HeroActorSkillMoveHandlerProcedure
{
    /// <summary>Whirlwinds and leaps carry the body.</summary>
    public static void TryStartMoveHandler(HeroActor actor, SkillSpec skill) { }
}
