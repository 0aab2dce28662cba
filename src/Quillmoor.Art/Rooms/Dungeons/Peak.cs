using System.Numerics;
using Quillmoor.Art.Interface;
using SkiaSharp;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>
/// A fire mountain: its slope below a fall of lava, a spring of hot soup among basalt, a bridge over the fire, and a
/// cliff with a face.
/// </summary>
internal partial class Peak(Variant variant, Mood? own = null) : Theme(variant, Moods, own)
{
    protected const uint Lava = 0xFF7A2A;

    private const uint Moss = 0x9CB860;

    private static readonly Mood[] Moods =
    [
        new(0x9C6C6C, 0x8C5460, 0x80548C, 0xFFA868, 0xFFB04A), new(0x84688C, 0x684C78, 0x70549C, 0xFFA070, 0xFF8A5A),
        new(0xB8846C, 0xA86050, 0x885888, 0xFFC080, 0xFFD25A), new(0xA88070, 0x90686C, 0x7C5C90, 0xFFC090, 0xFF9A4A),
    ];

    public override string Weather => "Embers";

    public override uint Water => Lava;

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        uint rock = Mood.Wall, dark = Palette.Dark(rock, .6f);
        if (Variant == Variant.Road)
        {
            brush.Block(-8, -10, 16, 5, 0, 0x4A2A6A, 0x9A3A6A);
            brush.Block(-8, -5, 16, 5, 0, 0x9A3A6A, 0xFFB060);
            brush.Glow(0, -1, 6, Palette.Butter, .6f);
            Cone(brush, ref dice, -5.6f, 7.4f, 3.6f, 0x7A3A6A);
            Cone(brush, ref dice, 5.9f, 6.4f, 3, 0x8A4068);
        }
        else
        {
            brush.Block(-8, -10, 16, 10, 0, Palette.Dark(rock, .72f), dark);
            using SKPath hall = Jagged(ref dice, Variant == Variant.Gate ? 7.6f : 4.6f, 5.4f);
            brush.Outline(hall, Palette.Dark(rock, .75f), .2f);
            brush.Shape(hall, Palette.Mix(Lava, dark, .55f), 0xFFC860, 0);
            using Brush.Scope inside = brush.Inside(hall);
            brush.Glow(0, -.4f, 4.6f, Palette.Butter, .8f);
            Cone(brush, ref dice, -2.6f, 3.6f, 1.8f, Palette.Mix(dark, Lava, .35f));
            Cone(brush, ref dice, 2.9f, 3, 1.6f, Palette.Mix(dark, Lava, .25f));
        }

        for (int row = 0; row < 2; row++)
            for (float x = -8.4f; x < 8.6f; x += dice.Roll(.6f, 1))
            {
                // a saw of rock above and below, so that even the dark has teeth
                float aside = MathF.Abs(x) / 8, foot = .5f + aside * 2.4f - row * .5f;
                Spike(brush, x, .2f, dice.Roll(.7f, 1.2f) * foot + .2f, Palette.Mix(Palette.Dark(rock, .3f), Lava, .12f - row * .1f));
                if (Variant != Variant.Road) Spike(brush, x + .3f, -7.4f + row, -dice.Roll(1, 2.2f) - aside * 1.4f,
                    Palette.Dark(rock, .5f + row * .1f));
            }

        if (Variant != Variant.Road) brush.Block(-8, -10, 16, 2.8f, 0, Palette.Dark(rock, .72f));
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        if (Variant != Variant.Road) PaintLava(brush, ref dice);
        switch (Variant)
        {
            case Variant.Road: PaintSlope(brush, ref dice); break;
            case Variant.Pools: PaintSprings(brush, ref dice); break;
            case Variant.Gate: PaintBridge(brush, ref dice); break;
            default: PaintLair(brush, ref dice); break;
        }

