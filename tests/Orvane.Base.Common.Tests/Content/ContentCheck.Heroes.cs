/*
 * Checks the hero tables and what heroes refer to: bodies, personalities, skills, passives, buffs,
 * evolution and reinforcement. The tables behind the properties are read on first use and then
 * kept, so the checks can use them in whatever order they run. CheckHeroes looks at the hero rows
 * themselves and then calls CheckGrowth and CheckBodies, while CheckSkills stands apart and covers
 * skills, buffs and passives. Range, at the end, turns level limits into single levels for checks
 * that need each level present.
 */
using Orvane.Network.API.Definitions.Buff;

namespace Orvane.Base.Common.Tests.Content;

public sealed partial class ContentCheck
{
    // Rows that the game asks for by name.
    private static readonly string[] namedHeroes =
    [
        "FatRat_01", "BombGoblin_01", "Dragon_01", "Tutorial_Boss_01", "Duvozorori_01", "NPCPCArm_96", "MercenaryBroker", "39_Tutorial_Archer",
        "44_TheLittleMatchGirl_01", "48_IronMaskKnight_01", "54_Alice_01", "78_NoNameYet1", SharedConstants.TutorialGuest,
    ];

    /// <summary>
    /// The row's UniqueName is the key handed to Read; tables with several rows per name, such as
    /// skills, add the level to it.
    /// </summary>
    private CheckedTable<HeroSpec> Heroes => field ??= Read<HeroSpec>("HeroSpec_Data", row => row.UniqueName);

    private CheckedTable<SkillSpec> Skills => field ??= Read<SkillSpec>("SkillSpec_Data", row => $"{row.SkillName} {row.Level}");

    private CheckedTable<PassiveSkillSpec> Passives => field ??= Read<PassiveSkillSpec>("SkillSpec_PassiveSkill", row => $"{row.ID} {row.Level}");

    private CheckedTable<BuffSpec> Buffs => field ??= Read<BuffSpec>("BuffSpec_Data", row => row.UniqueName);

    private CheckedTable<HeroActorSpec> Bodies => field ??= Read<HeroActorSpec>("HeroActorSpec_Data", row => row.ActorUniqueName);

    private void CheckHeroes()
    {
        CheckedTable<HeroPersonalitySpec> personalities = Read<HeroPersonalitySpec>("HeroSpec_Personality", row => row.UniqueName)
            .Unique(row => row.UniqueName);
        // The references are compared with whole tables, so the order of rows doesn't matter. A
        // chance is a share from 0 to 1, not a percentage: 0.25 passes and 25 is reported.
        Heroes.Unique(row => row.UniqueName)
            .Must(row => row.HPMin > 0 && row.HPMax >= row.HPMin && row.MaxLevel > 0)
            .Must(row => row.HitChance is >= 0 and <= 1 && row.DodgeChance is >= 0 and <= 1 && row.CriticalChance is >= 0 and <= 1)
            .Must(row => !string.IsNullOrEmpty(row.FaceIconName))
            .Names(Bodies.Set(row => row.ActorUniqueName), row => row.ActorName)
            .Names(personalities.Set(row => row.UniqueName), row => row.Personality)
            .Names(Skills.Set(row => row.SkillName), row => [row.Skill1, row.Skill2, row.Skill3, row.Skill4, row.Skill5])
            .Names(Passives.Set(row => row.ID), row => [row.PassiveSkill1, row.PassiveSkill2])
            .Names(Props.Set(row => row.UniqueName), row => row.RelicActorName1);
        foreach (string name in namedHeroes)
        {
            if (!Heroes.Any(row => row.UniqueName == name)) problems.Add($"HeroSpec_Data: {name} is missing");
        }
        // Exactly one: none and two are both reported.
        if (Heroes.Count(row => row.BaseFoeType == ActorFoeType.User) != 1) problems.Add("HeroSpec_Data: needs one row of BaseFoeType User");

        if (Heroes.Count(row => row.GivenAtInitialization) < 4) problems.Add("HeroSpec_Data: the first dungeon needs four first heroes");

        // The main attack comes first, the skill of the skill bar second.
        HashSet<string> active = Skills.Where(row => row.Type == SkillType.Active).Select(row => row.SkillName).ToHashSet();
        // Each evolved row looks only one level down within its SetID, yet together the rows leave
        // no gap: level 3 needs a level 2 row, which needs level 1, which needs level 0. The
        // uniqueness key is set and level for collectable heroes; the others fall back to their
        // UniqueName, so they may share a set and level. The cast to object is there because the
        // two keys differ in type.
        Heroes.Must(row => !row.IsCollectable || row.HeroClassType is not (ClassType.All or ClassType.Invalid))
            .Must(row => !row.IsCollectable || (!active.Contains(row.Skill1) && active.Contains(row.Skill2)))
            .Must(row => !row.IsCollectable || row.EvolutionLevel == 0
                || Heroes.Any(e => e.SetID == row.SetID && e.EvolutionLevel == row.EvolutionLevel - 1))
            .Unique(row => row.IsCollectable ? (object)(row.SetID, row.EvolutionLevel) : row.UniqueName);
        CheckGrowth();
        CheckBodies();
    }

