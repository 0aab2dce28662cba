namespace Quillmoor;

/// <summary>A hint to tap here: two pictures of a finger take turns, in real time.</summary>
public sealed class TouchFinger : SceneComponent
{
    public SceneObject Sprite1, Sprite2;
    public float durationOfSprite = 1;
    private double nextSwitch;

    protected override void Created() => HideFinger();

    protected override void EachFrame()
    {
        if (GameTime.RealNow < nextSwitch) return;
        nextSwitch = GameTime.RealNow + durationOfSprite;
        Sprite2.Active = Sprite1.Active;
        Sprite1.Active = !Sprite1.Active;
    }

    protected override void Deactivated() => HideFinger();

    private void HideFinger()
    {
        Sprite1.Active = Sprite2.Active = false;
        nextSwitch = 0;
    }
}
