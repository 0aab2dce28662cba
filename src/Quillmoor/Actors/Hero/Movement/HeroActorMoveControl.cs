namespace Quillmoor;

/// <summary>Takes a body along its path, at the pace of its state, and lets it stand when it has arrived. Positions are those of the world.</summary>
public sealed partial class HeroActorMoveControl : ActorMoveControl
{
    public HeroActor actor;

    /// <summary>The pushes of this frame.</summary>
    private Vector3 influenceVector;

    public Vector3 LastPosition => lastPosition;

    public bool isMoving => State.IsWalking || State.IsRunning;

    private HeroActorState State => actor.actorState;

    private float GaitSpeed => State.IsRunning ? actor.HeroActorSpec.RunSpeed : actor.HeroActorSpec.WalkSpeed;

    private float MoveSpeed => GaitSpeed * actor.CurrentActorSpeed;

    public override PathFinderTicket? SetTargetPosition(Vector3 pos, PathFinderTicket? ticket) => PlanPath(actor, pos, ticket);

    public PathFinderTicket? SetWalkTargetPosition(Vector3 position, PathFinderTicket? ticket)
    {
        PathFinderTicket? waiting = SetTargetPosition(position, ticket);
        if (waiting is null) SetWalkTargetPositionCommon();
        return waiting;
    }

    public PathFinderTicket? SetWorkTargetPosition(Vector3 position, PathFinderTicket? ticket)
    {
        PathFinderTicket? waiting = SetTargetPosition(position, ticket);
        if (waiting is null) SetWorkTargetPositionCommon();
        return waiting;
    }

    public void SetWalkDirectTargetPosition(Vector3 position, bool isHeightDifferent = false)
    {
        SetDirectTargetPosition(position, isHeightDifferent);
        SetWalkTargetPositionCommon();
    }

    public void SetWorkDirectTargetPosition(Vector3 position, bool isHeightDifferent = false)
    {
        SetDirectTargetPosition(position, isHeightDifferent);
        SetWorkTargetPositionCommon();
    }

    /// <summary>Runs, or walks if it can't run; false if it can do neither. May be called in every frame: a gait that is right goes on.</summary>
    public bool HurryStraightTo(Vector3 position)
    {
        bool canRun = ActorStateProcedure.IsRunnable(actor);
        if (isMoving && State.IsRunning == canRun) SetDirectTargetPosition(position);
        else if (canRun) SetRunDirectTargetPosition(position);
        else if (ActorStateProcedure.IsWalkable(actor)) SetWalkDirectTargetPosition(position);
        else return false;
        return true;
    }

    public override void SetRunTargetPositionCommon() => LeavePosition(HeroActorStateType.Run);

    public void SetWalkTargetPositionCommon() => LeavePosition(HeroActorStateType.Walk);

    public void SetWorkTargetPositionCommon() => actor.ChangeState(HeroActorStateType.Work);

    /// <summary>For skills that carry the body themselves: the state stays.</summary>
    public PathFinderTicket? SetSkillMoveTargetPosition(Vector3 position, PathFinderTicket? ticket)
    {
        ImmediateRotate(position);
        return SetTargetPosition(position, ticket);
    }

    public void SetSkillMoveDirectTargetPosition(Vector3 position)
    {
        ImmediateRotate(position);
        SetDirectTargetPosition(position);
    }

    /// <summary>One more waypoint, after all others.</summary>
    public void AddTargetPosition(Vector3 pos) => ReplacePath([.. pathStack, pos], shift: default);

    /// <summary>Shifts the target and the whole path, for a level that has moved.</summary>
    public void ChangeTargetPosition(Vector3 diff)
    {
        targetPosition += diff;
        ReplacePath([.. pathStack], diff);
    }

    public void SetPosition(Vector3 pos)
    {
        actor.SetPosition(pos);
        lastPosition = pos;
    }

    public override void Stop()
    {
        lastPosition = actor.Position;
        SetDirectTargetPosition(lastPosition);
        StartStand();
    }

