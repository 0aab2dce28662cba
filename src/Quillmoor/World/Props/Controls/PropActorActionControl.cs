/*
 * Follows a prop's state with its clips. PropActor.ChangeState plays the clip and records the
 * state, and EachFrame looks for the moment that clip stops. An ended START_01 leads on to
 * LOOP_01, while an ended END_01 sets IsAnimationCompleted, which stays true from then on. The
 * actor field must be set before the first frame.
 */
namespace Quillmoor;

/// <summary>Takes a prop from appearing through resting to closing. All other clips hold their last pose.</summary>
public sealed class PropActorActionControl : ActorActionControl
{
    public PropActor actor;

    private event Action? OnAnimationEvent_01;

    /// <summary>The closing clip has ended.</summary>
    public bool IsAnimationCompleted { get; private set; }

    public void StartBegin()
    {
        actor.soundControl.PropActorSound_Appearance();
        actor.ChangeState(PropAnimationType.START_01);
    }

    public void LoopBegin() => actor.ChangeState(PropAnimationType.LOOP_01);

    public void EndBegin() => actor.ChangeState(PropAnimationType.END_01);

    public bool IsPlaying(PropAnimationType type) => IsPlaying(ClientConstants.PropAnimationNames[(int)type]);

    public void AddAnimationEvent01Handler(Action action) => OnAnimationEvent_01 += action;

    public void ClearAnimationEvent01Handler() => OnAnimationEvent_01 = null;

    public void PropActorAction_AnimationEvent_01() => OnAnimationEvent_01?.Invoke();

    protected override void Created()
    {
        base.Created();
        Animation?.On(nameof(PropActorAction_AnimationEvent_01), PropActorAction_AnimationEvent_01);
    }

    protected override void EachFrame()
    {
        base.EachFrame();
        // While the clip of the current state still plays there is nothing to do. Below this line
        // it has ended.
        if (IsPlaying(actor.ActorState)) return;
        if (actor.ActorState == PropAnimationType.END_01) IsAnimationCompleted = true;
        else if (actor.ActorState == PropAnimationType.START_01) LoopBegin();
    }
}
