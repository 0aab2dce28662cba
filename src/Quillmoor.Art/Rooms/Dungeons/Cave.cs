using System.Numerics;
using Quillmoor.Art.Interface;
using SkiaSharp;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>
/// Below the cellar: its last barrels and tiles before a mushroom with a door, a lake that falls out of the rock, a wood of mushrooms, and the larder
/// of the rats.
/// </summary>
internal partial class Cave(Variant variant, Mood? own = null) : Theme(variant, Moods, own)
{
    private const uint Lake = 0x3F98D8, Foam = 0xC8F4F8, Tile = 0xC09A94;

    private static readonly Mood[] Moods =
    [
        new(0xB89484, 0x9A7C9C, 0x7868A8, 0xFFC890, 0x4FD0C0), new(0x8CA09C, 0x6C88A4, 0x6470AC, 0xC8F0E8, 0xF08AB0),
        new(0xB890A0, 0x8C6CAC, 0x7860A8, 0xFFC0B8, 0xFFA84A), new(0xA8888C, 0x7C6090, 0x6C5898, 0xFFC070, 0xF7C84A),
    ];

    public override string Weather => "Spores";

    protected uint Rock => Mood.Wall;

    /// <summary>What shines out of the depth behind the far edge.</summary>
    protected virtual uint Depth => Variant switch { Variant.Road => 0xFFC07A, Variant.Pools => 0x8CE8F0, Variant.Gate => 0xF0A0D8, _ => 0xFFB850 };

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        uint dark = Palette.Dark(Rock, .62f);
        brush.Block(-8, -10, 16, 10, 0, Palette.Dark(Rock, .75f), Palette.Dark(Rock, .25f));
        for (int i = 0; i < 34; i++)
        {
            float x = dice.Roll(-8, 8), y = dice.Roll(-9, 0), size = dice.Roll(.5f, 1.3f);
            using SKPath lump = Lump(ref dice, x, y, size, size * .62f, .2f, 7);
            uint color = Palette.Mix(Rock, dark, Math.Clamp(-y / 7, .15f, 1));
            brush.Shape(lump, Palette.Light(color, .2f), Palette.Dark(color, .3f), 0);
        }

        PaintHall(brush, ref dice, Variant == Variant.Gate ? 2.6f : 1.3f, dark);
        for (int i = 0; i < 15; i++)
        {
            float x = -7.6f + i * 1.08f + dice.Roll(-.2f, .2f), length = dice.Roll(1.4f, 2.6f) + MathF.Abs(x) * .14f;
            Tooth(brush, ref dice, x, -6.6f, -length, Palette.Dark(Rock, .42f));
        }

        brush.Block(-8, -10, 16, 3.6f, 0, Palette.Dark(Rock, .75f), Palette.Dark(Rock, .5f));
        brush.Veil(-8, -1.4f, 16, 1.4f, dark, 0, .55f);
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint earth = Mood.Floor, deep = Palette.Dark(earth, .4f);
        brush.Earth(ref dice, Palette.Dark(earth, .1f), earth, Palette.Light(earth, .4f), deep);
        foreach (int side in Sides)
            for (int step = 0; step < 3; step++) Ledge(brush, ref dice, side, 3.7f + step * .5f, Palette.Mix(earth, Rock, .25f + step * .25f));
        for (int i = 0; i < 60; i++)
        {
            float y = dice.Roll(-15.5f, 6), x = dice.Roll(-5.5f, 5.5f), size = dice.Roll(.08f, .26f);
            if (MathF.Abs(x) > 2.6f || dice.OneIn(3)) brush.Slab(ref dice, x, y, size * 1.3f, size, Palette.Mix(earth, Rock, .55f), 6);
        }

        switch (Variant)
        {
            case Variant.Road: PaintTiles(brush, ref dice); break;
            case Variant.Pools: PaintLake(brush, ref dice); break;
            case Variant.Gate: PaintThreads(brush, ref dice); break;
            default: PaintDen(brush, ref dice); break;
        }

