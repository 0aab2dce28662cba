/*
 * Passes buffs, limits, conditions and immunities on to buffControl, and keeps here what
 * conditions look like. The Wear methods paint the shared tint, outline and rim light of the body,
 * so one condition can cover another. The Remove methods therefore take off the paint and put back
 * that of the conditions still held. A condition must be off in buffControl before its look is
 * removed, or it is painted again.
 */
namespace Quillmoor;

// Buffs and unusual conditions, and how they look.
public sealed partial class HeroActor
{
    private const float ConditionOutline = .05f, FuryRimPower = 1.6f;

    private static readonly Color StoneTint = new(.2745f, .2745f, .2745f), StoneOutline = new(.4f, .4f, .4f);
    private static readonly Color BurnColor = new(1, .6f, 0), PoisonColor = new(.6549f, 1, 0), IceColor = new(0, .8745f, 1);
    private static readonly Color FuryColor = new(1, .76f, 0);

    /// <summary>
    /// Owns the objects: replacing or removing an entry destroys its effect. The key is the whole
    /// flag value, so a combination is a different entry from its parts.
    /// </summary>
    private readonly Dictionary<UnusualCondition, SceneObject?> effects = [];

    public bool Is(LimitedAction limit) => buffControl.Is(limit);

    public void On(LimitedAction limit) => buffControl.On(limit);

    public void Off(LimitedAction limit) => buffControl.Off(limit);

    /// <summary>All of these bits.</summary>
    public bool Is(UnusualCondition condition) => buffControl.Is(condition);

    /// <summary>Any of these bits.</summary>
    public bool Or(UnusualCondition condition) => buffControl.Or(condition);

    /// <summary>Its tactics rest until the condition ends, which resumes them.</summary>
    public bool IsHeld => Or(UnusualCondition.Stun | UnusualCondition.Petrify);

    public void On(UnusualCondition condition) => buffControl.On(condition);

    public void Off(UnusualCondition condition) => buffControl.Off(condition);

    /// <summary>Lifts these conditions; the debuffs that have caused them go on.</summary>
    public void Clear(UnusualCondition condition) => buffControl.Clear(condition);

    public bool Is(ImmuneType immune) => buffControl.Is(immune);

    public void On(ImmuneType immune) => buffControl.On(immune);

    public void Off(ImmuneType immune) => buffControl.Off(immune);

    public void AddBuff(BuffSpec buffSpec, HeroActor attacker) => buffControl.AddBuff(buffSpec, attacker);

    public void RemoveBuff(BuffInstance buffInstance, bool forceRemove) => buffControl.RemoveBuff(buffInstance, forceRemove);

    /// <summary>In place of the one that the condition had.</summary>
    public void AddEffect(UnusualCondition condition, SceneObject? effect)
    {
        RemoveEffect(condition);
        effects[condition] = effect;
    }

    public void RemoveEffect(UnusualCondition condition)
    {
        if (effects.Remove(condition, out SceneObject? effect)) effect?.Destroy();
    }

    public void WearPetrify() => WearColors(StoneTint, StoneOutline);

    public void WearBurn() => WearColors(BurnColor, BurnColor);

    public void WearPoison() => WearColors(PoisonColor, PoisonColor);

    public void WearFreezing() => WearColors(IceColor, IceColor);

    /// <summary>
    /// Rim light alone, so fury shows together with the tint and outline of another condition.
    /// </summary>
    public void WearFury() => MaterialControl.RimControl.ShowRimLight(FuryColor, FuryRimPower);

    /// <summary>
    /// Like the four below, it does not single out its condition; the flags in buffControl decide
    /// what stays.
    /// </summary>
    public void RemovePetrify() => RemoveUnusualCondition();

    public void RemoveBurn() => RemoveUnusualCondition();

    public void RemovePoison() => RemoveUnusualCondition();

    public void RemoveFreezing() => RemoveUnusualCondition();

    public void RemoveFury() => RemoveUnusualCondition();

    /// <summary>Takes off the looks of all conditions that the body no longer has.</summary>
    public void RemoveUnusualCondition()
    {
        // Comes before the repaint in RemoveSkillColor, or it would hide the tint of a condition
        // that is still held.
        MaterialControl.MainColorControl.HideMainColor();
        RemoveSkillColor();
    }

    public void RemoveSkillColor()
    {
        MaterialControl.RimControl.HideRimLight();
        MaterialControl.OutlineControl.HideOutline();
        // Conditions use the same rim and outline as have just been hidden, so theirs must be
        // painted again.
        WearHeldConditions();
    }

    private void WearHeldConditions()
    {
        // The order is the precedence: each of the first four overwrites the tint and outline
        // before it. With Burn and Freezing held, the body ends in the ice color, and the burn
        // color returns once Freezing is off and its look removed.
        if (Is(UnusualCondition.Petrify)) WearPetrify();
        if (Is(UnusualCondition.Burn)) WearBurn();
        if (Is(UnusualCondition.Poison)) WearPoison();
        if (Is(UnusualCondition.Freezing)) WearFreezing();
        if (Is(UnusualCondition.Fury)) WearFury();
    }

    private void WearColors(Color tint, Color outline)
    {
        MaterialControl.MainColorControl.ShowMainColor(tint);
        MaterialControl.OutlineControl.ShowOutLine(outline, ConditionOutline);
    }
}
