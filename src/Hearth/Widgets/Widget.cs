namespace Hearth;

/// <summary>A rectangle of the interface. Sizes are units of the reference screen of 720 by 1280.</summary>
public abstract class Widget : SceneComponent
{
    /// <summary>Order within the panel; higher lies on top, equal depths draw in tree order.</summary>
    public int Depth { get; set; }

    /// <summary>0 stands for the widget's own size: that of its picture or text.</summary>
    [NotCopied]
    public virtual int Width { get; set; }

    [NotCopied]
    public virtual int Height { get; set; }

    public Pivot Pivot { get; set; }

    /// <summary>Multiplies the picture. Its alpha is <see cref="Alpha"/>.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Passes down to the widgets below; stored as it is set, also below 0 and above 1.</summary>
    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    /// <summary>Light added to the picture, 0 to 1, as under a mouse.</summary>
    public float Glow { get; set; }
}
