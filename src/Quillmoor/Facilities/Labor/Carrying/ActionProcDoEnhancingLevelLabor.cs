/*
 * Shows level enhancing with its own sign, but the alchemy box.
 */
namespace Quillmoor;

public sealed class ActionProcDoEnhancingLevelLabor() : ActionProcDoLabor(NotificationEffectType.EnhancingLevel)
{
    protected override void TakeBox(HeroActor actor) => actor.CreateAlchemyRoomBoxProp();
}
