namespace Quillmoor;

/// <summary>In which kinds of dungeon the heroes use their skills by themselves.</summary>
public sealed class AutoSkillFlagManager
{
    private readonly HashSet<StageType> automatic = [];

    public bool UseAutoSkillAtPvP => GetUseAutoSkillFlagByType(StageType.Pvp);

    public bool UseAutoSkillAtInfiniteDungeon => GetUseAutoSkillFlagByType(StageType.Infinite);

    public bool GetUseAutoSkillFlagByType(StageType type) => automatic.Contains(type);

    /// <summary>Kinds for which the account keeps no choice always begin with manual skills.</summary>
    public void SetAutoSkillFlag(StageType type, bool isOn)
    {
        if (isOn && AutoSkillRules.IsKept(type)) automatic.Add(type);
        else automatic.Remove(type);
    }

    public void Init(AccountInfo info)
    {
        foreach (StageType type in Enum.GetValues<StageType>()) SetAutoSkillFlag(type, AutoSkillRules.IsOn(info, type));
    }
}
