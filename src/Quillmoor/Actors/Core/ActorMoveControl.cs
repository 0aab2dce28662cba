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
}
