/*
 * Builds a ship's deck as a scene of the coast, in two ways: PaintGround paints sea, boards and
 * holes flat into the ground picture, and the other methods stand solid pieces on it. Stage.Build
 * calls Gate for each entry in Gates, while Theme.Dress leads to FlankGate and Wing. Both ways
 * lean on Stage.WingAt, which places the ribs and also shapes the painted rim, so the ribs follow
 * the deck's edge. The dice are seeded with the room's name, so adding, dropping or reordering a
 * roll changes what is painted after it.
 */
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>The deck of a wreck, with a lamp still burning in its cabin.</summary>
internal class WreckDeck(ThemeColors? own = null) : Coast(own ?? new(0xC89070, 0x9C7088, 0x7C74B0, 0xFFD8C0, Palette.Rose, (0xF8B8C0, 0x6868C0)))
{
    public override uint Water => 0x4FA0C8;

    /// <summary>
    /// HasGreatGate follows from this until Before sets Beyond; from then on Theme.Dress leaves out
    /// FlankGate.
    /// </summary>
    protected override bool LeadsDeep => true;

    public override void Gate(RoomKit room, int number)
    {
        // The gate's origin is at Stage.Far + .2, so this comes to z -15.25. FlankGate's boards
        // run across the gate without an opening and end at -15.35; further back, the doorway
        // would vanish in them.
        const float Front = .55f;
        using (room.Shining())
        {
            room.Doorway(V(0, 0, Front), 2, 2.75f, Palette.Brass, Palette.Lamp);
            // Smaller and .02 nearer than the brass one, which leaves a rim of .17 at each side.
            room.Doorway(V(0, 0, Front + .02f), 1.66f, 2.56f, 0x4A2E5A, 0x241636);
        }

        // The outer scope is the hinge, the inner one moves by half the leaf's width of .84. So
        // the leaf turns about its edge and not about its middle.
        foreach (int side in Sides)
            using (room.At(V(side * .95f, 0, Front + .1f), V(0, side * .95f, 0)))
            using (room.At(side * .42f, 1.05f, 0))
                room.Box(default, V(.84f, 2.1f, .1f), Palette.Oak, .04f, Palette.Maple);
        Eyes(room, 1.35f, Front + .06f);
    }

    /// <summary>The stern of the wreck, where a lamp still burns.</summary>
    protected override void FlankGate(RoomKit room)
    {
        const float Wall = Stage.Far + .35f, Front = Wall + .33f, Rail = 2.95f;
        // Boards .56 high at steps of .58 leave thin seams. The fifth ends at 2.9, inside the
        // rail, which begins at 2.84.
        for (int i = 0; i < 5; i++)
            room.Box(V(0, .3f + i * .58f, Wall), V(8.6f + i * .16f, .56f, .6f),
                i % 2 == 0 ? Palette.Oak : Palette.Mix(Palette.Oak, Palette.Maple, .4f), .04f);
        room.Box(V(0, Rail, Wall + .1f), V(9.8f, .22f, 1), Palette.Maple, .06f, Palette.Sand);
        room.Box(V(0, Rail + .8f, Wall + .2f), V(9.8f, .15f, .24f), Palette.Maple, .05f, Palette.Sand);
        // Posts 5 and 6 would stand at x -.43 and .43, just where the wheel turns, so they are
        // left out. The others reach from 3.05 to 3.7 and end inside the handrail.
        for (int i = 0; i < 12; i++)
            if (i is not (5 or 6))
                room.Turned(V((i - 5.5f) * .86f, Rail + .1f, Wall + .2f), [new(.07f, 0), new(.13f, .25f), new(.06f, .65f)], Palette.Maple, 6);
        foreach (int side in Sides)
            for (int k = 0; k < 2; k++)
            {
                // Windows stand at 2.15 and 3.65. The inner one begins at 1.64, clear of the gate,
                // and the outer one ends at 4.16, within the lowest board's 4.3.
                float x = side * (2.15f + k * 1.5f);
                using (room.Shining(1.25f)) room.Doorway(V(x, .95f, Front), 1.02f, 1.6f, 0xFFA850, Palette.Butter);
                using LightScope light = room.Shining(.95f);
                room.Stroke(V(x, .95f, Front + .02f), 0, 1.6f, .09f, Palette.Walnut);
                for (int i = 0; i < 2; i++) room.Stroke(V(x - .5f, 1.35f + i * .45f, Front + .02f), 1.02f, 0, .08f, Palette.Walnut);
                room.Box(V(x, .88f, Front + .05f), V(1.3f, .15f, .25f), Palette.BrassDark, .04f, Palette.Lamp);
                room.Fill(x, 1.4f, Front + 1.3f, Palette.Lamp, .5f, .9f);
            }

        Vector3 hub = V(0, 3.5f, Wall + .6f);
        using (room.Alive(hub, Movement.Sway(24, 2)))
        {
            room.Hoop(hub, .42f, .13f, Palette.Maple, 14);
            // Each stroke runs through the hub from rim to rim, so four of them, 45 degrees apart,
            // make eight spokes. They reach .66, past the hoop's .42, and so become handles.
            for (int i = 0; i < 4; i++)
                using (room.Tilted(hub, i * MathF.PI / 4)) room.Stroke(V(-.66f, 0, .01f), 1.32f, 0, .09f, Palette.Sand);
            room.Blob(hub + V(0, 0, .03f), .2f, .2f, Palette.Lamp, 8);
        }
    }

