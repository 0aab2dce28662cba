namespace Orvane.Base.Common.Heroes;

/// <summary>The tables that it takes to work out stats from a hero's record.</summary>
public sealed record HeroStatTables(
    QuillmoorConstants Constants, HeroSpecManager Heroes, SkillSpecManager Skills, PassiveSkillSpecManager PassiveSkills, ItemGenSpecManager Items);
