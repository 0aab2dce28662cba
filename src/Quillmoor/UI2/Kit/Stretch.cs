namespace Quillmoor;

/// <summary>Makes the sprite of its object as wide as a text needs.</summary>
public sealed class Stretch : SceneComponent
{
    public Label Label;
    public int Least, Most = int.MaxValue, Margin;

    protected override void LateFrame()
    {
        if (Owner.Get<Sprite>() is { } sprite) sprite.Width = Math.Clamp((int)Label.TextSize.X + Margin, Least, Most);
    }
}
