/*
 * Makes one jump in two phases. Starting picks a spot on the line through target and body and
 * moves the body there at once; Teleporting waits until the actor's teleport state is over.
 * CurrentState isn't set back, so each run needs a new instance.
 */
namespace Quillmoor;

/// <summary>Blinks away from the target, to somewhere within the reach of the body's skill; past the target if a wall is behind.</summary>
public sealed class ActionProcTeleportToSafeAttackPos : ActionProcBase
{
    private const string TeleportEffect = "Effects/ET_Teleport";
    private const float LeastGain = 1, LeastSqrJump = 5;

    public enum State { Starting, Teleporting }

    public State CurrentState { get; private set; }

    protected override Return DoTickNormal(TacticsContext context) => CurrentState == State.Starting ? DoStarting(context) : DoTeleporting(context);

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) =>
        CurrentState == State.Starting ? StopActorAndClearInterrupt(context) : DoTeleporting(context);

    protected override string StatusLine(TacticsContext context) => "TeleportToSafeAttackPos:" + CurrentState;

    private static Return DoTeleporting(TacticsContext context)
    {
        if (context.OwnerActor.actorState.IsTeleporting) return Return.Running;
        // The count is of attacks from one place, and the body has just left it.
        context.OwnerActor.HeroData.StatAttackCountAtPos = 0;
        return Return.Success;
    }

    private static void Teleport(HeroActor actor, Vector3 destination)
    {
        actor.moveControl.SetPosition(destination);
        actor.moveControl.Stop();
        // The body has moved by now, so a refusal costs only the closing state and the effect.
        if (!ActorStateProcedure.CanStartTeleportEnd(actor))
        {
            LoggerQM.Error("Failed to Teleport end");
            return;
        }

        actor.actionControl.StartTeleportEnd();
        CommonProcedure.CreateInstanceUnder(actor.Owner, TeleportEffect);
    }

    private Return DoStarting(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        SkillSpec? skill = actor.CurrentSkillSpec ?? context.SelectedSkill ?? actor.HeroData.FindMainAttackSkill();
        if (actor.ActionTargetActor is not { } target || !target.Exists() || skill is null || actor.Grid is not { } grid) return Return.Failure;

        Vector3 away = actor.Position - target.Position;
        float near = away.Length() + LeastGain;
        // At distance 3, with body radius 1 and skill distance 8, near is 4 and span is 5, so the
        // spot lies 4 to 9 from the target. With skill distance 2 span is -1, and the spot lies 4
        // to 5 away on the target's other side.
        float span = target.HeroActorSpec.BodyRadius + skill.SkillDistance - near;
        Vector3 offset = Maths.Unit(span < 0 ? -away : away) * (near + MathF.Abs(span) * (float)Game.RandomGenerator.NextDouble());
        foreach (Vector3 side in (ReadOnlySpan<Vector3>)[offset, -offset])
        {
            Vector3 destination = grid.TowardInsideWall(actor.Position, target.Position + side);
            // Both sides are squares, so a jump must be longer than about 2.24. A wall can cut it
            // shorter, and then the opposite side is tried.
            if (Vector3.DistanceSquared(actor.Position, destination) <= LeastSqrJump) continue;
            Teleport(actor, destination);
            CurrentState = State.Teleporting;
            return Return.Running;
        }

        return Return.Failure;
    }
}
