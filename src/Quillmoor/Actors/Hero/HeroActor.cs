namespace Quillmoor;

/// <summary>The body of a hero, monster, member of the staff or citizen. It ties the parts together and is always in one state.</summary>
public sealed partial class HeroActor : Actor
{
    public HeroActorMoveControl moveControl;
    public HeroActorActionControl actionControl;
    public HeroActorSoundControl soundControl;
    public HeroActorBuffControl buffControl;
    public HeroActorSkillHandler skillHandler;
    public HeroActorEffectManager EffectManager;
    public AggroPointControl AggroPointControl;
    public TacticsContext Tactics;
    public HeroActorSpec HeroActorSpec;

    /// <summary>A body that is only shown in a window has none.</summary>
    public HeroData HeroData;

    /// <summary>The icons on the skill button of a party's hero.</summary>
    public BuffIconGroupControl? buffIconController;

    /// <summary>Where projectiles start.</summary>
    public SceneObject projectile;

    private HeroActorState? finalizedState;

    public HeroActorState actorState { get; private set; } = null!;

    /// <summary>Multiplies the speed of clips, steps and turns.</summary>
    public float CurrentActorSpeed { get; private set; } = 1;

    public bool IsInWorkingParty => HeroData?.WorkingDungeonPartyInfo?.workingParty is not null;

    public void Init()
    {
        InitBase();
        TargetChange(null);
        targetedActors = 0;
        moveControl.Init();

        // Not started: the figure stands by itself, and a body that is nowhere yet has nothing to say.
        actorState = new HeroActorStateStand(this);
        moveControl.Stop();
        AmIAlive = true;
        isKilled = false;
        CurrentActorSpeed = 1;
        EnablePicking();
        skillHandler.Init(this);
        AggroPointControl = new(this);
        InitEffectSystem();
        SetDefaultClickEventHandler();
    }

    public void InitEffectSystem() => EffectManager = new(this);

    /// <summary>Always makes a new state, also of the same type. A petrified body stays as it is.</summary>
    /// <param name="param">See <see cref="ActorStateProcedure.CreateNewState"/>.</param>
    public void ChangeState(HeroActorStateType newType, object? param = null)
    {
        if (Is(UnusualCondition.Petrify)) return;
        FinalizeState();
        if (ActorStateProcedure.CreateNewState(newType, this, param) is not { } state) return;
        actorState = state;
        state.StartState();
    }

    /// <summary>Once for each state, even if it changes the state again while it ends.</summary>
    public void FinalizeState()
    {
        if (finalizedState == actorState) return;
        finalizedState = actorState;
        actorState.FinalizeState();
    }

    /// <summary>False freezes the body; true lets it go on, with its default clip.</summary>
    public void PlayAnimation(bool b)
    {
        actionControl.PlayAnimation(b);
        Status.SetIsPaused(!b);
    }

    public void SetAnimSpeed(float speed)
    {
        CurrentActorSpeed = speed;
        if (this.Exists()) actionControl.Animation?.Speed = speed;
    }

    public static void DeleteAnimationClip(ClipPlayer animation, string clipID) => animation.Remove(clipID);

    /// <summary>Ends the use of an active skill that the tactics have left unfinished.</summary>
    public void ClearOldStatus()
    {
        if (Status.IsUsingActiveSkill) HeroData.ActiveSkillController.RemoveUsingActiveSkillStatus();
    }

    protected override void UpdateChild()
    {
        if (HeroData is null)
        {
            if (actorState is { IsBattleCrying: true }) actorState.UpdateState();
            return;
        }

        RemoveIfSlainMonster();
        if (!Status.IsPaused) actorState?.UpdateState();
        if (IsInWorkingParty && !Status.IsHidden) CheckBoost();
    }

    protected override void Destroyed()
    {
        SetIsRemoving();
        if (!GameInstance.Exists) return;
        FinalizeState();
        DestroyPickingNoti();
        InnHeadEvent?.ClearAll();
        DestroySleepEffect();
        EffectManager?.UnloadEffects();
        if (HeroData is { } hero && (hero.Actor == this || !hero.Actor.Exists())) ReservedLevelToMoveIn?.RemoveHeroFromReservation(hero);
    }
}
