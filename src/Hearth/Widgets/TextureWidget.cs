namespace Hearth;

/// <summary>Shows a texture of its own: a loaded picture or what a camera draws. A missing or released one draws nothing.</summary>
public class TextureWidget : PictureWidget
{
    public virtual Texture? Texture { get; set => Set(ref field, value); }

    /// <summary>The part that is shown, from the middle of the texture, y up: (0, 0, 1, 1) is all of it. What lies outside repeats.</summary>
    public Area Part { get; set => Set(ref field, value); } = new(0, 0, 1, 1);

    protected override Vector2 OwnSize => Texture is { IsReleased: false } texture ? new(texture.Width, texture.Height) : default;

    protected override void Build(QuadList quads)
    {
        if (Texture is not { IsReleased: false } texture) return;
        QuadList whole = IsRound ? Uncut : quads;
        whole.Clear();
        if (!IsRound) whole.Frame = FilledPart(Bounds);
        Vector2 from = new(.5f + Part.Left, .5f - Part.Top), to = new(.5f + Part.Right, .5f - Part.Bottom);
        if ((Flip & Flip.Horizontal) != 0) (from.X, to.X) = (to.X, from.X);
        if ((Flip & Flip.Vertical) != 0) (from.Y, to.Y) = (to.Y, from.Y);
        Area all = Bounds;
        whole.Add(texture, all.Left, all.Top, all.Right, all.Bottom, from, to, Color.WithAlpha(1).Premultiplied);
        if (IsRound) CutRound(whole, quads);
    }
}