        brush.Glow(0, -14.6f, 5, Mood.Light, .55f);
        brush.Veil(-8, -16, 16, 1, Palette.Dark(Mood.Wall, .5f), .5f, 0);
    }

    /// <summary>A crack from which it glows.</summary>
    public override void Gate(RoomKit room, int number)
    {
        float size = HasGreatGate ? 1.35f : 1.05f;
        using Scope scope = room.At(0, 0, 0, 0, size);
        ReadOnlySpan<Vector2> crack = [new(1.2f, -1.4f), new(1.02f, -.6f), new(1.28f, .1f), new(.86f, .75f), new(1.12f, 1.45f), new(.55f, 2.6f),
            new(.42f, 1.75f),
            new(-.3f, 1.35f), new(-.55f, 2.05f), new(-.78f, 1.1f), new(-1.22f, .45f), new(-.95f, -.35f), new(-1.25f, -1.4f)];
        Span<Vector2> inner = stackalloc Vector2[crack.Length];
        for (int i = 0; i < inner.Length; i++) inner[i] = crack[i] * new Vector2(.6f, .74f) - new Vector2(0, .38f);
        using (room.Shining(1.5f)) room.Patch(V(0, 1.4f, .05f), crack, 0xFFE090, 0xFF8A3A);
        using (room.Shining()) room.Patch(V(0, 1.4f, .08f), inner, 0x4A1E3A, 0x8A2E3A);
        foreach (int side in Sides)
            for (int i = 0; i < 4; i++)
                using (room.Tilted(V(side * (1.72f - i * .2f), i * .82f - .1f, .15f), side * (.1f + i * .09f)))
                    room.Crystal(default, 1.7f - i * .12f, .5f - i * .03f, Mood.Wall);
        Eyes(room, 1.2f, .12f);
        room.Fill(0, 1, 1.6f, Lava, 1, 1);
    }

    public override void Dress(RoomKit room)
    {
        TallPiece(room, Variant == Variant.Road ? .95f : 1.08f);
        if (HasGreatGate)
            foreach (int side in Sides)
            {
                Columns(room, side * 3.7f, Stage.Far + 1.2f, side, 4.4f);
                room.Brazier(V(side * 2.3f, 0, Stage.Far + 2), Mood.Wall, isCold: false);
            }

        Wings(room);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        bool isEven = (place + (side > 0 ? 1 : 0)) % 2 == 0;
        if (Variant == Variant.Gate && place > 1) Crag(room, side, isEven);
        else if (isEven) Columns(room, side * .35f, 0, side, room.Chance.Roll(2.2f, 3.4f) + (place < 2 ? 1.4f : 0));
        else if (Variant == Variant.Road) BurntTree(room, side);
        else if (Variant == Variant.Lair) Hoard(room, side, place);
        else Shards(room, side);
        if (Variant != Variant.Road) room.Fill(side * .4f, .5f, 1.4f, Lava, .5f, .7f);
    }

    public override void Landmark(RoomKit room) => Fall(room, Lava, Palette.Lamp);

    public override void Curio(RoomKit room)
    {
        const float Rim = 3;
        room.Turned([new(1.9f, 0), new(1.3f, 1.2f), new(.9f, 2.6f), new(1.05f, Rim)], Mood.Wall, 9, Palette.Light(Mood.Floor, .25f));
        using (room.Shining(1.2f))
        {
            room.Ball(V(0, Rim, 0), V(1, .25f, 1), Lava, 10, 4, top: Palette.Lamp);
            for (int i = -1; i <= 1; i++)
                using (room.At(0, 0, 0, i * .7f))
                using (room.At(V(0, Rim, 1.08f), V(-.2f, 0, 0)))
                    room.Ribbon(default, u => new(.08f * MathF.Sin(u * 7), -(1.7f - i * i * .7f) * u), 5, .36f, Lava, .12f);
            for (int i = -1; i <= 1; i++)
                using (room.Alive(V(i * .5f, Rim, .3f), Movement.Stream(2, 4, i * .37f, .15f)))
                    room.Oval(V(i * .5f, Rim, .3f), .4f, .4f, Palette.Butter, 8, Lava);
        }

        using (room.Alive(V(0, Rim - 1, 0), Movement.Sway(10, 3))) room.Rod(V(-.2f, Rim, -.2f), V(-.8f, 5.2f, -.2f), .1f, .14f, Palette.Maple, 6);
        room.Effect("Steam", 0, Rim + .3f, .6f, 2);
        room.Fill(0, 3.6f, 1.6f, Lava, 1.3f, 1.3f);
    }

    /// <summary>The cliff itself, which people have quarried for three hundred years. It has just noticed.</summary>
    public override void Lair(RoomKit room)
    {
        uint rock = Palette.Light(Mood.Wall, .3f);
        room.Box(V(0, 1.55f, -.35f), V(4.1f, 3.1f, 1.1f), Mood.Wall, .4f, rock);
        room.Box(V(0, 1.75f, .35f), V(.7f, .7f, .5f), rock, .15f, Palette.Light(rock));
        foreach (int side in Sides)
        {
            using (room.Tilted(V(side * .95f, 2.78f, .35f), side * .25f)) room.Box(default, V(1.4f, .36f, .45f), rock, .1f, Moss);
            using (room.Shining())
                for (int i = 0; i < 3; i++)
                    room.Crystal(V(side * (1.85f - i * .5f), 2.75f + i * .1f, -.2f), 1.05f - i * .18f, .3f - i * .04f, Palette.Sky,
                        -side * (.7f - i * .22f));
            using (room.Airy())
                for (int i = 0; i < 3; i++)
                    room.Ball(V(side * (1.75f - i * .1f), .5f + i * .75f, .22f), V(.42f, .26f, .16f), Palette.Dark(Moss, .2f), 7, 5, top: Moss);
        }

        using (room.Shining(1.4f))
        {
            using (room.Alive(V(0, 2.3f, 0), Movement.Blink))
                foreach (int side in Sides) room.Oval(V(side * .95f, 2.3f, .23f), .8f, .6f, Palette.White, 10, Palette.Sky);
            room.Doorway(V(0, .15f, .22f), 2.9f, 1.2f, 0x5A2A3A, 0x3A1E34);
        }

        for (int i = -3; i <= 3; i++)
        {
            room.Box(V(i * .4f, 1.12f - i * i * .035f, .3f), V(.36f, .42f, .3f), rock, .07f, Palette.Light(rock));
        }

        using (room.Alive(V(0, .32f, .34f), Movement.Bob(.09f, 3)))
            for (int i = -3; i <= 3; i++) room.Box(V(i * .4f, .35f, .34f), V(.36f, .4f, .3f), rock, .07f, Palette.Light(rock));

        room.Fill(0, 2, 2.4f, 0xFFC890, 1.2f, 1.5f);
    }

    public override void Clump(RoomKit room)
    {
        room.Boulder(default, V(.9f, .4f, .8f), Mood.Wall);
        Sprout(room);
    }

    /// <summary>Another mountain, with its smoke.</summary>
    private static void Cone(Brush brush, ref Dice dice, float x, float height, float half, uint color)
    {
        brush.Smoke(Palette.Mix(color, Palette.Rose, .4f), .3f, .7f, (x, -height - .3f, .5f), (x + .7f, -height - 1, .7f),
            (x + 1.7f, -height - 1.4f, .6f));
        brush.Glow(x, -height, 1.6f, Lava, .8f);
        using SKPath cone = Soft(true, [new(x - half, .4f), new(x - half * .5f, -height * .5f), new(x - half * .2f, -height),
            new(x + half * .2f, -height),
            new(x + half * .5f, -height * .5f), new(x + half, .4f)]);
        brush.Shape(cone, Palette.Light(color, .15f), color, 0);
        using Brush.Scope inside = brush.Inside(cone);
        for (int i = -1; i <= 1; i++)
        {
            using SKPath stream = Soft(false, [new(x + i * .1f, -height * 1.1f), new(x + i * half * .16f + dice.Roll(-.1f, .1f), -height * .72f),
                new(x + i * half * .2f, -height * dice.Roll(.3f, .6f))]);
            brush.Trace(stream, Lava, .12f, .8f);
            brush.Trace(stream, Palette.Lamp, .05f);
        }
    }

    private static SKPath Jagged(ref Dice dice, float half, float height)
    {
        SKPoint[] points = new SKPoint[15];
        for (int i = 0; i < points.Length; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / 14);
            float rough = i % 2 == 0 ? 1.06f : dice.Roll(.78f, .9f);
            points[i] = new(cos * half * rough, .3f - sin * height * rough);
        }

        return Shapes.Around(points.Length, i => points[i]);
    }

    private static void Spike(Brush brush, float x, float foot, float height, uint color)
    {
        float half = .3f + MathF.Abs(height) * .14f;
        using (SKPath left = Shapes.Of($"M{x - half} {foot}L{x - half * .1f} {foot - height}L{x + half * .15f} {foot}Z")) brush.Shape(left,
            Palette.Light(color, .2f));
        using SKPath right = Shapes.Of($"M{x + half * .1f} {foot}L{x - half * .1f} {foot - height}L{x + half} {foot}Z");
        brush.Shape(right, color);
    }

    /// <summary>The top of a six-sided column.</summary>
    private static void Basalt(Brush brush, ref Dice dice, float x, float y, float radius, uint color)
    {
        float sunk = dice.Roll(0, .07f);
        using SKPath top = Shapes.Around(6, i => Shapes.At(x, y + sunk, radius, i * MathF.PI / 3));
        using (brush.At(.02f, .09f)) brush.Shape(top, Palette.Dark(color, .5f));
        brush.Shape(top, Palette.Light(color, .34f - sunk * 3));
        using SKPath face = Shapes.Around(6, i => Shapes.At(x + .02f, y + sunk + .04f, radius * .86f, i * MathF.PI / 3));
        brush.Shape(face, color);
    }

    /// <summary>Broken, with straight edges.</summary>
    private static void Plate(Brush brush, ref Dice dice, float x, float y, uint color)
    {
        SKPoint[] corners = new SKPoint[6];
        for (int i = 0; i < corners.Length; i++)
        {
            (float sin, float cos) = MathF.SinCos((i + dice.Roll(-.3f, .3f)) * MathF.Tau / corners.Length);
            corners[i] = new(cos * dice.Roll(.94f, 1.1f), sin * dice.Roll(.76f, .9f));
        }

        using Brush.Scope scope = brush.At(x, y);
        using SKPath plate = Shapes.Around(corners.Length, i => corners[i]);
        using (brush.At(.03f, .12f)) brush.Shape(plate, Palette.Dark(color, .5f));
        brush.Shape(plate, Palette.Light(color, .34f));
        using SKPath face = Shapes.Around(corners.Length, i => new(corners[i].X * .92f + .02f, corners[i].Y * .9f + .04f));
        brush.Shape(face, color);
    }

    private static void PaintLava(Brush brush, ref Dice dice)
    {
        brush.Earth(ref dice, 0xFFB040, Lava, Palette.Butter, 0xC83A2A, .7f);
        for (int i = 0; i < 40; i++)
        {
            float x = dice.Roll(3.4f, 7) * (i % 2 * 2 - 1), y = -15.6f + i * .56f, half = dice.Roll(.3f, 1);
            using SKPath flow = Soft(false, [new(x - half, y), new(x - half * .3f, y + .16f), new(x + half * .4f, y - .1f), new(x + half, y + .08f)]);
            brush.Trace(flow, Palette.Butter, .12f, .7f);
        }
    }

    /// <summary>Soft ash, a way of flat stones that somebody has swept, and rills that haven't cooled yet.</summary>
    private void PaintSlope(Brush brush, ref Dice dice)
    {
        uint ash = Mood.Floor;
        brush.Earth(ref dice, Palette.Mix(ash, Lava, .2f), ash, Palette.Light(ash, .4f), Palette.Dark(ash, .4f), .4f);
        for (int i = 0; i < 26; i++)
        {
            float x = dice.Roll(1.8f, 5.4f) * (i % 2 * 2 - 1), y = -15 + i * .85f, half = dice.Roll(.9f, 1.8f);
            using SKPath drift = Soft(false, [new(x - half, y + .3f), new(x - half * .3f, y - .14f), new(x + half * .4f, y - .1f),
                new(x + half, y + .34f)]);
            using (brush.At(0, .12f)) brush.Trace(drift, Palette.Dark(ash, .28f), .16f, .55f);
            brush.Trace(drift, Palette.Light(ash, .4f), .14f, .75f);
        }

        foreach (int side in Sides)
        {
            SKPoint[] bends = new SKPoint[14];
            for (int i = 0; i < bends.Length; i++)
                bends[i] = new(side * (1.3f + MathF.Min(i, 3) * .95f + dice.Roll(-.3f, .3f) + (i > 3 ? .25f * MathF.Sin(i * 1.9f) : 0)),
                    -16 + i * 1.75f);
            using SKPath rill = Soft(false, bends);
            brush.Trace(rill, Palette.Dark(ash, .5f), .95f, .7f);
            brush.Trace(rill, 0xD8482A, .6f);
            brush.Trace(rill, Lava, .42f);
            brush.Trace(rill, Palette.Butter, .14f, .9f);
        }

        for (int i = 0; i < 24; i++)
        {
            float y = -13.4f + i * .82f, x = MathF.Sin(i * .55f) * .9f + (i % 2 - .5f) * .75f;
            brush.Slab(ref dice, x, y, dice.Roll(.42f, .6f), dice.Roll(.3f, .4f), Palette.Mix(ash, Mood.Wall, .55f), 7);
        }

        for (int i = 0; i < 70; i++) brush.Disc(dice.Roll(-5, 5), dice.Roll(-15, 5), dice.Roll(.03f, .08f), i % 3 == 0 ? Lava : Palette.Dark(ash),
            .8f);
    }

    /// <summary>Basalt around pools that taste of carrots.</summary>
    private void PaintSprings(Brush brush, ref Dice dice)
    {
        uint stone = Mood.Floor;

        // seams are dark where people fight, and glow where the crust is thin
        using (SKPath crust = Lump(ref dice, 0, -5.4f, 4, 13.4f, .05f, 16)) brush.Shape(crust, Palette.Mix(Palette.Dark(stone, .62f), Lava, .22f));
        for (int row = 0; row < 28; row++)
            for (int i = -8; i <= 8; i++)
            {
                (float x, float y) = ((i + row % 2 * .5f) * 1.16f, Stage.Far + .2f + row * .9f);
                float edge = dice.Roll(3.4f, 5), aside = MathF.Abs(x) + MathF.Max(0, -y - 8) * -.06f;
                if (aside > edge) continue;
                float thin = Math.Clamp((aside - 2) / 2, 0, 1);
                Basalt(brush, ref dice, x, y, .66f - thin * .07f, Palette.Mix(stone, Mood.Wall, dice.Roll(0, .5f) + thin * .3f));
            }

        foreach ((float x, float y, float size) in (ReadOnlySpan<(float, float, float)>)[(-2.9f, -10.2f, 1.15f), (3, -7.6f, 1.3f),
            (-3.1f, -3.6f, 1.35f),
            (2.7f, -.9f, 1.05f), (.2f, -12.6f, 1.3f)])
            PaintSoup(brush, ref dice, x, y, size);
    }

    private void PaintSoup(Brush brush, ref Dice dice, float x, float y, float size)
    {
        using SKPath pool = Lump(ref dice, x, y, size, size * .82f, .08f, 11);
        using (brush.At(0, .1f)) brush.Outline(pool, Palette.Dark(Mood.Floor, .55f), .2f, .7f);
        brush.Outline(pool, Palette.Light(Mood.Floor, .45f), .16f);
        brush.Shape(pool, 0xE89048, 0xFFC070, 0);
        using Brush.Scope inside = brush.Inside(pool);
        using (brush.At(0, .1f)) brush.Trace(pool, 0x8A3A34, .34f, .4f);
        for (int i = 1; i < 3; i++)
        {
            using SKPath ring = Lump(ref dice, x, y + .08f, size * i * .3f, size * i * .22f, .06f, 9);
            brush.Trace(ring, Palette.Butter, .06f, .6f);
        }

        for (int i = 0; i < 4; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * 1.9f + x);
            (float atX, float atY) = (x + cos * size * .58f, y + .08f + sin * size * .42f);
            brush.Disc(atX, atY + .03f, .12f, 0xB8502E, .5f);
            brush.Disc(atX, atY, .11f, i == 1 ? 0x8CC860u : 0xFF8A3Au);
        }

        using SKPath shine = Soft(false, [new(x - size * .7f, y - size * .2f), new(x - size * .4f, y - size * .6f),
            new(x + size * .1f, y - size * .66f)]);
        brush.Trace(shine, Palette.Paper, .1f, .8f);
    }

    /// <summary>Long slabs from rail to rail, and the fire below.</summary>
    private void PaintBridge(Brush brush, ref Dice dice)
    {
        const float Half = 3.55f, High = 1.5f;
        uint stone = Mood.Floor;
        brush.Veil(-Half - 1.2f, -16, 1.2f, 24, 0x8A2A2A, .5f, .5f);
        brush.Block(-Half - .25f, -17, Half * 2 + .75f, 26, 0, 0x6A2A3A, .85f);
        for (int row = 0; row < 17; row++)
        {
            float y = Stage.Far + row * High, cut = (row % 3 - 1) * 1.3f + dice.Roll(-.2f, .2f);
            foreach ((float from, float to) in (ReadOnlySpan<(float, float)>)[(-Half - dice.Roll(0, .25f), cut), (cut, Half + dice.Roll(0, .25f))])
            {
                uint color = Palette.Mix(stone, Mood.Wall, dice.Roll(0, .35f));
                brush.Block(from + .04f, y + .05f, to - from - .05f, High - .04f, .1f, Palette.Dark(color, .5f));
                brush.Block(from + .04f, y + .03f, to - from - .08f, High - .16f, .1f, Palette.Light(color, .4f));
                brush.Block(from + .1f, y + .11f, to - from - .17f, High - .26f, .08f, color);
                if (dice.OneIn(4)) brush.Crack(ref dice, new(from + .2f, y + .4f), new(to - .2f, y + .9f), .05f, Palette.Dark(color, .5f),
                    Palette.Light(color, .4f));
            }

            foreach (int side in Sides)
            {
                if (row % 2 != 0) continue;
                brush.Block(side * Half - .3f, y + .22f, .66f, .8f, .14f, Palette.Dark(stone, .6f));
                brush.Block(side * Half - .33f, y + .1f, .66f, .74f, .14f, Palette.Light(stone, .45f), Mood.Wall);
                brush.Disc(side * Half, y + .42f, .15f, Lava);
                brush.Disc(side * Half, y + .4f, .08f, Palette.Butter);
            }
        }
    }

    /// <summary>Plates of rock that broke when somebody far too heavy got up.</summary>
    protected virtual void PaintLair(Brush brush, ref Dice dice)
    {
        using (SKPath bed = Lump(ref dice, 0, -5.4f, 4.9f, 13.4f, .05f, 16)) brush.Shape(bed, Palette.Mix(Palette.Dark(Mood.Floor, .55f), Lava, .3f));
        for (int row = 0; row < 14; row++)
            for (int i = -3; i <= 3; i++)
            {
                (float x, float y) = ((i + row % 2 * .5f) * 1.95f + dice.Roll(-.18f, .18f), -15.4f + row * 1.5f + dice.Roll(-.15f, .15f));
                if (MathF.Abs(x) > dice.Roll(4, 5.4f)) continue;
                Plate(brush, ref dice, x, y, Palette.Mix(Mood.Floor, Mood.Wall, dice.Roll(0, .6f)));
                if (MathF.Abs(x) < 2.4f || dice.OneIn(2)) continue;
                using SKPath moss = Lump(ref dice, x + dice.Roll(-.3f, .3f), y - .2f, .5f, .3f, .25f);
                brush.Shape(moss, Moss, .75f);
            }
    }

    private void Columns(RoomKit room, float x, float z, int side, float tall)
    {
        for (int i = 0; i < 5; i++)
        {
            float high = tall * (1 - i * .18f);
            Vector3 foot = V(x + side * (i % 2 * .75f - .2f) - (i == 4 ? side * .55f : 0), 0, z - .5f + i * .42f);
            room.Turned(foot, [new(.56f, 0), new(.56f, high - .12f), new(.46f, high), new(0, high)], Mood.Wall, 6, Palette.Light(Mood.Floor, .2f));
        }
    }

    /// <summary>It has cooled just enough to stand in the fire.</summary>
    private void Crag(RoomKit room, int side, bool isLarge)
    {
        room.Boulder(V(side * .3f, -.1f, 0), isLarge ? V(1.1f, 1.5f, 1.1f) : V(.8f, .5f, .8f), Palette.Dark(Mood.Wall, .2f));
        Bubble(room, side, isLarge ? .4f : 0);
    }

    private static void Bubble(RoomKit room, int side, float late)
    {
        using LightScope light = room.Shining(1.3f);
        using PieceScope part = room.Alive(V(0, .05f, 1), Movement.Stream(1.1f, 5, side * .3f + late));
        room.Oval(V(0, .05f, 1), .28f, .28f, Palette.Butter, 7, Lava);
    }

    private static void BurntTree(RoomKit room, int side)
    {
        const uint Coal = 0x5A3A58;
        room.Bent(Coal, Coal, new(side * .3f, 0, 0, .34f), new(side * .2f, 1.3f, 0, .24f), new(side * .45f, 2.6f, 0, .16f),
            new(side * .2f, 3.9f, 0, .05f));
        room.Bent(Coal, Coal, new(side * .25f, 1.4f, 0, .16f), new(-side * .35f, 2.1f, .1f, .11f), new(-side * .5f, 3, .1f, .04f));
        room.Bent(Coal, Coal, new(side * .4f, 2, 0, .14f), new(side * 1, 2.7f, .1f, .09f), new(side * 1.1f, 3.4f, .1f, .04f));
        room.Boulder(V(-side * .3f, 0, .7f), V(.8f, .5f, .7f), Coal, Lava);
    }

    private void Shards(RoomKit room, int side)
    {
        for (int i = 0; i < 4; i++)
            room.Crystal(V(side * (i * .35f - .25f), 0, .5f - i * .3f), 1.2f + i * .65f, .34f, i == 1 ? Mood.Accent : Mood.Wall,
                -side * (.5f - i * .16f));
    }

    /// <summary>What has been cut out of him, ready for somebody's cellar.</summary>
    protected virtual void Hoard(RoomKit room, int side, int place)
    {
        uint rock = Palette.Light(Mood.Wall, .2f);
        for (int i = 0; i < 4; i++)
            using (room.At(V(side * (.3f + i % 2 * .3f) - (i == 1 ? side * .75f : 0), .42f + i / 2 * .84f, i % 2 * .8f - .1f),
                V(0, room.Chance.Roll(-.3f, .3f), 0)))
                room.Box(default, V(1.15f, .82f, .95f), rock, .08f, i > 1 ? Moss : Palette.Light(rock));
        using LightScope light = room.Shining();
        for (int i = 0; i < 3; i++)
            room.Crystal(V(-side * (.5f - i * .25f), 0, 1.25f), .75f + i * .3f, .2f, Palette.Sky, side * (.4f - i * .2f));
    }
}
