/*
 * Holds the keys by which a body's effect manager loads and finds its effects. The full string is
 * the key, and the part after the last slash names the prefab. A body shown in a window loads only
 * its auras, so none of the shared list is there for it.
 */
namespace Quillmoor;

public static class HeroActorEffectNames
{
    public const string Die = "fx_die_01/fx_die_01";
    public const string EnergyBurst = "fx_energyburst_01/fx_energyburst_01";
    public const string HeadEventActingPowerRecharging = "fx_actingpower_01/fx_actingpower_01";
    public const string HeadEventActingPowerExhausted = "fx_sweat_02/fx_sweat_02";
    public const string HeadEventUseGold = "fx_coinget_01/fx_coinget_01";
    public const string HeadEventEarnExp = "fx_expget_01/fx_expget_01";
    public const string HeadEventCommissionRestaurant = "fx_making_02/fx_making_02";
    public const string HeadEventCommissionBlacksmith = "fx_making_01/fx_making_01";
    public const string HeadEventCommissionAlchemy = "fx_making_03/fx_making_03";
    public const string HeadEventLevelUp = "fx_levelup_01/fx_levelup_01";
    public const string HeadEventEnhancingLevel = "fx_making_04/fx_making_04";
    /// <summary>
    /// This and the next two stay out of the shared list. LoadActorEffect adds them by the hero's
    /// UniqueName: the two dragon effects for "Dragon_01", the spark for "BombGoblin_01". A body
    /// that has not loaded them gets null.
    /// </summary>
    public const string BreathEffectDragon_01 = "BreathEffectDragon_01";
    public const string DragonSkillLoop_01 = "fx_dragon_skillloop_01/fx_dragon_skillloop_01";
    public const string SuicideBombSpark_01 = "fx_pt_spark/fx_pt_spark";

    /// <summary>Those that every body loads.</summary>
    public static readonly string[] HeroActorEffects =
    [
        Die, EnergyBurst, HeadEventActingPowerRecharging, HeadEventActingPowerExhausted, HeadEventUseGold, HeadEventEarnExp,
        HeadEventCommissionRestaurant, HeadEventCommissionBlacksmith, HeadEventCommissionAlchemy, HeadEventLevelUp, HeadEventEnhancingLevel,
    ];
}
