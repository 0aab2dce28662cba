/*
 * Hangs aura effects on the named points of the figure and keeps them in one list, so that Hide
 * and Show can switch them together.
 */
namespace Quillmoor;

/// <summary>The auras of a body and of its weapon.</summary>
public sealed class HeroActorAdditionalEffect(HeroActor actor)
{
    private readonly List<SceneObject> effects = [];

    public void AddAuraEffect()
    {
        AddAtPoints("aura_", actor.HeroActorSpec.AuraEffectName);
        AddAtPoints("weaponaura_", actor.HeroActorSpec.WeaponAuraEffectName);
    }

    public void Hide() => effects.ForEach(static effect => effect.Active = false);

    public void Show() => effects.ForEach(static effect => effect.Active = true);

    private void AddAtPoints(string prefix, string effectName)
    {
        if (CommonCalculator.IsEmptyOrNoneString(effectName)) return;
        // Matches by the start of the name, ignoring case: "Aura_L" takes a body aura, while
        // "weaponaura_L" does not.
        foreach (SceneObject point in actor.Owner.FindObjects(name => name.StartsWith(prefix, StringComparison.OrdinalIgnoreCase)))
        {
            if (actor.EffectManager.GetEffect(effectName) is not { } effect) continue;
            CommonProcedure.SetParent(point, effect);
            effects.Add(effect);
        }
    }
}
