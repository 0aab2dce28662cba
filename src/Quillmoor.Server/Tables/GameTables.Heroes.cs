namespace Quillmoor.Server.Tables;

internal sealed partial class GameTables
{
    public HeroSpecManager Heroes =>
        field ??= new(
            Read<HeroSpec>(SharedConstants.SpecName_HeroSpec), Read<HeroPersonalitySpec>(SharedConstants.SpecName_HeroPersonalitySpec), Random);

    public HeroEvolutionSpecManager HeroEvolutions => field ??= new(Read<HeroEvolutionSpec>(SharedConstants.SpecName_HeroEvolutionSpec));

    public HeroReinforceSpecManager HeroReinforcements => field ??= new(Read<HeroReinforceSpec>(SharedConstants.SpecName_HeroReinforceSpec));

    public SkillLevelUpSpecManager SkillLevels => field ??= new(Read<SkillLevelUpSpec>(SharedConstants.SpecName_SkillLevelUpSpec));

    public TrainingRoomSpecManager TrainingRoom => field ??= new(Read<TrainingRoomSpec>(SharedConstants.SpecName_TrainingRoomSpec));

    public LevelUpSpecManager HeroLevels => field ??= new(Read<LevelUpSpec>(SharedConstants.SpecName_LevelExpSpec));

    public SkillSpecManager Skills => field ??= new(Read<SkillSpec>(SharedConstants.SpecName_SkillSpec));

    public PassiveSkillSpecManager PassiveSkills => field ??= new(Read<PassiveSkillSpec>(SharedConstants.SpecName_PassiveSkillSpec));

    /// <summary>Health, attack, mastery, battle power and all else, as the client shows them outside a fight.</summary>
    /// <param name="bedroomBuff">The passive row of the bed whose buff the hero still has.</param>
    public HeroStats StatsOf(HeroInfo hero, PassiveSkillSpec? bedroomBuff = null) =>
        new HeroInfoStats(new(Constants, Heroes, Skills, PassiveSkills, Items), hero, bedroomBuff);
}
