namespace Orvane.Base.Common.Heroes;

/// <summary>The stats of a hero's record outside a fight. Make a new one when the record has changed.</summary>
/// <param name="bedroomBuff">The passive row of the bed whose buff the hero still has.</param>
public sealed class HeroInfoStats(HeroStatTables tables, HeroInfo hero, PassiveSkillSpec? bedroomBuff = null) : HeroStats
{
    protected override QuillmoorConstants Constants => tables.Constants;

    protected override ItemGenSpecManager Items => tables.Items;

    protected override HeroSpec Spec => field ??= tables.Heroes.FindByName(hero.UniqueName);

    protected override int Level => hero.CurrentLevel;

    protected override int ReinforceLevel => hero.ReinfoceLevel;

    protected override HeroSkill Skill => field ??= new(tables.Skills, tables.PassiveSkills, Spec, hero.HeroSkill);

    protected override List<ItemInstance?> Equipments => field ??= hero.EquipmentsPacked?.ConvertAll(item => item?.Unpack(Items)) ?? [];

    protected override PassiveSkillSpec? BedroomBuff => bedroomBuff;

    protected override int OwnMastery(HeroMasteryType type) => type switch
    {
        HeroMasteryType.Exploration => MasteryOrDefault(hero.ExplorationPoint, Spec.ExplorationPoint),
        HeroMasteryType.Blacksmith => MasteryOrDefault(hero.BlacksmithPoint, Spec.BlacksmithPoint),
        HeroMasteryType.Cook => MasteryOrDefault(hero.CookPoint, Spec.CookPoint),
        HeroMasteryType.Alchemy => MasteryOrDefault(hero.AlchemyPoint, Spec.AlchemyPoint),
        HeroMasteryType.Build => MasteryOrDefault(hero.BuildPoint, Spec.BuildPoint),
        _ => 0,
    };

    /// <summary>A negative mastery in a record stands for that of the hero's kind.</summary>
    public static int MasteryOrDefault(int recorded, int ofKind) => recorded < 0 ? ofKind : recorded;
}
