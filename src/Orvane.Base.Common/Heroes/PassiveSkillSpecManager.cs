/*
 * Indexes passive skill rows by id and then by level, and tells which stat a row raises and by how
 * much. The constructor fills the index, and the lookups give null for an unknown id or level. The
 * static methods need only a row, which is how HeroStats reads passives and beds alike.
 * GetTypeOfSpec takes the first case that fits, so a row with both Attack and MaxHP counts as
 * PhysicalAtk, while GetMainValueOfSpec can read either column.
 */
namespace Orvane.Base.Common.Heroes;

/// <summary>Permanent bonuses of heroes, items, formations and rooms, by id and level.</summary>
public sealed class PassiveSkillSpecManager
{
    private readonly Dictionary<int, Dictionary<int, PassiveSkillSpec>> skills = [];

    public PassiveSkillSpecManager(ISpecLoader<PassiveSkillSpec> loader)
    {
        foreach (PassiveSkillSpec row in loader.GetAllSpecList())
        {
            if (!skills.TryGetValue(row.ID, out Dictionary<int, PassiveSkillSpec>? levels)) skills[row.ID] = levels = [];
            // The indexer lets a later row with the same id and level replace the earlier one,
            // where Add would throw.
            levels[row.Level] = row;
        }
    }

    /// <summary>
    /// Hands out the inner dictionary itself, so a caller that changes it changes the index.
    /// </summary>
    public Dictionary<int, PassiveSkillSpec>? GetSpecsById(int id) => skills.GetValueOrDefault(id);

    public PassiveSkillSpec? GetSpecByIdAndLevel(int id, int level) => GetSpecsById(id)?.GetValueOrDefault(level);

    /// <summary>The stat that the row is mainly about.</summary>
    public static ParamType GetTypeOfSpec(PassiveSkillSpec spec) => spec switch
    {
        { Attack: > 0, M_Attack: > 0 } => ParamType.SumAtk,
        { Attack: > 0 } => ParamType.PhysicalAtk,
        { M_Attack: > 0 } => ParamType.MagicalAtk,
        { Defense: > 0, M_Defense: > 0 } => ParamType.SumAC,
        { Defense: > 0 } => ParamType.PhysicalAC,
        { M_Defense: > 0 } => ParamType.MagicalAC,
        { CriticalRatio: > 0 } => ParamType.Critical,
        { CriticalDamageRatio: > 0 } => ParamType.CriticalDmg,
        { CreateMana: > 0 } => ParamType.ManaGain,
        { MaxMana: > 0 } => ParamType.ManaMax,
        { Accuracy: > 0 } => ParamType.Hit,
        { EvadeChance: > 0 } => ParamType.Dodge,
        { MaxHP: > 0 } => ParamType.HP,
        { BlockChance: > 0 } => ParamType.Block,
        { DrainLife: > 0 } => ParamType.DrainLife,
        { HeroExp: > 0 } => ParamType.Exploration_HeroExp,
        { FindCount: > 0 } => ParamType.Exploration_AddItem,
        _ => ParamType.Invalid,
    };

    /// <summary>
    /// The two sums read the physical column alone: a row with Attack 10 and M_Attack 20 gives 10
    /// for SumAtk. A type without a column gives 0, which lets HeroStats ask about any stat.
    /// </summary>
    public static float GetMainValueOfSpec(PassiveSkillSpec spec, ParamType type) => type switch
    {
        ParamType.PhysicalAtk or ParamType.SumAtk => spec.Attack,
        ParamType.MagicalAtk => spec.M_Attack,
        ParamType.HP => spec.MaxHP,
        ParamType.Hit => spec.Accuracy,
        ParamType.Dodge => spec.EvadeChance,
        ParamType.PhysicalAC or ParamType.SumAC => spec.Defense,
        ParamType.MagicalAC => spec.M_Defense,
        ParamType.Critical => spec.CriticalRatio,
        ParamType.CriticalDmg => spec.CriticalDamageRatio,
        ParamType.Block => spec.BlockChance,
        ParamType.ManaMax => spec.MaxMana,
        ParamType.ManaGain => spec.CreateMana,
        ParamType.DrainLife => spec.DrainLife,
        ParamType.Exploration_HeroExp => spec.HeroExp,
        ParamType.Exploration_AddItem => spec.FindCount,
        _ => 0,
    };
}
