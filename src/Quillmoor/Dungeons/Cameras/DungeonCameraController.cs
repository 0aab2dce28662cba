/*
 * Moves the dungeon's camera through three objects, so that the movements add up instead of
 * overwriting each other. The holder, this component's owner, is set in the world; the clip
 * player's object is moved by flights; and the camera's own object is drawn back and forth for
 * death and rebirth. Created loads the clips and connects their events to the AnimEvent methods.
 * InitCameraHolder has to run before ReturnToStart or any death or rebirth call, since it makes
 * the mover they use.
 */
namespace Quillmoor;

/// <summary>The rig that carries the dungeon's camera. Following the party moves its holder; flights move the camera relative to that.</summary>
public sealed class DungeonCameraController : SceneComponent
{
    /// <summary>Plays the flights, and moves its own object by them.</summary>
    public ClipPlayer CameraAnimController;
    public Camera DefaultCamera;

    private DeathRebirthCameraMover deathRebirthCameraMover = null!;
    private Vector3 savedHolderPos;

    /// <summary>
    /// The place of the holder, not of the camera, which flights and the death move shift away from
    /// it.
    /// </summary>
    public Vector3 CamPos => Owner.Position;

    private static IDungeonController? Dungeon => ModuleDungeonControllerProcedure.DungeonControllerByPlayingStatus();

    private static ModuleDungeonPlayingUIBase? PlayingUI => Dungeon?.GetUIController().PlayingUI;

    public void InitCameraHolder()
    {
        // The mover takes the camera's present local position as its resting place, so the camera
        // must be at rest when this runs.
        deathRebirthCameraMover = new(DefaultCamera.Owner);
        ReturnToStart();
    }

    /// <summary>Over the stage, as it is seen when a fight begins.</summary>
    public void ReturnToStart()
    {
        EndFlight();
        SetCameraPosition(LevelActorManager.DungeonPlace);
        SetDeathOrRebirthCameraDefault();
    }

    public void SetCameraPosition(Vector3 pos) => Owner.Position = pos;

    /// <summary>
    /// There is only one saved place, so a second save before the restore overwrites the first.
    /// </summary>
    public void SaveCameraState() => savedHolderPos = CamPos;

    public void RestoreCameraState()
    {
        EndFlight();
        SetCameraPosition(savedHolderPos);
    }

    /// <summary>The camera stays where the clip ends.</summary>
    public IEnumerator<Wait> Fly(string clip)
    {
        CameraAnimController.Play(clip);
        while (CameraAnimController.IsPlaying(clip)) yield return Wait.Frame;
    }

    public IEnumerator<Wait> PlayDeathCamera()
    {
        // The loop also ends if the move is cut short, since resetting the mover clears its tween.
        deathRebirthCameraMover.MoveForDeath();
        while (deathRebirthCameraMover.IsMoving) yield return Wait.Frame;
    }

    public IEnumerator<Wait> PlayRebirthCamera()
    {
        deathRebirthCameraMover.MoveForRebirth();
        while (deathRebirthCameraMover.IsMoving) yield return Wait.Frame;
    }

    public void SetDeathOrRebirthCameraDefault() => deathRebirthCameraMover.StopCurrentMovingAndSetDefault();

    /// <summary>
    /// Does nothing when no dungeon is being played, as do the other event methods.
    /// </summary>
    public void AnimEvent_ShowReady() => PlayingUI?.Ready.Alpha = 1;

    public void AnimEvent_HideReady() => PlayingUI?.Ready.Alpha = 0;

    public void AnimEvent_ShowGo() => PlayingUI?.Go.Alpha = 1;

    public void AnimEvent_HideGo() => PlayingUI?.Go.Alpha = 0;

    public void AnimEvent_ShowTreasureBox() => Dungeon?.ShowTreasureBox();

    public void AnimEvent_OpenTreasureBox() => Dungeon?.OpenTreasureBox();

    protected override void Created()
    {
        // A single bone, bound to the player's own object, is enough because the flights write
        // only the first pose.
        CameraAnimController.Skeleton = new(["Flight"], [-1], [default]);
        CameraAnimController.Bind(0, CameraAnimController.Owner);
        foreach (Clip clip in DungeonCameraClips.All()) CameraAnimController.Add(clip);
        Action[] clipEvents =
        [
            AnimEvent_ShowReady, AnimEvent_HideReady, AnimEvent_ShowGo, AnimEvent_HideGo, AnimEvent_ShowTreasureBox, AnimEvent_OpenTreasureBox,
        ];
        // Events are matched by method name, the same names that the clips take with nameof. A
        // method that a new clip event names must be added to this array to be called.
        foreach (Action receiver in clipEvents) CameraAnimController.On(receiver.Method.Name, receiver);
    }

    private void EndFlight()
    {
        CameraAnimController.Stop();
        // Stopping the clip is not enough, since the object stays where the flight left it; zero
        // puts the eye back at rest over the holder.
        CameraAnimController.Owner.LocalPosition = default;
        CameraAnimController.Owner.LocalAngles = default;
    }
}
