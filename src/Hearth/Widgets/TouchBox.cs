namespace Hearth;

/// <summary>
/// Makes its object take touches: of all boxes under the finger the one on top gets them, and every component of its object hears them.
/// It is as large as the object's widget until it gets a size of its own.
/// </summary>
public sealed class TouchBox : SceneComponent
{
    private float? width, height;

    /// <summary>Its middle, from the middle of the widget.</summary>
    public float X { get; set; }

    public float Y { get; set; }

    [NotCopied]
    public float Width
    {
        get => width ?? Natural.Width;
        set => width = value;
    }

    [NotCopied]
    public float Height
    {
        get => height ?? Natural.Height;
        set => height = value;
    }

    /// <summary>Takes touches even where nothing of its object can be seen, as a shield does.</summary>
    public bool AlwaysBlocks { get; set; }

    /// <summary>In the coordinates of its object.</summary>
    public Area Area => new(Natural.X + X, Natural.Y + Y, Width, Height);

    /// <summary>Without a widget, a scroll view's box covers what can be seen of its content.</summary>
    private Area Natural => Owner?.Get<Widget>()?.Bounds ?? (Owner?.Get<ScrollView>() is null ? default : Owner.Get<Panel>()?.Clip ?? default);

    internal bool Contains(Vector2 onScreen)
    {
        Area area = Area;
        return area.Width > 0 && area.Height > 0 && Matrix3x2.Invert(InterfaceRoot.PlaceOf(Owner), out Matrix3x2 back)
            && area.Contains(Vector2.Transform(onScreen, back));
    }

    protected internal override void Deactivated() => Touch.Forget(Owner);

    protected internal override void CopiedFrom(SceneComponent original, CloneMap map)
    {
        TouchBox box = (TouchBox)original;
        width = box.width;
        height = box.height;
    }
}
