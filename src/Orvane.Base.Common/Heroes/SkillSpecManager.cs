using Kestrom.Engine;
using Kestrom.Engine.Log;
using Orvane.Base.Common.Spec;

namespace Orvane.Base.Common.Heroes;

/// <summary>Skills by name and level.</summary>
[Awaits("Combat")]
public sealed class SkillSpecManager
{
    private readonly Dictionary<string, Dictionary<int, SkillSpec>> skills = [];

    /// <param name="carpets">The areas that some skills cover, and which deal their damage.</param>
    public SkillSpecManager(ISpecLoader<SkillSpec> loader, ISpecLoader<CarpetEffectSpec>? carpets = null)
    {
        List<CarpetEffectSpec> areas = carpets?.GetAllSpecList() ?? [];
        foreach (SkillSpec row in loader.GetAllSpecList())
        {
            row.CarpetEffectSpec = areas.Find(area => area.UniqueName == row.CarpetEffect)!;
            if (!skills.TryGetValue(row.SkillName, out Dictionary<int, SkillSpec>? levels)) skills[row.SkillName] = levels = [];
            if (!levels.TryAdd(row.Level, row)) LoggerQM.Log($"Duplicated skill name and level: {row.SkillName}, {row.Level}");
        }
    }

    /// <summary>The row of that level, or of level 1 when the skill has no such level.</summary>
    public SkillSpec? FindByNameAndLevel(string? skillName, int level)
    {
        if (skillName == null) return null;
        if (skills.TryGetValue(skillName, out Dictionary<int, SkillSpec>? levels))
            return levels.GetValueOrDefault(level) ?? levels.GetValueOrDefault(1);
        LoggerQM.Error("Failed to Find from SkillNameLevelMap : " + skillName);
        return null;
    }
}
