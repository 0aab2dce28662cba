/*
 * Takes effects from the body's own EffectManager and puts them in the world, on the floor or
 * under the body through the shared helpers. An effect that the body has not loaded comes back as
 * null, and the helpers pass that along. Methods that return an object leave its later movement or
 * end to the caller.
 */
namespace Quillmoor;

// Effects that a body has loaded.
public static partial class EffectProcedure
{
    private const string SkillEffectLayer = "OrderSkillEffects";

    /// <summary>
    /// Without a containing level the tint is left as it was made, but the effect is still placed.
    /// </summary>
    public static void CreateDyingEffect(HeroActor actor) =>
        FromFloor(actor.ContainingLevel?.LvRendering, actor.EffectManager.GetEffect(HeroActorEffectNames.Die), actor.Position);

    public static void CreateDownEffect(HeroActor actor) =>
        FromFloor(actor.ContainingLevel?.LvRendering, actor.EffectManager.GetEffect(actor.HeroActorSpec.DownStartEffect), actor.Position);

    /// <summary>In place of the one that the body had.</summary>
    public static void CreateSleepEffect(HeroActor actor, string effectName)
    {
        // The old effect goes first, because the next line overwrites the reference to it. If the
        // new one is not loaded, SleepEffect becomes null.
        actor.DestroySleepEffect();
        actor.SleepEffect = InWorld(actor.EffectManager.GetEffect(effectName), actor.actionControl.boxConnector.IndicatorPos.Position);
    }

    public static void CreateEngBurstEffect(HeroActor actor) => UiProcedure.ChangeLayersRecursively(
        InWorld(actor.EffectManager.GetEffect(HeroActorEffectNames.EnergyBurst), actor.Position, Keep.Scale), SkillEffectLayer);

    /// <summary>Goes and turns with the body.</summary>
    public static SceneObject? CreateSkillCastingEffect(HeroActor actor, Vector3 position, string? effectName)
    {
        // Blank and "None" names mean that the skill has no casting effect, so they return before
        // the lookup and its warning.
        if (effectName is null or "" or "None" || !actor.Exists()) return null;
        SceneObject? effect = Under(actor.Owner, actor.EffectManager.GetEffect(effectName));
        if (effect is null) LoggerQM.Warning("Can't Find Effect! EffectName: " + effectName);
        else effect.Position = position;
        return effect;
    }

    /// <summary>Of the body's current skill; the caller moves it.</summary>
    public static SceneObject? CreateProjectileEffectObject(HeroActor actor)
    {
        // No current skill is a quiet null; a failed lookup is logged with the names of the body
        // and the effect.
        if (actor.CurrentSkillSpec is not { } skill) return null;
        SceneObject? effect = InWorld(actor.EffectManager.GetEffect(skill.ProjectileEffect ?? ""), position: null);
        if (effect is null) DebugPellix.LogError($"No such projectile effect : {actor.Owner.Name} - {skill.ProjectileEffect}");
        return effect;
    }

    /// <summary>Of that skill, or else of the body's current one; the caller places it.</summary>
    public static SceneObject? CreateSkillHitEffectObject(HeroActor actor, SkillSpec? skill = null)
    {
        // A skill passed in wins over the current one. The pattern also matches a null EffectHit,
        // so the second test has to catch that.
        if ((skill ?? actor.CurrentSkillSpec) is not { EffectHit: var name } || CommonCalculator.IsEmptyOrNoneString(name)) return null;
        SceneObject? effect = InWorld(actor.EffectManager.GetCachedEffect(name), position: null);
        // HitLine is set before the component is added, because the rotator reads it in Created.
        // Bodies get a new instance each time, so a streak never collects a second rotator.
        if (effect?.FindObject("HitLine") is { } streak) effect.Add(new HitMeleeEffectRandomRotator { HitLine = streak });
        return effect;
    }

    public static SceneObject? CreateCarpetEffect(HeroActor actor, Vector3 position, CarpetEffectSpec spec) =>
        InWorld(actor.EffectManager.GetEffect(spec.EffectName), position);

    /// <summary>
    /// The breath and spark effects come back without parent or place; the caller has to give them
    /// both.
    /// </summary>
    public static SceneObject? CreateBreathMainEffect(HeroActor actor) => actor.EffectManager.GetEffect(HeroActorEffectNames.BreathEffectDragon_01);

    public static SceneObject? CreateBreathLoopEffect(HeroActor actor) => actor.EffectManager.GetEffect(HeroActorEffectNames.DragonSkillLoop_01);

    public static SceneObject? CreateSuicideBombSparkEffect(HeroActor actor) =>
        actor.EffectManager.GetEffect(HeroActorEffectNames.SuicideBombSpark_01);

    /// <summary>Places an effect, and lifts one that tells its size out of the floor of the body's level.</summary>
    public static void AdjustEffectHeight(HeroActor actor, SceneObject effect, Vector3 position)
    {
        // The centre is kept at least half of MaxSizeRadius above the floor. With the floor at 2
        // and a MaxSizeRadius of 3 the least height is 3.5: a Y of 2 becomes 3.5, while 4 stays.
        // Without a ParticleManager or a level the position is used unchanged.
        if (effect.Get<ParticleManager>() is { } particles && actor.ContainingLevel?.LvRendering is { } scenery)
            position.Y = MathF.Max(position.Y, scenery.Owner.Position.Y + particles.MaxSizeRadius / 2);
        effect.Position = position;
    }
}