    /// <summary>A rib of the ship, with what is left between it and the next.</summary>
    public override void Wing(RoomKit room, int side, int place)
    {
        // Adding one on the right keeps broken ribs from facing each other: places 1 and 4 on the
        // left, 0, 3 and 6 on the right.
        bool isBroken = (place + (side > 0 ? 1 : 0)) % 3 == 1;
        uint wood = Palette.Mix(Palette.Oak, Palette.Mauve, .25f), light = Palette.Light(wood, .25f);
        // The fourth number is the thickness. A broken rib ends blunt at .2, a whole one tapers to
        // .07 and leans inwards; both start below the ground so that no gap shows at the foot.
        if (isBroken) room.Bent(wood, light, new(-side * .3f, -.2f, 0, .3f), new(side * .05f, .9f, 0, .27f), new(side * .12f, 1.7f, 0, .2f));
        else
            room.Bent(wood, light, new(-side * .35f, -.2f, 0, .32f), new(side * .1f, 1, 0, .28f), new(side * .1f, 2.1f, 0, .24f),
                new(-side * .1f, 3, 0, .18f), new(-side * .4f, 3.5f, 0, .07f));
        // Wings places its pieces 3 apart, so a board 3 long with its middle at 1.5 reaches from
        // this rib to the next. A broken rib keeps the lower board.
        for (int i = 0; i < 2; i++)
            if (!isBroken || i == 0)
                using (room.At(V(side * (.3f + i * .12f), .5f + i * .62f, 1.5f), V(0, -side * .1f, side * .1f)))
                    room.Box(default, V(.16f, .5f, 3), wood, .04f, light);
        if (place % 3 == 2) room.Barrel(-side * .05f, 0, 1.5f, 1.05f);
        else if (place % 3 == 1)
        {
            // a rope, coiled by somebody who meant to come back
            for (int i = 0; i < 3; i++)
                room.Turned(V(-side * .15f, i * .15f, 1.5f),
                    [new(.5f - i * .07f, 0), new(.56f - i * .07f, .08f), new(.48f - i * .07f, .16f), new(0, .16f)],
                Palette.Sand, 12, Palette.Parch);
        }
        else room.Crate(-side * .1f, 0, 1.5f, .8f);
    }

