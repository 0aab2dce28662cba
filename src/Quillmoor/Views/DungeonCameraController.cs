namespace Quillmoor;

/// <summary>The rig that carries the dungeon's camera. Following the party and the camera's flights move its holder.</summary>
[Awaits("Dungeons")]
public sealed class DungeonCameraController : SceneComponent
{
    /// <summary>Plays the flights.</summary>
    public ClipPlayer CameraAnimController;

    public Vector3 CamPos => Owner.Position;

    /// <summary>Over the first stage of a run.</summary>
    public void InitCameraHolder() => SetCameraPosition(LevelActorManager.DungeonPlace);

    public void SetCameraPosition(Vector3 pos) => Owner.Position = pos;
}
