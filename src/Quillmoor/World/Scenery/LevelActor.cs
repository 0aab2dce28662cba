namespace Quillmoor;

/// <summary>The scenery of one level. Rooms with a life of their own derive from it.</summary>
public partial class LevelActor : SceneComponent
{
    private const float InnRoomHeight = 6.3f, HuntingFloorHeight = 6.8f;

    private readonly SceneObject?[] features = new SceneObject?[(int)LevelFeatureType.COUNT];
    private ClipPlayer? animationCache;
    private bool isLoaded;

    public LevelData? LvData;

    /// <summary>Drawn wherever the camera is.</summary>
    public bool IsForceEnableRender;

    /// <summary>Where interface parts of the level may stand on the view's picture: x the lowest, y the highest place.</summary>
    public Vector2 UiLimit;

    public LevelActor() => EffectManager = new(this);

    /// <summary>What the names of the level's clips begin with.</summary>
    public string ModelName { get; private set; } = "";

    /// <summary>The template of the same room whose walls are shown.</summary>
    public string Dress { get; private set; } = "";

    public LevelActorBoxConnector BoxConnector { get; private set; } = null!;

    /// <summary>Stands at the height of the floor.</summary>
    public SceneObject BottomBaseObject { get; private set; } = null!;

    public LevelActorEffectManager EffectManager { get; }

    /// <summary>Only stages of dungeons have one.</summary>
    public DustControl? DungeonDustControl { get; private set; }

    /// <summary>Given to a stage by whoever builds it.</summary>
    public LevelActorCollisionManager? CollisionManager { get; set; }

    /// <summary>Takes neither guests nor opens its doors.</summary>
    public virtual bool IsLevelLocked => false;

    /// <summary>Finds in a newly made template what the level needs of it.</summary>
    public void ReadTemplate(string modelName)
    {
        ModelName = Dress = modelName;
        animationCache = Owner.GetOrAdd<ClipPlayer>();
        BottomBaseObject = Owner.Child("BottomBase") ?? Owner;
        foreach (MeshBody body in Owner.FindAll<MeshBody>(inactive: true)) BaseModelObjects.Add(body.Owner);
        foreach (Effect effect in Owner.FindAll<Effect>(inactive: true))
            if (effect.Owner.Name != LamplightName) AddOwnEffect(effect);
        LampsAreOut = Owner.Child(LamplightName) is not null;
        BoxConnector = Owner.Add<LevelActorBoxConnector>();
        BoxConnector.InitializeBoxConnectorByExport();
        for (int i = 0; i < features.Length; i++) features[i] = LevelFeatureBase.CreateUnder(Owner, (LevelFeatureType)i);
        foreach (SceneObject place in Owner.FindObjects(name => name.StartsWith(HitBoxName, StringComparison.Ordinal))) MakeTappable(place);
    }

    /// <summary>Loads the effects of the level's kind.</summary>
    public FrameTask InitEffectManager() => Run(EffectManager.LoadEffects());

    public void CreateDungeonDustControl() => DungeonDustControl ??= new(this);

    /// <summary>Takes a guest out of sight and ends what it was doing.</summary>
    public void HideAndStopHero(HeroActor actor)
    {
        actor.moveControl.SetPosition(ClientConstants.CameraInvisiblePosition);
        actor.HeroData.StopTactics();
        actor.DestroyAllAttachments();
    }

    /// <summary>Null when the level has no such places.</summary>
    public T? GetFeature<T>(LevelFeatureType featureType) where T : LevelFeatureBase => features[(int)featureType]?.Get<T>();

    /// <summary>Free floor on which nobody should linger.</summary>
    public virtual bool IsKeptClear(Vector3 spot) => false;

    /// <summary>Somewhere on the free floor.</summary>
    public Vector3 GenRandomSpawnPosition___TEMP()
    {
        Vector3 at = Owner.Position;
        if (BoxConnector.PropMatrix is { } grid) return grid.GetRandomPropFreeUnit() is { } cell ? grid.UnitIndexToRealPosition(cell, at.Y) : at;
        Random random = Game.RandomGenerator;
        return at + new Vector3(12 * random.NextSingle() - 6, 0, 1 + 9 * random.NextSingle());
    }

    /// <summary>The scenery stands in its place.</summary>
    public virtual void OnAssetLoaded()
    {
        StartChild();
        isLoaded = true;
    }

    public virtual void OnSwipeInBegin(ScreenType inScreen) => SwingLevelFlagRandomlyDelayed();

    public virtual void OnSwipeInEnd(ScreenType inScreen) { }

    public virtual void OnSwipeOutBegin(ScreenType outScreen) { }

    public virtual void OnSwipeOutEnd(ScreenType outScreen) { }

    public virtual void OnFirstAppeared(ScreenType firstScreen) => PlayIdleAnimation(true);

    /// <summary>The last step of an actor's arrival in the level.</summary>
    public virtual void OnActorAdded(HeroActor heroActor, bool isEventHero) { }

    /// <summary>An evolution, reinforcement or fusion of these heroes is about to play in the room.</summary>
    public virtual void InitilizeEvent(List<HeroData> eventHeroes) { }

    public virtual void FinalizeEvent() { }

    /// <summary>Brings back the heroes that have vanished during such a scene.</summary>
    public virtual void CreateRestoreEffectForAllHeroFromDisappearance() { }

    /// <summary>Each frame, once the scenery stands.</summary>
    protected virtual void UpdateChild() { }

    /// <summary>Rooms wire their doors and find their places here.</summary>
    protected virtual void StartChild() { }

    protected override void EachFrame()
    {
        BlendDueClips();
        if (!isLoaded) return;
        UpdateChild();
        if (LvData is not null) SetUILimit(LvData);
    }

    protected override void Destroyed()
    {
        if (GameInstance.Exists)
        {
            EffectManager.UnloadEffects();
            SoundControl.UnloadSounds();
        }

        foreach (SceneObject prop in RenderedProps) prop.Destroy();
        RenderedProps.Clear();
    }

    private void SetUILimit(LevelData lvData)
    {
        CameraManager cameras = Game.CameraManager;
        Camera camera = lvData.IsInnLevel ? cameras.InnCamera : cameras.GetCurrentViewCamera();
        Vector3 bottom = BottomBaseObject.Position;
        Vector3 top = bottom + new Vector3(0, lvData.IsHuntingDungeonLevel ? HuntingFloorHeight : InnRoomHeight, 0);
        UiLimit = new(UiProcedure.WorldToMainRenderTextureRelative(bottom, camera).Y, UiProcedure.WorldToMainRenderTextureRelative(top, camera).Y);
    }
}
