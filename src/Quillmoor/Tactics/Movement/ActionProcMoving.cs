namespace Quillmoor;

/// <summary>A procedure that takes its body somewhere: by a path around the furniture, or straight, as through a doorway.</summary>
public abstract class ActionProcMoving(MoveType moveType) : ActionProcBase
{
    private PathFinderTicket? pathFinderTicket;

    protected MoveType MoveType => moveType;

    /// <summary>The body holds a load in both arms.</summary>
    protected virtual bool IsCarrying => false;

    protected bool IsWaitingForPath => pathFinderTicket is not null;

    public override void OnAbandon(TacticsContext context) => WithdrawTicket();

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => StopActorAndClearInterrupt(context);

    protected void MoveByPath(HeroActor actor, Vector3 target) => pathFinderTicket =
        IsCarrying ? actor.moveControl.SetWorkTargetPosition(target, pathFinderTicket)
        : moveType == MoveType.RUN ? actor.moveControl.SetRunTargetPosition(target, pathFinderTicket)
        : actor.moveControl.SetWalkTargetPosition(target, pathFinderTicket);

    protected void MoveDirectly(HeroActor actor, Vector3 target, bool isHeightDifferent = true)
    {
        if (IsCarrying) actor.moveControl.SetWorkDirectTargetPosition(target, isHeightDifferent);
        else if (moveType == MoveType.RUN) actor.moveControl.SetRunDirectTargetPosition(target, isHeightDifferent);
        else actor.moveControl.SetWalkDirectTargetPosition(target, isHeightDifferent);
    }

    /// <summary>True on arrival. Until then it keeps the body on course, also when the place moves or the body was stopped.</summary>
    protected bool ReachByPath(HeroActor actor, SceneObject place)
    {
        if (actor.IsAt(place.Position))
        {
            WithdrawTicket();
            return true;
        }

        if (IsWaitingForPath || !IsHeadingFor(actor, place)) MoveByPath(actor, place.Position);
        return false;
    }

    /// <summary>As <see cref="ReachByPath"/>, in a straight line.</summary>
    protected bool ReachDirectly(HeroActor actor, SceneObject place)
    {
        if (actor.IsAt(place.Position)) return true;
        if (!IsHeadingFor(actor, place)) MoveDirectly(actor, place.Position);
        return false;
    }

    /// <summary>A ticket that nobody shows again would hold up everybody's paths.</summary>
    protected void WithdrawTicket()
    {
        if (IsWaitingForPath) Game.PathFinderManager.Withdraw(pathFinderTicket);
        pathFinderTicket = null;
    }

    private static bool IsHeadingFor(HeroActor actor, SceneObject place) =>
        Maths.Same(actor.moveControl.GetFinalDestinationPosition(), place.Position);
}
