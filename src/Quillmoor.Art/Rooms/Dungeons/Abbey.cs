/*
 * Paints and builds what the abbeys have in common: a wall and a floor through the brush, and
 * gates, columns and furniture through the room kit. PaintBackcloth and PaintGround fix the order
 * of the layers and leave gaps for derived themes in PaintWall, PaintFloor and Flag, while
 * protected helpers such as PaintNiches, PaintRose and Pew are there for them to call. In the
 * paintings y is negative upwards; in the room it grows upwards. The dice are handed on by
 * reference, so one roll more or less changes whatever is rolled after it.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>A drowned church: arches, ivy and cold fire.</summary>
internal abstract class Abbey(ThemeColors colors) : Theme(colors)
{
    private const uint Ivy = 0x4FA890;

    public override Pattern Floor => Pattern.Flags;

    public override Pattern Wall => Pattern.Blocks;

    public override bool HasColdFire => true;

    public override string Weather => "Spores";

    public override uint Water => IsTaken ? 0xD8687Cu : 0x3FB0B0;   // green on red earth would be mud

    /// <summary>
    /// Worked out from the wall colour at each call, so trims stay a shade lighter than the wall
    /// whatever colours a theme passes in.
    /// </summary>
    protected uint Stone => Palette.Light(Colors.Wall, .22f);

    protected override float LandmarkSize => 1.1f;

    /// <summary>
    /// Goes from back to front: plain gradient, blocks, what PaintWall adds, then two veils. The
    /// veils must come last, since they also darken the top and foot of whatever PaintWall has put
    /// there.
    /// </summary>
    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        uint dark = Palette.Dark(Colors.Wall, .6f);
        brush.Block(-8, -10, 16, 10, 0, Palette.Dark(Colors.Wall, .72f), Palette.Dark(Colors.Wall, .28f));
        // Ten courses climb from the ground, .74 apart and .68 high, so the gradient shows through
        // as mortar. Odd courses start .7 further right, half a block, which breaks the upright
        // joints.
        for (int row = 0; row < 10; row++)
            for (float x = -8.4f + row % 2 * .7f; x < 8; x += 1.4f)
            {
                // Darkness grows with height, from about .2 in the lowest course to .65 in the
                // highest, give or take .06.
                uint color = Palette.Dark(Colors.Wall, .2f + row * .05f + dice.Roll(-.06f, .06f));
                brush.Block(x + .03f, -row * .74f - .72f, 1.34f, .68f, .06f, Palette.Light(color, .12f), color);
            }

        PaintWall(brush, ref dice, dark);
        brush.Veil(-8, -10, 16, 5.4f, Palette.Dark(Colors.Wall, .8f), .85f, 0);
        brush.Veil(-8, -1.2f, 16, 1.2f, dark, 0, .5f);
    }

    /// <summary>What has been built into it: the great window, unless a scene has something else.</summary>
    protected virtual void PaintWall(Brush brush, ref Dice dice, uint dark)
    {
        // An alpha of exactly 1 also brings the stone frame. With it the window reaches 3.3 * 1.14
        // = 3.76 from its centre, from about -8.4 down to -.8.
        PaintRose(brush, 0, -4.6f, 3.3f, 1);
        brush.Glow(0, -4.4f, 6, Colors.Light, .4f);
    }

    /// <summary>Skulls and candles.</summary>
    protected void PaintNiches(Brush brush, ref Dice dice, uint dark)
    {
        // Nine columns by three rows, counted in one loop with whole-number division. For i = 13
        // the column is 4 and the row 1, so the niche stands at x = 0, y = -2.35.
        for (int i = 0; i < 27; i++)
        {
            (float x, float y) = ((i % 9 - 4) * 1.75f, -1 - i / 9 * 1.35f);
            using SKPath niche = Pointed(x, y, .95f, 1.05f);
            brush.Outline(niche, Stone, .07f);
            brush.Shape(niche, dark, Palette.Dark(Colors.Wall, .4f), 0);
            if (dice.OneIn(3)) PaintCandle(brush, x, y);
            else PaintSkull(brush, x, y - .3f);
        }
    }

    /// <summary>
    /// The veil follows both layers so that the far edge darkens over the flagstones and the middle
    /// alike.
    /// </summary>
    public override void PaintGround(Brush brush, ref Dice dice)
    {
        PaintFloor(brush, ref dice);
        PaintMiddle(brush, ref dice);
        brush.Veil(-8, -16, 16, 1.2f, Palette.Dark(Colors.Floor, .45f), .7f, 0);
    }

    /// <summary>
    /// The constant 8 lets the flags run over the full width; a derived floor can pass a function
    /// that narrows them row by row.
    /// </summary>
    protected virtual void PaintFloor(Brush brush, ref Dice dice)
    {
        uint floor = Colors.Floor, deep = Palette.Dark(floor, .45f);
        brush.Earth(ref dice, deep, Palette.Dark(floor, .35f), floor, deep);
        PaintFlags(brush, ref dice, _ => 8);
    }

    /// <summary>A pointed portal; time has broken every second one.</summary>
    public override void Gate(RoomKit room, int number)
    {
        // Odd gates are broken, so number 0 is whole. A great gate differs in scale and in the
        // grating added further down.
        bool isGreat = HasGreatGate, isBroken = number % 2 == 1;
        using Scope scope = room.At(0, 0, 0, 0, isGreat ? 1.3f : 1.08f);
        // Half is half the opening's width, Spring the height at which the arch begins to bend.
        // Jambs, arch stones, dark opening and jewel are all placed from these two.
        const float Half = 1.02f, Spring = 1.75f;
        using (room.Shining()) PointedPatch(room, V(0, 0, .06f), Half, Spring, 0x2E2450, 0x1A1234);
        foreach (int side in Sides)
        {
            room.Box(V(side * (Half + .2f), Spring / 2, .2f), V(.42f, Spring, .6f), Colors.Wall, .06f, Stone);
            room.Box(V(side * (Half + .22f), .2f, .3f), V(.62f, .4f, .8f), Stone, .06f);
            room.Box(V(side * (Half + .22f), Spring, .25f), V(.58f, .2f, .7f), Stone, .05f);
            // Each side of the arch is a circle about the opposite springing point, with twice
            // Half as radius, and covers 60 degrees. Five stones sit at 6, 18, 30, 42 and 54
            // degrees, each tilted by its own angle so that it points along the radius.
            for (int i = 0; i < 5; i++)
            {
                // The right side keeps its two lowest stones; the boulders further down lie where
                // the others would have landed.
                if (isBroken && side > 0 && i > 1) break;
                float angle = (i + .5f) * MathF.PI / 15;
                Vector2 at = Around(angle) * (Half * 2 + .2f) - new Vector2(Half, 0);
                using (room.Tilted(V(side * at.X, Spring + at.Y, .2f + i % 2 * .03f), side * angle))
                    room.Box(default, V(.44f, .46f, .56f), Palette.Light(Colors.Wall, i % 2 * .14f + .08f), .06f, Stone);
            }
        }

        // A whole arch peaks at Half times the root of 3, about 1.73, above Spring, so the jewel
        // sits just over the point. A broken one has no peak to carry it.
        if (isBroken)
            for (int i = 0; i < 3; i++) room.Boulder(V(1.5f - i * .45f, 0, .9f + i % 2 * .3f), new Vector3(.55f - i * .08f), Stone);
        else room.Jewel(V(0, Spring + Half * 1.74f + .1f, .55f), .3f, Colors.Accent);
        using (room.Shining(.85f))
            for (int i = 0; i < 3; i++) room.Vine(V(-1.35f + i * .35f, Spring + .3f + i * .6f, .62f), 1.1f + i * .3f, Ivy);
        if (isGreat)
            using (room.Shining(.9f))
                for (int i = -2; i <= 2; i++)
                {
                    // The bars hang lower towards the sides, by i * i * .16, to follow the arch.
                    // Each is 1.2 long about its middle, so its foot is .6 lower, exactly where
                    // the spike begins; the spike's negative height points it down.
                    room.Plate(V(i * .4f, 2.9f - i * i * .16f, .1f), .1f, 1.2f, Palette.Iron, Palette.Steel);
                    room.Peak(V(i * .4f, 2.3f - i * i * .16f, .1f), .16f, -.3f, Palette.Steel);
                }

        Eyes(room);
    }

    /// <summary>
    /// The place along the wall makes no difference here; a derived theme can override this to vary
    /// the row.
    /// </summary>
    public override void Wing(RoomKit room, int side, int place) => Column(room, side, isBroken: false);

    public override void Clump(RoomKit room)
    {
        // Leans the gravestone by up to .14 radians, about 8 degrees. The scope closes before the
        // candles and the tuft, which stay upright.
        using (room.Tilted(default, room.Chance.Roll(-.14f, .14f)))
        {
            // Slightly larger and .1 further back than the stone in front, so it shows as a pale
            // edge around it.
            room.Doorway(V(0, 0, -.1f), .76f, 1.02f, Palette.Light(Stone));
            room.Doorway(default, .72f, .98f, Colors.Wall, Stone);
            room.Star(V(0, .58f, .01f), .2f, Palette.Dark(Colors.Wall), 4, .35f);
        }

        for (int i = 0; i < 2; i++) room.Candle(V(.3f + i * .2f, 0, .25f), .32f - i * .12f);
        room.Tuft(V(-.3f, 0, .1f), .35f, 0x5FA888);
    }

    public override void Hanging(RoomKit room)
    {
        using (room.Shining(.85f)) room.Vine(V(0, 0, .3f), room.Chance.Roll(.8f, 2.2f), Ivy);
    }

    /// <summary>A pointed arch in units of a painting.</summary>
    protected static SKPath Pointed(float x, float foot, float width, float height)
    {
        // The pointed part rises .87 of the width, close to an equilateral arch, and the spring is
        // set so that the tip ends exactly at height. A niche .95 wide and 1.05 high has .83 of
        // arch on .22 of straight wall. Height must be more than .87 of the width, or the sides
        // would run downwards from the foot.
        float half = width / 2, spring = foot - height + width * .87f;
        using SKPathBuilder path = new();
        path.MoveTo(x - half, foot);
        path.LineTo(x - half, spring);
        path.QuadTo(x - half, spring - width * .55f, x, spring - width * .87f);
        path.QuadTo(x + half, spring - width * .55f, x + half, spring);
        path.LineTo(x + half, foot);
        path.Close();
        // The caller owns the path and has to dispose it, as PaintNiches does.
        return path.Detach();
    }

    /// <summary>
    /// The same arch as a flat piece in the room. Half and spring must match the masonry around it,
    /// as in Gate.
    /// </summary>
    protected static void PointedPatch(RoomKit room, Vector3 foot, float half, float spring, uint color, uint top)
    {
        const int Steps = 6;
        // Room for 15 points: two at the foot, seven up the right side with the tip, and six
        // mirrored down the left. Changing Steps keeps this in balance.
        Span<Vector2> outline = stackalloc Vector2[Steps * 2 + 3];
        outline[0] = new(-half, -1);
        outline[1] = new(half, -1);
        for (int i = 0; i <= Steps; i++)
        {
            Vector2 at = Around(i * MathF.PI / 3 / Steps) * half * 2 - new Vector2(half, 0);
            outline[i + 2] = at + new Vector2(0, spring - 1);
            // Fills the mirrored side from the end of the span, so the points go round in one
            // direction. The tip is skipped, as it is its own mirror image.
            if (i < Steps) outline[^(i + 1)] = new(-at.X, at.Y + spring - 1);
        }

        // The outline is measured from a point 1 above the foot, hence the - 1 in its heights;
        // this + 1 must change along with them.
        room.Patch(foot + V(0, 1, 0), outline, color, top);
    }

    protected void PaintRose(Brush brush, float x, float y, float radius, float alpha)
    {
        // Below full alpha the frame is left out and just the glass is painted, as a thing seen
        // through.
        if (alpha == 1)
        {
            brush.Disc(x, y, radius * 1.14f, Stone);
            brush.Disc(x, y, radius * 1.02f, Palette.Dark(Colors.Wall, .6f));
        }

        for (int ring = 0; ring < 2; ring++)
            for (int i = 0; i < 12; i++)
            {
                // Adding the ring moves the colours on by one, so neighbours in the two rings
                // differ.
                uint color = ((i + ring) % 4) switch { 0 => Colors.Accent, 1 => Palette.Sky, 2 => Palette.Rose, _ => Palette.Lamp };
                // The scope scales by the radius, so the panes are drawn for a window of radius 1.
                // The outer ring is turned 15 degrees, half a pane, to sit between the inner ones.
                using (brush.At(x, y, radius, i * 30 + ring * 15))
                using (SKPath glass = ring == 0 ? Soft(true, [new(-.02f, -.24f), new(-.13f, -.5f), new(-.07f, -.7f), new(.07f, -.7f), new(.13f, -.5f),
                    new(.02f, -.24f)])
                    : Soft(true, [new(-.12f, -.84f), new(0, -.73f), new(.12f, -.84f), new(.1f, -.98f), new(-.1f, -.98f)]))
                    brush.Shape(glass, Palette.Light(color, .25f), alpha);
            }

        brush.Disc(x, y, radius * .17f, Palette.Butter, alpha);
    }

    protected static void PaintSkull(Brush brush, float x, float y)
    {
        // Jaw first, so the skull's disc covers its upper edge. The jaw ends .27 under y, which is
        // why PaintNiches passes a y .3 above the foot.
        brush.Block(x - .14f, y, .28f, .27f, .07f, 0xCDB8D0);
        brush.Disc(x, y - .06f, .25f, 0xE8D8E0);
        foreach (int side in Sides) brush.Disc(x + side * .1f, y - .02f, .07f, 0x4A2E5A);
    }

    private static void PaintCandle(Brush brush, float x, float y)
    {
        brush.Glow(x, y - .6f, .8f, Palette.Lamp, .7f);
        for (int i = -1; i <= 1; i++)
        {
            // The middle candle is .42 high and the outer two .30; taking i * i * .12 off the
            // height and adding it to the top keeps all three on the same foot.
            brush.Block(x + i * .2f - .06f, y - .42f + i * i * .12f, .12f, .42f - i * i * .12f, .03f, Palette.Paper);
            brush.Disc(x + i * .2f, y - .52f + i * i * .12f, .07f, Palette.Lamp);
        }
    }

    /// <summary>Flagstones, up to so far aside for each row; some have sunk or cracked.</summary>
    protected void PaintFlags(Brush brush, ref Dice dice, Func<float, float> halfAt)
    {
        const float High = 1.3f, Wide = 1.75f;
        for (int row = 0; row < 19; row++)
            for (int i = -5; i <= 5; i++)
            {
                (float x, float y) = ((i + row % 2 * .5f) * Wide, Stage.Far + .7f + row * High);
                // Skips before anything is rolled, so a narrower floor also changes the look of
                // the stones that remain.
                if (MathF.Abs(x) > halfAt(y)) continue;
                uint color = Palette.Mix(Palette.Light(Colors.Floor, .12f), Colors.Wall, dice.Roll(0, .55f));
                // The number is column plus row and starts at -5, so an override that takes
                // remainders must cope with negative ones.
                color = Flag(color, i + row);
                using Brush.Scope scope = brush.At(x, y, 1, dice.Roll(-1.2f, 1.2f));
                // Three blocks make the bevel: a dark one that shows below, a light one that shows
                // above, then the face. Their order matters.
                brush.Block(-Wide / 2 + .05f, -High / 2 + .05f, Wide - .07f, High - .05f, .1f, Palette.Dark(color, .4f));
                brush.Block(-Wide / 2 + .04f, -High / 2 + .03f, Wide - .09f, High - .13f, .1f, Palette.Light(color, .4f));
                brush.Block(-Wide / 2 + .08f, -High / 2 + .09f, Wide - .15f, High - .21f, .08f, color);
                if (!dice.OneIn(5)) continue;
                float end = dice.Roll(-.4f, .4f);
                // The ends lie at opposite heights, so the crack passes through the middle of the
                // stone.
                brush.Crack(ref dice, new(-Wide / 2 + .1f, -end), new(Wide / 2 - .1f, end), .04f, Palette.Dark(color, .5f),
                    Palette.Light(color, .5f));
            }
    }

    /// <summary>The colour of a flagstone.</summary>
    protected virtual uint Flag(uint color, int number) => color;

    protected void Column(RoomKit room, int side, bool isBroken)
    {
        // A whole column is 7 high; a broken one stops at 2 and has two boulders at its foot in
        // place of the vine.
        float tall = isBroken ? 2 : 7;
        using Scope nearer = room.At(-side * .2f, 0, 0);
        room.Box(V(side * .1f, .22f, 0), V(1.3f, .44f, 1.3f), Stone, .07f);
        foreach (int corner in Sides)
            room.Turned(V(side * .1f + corner * .3f, .44f, .24f), [new(.24f, 0), new(.19f, .2f), new(.18f, tall)], Colors.Wall, 7, Stone);
        // The last point has radius 0 and closes the top, which can be seen on a broken column.
        room.Turned(V(side * .1f, .44f, 0), [new(.54f, 0), new(.42f, .22f), new(.4f, tall * .5f), new(.4f, tall), new(0, tall + .1f)], Colors.Wall, 9,
            Stone);
        if (isBroken)
        {
            room.Boulder(V(-side * .4f, 0, .95f), V(.7f, .55f, .7f), Stone);
            room.Boulder(V(side * .2f, 0, 1.2f), V(.9f, .6f, .8f), Stone);
        }
        else
            using (room.Shining(.85f)) room.Vine(V(-side * .3f, 3.6f, .5f), 2.4f, Ivy);
    }

    protected static void Pew(RoomKit room, int side)
    {
        using Scope turned = room.At(side * .3f, 0, 0, 0);
        room.Box(V(0, .5f, 0), V(1.7f, .14f, .7f), Palette.Oak, .03f, Palette.Maple);
        room.Box(V(0, .85f, -.36f), V(1.7f, 1.3f, .14f), Palette.Walnut, .04f, Palette.Oak);
        foreach (int end in Sides) room.Box(V(end * .85f, .6f, -.05f), V(.16f, 1.2f, .85f), Palette.Oak, .05f, Palette.Maple);
        // Stands on the seat, whose top is .5 + .07 = .57 high, at the end nearer the middle of
        // the room.
        room.Candle(V(-side * .5f, .57f, .05f), .45f);
    }

    protected void Pillar(RoomKit room, float x, float height)
    {
        room.Box(V(x, .2f, -.35f), V(1, .4f, 1), Stone, .07f);
        // The shaft starts on the .4 base and ends at height - .2, just inside the slab on top.
        // Height must be over 1.8, or the point at height - .9 would fall below the one at half
        // height.
        room.Turned(V(x, .4f, -.35f), [new(.42f, 0), new(.33f, .2f), new(.31f, height / 2), new(.29f, height - .9f), new(.45f, height - .6f)],
            Colors.Wall, 9, Stone);
        room.Box(V(x, height - .1f, -.35f), V(.96f, .24f, .96f), Stone, .06f);
    }
}
