namespace Hearth;

/// <summary>A rectangle of the interface. Sizes are units of the reference screen of 720 by 1280.</summary>
public abstract class Widget : SceneComponent, IInterfaceDrawn, IFades, IColored
{
    /// <summary>Most widgets of a window are marks that stay hidden, and never need it.</summary>
    private QuadList? quads;
    private Color color = Color.White;
    private int? width, height;
    private bool isKept;

    /// <summary>Order within the panel; higher lies on top, equal depths draw in tree order.</summary>
    public int Depth { get; set; }

    /// <summary>Until it is set, the widget is as large as its picture or text.</summary>
    [NotCopied]
    public int Width
    {
        get => width ?? (int)MathF.Ceiling(OwnSize.X - .01f);
        set => Set(ref width, value);
    }

    [NotCopied]
    public int Height
    {
        get => height ?? (int)MathF.Ceiling(OwnSize.Y - .01f);
        set => Set(ref height, value);
    }

    public Pivot Pivot { get; set => Set(ref field, value); }

    /// <summary>Multiplies the picture. Its alpha is <see cref="Alpha"/>.</summary>
    public Color Color
    {
        get => color;
        set
        {
            if (color.R != value.R || color.G != value.G || color.B != value.B) Changed();
            color = value;
        }
    }

    /// <summary>Passes down to the widgets below; stored as it is set, also below 0 and above 1.</summary>
    public float Alpha
    {
        get => color.A;
        set => color = color.WithAlpha(value);
    }

    /// <summary>Light added to the picture, 0 to 1, as under a mouse.</summary>
    public float Glow { get; set; }

    /// <summary>The widget's rectangle in the coordinates of its object.</summary>
    public Area Bounds
    {
        get
        {
            Vector2 size = new(Width, Height);
            return new(size.X * -Pivot.SideX() / 2, size.Y * -Pivot.SideY() / 2, size.X, size.Y);
        }
    }

    /// <summary>Its alpha times that of all widgets and panels above.</summary>
    public float FinalAlpha
    {
        get
        {
            float all = Math.Clamp(Alpha, 0, 1);
            for (SceneObject? at = Owner; at is not null; at = at.Parent)
            {
                if (at.Get<Panel>() is { Enabled: true } panel) all *= Math.Clamp(panel.Alpha, 0, 1);
                if (at != Owner && at.Get<Widget>() is { Enabled: true } widget) all *= Math.Clamp(widget.Alpha, 0, 1);
            }

            return all;
        }
    }

    /// <summary>The size it has when none is set.</summary>
    protected abstract Vector2 OwnSize { get; }

    private protected int? SetWidth => width;

    private protected int? SetHeight => height;

    public virtual void Draw(QuadCanvas canvas)
    {
        quads ??= new();
        if (!isKept)
        {
            isKept = true;
            quads.Clear();
            Build(quads);
        }

        canvas.Add(quads, Glow);
    }

    /// <summary>Puts down what the widget looks like; asked again only after <see cref="Changed"/>.</summary>
    protected abstract void Build(QuadList quads);

    protected virtual void Changed() => isKept = false;

    protected void Set<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        setting = value;
        Changed();
    }

    protected internal override void CopiedFrom(SceneComponent original, CloneMap map)
    {
        Widget widget = (Widget)original;
        width = widget.width;
        height = widget.height;
    }
}
