using Kestrom.Engine.Log;
using Orvane.Network.API.Definitions.Buff;

namespace Orvane.Base.Common.Heroes;

/// <summary>Skills by name and level, each linked to its buffs and its carpet.</summary>
public sealed class SkillSpecManager
{
    private const string None = "None";

    private readonly Dictionary<string, Dictionary<int, SkillSpec>> skillNameLevelMap = [];

    /// <summary>Who needs the skills only for a hero's figures may leave out the other two tables, and gets no links.</summary>
    /// <param name="carpets">The areas that some skills cover, and which deal their damage.</param>
    public SkillSpecManager(ISpecLoader<SkillSpec> loader, ISpecLoader<CarpetEffectSpec>? carpets = null, BuffSpecManager? buffs = null)
    {
        foreach (SkillSpec row in loader.GetAllSpecList())
        {
            if (buffs is not null) row.TargetBuffSpec = FindBuff(buffs, row.TargetBuffName)!;
            if (carpets is not null) row.CarpetEffectSpec = FindCarpet(carpets, row.CarpetEffect)!;
            if (buffs is not null) row.CancelBuff = FindBuff(buffs, row.CancelBuffName)!;
            Add(row);
        }
    }

    public IEnumerable<string> SkillNames => skillNameLevelMap.Keys;

    /// <summary>Of two rows with one name and level, the first stays.</summary>
    public void Add(SkillSpec row)
    {
        if (!skillNameLevelMap.TryGetValue(row.SkillName, out Dictionary<int, SkillSpec>? levels)) skillNameLevelMap[row.SkillName] = levels = [];
        if (!levels.TryAdd(row.Level, row)) LoggerQM.Log($"스킬 네임,레벨이 중복됩니다. 데이터 오류: SkillName({row.SkillName})");
    }

    /// <summary>The rows of a skill by their level.</summary>
    public IReadOnlyDictionary<int, SkillSpec>? FindByName(string skillName) => skillNameLevelMap.GetValueOrDefault(skillName);

    /// <summary>The row of that level, or of level 1 when the skill has no such level.</summary>
    public SkillSpec? FindByNameAndLevel(string? skillName, int level)
    {
        if (skillName == null) return null;
        if (FindByName(skillName) is { } levels) return levels.GetValueOrDefault(level) ?? levels.GetValueOrDefault(1);
        LoggerQM.Error("Failed to Find from SkillNameLevelMap : " + skillName);
        return null;
    }

    private static BuffSpec? FindBuff(BuffSpecManager buffs, string name)
    {
        if (name == None) return null;
        BuffSpec? buff = buffs.Find(name);
        if (buff is null) LoggerQM.Error($"버프 스펙에 {name} 가 없습니다. 스킬 스펙 데이터가 잘못됐습니다.");
        return buff;
    }

    private static CarpetEffectSpec? FindCarpet(ISpecLoader<CarpetEffectSpec> carpets, string name)
    {
        if (name == None) return null;
        CarpetEffectSpec? carpet = carpets.GetAllSpecList().FindLast(row => row.UniqueName == name);
        if (carpet is null) LoggerQM.Error($"스킬 스펙에 CarpetEffectSpec {name}이 없습니다");
        return carpet;
    }
}
