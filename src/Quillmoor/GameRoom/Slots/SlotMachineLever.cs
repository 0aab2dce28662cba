/*
 * Adds up the downward drag since the press and taps Button once when it reaches 50, as -30 and
 * then -25 do; the next press counts from 0 again.
 */
namespace Quillmoor;

/// <summary>Lets the lever be pulled, not only tapped.</summary>
public sealed class SlotMachineLever : SceneComponent, IHearsPress, IHearsDrag
{
    private const float PullDistance = 50;

    public Button Button;

    private float pulled;

    public void OnPress(bool isDown) => pulled = 0;

    public void OnDrag(Vector2 delta)
    {
        if (pulled >= PullDistance) return;
        pulled -= delta.Y;
        if (pulled < PullDistance) return;
        Touch.TakeAsDrag();
        Button.OnTap();
    }
}
