/*
 * Feeds the shared formulas of HeroStats with one hero's data and keeps that hero's buffs. The
 * overrides read heroData at each call, so a new level or item counts the next time a stat is
 * asked for. Buffs lie in two arrays indexed by ParamType, one of summands and one of factors,
 * which the formulas reach through AddedByBuffs and FactorOfBuffs. Every single buff passes
 * through Change, which adds to an entry, so the same amount with the opposite sign undoes it.
 */
namespace Quillmoor;

/// <summary>A hero's stats in the running game: the shared formulas, and on top of them current health and the buffs of a fight.</summary>
public sealed class ActorParameter : HeroStats
{
    /// <summary>Help items and beds have their passive skills at this level.</summary>
    private const int LevellessPassive = 0;
    private const int BuffableStats = (int)ParamType.MAX;
    private const float Give = 1, TakeBack = -1;

    private readonly HeroData heroData;
    /// <summary>
    /// Factors are summed up and not multiplied with each other: two buffs of 0.1 make 1.2, not
    /// 1.21.
    /// </summary>
    private readonly float[] addBuffs = new float[BuffableStats], mulBuffs = new float[BuffableStats];

    public ActorParameter(HeroData hero)
    {
        heroData = hero;
        // Needed before the first stat is read, because a new array holds 0 and a factor has to
        // start at 1.
        InitBuffs();
    }

    /// <summary>
    /// Not limited here. StatProcedure.Refresh is the call to make when the maximum may have
    /// changed.
    /// </summary>
    public int CurHP { get; set; }

    /// <summary>1 for full health.</summary>
    public float HealthRatio => CurHP / MaxHP(heroOnly: false);

    protected override QuillmoorConstants Constants => Game.QuillmoorConstantSpecManager.Constants;

    protected override ItemGenSpecManager Items => Game.ItemGenSpec;

    protected override HeroSpec Spec => heroData.HeroSpec;

    protected override HeroType AttackType => heroData.HeroType;

    protected override int Level => heroData.CurrentLevel;

    protected override int ReinforceLevel => heroData.ReinforceLevel.Level;

    protected override HeroSkill Skill => heroData.HeroSkill;

    protected override List<ItemInstance?> Equipments => heroData.Equipments;

    /// <summary>
    /// Null without a bed manager or a valid buff for this hero's instance id.
    /// </summary>
    protected override PassiveSkillSpec? BedroomBuff => Game.BedManager?.GetBuffInfoIfValid(heroData.InstanceID) is { } buff
        ? Game.BedroomSpecManager.GetBuff(buff.BedLevel, Game.PassiveSkillSpec)
        : null;

    public void InitBuffs()
    {
        InitAddBuffs();
        InitMulBuffs();
    }

    public void InitAddBuffs() => Array.Fill(addBuffs, 0);

    public void InitMulBuffs() => Array.Fill(mulBuffs, 1);

    public void SetFormationBuff(FormationSpec formSpec)
    {
        // Adds to the buffs already there, so a second call counts twice; only a reset through the
        // Init methods clears it. Passives without a spec at the formation's level are skipped.
        foreach (int id in formSpec.PassiveSkillIDs)
            if (Game.PassiveSkillSpec.GetSpecByIdAndLevel(id, formSpec.Lv) is { } passive) ApplyPassive(passive, Give);
    }

    public void SetItemBuff(ItemGenBaseSpec? baseSpec) => ApplyHelpItem(baseSpec, Give);

    /// <summary>
    /// Needs the same item that was given to SetItemBuff, since the amounts are looked up again and
    /// subtracted.
    /// </summary>
    public void RemoveItemBuff(ItemGenBaseSpec? baseSpec) => ApplyHelpItem(baseSpec, TakeBack);

    /// <summary>Takes on what the others give to their whole party.</summary>
    public void SetPartyBuffPassiveSkillValue(IEnumerable<HeroData?> heroes)
    {
        // The list may hold empty places and this hero too; ApplyPartyPassives skips both.
        foreach (HeroData? hero in heroes) ApplyPartyPassives(hero, Give);
    }

    public void AddPartyBuffPassiveSkillValue(HeroData hero) => ApplyPartyPassives(hero, Give);

    /// <summary>
    /// Subtracts what the giver's passives are worth now, so it must be called before they change,
    /// or a remainder stays.
    /// </summary>
    public void RemovePartyBuffPassiveSkillValue(HeroData hero) => ApplyPartyPassives(hero, TakeBack);

