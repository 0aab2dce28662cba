/*
 * Gives the mine lairs their common look: backcloth, ground, gate and the pieces along the sides.
 * PaintBackcloth and PaintGround fix the order of layers and call PaintFar, PaintWall and
 * PaintMiddle at set points, so a lair can change one layer and keep the rest. Wing deals out
 * props, carts, spoil heaps and Works by a five-part turn. IsOutside switches the same code from a
 * timbered cave to an open pit. The dice are passed by reference through the painters, so adding
 * or moving a roll shifts the ones after it.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>Where goblins dig for other people's gold.</summary>
internal abstract class Mine(ThemeColors colors) : Theme(colors)
{
    protected const uint Beam = 0xB8744A, Ore = 0xFFC84A;

    /// <summary>In daylight, among grass.</summary>
    protected virtual bool IsOutside => false;

    public override string Weather => "Fireflies";

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        uint rock = Colors.Wall, dark = Palette.Dark(rock, .6f);
        // Painted from back to front: the far view, three rows of benches, then whatever PaintWall
        // adds before the timbers. Each row is darker than the one before, and less so outside,
        // where the step is .16 and not .3.
        PaintFar(brush, ref dice);
        for (int row = 0; row < 3; row++)
            Benches(brush, ref dice, row, Palette.Mix(rock, dark, IsOutside ? row * .16f : .15f + row * .3f));
        PaintWall(brush, ref dice);
        // Under the open sky there is nothing to hold up, so the posts, the cross beam and the
        // shade below the roof are left out.
        if (IsOutside) return;
        for (int i = -3; i <= 3; i++)
        {
            brush.Block(i * 2.5f - .2f, -7, .4f, 7, .05f, Palette.Dark(Beam, .55f), Palette.Dark(Beam, .25f));
            brush.Block(i * 2.5f - .16f, -7, .1f, 7, .04f, Beam, .5f);
        }

        // The beam comes after the posts, so it crosses in front of them, and the two veils then
        // darken the top and the foot of the whole picture.
        brush.Block(-8, -5.7f, 16, .55f, .05f, Palette.Dark(Beam, .2f), Palette.Dark(Beam, .5f));
        brush.Veil(-8, -10, 16, 4.4f, Palette.Dark(rock, .8f), 1, .2f);
        brush.Veil(-8, -1, 16, 1, dark, 0, .5f);
    }

    /// <summary>
    /// The default is a closed cave with a glow at its end. It fills the full 16 by 10, so an
    /// override has to cover that area too, or the canvas shows between the benches.
    /// </summary>
    protected virtual void PaintFar(Brush brush, ref Dice dice)
    {
        uint rock = Colors.Wall;
        brush.Block(-8, -10, 16, 10, 0, Palette.Dark(rock, .75f), Palette.Dark(rock, .35f));
        brush.Glow(0, -2, 5.2f, Palette.Mix(Colors.Accent, Colors.Light, .5f), .75f);
    }

    /// <summary>What stands before the rock.</summary>
    protected virtual void PaintWall(Brush brush, ref Dice dice) { }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint earth = Colors.Floor, deep = Palette.Dark(earth, .42f);
        brush.Earth(ref dice, Palette.Dark(earth, .12f), earth, Palette.Light(earth, .45f), deep);
        // PaintMiddle comes after the earth and before the stones, so a track or pool lies on the
        // ground and the rubble may lap over it.
        PaintMiddle(brush, ref dice);
        // The 150 pieces run from y -15.6 to about 6, left and right in turn.
        for (int i = 0; i < 150; i++)
        {
            // The share aside sets both how far out a stone lies and how much of the wall's colour
            // it takes, so stones further out look more like the rock.
            float aside = dice.Roll(), y = -15.6f + i * .145f, size = dice.Roll(.1f, .3f);
            // The inner edge follows y: with aside at 0 a cave stone lies 4.29 from the middle at
            // y -15.6, but only 2.78 at y 6.
            float x = ((IsOutside ? 2.7f : 3.2f) + aside * 2.6f - y * .07f) * (i % 2 * 2 - 1);
            bool isOre = dice.OneIn(4);
            // Outside, two pieces in three become grass. The ore roll has been made by then, so it
            // is spent on grass as well.
            if (IsOutside && i % 3 != 0)
            {
                brush.Blades(ref dice, x, y, dice.Roll(.35f, .7f), Palette.Mix(0x6CB454, earth, .1f), 5);
                continue;
            }

            brush.Slab(ref dice, x, y, size * 1.2f, size,
                isOre ? Palette.Mix(Ore, Colors.Accent, .35f) : Palette.Mix(earth, Colors.Wall, .35f + aside * .5f), 6);
            if (isOre) brush.Glow(x, y, size * 2.4f, Palette.Butter, .5f);
        }

        brush.Glow(0, -9, 5.4f, Colors.Light, .28f);
        brush.Veil(-8, -16, 16, 1.1f, deep, .7f, 0);
    }

    /// <summary>A shaft behind three heavy beams, with the next frame already in the dark.</summary>
    public override void Gate(RoomKit room, int number)
    {
        using Scope scope = room.At(0, 0, 0, 0, HasGreatGate ? 1.3f : 1.05f);
        using (room.Shining())
        {
            // The shaft is a stack of flat layers at depths .04 to .07: the dark opening first,
            // then the next frame and beyond it two thin strokes, which are told apart only by
            // these small steps.
            room.Patch(V(0, 1.3f, .04f), [new(-1.3f, -1.3f), new(1.3f, -1.3f), new(1.02f, 1.5f), new(-1.02f, 1.5f)], 0x2A1838, 0x3E2448);
            foreach (int side in Sides) room.Stroke(V(side * .82f, 0, .06f), -side * .14f, 2.12f, .16f, 0x7A4650);
            room.Plate(V(0, 2.16f, .07f), 1.7f, .18f, 0x8A5454);
            foreach (int side in Sides) room.Stroke(V(side * .42f, 0, .05f), -side * .2f, .95f, .07f, Palette.Mauve);
        }

        using (room.Airy())
            for (int i = 0; i < 7; i++)
            {
                float x = (i - 3) * .62f;
                // Seven boulders arch over the lintel, from 2.95 in the middle down to about 2.58
                // at the ends. Outside they are left out and only the side rocks remain.
                if (!IsOutside) room.Boulder(V(x, 2.95f - MathF.Abs(x) * .2f, -.1f), V(.95f, .85f, .7f), Colors.Wall,
                    Palette.Light(Colors.Wall, .3f));
                // The first four rounds also pile the side rocks: i 0 and 1 lie at the foot, left
                // and right, and i 2 and 3 stand 1.1 above them.
                if (i < 4) room.Boulder(V((i % 2 * 2 - 1) * 1.8f, i / 2 * 1.1f, -.05f), V(.95f, 1.3f, .8f), Colors.Wall,
                    Palette.Light(Colors.Wall, .3f));
            }

        foreach (int side in Sides)
        {
            // The posts lean inwards, from 1.42 at the foot to 1.12 at the top, and the braces on
            // the next line run from them up to the lintel.
            room.Rod(V(side * 1.42f, 0, .35f), V(side * 1.12f, 2.75f, .35f), .23f, .2f, Beam, 8, Palette.Light(Beam, .25f));
            room.Rod(V(side * 1.2f, 1.85f, .5f), V(side * .55f, 2.72f, .5f), .1f, .1f, Beam, 6);
            using (room.Shining(.9f)) room.Oval(V(side * 1.25f, 2.45f, .6f), .15f, .15f, Palette.Iron, 6);
        }

        room.Box(V(0, 2.9f, .38f), V(3.5f, .44f, .5f), Beam, .1f, Palette.Light(Beam, .35f));
        using (room.Shining(1.05f))
            room.Oval(V(0, 2.9f, .65f), .44f, .44f, Palette.Lamp, 10, Palette.BrassDark);
        // The lantern hangs on the right of gate 0 and on the left of any other, so a pair of
        // gates doesn't look copied.
        if (IsOutside || HasGreatGate) room.LanternBody(V(number == 0 ? 1.5f : -1.5f, 1.95f, .75f));
        room.Fill(0, 2, 1.8f, Palette.Lamp, .6f, 1);
        Eyes(room, 1.35f, .1f);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        // On the left, places 0 to 4 give turns 0, 3, 1, 4, 2; on the right they give 2, 0, 3, 1,
        // 4. So the two sides never show the same turn at one place, and Works takes both 3 and 4,
        // two places in five.
        int turn = Turn(side, place);
        if (turn == 0) PitProp(room, side);
        else if (turn == 1)
            using (room.At(side * .4f, 0, .2f, -side * .45f, 1.25f)) Cart(room, side < 0 ? Palette.Teal : Palette.Coral);
        else if (turn == 2) Spoil(room, side);
        else Works(room, side);
    }

    /// <summary>Five kinds of pieces follow each other along the sides.</summary>
    protected static int Turn(int side, int place) => (place * 3 + (side > 0 ? 2 : 0)) % 5;

    /// <summary>What this part of the mine is for.</summary>
    protected virtual void Works(RoomKit room, int side) => Spoil(room, side);

    public override void Clump(RoomKit room) => room.Gold(default, 1, .45f);

    /// <summary>A tub on four wheels, heaped with what isn't the goblins'.</summary>
    protected static void Cart(RoomKit room, uint paint)
    {
        room.Box(V(0, .68f, 0), V(1.45f, .78f, 1), Palette.Dark(paint, .12f), .14f, Palette.Light(paint, .12f));
        room.Box(V(0, 1.06f, 0), V(1.62f, .16f, 1.16f), Palette.Light(paint, .3f), .06f);
        // The heap is set at the height of the rim, so its lower part is hidden in the tub and
        // only the top shows.
        using (room.Shining(.95f)) room.Ball(V(0, 1.1f, 0), V(.66f, .42f, .44f), 0xE09A38, 10, 6, top: Palette.Lamp);
        foreach (int side in Sides)
        {
            room.Box(V(side * .42f, .68f, .5f), V(.12f, .74f, .08f), Palette.Steel, .02f);
            room.Blob(V(side * .44f, .28f, .56f), .56f, .56f, Palette.Iron, 12);
            room.Blob(V(side * .44f, .28f, .6f), .26f, .26f, Palette.Lamp, 8);
        }

        using LightScope light = room.Shining();
        for (int i = 0; i < 5; i++) room.Oval(V((i - 2) * .22f, 1.32f + i % 2 * .1f, .42f), .19f, .16f, Palette.Butter, 6, Palette.Lamp);
    }

    /// <summary>It holds up the dark, and a lamp.</summary>
    protected void PitProp(RoomKit room, int side)
    {
        // Rock goes towards side and the post and lamp the other way: for side 1 the boulder
        // stands at 1.1 and the lantern at -.4. The fill light shares the lantern's x, so move
        // them together.
        room.Boulder(V(side * 1.1f, 0, -.3f), V(2.2f, 2.6f, 2), Colors.Wall, Palette.Light(Colors.Wall, .3f));
        room.Rod(V(-side * .25f, 0, .5f), V(side * .1f, 4.6f, .4f), .27f, .22f, Beam, 8, Palette.Light(Beam, .25f));
        room.Rod(V(-side * .1f, 1.9f, .45f), V(side * .9f, 3.1f, .45f), .12f, .12f, Beam, 6);
        room.LanternBody(V(-side * .4f, 2.1f, .75f));
        room.Fill(-side * .4f, 1.8f, 1.4f, Palette.Lamp, .5f, .9f);
    }

    /// <summary>A heap of ore with a pick left in it.</summary>
    private void Spoil(RoomKit room, int side)
    {
        // The five boulders shrink from 1.4 to .8 in width while they wander from .7 to -.58, and
        // the odd ones are mixed with ore.
        for (int i = 0; i < 5; i++)
            room.Boulder(V(side * (.7f - i * .32f), i % 2 * .15f, i % 3 * .4f - .2f), V(1.4f - i * .15f, 1.45f - i * .2f, 1.1f),
                i % 2 == 0 ? Colors.Wall : Palette.Mix(Colors.Wall, Ore, .45f), Palette.Light(Colors.Wall, .35f));
        // The lean goes from .3 over -.05 to -.4, so the crystals spread like a fan.
        for (int i = 0; i < 3; i++)
            room.Crystal(V(side * (.5f - i * .4f), .6f - i * .15f, .5f), 1.4f - i * .3f, .28f, Colors.Accent, side * (.3f - i * .35f));
        room.Rod(V(-side * .85f, 0, 1.2f), V(-side * .3f, 1.75f, .8f), .09f, .08f, Palette.Maple, 7, Palette.Sand);
        // The pick's head lies across the top of the handle. The fourth number swells from .05 to
        // .15 and falls again, which makes both ends pointed.
        room.Bent(Palette.Iron, Palette.Steel, new(-side * .92f, 1.4f, .85f, .05f), new(-side * .65f, 1.72f, .85f, .12f),
            new(-side * .3f, 1.85f, .85f, .15f),
            new(side * .05f, 1.85f, .85f, .12f), new(side * .35f, 1.62f, .85f, .05f));
    }

    /// <summary>Rock that has been cut away in steps, with ladders from one to the next.</summary>
    private void Benches(Brush brush, ref Dice dice, int row, uint color)
    {
        const float Step = 1.1f;
        for (int i = -8; i <= 8; i++)
        {
            // Benches grow towards the sides and each row is .75 lower than the one behind it, so
            // the earlier rows still show above. Row 1 is shifted by .5 so that the joints don't
            // line up.
            float x = i * Step + row % 2 * .5f, high = MathF.Max(.25f, (MathF.Abs(x) * .62f + .9f - row * .75f) + dice.Roll(-.12f, .12f));
            // Rounding to whole steps of .55 makes terraces of a slope: at x 5.5 in row 0 the sum
            // is 4.31 before the roll and becomes 4.4. The least height, .25, rounds to 0, which
            // leaves a bench level with the foot.
            high = MathF.Round(high / .55f) * .55f;
            brush.Block(x - Step / 2 - .02f, -high, Step + .04f, high + .2f, .08f, Palette.Light(color, .2f), Palette.Dark(color, .15f));
            brush.Block(x - Step / 2 - .05f, -high - .04f, Step + .1f, .16f, .06f, Palette.Light(color, .5f));
            // Ladders need a bench above 1, which after rounding means two steps or more. The roll
            // stands before that test, so low benches use one up too. A height of 1.65 gives eight
            // rungs, the last .11 above the foot.
            if (dice.OneIn(3) && high > 1)
                for (int rung = 0; rung < high / .22f; rung++)
                {
                    brush.Block(x - .17f, -high + rung * .22f, .34f, .06f, .02f, Palette.Light(Beam, .2f));
                    foreach (int side in Sides) brush.Block(x + side * .17f - .03f, -high - .2f + rung * .22f, .06f, .24f, 0, Beam);
                }
            else if (dice.OneIn(2))
            {
                // Without a ladder, half of the benches show ore. Its height is a share of the
                // bench's own, so the specks stay within the rock face.
                brush.Glow(x, -high * .6f, .5f, Ore, .7f);
                for (int k = 0; k < 3; k++)
                    brush.Disc(x + dice.Roll(-.3f, .3f), -high * dice.Roll(.35f, .75f), dice.Roll(.05f, .1f), Palette.Mix(Ore, Colors.Accent, .4f));
            }
        }
    }

    /// <summary>Sleepers and two rails along a line.</summary>
    protected void Track(Brush brush, params ReadOnlySpan<SKPoint> through)
    {
        // This is the distance from the middle line to one rail, so the rails lie 1.24 apart.
        const float Gauge = .62f;
        Span<Vector4> places = stackalloc Vector4[through.Length];
        // The length is summed along straight lines between the points. It only sets the number of
        // sleepers, so the curve needn't be measured exactly.
        float length = 0;
        for (int i = 0; i < places.Length; i++)
        {
            places[i] = new(through[i].X, through[i].Y, 0, 0);
            if (i > 0) length += SKPoint.Distance(through[i - 1], through[i]);
        }

        // A length of 8 gives ten steps and so eleven sleepers, one at each end included. The line
        // has to measure at least .78, because u is divided by steps.
        int steps = (int)(length / .78f);
        uint wood = Palette.Mix(Beam, Colors.Floor, .35f);
        SKPoint[] left = new SKPoint[steps + 1], right = new SKPoint[steps + 1];
        for (int i = 0; i <= steps; i++)
        {
            float u = i / (float)steps;
            Vector4 at = Curves.Through(places, u);
            // The direction is the difference between two points just before and after u. At the
            // ends one of them is held at 0 or 1, which leaves a shorter but still usable
            // difference.
            Vector4 slope = Curves.Through(places, MathF.Min(1, u + .01f)) - Curves.Through(places, MathF.Max(0, u - .01f));
            // A quarter turn of the slope points across the track, and normalising it makes Gauge
            // a true distance however fast the curve moves.
            Vector2 aside = Vector2.Normalize(new(-slope.Y, slope.X));
            (left[i], right[i]) = (new(at.X + aside.X * Gauge, at.Y + aside.Y * Gauge), new(at.X - aside.X * Gauge, at.Y - aside.Y * Gauge));
            using Brush.Scope scope = brush.At(at.X, at.Y, 1, MathF.Atan2(aside.Y, aside.X) * 180 / MathF.PI);
            // The brush is turned to lie across the track, so the sleeper is drawn as a plain
            // level block. At 2 wide it reaches beyond both rails.
            brush.Block(-1, -.12f, 2, .34f, .08f, Palette.Dark(Colors.Floor, .45f), .6f);
            brush.Block(-1, -.17f, 2, .3f, .08f, Palette.Light(wood, .2f), wood);
        }

        // The rails wait until the sleepers are done, or later sleepers would cover them. Each is
        // a shadow, a wide dull line and a narrow bright one on top.
        foreach (SKPoint[] line in (SKPoint[][])[left, right])
        {
            using SKPath rail = Soft(false, line);
            using (brush.At(.03f, .09f)) brush.Trace(rail, Palette.Dark(Colors.Floor, .6f), .15f, .7f);
            brush.Trace(rail, 0x9C98BC, .14f);
            brush.Trace(rail, 0xE8E4F4, .05f);
        }
    }
}
