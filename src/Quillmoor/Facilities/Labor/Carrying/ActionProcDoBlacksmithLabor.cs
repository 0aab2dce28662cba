/*
 * Shows blacksmith work: the shared carrying loop with the blacksmith box.
 */
namespace Quillmoor;

public sealed class ActionProcDoBlacksmithLabor() : ActionProcDoLabor(NotificationEffectType.LaborBlacksmith)
{
    protected override void TakeBox(HeroActor actor) => actor.CreateBlacksmithBoxProp();
}
