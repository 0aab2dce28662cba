namespace Quillmoor;

/// <summary>Draws the camera back from a fallen party, and brings it in again. A move that is asked for during the other one reverses that.</summary>
public sealed class DeathRebirthCameraMover(SceneObject camHolder)
{
    private const float Distance = 3, Seconds = 1;

    /// <summary>In the rig, so that it holds wherever that has gone since.</summary>
    private readonly Vector3 originalPos = camHolder.LocalPosition;
    private Tween? curTween;

    public bool IsMoving => curTween is not null;

    public void MoveForDeath() => MoveTo(originalPos - Distance * camHolder.Forward);

    public void MoveForRebirth() => MoveTo(originalPos);

    public void StopCurrentMovingAndSetDefault()
    {
        curTween?.Kill();
        curTween = null;
        camHolder.LocalPosition = originalPos;
    }

    private void MoveTo(Vector3 place)
    {
        if (curTween is not null) curTween.PlayBackwards(() => curTween = null);
        else curTween = Tween.Move(camHolder, place, Seconds, Clock.Game).Then(() => curTween = null);
    }
}
