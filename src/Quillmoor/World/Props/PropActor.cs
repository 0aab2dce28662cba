namespace Quillmoor;

/// <summary>An actor that is no character: what lies in a level or is held in a hand. <see cref="PropProcedure"/> makes them.</summary>
public sealed partial class PropActor : Actor
{
    private const float CombatScale = .7f;
    private const string PulsingProp = "BuffDefence_01";

    public PropActorActionControl actionControl;
    public PropActorSoundControl soundControl;
    public PropActorMoveControl moveControl;

    /// <summary>To be set before <see cref="Init"/>.</summary>
    public PropActorSpec PropActorSpec;

    /// <summary>The prop goes when its time is over, which is at once unless one was set.</summary>
    public bool destroySelf;

    private float selfDestroyTime;
    private long? realTimeEventId;
    private PropAnimationType? destroySelfAnimation;
    private Effect? particle;

    public PropAnimationType ActorState { get; private set; }

    /// <summary>Makes a prop of a bare model.</summary>
    public static PropActor Attach(SceneObject model)
    {
        // Before its action control, so that a prop which ends with a clip is gone before the next one begins.
        PropActor prop = model.Add<PropActor>();
        prop.BaseModelObjects = model.FindAll<MeshBody>().ConvertAll(mesh => mesh.Owner);
        model.Add(prop.actionControl = new() { actor = prop });
        model.Add(prop.soundControl = new() { propActor = prop });
        model.Add(prop.moveControl = new() { actor = prop });
        model.Child("HitBox_PropActor")?.Add(new PickingHitBox { Type = PickingObjectType.PropActor, AttachedPropActor = prop });
        return prop;
    }

    /// <summary>Places the prop and lets it appear. It takes no taps until its maker says so.</summary>
    public void Init(SceneObject parent, Vector3 pos, Vector3 angle, LevelData? lvData)
    {
        InitBase();
        CommonProcedure.SetParentWithoutRotation(parent, Owner);
        SetContainingLevel(lvData);
        moveControl.Init();
        soundControl.InitForPropActor(PropActorSpec.SoundCount, PropActorSpec.SoundNames);
        particle = Owner.Get<Effect>();
        Owner.Position = pos;
        Owner.Angles = particle is null ? angle : Owner.Angles + angle;
        DisablePicking();
        Owner.LocalScale = new(PropActorSpec.ModelScale * (lvData is { IsLevelForCombat: true } ? CombatScale : 1));
        if (PropActorSpec.UniqueName == PulsingProp) Owner.Add<PropActorPulse>();

        // First, so that a prop on a floor out of view appears without its sound.
        lvData?.LvRendering?.AddRenderedProp(Owner);
        if (particle is null && actionControl.Animation is not null) actionControl.StartBegin();
    }

    /// <summary>The same state again does nothing.</summary>
    public void ChangeState(PropAnimationType newState)
    {
        if (newState == ActorState) return;
        actionControl.PlayAnimation(ClientConstants.PropAnimationNames[(int)newState]);
        ActorState = newState;
    }

    public void ShowMainEffect()
    {
        if (CommonCalculator.IsEmptyOrNoneString(PropActorSpec.EffectMain)) return;
        if (Game.PropActorEffectPreloader.GetEffect(PropActorSpec.EffectMain) is { } effect) CommonProcedure.SetParent(Owner, effect);
        else DebugPellix.LogError("Failed to load resource : " + PropActorSpec.EffectMain);
    }

    public override void Destroy() => Owner.Destroy();

    public void DestroyImmediately() => Destroy();

    public void DestroySelfAfterAnimation(PropAnimationType type) => destroySelfAnimation = type;

    /// <summary>By game time or by the real clock, whichever is first; so the prop also goes in a pause, and on a floor out of view.</summary>
    public void SetSelfDestroyTime(float time)
    {
        selfDestroyTime = time;
        destroySelf = true;
        StopRealTimer();
        realTimeEventId = Game.RealTimeEventManager.RegisterInstantEvent(TimeManager.Now + TimeSpan.FromSeconds(time), Destroy);
    }

    protected override void UpdateChild()
    {
        if (destroySelf) selfDestroyTime -= GameTime.Step;
        bool isTimeOver = destroySelf && selfDestroyTime <= 0;
        bool isLastClipOver = ActorState == destroySelfAnimation && actionControl.Animation is not { IsPlayingAny: true };
        if (isTimeOver || isLastClipOver || particle is { IsAlive: false }) Destroy();
    }

    protected override void Destroyed()
    {
        if (!GameInstance.Exists) return;
        StopRealTimer();
        ContainingLevel?.LvRendering?.RemoveRenderedProp(Owner);
    }

    private void StopRealTimer()
    {
        if (realTimeEventId is { } id) Game.RealTimeEventManager.DeregisterEvent(id, removeAlreadyFired: true);
    }
}
