namespace Quillmoor;

public sealed partial class HeroActorMoveControl
{
    private const float AlignedDegrees = .1f, TurnAcceleration = .1f, SharpestForcedTurn = 60;

    /// <summary>Frames for which the body has been turning; it turns faster with each.</summary>
    private int rotateCount;

    private bool IsMirrored => Owner.LocalScale is { X: < 0, Y: < 0, Z: < 0 };

    public void ImmediateRotate(Vector3 rotateTargetPosition) => Owner.Turn(Vector3.UnitY, DegreesTo(rotateTargetPosition));

    public void ImmediateRotate(float targetRotationY) => Owner.Angles = Owner.Angles with { Y = targetRotationY };

    public void ImmediateRotateAndStop(Vector3 rotateTargetPosition)
    {
        ImmediateRotate(rotateTargetPosition);
        Stop();
    }

    public void ImmediateRotateAndStop(float targetRotationY)
    {
        ImmediateRotate(targetRotationY);
        Stop();
    }

    /// <summary>Turns on the spot, and then stands.</summary>
    public void SetRotateTargetAngle(Vector3 rotateTargetPosition)
    {
        SetDirectTargetPosition(rotateTargetPosition);
        actor.ChangeState(DegreesTo(rotateTargetPosition) < 0 ? HeroActorStateType.TurnL : HeroActorStateType.TurnR);
    }

    /// <summary>Before a skill: turns to the target if the body looks too far past it.</summary>
    public void SetRotateTargetAngleForStaring(SkillSpec spec)
    {
        if (spec.SkillTarget == SkillTargetType.PartyAll || actor.ActionTargetActor is not { } target) return;
        if (HeroProcedure.GetAngleToTargetEnemy(actor) > actor.HeroActorSpec.StaringAngle) SetRotateTargetAngle(target.Position);
    }

    /// <summary>Steers a walking or running body aside, by at most a distance.</summary>
    public void MoveByForce(Vector3 direction, float distance)
    {
        if (!isMoving) return;
        LoggerQM.Error("MOVE BY FORCE");
        Vector3 position = actor.Position;
        direction.Y = 0;
        if (Maths.Same(direction, default)) return;
        Owner.Turn(Vector3.UnitY, Math.Clamp(DegreesTo(position + direction), -SharpestForcedTurn, SharpestForcedTurn));
        SetPosition(position + actor.Forward * MathF.Min(MoveSpeed * GameTime.Step, distance));
    }

    private void Rotate(float deltaTime)
    {
        if (!isMoving && !State.IsTurnning) return;
        Vector3 position = actor.Position, aim = targetPosition with { Y = position.Y };
        if (IsMirrored) aim += (position - aim) * 2;

        // A point under the feet lies in no direction.
        float diff = Maths.Same(aim, position) ? 0 : DegreesTo(aim);
        if (MathF.Abs(diff) < AlignedDegrees)
        {
            if (State.IsTurnning) Stop();
            rotateCount = 0;
            return;
        }

        rotateCount++;
        float step = actor.CurrentActorSpeed * actor.HeroActorSpec.RotateSpeed * (1 + TurnAcceleration * rotateCount * rotateCount) * deltaTime;
        Owner.Turn(IsMirrored ? -Vector3.UnitY : Vector3.UnitY, Math.Clamp(diff, -step, step));
    }
}
