/*
 * Shows alchemy work: the shared carrying loop with the alchemy box.
 */
namespace Quillmoor;

public sealed class ActionProcDoAlchemyRoomLabor() : ActionProcDoLabor(NotificationEffectType.LaborAlchemy)
{
    protected override void TakeBox(HeroActor actor) => actor.CreateAlchemyRoomBoxProp();
}
