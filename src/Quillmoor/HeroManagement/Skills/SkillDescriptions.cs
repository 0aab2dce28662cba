/*
 * Picks the numbers that belong in a skill's description and puts them into the localized text.
 * Active skills show total damage or healing in percent, or else the duration and strength of
 * their buff; passive ones show their parameters or a buff. The order of the values passed to Fill
 * must match the placeholders in the text.
 */
namespace Quillmoor;

/// <summary>What a skill does, in the player's language and with the numbers of its level.</summary>
public static class SkillDescriptions
{
    public static string Of(SkillSpec skill)
    {
        string id = skill.UiDescriptionId;
        bool isAttack = skill.SkillTarget is SkillTargetType.Enemy or SkillTargetType.EnemyAll;
        // A carpet effect brings its own damage and hit count, which replace those of the skill.
        if (isAttack && skill.CarpetEffectSpec is { } carpet) return Fill(id, Percentage(carpet.DamageValue, carpet.HitCount));
        if (isAttack || skill.SkillHandler == SkillHandler.Heal) return Fill(id, Percentage(skill.SkillDamageValue, skill.HitCount));

        BuffSpec buff = FindBuff(skill.TargetBuffName);
        float speed = buff.AnimationSpeed;
        // A speed other than 0 is shown as the change in time it causes: 1.25 gives 1 / 1.25 * 100
        // - 100 = -20, shown as 20.
        return Fill(id, buff.Duration, speed == 0 ? BuffSpecManager.FindMainValue(buff) : MathF.Round(MathF.Abs(1 / speed * 100 - 100)));
    }

    public static string Of(PassiveSkillSpec skill)
    {
        string id = skill.UiDescriptionId;
        if (skill.SkillType == PassiveSkillType.Advanced)
            return Fill(id, ValueOf(skill, skill.FirstParameter), ValueOf(skill, skill.SecondParameter));

        ParamType stat = PassiveSkillSpecManager.GetTypeOfSpec(skill);
        if (stat != ParamType.Invalid) return Fill(id, ValueOf(skill, stat));

        // A passive without a stat of its own looks up its buff by the description id, so the two
        // names must agree.
        BuffSpec buff = FindBuff(id);
        float value = BuffSpecManager.FindMainValue(buff);
        // With an animation speed above 0 the main value is converted and cut to a whole number:
        // 125 gives -80 + 100 = 20.
        return Fill(id, buff.Duration, buff.AnimationSpeed > 0 ? (int)(-10000 / value + 100) : value);
    }

    private static BuffSpec FindBuff(string name) => Game.BuffSpecManager.Find(name) ?? throw new KeyNotFoundException($"No buff is called {name}.");

    /// <summary>
    /// Hits are added up before rounding: 0.35 per hit and 4 hits make 140.
    /// </summary>
    private static int Percentage(float perHit, int hits) => CommonCalculator.RoundedPercentageValue(perHit * hits * 100);

    /// <summary>
    /// Stats that are shares become percent, so 0.2 reads 20; others stay as they are.
    /// </summary>
    private static float ValueOf(PassiveSkillSpec skill, ParamType stat) =>
        PassiveSkillSpecManager.GetMainValueOfSpec(skill, stat) * (stat.IsShareInPassives() ? 100 : 1);

    /// <summary>Few places, or a rise of 0.15 would read 15.000001.</summary>
    private static string Fill(string descriptionId, params float[] values) => string.Format(
        Game.SkillDescLangSpec.FindByName(descriptionId), [.. values.Select(value => value.ToString("#,##0.####", CultureInfo.CurrentCulture))]);
}
