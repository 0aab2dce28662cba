/*
 * Flattens the object trees below the roots, or below one object, into a list sorted from back to
 * front. Collect walks the trees depth first, and Walk gathers the panels it meets and an entry
 * for each part that counts in the chosen mode. Only then are the panels ranked, since a later one
 * may lie further back, and each entry gets a number to sort by. The buffers are used again by the
 * next call.
 */
using System.Collections.Immutable;

namespace Hearth;

/// <summary>Puts everything below the interface's roots in the order in which it lies on the screen.</summary>
internal sealed class InterfaceOrder
{
    /// <summary>
    /// List.Sort doesn't keep equals in order, so panels of one depth are told apart by the order
    /// in which the walk met them.
    /// </summary>
    private static readonly Comparison<Panel> ByDepth = (a, b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : a.Order.CompareTo(b.Order);

    private readonly List<Panel> panels = [];
    private readonly Panel loose = new();
    private Entry[] entries = new Entry[512];
    private ulong[] keys = new ulong[512];
    private int count, places;
    private bool forTouches;

    public readonly record struct Entry(SceneComponent Part, Panel Panel, int Depth, int Place, float Alpha);

    public static List<InterfaceRoot> Roots { get; } = [];

    /// <summary>From back to front; either all that is drawn or all that takes touches.</summary>
    /// <param name="only">Leaves out what doesn't stand below this object.</param>
    public ReadOnlySpan<Entry> Collect(bool touches, SceneObject? only = null)
    {
        // Lets go of the parts and panels of the last call, which also empties any span returned
        // then.
        Array.Clear(entries, 0, count);
        forTouches = touches;
        count = places = 0;
        panels.Clear();
        AddPanel(loose, null);
        if (only is not null) Walk(only, loose, 1);
        else foreach (InterfaceRoot root in Roots) Walk(root.Owner, loose, 1);

        panels.Sort(ByDepth);
        for (int i = 0; i < panels.Count; i++) panels[i].Rank = i;
        for (int i = 0; i < count; i++)
        {
            ref Entry entry = ref entries[i];
            ulong depth = (ulong)(Math.Clamp(entry.Depth, -(1 << 26), 1 << 26) + (1 << 27));
            // Rank lies above bit 52, depth in the 28 bits from 24 on, place below. The offset
            // keeps depths positive: -5 becomes 134217723 and sorts before 0, which becomes
            // 134217728.
            keys[i] = (ulong)entry.Panel.Rank << 52 | depth << 24 | (uint)entry.Place;
        }

        Array.Sort(keys, entries, 0, count);
        return entries.AsSpan(0, count);
    }

    /// <summary>Returns the lowest depth in this panel from this object down.</summary>
    private int Walk(SceneObject thing, Panel panel, float alpha)
    {
        if (!thing.Active) return int.MaxValue;
        int place = ++places, lowest = int.MaxValue;
        Panel outer = panel;
        TouchBox? box = null;
        Widget? widget = null;
        ImmutableArray<SceneComponent> parts = thing.Components;
        for (int i = 0; i < parts.Length; i++)
        {
            if (parts[i] is not Panel { Enabled: true } own) continue;
            panel = own;
            AddPanel(panel, outer);
            alpha *= Math.Clamp(own.Alpha, 0, 1);
        }

        // Touches go on at alpha 0, because a box with AlwaysBlocks counts even there.
        if (panel.IsShut || (alpha == 0 && !forTouches)) return int.MaxValue;

        float below = alpha;
        for (int i = 0; i < parts.Length; i++)
        {
            SceneComponent part = parts[i];
            if (!part.Enabled) continue;
            float own = alpha;
            if (part is Widget found)
            {
                own *= Math.Clamp(found.Alpha, 0, 1);
                // Only the first enabled widget fades the children; a further one fades just
                // itself.
                if (widget is null)
                {
                    widget = found;
                    below = own;
                }
            }
            else if (part is TouchBox touch)
            {
                box = touch;
            }

            if (part is not IInterfaceDrawn drawn) continue;
            lowest = Math.Min(lowest, drawn.Depth);
            if (!forTouches && own > 0) Add(new(part, panel, drawn.Depth, ++places, own));
        }

        IReadOnlyList<SceneObject> children = thing.Children;
        for (int i = 0; i < children.Count; i++) lowest = Math.Min(lowest, Walk(children[i], panel, below));
        // A box has its object's place, taken before the children's, so at equal depth theirs lie
        // in front.
        if (forTouches && box is not null && panel.TakesTouches && (below > 0 || box.AlwaysBlocks))
            Add(new(box, panel, widget?.Depth ?? (lowest == int.MaxValue ? 0 : lowest), place, below));
        // Depths compare only within one panel, so an object with its own tells its parent
        // nothing.
        return panel == outer ? lowest : int.MaxValue;
    }

    private void AddPanel(Panel panel, Panel? outer)
    {
        panel.Order = panels.Count;
        panel.CutWithin(outer);
        panels.Add(panel);
    }

    private void Add(Entry entry)
    {
        if (count == entries.Length)
        {
            Array.Resize(ref entries, count * 2);
            Array.Resize(ref keys, count * 2);
        }

        entries[count++] = entry;
    }
}
