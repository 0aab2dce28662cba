namespace Quillmoor;

// How far the inn scrolls, and which levels are drawn.
public sealed partial class MainSceneCameraDragHandler
{
    private const float SpringBack = .3f, SpringBackEnd = .1f, CameraRange = 15;

    private float lastKnownCameraPosY = float.MaxValue;

    /// <summary>The camera can't be dragged below; at rest it stays a floor and a half above.</summary>
    public float LocalMinY { get; private set; }

    /// <summary>The camera can't be dragged above; at rest it stays two and a half floors below.</summary>
    public float LocalMaxY { get; private set; }

    private static LevelDataManager Levels => Game.PlayerData.LevelManager;

    private static float InnCameraY
    {
        get => Game.CameraManager.InnCamera.Owner.Position.Y;
        set
        {
            SceneObject camera = Game.CameraManager.InnCamera.Owner;
            if (value == camera.Position.Y) return;
            camera.Position = camera.Position with { Y = value };
            Game.SoundControl.innLevelManager.AdjustSoundsExplicitly();
        }
    }

    /// <summary>The levels of a screen that its camera can see are drawn.</summary>
    public void SetViewVisible(ScreenType view)
    {
        if (view == ScreenType.Inn)
        {
            SetInnViewVisible();
            return;
        }

        foreach (LevelData level in Levels.LevelIdMap.Values)
            if (level.IsMyScreen(view)) level.SetIsMainCamVisible(true);
    }

    public void SetViewInvisible(ScreenType view)
    {
        foreach (LevelData level in Levels.LevelIdMap.Values)
            if (level.IsMyScreen(view)) level.SetIsMainCamVisible(false);
    }

    public void TurnOffLevelUIsOnly()
    {
        foreach (LevelData level in Levels.LevelIdMap.Values) level.TurnOffLevelUIOnly();
    }

    /// <param name="isForced">Also when the camera rests, as after a level has been added or removed.</param>
    public void CheckVisibleLevelsForMainCamera(bool isForced)
    {
        if (!GameInstance.Exists || Game.PlayerData is null) return;
        float y = Game.CameraManager.GetCurrentViewCamera().Owner.Position.Y;
        if (!isForced && !Views.IsViewChanging && y == lastKnownCameraPosY) return;
        lastKnownCameraPosY = y;
        if (DebugTurnOffLevelClipping) Levels.ForEachLevelData(level => level.SetIsMainCamVisible(true));
        else SetViewVisible(CurrentView);
    }

    /// <summary>Whether a floor at a height of the world can be seen from where the inn's camera is.</summary>
    public static bool IsInReach(float height) => IsContainedInCameraRange(height, InnCameraY);

    private static void SetInnViewVisible()
    {
        float y = InnCameraY;
        bool isAboveOwnerRoom = Levels.FindLevel(LevelType.InnOwnerRoom)?.LvRendering is { } room
            && HeightOf(room) + ClientConstants.InnLevelHeight <= y;
        foreach (LevelData level in Levels.LevelIdMap.Values)
        {
            if (level.LvRendering is not { } scenery) continue;
            if (scenery.IsForceEnableRender) level.SetIsMainCamVisible(true);
            else if (level.IsMyScreen(ScreenType.Inn))
                level.SetIsMainCamVisible(
                    (isAboveOwnerRoom && level.Spec.Type == LevelType.InnOwnerRoom) || IsContainedInCameraRange(HeightOf(scenery), y));
            if (IsBehindWindow) level.TurnOffLevelUIOnly();
        }
    }

    private static bool IsContainedInCameraRange(float height, float y) =>
        height <= y + CameraRange && height + ClientConstants.InnLevelHeight >= y - CameraRange;

    private static float HeightOf(LevelActor scenery) => scenery.Owner.Position.Y;

    private void UpdateLimits()
    {
        float ground = Game.LevelActorManager.InnLvBase?.Position.Y ?? 0;
        LocalMaxY = ground + (Levels.InnLevelCount + 3) * ClientConstants.InnLevelHeight;
        LocalMinY = (Levels.EventLevelCount + 2) * -ClientConstants.DungeonLevelHeight;
    }

    /// <summary>A part of the way back to where the camera may rest; all of it with a ratio of 1. A flick that leads out of there ends.</summary>
    private float SnapCameraY(float currentY, float dampingRatio)
    {
        float height = CurrentView == ScreenType.Inn ? ClientConstants.InnLevelHeight : ClientConstants.DungeonLevelHeight;
        float lower = LocalMinY + 1.5f * height, upper = MathF.Max(lower, LocalMaxY - 2.5f * height), nearest = Math.Clamp(currentY, lower, upper);
        if (nearest == currentY) return currentY;
        if (DraggingState == DragState.DampingVertical) StopDamping();
        return MathF.Abs(nearest - currentY) < SpringBackEnd ? nearest : currentY + (nearest - currentY) * dampingRatio;
    }
}