    /// <summary>A buff ends by the same call with its value negated.</summary>
    public void AddBuffSpecValue(BuffType buffType, ParamType key, float value) => Change(addBuffs, key, SignOf(buffType) * value);

    /// <inheritdoc cref="AddBuffSpecValue"/>
    public void MulBuffSpecValue(BuffType buffType, ParamType key, float value) => Change(mulBuffs, key, SignOf(buffType) * value);

    protected override int OwnMastery(HeroMasteryType type) => type switch
    {
        HeroMasteryType.Exploration => heroData.ExplorationPoint,
        HeroMasteryType.Blacksmith => heroData.BlacksmithPoint,
        HeroMasteryType.Cook => heroData.CookPoint,
        HeroMasteryType.Alchemy => heroData.AlchemyPoint,
        HeroMasteryType.Build => heroData.BuildPoint,
        _ => 0,
    };

    /// <summary>
    /// There is no range check as in Change, so the type must lie below ParamType.MAX. The same
    /// holds for the factors.
    /// </summary>
    protected override float AddedByBuffs(ParamType type) => addBuffs[(int)type];

    protected override float FactorOfBuffs(ParamType type) => mulBuffs[(int)type];

    /// <summary>
    /// A debuff of 0.2 takes a factor from 1 to 0.8, and the closing call with -0.2 brings it back
    /// to 1. Other kinds give 0 and change nothing.
    /// </summary>
    private static float SignOf(BuffType type) => type switch
    {
        BuffType.Buff => 1,
        BuffType.Debuff => -1,
        _ => 0,
    };

    /// <summary>A table row that names a stat without buffs must not end a run.</summary>
    private static void Change(float[] buffs, ParamType key, float amount)
    {
        // Comes before the range check, so an amount of 0 is not logged even for a stat without
        // buffs.
        if (amount == 0) return;
        // As an unsigned number a negative key becomes huge, so one comparison covers both ends of
        // the array.
        if ((uint)key < BuffableStats) buffs[(int)key] += amount;
        else LoggerQM.Error($"[ActorParameter] {key} can't be buffed");
    }

    private void ApplyHelpItem(ItemGenBaseSpec? item, float sign)
    {
        if (item is null) return;
        // An item whose passive is missing throws, unlike a formation, which passes over it.
        ApplyPassive(Game.PassiveSkillSpec.GetSpecByIdAndLevel(item.HasPassiveID, LevellessPassive) ?? throw new InvalidOperationException(), sign);
    }

    private void ApplyPassive(PassiveSkillSpec passive, float sign)
    {
        // These stats change by a factor and those in the second list by a sum, so a value of 0.1
        // lifts the factor of HP from 1 to 1.1. Moving a stat to the other list changes what its
        // value means.
        foreach (ParamType type in (ReadOnlySpan<ParamType>)
            [ParamType.HP, ParamType.PhysicalAtk, ParamType.PhysicalAC, ParamType.MagicalAtk, ParamType.MagicalAC, ParamType.ManaGain])
            Apply(mulBuffs, passive, type, sign);
        foreach (ParamType type in (ReadOnlySpan<ParamType>)
            [ParamType.DrainLife, ParamType.Critical, ParamType.CriticalDmg, ParamType.Dodge, ParamType.Block, ParamType.Hit, ParamType.ManaMax])
            Apply(addBuffs, passive, type, sign);
    }

    /// <summary>A hero's own passives reach it through its stats already.</summary>
    private void ApplyPartyPassives(HeroData? giver, float sign)
    {
        // Counting the hero's own passives here would apply them twice.
        if (giver is null || giver == heroData) return;
        foreach (PassiveSkillSpec? passive in giver.HeroSkill.PassiveSkillRows)
        {
            if (passive is not { SkillType: PassiveSkillType.Advanced }) continue;
            // Both targets are checked on their own, so one passive can give two stats. Here the
            // value goes to the factors whatever the stat, even for those that ApplyPassive adds.
            if (passive.FirstTarget == SkillTargetType.PartyAll) Apply(mulBuffs, passive, passive.FirstParameter, sign);
            if (passive.SecondTarget == SkillTargetType.PartyAll) Apply(mulBuffs, passive, passive.SecondParameter, sign);
        }
    }

    private static void Apply(float[] buffs, PassiveSkillSpec passive, ParamType type, float sign) =>
        Change(buffs, type, sign * PassiveSkillSpecManager.GetMainValueOfSpec(passive, type));
}
