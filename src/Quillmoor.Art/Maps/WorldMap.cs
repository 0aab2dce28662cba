/*
 * Paints the campaign's map with one brush, from back to front. Paint lays down what is flat first
 * (sky, meadows, fields, water, road); then Plant and Build only queue their things through Stand,
 * and Paint runs that queue sorted by foot, so that what stands lower in the picture covers what
 * is behind it. Coordinates are those of the 800 by 1280 picture, with y downwards. Nothing
 * empties the queue, so one instance serves for one Paint.
 */
using Orvane.Base.Common.Pictures;
using Quillmoor.Art.Title;

namespace Quillmoor.Art.Maps;

/// <summary>The land of the campaign: one road from the inn's rock through the woods and past the lake up to the mountain.</summary>
internal sealed class WorldMap(Brush brush, MapColors colors)
{
    public const int Width = 800, Height = 1280;

    private const float Horizon = 350;
    /// <summary>
    /// Three strokes: the second starts where the first ends, at (590, 850), and the third starts
    /// at (440, 660), a point that the second passes, so the road forks there. Move such a point in
    /// both strokes or the road comes apart.
    /// </summary>
    private const string Road = "M215 1010Q270 1090 380 1040T470 930Q490 860 590 850M590 850Q440 850 420 770T440 660Q450 610 350 628"
        + "M440 660Q470 600 540 570T560 440";
    private const string Lake = "M30 600Q40 520 150 520Q260 496 330 548Q384 596 350 650Q310 706 200 700Q30 700 30 600Z";
    /// <summary>
    /// Starts inside the lake, so that the union of both in Paint has no gap, and ends at y 1300,
    /// below the picture's edge at 1280.
    /// </summary>
    private const string River = "M270 680Q300 750 352 800T370 930Q366 1000 404 1060T440 1180Q430 1240 470 1300";

    private static readonly SKPoint[] Gates = [.. MapGates.Campaign.Select(PlaceOf)];
    /// <summary>
    /// Must stay above Clearings, which reads it: static fields get their values in the order of
    /// the text.
    /// </summary>
    private static readonly SKPoint Meadow = PlaceOf(MapGates.InvadersMeadow);

    /// <summary>Where nothing may grow: before the gates, where their names stand, and on the invaders' meadow.</summary>
    private static readonly SKRect[] Clearings =
    [
        new(60, 850, 350, 1110), new(470, 740, 710, 940), new(380, 300, 770, 530), new(40, 730, 270, 850), new(280, 440, 470, 590),
        new(Meadow.X - 105, Meadow.Y - 70, Meadow.X + 105, Meadow.Y + 80),
    ];

    private readonly MapProps props = new(brush, colors);
    private readonly List<(float Foot, Action Paint)> standing = [];

    public void Paint()
    {
        using SKPath roadLine = Shapes.Svg(Road), riverLine = Shapes.Svg(River), lake = Shapes.Svg(Lake);
        using SKPath river = Shapes.Line(riverLine, 36), water = lake.Op(river, SKPathOp.Union);
        Distance();
        Meadows();
        Fields();
        PaintWater(water);
        PaintRoad(roadLine);
        // Keeps plants off the water and its shore and off the road and its verge. Both paths may
        // go before the queue is painted, because Plant asks isFree while it runs and the queued
        // actions don't.
        using (SKPath verge = Shapes.Line(roadLine, 76), shore = Shapes.Line(water, 44))
            Plant((x, y) => !water.Contains(x, y) && !verge.Contains(x, y) && !shore.Contains(x, y));
        Build();
        // The sort is stable, so things with the same foot, such as all flat ones at 0, keep the
        // order in which they were queued.
        foreach ((_, Action paint) in standing.OrderBy(thing => thing.Foot)) paint();
        brush.Veil(0, Height - 260, Width, 260, Palette.Night, 0, .45f);
    }

    /// <summary>
    /// Turns a place measured from the middle with y upwards into one measured from the top left:
    /// (10, 100) becomes (410, 540).
    /// </summary>
    private static SKPoint PlaceOf(Vector2 fromMiddle) => new(Width / 2f + fromMiddle.X, Height / 2f - fromMiddle.Y);

    /// <summary>Things further up are further away.</summary>
    private static float SizeAt(float y) => .55f + .6f * (y - Horizon) / (Height - Horizon);

