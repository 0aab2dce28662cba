/*
 * Builds furniture and small goods out of turned profiles, boxes and flat painted shapes. Larger
 * pieces call smaller ones: a table for two sets a table and two stools, and a table lays its own
 * food. Some methods add room coordinates to each part, while others open a Scope and then work in
 * the piece's own measures. Glow and Solids are shared by the whole kit; a LightScope swaps them
 * and puts them back, so what is built inside or outside it matters. Seats, the counter step and
 * beds also set the places where people sit, stand or lie.
 */
namespace Quillmoor.Art.Rooms;

/// <summary>Small things on tables and shelves.</summary>
internal enum Dish
{
    Mug,
    Roast,
    Bottle,
    /// <summary>
    /// Stays behind the other three: Table casts dice.Below(3) to a Dish for its two sides and sets
    /// the candle itself.
    /// </summary>
    Candle,
}

internal sealed partial class RoomKit
{
    /// <summary>Low enough for small folk to look over it.</summary>
    public const float CounterTop = .81f;

    /// <summary>A round table, laid.</summary>
    public void Table(float x, float z, float width, uint cloth)
    {
        // In a profile, X is the distance from the axis and Y the height, listed here from the
        // floor up.
        Turned(V(x, 0, z), [new(0, 0), new(.36f, 0), new(.34f, .08f), new(.1f, .16f), new(.1f, .64f), new(.3f, .7f)], Palette.Oak, 8, Palette.Maple);
        // The cloth starts at .52 and is .28 high, so its top lies at .8, the height at which the
        // food is set below. Change them together.
        Turned(V(x, .52f, z), [new(width / 2 + .04f, 0), new(width / 2, .24f), new(width / 2 - .05f, .28f), new(0, .28f)], cloth, 12,
            Palette.Light(cloth));
        // A paper hem from .46 to .54, slightly wider than the cloth so that it shows around the
        // lower edge.
        using (Airy()) Turned(V(x, .46f, z), [new(width / 2 + .06f, 0), new(width / 2 + .04f, .08f)], Palette.Paper, 12);
        foreach (int side in Sides) Food(V(x + side * width * .28f, .8f, z + .1f), (Dish)dice.Below(3));
        Food(V(x, .8f, z - .15f), Dish.Candle);
    }

    /// <summary>A table with a guest's stool at each side.</summary>
    public void TableForTwo(float x, float z, uint cloth)
    {
        Table(x, z, 1.4f, cloth);
        // The cloth reaches .74 from the middle and a cushion begins at 1.12 - .3 = .82, which
        // leaves a gap of .08. The yaw changes sign with the side, so the guests are turned in
        // mirrored directions.
        foreach (int side in Sides) Stool(x + side * 1.12f, z + .1f, cloth, -side * 25);
    }

    /// <summary>
    /// The yaw is in degrees and goes only to Seat, since the round stool looks much the same from
    /// each side.
    /// </summary>
    public void Stool(float x, float z, uint cushion, float yaw = 0, float before = .8f)
    {
        Turned(V(x, 0, z), [new(.25f, 0), new(.14f, .12f), new(.22f, .3f)], Palette.Maple, 7, Palette.Sand);
        Turned(V(x, .28f, z), [new(.26f, 0), new(.3f, .08f), new(.22f, .15f), new(0, .15f)], cushion, 8, Palette.Light(cushion));
        Seat(x, z, yaw, before);
    }

    /// <summary>A soft chair with a high back, turned to the viewer.</summary>
    public void Armchair(float x, float z, uint color, float yaw = 0)
    {
        // The scope takes radians, Seat below takes degrees. Seat also gets the chair's own x, z
        // and yaw, so it stays outside the scope that already applies them.
        using (At(x, 0, z, yaw * MathF.PI / 180))
        {
            Box(V(0, .23f, -.08f), V(1, .4f, .8f), Palette.Dark(color, .15f), .1f, color);
            Box(V(0, .85f, -.42f), V(.98f, 1.3f, .2f), color, .11f, Palette.Light(color, .2f));
            // The back's front face is at -.42 + .1 = -.32, so the hanging paper point at -.31
            // lies just before it.
            using (Airy()) Peak(V(0, 1.42f, -.31f), .6f, -.4f, Palette.Paper);
            foreach (int side in Sides) Box(V(side * .5f, .48f, -.08f), V(.2f, .34f, .8f), color, .09f, Palette.Light(color, .25f));
        }

        Seat(x, z, yaw);
    }

