/*
 * Keeps a set of the stage types in which skills run by themselves; a type that was never switched
 * on answers false.
 */
namespace Quillmoor;

/// <summary>In which kinds of dungeon the heroes use their skills by themselves.</summary>
public sealed class AutoSkillFlagManager
{
    private readonly HashSet<StageType> automatic = [];

    public bool GetUseAutoSkillFlagByType(StageType type) => automatic.Contains(type);

    public void SetAutoSkillFlag(StageType type, bool isOn)
    {
        if (isOn) automatic.Add(type);
        else automatic.Remove(type);
    }

    /// <summary>
    /// Writes both on and off values, so a second call replaces the first. A type that is not
    /// listed here keeps what it had.
    /// </summary>
    public void Init(AccountInfo info)
    {
        SetAutoSkillFlag(StageType.Scenario, info.UseAutoSkillAtScenarioDungeon);
        SetAutoSkillFlag(StageType.Guerrilla, info.UseAutoSkillAtGuerrillaDungeon);
        SetAutoSkillFlag(StageType.Weekly, info.UseAutoSkillAtWeeklyDungeon);
        SetAutoSkillFlag(StageType.Infinite, info.UseAutoSkillAtInfiniteDungeon);
        SetAutoSkillFlag(StageType.Event, info.UseAutoSkillAtEventDungeon);
        SetAutoSkillFlag(StageType.Pvp, info.UseAutoSkillAtPvP);
    }
}
