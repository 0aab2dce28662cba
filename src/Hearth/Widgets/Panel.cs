namespace Hearth;

/// <summary>
/// Everything below its object, down to the next panel, is drawn together. Panels draw by depth, not by nesting; equal depths in tree order.
/// </summary>
public sealed class Panel : SceneComponent, IFades
{
    private Vector3[] own = [];

    public int Depth { get; set; }

    /// <summary>Multiplies that of everything below, other panels included; stored as it is set.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Cuts off what lies outside <see cref="Clip"/>, for touches too. Clips of nested panels intersect.</summary>
    public bool Clips { get; set; }

    /// <summary>The clip before scrolling, in the panel's own coordinates.</summary>
    public Area ClipRegion { get; set; }

    /// <summary>How far beyond the clip's right and upper edge things may still stand out, like badges on the corners of icons.</summary>
    public Vector2 ClipOverhang { get; set; }

    /// <summary>Moves the clip; a scroll view moves the panel the opposite way.</summary>
    public Vector2 ClipOffset { get; set; }

    /// <summary>The clip as it counts now, in the panel's own coordinates.</summary>
    public Area Clip => ClipRegion.Moved(ClipOffset);

    /// <summary>Off: touches pass through everything in this panel.</summary>
    public bool TakesTouches { get; set; } = true;

    internal int Order, Rank;

    /// <summary>Nothing can be seen through the clip.</summary>
    internal bool IsShut { get; private set; }

    /// <summary>On the reference screen; what lies on their left is cut off.</summary>
    internal Vector3[] ClipLines { get; private set; } = [];

    internal bool Shows(Vector2 onScreen)
    {
        foreach (Vector3 line in ClipLines)
            if (Clipping.Distance(line, onScreen) < 0) return false;
        return true;
    }

    internal void CutWithin(Panel? outer)
    {
        ClipLines = outer?.ClipLines ?? [];
        IsShut = outer is { IsShut: true };
        if (!Clips || IsShut) return;

        Area clip = Clip;
        Matrix3x2 place = InterfaceRoot.PlaceOf(Owner);
        float size = clip.Width * clip.Height * place.GetDeterminant();
        IsShut = clip.Width <= 0 || clip.Height <= 0 || MathF.Abs(size) < 1e-3f;
        if (IsShut) return;

        if (own.Length != ClipLines.Length + 4) own = new Vector3[ClipLines.Length + 4];
        ClipLines.CopyTo(own, 4);
        float right = clip.Right + ClipOverhang.X, top = clip.Top + ClipOverhang.Y;
        Span<Vector2> corners = [new(clip.Left, top), new(right, top), new(right, clip.Bottom), new(clip.Left, clip.Bottom)];
        foreach (ref Vector2 corner in corners) corner = Vector2.Transform(corner, place);
        if (size < 0) corners.Reverse();
        for (int i = 0; i < 4; i++) own[i] = Clipping.Line(corners[i], corners[(i + 1) % 4]);
        ClipLines = own;
    }
}
