/*
 * Shows a finger gliding to the left or the right over a dimmed screen, under a sign for that way.
 * Build lays out two places, which both ways share, and Created hides all of it. Both Show methods
 * end in Show, which clears the earlier hint and starts a loop that runs until Hide.
 */
namespace Quillmoor;

/// <summary>A finger shows which way to swipe.</summary>
public sealed class TutorialSwipeUiController : SceneComponent
{
    private const float SwipeSeconds = .6f, Dimming = .45f;
    private const int FingerSize = 160, WaySize = 170, WayAbove = 110, Reach = 190, FingerBelow = -60;

    public Sprite LeftSwipeSprite, RightSwipeSprite, FingerSprite;
    public SceneObject LeftSwipeStartPosition, LeftSwipeEndPosition, RightSwipeStartPosition, RightSwipeEndPosition;
    public SceneObject ClickShieldFader;

    /// <summary>
    /// Null while no hint is shown.
    /// </summary>
    public Tween? CurrentTween { get; private set; }

    public static SceneObject Build(out TutorialSwipeUiController hint)
    {
        hint = new();
        // Each place serves twice: the one at 190 starts the way to the left and ends the way to
        // the right, and the one at -190 does the reverse.
        return new SceneObject("Swipe")
        {
            hint,
            Kit.Shade("Dim", Dimming).Taken(out hint.ClickShieldFader).Hidden(),
            Kit.Picture("To the left", "left", WaySize).At(0, WayAbove).Into(out hint.LeftSwipeSprite),
            Kit.Picture("To the right", "right", WaySize).At(0, WayAbove).Into(out hint.RightSwipeSprite),
            Place(Reach).Taken(out hint.LeftSwipeStartPosition).Taken(out hint.RightSwipeEndPosition),
            Place(-Reach).Taken(out hint.LeftSwipeEndPosition).Taken(out hint.RightSwipeStartPosition),
            Kit.Picture("Finger", "hand", FingerSize).Into(out hint.FingerSprite),
        };
    }

    public void ShowLeftSwipeUI() => Show(LeftSwipeSprite, LeftSwipeStartPosition, LeftSwipeEndPosition);

    public void ShowRightSwipeUI() => Show(RightSwipeSprite, RightSwipeStartPosition, RightSwipeEndPosition);

    public void Hide()
    {
        ClickShieldFader.Active = false;
        LeftSwipeSprite.Alpha = RightSwipeSprite.Alpha = FingerSprite.Alpha = 0;
        // Alpha 0 alone would leave the loop running on an unseen finger.
        CurrentTween?.Kill();
        CurrentTween = null;
    }

    protected override void Created() => Hide();

    private static SceneObject Place(float x) => new("Place", x, FingerBelow);

    private void Show(Sprite way, SceneObject start, SceneObject end)
    {
        // Clears both signs and the old loop, so that changing the way leaves just one sign
        // visible.
        Hide();
        ClickShieldFader.Active = true;
        way.Alpha = FingerSprite.Alpha = 1;
        SceneObject finger = FingerSprite.Owner;
        // The tween is given only its end, so the finger must stand at the start before it is
        // made.
        finger.Position = start.Position;
        // Each round speeds up towards the end, lasts .6 seconds and starts again from the first
        // place.
        CurrentTween = Tween.MoveInWorld(finger, end.Position, SwipeSeconds, Clock.Real, Ease.InQuad).Repeat(Loops.Restart);
    }
}
