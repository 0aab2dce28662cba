/*
 * Tests the current target against the first rule that applies: provocation, then confusion, then
 * aggro points, then sides. A dead or missing target fails before them all.
 */
namespace Quillmoor;

/// <summary>The body has a target, and it is the one that its conditions and its anger want.</summary>
public sealed class TacticsConditionHasTarget : TacticsConditionBase
{
    public override TacticsReturn Evaluate(TacticsContext context) => Answer(HasTarget(context.OwnerActor));

    private static bool HasTarget(HeroActor actor)
    {
        HeroActor? target = actor.ActionTargetActor;
        if (!target.IsLiving()) return false;
        if (actor.Or(UnusualCondition.Aggro | UnusualCondition.ClearAggro) && actor.Provoker is { } provoker)
        {
            // Under Aggro another target will do only if the provoker is dead; under ClearAggro
            // alone it will do anyway.
            if (target != provoker) return !actor.Is(UnusualCondition.Aggro) || !provoker.IsLiving();
            // ClearAggro rules the provoker out only while he has a living companion.
            return !actor.Is(UnusualCondition.ClearAggro) || !HasLivingCompanion(provoker);
        }

        // A confused body must have a target of its own side.
        if (actor.Is(UnusualCondition.Confusion)) return target.HeroData.FoeType == actor.HeroData.FoeType;
        if (TargetProcedure.FollowsAggro(actor) && target != actor.AggroPointControl.MaxAggroPointTarget) return false;
        return actor.HeroData.FoeType != ActorFoeType.Friend || target.IsEnemy;
    }

    private static bool HasLivingCompanion(HeroActor actor)
    {
        if (TargetProcedure.GetPartyActors(actor) is not { } party) return false;
        foreach (HeroActor member in party)
            if (member != actor && member.IsLiving()) return true;
        return false;
    }
}