    public void Food(Vector3 at, Dish dish)
    {
        using LightScope light = Shining(.98f);
        switch (dish)
        {
            case Dish.Mug:
                Hoop(at + V(.12f, .15f, 0), .085f, .045f, Palette.BrassDark, 6);
                Turned(at, [new(.12f, 0), new(.11f, .27f)], Palette.Brass, 6, Palette.Lamp);
                Blob(at + V(0, .3f, .13f), .27f, .14f, Palette.White, 7);
                break;
            case Dish.Roast:
                Turned(at, [new(.14f, 0), new(.27f, .05f), new(0, .04f)], Palette.Paper, 7);
                Stroke(at + V(.1f, .17f, .05f), .2f, .12f, .07f, Palette.White);
                Blob(at + V(-.02f, .16f, .1f), .36f, .24f, 0xD8803A, 8);
                break;
            case Dish.Bottle:
                uint glass = dice.OneIn(2) ? 0x4FA860u : 0xD85A80u;
                Turned(at, [new(.1f, 0), new(.1f, .25f), new(.04f, .35f), new(.04f, .48f)], Palette.Dark(glass, .15f), 6, Palette.Light(glass));
                // The glass is .1 in radius, so the label at .11 clears it.
                Plate(at + V(0, .14f, .11f), .12f, .12f, Palette.Paper);
                break;
            default:
                Candle(at);
                break;
        }
    }

    public void Counter(float x, float z, float width, uint color)
    {
        Box(V(x, .35f, z), V(width, .7f, .6f), Palette.Dark(color, .1f), .05f, color);
        // Centred half its thickness below CounterTop, so its upper face is exactly at that
        // height. Its underside at .69 sinks .01 into the body, which leaves no gap.
        Box(V(x, CounterTop - .06f, z + .03f), V(width + .2f, .12f, .72f), Palette.Sand, .04f, Palette.Parch);
        using LightScope light = Shining(.88f);
        // One panel for each full .75 of width, and one at least. A width of 2 gives two panels,
        // at -.475 and .475 from the middle; with two or more, the middles stay at least .7 apart,
        // so plates .6 wide don't touch.
        int panels = Math.Max(1, (int)(width / .75f));
        for (int i = 0; i < panels; i++)
        {
            Vector3 middle = V(x + ((i + .5f) / panels - .5f) * (width - .1f), .36f, z + .31f);
            Plate(middle, .6f, .5f, Palette.Brass, Palette.Lamp);
            Plate(middle + V(0, 0, .01f), .52f, .42f, Palette.Dark(color, .15f), Palette.Light(color, .12f));
            Star(middle + V(0, 0, .02f), .12f, Palette.Butter, 4, .55f);
        }
    }

    /// <summary>The keeper's place behind a counter, on a step: without it only his head would be seen.</summary>
    public void KeeperOnStep(float x)
    {
        const float Z = -5.05f, Step = .32f;
        using (Airy()) Box(V(x, Step / 2, Z), V(.9f, Step, .7f), Palette.Oak, 0, Palette.Maple);
        // The spot is raised by Step, the height of the box's upper face, so both must change
        // together.
        Next("SpawnNpc_", x, Z, y: Step);
    }

    public void Barrel(float x, float y, float z, float scale = 1)
    {
        using Scope scope = At(x, y, z, 0, scale);
        Turned([new(.34f, 0), new(.43f, .3f), new(.43f, .7f), new(.34f, 1), new(0, 1)], 0xC07A48, 10, Palette.Sand);
        using LightScope light = Airy();
        // The hoops are .01 wider than the belly of .43, or the staves would hide them.
        foreach (float at in (ReadOnlySpan<float>)[.2f, .7f]) Turned([new(.44f, at), new(.44f, at + .1f)], 0x7A6C90, 10);
    }

