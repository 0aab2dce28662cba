using System.Numerics;

namespace Hearth;

public enum ScrollWay
{
    Vertical,
    Horizontal,
    Free,
}

/// <summary>
/// Moves the clipping panel of its object under a finger, with momentum, and springs back into range. Switched off, it can't be dragged.
/// </summary>
public sealed class ScrollView : SceneComponent
{
    public ScrollWay Way { get; set; }

    /// <summary>Where content stands that is smaller than the view, and where a reset begins.</summary>
    public Pivot ContentPivot { get; set; } = Pivot.TopLeft;

    public Panel? Panel => null;

    public bool IsDragging { get; private set; }

    public Vector2 Momentum { get; set; }

    /// <summary>The view moves by itself towards a place.</summary>
    public bool IsSpringing { get; private set; }

    /// <summary>Called each time the view comes to rest.</summary>
    public Action? Stopped { get; set; }

    /// <summary>When the finger leaves, the nearest child of this object springs to the middle.</summary>
    public SceneObject? CentersOn { get; set; }

    public float CenterStrength { get; set; } = 8;

    /// <summary>All widgets in the view, in the panel's coordinates.</summary>
    public Area ContentBounds => default;

    /// <summary>Back to the start, at once.</summary>
    public void ResetPosition() { }

    /// <summary>Moves the content at once.</summary>
    public void MoveBy(Vector2 by) { }

    /// <summary>Moves the panel's object towards a local position; a higher strength is faster.</summary>
    public void SpringTo(Vector3 position, float strength = 8) { }

    /// <summary>Brings content that was pulled out of range back into it.</summary>
    public void BringBack(bool atOnce = false) { }
}