    private void CheckGrowth()
    {
        // Grade, class and evolution level together find a row, so a repeated combination would be
        // ambiguous.
        CheckedTable<HeroEvolutionSpec> evolutions =
            Read<HeroEvolutionSpec>("HeroEvolutionSpec_Data", row => (row.HeroGrade, row.HeroClassType, row.EvolutionLevel))
                .Unique(row => (row.HeroGrade, row.HeroClassType, row.EvolutionLevel))
                .Names(ItemIds, row => [row.Material1, row.Material2, row.Material3, row.Material4, row.Material5]);
        // One row covers a span of reinforce levels, from ReinforceLvMin to ReinforceLvMax, which
        // is why the spans are opened up below before levels are looked up.
        CheckedTable<HeroReinforceSpec> steps =
            Read<HeroReinforceSpec>("HeroReinforceSpec_Data", row => (row.HeroGrade, row.HeroClassType, row.ReinforceLvMin))
                .Names(ItemIds, row => [row.Material1, row.Material2, row.Material3, row.Material4, row.Material5]);
        CheckedTable<LevelUpSpec> levels = Read<LevelUpSpec>("LevelExpSpec_Data", row => (row.Grade, row.Level))
            .Unique(row => (row.Grade, row.Level));
        HashSet<(HeroGrade, ClassType, int)> evolved = evolutions.Set(row => (row.HeroGrade, row.HeroClassType, row.EvolutionLevel));
        // The highest level that has an experience row, by grade. A grade without rows gives 0 in
        // the lookup below, so a collectable hero of that grade fails instead of throwing.
        Dictionary<HeroGrade, int> heights = levels.GroupBy(row => row.Grade).ToDictionary(grade => grade.Key, grade => grade.Max(row => row.Level));
        // A row from 1 to 3 becomes entries for levels 1, 2 and 3. Where spans overlap the set
        // keeps one entry, so overlaps aren't reported.
        HashSet<(HeroGrade, ClassType, int)> reinforced = steps.SelectMany(row => Range(row.ReinforceLvMin, row.ReinforceLvMax)
            .Select(level => (row.HeroGrade, row.HeroClassType, level))).ToHashSet();
        // The evolution row carries the level the hero has reached, so a hero at evolution level 2
        // needs the row for 2, and level 0 needs none. This holds for all heroes, whereas the
        // experience and reinforcement rules apply only to collectable ones. Reinforcement must be
        // covered without a gap from 1 to MaxHeroReinforceLevel.
        Heroes.Must(row => row.EvolutionLevel == 0 || evolved.Contains((row.Grade, row.HeroClassType, row.EvolutionLevel)))
            .Must(row => !row.IsCollectable || row.MaxLevel <= heights.GetValueOrDefault(row.Grade))
            .Must(row => !row.IsCollectable || Range(1, SharedConstants.MaxHeroReinforceLevel)
                .All(level => reinforced.Contains((row.Grade, row.HeroClassType, level))));
        Read<SkillLevelUpSpec>("HeroSpec_SkillLevelUp", row => (row.HeroGrade, row.SkillLevel)).Unique(row => (row.HeroGrade, row.SkillLevel));
    }