    /// <summary>A barrel on its side, with a tap and the cooper's mark.</summary>
    public void Cask(float x, float y, float z, float scale, uint mark)
    {
        using Scope scope = At(x, y + .44f * scale, z, 0, scale);
        using LightScope light = Airy();
        // The profile runs upwards, so a quarter turn about X lays it along Z, from -.5 to .5,
        // with one end towards the viewer.
        using (At(V(0, 0, -.5f), V(MathF.PI / 2, 0, 0))) Turned([new(.42f, 0), new(.46f, .5f), new(.42f, 1)], Palette.Oak, 10);
        using LightScope head = Shining(.92f);
        // From here each layer of the head lies .01 nearer than the last; this order decides what
        // covers what.
        Oval(V(0, 0, .5f), .9f, .9f, 0x5A4468, 14);
        Oval(V(0, 0, .51f), .8f, .8f, Palette.Oak, 14);
        Oval(V(0, 0, .52f), .68f, .68f, 0xF0BC78, 14, Palette.Maple);
        foreach (int side in Sides) Plate(V(side * .12f, 0, .53f), .025f, .63f, Palette.Oak);
        Oval(V(0, .08f, .54f), .27f, .27f, Palette.Light(mark, .2f), 8, mark);
        Plate(V(0, -.25f, .55f), .08f, .2f, Palette.BrassDark);
        Plate(V(0, -.17f, .56f), .2f, .07f, Palette.Lamp);
    }

    /// <summary>Full of flour, or of something better.</summary>
    public void Sack(float x, float y, float z, float scale = 1, uint cloth = Palette.Sand)
    {
        using Scope scope = At(x, y, z, 0, scale);
        Turned([new(.28f, 0), new(.38f, .22f), new(.3f, .52f), new(.1f, .68f), new(.2f, .84f)], Palette.Dark(cloth, .1f), 8, Palette.Light(cloth));
        // Tied around the neck, the narrowest place at .68. At the band's lower edge the sack is
        // about .138 in radius, so .14 just clears it.
        Plate(V(0, .68f, .14f), .26f, .06f, Palette.Coral);
    }

    public void Crate(float x, float y, float z, float size = .7f)
    {
        using Scope scope = At(x, y + size / 2, z, 0, size);
        Box(default, Vector3.One, Palette.Maple, 0, Palette.Sand);
        // The brace lies lowest, at .505, so that the upright and level boards above it hide its
        // ends.
        Stroke(V(-.42f, -.42f, .505f), .84f, .84f, .14f, Palette.Oak);
        foreach (int side in Sides)
        {
            Plate(V(side * .43f, 0, .51f), .14f, 1, Palette.Oak);
            Plate(V(0, side * .43f, .515f), 1, .14f, Palette.Oak);
        }
    }

    /// <summary>Broad leaves in a glazed pot.</summary>
    public void Plant(float x, float y, float z, float scale = 1, uint pot = 0xD8785A)
    {
        using Scope scope = At(x, y, z, 0, scale);
        Turned([new(.18f, 0), new(.3f, .24f), new(.26f, .42f), new(.32f, .48f), new(0, .46f)], pot, 8, Palette.Light(pot));
        using LightScope light = Shining(.9f);
        for (int i = 0; i < 9; i++)
        {
            // A leaning stalk is shorter, and its leaf turns the same way. A lean of .2 gives a
            // stalk of .61, a tip .085 to the left and a leaf at about 109 degrees. Each later
            // leaf is .012 nearer to the viewer.
            float lean = ByTurns(i) * .2f, stalk = .75f - MathF.Abs(lean) * .7f;
            Vector3 tip = V(-lean * stalk * .7f, .45f + stalk, i * .012f);
            Stroke(V(0, .45f, -.01f), tip.X, stalk, .035f, 0x3E8E5A);
            Leaf(tip, MathF.PI / 2 + lean * 1.7f, .52f, i % 3 == 0 ? Palette.Leaf : 0x4F9E5A, .33f);
        }
    }

