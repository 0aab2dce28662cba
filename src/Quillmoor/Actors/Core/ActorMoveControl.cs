namespace Quillmoor;

/// <summary>Where a body is heading, and by which waypoints. Moving there is left to heroes and props themselves.</summary>
public class ActorMoveControl : SceneComponent
{
    /// <summary>The next waypoint, or the goal.</summary>
    public Vector3 targetPosition;

    /// <summary>The body goes along the straight line to its target, not the way it faces.</summary>
    public bool isHeightDifferent;

    /// <summary>The waypoints after the target, the next one on top.</summary>
    public readonly Stack<Vector3> pathStack = [];
    public Vector3 lastPosition;
    public bool isFlyActivated;
    public bool isSitMoveActivated;
    public bool isStandUpFromChairMoveActivated;

    /// <summary>Degrees from 0 to 360: 0 faces +z, 90 faces +x.</summary>
    public static float CalculateTargetAngle(Vector3 targetPos, Vector3 curPos)
    {
        Vector3 way = targetPos - curPos;
        if (Maths.Same(way, default)) return 0;

        // Not an arc cosine: near the z axis that is too coarse to tell when a turn is finished.
        float angle = float.RadiansToDegrees(MathF.Atan2(new Vector2(way.X, way.Y).Length(), way.Z));
        return way.X < 0 ? 360 - angle : angle;
    }

    public void Init()
    {
        isFlyActivated = false;
        SetDirectTargetPosition(ClientConstants.InvalidPosition);
    }

    public virtual void Stop() { }

    public virtual void StartStand() { }

    /// <summary>Plans a way. A ticket that comes back means that there is none yet, and that the call is to be repeated with it.</summary>
    public virtual PathFinderTicket? SetTargetPosition(Vector3 pos, PathFinderTicket? ticket) => null;

    public virtual void SetRunTargetPositionCommon() { }

    public void SetDirectTargetPosition(Vector3 pos, bool isHeightDifferent = false)
    {
        targetPosition = pos;
        pathStack.Clear();
        this.isHeightDifferent = isHeightDifferent;
    }

    public void SetRunDirectTargetPosition(Vector3 pos, bool isHeightDifferent = false)
    {
        SetDirectTargetPosition(pos, isHeightDifferent);
        SetRunTargetPositionCommon();
    }

    public PathFinderTicket? SetRunTargetPosition(Vector3 pos, PathFinderTicket? ticket)
    {
        PathFinderTicket? waiting = SetTargetPosition(pos, ticket);
        if (waiting is null) SetRunTargetPositionCommon();
        return waiting;
    }

    /// <summary>If the path goes on, its next waypoint becomes the target.</summary>
    public bool IsPathEnded()
    {
        if (pathStack.Count == 0) return true;
        targetPosition = pathStack.Pop();
        return false;
    }

    public Vector3 GetFinalDestinationPosition()
    {
        Vector3 last = targetPosition;
        foreach (Vector3 waypoint in pathStack) last = waypoint;
        return last;
    }

    /// <summary>A step towards the target: the way the body faces, or straight if that lies at another height or within the step.</summary>
    /// <param name="dir">-1 to go backwards.</param>
    protected Vector3 StepTowardsTarget(Actor actor, float length, int dir = 1)
    {
        Vector3 left = targetPosition - actor.Position;
        return left.Length() < length ? left : (isHeightDifferent ? Maths.Unit(left) : actor.Forward) * dir * length;
    }

    /// <summary>Whether a step has passed the target, or has begun close enough to count as arriving.</summary>
    protected bool HasArrived(Vector3 from, Vector3 to, Vector3 target, float nearSquared)
    {
        Vector3 before = target - from, after = target - to;
        if (!isHeightDifferent) before.Y = after.Y = 0;
        float squaredDistance = isHeightDifferent ? Vector3.DistanceSquared(from, targetPosition) : before.LengthSquared();
        return Vector3.Dot(Maths.Unit(before), Maths.Unit(after)) <= 0 || squaredDistance < nearSquared;
    }

    /// <summary>The shorter way round; negative to the left.</summary>
    protected float DegreesTo(Vector3 point)
    {
        float diff = CalculateTargetAngle(point, Owner.Position) - Owner.Angles.Y;
        return MathF.Abs(diff) > 180 ? diff - MathF.CopySign(360, diff) : diff;
    }

    /// <summary>Over the grid of the actor's level; straight, where there is none.</summary>
    protected PathFinderTicket? PlanPath(Actor actor, Vector3 pos, PathFinderTicket? ticket)
    {
        pathStack.Clear();
        if (actor.ContainingLevel?.LvRendering?.BoxConnector.PropMatrix is not { } grid)
        {
            SetDirectTargetPosition(pos);
            return null;
        }

        if (grid.FindPath(pathStack, actor.Position, pos, ticket) is { } waiting)
        {
            Stop();
            return waiting;
        }

        if (IsPathEnded()) LoggerQM.Error("Still Zero Stack size;;");
        return null;
    }
}