    private void CheckBodies()
    {
        CheckedTable<HeroActorPrefabSpec> templates = Read<HeroActorPrefabSpec>("HeroActorPrefabSpec_Data", row => row.UniqueName)
            .Unique(row => row.UniqueName);
        // VariantFrom points back into the same table, so its names can be collected only once the
        // table has been read.
        templates.Names(templates.Set(row => row.UniqueName), row => row.VariantFrom);
        // Running must be strictly faster than walking; equal speeds are reported.
        Bodies.Unique(row => row.ActorUniqueName)
            .Must(row => row.ModelScale > 0 && row.BodyRadius > 0 && row.CollisionRadius > 0)
            .Must(row => row.WalkSpeed > 0 && row.RunSpeed > row.WalkSpeed && row.RotateSpeed > 0)
            .Names(templates.Set(row => row.UniqueName), row => row.PrefabName)
            .Names(Props.Set(row => row.UniqueName), row => row.DrinkProp);
    }

    private void CheckSkills()
    {
        CheckedTable<CarpetEffectSpec> areas = Read<CarpetEffectSpec>("SkillSpec_CarpetEffect", row => row.UniqueName).Unique(row => row.UniqueName);
        // Collected before the links are checked, since NextBuff and RelayBuff may name a buff
        // that stands further down.
        HashSet<string> buffs = Buffs.Unique(row => row.UniqueName)
            .Set(row => row.UniqueName);
        // "None" is written out here: an empty cell is looked up and reported as missing.
        Buffs.Names(buffs, row => [row.NextBuff, row.RelayBuff])
            .Must(row => row.NextBuff != null && row.RelayBuff != null)
            .Must(row => row.Duration > 0 && (row.DamageValue == 0 || row.Cycle > 0));
        // Skill2 of each hero of foe type Friend. Only these skills must have a mana cost, above 0
        // and at most 100.
        HashSet<string> onSkillBar = [.. Heroes.Where(row => row.BaseFoeType == ActorFoeType.Friend).Select(row => row.Skill2)];
        // A skill has to do something: deal damage itself, put on a buff or leave a carpet effect.
        // One with damage 0 and "None" in both cells is reported. The picking count and wait are
        // needed only where UsePickingCancel is set.
        Skills.Unique(row => (row.SkillName, row.Level))
            .Names(buffs, row => [row.TargetBuffName, row.CancelBuffName])
            .Names(areas.Set(row => row.UniqueName), row => row.CarpetEffect)
            .Must(row => row.TargetBuffName != null && row.CancelBuffName != null && row.CarpetEffect != null)
            .Must(row => row.SkillDamageValue > 0 || row.TargetBuffName != "None" || row.CarpetEffect != "None")
            .Must(row => !onSkillBar.Contains(row.SkillName) || row.ManaCost is > 0 and <= 100)
            .Must(row => row.TargetBuffChance is >= 0 and <= 1 && row.KnockBackPoint is >= 0 and <= 1)
            .Must(row => !row.UsePickingCancel || (row.PickingCountToCancel > 0 && row.PickingWaitDuration > 0));
        Passives.Unique(row => (row.ID, row.Level));
    }

    /// <summary>
    /// Both ends are included: Range(2, 4) gives 2, 3, 4. If last lies below first, as in Range(3,
    /// 1), the count of -1 is raised to 0 and the result is empty, where Enumerable.Range would
    /// throw.
    /// </summary>
    private static IEnumerable<int> Range(int first, int last) => Enumerable.Range(first, Math.Max(0, last - first + 1));
}
