/*
 * Supplies the shared look of the woodland dungeons, which derived themes adjust through virtual
 * properties and hooks. PaintBackcloth and PaintGround draw flat pictures with a Brush, from back
 * to front, so the order of calls decides what covers what. Gate, Wing and Clump build solid
 * pieces in a RoomKit instead, and Wing chooses between OldTree and Thicket. The painters pass one
 * set of dice along by reference, so adding, removing or reordering a roll changes the results of
 * those after it; the solid pieces roll room.Chance.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>Hollow trunks with lodgers, fireflies and toadstools.</summary>
internal abstract class Woods(ThemeColors colors) : Theme(colors)
{
    protected const uint Bark = 0xA8705C;

    private const uint Birch = 0xE8DCE0;

    public override string Weather => "Fireflies";

    /// <summary>
    /// Birches change more than the colour: OldTree gets thinner and swaps its toadstool for dark
    /// bark marks, the gate gains marks too, and painted trunks get marks in place of eyes, even
    /// when HasEyes is true.
    /// </summary>
    protected virtual bool HasBirches => false;

    /// <summary>One looks out between the trunks.</summary>
    protected virtual bool IsOpen => false;

    /// <summary>Somebody looks in.</summary>
    protected virtual bool HasEyes => false;

    protected virtual bool HasFlowers => true;

    protected virtual int FallenLeaves => 26;

    protected override float LandmarkSize => 1.05f;

    /// <summary>Those of the backcloth.</summary>
    protected virtual (float Apart, float Thicker) Trees => (1.05f, 0);

    /// <summary>
    /// Used for the solid trunks. PaintTrunk blends Birch into the colour of its row instead, so
    /// that distance still shows.
    /// </summary>
    private uint Trunks => HasBirches ? Birch : Bark;

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        (uint low, uint high) = Colors.Sky!.Value;
        // Colors.Sky is unwrapped above without a check, so a theme painted by this method has to
        // supply one.
        uint dark = Palette.Dark(Colors.Wall, .5f);
        // Up is negative y here. The top four units are plain, and the six below them fade from
        // the high colour to the low one.
        brush.Block(-8, -10, 16, 4, 0, high);
        brush.Block(-8, -6, 16, 6, 0, high, low);
        PaintFar(brush, ref dice);
        (float step, float thicker) = Trees;
        for (int row = 0; row < 3; row++)
        {
            // The weight of the low sky colour falls from .62 to .38 to .14, so the first row
            // looks hazy and the last one near.
            uint color = Palette.Mix(Palette.Dark(Colors.Wall, .3f), low, .62f - row * .24f);
            // The gap is rolled anew after each trunk; with a step of 1.05 it lies between about
            // .74 and 1.26. A trunk skipped for the clearing still uses this roll, but not the one
            // for its lean.
            for (float x = -8; x < 8; x += step * dice.Roll(.7f, 1.2f))
            {
                // The clearing is narrower in nearer rows: trunks stay out of 4.4, 3.9 and 3.4
                // units on either side of the middle.
                if (IsOpen && MathF.Abs(x) < 4.4f - row * .5f) continue;
                PaintTrunk(brush, ref dice, x, .16f + row * .09f + thicker, color, row);
            }

            for (float x = -8; x < 8.5f; x += .8f)
            {
                // In an open wood the bushes sink towards the middle: at x 0 the height is 40
                // percent of size, and from about 3.7 outwards it is untouched. The path built
                // from this is disposed on each turn, since it holds native memory.
                float size = dice.Roll(.5f, .9f), open = IsOpen ? MathF.Max(0, 1 - x * x / 14) : 0;
                using SKPath bush = Lump(ref dice, x, .25f, size, size * (1 - open * .6f), .16f, 8);
                brush.Shape(bush, Palette.Mix(color, Colors.Accent, .28f), color, 0);
            }
        }

        for (int row = 0; row < 2; row++)
            for (float x = -8; x < 8.5f; x += .9f)
            {
                // The leaves form an arch: row 0 is centred at y -8.1 in the middle and at -4.9
                // when x is 8 or -8, and row 1 sits .9 higher.
                float arch = 1.5f - x * x * .05f, size = dice.Roll(.8f, 1.2f);
                using SKPath leaves = Lump(ref dice, x, -6.6f - arch + row * -.9f, size, size * .8f, .16f, 9);
                brush.Shape(leaves, Palette.Dark(dark, .2f), Palette.Mix(dark, Colors.Accent, .22f), 0);
            }

        // Reaches down to y -8.4 and so hides the cut tops of the trunks, which end at -8.5. It
        // has to come after them.
        brush.Block(-8, -10, 16, 1.6f, 0, Palette.Dark(dark, .2f));
    }

    /// <summary>
    /// Called between sky and trunks, so whatever an override paints is seen through the gaps
    /// between the trees.
    /// </summary>
    protected virtual void PaintFar(Brush brush, ref Dice dice) => brush.Glow(1, -2.6f, 5, Palette.Butter, .75f);

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint grass = Colors.Floor, deep = Palette.Dark(Colors.Wall, .3f);
        brush.Earth(ref dice, Palette.Mix(grass, Colors.Wall, .25f), grass, Palette.Light(grass, .45f), deep);
        PaintMiddle(brush, ref dice);
        for (int i = 0; i < 190; i++)
        {
            // Grass runs from y -15.6 to about 6.1 and switches sides with each i. The smallest
            // distance from the middle is about 2.8, at the near end, which keeps the walkable
            // strip free of blades.
            float y = -15.6f + i * .115f, aside = dice.Roll(0, 1), x = (3.1f + aside * 3.4f - y * .05f) * (i % 2 * 2 - 1);
            brush.Blades(ref dice, x, y, dice.Roll(.35f, .7f), Palette.Mix(Palette.Mix(grass, Colors.Accent, .5f), Colors.Wall, aside * .6f), 4);
            // Seven is odd, so the flowers also switch sides. The factor .93 moves them slightly
            // inwards, to the edge of the grass.
            if (i % 7 == 0 && HasFlowers) Flower(brush, ref dice, x * .93f, y);
        }

        for (int i = 0; i < FallenLeaves; i++) Leaf(brush, ref dice, dice.Roll(-5, 5), dice.Roll(-15, 5));
        // Glow and veil go last so that they tint the grass, flowers and leaves as well.
        brush.Glow(0, -9, 5.4f, Colors.Light, .3f);
        brush.Veil(-8, -16, 16, 1, deep, .6f, 0);
    }

    /// <summary>A hollow trunk.</summary>
    public override void Gate(RoomKit room, int number)
    {
        bool isOldest = HasGreatGate;
        // The great gate has a fixed size; others grow with their number, so number 3 gives 1.24.
        // The scope scales the whole gate, and all measures below are those before scaling.
        float size = isOldest ? 1.35f : 1 + number * .08f;
        using Scope scope = room.At(0, 0, 0, 0, size);
        uint bark = Trunks, moss = Colors.Accent;
        room.Turned(V(0, 0, -.75f), [new(1.26f, 0), new(1.16f, .5f), new(1.1f, 1.8f), new(1.2f, 3.2f), new(1.5f, 4.4f)], bark, 12,
            Palette.Light(bark, .2f));
        // Index 2 would give angle 0, a root pointing straight out through the doorway, so it is
        // left out.
        foreach (int i in (ReadOnlySpan<int>)[0, 1, 3, 4])
        {
            (float sin, float cos) = MathF.SinCos((i - 2) * .72f);
            room.Bent(bark, Palette.Dark(bark, .2f), new(sin * 1.1f, .75f, cos * 1.1f - .75f, .3f), new(sin * 1.75f, .2f, cos * 1.6f - .7f, .24f),
                new(sin * 2.5f, .02f, cos * 2.1f - .6f, .1f));
        }

        using (room.Shining())
        {
            // The trunk's foot reaches z 1.26 - .75 = .51, and the doorway at .52 stands just in
            // front of the bark.
            room.Doorway(V(0, 0, .52f), 1.62f, 2.75f, 0x4A2E4A, 0x1E1230);
            if (HasBirches)
                foreach (int side in Sides)
                    for (int i = 0; i < 5; i++) room.Plate(V(side * (1.02f - i % 2 * .08f), .7f + i * .52f, .05f), .3f, .08f, Palette.Plum);
        }

        // Both limbs end at the same point, x 0 and y 2.85, and so close into an arch above the
        // door, which is 2.75 high.
        foreach (int side in Sides)
            room.Bent(Palette.Light(bark, .25f), Palette.Light(bark, .35f), new(side * .95f, 0, .6f, .24f), new(side * .82f, 1.4f, .55f, .19f),
                new(side * .5f, 2.5f, .5f, .17f), new(0, 2.85f, .5f, .14f));
        using LightScope airy = room.Airy();
        for (int i = 0; i < 5; i++)
            room.Ball(V((i - 2) * .5f, 3.35f + i % 2 * .3f, .35f - MathF.Abs(i - 2) * .15f), V(.42f, .24f, .3f), Palette.Dark(moss, .2f), 7, 4,
                top: moss);
        room.Toadstool(V(1.02f, 1.7f, .3f), .5f, Palette.Coral, -.5f);
        room.Toadstool(V(1.15f, 1.25f, .25f), .35f, Palette.Coral, -.6f);
        Eyes(room, 1.5f, .56f);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        if (IsEven(side, place)) OldTree(room, side);
        else Thicket(room, side, place);
    }

    /// <summary>
    /// Built around the origin, so the caller has to open a scope at the wanted place first, as
    /// Thicket does.
    /// </summary>
    public override void Clump(RoomKit room)
    {
        if (room.Chance.OneIn(2)) room.Toadstool(default, .8f, Palette.Coral, .1f);
        else room.Ball(V(0, .25f, 0), V(.6f, .5f, .5f), Colors.Wall, 8, 5, top: Colors.Accent);
        room.Tuft(V(.5f, 0, .45f), .5f, Colors.Accent);
    }

    /// <summary>So tall that its crown is out of the picture.</summary>
    private void OldTree(RoomKit room, int side)
    {
        uint bark = Trunks;
        // The roll is multiplied by side, so the tree leans outwards, away from the middle, and
        // twice as far at the top as at 3.5.
        float thick = HasBirches ? .4f : .62f, lean = room.Chance.Roll(0, .3f) * side;
        room.Bent(bark, Palette.Light(bark, .1f), new(side * .3f, -.1f, 0, thick * 1.3f), new(side * .3f, .9f, 0, thick),
            new(side * .4f + lean, 3.5f, 0, thick * .8f), new(side * .5f + lean * 2, 7.5f, -.2f, thick * .7f));
        // Three roots creep towards the middle. The square of i shortens the outer two from .85 to
        // .6, and the ends dip below the ground so that no tip shows.
        for (int i = -1; i <= 1; i++)
            room.Bent(bark, Palette.Light(bark, .1f), new(side * .2f, .45f, i * .25f, thick * .55f),
                new(-side * (.45f - i * i * .1f), .1f, i * .6f, thick * .4f),
                new(-side * (.85f - i * i * .25f), -.05f, i * .95f, thick * .24f));
        if (HasBirches)
            using (room.Shining(.95f))
                for (int i = 0; i < 8; i++) room.Plate(V(side * .3f + (i % 2 - .5f) * .3f, .9f + i * .45f, thick * .97f), .3f, .08f, Palette.Plum);
        else room.Toadstool(V(-side * .3f, 1.1f, .3f), .45f, Palette.Coral, side * .5f);
        using LightScope airy = room.Airy();
        for (int i = 0; i < 3; i++)
            room.Ball(V(side * .3f + (i - 1) * .35f, .5f + i * .1f, thick + .1f), V(.26f, .16f, .12f), Colors.Wall, 6, 4, top: Colors.Accent);
    }

    protected virtual void Thicket(RoomKit room, int side, int place)
    {
        using LightScope airy = room.Airy();
        // Nine balls in three rows of three: i / 3 is a whole-number division, so i 5 gives aside
        // 1 and up 1. Each row is .5 higher and .42 further back, like a bank of leaves.
        for (int i = 0; i < 9; i++)
        {
            (float aside, float up) = (i % 3 - 1, i / 3);
            room.Ball(V(side * (.35f + aside * .5f + up * .12f), .4f + up * .5f - aside * side * .06f, .65f - up * .42f),
                V(.5f, .44f, .44f) * room.Chance.Roll(.85f, 1.15f),
                Palette.Dark(Colors.Wall, .12f - up * .04f), 7, 5,
                top: Palette.Mix(Colors.Wall, Palette.Light(Colors.Accent, .1f), .65f + up * .15f));
        }

        // Reached just where Wing has chosen a thicket for this side at place 5; an old tree there
        // gets no waymark.
        if (place == 5) Waymark(room, side);
        using (room.At(-side * .45f, 0, 1.1f, 0, 1.2f)) Clump(room);
    }

    /// <summary>
    /// Empty by default; a theme overrides it to put something of its own beside the thicket.
    /// </summary>
    protected virtual void Waymark(RoomKit room, int side) { }

    private void PaintTrunk(Brush brush, ref Dice dice, float x, float half, uint color, int row)
    {
        float lean = dice.Roll(-.4f, .4f);
        uint bark = HasBirches ? Palette.Mix(color, Birch, .3f + row * .16f) : color;
        using SKPath trunk = Soft(true, [new(x - half * 2.2f, .3f), new(x - half, -1), new(x - half + lean * .5f, -4), new(x - half + lean, -8.5f),
            new(x + half + lean, -8.5f), new(x + half + lean * .5f, -4), new(x + half, -1), new(x + half * 2.2f, .3f)]);
        brush.Shape(trunk, Palette.Dark(bark, .25f), bark, 0);
        // The dice are rolled for eyes just in row 1 of a wood with eyes and no birches, so those
        // settings also shift later rolls. The eyes reuse lean for their height, between -1.2 and
        // -2, and need no roll of their own.
        if (HasBirches)
            for (int i = 0; i < 9; i++) brush.Block(x - half * .8f + i % 3 * half * .4f, -.6f - i * .62f, half * .9f, .07f, .03f, Palette.Plum, .5f);
        else if (HasEyes && row == 1 && dice.OneIn(2))
            foreach (int side in Sides) brush.Disc(x + side * .13f, -1.6f - lean, .075f, Palette.Lamp);
    }

    private void Flower(Brush brush, ref Dice dice, float x, float y)
    {
        // The second roll happens when the first fails, so about half the flowers are Paper and a
        // quarter each Rose and Butter.
        uint color = dice.OneIn(2) ? Palette.Paper : dice.OneIn(2) ? Palette.Rose : Palette.Butter;
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5);
            brush.Disc(x + cos * .09f, y + sin * .09f, .075f, color);
        }

        brush.Disc(x, y, .055f, Palette.Lamp);
    }

    private void Leaf(Brush brush, ref Dice dice, float x, float y)
    {
        uint color = Palette.Mix(Colors.Accent, dice.OneIn(2) ? Palette.Coral : Palette.Honey, dice.Roll(0, .7f));
        using Brush.Scope scope = brush.At(x, y, dice.Roll(.12f, .2f), dice.Roll(0, 360));
        using SKPath leaf = Soft(true, [new(-1.3f, 0), new(-.3f, -.8f), new(1.2f, 0), new(-.3f, .8f)]);
        // The shadow is painted first, inside the leaf's own scope, so its offset shrinks and
        // turns with the leaf: at scale .2 it is .03 by .06.
        using (brush.At(.15f, .3f)) brush.Shape(leaf, Palette.Dark(Colors.Floor, .5f), .5f);
        brush.Shape(leaf, Palette.Light(color, .25f), color, 0);
    }
}
