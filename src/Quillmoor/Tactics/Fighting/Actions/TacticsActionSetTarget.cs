namespace Quillmoor;

/// <summary>Chooses the body's target. Who finds none joins a companion's fight.</summary>
public sealed class TacticsActionSetTarget(TargetProcedure.TargetingPriority method, TargetProcedure.TargetingGroup group, float maxDistanceFromBase)
    : TacticsActionBase
{
    public static TacticsActionSetTarget Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) =>
        new(lexer.NextEnum<TargetProcedure.TargetingPriority>(), lexer.NextEnum<TargetProcedure.TargetingGroup>(), lexer.NextFloat());

    public override TacticsReturn Start(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        context.DevActionProcState = "SetTarget";
        actor.TargetChange(TargetProcedure.FindAliveTarget(actor, method, group, maxDistanceFromBase) ?? TargetProcedure.FindFriendsTarget(actor));
        return TacticsReturn.SuccNext;
    }
}
