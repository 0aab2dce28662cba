namespace Quillmoor;

/// <summary>Turns what a body is asked to do into its states, and receives the events of its skill clips.</summary>
public sealed class HeroActorActionControl : ActorActionControl
{
    private const float DefaultFlySpeed = 4;

    public HeroActor actor;
    public ActorActionBoxConnector boxConnector;

    /// <summary>Where the last knock-back has come from.</summary>
    public Vector3 powerfulHitEnemyPosition;

    /// <summary>Null while no dungeon is being played.</summary>
    public static ModuleDungeonPlayingUIBase? PlayingDungeonUI =>
        ModuleDungeonControllerProcedure.DungeonControllerByPlayingStatus()?.GetUIController().PlayingUI;

    /// <summary>Out of view, only clips with events that matter need to run.</summary>
    public override bool IsActiveAnimatingState =>
        actor.ContainingLevel is not { Status.IsMainCamVisible: false }
        || actor.actorState is not { } state
        || !(state.IsStanding || state.IsWalking || state.IsIdle || state.IsRunning || state.IsTurnning);

    public void IdleMotionBegin() => actor.ChangeState(HeroActorStateType.Idle);

    public void SitIdleMotionBegin() => BlendAnimation(HeroAnimationType.IDLE_01.ClipName());

    public void DrinkingMotionBegin()
    {
        if (!ActorStateProcedure.IsDrinkable(actor)) return;
        actor.ChangeState(HeroActorStateType.Drinking);
        actor.CreateDrinkProp();
    }

    /// <summary>The hero must have a bed.</summary>
    public void SleepBegin() =>
        actor.ChangeState(actor.HeroData.UsingBed!.BedType == LevelFeatureType.SleepL ? HeroActorStateType.SleepL : HeroActorStateType.SleepR);

    public void StandUpFromBedBegin()
    {
        if (actor.actorState.IsSleeping) actor.actorState.ExitState();
    }

    public void BattleCry() => actor.ChangeState(HeroActorStateType.BattleCry);

    public void FusionMotionBegin(FusionType type) => actor.ChangeState(type switch
    {
        FusionType.Left => HeroActorStateType.FusionL,
        FusionType.Right => HeroActorStateType.FusionR,
        _ => HeroActorStateType.FusionMain,
    });

    public void StartTeleportEnd() => actor.ChangeState(HeroActorStateType.Teleport);

    /// <summary>The cool-down begins anew even if the body is in no state to attack.</summary>
    public void UseSkill(SkillSpec skillSpec)
    {
        actor.CurrentSkillSpec = skillSpec;
        actor.Status.ResetSkillCool(skillSpec);
        if (!actor.Status.IsUsingFakeSkill) actor.HeroData.StatAttackCountAtPos++;
        if (!actor.actorState.IsAttackable) DebugPellix.Log("Is Not Attackable! " + actor.instanceID);
        else if (skillSpec.UsePickingCancel) UseSkillWithWarmUp();
        else UseSkillDirectly(skillSpec);
    }

    /// <summary>Of the body's current skill.</summary>
    public void UseSkillWithWarmUp() => actor.ChangeState(HeroActorStateType.AttackWithWarmUp);

    public void UseSkillDirectly(SkillSpec skillSpec)
    {
        ProcessSkillEffect(skillSpec);
        actor.ChangeState(HeroActorStateType.Attack);
        HeroActorSkillMoveHandlerProcedure.TryStartMoveHandler(actor, skillSpec);
    }

    /// <summary>What a skill does before its clip has hit: the buff on oneself, and the turn to the target.</summary>
    public void ProcessSkillEffect(SkillSpec skillSpec)
    {
        if (skillSpec is { TargetBuffSpec: not null, SkillTarget: SkillTargetType.Self }) actor.buffControl.SelfBuff();
        if (actor.ActionTargetActor is { AmIAlive: true } target && target != actor && skillSpec.SkillTarget != SkillTargetType.PartyAll)
            actor.moveControl.ImmediateRotate(target.Position);
    }

    public void StartHit(bool byActiveSkill)
    {
        if (actor.actorState.IsStanding) actor.ChangeState(HeroActorStateType.Hit, byActiveSkill);
    }

    public void StartPowerfullyHit(Vector3 enemyPosition, bool byActiveSkill, bool byKilled) =>
        StartPowerfullyHit(enemyPosition, DefaultFlySpeed, byActiveSkill, byKilled);

    public void StartPowerfullyHit(Vector3 enemyPosition, float moveSpeed, bool byActiveSkill, bool byKilled)
    {
        powerfulHitEnemyPosition = enemyPosition;
        actor.moveControl.flyDistancePerSec = moveSpeed;
        if (byKilled || actor.actorState.IsKnockbackable) actor.ChangeState(HeroActorStateType.Down, byActiveSkill);
    }

    /// <summary>Flinches under a finger; the state stays.</summary>
    public void StartPickingAnimation(bool blend)
    {
        if (blend) BlendAnimation(HeroAnimationType.HIT_01.ClipName());
        else PlayAnimation(HeroAnimationType.HIT_01.ClipName());
    }

    public void ActorAction_LogicalTargetHit() => actor.skillHandler.HeroActor_SkillHandler();

    public void ActorAction_WarningStart() => PlayingDungeonUI?.ShowWarning(actor);

    public void ActorAction_WarningEnd() => PlayingDungeonUI?.HideWarning(actor);

    protected override void Created()
    {
        base.Created();
        Animation?.On(nameof(ActorAction_LogicalTargetHit), ActorAction_LogicalTargetHit);
        Animation?.On(nameof(ActorAction_WarningStart), ActorAction_WarningStart);
        Animation?.On(nameof(ActorAction_WarningEnd), ActorAction_WarningEnd);
    }
}
