/*
 * Makes the broker stand up from his chair and then raise his arms. The second step starts one
 * clip on entry, answers Running while it plays, and then starts the loop and reports Success.
 * NPCSummonGate waits for that loop, so changing the clip here means changing it there.
 */
namespace Quillmoor;

public sealed class TacticsActionMercenaryBrokerOpenGate : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) =>
        new(new ActionProcInnStandUpFromChair(), new ActionProcMercenaryBrokerOpenGate());
}

/// <summary>Raises the arms and leaves them there. No call breaks it off.</summary>
public sealed class ActionProcMercenaryBrokerOpenGate : ActionProcBase
{
    private static readonly string Start = HeroAnimationType.BATTLECRYSTART_01.ClipName(), Loop = HeroAnimationType.BATTLECRYLOOP_01.ClipName();

    public override void OnStateStart(TacticsContext context) => context.OwnerActor.actionControl.PlayAnimation(Start);

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActorActionControl action = context.OwnerActor.actionControl;
        if (action.IsPlaying(Start)) return Return.Running;
        // Started in the same tick that reports Success, so the loop goes on playing after the
        // action is over.
        action.PlayAnimation(Loop);
        return Return.Success;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => ClearInterruptAndCarryOn(context);
}
