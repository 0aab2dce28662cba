namespace Quillmoor.Server.Tables;

internal sealed partial class GameTables
{
    public HeroSpecManager Heroes => field ??= new(Read<HeroSpec>("HeroSpec_Data"), Read<HeroPersonalitySpec>("HeroSpec_Personality"), Random);

    public HeroEvolutionSpecManager HeroEvolutions => field ??= new(Read<HeroEvolutionSpec>("HeroEvolutionSpec_Data"));

    public HeroReinforceSpecManager HeroReinforcements => field ??= new(Read<HeroReinforceSpec>("HeroReinforceSpec_Data"));

    public SkillLevelUpSpecManager SkillLevels => field ??= new(Read<SkillLevelUpSpec>("HeroSpec_SkillLevelUp"));

    public TrainingRoomSpecManager TrainingRoom => field ??= new(Read<TrainingRoomSpec>("TrainingRoomSpec_Data"));

    public LevelUpSpecManager HeroLevels => field ??= new(Read<LevelUpSpec>("LevelExpSpec_Data"));

    public SkillSpecManager Skills => field ??= new(Read<SkillSpec>("SkillSpec_Data"));

    public PassiveSkillSpecManager PassiveSkills => field ??= new(Read<PassiveSkillSpec>("SkillSpec_PassiveSkill"));

    /// <summary>Health, attack, mastery, battle power and all else, as the client shows them outside a fight.</summary>
    /// <param name="bedroomBuff">The passive row of the bed whose buff the hero still has.</param>
    public HeroStats StatsOf(HeroInfo hero, PassiveSkillSpec? bedroomBuff = null) =>
        new HeroInfoStats(new(Constants, Heroes, Skills, PassiveSkills, Items), hero, bedroomBuff);
}