    private void Distance()
    {
        LandscapeColors landscape = colors.Landscape;
        Landscape.Sky(brush, Width, Horizon, landscape, "map");
        if (colors.IsNight)
        {
            Aurora();
            Landscape.Moon(brush, 290, 215, 44);
        }
        else
        {
            brush.Rays(280, 280, 420, Palette.Butter, .35f, 16);
            brush.Glow(280, 280, 240, Palette.Butter, .8f);
            brush.Disc(280, 272, 50, 0xFFF4D0);
        }

        Landscape.Cloud(brush, 130, 250, 170, landscape.Cloud, .6f, "west");
        Landscape.Cloud(brush, 420, 190, 130, landscape.Cloud, .5f, "middle");
        props.Patch("M-10 380V300L50 252L96 292L150 262L230 322L330 300L380 268L450 310L690 250L750 214L810 270V380Z", landscape.Hills[0]);
        // The caps share their highest points with the ridge above, (50, 252), (750, 214) and
        // (380, 268), so a peak that moves must take its cap along.
        props.Patch("M50 252L70 270L56 268L46 278L36 264ZM750 214L774 236L758 232L748 244L728 227ZM380 268L398 279L380 283L366 277Z",
            Palette.Paper, .6f);
        Landscape.Hills(brush, Width, 338, 420, 20, landscape.Hills[1], "far", 26);
        Landscape.Hills(brush, Width, 366, 440, 14, landscape.Hills[2], "near", 40);
    }

    private void Aurora()
    {
        for (float x = 0; x < Width; x += 4)
        {
            // The foot swings between 144 and 256 and the height between 80 and 140, so every
            // strip ends above the horizon at 350.
            float foot = 200 + 40 * MathF.Sin(x / 110) + 16 * MathF.Sin(x / 37), height = 110 + 30 * MathF.Sin(x / 23);
            brush.Veil(x, foot - height, 4, height, Palette.Mix(0x60FFC0, Palette.Rose, x / Width), 0, .34f);
        }
    }

    private void Meadows()
    {
        const int rows = 8;
        for (int row = 0; row < rows; row++)
        {
            // The steps widen towards the viewer: 395, 471, 559 and so on to 1179. None is wider
            // than 148, so bands 260 high overlap and leave no gap, and the last one reaches past
            // the lower edge.
            float top = 395 + row * (70 + row * 6);
            uint color = Palette.Mix(colors.FarGrass, colors.Grass, MathF.Min(1, row / 4f));
            Landscape.Hills(brush, Width, top, top + 260, 26, color, "meadow" + row);
        }

        brush.Glow(560, 440, 250, colors.Ash, .9f);
        brush.Glow(620, 760, 260, colors.Firs, .7f);
        brush.Glow(200, 960, 280, colors.Light, colors.IsNight ? .14f : .3f);
    }

    private void Fields()
    {
        (float X, float Y)[] corners = [(50, 750), (134, 738), (56, 796)];
        foreach ((int index, (float x, float y)) in corners.Index())
        {
            using Brush.Scope place = brush.At(x, y, degrees: -7);
            using SKPath field = Shapes.Svg("M0 0H74L84 38H-6Z");
            uint crop = colors.Crops[index];
            brush.Outline(field, Palette.Dark(colors.Grass, .35f), 4);
            brush.Shape(field, Palette.Light(crop, .15f), crop, 0);
            for (float furrow = 7; furrow < 38; furrow += 8) brush.Segment(3, furrow, 72 + furrow / 5, furrow, Palette.Dark(crop, .3f), 2.5f, .6f);
        }
    }

    private void PaintWater(SKPath water)
    {
        // The wider, darker line goes first, the bank over it and the water over both, so that
        // only rims of the first two remain.
        brush.Outline(water, Palette.Dark(colors.Grass, .4f), 11, .6f);
        brush.Outline(water, colors.Road, 8);
        if (colors.IsNight) brush.Glow(190, 610, 280, colors.Water, .4f);
        brush.Shape(water, Palette.Light(colors.Water, .2f), Palette.Dark(colors.Water, .15f), 2);
        using Brush.Scope inside = brush.Inside(water);
        brush.Glow(200, 620, 150, Palette.Dark(colors.Water, .45f), .7f);
        brush.Trace(water, Palette.Paper, 7, .45f);
        Dice dice = new("ripples");
        // Ripples are strewn over the whole rectangle around lake and river; the clip set above
        // cuts off those on land.
        for (int i = 0; i < 130; i++)
        {
            using Brush.Scope place = brush.At(dice.Roll(30, 480), dice.Roll(520, Height));
            props.Stroke("M-9 0q4.5 4 9 0q4.5 4 9 0", Palette.Paper, 2, .65f);
        }
    }