        brush.Glow(0, -14.5f, 5, Depth, .5f);
        brush.Veil(-8, -16, 16, 1.2f, deep, .7f, 0);
    }

    public override void Gate(RoomKit room, int number)
    {
        using (room.Shining()) room.Blot(V(0, 1.25f, .04f), 2.5f, 3.3f, 0x241636, 12, 0x4A2E5A);
        using LightScope light = room.Airy();
        for (int i = 0; i < 9; i++)
        {
            Vector2 at = Around(MathF.PI * (i - .5f) / 7) * new Vector2(1.3f, 2.15f) + new Vector2(0, .65f);
            room.Boulder(V(at.X, at.Y - .45f, .1f), new Vector3(room.Chance.Roll(.8f, 1.15f)), Rock, Palette.Light(Rock, .35f));
        }

        for (int i = -1; i <= 1; i++) room.Dripstone(V(i * .45f, 2.75f, .25f), .75f - i * i * .2f + i * .1f, .2f, Palette.Light(Rock, .2f));
        Eyes(room);
    }

    public override void Dress(RoomKit room)
    {
        TallPiece(room, 1.1f);
        if (HasGreatGate)
            foreach (int side in Sides)
            {
                room.Toadstool(V(side * 3.8f, 0, Stage.Far + 1.2f), 4.2f + side * .1f, side < 0 ? Palette.Rose : Mood.Accent, side * .06f);
                room.Toadstool(V(side * 2.5f, 0, Stage.Far + 1.7f), 1.8f, side < 0 ? Mood.Accent : Palette.Rose, -side * .2f);
                room.Fill(side * 3.4f, 2, Stage.Far + 3, side < 0 ? Palette.Rose : Mood.Accent, .7f, 1.1f);
                room.Spider(V(side * 1.6f - .15f, 2.4f + side * .4f, Stage.Far + 2), 5, 1.2f);
            }

        Wings(room);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        if (Variant == Variant.Road && place > 2) CellarGoods(room, side, place);
        else if (Variant == Variant.Lair && (place + side) % 3 != 0) Hoard(room, side, place);
        else if (Variant == Variant.Gate && place % 2 == 1) GreatToadstool(room, side);
        else Bank(room, side);
    }

    public override void Landmark(RoomKit room)
    {
        room.Toadstool(V(0, 0, .1f), 3.9f, Mood.Accent, .04f);
        foreach (int side in Sides) room.Toadstool(V(side * 1.05f, 0, .5f), 1.7f + side * .35f, Palette.Rose, -side * .25f);
        using (room.Shining(.95f))
        {
            room.Doorway(V(0, 0, .88f), .62f, .95f, Palette.Oak, Palette.Maple);
            room.Blob(V(-.05f, 1.6f, .66f), .36f, .36f, Palette.Lamp, 9);
        }

        room.Fill(0, 2.2f, 1.6f, Mood.Accent, .8f, 1.2f);
    }

    public override void Curio(RoomKit room) => Fall(room, Lake, Foam);

    /// <summary>The Big Cheese sits in one, and his spoons and forks are the inn's.</summary>
    public override void Lair(RoomKit room)
    {
        uint rind = 0xD8683A, cheese = Palette.Honey;
        Dais(room, Mood.Wall);
        using (room.Shining())
        using (room.At(0, .13f, 0, 0, .84f))
        {
            foreach (int side in Sides)
                for (int i = 2; i <= 4; i++)
                    using (room.Tilted(V(0, 2.05f, -.6f), -side * i * .38f)) Cutlery(room, 1.9f, i % 2 == 0);
            room.Blob(V(0, 2.05f, -.5f), 3.3f, 3.3f, rind, 24);
            room.Blob(V(0, 2.08f, -.47f), 2.95f, 2.95f, cheese, 24);
            foreach ((float x, float y, float size) in (ReadOnlySpan<(float, float, float)>)[(-.95f, 2.35f, .5f), (.9f, 2.7f, .42f),
                (1.1f, 1.8f, .34f),
                (-.45f, 3.05f, .34f), (-1.05f, 1.65f, .3f), (.25f, 2.45f, .3f)])
            {
                room.Oval(V(x, y, -.45f), size, size, Palette.Butter, 12);
                room.Oval(V(x, y + size * .1f, -.44f), size * .9f, size * .8f, 0xC9782E, 12, 0xE0983A);
            }
        }

        room.Box(V(0, .95f, .1f), V(1.7f, .7f, .9f), rind, .1f, cheese);
        room.Box(V(0, 1.36f, .12f), V(1.45f, .2f, .85f), 0xC94B63, .09f, Palette.Coral);
        Crown(room, .75f, 3.08f);
        foreach (int side in Sides)
        {
            for (int i = 0; i < 3; i++)
                room.Turned(V(side * (1.75f + i % 2 * .08f), .28f + i * .36f, .3f), [new(.46f, 0), new(.5f, .18f), new(.46f, .35f), new(0, .35f)],
                    i == 1 ? rind : cheese, 14, Palette.Lamp);
            Vector3 watch = V(side * 1.75f - .1f, 1.36f, .4f);
            using (room.Alive(watch, Movement.Bob(.05f, 9, side * .2f))) room.Mouse(watch);
        }

        room.Fill(0, 3, 2, Palette.Lamp, .7f, 1.2f);
    }

    public override void Clump(RoomKit room)
    {
        uint cap = room.Chance.OneIn(2) ? Mood.Accent : Palette.Rose;
        room.Toadstool(default, 1, cap, .1f);
        room.Toadstool(V(.45f, 0, .25f), .55f, cap, -.3f);
    }

    public override void Hanging(RoomKit room)
    {
        if (room.Chance.OneIn(2)) base.Hanging(room);
        else
            using (room.Shining(.8f)) room.Vine(V(0, 0, .3f), room.Chance.Roll(1.2f, 2.2f), 0x5FB890);
    }

    /// <summary>The cellar's floor ends here, tile by tile, and paws have carried its flour to the dens.</summary>
    private void PaintTiles(Brush brush, ref Dice dice)
    {
        for (int row = 0; row < 17; row++)
            for (int i = -4; i <= 4; i++)
            {
                float y = 7.3f - row * 1.02f, x = (i + row % 2 * .5f) * 1.25f, lost = row / 15f + MathF.Abs(x) * .05f;
                if (dice.Roll() < lost * lost * 1.2f) continue;
                float loose = row * .012f;
                using (brush.At(x + dice.Roll(-loose, loose) * 2, y + dice.Roll(-loose, loose), 1, dice.Roll(-60, 60) * loose))
                {
                    uint color = Palette.Mix(Tile, Palette.Mix(Palette.Sand, Palette.Mauve, .5f), dice.Roll(0, .6f));
                    brush.Block(-.56f, -.4f, 1.16f, .94f, .12f, Palette.Dark(color, .5f), .8f);
                    brush.Block(-.58f, -.47f, 1.16f, .92f, .1f, Palette.Light(color, .35f), color);
                    brush.Block(-.5f, -.38f, 1.02f, .8f, .08f, color, .8f);
                    if (dice.OneIn(4)) brush.Crack(ref dice, new(-.5f, dice.Roll(-.3f, .3f)), new(.5f, dice.Roll(-.3f, .3f)), .035f,
                        Palette.Dark(color), Palette.Paper);
                }
            }

        // from its door the mushroom's owner has laid a way of his own, as far as the tiles
        for (int i = 0; i < 13; i++)
            brush.Slab(ref dice, MathF.Sin(i * .8f) * .3f, -14.3f + i * .82f, .34f, .24f, Palette.Mix(Mood.Accent, Tile, .62f), 8);
        for (int i = 0; i < 16; i++)
        {
            float x = dice.Roll(2.7f, 4.6f) * (i % 2 * 2 - 1), y = -15 + i * .95f;
            using SKPath moss = Lump(ref dice, x, y, dice.Roll(.4f, .9f), dice.Roll(.25f, .5f), .25f);
            brush.Shape(moss, Palette.Mix(Mood.Accent, Mood.Floor, .45f), .55f);
            for (int k = 0; k < 3; k++) brush.Disc(x + dice.Roll(-.4f, .4f), y + dice.Roll(-.2f, .2f), .07f, Palette.Light(Mood.Accent, .5f), .9f);
        }

        foreach (int side in Sides)
        {
            Paws(brush, side * 1.2f, -.5f, side * 3.5f, -14.6f, Palette.Paper);
            brush.Glow(side * 1.3f, -.3f, .9f, Palette.Paper, .7f);
        }
    }

    private static void Paws(Brush brush, float x, float y, float toX, float toY, uint color)
    {
        const int Steps = 26;
        for (int i = 0; i < Steps; i++)
        {
            float u = i / (float)Steps, way = (i % 2 - .5f) * .34f, fade = .85f - .6f * u;
            float at = x + (toX - x) * u + .7f * MathF.Sin(u * 6) + way, up = y + (toY - y) * u;
            brush.Disc(at, up, .1f, color, fade);
            for (int toe = -1; toe <= 1; toe++) brush.Disc(at + toe * .09f, up - .17f + toe * toe * .04f, .045f, color, fade);
        }
    }

    /// <summary>The fall feeds a stream that is shallow enough to fight in.</summary>
    private void PaintLake(Brush brush, ref Dice dice)
    {
        uint bank = Palette.Mix(Mood.Floor, Rock, .4f);
        using SKPath lake = Soft(true, [new(2.4f, -17), new(2.9f, -14), new(1.4f, -12.2f), new(-1.6f, -11.6f), new(-3, -9.6f), new(-2.9f, -7),
            new(-3.4f, -4.4f),
            new(-2.2f, -1.8f), new(-2.4f, 1.2f), new(-4, 4), new(-10, 6), new(-10, -9), new(-10, -17)]);
        using SKPath pool = Lump(ref dice, 5.2f, -4.4f, 2.1f, 2.9f);
        foreach (SKPath water in (SKPath[])[lake, pool])
        {
            brush.Outline(water, Palette.Light(bank, .25f), .3f, .5f);
            brush.Puddle(water, Lake, Foam, bank);
            using Brush.Scope inside = brush.Inside(water);
            for (int i = 3; i > 0; i--) brush.Trace(water, i == 3 ? Palette.Dark(Lake, .2f) : Foam, i * .34f, i == 3 ? .25f : .16f);
            for (int i = 0; i < 12; i++) brush.Glow(i % 2 == 0 ? -4.6f : 4.4f, -13 + i * 1.3f, .8f, Mood.Accent, .45f);
            for (int i = 0; i < 60; i++)
            {
                float x = dice.Roll(-6.5f, 6), y = dice.Roll(-15.6f, 4), half = dice.Roll(.15f, .55f);
                using SKPath wave = Soft(false, [new(x - half, y), new(x - half * .3f, y + .1f), new(x + half * .4f, y - .06f),
                    new(x + half, y + .04f)]);
                brush.Trace(wave, Foam, .07f, dice.Roll(.3f, .8f));
            }
        }

        brush.Glow(0, -14.6f, 3.2f, Foam, .8f);
        for (int i = 0; i < 12; i++)
            brush.Slab(ref dice, -2.5f + i % 2 * .5f + MathF.Sin(i * .9f) * .3f, -9.4f + i * .95f, dice.Roll(.14f, .3f), dice.Roll(.12f, .22f), bank);
    }

    /// <summary>All mushrooms are one, below the ground; and where its threads surface, they shine.</summary>
    private void PaintThreads(Brush brush, ref Dice dice)
    {
        for (int i = 0; i < 16; i++)
        {
            float turn = i * MathF.Tau / 16 + dice.Roll(-.1f, .1f), far = dice.Roll(5, 8);
            (float sin, float cos) = MathF.SinCos(turn);
            using SKPath thread = Soft(false, [new(cos * 2.7f, -7.2f + sin * 3), new(cos * far * .55f + dice.Roll(-.5f, .5f),
                -7.2f + sin * far * .7f),
                new(cos * far * .8f + dice.Roll(-.6f, .6f), -7.2f + sin * far), new(cos * far * 1.1f, -7.2f + sin * far * 1.4f)]);
            uint color = i % 2 == 0 ? Mood.Accent : Palette.Rose;
            brush.Trace(thread, color, .3f, .16f);
            brush.Trace(thread, Palette.Light(color, .4f), .07f, .8f);
        }

        for (int i = 0; i < 30; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 30);
            float x = cos * 2.75f + dice.Roll(-.12f, .12f), y = -7.2f + sin * 3.05f + dice.Roll(-.12f, .12f), size = dice.Roll(.1f, .2f);
            uint color = i % 3 == 0 ? Palette.Rose : Mood.Accent;
            brush.Glow(x, y, size * 3, color, .5f);
            brush.Disc(x + .03f, y + size * .5f, size, Palette.Dark(Mood.Floor, .5f), .6f);
            brush.Disc(x, y, size, color);
            brush.Disc(x - size * .3f, y - size * .3f, size * .3f, Palette.Paper);
        }
    }

    /// <summary>The rats dine on the inn's best tablecloth.</summary>
    protected virtual void PaintDen(Brush brush, ref Dice dice)
    {
        using SKPath cloth = Soft(true, [new(-3.9f, -12.6f), new(-1.5f, -12.3f), new(1.2f, -12.7f), new(3.8f, -12.4f), new(4.1f, -9.4f),
            new(3.8f, -6.2f), new(4.1f, -2.6f),
            new(3.7f, .3f), new(1.3f, 0), new(-1.3f, .5f), new(-3.9f, .1f), new(-4.1f, -3), new(-3.8f, -6.4f), new(-4.2f, -9.6f)]);
        using (brush.At(.08f, .2f)) brush.Outline(cloth, Palette.Dark(Mood.Floor, .6f), .1f, .6f);
        uint pale = Palette.Mix(Palette.Parch, Mood.Floor, .35f), red = Palette.Mix(0xC94B63, Mood.Floor, .4f);
        brush.Shape(cloth, pale);
        using (brush.Inside(cloth))
        {
            for (int i = -5; i <= 5; i++) brush.Block(i * .9f - .22f, -13, .45f, 14, 0, red, .36f);
            for (int i = 0; i < 15; i++) brush.Block(-5, -12.9f + i * .93f, 10, .47f, 0, red, .36f);
            brush.Mottle(ref dice, new(-4, -12, 4, 0), 14, 2, Palette.Light(pale, .6f), Palette.Dark(red), .34f);
            for (int i = 0; i < 5; i++)
            {
                using SKPath stain = Lump(ref dice, dice.Roll(-3.4f, 3.4f), dice.Roll(-11.5f, -.5f), dice.Roll(.3f, .7f), dice.Roll(.25f, .6f), .22f);
                brush.Shape(stain, i % 2 == 0 ? 0x9A4A7Au : 0xB8804Au, .3f);
            }

            brush.Trace(cloth, Palette.Light(pale, .6f), .3f, .85f);
            brush.Trace(cloth, red, .07f, .9f);
        }

        for (int i = 0; i < 26; i++)
        {
            float x = dice.Roll(2.4f, 4.6f) * (i % 2 * 2 - 1), y = dice.Roll(-13, 1), size = dice.Roll(.09f, .2f);
            using SKPath crumb = Lump(ref dice, x, y, size, size * .8f, .3f, 6);
            brush.Outline(crumb, Palette.Dark(Mood.Floor, .5f), .03f, .7f);
            brush.Shape(crumb, Palette.Butter, Palette.Honey, 0);
        }
    }

    private void Ledge(Brush brush, ref Dice dice, int side, float edge, uint color)
    {
        SKPoint[] line = new SKPoint[12];
        for (int i = 0; i < line.Length; i++)
        {
            float y = -17 + i * 2.4f;
            line[i] = new(side * (edge - MathF.Min(0, y + 4) * .09f + dice.Roll(-.25f, .25f)), y);
        }

        using SKPath ledge = Soft(true, [.. line, new(side * 10, 12), new(side * 10, -18)]);
        brush.Outline(ledge, Palette.Dark(color, .45f), .14f, .5f);
        brush.Shape(ledge, color);
        brush.Trace(ledge, Palette.Light(color, .5f), .06f, .6f);
    }

    /// <summary>A look into the next cavern, so that what stands at the far edge stands against its light.</summary>
    private void PaintHall(Brush brush, ref Dice dice, float wide, uint dark)
    {
        using SKPath hall = Soft(true, [new(-3.1f * wide, .4f), new(-3 * wide, -2.4f), new(-2.1f * wide, -4.2f), new(.2f, -4.9f),
            new(2.3f * wide, -4.1f),
            new(3.1f * wide, -2.2f), new(3.2f * wide, .4f)]);
        brush.Outline(hall, dark, .22f, .8f);
        brush.Shape(hall, Palette.Mix(Depth, Rock, .75f), Palette.Mix(Depth, Rock, .2f), 0);
        using Brush.Scope inside = brush.Inside(hall);
        brush.Glow(0, -1.2f, 3.4f * wide, Palette.Light(Depth, .5f), .9f);
        for (int row = 0; row < 3; row++)
        {
            uint color = Palette.Mix(Depth, dark, .26f + row * .2f);
            for (float x = -3.4f * wide; x < 3.4f * wide; x += dice.Roll(.7f, 1.2f))
            {
                if (Variant == Variant.Gate) PaintToadstool(brush, x, .2f, dice.Roll(1.6f, 3.9f) - row * .8f, color);
                else Tooth(brush, ref dice, x, .2f, dice.Roll(.5f, 1.9f) - row * .25f, color);
                Tooth(brush, ref dice, x + .4f, -4.9f, -dice.Roll(.6f, 1.7f) + row * .2f, color);
            }
        }
    }

    private static void PaintToadstool(Brush brush, float x, float foot, float height, uint color)
    {
        float cap = height * .34f, stalk = height * .07f;
        brush.Block(x - stalk, foot - height * .8f, stalk * 2, height * .8f, stalk, color);
        using SKPath hat = Soft(true, [new(x - cap * 1.2f, foot - height * .66f), new(x - cap * .9f, foot - height * 1.02f),
            new(x, foot - height * 1.12f),
            new(x + cap * .9f, foot - height * 1.02f), new(x + cap * 1.2f, foot - height * .66f), new(x, foot - height * .74f)]);
        brush.Shape(hat, Palette.Light(color, .25f), color, 0);
    }

    /// <summary>A rock with dripstones on it, and what grows there.</summary>
    protected void Bank(RoomKit room, int side)
    {
        room.Boulder(V(side * .4f, 0, 0), V(2.3f, 1.5f, 2.4f), Rock);
        for (int i = -1; i <= 1; i++)
            room.Dripstone(V(side * (.5f + i * .3f), 0, i * .6f), -room.Chance.Roll(2.2f, 3.4f) + i * i * .8f, .5f, Rock);
        using (room.At(-side * .35f, 0, 1, 0, room.Chance.Roll(.9f, 1.5f))) Clump(room);
    }

    private void GreatToadstool(RoomKit room, int side)
    {
        uint cap = room.Chance.OneIn(2) ? Mood.Accent : Palette.Rose;
        room.Toadstool(V(side * .7f, 0, 0), room.Chance.Roll(3.2f, 4), cap, side * .06f);
        room.Toadstool(V(-side * .1f, 0, .8f), room.Chance.Roll(1.1f, 1.6f), Palette.Mix(cap, Palette.Violet, .4f), -side * .15f);
        room.Fill(side * .2f, 1.6f, 1, cap, .4f, .8f);
    }

    /// <summary>Seen from above and half outside the picture, only what shows its face is known for what it is.</summary>
    private static void CellarGoods(RoomKit room, int side, int place)
    {
        if (place % 2 == 0)
        {
            for (int i = 0; i < 2; i++) room.Cask(side * (i * 1.3f - .35f), 0, 0, 1.4f, i == 0 ? Palette.Leaf : Palette.Coral);
            room.Cask(side * .3f, 1.12f, -.1f, 1.4f, Palette.Honey);
            return;
        }

        room.Crate(-side * .1f, 0, 0, 1.25f);
        room.Sack(-side * .45f, 0, 1.15f, 1.2f);
        if (place != 3) return;
        using (room.Alive(V(side * .2f, 1.5f, .1f), Movement.Peek(.6f, 3, side * .2f))) room.Mouse(V(side * .2f, 1.5f, .1f), 1.2f);
    }

    /// <summary>What has gone missing upstairs.</summary>
    protected virtual void Hoard(RoomKit room, int side, int place)
    {
        for (int i = 0; i < 3; i++)
            room.Turned(V(side * (.5f - i * .1f), i * .62f, 0), [new(.82f - i * .1f, 0), new(.9f - i * .1f, .3f), new(.82f - i * .1f, .6f),
                new(0, .6f)],
                i == 1 ? Palette.Coral : Palette.Honey, 12, Palette.Lamp);
        if (place % 2 == 0) room.Barrel(-side * .35f, 0, .95f, .85f);
        else room.Mouse(V(side * .4f, 1.86f, .2f), 1.3f);
    }

    private static void Cutlery(RoomKit room, float length, bool isFork)
    {
        room.Plate(V(0, length / 2, 0), .13f, length, Palette.Steel, Palette.White);
        if (!isFork)
        {
            room.Oval(V(0, length + .1f, .01f), .42f, .62f, Palette.White, 10, Palette.Steel);
            return;
        }

        room.Plate(V(0, length - .05f, .01f), .44f, .14f, Palette.White);
        for (int i = -1; i <= 1; i++) room.Plate(V(i * .16f, length + .2f, .01f), .09f, .5f, Palette.White);
    }

    private static void Tooth(Brush brush, ref Dice dice, float x, float foot, float height, uint color)
    {
        float half = .16f + MathF.Abs(height) * .16f, lean = dice.Roll(-.1f, .1f);
        using SKPath tooth = Soft(true, [new(x - half, foot), new(x - half * .45f, foot - height * .4f), new(x + lean, foot - height * 1.2f),
            new(x + half * .45f, foot - height * .4f), new(x + half, foot), new(x, foot + height * .1f)]);
        brush.Shape(tooth, Palette.Light(color, height > 0 ? .16f : 0), Palette.Dark(color, height > 0 ? 0 : .1f), 0);
    }

}
