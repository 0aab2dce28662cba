/*
 * Takes one hero through three states in order: a hidden wait, then getting ready at the start
 * point, then the way to the main spot, where the fusion motion begins. Subclasses choose the
 * points and decide in SetOut when to leave; the base class keeps the state and the timer. Both
 * are fields, so each run needs its own instance.
 */
namespace Quillmoor;

/// <summary>A part in a fusion: the hidden hero appears, gets ready, takes its spot and begins its motion. Nothing calls it away.</summary>
public abstract class ActionProcFusionBase(FusionType fusionType, LevelFeatureType featureType, MoveType moveType, float hideWaitTimeInS)
    : ActionProcMoving(moveType)
{
    /// <summary>
    /// Serves the hidden wait first, and is then set to zero so that SetOut can time a wait of its
    /// own.
    /// </summary>
    private float waitElapsedTime;

    public enum State { SearchingInitPos, PreparationForFusion, MovingToFusionMain }

    public State CurrentState { get; private set; }

    protected FusionType FusionType => fusionType;

    /// <summary>
    /// Asked on each tick; null fails the procedure in whatever state it is.
    /// </summary>
    protected abstract SceneObject? StartPoint(LevelFeatureBasicTwoState points);

    protected virtual SceneObject Spot(LevelFeatureBasicTwoState points) => points.EventMains[0]!;

    /// <summary>Asked each frame after the hero has appeared; true once it is on its way to the spot.</summary>
    protected abstract bool SetOut(HeroActor actor, LevelFeatureBasicTwoState points);

    protected virtual void ShowTeleport(LevelActor room, Vector3 position) => EffectProcedure.CreateGenuineFusionTeleportEffect(room, position);

    protected virtual void OnAppeared(HeroActor actor) { }

    protected virtual float FinalYaw(SceneObject spot) => spot.Angles.Y;

    /// <summary>
    /// Each call adds a game step, so more than one call a tick would make the time run too fast. A
    /// time equal to the limit is not yet enough.
    /// </summary>
    protected bool HasWaited(float seconds)
    {
        waitElapsedTime += GameTime.Step;
        return waitElapsedTime > seconds;
    }

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        // Looked up anew on each tick, so a feature that disappears halfway ends the procedure
        // with failure.
        if (actor.Feature(featureType) is not { } points || StartPoint(points) is not { } start)
        {
            LoggerQM.Log("[Fusion] Failed to find fusion feature from " + actor.ContainingLevel?.Spec.UniqueName);
            return Return.Failure;
        }

        switch (CurrentState)
        {
            // A guard runs only when its own state matches, so this one stops advancing the timer
            // once the hero has appeared.
            case State.SearchingInitPos when HasWaited(hideWaitTimeInS):
                Appear(actor, start);
                // Without this the hidden wait would count towards the wait in SetOut.
                waitElapsedTime = 0;
                CurrentState = State.PreparationForFusion;
                break;
            case State.PreparationForFusion when SetOut(actor, points):
                CurrentState = State.MovingToFusionMain;
                break;
            case State.MovingToFusionMain when actor.IsAt(Spot(points).Position):
                actor.moveControl.ImmediateRotate(FinalYaw(Spot(points)));
                actor.actionControl.FusionMotionBegin(fusionType);
                return Return.Success;
        }

        // A change of state also ends here, so the next state is first looked at on the following
        // tick and the whole takes at least three ticks.
        return Return.Running;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => ClearInterruptAndCarryOn(context);

    protected override string StatusLine(TacticsContext context) => $"Fusion:{CurrentState} {fusionType} {MoveType}";

    private void Appear(HeroActor actor, SceneObject point)
    {
        ShowTeleport(actor.Scenery!, point.Position);
        HeroProcedure.RevealHero(actor, point.Position);
        actor.moveControl.SetPosition(point.Position);
        actor.moveControl.ImmediateRotate(point.Angles.Y);
        actor.moveControl.StandUpFromChairBegin(point.Position);
        // Comes last, so that an override finds the hero already placed and turned.
        OnAppeared(actor);
    }
}
