/*
 * Keeps three sets of flags, for barred actions, conditions and immunities, where the argument's
 * type picks the set, and lifts conditions by way of the debuffs in DebuffList instead of
 * switching the flags off directly.
 */
namespace Quillmoor;

// What the buffs have switched on.
public sealed partial class HeroActorBuffControl
{
    public AccruableFlag<LimitedAction> ActionFlag { get; } = new();

    public AccruableFlag<UnusualCondition> UnusualConditionFlag { get; } = new();

    public AccruableFlag<ImmuneType> ImmuneFlag { get; } = new();

    public bool Is(LimitedAction limit) => ActionFlag.Is(limit);

    public void On(LimitedAction limit) => ActionFlag.On(limit);

    public void Off(LimitedAction limit) => ActionFlag.Off(limit);

    public bool Is(UnusualCondition condition) => UnusualConditionFlag.Is(condition);

    public bool Or(UnusualCondition condition) => UnusualConditionFlag.Or(condition);

    public void On(UnusualCondition condition) => UnusualConditionFlag.On(condition);

    public void Off(UnusualCondition condition) => UnusualConditionFlag.Off(condition);

    public bool Is(ImmuneType immune) => ImmuneFlag.Is(immune);

    public void On(ImmuneType immune) => ImmuneFlag.On(immune);

    public void Off(ImmuneType immune) => ImmuneFlag.Off(immune);

    /// <summary>Lifts these conditions; the debuffs that have caused them go on.</summary>
    public void Clear(UnusualCondition mask)
    {
        // A debuff qualifies when its condition has no bit outside the mask: with Stun and Silence
        // in the mask, Stun passes and Burn doesn't. None has no bits, so it passes with any mask.
        foreach (BuffInstance debuff in DebuffList)
            if ((debuff.buffSpec.ConditionType & ~mask) == 0) debuff.LeaveCondition();
    }
}
