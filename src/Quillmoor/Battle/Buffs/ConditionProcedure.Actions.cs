/*
 * Supplies the steps by which a body enters and leaves a condition. The private ones are paired in
 * the condition list and run by ConditionProcedure.Add and Remove: the enter step runs before the
 * condition is set on the body, and only if it was not set already; the leave step runs after it
 * has been cleared. Slumber and Bind are public and stand outside that list.
 */
namespace Quillmoor;

// Death ends all conditions too: their looks and limits go, but the body must not stand up or fight on.
public static partial class ConditionProcedure
{
    public static void AddSlumber(HeroActor defender, HeroActor attacker)
    {
        defender.ChangeState(HeroActorStateType.Slumber);
        defender.Tactics.SuspendTactics();
    }

    public static void RemoveSlumber(HeroActor defender)
    {
        // For a dead body the tactics stay suspended and the state stays as it is.
        if (!defender.AmIAlive) return;
        defender.Tactics.ResumeTactics();
        defender.moveControl.StartStand();
    }

    public static void AddBind(HeroActor defender, HeroActor attacker) => defender.On(LimitedAction.Move);

    public static void RemoveBind(HeroActor defender) => defender.Off(LimitedAction.Move);

    private static bool IsDown(HeroActor actor) => actor.actorState.type == HeroActorStateType.Down;

    private static void AddStun(HeroActor defender, HeroActor attacker)
    {
        // A body that lies on the floor keeps its Down state, and only its tactics are suspended.
        if (!IsDown(defender)) defender.ChangeState(HeroActorStateType.Stun);
        defender.Tactics.SuspendTactics();
    }

    private static void RemoveStun(HeroActor defender)
    {
        if (!defender.AmIAlive) return;
        defender.Tactics.ResumeTactics();
        // Asked again here because the body may have gone down, or got up, since the stun began;
        // one that is down must not be made to stand by the end of a stun.
        if (!IsDown(defender)) defender.moveControl.StartStand();
    }

    private static void AddPetrify(HeroActor defender, HeroActor attacker)
    {
        defender.Tactics.SuspendTactics();
        defender.PlayAnimation(false);
        defender.WearPetrify();
        defender.On(LimitedAction.Skill);
    }

    private static void RemovePetrify(HeroActor defender)
    {
        // Animation, look and skills are given back to a dead body too; only the tactics need a
        // living one.
        defender.PlayAnimation(true);
        defender.RemovePetrify();
        if (defender.AmIAlive) defender.Tactics.ResumeTactics();
        defender.Off(LimitedAction.Skill);
    }

    private static void AddFreezing(HeroActor defender, HeroActor attacker) => defender.WearFreezing();

    private static void RemoveFreezing(HeroActor defender) => defender.RemoveFreezing();

    private static void AddConfusion(HeroActor defender, HeroActor attacker) => ChooseTargetAnew(defender);

    private static void RemoveConfusion(HeroActor defender) => ChooseTargetAnew(defender);

    /// <summary>
    /// Serves both the start and the end of confusion, since a target chosen before the change must
    /// not be kept after it.
    /// </summary>
    private static void ChooseTargetAnew(HeroActor actor)
    {
        // Comes before the check below, so a dead or idle body loses its target as well.
        actor.TargetChange(null);

        // Who has been told to stand still stays so.
        if (!actor.AmIAlive || actor.Tactics.ActiveTactics is null) return;
        // Stopping and starting makes the running tactics begin again without the old target.
        actor.HeroData.StopTactics();
        actor.HeroData.StartTactics();
    }

    private static void AddSilence(HeroActor defender, HeroActor attacker) => defender.On(LimitedAction.Skill);

    private static void RemoveSilence(HeroActor defender) => defender.Off(LimitedAction.Skill);

    private static void AddPoison(HeroActor defender, HeroActor attacker) => defender.WearPoison();

    private static void RemovePoison(HeroActor defender) => defender.RemovePoison();

    private static void AddBurn(HeroActor defender, HeroActor attacker) => defender.WearBurn();

    private static void RemoveBurn(HeroActor defender) => defender.RemoveBurn();

    private static void AddFury(HeroActor defender, HeroActor attacker) => defender.WearFury();

    private static void RemoveFury(HeroActor defender) => defender.RemoveFury();

    /// <summary>A blow that has begun is finished first.</summary>
    private static void AddAggro(HeroActor defender, HeroActor attacker)
    {
        // A restart would cut the blow short, so the active tactics are set as the preemptive ones
        // instead.
        if (defender.actorState.IsAttacking) defender.Tactics.SetPreemptiveTactics(defender.Tactics.ActiveTactics);
        else defender.Tactics.RestartTactics();
    }

    /// <summary>
    /// Both aggro conditions enter by the same step, and the list gives neither a leave step.
    /// </summary>
    private static void AddClearAggro(HeroActor defender, HeroActor attacker) => AddAggro(defender, attacker);
}
