using static Quillmoor.TargetProcedure;

namespace Quillmoor;

/// <summary>Keeps a spinning body at the edge of its target, and takes it on to the next when that falls.</summary>
public sealed class HeroActorSkillMoveWhirlWindHandler(HeroActor actor)
{
    private const float Speed = 5;

    public void StartMove() => actor.RunPausing(Move());

    private IEnumerator<Wait> Move()
    {
        while (actor.AmIAlive)
        {
            if (!actor.Status.IsPaused) Step();
            if (!actor.actorState.IsAttacking) yield break;
            yield return Wait.Frame;
        }
    }

    private void Step()
    {
        if (!actor.ActionTargetActor.IsLiving())
            actor.TargetChange(FindAliveTarget(actor, TargetingPriority.Nearest, TargetingGroup.Enemy));
        if (actor.ActionTargetActor is not { } target) return;

        float lacking = HeroProcedure.GetDistanceLackingToTargetEnemy(actor, target, attackRadius: 0);
        actor.moveControl.SetPosition(actor.Position + Maths.Unit(target.Position - actor.Position) * MathF.Min(lacking, Speed * GameTime.Step));
    }
}