    private void PaintRoad(SKPath line)
    {
        brush.Trace(line, Palette.Dark(colors.Grass, .45f), 35, .6f);
        brush.Trace(line, Palette.Dark(colors.Road, .2f), 30);
        brush.Trace(line, colors.Road, 24);
        using SKPath surface = Shapes.Line(line, 18);
        Dice dice = new("pebbles");
        // Most throws may miss: a pebble is kept if its place lies within a width of 18, narrower
        // than the 24 of the painted surface, so that it keeps off the edges.
        for (int i = 0; i < 3000; i++)
        {
            (float x, float y) = (dice.Roll(200, 620), dice.Roll(440, 1080));
            if (surface.Contains(x, y)) brush.Block(x - 3, y - 2, 7, 4, 2, Palette.Dark(colors.Road, dice.Roll(.1f, .35f)), .7f);
        }

        using (brush.At(388, 1036, degrees: -24)) props.Bridge();
    }

    /// <summary>Woods thicken around the hollow tree and towards the edges.</summary>
    private void Plant(Func<float, float, bool> isFree)
    {
        const float pitch = 34;
        Dice dice = new("plants");
        for (float row = Horizon + 60; row < Height + pitch; row += pitch * .7f)
        {
            for (float column = 0; column < Width; column += pitch)
            {
                (float x, float y, float roll) = (column + dice.Roll(-14, 14), row + dice.Roll(-10, 10), dice.Roll());
                (uint crown, Dice own) = (dice.Pick(colors.Crowns), new Dice(dice.Next()));
                // Comes after the rolls on purpose: each cell takes the same number of them
                // whether or not it is free, so a change to road or water leaves the plants
                // elsewhere as they were. What a plant rolls later, even while it is painted,
                // comes from its own dice for the same reason.
                if (!isFree(x, y)) continue;
                // The chance of a tree. Around (660, 740) it is 1 or more up to a distance of 52,
                // .5 at 157 and 0 at 262; towards the sides it rises from 0 at 308 off the middle
                // to about .84 at the edge.
                float woods = MathF.Max(1.25f - SKPoint.Distance(new(x, y), new(660, 740)) / 210, MathF.Abs(x - Width / 2) / 110 - 2.8f);
                if (y > 1170) woods = .5f;
                bool isOpen = Array.Exists(Clearings, clearing => clearing.Contains(x, y));
                // Open land still gets a tree for rolls below .09. Above y 520 all trees are firs.
                // In a clearing both upright cases fail, which leaves only flat grass and flowers.
                if (!isOpen && roll < MathF.Max(woods, .09f)) Stand(x, y, own.OneIn(3) || y < 520 ? props.Fir : () => props.Tree(crown));
                else if (!isOpen && roll > .96f) Stand(x, y, colors.IsNight ? () => props.Crystal(crown) : props.Boulder);
                else if (own.OneIn(3)) Stand(x, y, own.OneIn(2) ? props.Grass : () => props.Flowers(own), isFlat: true);
            }
        }
    }

    private void Build()
    {
        Landmarks landmarks = new(brush, colors);
        foreach ((int index, SKPoint gate) in Gates.Index()) Stand(gate.X, gate.Y, () => landmarks.Paint(index + 1), size: 1);
        Stand(430, 560, props.Windmill);
        // The order of these calls doesn't decide what covers what: the cottage at y 462 is
        // painted before this one at 470, and the one at 500 after both.
        Stand(318, 470, () => props.Cottage(Palette.Coral));
        Stand(360, 462, () => props.Cottage(Palette.Teal));
        Stand(350, 500, () => props.Cottage(Palette.Honey));
        Stand(318, 612, props.Boat);
        foreach ((float x, float y) in ((float, float)[])[(530, 1010), (510, 1090), (700, 1040)]) Stand(x, y, props.Sheep);
        foreach ((float x, float y) in ((float, float)[])[(492, 990), (430, 880), (390, 730), (456, 724), (600, 550)]) Stand(x, y, props.Lantern);
    }

    /// <param name="isFlat">Lies under all that stands.</param>
    private void Stand(float x, float y, Action paint, float? size = null, bool isFlat = false) => standing.Add((isFlat ? 0 : y, () =>
    {
        // Runs only when Paint reaches it in the queue. Without a size of its own a thing at y
        // 815, halfway between horizon and lower edge, is scaled by .85.
        using (brush.At(x, y, size ?? SizeAt(y))) paint();
    }
    ));
}
