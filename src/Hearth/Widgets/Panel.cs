using System.Numerics;

namespace Hearth;

/// <summary>
/// Everything below its object, down to the next panel, is drawn together. Panels draw by depth, not by nesting; equal depths in tree order.
/// </summary>
public sealed class Panel : SceneComponent
{
    public int Depth { get; set; }

    /// <summary>Multiplies that of everything below, other panels included; stored as it is set.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Cuts off what lies outside <see cref="Clip"/>, for touches too. Clips of nested panels intersect.</summary>
    public bool Clips { get; set; }

    /// <summary>The clip before scrolling, in the panel's own coordinates.</summary>
    public Area ClipRegion { get; set; }

    /// <summary>Moves the clip; a scroll view moves the panel the opposite way.</summary>
    public Vector2 ClipOffset { get; set; }

    /// <summary>The clip as it counts now, in the panel's own coordinates.</summary>
    public Area Clip => ClipRegion.Moved(ClipOffset);

    /// <summary>Off: touches pass through everything in this panel.</summary>
    public bool TakesTouches { get; set; } = true;
}
