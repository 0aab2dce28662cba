namespace Quillmoor;

/// <summary>The floor before the camera and its two neighbours are heard, each the softer the further it is.</summary>
public sealed class InnLevelsSoundManager : LevelsSoundManager
{
    private const float InnListeningHeight = 3.75f, InnRange = 11.25f;
    private const float BasementListeningHeight = .25f, BasementRange = 12;

    public override LevelData? GetLevelDataByFloor(int floor) => Levels.InnLevelFloorMap.TryGetValue(floor, out long id) ? Levels.FindById(id) : null;

    public override void AdjustSoundsExplicitly()
    {
        float cameraHeight = Game.CameraManager.GetCurrentViewCamera().Owner.Position.Y;
        SetInactiveActiveFloors();
        if (!isSeen) return;
        int nearest = Game.LevelActorManager.GetFloorOfGlobalHeight(cameraHeight);
        for (int floor = nearest - 1; floor <= nearest + 1; floor++)
        {
            if (floor > 0) CalculateInnFloorVolume(floor, cameraHeight);
            else if (floor < 0) CalculateDungeonFloorVolume(floor, cameraHeight);
        }
    }

    public void CalculateInnFloorVolume(int floor, float curCamPosY) => SetByDistance(floor, curCamPosY - InnListeningHeight, InnRange);

    public void CalculateDungeonFloorVolume(int floor, float curCamPosY) => SetByDistance(floor, curCamPosY - BasementListeningHeight, BasementRange);

    /// <param name="loudestAt">The height at which a floor's ground would have to be for full volume.</param>
    private void SetByDistance(int floor, float loudestAt, float range)
    {
        if (GetLevelDataByFloor(floor) is not { LvRendering: { } scenery } level) return;
        float distance = MathF.Abs(scenery.Owner.Position.Y - loudestAt);
        if (distance < range) SetVolumes(level, 1 - distance / range);
    }
}