    /// <summary>The tactics say whether the body stands at ease or on guard; without any, the level does.</summary>
    public override void StartStand()
    {
        bool isOnGuard = actor.Tactics.ActiveTactics is { } tactics
            ? tactics.StandType == ActorStandType.Battle
            : actor.ContainingLevel is { IsInnLevel: false };
        if (isOnGuard && !State.IsBattleStanding) actor.ChangeState(HeroActorStateType.BStand);
        else if (!isOnGuard && !State.IsInnStanding) actor.ChangeState(HeroActorStateType.Stand);
    }

    public bool IsReachedToTargetPosition() => Maths.Same(actor.Position, targetPosition);

    /// <summary>Who runs arrives from a little further away.</summary>
    public bool IsPassedByOrNearlyReachedToTarget(Vector3 lastPosition, Vector3 pos, Vector3 target) => HasArrived(lastPosition, pos, target,
        State.IsRunning ? ClientConstants.RunTargetPositionDistanceError : ClientConstants.WalkTargetPositionDistanceError);

    /// <summary>A push from a neighbour. It counts in this frame only.</summary>
    public void AddInfluenceVector(Vector3 infv) => influenceVector += infv;

    /// <summary>One step towards the target: the way the body faces, or with a direction of -1 backwards.</summary>
    public void Move(float deltaTime, float distancePerSec, int dir)
    {
        if (IsReachedToTargetPosition()) return;
        float step = distancePerSec * deltaTime;
        Vector3 position = actor.Position, move = StepTowardsTarget(actor, step, dir), next = position + move;
        if (influenceVector != default)
        {
            Vector3 pushed = position + Maths.Unit(move + influenceVector * move.Length()) * step;
            influenceVector = default;
            if (CanBePushedTo(pushed)) next = pushed;
        }

        StepTo(next);
    }

    /// <summary>A task, so that the body moves after all decisions of the frame and before its clips are posed.</summary>
    protected override void Started() => RunPausing(MoveEachFrame());

    protected override void LateFrame() => influenceVector = default;

    private IEnumerator<Wait> MoveEachFrame()
    {
        while (true)
        {
            yield return Wait.Frame;
            if (actor.actorState is null || actor.Status.IsPaused) continue;
            float deltaTime = GameTime.Step;
            FusionMove(deltaTime);
            Rotate(deltaTime);
            FollowPath(deltaTime);
            Fly(deltaTime);
            Sit(deltaTime);
            GiveWay(deltaTime);
            StandUpFromChair(deltaTime);
            if (State.IsInnStanding && actor.Tactics.ActiveTactics is null) StartStand();
        }
    }

    private void FollowPath(float deltaTime)
    {
        if (!isMoving) return;
        actor.actionControl.Animation?.GroundSpeed = GaitSpeed / MathF.Abs(Owner.WorldScale.Z);
        Move(deltaTime, MoveSpeed, dir: 1);
        if (IsReachedToTargetPosition() && IsPathEnded()) Stop();
    }

    /// <summary>For a body that has not used its pushes in walking.</summary>
    private void GiveWay(float deltaTime)
    {
        if (influenceVector == default) return;
        Vector3 pushed = actor.Position + Maths.Unit(influenceVector) * actor.HeroActorSpec.WalkSpeed * deltaTime;
        influenceVector = default;
        SetPosition(CanBePushedTo(pushed) ? pushed : actor.Position);
    }

    /// <summary>Nobody is pushed out of sight. Whoever has walked there makes way as anywhere.</summary>
    private bool CanBePushedTo(Vector3 position) =>
        actor.Grid is not { } grid || (grid.IsInSight(actor.Position) ? grid.IsInSight(position) : grid.IsValidPosition(position));

    /// <summary>Only the end of a path is snapped to. Its waypoints lie a cell apart, and a snap to each would make the body stutter.</summary>
    private void StepTo(Vector3 next)
    {
        bool arrives = IsPassedByOrNearlyReachedToTarget(lastPosition, next, targetPosition) && IsPathEnded();
        SetPosition(arrives ? targetPosition : next);
    }

    private void LeavePosition(HeroActorStateType gait)
    {
        actor.ChangeState(gait);
        actor.HeroData?.StatAttackCountAtPos = 0;
    }

    private void ReplacePath(Vector3[] waypoints, Vector3 shift)
    {
        pathStack.Clear();
        for (int i = waypoints.Length - 1; i >= 0; i--) pathStack.Push(waypoints[i] + shift);
    }
}
