using Kestrom.Engine.Log;

namespace Orvane.Base.Common.Heroes;

/// <summary>The skills that one hero has at its skill level. The first passive comes with the third form, the second with the fifth.</summary>
public sealed class HeroSkill
{
    public const int MaxLevel = 5;

    private readonly SkillSpecManager skills;
    private readonly PassiveSkillSpecManager passives;
    private readonly OrderedDictionary<string, SkillSpec?> activeSkills = [];
    private readonly OrderedDictionary<int, PassiveSkillSpec?> passiveSkills = [];

    /// <summary>From the record when it names any, else as the kind has them at its level: what could not be read is saved without names.</summary>
    public HeroSkill(SkillSpecManager skills, PassiveSkillSpecManager passives, HeroSpec spec, SkillInfo? skillInfo)
    {
        this.skills = skills;
        this.passives = passives;
        if (skillInfo?.ActiveSkillNames == null) InitFromSpec(spec, Math.Max(1, skillInfo?.SkillLevel ?? 1));
        else InitFromInfo(skillInfo);
    }

    public int SkillLevel { get; set; }

    public bool IsMaxLevel => SkillLevel >= MaxLevel;

    /// <summary>In order; null stands for a skill without a row.</summary>
    public List<SkillSpec?> ActiveSkills => [.. activeSkills.Values];

    public List<PassiveSkillSpec?> PassiveSkills => [.. passiveSkills.Values];

    /// <summary>The same rows without a copy, for what runs every frame.</summary>
    public IReadOnlyList<SkillSpec?> ActiveSkillRows => activeSkills.Values;

    /// <inheritdoc cref="ActiveSkillRows"/>
    public IReadOnlyList<PassiveSkillSpec?> PassiveSkillRows => passiveSkills.Values;

    public SkillSpec? ActiveSkill(string skillName) => activeSkills[skillName];

    /// <summary>Null for a skill that the hero does not have.</summary>
    public SkillSpec? FindActiveSkill(string skillName) => activeSkills.TryGetValue(skillName, out SkillSpec? skill) ? skill : null;

    public PassiveSkillSpec? PassiveSkill(int id) => passiveSkills[id];

    public void InitFromSpec(HeroSpec spec, int skillLevel)
    {
        SkillLevel = skillLevel;
        activeSkills.Clear();
        foreach (string name in spec.SkillSpecNames)
        {
            if (name != null) activeSkills[name] = skills.FindByNameAndLevel(name, skillLevel);
        }
        passiveSkills.Clear();
        if (spec.EvolutionLevel >= 2) AddPassive(spec.PassiveSkillIDs[0]);
        if (spec.EvolutionLevel >= 4) AddPassive(spec.PassiveSkillIDs[1]);
    }

    public void InitFromInfo(SkillInfo info)
    {
        SkillLevel = info.SkillLevel;
        activeSkills.Clear();
        foreach (string name in info.ActiveSkillNames)
        {
            SkillSpec? skill = skills.FindByNameAndLevel(name, SkillLevel);
            if (skill == null) LoggerQM.Error($"No Such Skill : {name}, level: {SkillLevel}");
            activeSkills[name] = skill;
        }
        passiveSkills.Clear();
        foreach (int id in info.PassiveSkillIDs)
        {
            PassiveSkillSpec? skill = passives.GetSpecByIdAndLevel(id, SkillLevel);
            if (skill == null) LoggerQM.Error($"No Such Passive Skill : {id}, level: {SkillLevel}");
            passiveSkills[id] = skill;
        }
    }

    public void ResetSkill(SkillInfo skillInfo) => InitFromInfo(skillInfo);

    public SkillInfo GenSkillInfo() =>
        new() { SkillLevel = SkillLevel, ActiveSkillNames = [.. activeSkills.Keys], PassiveSkillIDs = [.. passiveSkills.Keys] };

    private void AddPassive(int id)
    {
        if (passives.GetSpecByIdAndLevel(id, SkillLevel) is { } skill) passiveSkills[id] = skill;
    }
}
