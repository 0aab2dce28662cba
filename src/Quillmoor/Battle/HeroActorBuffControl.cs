/*
 * Keeps three separate sets of flags for one body and passes each question or switch on to one of
 * them. The overloads share their names, so the enum type of the argument alone picks the set.
 * Nothing here links the sets: switching on a condition brings no limit or immunity with it.
 */
namespace Quillmoor;

/// <summary>The buffs on a body, and the limits, conditions and immunities that they have switched on.</summary>
public sealed class HeroActorBuffControl : SceneComponent
{
    public HeroActor actor;

    /// <summary>
    /// The three sets are private and never replaced, so other classes can read or change them only
    /// through the methods below.
    /// </summary>
    private readonly AccruableFlag<LimitedAction> limits = new();
    private readonly AccruableFlag<UnusualCondition> conditions = new();
    private readonly AccruableFlag<ImmuneType> immunities = new();

    public bool Is(LimitedAction limit) => limits.Is(limit);

    public void On(LimitedAction limit) => limits.On(limit);

    public void Off(LimitedAction limit) => limits.Off(limit);

    public bool Is(UnusualCondition condition) => conditions.Is(condition);

    public bool Or(UnusualCondition condition) => conditions.Or(condition);

    public void On(UnusualCondition condition) => conditions.On(condition);

    public void Off(UnusualCondition condition) => conditions.Off(condition);

    public bool Is(ImmuneType immune) => immunities.Is(immune);

    public void On(ImmuneType immune) => immunities.On(immune);

    public void Off(ImmuneType immune) => immunities.Off(immune);

    [Awaits("Combat")]
    public void Clear(UnusualCondition condition) { }

    [Awaits("Combat")]
    public void AddBuff(BuffSpec buffSpec, HeroActor attacker) { }

    [Awaits("Combat")]
    public void RemoveBuff(BuffInstance instance, bool forceRemove) { }

    [Awaits("Combat")]
    public void ClearAll() { }

    [Awaits("Combat")]
    public void SelfBuff() { }
}
