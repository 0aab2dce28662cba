namespace Quillmoor;

// The inn moves on without a finger: after a flick, or by the wheel of a mouse.
public sealed partial class MainSceneCameraDragHandler : IHearsWheel
{
    /// <summary>The bottom menu stays away as long as a flick runs, so it ends where the eye can hardly follow it any more.</summary>
    private const float SlowestGlide = .5f;

    private const float WheelStep = ClientConstants.InnLevelHeight / 3, WheelShare = .2f, WheelEnd = .01f, RestSeconds = .1f;

    private float wheelWay;
    private double lastMoved;

    /// <summary>Who holds still before letting go means no flick.</summary>
    private bool IsFingerResting => GameTime.RealNow - lastMoved > RestSeconds;

    /// <summary>Three notches are a floor. The wheel stops where the camera may rest, and the bottom menu stays.</summary>
    public void OnWheel(float steps)
    {
        if (!IsPlaying || IsLocked || isPressed || CurrentView != ScreenType.Inn) return;
        if (IsDamping) StopDamping();
        wheelWay = SnapCameraY(InnCameraY + wheelWay + steps * WheelStep, 1) - InnCameraY;
    }

    /// <summary>The camera stays where it is.</summary>
    public void StopGliding()
    {
        wheelWay = 0;
        if (IsDamping) StopDamping();
    }

    private void FollowWheel()
    {
        if (wheelWay == 0) return;
        float step = MathF.Abs(wheelWay) < WheelEnd ? wheelWay : wheelWay * WheelShare;
        wheelWay -= step;
        InnCameraY += step;
    }
}