    /// <summary>
    /// A bed along the wall. Its guest stands before it, turns his back and lies down: the mattress is .5 high and .95 behind that spot.
    /// </summary>
    public void Bed(float x, float z, uint color, bool headLeft = true)
    {
        // The sign of the head end along X; multiplying by it mirrors the whole bed.
        int head = headLeft ? -1 : 1;
        Box(V(x, .22f, z), V(2.3f, .2f, 1.05f), Palette.Maple, 0);
        Box(V(x + head * 1.15f, .55f, z), V(.14f, 1.1f, 1.1f), Palette.Maple, .05f, Palette.Sand);
        Box(V(x - head * 1.15f, .36f, z), V(.14f, .72f, 1.1f), Palette.Maple, .05f, Palette.Sand);
        using (Airy())
        {
            foreach (int end in Sides) Oval(V(x + end * head * 1.15f, end > 0 ? 1.18f : .8f, z + .5f), .22f, .22f, Palette.Butter, 7, Palette.Brass);
            Box(V(x, .39f, z), V(2.15f, .18f, .95f), Palette.Paper, 0);
            Ball(V(x + head * .74f, .56f, z), V(.36f, .17f, .5f), Palette.White, 9, 5);
            Box(V(x - head * .32f, .35f, z), V(1.5f, .4f, 1.14f), color, .1f, Palette.Light(color, .25f));
            // The white fold spans .3 to .5 towards the head and hides the cover's edge at .43. It
            // is a little higher and deeper than the cover, so it stays outside it.
            Box(V(x + head * .4f, .36f, z), V(.2f, .42f, 1.17f), Palette.White, 0);
            for (int i = 0; i < 3; i++) Star(V(x - head * (i * .38f - .02f), .33f, z + .58f), .11f, Palette.Paper);
        }

        string side = headLeft ? "L" : "R";
        Next($"EventSleep{side}Init_", x, z + .95f);
        Next($"EventSleep{side}Main_", x, z, 0, .5f);
        // Must follow the Main spot directly, because the blanket takes the name of the last entry
        // in Spots.
        TuckedBlanket(x, z, head, color);
    }

    /// <summary>Lies over whoever sleeps in the bed, up to the chin. The game shows it only then.</summary>
    private void TuckedBlanket(float x, float z, int head, uint color)
    {
        using LightScope light = Airy();
        using PieceScope part = Part(Numbered("Blanket_"), V(x, .4f, z), Spots[^1].Name);
        uint top = Palette.Light(color, .25f);
        // Higher and deeper than the cover of the empty bed, so it encloses that cover's front and
        // top and leaves room for the sleeper.
        Box(V(x - head * .42f, .6f, z), V(1.3f, .66f, 1.2f), color, .2f, top);
        Ball(V(x - head * .74f, .84f, z + .06f), V(.24f, .24f, .42f), top, 8, 5);
        Box(V(x + head * .2f, .62f, z), V(.2f, .72f, 1.23f), Palette.White, .09f);
        for (int i = 0; i < 3; i++) Star(V(x - head * (i * .38f - .02f), .55f, z + .61f), .14f, Palette.Paper);
    }

    public void Rug(float x, float z, float width, float depth, uint color)
    {
        using Scope scope = Within(Matrix4x4.CreateScale(width, 1, depth) * Matrix4x4.CreateTranslation(x, .01f, z));
        // A sheet of size 1 around the origin, which the scope first stretches and then moves, so
        // x and z are the rug's middle. It lies at .01, the height of layer 2 in Lying; flat
        // shapes meant to show on it need a higher layer.
        Sheet(V(-.5f, 0, .5f), Vector3.UnitX, -Vector3.UnitZ, Pattern.Rug, color, 1, 6);
    }
}
