/*
 * Picks a target by the script's priority, group and distance from base, and lets the script go on
 * at once, whether or not one was found.
 */
using static Quillmoor.TargetProcedure;

namespace Quillmoor;

/// <summary>Chooses the body's target. Who finds none joins a companion's fight.</summary>
public sealed class TacticsActionSetTarget(TargetingPriority method, TargetingGroup group, float maxDistanceFromBase) : TacticsActionBase
{
    public static TacticsActionSetTarget Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) =>
        new(lexer.NextEnum<TargetingPriority>(), lexer.NextEnum<TargetingGroup>(), lexer.NextFloat());

    public override TacticsReturn Start(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        context.DevActionProcState = "SetTarget";
        // The second search runs only when the first gives null, and its result is passed on even
        // if null.
        actor.TargetChange(FindAliveTarget(actor, method, group, maxDistanceFromBase) ?? FindFriendsTarget(actor));
        return TacticsReturn.SuccNext;
    }
}
