/*
 * Moves a prop to targetPosition, one turn and one step a frame. SetRunTargetPositionCommon puts
 * the prop in Run_01, and EachFrame works just in that state and outside a pause. Stop makes the
 * prop's own place the target and goes back to LOOP_01, which ends the work until the next run.
 */
namespace Quillmoor;

/// <summary>Runs a prop to its target, as a relic does in the place of its fallen hero.</summary>
public sealed class PropActorMoveControl : ActorMoveControl
{
    private const float RunSpeed = 4, TurnDegreesPerSec = 3960, NearlyReachedSquared = .01f;

    public PropActor actor;
    public float SpeedRatio = 1;

    public override void Stop()
    {
        lastPosition = actor.Position;
        SetDirectTargetPosition(lastPosition);
        StartStand();
    }

    public override void StartStand() => actor.ChangeState(PropAnimationType.LOOP_01);

    public override PathFinderTicket? SetTargetPosition(Vector3 pos, PathFinderTicket? ticket) => PlanPath(actor, pos, ticket);

    public override void SetRunTargetPositionCommon()
    {
        actor.actionControl.ResumeAllAnimation();
        actor.ChangeState(PropAnimationType.Run_01);
    }

    public void ImmediateRotate(Vector3 rotateTargetPosition) =>
        Owner.Turn(Vector3.UnitY, DegreesTo(rotateTargetPosition with { Y = actor.Position.Y }));

    public void ImmediateRotateAndStop(Vector3 rotateTargetPosition)
    {
        ImmediateRotate(rotateTargetPosition);
        Stop();
    }

    protected override void EachFrame()
    {
        if (actor.ActorState != PropAnimationType.Run_01 || actor.Status.IsPaused) return;
        if (!Maths.Same(actor.Position, targetPosition))
        {
            Rotate(GameTime.Step);
            Move(GameTime.Step);
        }

        // At a point of the path that is not its end the prop stays in Run_01 and does not stand.
        if (Maths.Same(actor.Position, targetPosition) && IsPathEnded()) Stop();
    }

    private void Rotate(float deltaTime)
    {
        // With a step of 1/60 s this is 66 degrees, so a half turn takes three frames.
        float most = TurnDegreesPerSec * deltaTime;
        Owner.Turn(Vector3.UnitY, Math.Clamp(DegreesTo(targetPosition with { Y = actor.Position.Y }), -most, most));
    }

    private void Move(float deltaTime)
    {
        Vector3 position = actor.Position, next = position + StepTowardsTarget(actor, SpeedRatio * RunSpeed * deltaTime);
        // Snaps to the exact target when close, so that the comparison in EachFrame can succeed.
        // The limit is a squared distance: .01 stands for .1.
        lastPosition = HasArrived(position, next, targetPosition, NearlyReachedSquared) ? targetPosition : next;
        actor.SetPosition(lastPosition);
    }
}
