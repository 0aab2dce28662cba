/*
 * Looks through a made piece of interface for pairs of buttons where a tap on what is seen of one
 * is taken by the other. StrayTaps lays a grid of points over the overlap of each pair's touch
 * areas, asks Shows which button is visible at a point and Takes which one gets the tap.
 * Visibility is judged down to the pixels of sprites, whose pictures are kept in a cache shared by
 * all calls. Each stray pair comes out as a line of text, so an empty result means none was found.
 */
using System.Collections.Concurrent;
using Quillmoor.Art.Interface;

namespace Quillmoor.Tests;

/// <summary>Finds where a tap on one button goes to another, of which nothing is seen there.</summary>
internal static class TouchCheck
{
    private const int Step = 5, FewestPoints = 10;

    private static readonly ConcurrentDictionary<string, (Picture Picture, Cuts Cuts)> Pictures = [];

    public static IEnumerable<string> StrayTaps(SceneObject made)
    {
        // Those over heads pass each other and the menus while people walk.
        List<(Button Button, Area Area)> buttons = [.. made.FindAll<Button>()
            .Where(button => button.Enabled && button.Owner.FindAbove<HeadEventBase>() is null).Select(button => (button, Reach(button)))];
        foreach ((Button taker, Area reach) in buttons)
        {
            foreach ((Button meant, Area other) in buttons)
            {
                // A button inside another shares its place on purpose, so such pairs are passed
                // over.
                if (taker.Owner.IsBelow(meant.Owner) || meant.Owner.IsBelow(taker.Owner)) continue;
                List<Vector2> taken = [.. Points(reach, other).Where(at => Shows(meant.Owner, at) && !Shows(taker.Owner, at) && Takes(taker, at))];
                // Ten points on a grid of 5 stand for about 250 square units, so thinner overlaps
                // are ignored.
                if (taken.Count < FewestPoints) continue;

                // Something else may cover both.
                TouchBox box = taker.Owner.Get<TouchBox>()!;
                // With the taker's box off, the taps must reach the meant button; if they don't, a
                // third thing lies over both and the taker is not to blame. The box is on again
                // before the yield, because the caller may pause or stop there.
                box.Enabled = false;
                bool isMeant = taken.Count(at => Takes(meant, at)) >= FewestPoints;
                box.Enabled = true;
                if (isMeant) yield return $"{taker.Owner.Path} takes taps on {meant.Owner.Path}";
            }
        }
    }

    private static bool Takes(Button button, Vector2 at) => Touch.ObjectAt(at)?.IsBelow(button.Owner) == true;

    private static Area Reach(Button button) => LayoutCheck.OnScreen(button, button.Owner.Get<TouchBox>()!.Area);

    private static IEnumerable<Vector2> Points(Area one, Area other)
    {
        // Areas that do not overlap give no points, since the start is then not below the end.
        for (float x = MathF.Max(one.Left, other.Left); x < MathF.Min(one.Right, other.Right); x += Step)
            for (float y = MathF.Max(one.Bottom, other.Bottom); y < MathF.Min(one.Top, other.Top); y += Step)
                yield return new(x, y);
    }

    private static bool Shows(SceneObject thing, Vector2 at) => thing.FindAll<Widget>().Exists(widget => IsOpaque(widget, at));

    private static bool IsOpaque(Widget widget, Vector2 at)
    {
        if (!widget.Enabled || widget.FinalAlpha < .2f || !LayoutCheck.OnScreen(widget, widget.Bounds).Contains(at)) return false;
        // What is scrolled out of its view's clip is not seen, even if its bounds hold the point.
        if (widget.Owner.FindAbove<ScrollView>() is { Panel: { } panel } view && !LayoutCheck.OnScreen(view, panel.Clip).Contains(at)) return false;
        if (widget is Label label) return label.Text.Length > 0 && LayoutCheck.Extent(label).Contains(at);
        if (widget is not Sprite sprite) return widget is UITexture { Texture: not null };
        if (sprite.SpriteName.Length == 0) return false;

        (Picture picture, Cuts cuts) = Pictures.GetOrAdd(sprite.SpriteName, name => (GameSprites.Picture(name, 1), GameSprites.Paint(name).Cuts));
        // The point goes from the screen back into the widget's own coordinates, so that moved or
        // scaled widgets are met at the right pixel.
        Matrix3x2.Invert(InterfaceRoot.PlaceOf(widget.Owner), out Matrix3x2 back);
        Vector2 inside = Vector2.Transform(at, back);
        Area bounds = widget.Bounds;
        int x = Along(inside.X - bounds.Left, bounds.Width, picture.Width, cuts.Left, cuts.Right);
        // Rows are counted from the top of the picture while y grows upwards, hence the
        // subtraction from the top.
        int y = Along(bounds.Top - inside.Y, bounds.Height, picture.Height, cuts.Top, cuts.Bottom);
        return picture.Pixels[(y * picture.Width + x) * 4 + 3] > 100;
    }

    /// <summary>The pixel at a place of a picture that keeps its edges when it is stretched.</summary>
    private static int Along(float at, float length, int pixels, float start, float end)
    {
        // Edges keep their size and only the middle stretches. With 30 pixels, edges of 10 and a
        // length of 100, place 5 gives pixel 5, place 95 gives 25 and place 50 gives 10 + 40 / 80
        // * 10 = 15.
        float pixel = at < start ? at
            : length - at < end ? pixels - (length - at)
            : start + (at - start) / (length - start - end) * (pixels - start - end);
        return Math.Clamp((int)pixel, 0, pixels - 1);
    }
}
