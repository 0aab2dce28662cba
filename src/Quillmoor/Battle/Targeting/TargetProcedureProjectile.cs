/*
 * Finds whom a straight projectile hits. The possible targets are gathered into one list, thinned
 * out in place to fighters on the line of flight, and then either returned whole or cut down to
 * the nearest.
 */
namespace Quillmoor;

public static class TargetProcedureProjectile
{
    private const float RightAngle = 90;

    /// <summary>Those on the line ahead of the actor: all for a projectile that pierces, else the nearest.</summary>
    public static List<HeroActor> GetTargets(HeroActor actor, SkillSpec skill, List<HeroActor>? into = null)
    {
        // In the training room the current action target is taken as it is, without the test for
        // line or fighting.
        if (actor.IsInTrainingRoom) return TargetProcedure.Only(actor.ActionTargetActor, into);
        List<HeroActor> found = TargetProcedure.FindPossibleTargetsOfSkill(actor, actor.ActionTargetActor, skill, into);
        // Runs from the end, as RemoveAt shifts only the entries behind the index, which have been
        // checked already.
        for (int i = found.Count - 1; i >= 0; i--)
            if (!found[i].IsFighting() || !IsOnLine(actor, found[i])) found.RemoveAt(i);

        if (skill.SkillHandler == SkillHandler.StraightPiercingProjectile) return found;
        TargetSearch nearest = new(actor, TargetProcedure.TargetingPriority.Nearest, maxDistanceFromBase: 0);
        // The nearest is picked before Only receives the list, so the same list can serve as
        // source and result.
        return TargetProcedure.Only(TargetProcedure.SelectTargetInGroup(found, nearest), into: found);
    }

    private static bool IsOnLine(HeroActor actor, HeroActor candidate)
    {
        // Distance times sine is how far the candidate stands beside the line: 10 away at 30
        // degrees gives 5, a hit if both radii add up to 5 or more. The sine of 170 degrees equals
        // that of 10, so the right angle test is needed to drop those behind.
        Vector3 way = candidate.Position - actor.Position;
        float degrees = Maths.AngleBetween(actor.Forward, way);
        float width = candidate.HeroActorSpec.CollisionRadius + Game.GlobalObjects.ProjectileCollisonRadius;
        return degrees < RightAngle && way.Length() * MathF.Sin(float.DegreesToRadians(degrees)) <= width;
    }
}
