/*
 * Packs a body's yes-or-no states into the bits of one unsigned integer, RawFlag. The named
 * properties read it through HasFlag, and the named setters write it through SetFlag, which marks
 * the status dirty only when a bit really changes. SetRawFlag replaces the whole value at once and
 * leaves IsDirty as it was.
 */
namespace Quillmoor;

public sealed partial class ActorStatus
{
    public const uint FlagCleared = 0;
    /// <summary>
    /// Each flag has a bit of its own, so a new one needs a bit that no other constant uses.
    /// </summary>
    public const uint FlagIsPickable = 0x1;
    public const uint FlagMustGoDungeon = 0x2;
    public const uint FlagIsPvP = 0x4;
    public const uint FlagIsSuperArmor = 0x8;
    public const uint FlagIsSleeping = 0x10;
    public const uint FlagIsFusionReady = 0x40;
    public const uint FlagIsPaused = 0x100;
    public const uint FlagIsDoingFusion = 0x200;
    public const uint FlagIsHidden = 0x400;
    public const uint FlagIsEvolutionMoveDone = 0x800;
    public const uint FlagIsFusionMoveBegun = 0x1000;
    public const uint FlagIsFusionMoveDone = 0x2000;
    public const uint FlagIsUsingActiveSkill = 0x4000;
    public const uint FlagIsReinforceMoveDone = 0x8000;
    /// <summary>
    /// From here on the flags lie within FlagMaskStatusIndicator, so setting one also makes
    /// NeedToUpdateIndicator true.
    /// </summary>
    public const uint FlagIsInBattle = 0x80000;
    public const uint FlagIsKnockBackFlyDisabled = 0x400000;
    public const uint FlagIsUsingFakeSkill = 0x800000;
    public const uint FlagMaskStatusIndicator = 0xFFFF0000;

    public uint RawFlag { get; private set; }

    /// <summary>
    /// A copy without the dungeon bit, which RawFlag itself keeps: 0x3 gives 0x1.
    /// </summary>
    public uint SavingRawFlag => RawFlag & ~FlagMustGoDungeon;

    /// <summary>
    /// True for as long as one of the upper 16 bits is set, not just after a change: 0x80001 gives
    /// true, 0x4001 gives false.
    /// </summary>
    public bool NeedToUpdateIndicator => (RawFlag & FlagMaskStatusIndicator) != FlagCleared;

    public bool IsPickable => HasFlag(FlagIsPickable);

    public bool MustGoDungeonGate => HasFlag(FlagMustGoDungeon);

    public bool IsPvP => HasFlag(FlagIsPvP);

    public bool IsSuperArmor => HasFlag(FlagIsSuperArmor);

    public bool IsSleeping => HasFlag(FlagIsSleeping);

    public bool IsFusionReady => HasFlag(FlagIsFusionReady);

    public bool IsPaused => HasFlag(FlagIsPaused);

    public bool IsDoingFusion => HasFlag(FlagIsDoingFusion);

    public bool IsHidden => HasFlag(FlagIsHidden);

    public bool IsEvolutionMoveDone => HasFlag(FlagIsEvolutionMoveDone);

    public bool IsFusionMoveBegun => HasFlag(FlagIsFusionMoveBegun);

    public bool IsFusionMoveDone => HasFlag(FlagIsFusionMoveDone);

    public bool IsUsingActiveSkill => HasFlag(FlagIsUsingActiveSkill);

    public bool IsReinforceMoveDone => HasFlag(FlagIsReinforceMoveDone);

    public bool IsInBattle => HasFlag(FlagIsInBattle);

    public bool IsKnockBackFlyDisabled => HasFlag(FlagIsKnockBackFlyDisabled);

    public bool IsUsingFakeSkill => HasFlag(FlagIsUsingFakeSkill);

    public void SetIsPickable(bool value) => SetFlag(FlagIsPickable, value);

    public void SetMustGoDungeon(bool value) => SetFlag(FlagMustGoDungeon, value);

    public void SetIsPvP(bool value) => SetFlag(FlagIsPvP, value);

    public void SetIsSuperArmor(bool value) => SetFlag(FlagIsSuperArmor, value);

    public void SetIsSleeping(bool value) => SetFlag(FlagIsSleeping, value);

    public void SetIsFusionReady(bool value) => SetFlag(FlagIsFusionReady, value);

    public void SetIsPaused(bool value) => SetFlag(FlagIsPaused, value);

    public void SetIsDoingFusion(bool value) => SetFlag(FlagIsDoingFusion, value);

    public void SetIsHidden(bool value) => SetFlag(FlagIsHidden, value);

    public void SetIsEvolutionMoveDone(bool value) => SetFlag(FlagIsEvolutionMoveDone, value);

    public void SetIsFusionMoveBegun(bool value) => SetFlag(FlagIsFusionMoveBegun, value);

    public void SetIsFusionMoveDone(bool value) => SetFlag(FlagIsFusionMoveDone, value);

    public void SetIsUsingActiveSkill(bool value) => SetFlag(FlagIsUsingActiveSkill, value);

    public void SetIsReinforceMoveDone(bool value) => SetFlag(FlagIsReinforceMoveDone, value);

    public void SetIsInBattle(bool value) => SetFlag(FlagIsInBattle, value);

    public void SetIsKnockBackFlyDisabled(bool value) => SetFlag(FlagIsKnockBackFlyDisabled, value);

    public void SetIsUsingFakeSkill(bool value) => SetFlag(FlagIsUsingFakeSkill, value);

    /// <summary>
    /// Needs all bits of the argument, so a mask of several cannot ask whether one of them is set,
    /// and FlagCleared gives true whatever RawFlag holds.
    /// </summary>
    public bool HasFlag(uint flag) => (RawFlag & flag) == flag;

    public void SetFlag(uint flag, bool value)
    {
        // Repeating the value that a flag already has must not raise IsDirty, so a setter may be
        // called in every frame.
        if (HasFlag(flag) == value) return;
        // Leaves the other bits alone: clearing 0x4 in 0x5 gives 0x1.
        RawFlag = value ? RawFlag | flag : RawFlag & ~flag;
        // Raised for either direction and not lowered here, so a flag set and then cleared still
        // leaves the status dirty.
        IsDirty = true;
    }

    /// <summary>Does not count as a change.</summary>
    public void SetRawFlag(uint value) => RawFlag = value;
}
