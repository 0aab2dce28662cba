/*
 * Slides a body while a clip plays. A Begin method sets the target and the state, events of the
 * clip raise and lower a flag, and the step methods, run once a frame by the main loop, move the
 * body only while both flag and state allow it. A knock-back has no Begin method: its event sets
 * target and flag together. The fusion step needs neither flag nor target.
 */
namespace Quillmoor;

// Movements in which a clip, not the legs, carries the body: onto a seat and off it, backwards from a blow, sideways in a fusion.
public sealed partial class HeroActorMoveControl
{
    public const float SitDistancePerSec = 2.5f;

    /// <summary>A knocked body flies as far as its speed takes it in this time.</summary>
    private const float FlightSeconds = 1f / 3;

    public float flyDistancePerSec;

    private float standUpFromChairDistancePerSec = SitDistancePerSec;

    /// <summary>Sits down backwards.</summary>
    public void SitBegin(Vector3 position)
    {
        // Lowered first, so that a flag left up by an interrupted clip can't start the slide
        // before the new clip's event.
        isSitMoveActivated = false;
        SetDirectTargetPosition(position);
        actor.ChangeState(HeroActorStateType.Sit, HeroActorSitStartType.Start);
    }

    public void StandUpFromChairBegin(Vector3 position, float moveSpeed = SitDistancePerSec)
    {
        isStandUpFromChairMoveActivated = false;
        standUpFromChairDistancePerSec = moveSpeed;
        SetDirectTargetPosition(position);
        // A seated body leaves its state; any other enters the sit state at its end phase.
        if (State.IsSitting) State.ExitState();
        else actor.ChangeState(HeroActorStateType.Sit, HeroActorSitStartType.End);
    }

    public void ActorMove_SitStartBegin() => isSitMoveActivated = true;

    public void ActorMove_SitStartFinish() => isSitMoveActivated = false;

    public void ActorMove_SitEndBegin() => isStandUpFromChairMoveActivated = true;

    public void ActorMove_SitEndFinish() => isStandUpFromChairMoveActivated = false;

    /// <summary>The moment in which a knocked body leaves the ground. It never lands in a wall.</summary>
    public void ActorMove_DownStart()
    {
        Vector3 position = actor.Position, flight = default;
        if (!actor.Status.IsKnockBackFlyDisabled)
        {
            // Taken from the facing before the turn below. At a speed of 6 the body flies 6 / 3 =
            // 2 units backwards.
            flight = -actor.Forward * flyDistancePerSec * FlightSeconds;
            ImmediateRotate(actor.actionControl.powerfulHitEnemyPosition);
        }

        Vector3 landing = actor.Grid?.TowardInsideWall(position, position + flight) ?? position + flight;
        // Aims at the landing point mirrored through the body, so that its back is towards the
        // landing and the backward steps of Fly lead there.
        ImmediateRotate(position + (position - landing));
        SetDirectTargetPosition(landing);
        isFlyActivated = true;
    }

    protected override void Created()
    {
        if (Owner.Find<ClipPlayer>(inactive: true) is not { } clips) return;
        // The method's name is the event's name, so renaming one of these methods cuts it off from
        // its clips.
        clips.On(nameof(ActorMove_SitStartBegin), ActorMove_SitStartBegin);
        clips.On(nameof(ActorMove_SitStartFinish), ActorMove_SitStartFinish);
        clips.On(nameof(ActorMove_SitEndBegin), ActorMove_SitEndBegin);
        clips.On(nameof(ActorMove_SitEndFinish), ActorMove_SitEndFinish);
        clips.On(nameof(ActorMove_DownStart), ActorMove_DownStart);
    }

    private void Sit(float deltaTime)
    {
        if (!isSitMoveActivated || !State.IsStartSitting || IsReachedToTargetPosition()) return;
        float step = SitDistancePerSec * deltaTime;
        // The last step goes straight to the seat. At 2.5 units a second and a frame of 0.02
        // seconds a step is 0.05, so from 0.03 away the body is put on the target instead of
        // passing it.
        StepTo(Vector3.Distance(actor.Position, targetPosition) < step ? targetPosition : actor.Position - actor.Forward * step);
    }

    private void StandUpFromChair(float deltaTime)
    {
        if (!isStandUpFromChairMoveActivated || !State.IsStandingUpFromChair || IsReachedToTargetPosition()) return;
        // Goes where the body faces, not towards the target; StepTo snaps to the target on
        // arrival.
        StepTo(actor.Position + actor.Forward * standUpFromChairDistancePerSec * deltaTime);
    }

    private void Fly(float deltaTime)
    {
        if (!isFlyActivated || !State.IsFlyingBack) return;
        Move(deltaTime, flyDistancePerSec, dir: -1);
        if (IsReachedToTargetPosition() && IsPathEnded()) isFlyActivated = false;
    }

    private void FusionMove(float deltaTime)
    {
        if (!State.IsFusioning) return;
        // Along the world's X axis, whichever way the body faces.
        Vector3 direction = State.IsFusioningL ? Vector3.UnitX : -Vector3.UnitX;
        SetPosition(actor.Position + direction * actor.HeroActorSpec.FusionMoveSpeed * actor.CurrentActorSpeed * deltaTime);
    }
}
