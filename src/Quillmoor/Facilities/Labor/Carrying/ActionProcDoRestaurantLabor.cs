/*
 * Shows restaurant work: the shared carrying loop with the restaurant box.
 */
namespace Quillmoor;

public sealed class ActionProcDoRestaurantLabor() : ActionProcDoLabor(NotificationEffectType.LaborRestaurant)
{
    protected override void TakeBox(HeroActor actor) => actor.CreateRestaurantBoxProp();
}
