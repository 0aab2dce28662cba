/*
 * Names the notifications of a hero, as keys to the effects in
 * NotificationEffectManager.PrefabPathMap.
 */
namespace Quillmoor;

public enum NotificationEffectType
{
    ActingPowerRecharging,
    ActingPowerExhausted,
    UseGold,
    GainExp,
    LaborRestaurant,
    LaborBlacksmith,
    LaborAlchemy,
    LevelUp,
    EnhancingLevel,
}
