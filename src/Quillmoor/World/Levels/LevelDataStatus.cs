/*
 * Packs a level's display and battle states into the bits of one integer. The named setters go
 * through SetFlag, which raises IsDirty when a bit changes; LevelData.Update then redraws the
 * level and lowers IsDirty again.
 */
namespace Quillmoor;

/// <summary>What decides how much of a level is drawn, one bit each.</summary>
public sealed class LevelDataStatus
{
    public const int FlagCleared = 0;
    public const int FlagIsLevelRendered = 2;
    public const int FlagIsCurtainClosed = 4;
    public const int FlagIsOnlyModelVisible = 8;
    public const int FlagIsMainCamVisible = 32;
    public const int FlagIsBossSection = 64;
    public const int FlagIsSectionInBattle = 128;

    /// <summary>What is drawn may not fit the flags any more.</summary>
    public bool IsDirty = true;
    /// <summary>
    /// A direct write raises no IsDirty. LevelInitializer writes here before the first Update,
    /// which draws anyway because IsDirty starts true.
    /// </summary>
    public int RawFlag = FlagCleared;

    public bool IsLevelRendered => HasFlag(FlagIsLevelRendered);

    public bool IsCurtainClosed => HasFlag(FlagIsCurtainClosed);

    /// <summary>Neither the sign nor anything that floats over the guests.</summary>
    public bool IsOnlyModelVisible => HasFlag(FlagIsOnlyModelVisible);

    public bool IsMainCamVisible => HasFlag(FlagIsMainCamVisible);

    public bool IsBossSection => HasFlag(FlagIsBossSection);

    public bool IsSectionInBattle => HasFlag(FlagIsSectionInBattle);

    public void SetIsLevelRendered(bool value) => SetFlag(FlagIsLevelRendered, value);

    public void SetIsCurtainClosed(bool value) => SetFlag(FlagIsCurtainClosed, value);

    public void SetIsOnlyModelVisible(bool value) => SetFlag(FlagIsOnlyModelVisible, value);

    public void SetIsMainCamVisible(bool value) => SetFlag(FlagIsMainCamVisible, value);

    public void SetIsBossSection(bool value) => SetFlag(FlagIsBossSection, value);

    public void SetIsSectionInBattle(bool value) => SetFlag(FlagIsSectionInBattle, value);

    /// <summary>
    /// A mask of several bits counts as set only when all of them are.
    /// </summary>
    public bool HasFlag(int mask) => (RawFlag & mask) == mask;

    public void SetFlag(int mask, bool value)
    {
        // Setting a flag to the value it has costs no redraw.
        if (HasFlag(mask) == value) return;
        // With RawFlag at 36 (32 and 4), clearing 4 leaves 32; setting 64 then gives 96.
        RawFlag = value ? RawFlag | mask : RawFlag & ~mask;
        IsDirty = true;
    }

    /// <summary>
    /// Leaves out the curtain and model-only bits, so different flags can give the same text.
    /// </summary>
    public string ToDebugString()
    {
        return string.Join('/', Part("Bo", IsBossSection), Part("Lr", IsLevelRendered), Part("Mc", IsMainCamVisible), Part("Sb", IsSectionInBattle));
        static string Part(string name, bool isOn) => (isOn ? "[ffff00]" : "[999999]") + name + "[-]";
    }
}
