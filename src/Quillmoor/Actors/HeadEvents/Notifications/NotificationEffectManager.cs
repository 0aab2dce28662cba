/*
 * Turns effects of a hero's body into notifications over its head. Create takes the effect from
 * the hero's EffectManager, hangs it at the point over the head, adds a NotificationEffect to it
 * and pushes that to the base class. The notification may then leave by its timer, by
 * ClearItemByType or by Clear, and each of these runs through its Remove.
 */
namespace Quillmoor;

/// <summary>The notifications over one hero.</summary>
public sealed class NotificationEffectManager(Actor actor) : HeadEventMultipleItemManagerBase<NotificationEffect, NotificationEffectType>(actor)
{
    public static IReadOnlyDictionary<NotificationEffectType, string> PrefabPathMap { get; } = new Dictionary<NotificationEffectType, string>
    {
        [NotificationEffectType.ActingPowerRecharging] = HeroActorEffectNames.HeadEventActingPowerRecharging,
        [NotificationEffectType.ActingPowerExhausted] = HeroActorEffectNames.HeadEventActingPowerExhausted,
        [NotificationEffectType.UseGold] = HeroActorEffectNames.HeadEventUseGold,
        [NotificationEffectType.GainExp] = HeroActorEffectNames.HeadEventEarnExp,
        [NotificationEffectType.LaborRestaurant] = HeroActorEffectNames.HeadEventCommissionRestaurant,
        [NotificationEffectType.LaborBlacksmith] = HeroActorEffectNames.HeadEventCommissionBlacksmith,
        [NotificationEffectType.LaborAlchemy] = HeroActorEffectNames.HeadEventCommissionAlchemy,
        [NotificationEffectType.LevelUp] = HeroActorEffectNames.HeadEventLevelUp,
        [NotificationEffectType.EnhancingLevel] = HeroActorEffectNames.HeadEventEnhancingLevel,
    };

    /// <summary>Null when the body has not loaded the effect.</summary>
    public override NotificationEffect? Create(NotificationEffectType type)
    {
        // Any actor but an existing hero gets null too, and nothing is pushed.
        if (TargetActor is not HeroActor hero || !hero.Exists() || hero.EffectManager.GetEffect(PrefabPathMap[type]) is not { } effect) return null;
        CommonProcedure.SetParent(hero.actionControl.boxConnector.IndicatorPos, effect);
        NotificationEffect notification = effect.Add<NotificationEffect>();
        // Before the push, since the group reads the HeadEventType to record what is shown.
        notification.Initialize(hero, Screen, HeadEventType.NotificationEffect, type);
        return Push(notification);
    }

    /// <summary>
    /// Takes all of the type, not just the newest.
    /// </summary>
    public void ClearItemByType(NotificationEffectType type) => RemoveAll(notification => notification.EffectType == type);
}
