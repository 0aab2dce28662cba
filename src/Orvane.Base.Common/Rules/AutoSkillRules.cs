namespace Orvane.Base.Common.Rules;

/// <summary>Where an account keeps its choice of automatic skills for each kind of stage.</summary>
public static class AutoSkillRules
{
    private static readonly Dictionary<StageType, Flag> Flags = new()
    {
        [StageType.Scenario] = account => ref account.UseAutoSkillAtScenarioDungeon,
        [StageType.Weekly] = account => ref account.UseAutoSkillAtWeeklyDungeon,
        [StageType.Guerrilla] = account => ref account.UseAutoSkillAtGuerrillaDungeon,
        [StageType.Pvp] = account => ref account.UseAutoSkillAtPvP,
        [StageType.Infinite] = account => ref account.UseAutoSkillAtInfiniteDungeon,
        [StageType.Event] = account => ref account.UseAutoSkillAtEventDungeon,
    };

    private delegate ref bool Flag(AccountInfo account);

    public static bool IsKept(StageType type) => Flags.ContainsKey(type);

    public static bool IsOn(AccountInfo account, StageType type) => Flags.TryGetValue(type, out Flag? flag) && flag(account);

    /// <summary>Does nothing for a kind that is not kept.</summary>
    public static void Set(AccountInfo account, StageType type, bool isOn)
    {
        if (Flags.TryGetValue(type, out Flag? flag)) flag(account) = isOn;
    }
}
