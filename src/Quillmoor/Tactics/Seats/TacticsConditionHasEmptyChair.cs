/*
 * Holds when the actor's Seats report a free one; it reserves nothing. A missing level is only
 * logged, and missing Seats mean Failed.
 */
namespace Quillmoor;

public sealed class TacticsConditionHasEmptyChair : TacticsConditionBase
{
    public override TacticsReturn Evaluate(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (actor.ContainingLevel is null) LoggerQM.Error("Null Level Error On Finding Empty Chair : " + actor.HeroActorSpec.ActorUniqueName);
        return Answer(actor.Seats is { HasFree: true });
    }
}