    /// <summary>Planks with the sea below them.</summary>
    public override void PaintGround(Brush brush, ref Dice dice)
    {
        const float Plank = .78f;
        brush.Earth(ref dice, Palette.Light(Water, .15f), Water, Palette.Light(Water, .5f), Palette.Dark(Water), .5f);
        for (int i = 0; i < 50; i++)
        {
            // Waves are strewn without regard to the deck, which is painted later and hides those
            // beneath it.
            float x = dice.Roll(3.2f, 6.6f) * (i % 2 * 2 - 1), y = -15.5f + i * .46f;
            using SKPath wave = Soft(false, [new(x - .6f, y), new(x - .1f, y - .14f), new(x + .3f, y + .04f), new(x + .7f, y - .08f)]);
            brush.Trace(wave, Foam, .09f, .7f);
        }

        SKPoint[] rim = new SKPoint[26];
        for (int i = 0; i < 13; i++)
        {
            // The left side fills the array from its start and the right side from its end, so the
            // outline runs down one side and up the other without crossing itself.
            float y = -17 + i * 2.1f, aside = Stage.WingAt(y) + dice.Roll(-.25f, .1f);
            (rim[i], rim[25 - i]) = (new(-aside, y), new(aside + dice.Roll(-.2f, .1f), y));
        }

        using SKPath deck = Soft(true, rim);
        brush.Outline(deck, Foam, .18f, .8f);
        brush.Shape(deck, Palette.Dark(Timber, .55f));
        using Brush.Scope inside = brush.Inside(deck);
        // The scope opened above lasts to the end of the method and keeps everything below within
        // the rim. Columns out to 6.24 cover the deck at its widest, and the rolled start keeps
        // the joints from lining up.
        for (int i = -8; i <= 8; i++)
            for (float y = -17 - dice.Roll(0, 3); y < 8;)
            {
                float length = dice.Roll(3.5f, 6), x = i * Plank;
                uint wood = Palette.Mix(Timber, dice.OneIn(2) ? Palette.Sand : Colors.Wall, dice.Roll(0, .35f));
                // Both blocks end at x + .36, but this one starts further left and higher, so its
                // light colour shows as an edge there.
                brush.Block(x - .36f, y, .72f, length - .07f, .05f, Palette.Light(wood, .3f));
                brush.Block(x - .32f, y + .05f, .68f, length - .14f, .04f, wood);
                using (SKPath grain = Soft(false, [new(x - .1f, y + .4f), new(x + .1f, y + length * .4f), new(x - .04f, y + length - .4f)]))
                    brush.Trace(grain, Palette.Dark(wood, .2f), .05f, .5f);
                for (int nail = 0; nail < 4; nail++)
                    brush.Disc(x + (nail % 2 - .5f) * .42f, nail < 2 ? y + .2f : y + length - .27f, .045f, Palette.Dark(wood, .6f), .8f);
                // The loop has no step of its own: without this line it would not end.
                y += length;
            }

        for (int i = 0; i < 7; i++)
        {
            // planks that the sea has taken
            float y = -13 + i * 2.7f;
            // A column's index, not a distance, so that a hole replaces whole boards. At y -13 the
            // wing is at 5.15, which gives (5.15 - .2) / .78, cut to 6, and a hole at 4.68.
            int first = (int)((Stage.WingAt(y) - .2f) / Plank), side = i % 2 * 2 - 1;
            for (int k = 0; k < 2; k++)
            {
                // The second hole lies one board further in and is .7 shorter. Five points run
                // along the top and five back along the bottom, every other one .16 lower, for
                // splintered ends.
                float x = (first - k) * side * Plank, top = y + dice.Roll(-.4f, .4f), length = dice.Roll(1.6f, 2.3f) - k * .7f;
                using SKPath gap = Shapes.Around(10, at => new(x + (at < 5 ? at - 2 : 7 - at) * Plank / 4.4f,
                    top + (at < 5 ? 0 : length) + at % 2 * .16f));
                brush.Outline(gap, Palette.Dark(Timber, .65f), .07f);
                brush.Shape(gap, Palette.Dark(Water, .4f), Palette.Light(Water, .2f), 0);
                brush.Block(x - .25f, top + length * .6f, .45f, .07f, .03f, Foam, .8f);
            }
        }

        brush.Mottle(ref dice, new(-5, -16, 5, 8), 26, 2.2f, Palette.Butter, Colors.Wall, .25f);
        using SKPath rose = Shapes.Star(0, -7, 2.1f, .3f, 8);
        brush.Shape(rose, Palette.Parch, .3f);
        using SKPath ring = Shapes.Disc(0, -7, 2.5f, 2.3f);
        brush.Shape(ring, Palette.Parch, .3f);
        for (int i = 0; i < 16; i++)
        {
            float y = -13 + i * 1.2f;
            Find(brush, ref dice, dice.Roll(2.9f, 3.7f) * (i % 2 * 2 - 1), y, i * 2);
        }

        // 2.9 is midway between the two windows that FlankGate sets at each side.
        foreach (int side in Sides) brush.Glow(side * 2.9f, -14.6f, 1.9f, Palette.Lamp, .5f);
    }
}
