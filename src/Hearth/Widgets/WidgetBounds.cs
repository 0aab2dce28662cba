/*
 * Walks a tree of objects and joins the corners of its enabled widgets into one upright rectangle.
 * Of starts with low above high, Join widens both through the whole tree, and if they still stand
 * crossed no widget was found and the result is the default Area.
 */
using System.Collections.Immutable;

namespace Hearth;

public static class WidgetBounds
{
    /// <summary>The rectangle round all widgets from an object down, in the coordinates of another, or of the world.</summary>
    public static Area Of(SceneObject under, SceneObject? within = null, bool inactive = false)
    {
        Matrix4x4 back = Matrix4x4.Identity;
        // A matrix without an inverse, such as one scaled to zero, also gives the default.
        if (within is not null && !Matrix4x4.Invert(within.Matrix, out back)) return default;
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        Join(under, back, inactive, ref low, ref high);
        return low.X > high.X ? default : Area.Between(low, high);
    }

    private static void Join(SceneObject thing, in Matrix4x4 back, bool inactive, ref Vector2 low, ref Vector2 high)
    {
        // Cuts off the whole branch; inactive lets switched-off objects in, but never leaving
        // ones.
        if (thing.IsLeaving || (!inactive && !thing.Active)) return;
        ImmutableArray<SceneComponent> parts = thing.Components;
        for (int i = 0; i < parts.Length; i++)
        {
            if (parts[i] is not Widget { Enabled: true } widget) continue;
            Area area = widget.Bounds;
            Matrix4x4 place = thing.Matrix * back;
            // All four corners are needed, since a turned widget may reach furthest with any of
            // them.
            foreach (Vector2 corner in (ReadOnlySpan<Vector2>)
                [new(area.Left, area.Top), new(area.Right, area.Top), new(area.Right, area.Bottom), new(area.Left, area.Bottom)])
            {
                Vector2 at = Vector2.Transform(corner, place);
                low = Vector2.Min(low, at);
                high = Vector2.Max(high, at);
            }
        }

        IReadOnlyList<SceneObject> children = thing.Children;
        for (int i = 0; i < children.Count; i++) Join(children[i], back, inactive, ref low, ref high);
    }
}
