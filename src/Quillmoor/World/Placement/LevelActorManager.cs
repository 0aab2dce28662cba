namespace Quillmoor;

/// <summary>Builds the scenery of levels and keeps it where their floors are.</summary>
public sealed partial class LevelActorManager : SceneComponent
{
    /// <summary>Far beside the inn: during a swipe both are drawn, and neither may be seen, heard or tapped in the other's view.</summary>
    internal static readonly Vector3 DungeonPlace = new(300, 0, 0);

    /// <summary>The floors of the inn and the hunting floors stand on it.</summary>
    public SceneObject? InnLvBase { get; private set; }

    public SceneObject? DungeonLvBase { get; private set; }

    public SceneObject? PvpLvBase { get; private set; }

    /// <summary>Builds a level's scenery at a floor. Without a template the level stays without scenery, and the game goes on.</summary>
    /// <param name="meshEnable">False keeps the room unseen until its presentation.</param>
    public IEnumerator<Wait> AddLevelActor(LevelData lvData, int atFloor, bool meshEnable)
    {
        lvData.Floor = atFloor;
        yield return Wait.For(LoadLevelActorPrefab(lvData));
        if (lvData.LvRendering is not { } scenery) yield break;
        if (lvData.IsInnLevel) AddOrChangeLevelSignDeco(lvData);
        if (!meshEnable) scenery.HideMesh();
        ResetLevelActor(lvData);
        AddTopFrame(lvData, scenery);
        FrameTask sounds = scenery.InitSoundControl(), effects = scenery.InitEffectManager();
        yield return Wait.ForOutcome(sounds);
        yield return Wait.ForOutcome(effects);
        if (scenery.Exists()) scenery.OnAssetLoaded();
    }

    /// <summary>
    /// Has the rooms out of view painted, one after the other and the nearest first. One that comes into view before its turn is painted there.
    /// </summary>
    public IEnumerator<Wait> PaintHiddenRooms()
    {
        float seen = Game.CameraManager.InnCamera.Owner.Position.Y;
        List<LevelActor> rooms = [.. Game.PlayerData.LevelManager.LevelIdMap.Values.Select(level => level.LvRendering).OfType<LevelActor>()];
        foreach (LevelActor room in rooms.OrderBy(room => MathF.Abs(room.Owner.Position.Y - seen)))
        {
            Task painting = room.Paint();
            yield return Wait.Until(() => painting.IsCompleted);
        }
    }

    /// <summary>Puts scenery that something else has moved back into its place.</summary>
    public void ResetLevelActor(LevelData lvData)
    {
        if (lvData.LvRendering is not { } scenery) return;
        scenery.Owner.SetParent(LvBase(lvData), Keep.Scale);
        scenery.Owner.LocalAngles = new(0, ClientConstants.FrontAngleY, 0);
        SetLevelDataOriginalPos(lvData);
        scenery.BoxConnector.PropMatrix?.Init(lvData.Spec.Width);
        if (!lvData.IsHuntingDungeonLevel) return;
        foreach (SceneObject part in scenery.Owner.Children)
            if (part.Name.Contains("_Frame", StringComparison.Ordinal)) part.Layer = Layers.Number("LevelFrame");
    }

    /// <summary>Follows a change of the level's floor. Those in it move along, and so do the ways that they have planned.</summary>
    public void MoveLevelActor(LevelData lvData, int targetFloor)
    {
        if (lvData.LvRendering is not { Owner: var scenery }) return;
        Vector3 before = scenery.Position;
        SetLevelDataOriginalPos(lvData);
        lvData.ForEachActor(scenery.Position - before, static (actor, shift) =>
        {
            actor.moveControl.SetPosition(actor.Position);
            actor.moveControl.ChangeTargetPosition(shift);
        });
    }

    /// <summary>Those in the level go with it, and the inn stops counting its guests.</summary>
    public void RemoveInnLevelActor(LevelActor? lvActor)
    {
        if (lvActor?.LvData is { } level)
        {
            if (level.IsInnLevel) level.ForEachActor(actor => HeroProcedure.EndVisit(actor.HeroData));
            level.ForEachActor(actor => actor.DestroyAllAttachments());
        }

        Demolish(lvActor);
    }

    public void RemoveDungeonLevelActor(LevelActor? lvActor) => Demolish(lvActor);

    protected override void Created()
    {
        InnLvBase = new("InnLevels", Owner);
        DungeonLvBase = new("DungeonLevels", Owner) { LocalPosition = DungeonPlace };
        PvpLvBase = new("PvpLevels", Owner);
    }

    /// <summary>The template is given back by the name under which it was taken, even if the summer has ended since.</summary>
    private static void Demolish(LevelActor? scenery)
    {
        if (!scenery.Exists()) return;
        scenery.LvData?.StopTacticsOfAllActors();
        scenery.Owner.DestroyNow();
        Game.PrefabResourceManager.UnloadPrefab(scenery.ModelName);
    }

    /// <summary>The inn opens on its lobby, and rooms that lie out of view then are painted a little later.</summary>
    private bool CanWait(LevelData level) => !Game.IsGameStarted && level.IsMyScreen(ScreenType.Inn)
        && !MainSceneCameraDragHandler.IsInReach((InnLvBase?.Position.Y ?? 0) + GetLevelTransformGlobalHeight(level));

    private IEnumerator<Wait> LoadLevelActorPrefab(LevelData lvData)
    {
        string asset = lvData.Spec.AssetNameOfEvent;
        AssetResource template = new();
        yield return Wait.For(LoadTemplate(lvData, asset, template));
        if (template.Asset is not Func<SceneObject> layout) yield break;
        SceneObject made = Scene.Build(layout);
        made.Name = $"{asset}-{lvData.InstanceID}";
        made.Position = ClientConstants.CameraInvisiblePosition;
        LevelActor scenery = LevelActorFamily.Create(asset, lvData);
        scenery.LvData = lvData;
        made.Add(scenery);
        scenery.ReadTemplate(asset);
        lvData.LvRendering = scenery;
    }

    private IEnumerator<Wait> LoadTemplate(LevelData lvData, string asset, AssetResource template)
    {
        if (lampsAreOut && lvData.IsInnLevel) yield return Wait.For(Load(BundleNames.UnlitLevelTemplate));
        else if (CanWait(lvData)) yield return Wait.For(Load(BundleNames.LateLevelTemplate));
        // The bundles of an older server have only this one.
        if (template.Asset is null) yield return Wait.For(Load(BundleNames.LevelTemplate));

        IEnumerator<Wait> Load(string kind) => Game.PrefabResourceManager.GetPrefab<Func<SceneObject>>(asset, asset + kind, template);
    }

    private static void AddTopFrame(LevelData lvData, LevelActor scenery)
    {
        if (lvData.Floor >= 0 || !(lvData.IsHuntingDungeonLevel || lvData.IsDecoLevel)) return;
        if (Templates.Create("LevelDeco/DungeonFrame/DungeonTop_Frame", scenery.Owner) is not { } frame) return;
        frame.LocalPosition = new(0, lvData.IsHuntingDungeonLevel ? 7.5f : 6.7f, 0);
        scenery.TopFrameObject = frame;
    }
}
