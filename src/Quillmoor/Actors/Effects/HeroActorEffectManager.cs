namespace Quillmoor;

/// <summary>The effects that one body can show: its own, those of its skills and those of its kind.</summary>
public sealed class HeroActorEffectManager(HeroActor heroActor)
{
    private readonly EffectLoader effectLoader = new();

    public HeroActorAdditionalEffect AdditionalEffectManager { get; } = new(heroActor);

    public IEnumerator<Wait> LoadEffects()
    {
        yield return Wait.For(LoadFromEffectNameList());
        yield return Wait.For(LoadSkillEffects());
        yield return Wait.For(LoadActorEffect());
    }

    public IEnumerator<Wait> LoadFromEffectNameList() => Load(HeroActorEffectNames.HeroActorEffects);

    public IEnumerator<Wait> LoadSkillEffects() =>
        Load((heroActor.HeroData?.HeroSkill?.ActiveSkills ?? []).OfType<SkillSpec>().SelectMany(EffectsOf));

    public IEnumerator<Wait> LoadActorEffect()
    {
        HeroActorSpec spec = heroActor.HeroActorSpec;
        string[] special = heroActor.HeroData?.HeroSpec.UniqueName switch
        {
            "Dragon_01" => [HeroActorEffectNames.BreathEffectDragon_01, HeroActorEffectNames.DragonSkillLoop_01],
            "BombGoblin_01" => [HeroActorEffectNames.SuicideBombSpark_01],
            _ => [],
        };
        return Load([spec.DownStartEffect, spec.LevelUpEffect, spec.SleepBaseEffect, spec.AuraEffectName, spec.WeaponAuraEffectName, .. special]);
    }

    /// <summary>Only the auras, for a body that is shown in a window.</summary>
    public IEnumerator<Wait> LoadEffectsForDetailView() =>
        Load([heroActor.HeroActorSpec.AuraEffectName, heroActor.HeroActorSpec.WeaponAuraEffectName]);

    public void UnloadEffects() => effectLoader.UnloadEffects();

    /// <summary>A new instance without a parent; null for an effect that this body has not loaded.</summary>
    public SceneObject? GetEffect(string pathName) => effectLoader.GetEffect(pathName);

    /// <summary>Bodies park no effects, so this is a new one too.</summary>
    public SceneObject? GetCachedEffect(string pathName) => GetEffect(pathName);

    private static IEnumerable<string?> EffectsOf(SkillSpec skill) =>
    [
        skill.CastingEffect, skill.ProjectileCastingEffect, skill.EffectHit, skill.ProjectileEffect, skill.CarpetEffectSpec?.EffectName,
        .. BuffSpecManager.WithFollowers(skill.TargetBuffSpec, skill.CancelBuff).SelectMany(buff => new[] { buff.EffectName, buff.LastEffectName }),
    ];

    private IEnumerator<Wait> Load(IEnumerable<string?> pathNames) => effectLoader.LoadEffects(heroActor, pathNames);
}
