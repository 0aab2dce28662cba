/*
 * Paints one of the four Red March dungeons as flat vector shapes around the brush's current
 * origin. Paint picks the method by number, and the four methods share one MapProps in the
 * Invasion colours, with Stakes and Fire as helpers for palisades and flames. Later calls cover
 * earlier ones, so the order of calls is the stacking order from back to front. The caller has to
 * move the brush to the gate first, as InvasionMap does.
 */
using Quillmoor.Art.Title;

namespace Quillmoor.Art.Maps;

/// <summary>The four dungeons of the Red March. Each stands on the origin and is at most 210 high.</summary>
internal sealed class InvasionLandmarks(Brush brush)
{
    private const uint Red = 0xD8484F, Stone = 0xA894A8;

    private readonly MapProps props = new(brush, MapColors.Invasion);

    /// <param name="dungeon">From 1.</param>
    public void Paint(int dungeon)
    {
        // The order here must match the order of MapGates.Invasion, because InvasionMap passes the
        // gate's index plus one. 1 gives Camp and 4 gives Nest; 0 or 5 throws an
        // IndexOutOfRangeException.
        Action[] all = [Camp, Ford, Tower, Nest];
        all[dungeon - 1]();
    }

    private void Camp()
    {
        // Fourteen stakes 16 apart run from -104 to 104, centred on the origin. Their foot at -44
        // lies behind the tents, so they are painted first.
        Stakes(from: -104, count: 14, foot: -44, height: 46);
        // The middle tent comes last because it overlaps the other two: at 1.9 it reaches about 63
        // to each side, while theirs begin at about 25.
        foreach ((float x, float y, float size) in ((float, float, float)[])[(-66, -14, 1.25f), (68, -14, 1.25f), (0, -18, 1.9f)])
            using (brush.At(x, y, size)) props.Tent();
        Fire(-34, 12);
    }

    private void Ford()
    {
        foreach (float x in (float[])[-70, 70])
        {
            using Brush.Scope post = brush.At(x, 0);
            props.Thing((Palette.Walnut, "M-20 8L-15 -80H-8L-11 8ZM20 8L15 -80H8L11 8Z"), (Palette.Oak, "M-26 -98H26V-74H-26Z"),
                (Red, "M-34 -112L0 -142L34 -112Z"), (Palette.Walnut, "M-22 -112H-17V-98H-22ZM17 -112H22V-98H17Z"));
            props.Stroke("M-15 -66L16 -14M15 -66L-16 -14", Palette.Walnut, 4);
        }

        // Seven stakes from -48 to 48 fill the gap between the posts at -70 and 70.
        Stakes(from: -48, count: 7, foot: 6, height: 58);
        props.Thing((Palette.Walnut, "M-50 -88H50V-80H-50Z"), (Red, "M-22 -84H22V-40L0 -28L-22 -40Z"));
        props.Patch("M-10 -70L-4 -60L0 -74L4 -60L10 -70L8 -50H-8Z", Palette.Butter);
        using (brush.At(-118, 26)) props.Boat();
    }

    private void Tower()
    {
        props.Shadow(90);
        props.Thing((Palette.Dark(Stone, .2f), "M-92 0V-62H-78V-52H-64V-62H-50V-52H50V-62H64V-52H78V-62H92V0Z"),
            (Stone, "M-46 6L-36 -128H36L46 6Z"),
            (Palette.Light(Stone, .15f), "M-50 -122V-162H-32V-150H-9V-162H9V-150H32V-162H50V-122Z"),
            (Palette.Plum, "M-19 6V-28Q0 -54 19 -28V6Z"), (Red, "M-80 -46H-58V-12L-69 -20L-80 -12ZM58 -46H80V-12L69 -20L58 -12Z"));
        props.Patch("M18 -122H36L46 6H24Z", Palette.Ink, .2f);
        props.Stroke("M-10 4V-34M0 4V-40M10 4V-34M-18 -12H18M-18 -24H18", Palette.Brass, 2);
        props.Stroke("M-34 -56H-18M-24 -110H-10M14 -68H30M-38 -30H-26", Palette.Dark(Stone, .35f), 3, .6f);
        props.Window(-7, -100, 14, 24);
        Fire(0, -160);
    }

    private void Nest()
    {
        MapColors colors = MapColors.Invasion;
        brush.Glow(0, -130, 170, colors.Fire, .6f);
        props.Thing((Palette.Dark(colors.Ash, .15f), "M-140 0L-104 -74L-82 -52L-50 0ZM60 0L100 -92L142 0Z"),
            (colors.Ash, "M-104 6Q-58 -40 -56 -104H56Q58 -40 104 6Q0 20 -104 6Z"));
        props.Stroke("M-30 -92L-40 -58L-26 -40L-48 -4M30 -88L24 -60L44 -34L40 -2", colors.Fire, 4);
        // The dragon and the eggs come before the nest, whose front rim then hides the feet of the
        // eggs.
        using (brush.At(18, -112, .62f)) Props.Dragon(brush, 0, 0);
        foreach ((float x, float y) in ((float, float)[])[(-58, -112), (-36, -108)])
        {
            using Brush.Scope egg = brush.At(x, y);
            props.Thing((Palette.Butter, "M-13 0Q-14 -30 0 -32Q14 -30 13 0Z"));
            brush.Disc(-3, -20, 3, Red);
            brush.Disc(5, -12, 2.4f, Red);
        }

        props.Thing((Palette.Oak, "M-84 -118Q0 -100 84 -118Q76 -86 0 -84Q-76 -86 -84 -118Z"));
        props.Stroke("M-90 -112L-40 -94M-56 -108L6 -90M-10 -104L56 -96M30 -92L92 -114M-70 -96L-20 -104", Palette.Walnut, 3);
    }

    private void Stakes(float from, int count, float foot, float height)
    {
        for (int i = 0; i < count; i++)
        {
            // Heights cycle through three steps, so a height of 46 gives 46, 50, 54 and then 46
            // again.
            float top = height + i % 3 * 4;
            using Brush.Scope place = brush.At(from + i * 16, foot);
            // The point rises 12 above the shoulders: a top of 46 gives "M-8 0V-34L0 -46L8
            // -34V0Z". Invariant formatting keeps the numbers readable as path data under cultures
            // that write a decimal comma.
            props.Thing((Palette.Dark(Palette.Oak, i % 2 * .14f), FormattableString.Invariant($"M-8 0V{12 - top}L0 {-top}L8 {12 - top}V0Z")));
        }
    }

    private void Fire(float x, float y)
    {
        using Brush.Scope place = brush.At(x, y);
        // The glow goes under the logs and flames, or it would wash out their ink lines.
        brush.Glow(0, -14, 60, Palette.Lamp, .8f);
        props.Thing((Palette.Walnut, "M-17 2L-15 -5H15L17 2Z"),
            (MapColors.Invasion.Fire, "M-12 -4Q-18 -18 -7 -26Q-5 -19 -2 -20Q-4 -32 4 -40Q4 -28 11 -22Q18 -12 12 -4Z"));
        props.Patch("M-5 -5Q-8 -13 1 -20Q9 -12 5 -5Z", Palette.Butter);
    }
}
