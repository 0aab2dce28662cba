/*
 * Holds the keys of the shared effects. CommonEffectManager loads those in CommonEffects through
 * its EffectLoader, which stores each template under the full string but asks for the prefab by
 * the part after the last slash. "fx_stun_01/fx_stun_01" is therefore the key, and "fx_stun_01"
 * the prefab.
 */
namespace Quillmoor;

public static class CommonEffectNames
{
    /// <summary>
    /// Without a slash the whole string is also the prefab name: LastIndexOf gives -1, and the cut
    /// starts at 0.
    /// </summary>
    public const string RevealTeleport_01 = "RevealTeleport_01";
    public const string UIGachaGrade_05 = "fx_hero_gacha_grade_05/fx_hero_gacha_grade_05";
    public const string UIGachaGrade_06 = "fx_hero_gacha_grade_06/fx_hero_gacha_grade_06";
    public const string UIInnLevelUp_01 = "fx_innlevelup_01/fx_innlevelup_01";
    public const string AddNewLevel_01 = "fx_addnewlevel_01/fx_addnewlevel_01";
    public const string CrushRock_01 = "fx_crushrock_01/fx_crushrock_01";
    public const string Demolish = "fx_demolish/fx_demolish";
    public const string SkillFire_01 = "fx_icon_skillfire_01/fx_icon_skillfire_01";
    public const string SkillBurst_01 = "fx_icon_skillburst_01/fx_icon_skillburst_01";
    public const string SkillPossible_01 = "fx_icon_skillpossible_01/fx_icon_skillpossible_01";
    public const string HeroStandLight_01 = "fx_herostandlight_01/fx_herostandlight_01";
    public const string BallBurst_01 = "fx_ballburst_01/fx_ballburst_01";
    public const string ConditionStun_01 = "fx_stun_01/fx_stun_01";
    public const string ConditionPerification_01 = "fx_petrification_01/fx_petrification_01";
    public const string ConditionFreeze_01 = "fx_freeze_01/fx_freeze_01";
    public const string ConditionChaos_01 = "fx_chaos_01/fx_chaos_01";
    public const string ConditionSilence_01 = "fx_silence_01/fx_silence_01";
    public const string ConditionAggro_01 = "fx_aggro_01/fx_aggro_01";
    public const string ConditionAggro_02 = "fx_aggro_02/fx_aggro_02";
    public const string ConditionToxic_01 = "fx_toxic_01/fx_toxic_01";
    public const string ConditionBurn_01 = "fx_burn_01/fx_burn_01";
    public const string ConditionBleed_01 = "fx_bleed_01/fx_bleed_01";
    public const string ConditionBuff_01 = "fx_buff_01/fx_buff_01";

    /// <summary>
    /// A new constant has to be added here too. A name that was not loaded is only logged by
    /// GetEffect, which then returns null, so its effect does not appear. The order carries no
    /// meaning, because the loader finds templates by key.
    /// </summary>
    public static readonly string[] CommonEffects =
    [
        RevealTeleport_01, UIGachaGrade_05, UIGachaGrade_06, UIInnLevelUp_01, AddNewLevel_01, CrushRock_01, Demolish, SkillFire_01,
        SkillBurst_01, SkillPossible_01, BallBurst_01, ConditionStun_01, ConditionPerification_01, ConditionFreeze_01, ConditionChaos_01,
        ConditionSilence_01, ConditionAggro_01, ConditionAggro_02, ConditionToxic_01, ConditionBurn_01, ConditionBleed_01, ConditionBuff_01,
        HeroStandLight_01,
    ];
}
