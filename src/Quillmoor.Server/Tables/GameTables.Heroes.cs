namespace Quillmoor.Server.Tables;

internal sealed partial class GameTables
{
    public HeroSpecManager Heroes => field ??= new(Read<HeroSpec>("HeroSpec_Data"), Read<HeroPersonalitySpec>("HeroSpec_Personality"), Random);

    public LevelUpSpecManager HeroLevels => field ??= new(Read<LevelUpSpec>("LevelExpSpec_Data"));

    public SkillSpecManager Skills => field ??= new(Read<SkillSpec>("SkillSpec_Data"));

    public PassiveSkillSpecManager PassiveSkills => field ??= new(Read<PassiveSkillSpec>("SkillSpec_PassiveSkill"));
}
