/*
 * Moves a leaping body along a straight line that is fixed when the leap starts, first waiting a
 * moment and then slowing towards the end.
 */
namespace Quillmoor;

/// <summary>Carries a body to the skill's reach of its target; backwards if it stands closer.</summary>
public sealed class HeroActorSkillMoveLeapAttackHandler(HeroActor actor, SkillSpec skill)
{
    private const float DelayTime = .3f, Duration = 1;

    public void StartMove()
    {
        if (actor.ActionTargetActor is not { } target || !target.Exists()) return;
        float lacking = HeroProcedure.GetDistanceLackingToTargetEnemy(actor, target, SkillRangeProcedure.GetMaxDistanceOfSkillRange(skill));
        actor.moveControl.ImmediateRotate(target.Position);
        // Start and way are computed once, so a target that walks off during the leap is not
        // followed.
        actor.RunPausing(Move(actor.Position, Maths.Unit(target.Position - actor.Position) * lacking));
    }

    private IEnumerator<Wait> Move(Vector3 startPosition, Vector3 targetDistance)
    {
        float elapsedTime = 0;
        while ((elapsedTime += GameTime.Step) < DelayTime) yield return Wait.Frame;
        while (true)
        {
            elapsedTime += GameTime.Step;
            // The cube makes the leap fast at first: half a second after the delay, left is .5 and
            // 1 - .125 = 87.5% of the way is done.
            float left = 1 - MathF.Min(1, (elapsedTime - DelayTime) / Duration);
            actor.moveControl.SetPosition(startPosition + targetDistance * (1 - left * left * left));
            if (elapsedTime > Duration) yield break;
            yield return Wait.Frame;
        }
    }
}
