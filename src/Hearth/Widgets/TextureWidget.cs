namespace Hearth;

/// <summary>Shows a texture of its own: a loaded picture or what a camera draws. A missing or released one draws nothing.</summary>
public class TextureWidget : Widget
{
    public virtual Texture? Texture { get; set; }

    /// <summary>The part that is shown, by its middle; 1 is the whole texture. What lies outside repeats.</summary>
    public Area Part { get; set; } = new(.5f, .5f, 1, 1);

    public Flip Flip { get; set; }

    public Fill Fill { get; set; }

    /// <summary>0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>Takes the size of the texture.</summary>
    public void SizeToPicture() { }
}
