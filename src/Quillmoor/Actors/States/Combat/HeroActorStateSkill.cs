namespace Quillmoor;

/// <summary>Shows the body's current skill, in super armour. What the skill does happens at the events of its clips.</summary>
public abstract class HeroActorStateSkill(HeroActorStateType type, HeroActor actor) : HeroActorState(type, actor)
{
    public override bool IsAttacking => true;

    /// <summary>The wait outlasts the state, but not the body.</summary>
    protected void AfterDelay(float seconds, Action action)
    {
        if (seconds > 0) Actor.RunPausing(Delayed(seconds, action));
        else action();
    }

    protected SceneObject? CreateCastingEffect(string? effectName)
    {
        if (CommonCalculator.IsEmptyOrNoneString(effectName)) return null;
        Vector3 position = Actor.Position + Actor.Forward * (Actor.CurrentSkillSpec?.CastingEffectDistance ?? 0);
        return EffectProcedure.CreateSkillCastingEffect(Actor, position, effectName!);
    }

    private static IEnumerator<Wait> Delayed(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }
}
