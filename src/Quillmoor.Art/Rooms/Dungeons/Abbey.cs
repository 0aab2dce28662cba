using System.Numerics;
using Quillmoor.Art.Interface;
using SkiaSharp;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>
/// A drowned church: its graveyard by moonlight, the flooded nave with a bell that swings by itself, the crypt, and an organ that nobody plays, in
/// the light of the great window.
/// </summary>
internal partial class Abbey(Variant variant, Mood? own = null) : Theme(variant, Moods, own)
{
    private const uint Ivy = 0x4FA890;

    private static readonly Mood[] Moods =
    [
        new(0x9C94B4, 0x8C86B0, 0x7068A8, 0xC0F0D8, 0x5FE0A0), new(0x84A4B0, 0x6C94A8, 0x6070A8, 0xB8E8F0, 0x6FD8FF),
        new(0xB49CB0, 0xA084AC, 0x7864A4, 0xFFD8B8, 0xF48FB0), new(0x8C80AC, 0x70649C, 0x6458A0, 0xD8C8FF, 0xB48CFF),
    ];

    public override Pattern Floor => Pattern.Flags;

    public override Pattern Wall => Pattern.Blocks;

    public override bool HasColdFire => true;

    public override string Weather => "Spores";

    public override uint Water => IsTaken ? 0xD8687Cu : 0x3FB0B0;   // green on red earth would be mud

    protected uint Stone => Palette.Light(Mood.Wall, .22f);

    /// <summary>Skulls and candles in the wall.</summary>
    protected virtual bool HasNiches => Variant == Variant.Gate;

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        uint dark = Palette.Dark(Mood.Wall, .6f);
        if (Variant == Variant.Road)
        {
            PaintChurchyard(brush, ref dice);
            return;
        }

        brush.Block(-8, -10, 16, 10, 0, Palette.Dark(Mood.Wall, .72f), Palette.Dark(Mood.Wall, .28f));
        for (int row = 0; row < 10; row++)
            for (float x = -8.4f + row % 2 * .7f; x < 8; x += 1.4f)
            {
                uint color = Palette.Dark(Mood.Wall, .2f + row * .05f + dice.Roll(-.06f, .06f));
                brush.Block(x + .03f, -row * .74f - .72f, 1.34f, .68f, .06f, Palette.Light(color, .12f), color);
            }

        if (Variant == Variant.Pools)
            for (int i = -3; i <= 3; i++)
            {
                // one arch behind another, down to the light of the choir
                using SKPath arch = Pointed(i * 2.25f, .2f, 1.75f, 4.2f);
                brush.Outline(arch, Stone, .14f);
                brush.Shape(arch, Palette.Mix(0x9CF0F0, dark, .3f + MathF.Abs(i) * .16f), Palette.Mix(Mood.Wall, 0x9CF0F0, .35f), 0);
                using SKPath next = Pointed(i * 2.05f, .2f, 1, 2.9f);
                brush.Shape(next, Palette.Mix(0xD8FFF4, dark, .1f + MathF.Abs(i) * .2f), .6f);
            }
        else if (HasNiches)
            for (int i = 0; i < 27; i++)
            {
                (float x, float y) = ((i % 9 - 4) * 1.75f, -1 - i / 9 * 1.35f);
                using SKPath niche = Pointed(x, y, .95f, 1.05f);
                brush.Outline(niche, Stone, .07f);
                brush.Shape(niche, dark, Palette.Dark(Mood.Wall, .4f), 0);
                if (dice.OneIn(3)) PaintCandle(brush, x, y);
                else PaintSkull(brush, x, y - .3f);
            }
        else
        {
            PaintRose(brush, 0, -4.6f, 3.3f, 1);
            brush.Glow(0, -4.4f, 6, Mood.Light, .4f);
        }

        brush.Veil(-8, -10, 16, 5.4f, Palette.Dark(Mood.Wall, .8f), .85f, 0);
        brush.Veil(-8, -1.2f, 16, 1.2f, dark, 0, .5f);
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint floor = Mood.Floor, deep = Palette.Dark(floor, .45f);
        if (Variant == Variant.Road)
        {
            uint grass = Palette.Mix(floor, 0x4FA080, .62f);
            brush.Earth(ref dice, Palette.Dark(grass, .2f), grass, Palette.Light(grass, .4f), Palette.Dark(grass, .5f));
            PaintFlags(brush, ref dice, x => 2.1f + .3f * MathF.Sin(x * 9));
            PaintGraves(brush, ref dice, grass);
        }
        else
        {
            brush.Earth(ref dice, deep, Palette.Dark(floor, .35f), floor, deep);
            PaintFlags(brush, ref dice, _ => 8);
            if (Variant == Variant.Pools) PaintFlood(brush, ref dice);
            else if (Variant == Variant.Gate) PaintTombs(brush, ref dice);
            else PaintLair(brush, ref dice);
        }

        brush.Veil(-8, -16, 16, 1.2f, deep, .7f, 0);
    }

    /// <summary>A pointed portal; time has broken every second one.</summary>
    public override void Gate(RoomKit room, int number)
    {
        bool isGreat = HasGreatGate, isBroken = number % 2 == 1;
        using Scope scope = room.At(0, 0, 0, 0, isGreat ? 1.3f : 1.08f);
        const float Half = 1.02f, Spring = 1.75f;
        using (room.Shining()) PointedPatch(room, V(0, 0, .06f), Half, Spring, 0x2E2450, 0x1A1234);
        foreach (int side in Sides)
        {
            room.Box(V(side * (Half + .2f), Spring / 2, .2f), V(.42f, Spring, .6f), Mood.Wall, .06f, Stone);
            room.Box(V(side * (Half + .22f), .2f, .3f), V(.62f, .4f, .8f), Stone, .06f);
            room.Box(V(side * (Half + .22f), Spring, .25f), V(.58f, .2f, .7f), Stone, .05f);
            for (int i = 0; i < 5; i++)
            {
                if (isBroken && side > 0 && i > 1) break;
                float angle = (i + .5f) * MathF.PI / 15;
                Vector2 at = Around(angle) * (Half * 2 + .2f) - new Vector2(Half, 0);
                using (room.Tilted(V(side * at.X, Spring + at.Y, .2f + i % 2 * .03f), side * angle))
                    room.Box(default, V(.44f, .46f, .56f), Palette.Light(Mood.Wall, i % 2 * .14f + .08f), .06f, Stone);
            }
        }

        if (isBroken)
            for (int i = 0; i < 3; i++) room.Boulder(V(1.5f - i * .45f, 0, .9f + i % 2 * .3f), new Vector3(.55f - i * .08f), Stone);
        else room.Jewel(V(0, Spring + Half * 1.74f + .1f, .55f), .3f, Mood.Accent);
        using (room.Shining(.85f))
            for (int i = 0; i < 3; i++) room.Vine(V(-1.35f + i * .35f, Spring + .3f + i * .6f, .62f), 1.1f + i * .3f, Ivy);
        if (isGreat)
            using (room.Shining(.9f))
                for (int i = -2; i <= 2; i++)
                {
                    room.Plate(V(i * .4f, 2.9f - i * i * .16f, .1f), .1f, 1.2f, Palette.Iron, Palette.Steel);
                    room.Peak(V(i * .4f, 2.3f - i * i * .16f, .1f), .16f, -.3f, Palette.Steel);
                }

        Eyes(room);
    }

    public override void Dress(RoomKit room)
    {
        if (Variant == Variant.Road && Beyond is null && !IsTaken)
            using (room.At(0, 0, Stage.Far + 1.1f, 0, 1.1f)) Mausoleum(room);
        else TallPiece(room, 1.1f);

        if (HasGreatGate)
            foreach (int side in Sides)
            {
                using (room.At(side * 3.6f, 0, Stage.Far + 1.4f)) Knight(room, side);
                room.Brazier(V(side * 2.2f, 0, Stage.Far + 2), Mood.Wall, isCold: true);
            }

        Wings(room);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        bool isEven = (place + (side > 0 ? 1 : 0)) % 2 == 0;
        if (Variant == Variant.Road)
        {
            if (isEven) Grave(room, side, place);
            else Railing(room, side);
        }
        else if (Variant == Variant.Lair) Aisle(room, side, place);
        else if (isEven) Column(room, side, isBroken: Variant == Variant.Pools && place % 4 == 1);
        else if (Variant == Variant.Gate) Coffin(room, side);
        else Pew(room, side);
    }

    /// <summary>What lines the way to a boss.</summary>
    protected virtual void Aisle(RoomKit room, int side, int place) => Column(room, side, isBroken: false);

    public override void Landmark(RoomKit room)
    {
        Vector3 middle = V(0, 2.8f, Behind + .05f);
        foreach (int side in Sides) Pillar(room, side * 1.75f, 5.6f);
        room.Box(V(0, 5.8f, -.4f), V(4.4f, .45f, .9f), Stone, .08f);
        room.Box(V(0, .5f, -.2f), V(1.9f, 1, .9f), Stone, .08f);
        room.Plate(V(0, .68f, .26f), .8f, .66f, 0x6A4AA8, Palette.Violet);
        for (int i = -2; i <= 2; i++) room.Candle(V(i * .35f, 1, -.1f), .5f - i * i * .07f);
        using (room.Shining(1.1f))
        {
            room.Blob(middle, 2.6f, 2.6f, Palette.Dark(Mood.Wall, .25f), 20);
            for (int i = 0; i < 12; i++)
            {
                float angle = i * MathF.Tau / 12;
                room.Leaf(middle + new Vector3(Around(angle) * .3f, .02f), angle, .95f,
                    i % 2 == 0 ? Mood.Accent : i % 4 == 1 ? Palette.Sky : Palette.Rose, .19f);
            }

            room.Oval(middle + V(0, 0, .03f), .55f, .55f, Palette.White, 10, Palette.Lamp);
        }

        room.Fill(0, 2.6f, .9f, Mood.Accent, .9f, 1.2f);
    }

    public override void Curio(RoomKit room)
    {
        using Scope low = room.At(0, 0, 0, 0, .75f);
        foreach (int side in Sides) Pillar(room, side * 1.75f, 5);
        room.Box(V(0, 5.15f, -.3f), V(4.3f, .45f, .8f), Palette.Oak, .08f, Palette.Maple);
        room.Fill(-.8f, 3.6f, 2, Palette.Lamp, 1, 1.3f);
        using PieceScope bell = room.Alive(V(0, 5, 0), Movement.Sway(8, 3));
        using LightScope light = room.Airy();
        room.Ball(V(0, 2.35f, .1f), .26f, Palette.BrassDark, 8, 5);
        room.Turned(V(0, 2.5f, .1f), [new(1.2f, 0), new(1.15f, .2f), new(.85f, .6f), new(.72f, 1.6f), new(.45f, 2.05f), new(.14f, 2.2f),
            new(.14f, 2.5f)], Palette.Brass, 14, Palette.Lamp);
        room.Turned(V(0, 3.1f, .1f), [new(.88f, 0), new(.86f, .16f)], Palette.Teal, 14);
    }

    public override void Lair(RoomKit room)
    {
        Dais(room, Stone);
        for (int i = -5; i <= 5; i++)
        {
            float tall = 2.3f - MathF.Abs(i) * .25f + (Math.Abs(i) == 5 ? .8f : 0);
            room.Turned(V(i * .37f, 1.3f, -.55f), [new(.07f, 0), new(.17f, .5f), new(.17f, tall), new(0, tall)], Palette.Brass, 6, Palette.Butter);
            room.Peak(V(i * .37f, 1.95f, -.36f), .18f, .26f, Palette.Ink);
        }

        room.Box(V(0, 1.05f, -.2f), V(3, 1, .9f), 0x6A3B64, .08f, 0x9A5A8A);
        room.Plate(V(0, 1.3f, .27f), 2.4f, .26f, Palette.Parch, Palette.White);
        for (int i = 0; i < 11; i++) room.Plate(V((i - 5) * .21f, 1.35f, .28f), .09f, .16f, Palette.Ink);
        foreach (int side in Sides)
        {
            room.Candle(V(side * 1.3f, 1.55f, .1f), .4f);
            room.Fire(V(side * 1.85f, 2.9f, -.5f), .6f, isCold: true);
        }

        room.Fill(0, 3, 1.8f, Palette.Butter, 1, 1.3f);
    }

    public override void Clump(RoomKit room)
    {
        using (room.Tilted(default, room.Chance.Roll(-.14f, .14f)))
        {
            room.Doorway(V(0, 0, -.1f), .76f, 1.02f, Palette.Light(Stone));
            room.Doorway(default, .72f, .98f, Mood.Wall, Stone);
            room.Star(V(0, .58f, .01f), .2f, Palette.Dark(Mood.Wall), 4, .35f);
        }

        for (int i = 0; i < 2; i++) room.Candle(V(.3f + i * .2f, 0, .25f), .32f - i * .12f);
        room.Tuft(V(-.3f, 0, .1f), .35f, 0x5FA888);
    }

    public override void Hanging(RoomKit room)
    {
        using (room.Shining(.85f)) room.Vine(V(0, 0, .3f), room.Chance.Roll(.8f, 2.2f), Ivy);
    }

    /// <summary>A pointed arch in units of a painting.</summary>
    private static SKPath Pointed(float x, float foot, float width, float height)
    {
        float half = width / 2, spring = foot - height + width * .87f;
        using SKPathBuilder path = new();
        path.MoveTo(x - half, foot);
        path.LineTo(x - half, spring);
        path.QuadTo(x - half, spring - width * .55f, x, spring - width * .87f);
        path.QuadTo(x + half, spring - width * .55f, x + half, spring);
        path.LineTo(x + half, foot);
        path.Close();
        return path.Detach();
    }

    private static void PointedPatch(RoomKit room, Vector3 foot, float half, float spring, uint color, uint top)
    {
        const int Steps = 6;
        Span<Vector2> outline = stackalloc Vector2[Steps * 2 + 3];
        outline[0] = new(-half, -1);
        outline[1] = new(half, -1);
        for (int i = 0; i <= Steps; i++)
        {
            Vector2 at = Around(i * MathF.PI / 3 / Steps) * half * 2 - new Vector2(half, 0);
            outline[i + 2] = at + new Vector2(0, spring - 1);
            if (i < Steps) outline[^(i + 1)] = new(-at.X, at.Y + spring - 1);
        }

        room.Patch(foot + V(0, 1, 0), outline, color, top);
    }

    private void PaintChurchyard(Brush brush, ref Dice dice)
    {
        brush.Block(-8, -10, 16, 10, 0, 0x2A2A62, 0x7C84C0);
        for (int i = 0; i < 40; i++) brush.Disc(dice.Roll(-8, 8), dice.Roll(-9.5f, -3), dice.Roll(.02f, .05f), Palette.Butter, .8f);
        brush.Glow(3.4f, -4.6f, 3.6f, Palette.Butter, .6f);
        brush.Disc(3.4f, -4.6f, 1.05f, 0xFFF1C4);
        uint wall = 0x4A4A86;
        brush.Block(-3.1f, -4.6f, 6.2f, 5, 0, Palette.Light(wall, .12f), Palette.Light(wall, .24f));
        using (SKPath gable = Shapes.Of($"M-3.3 -4.5L0 -7.6L3.3 -4.5Z")) brush.Shape(gable, wall);
        foreach (int side in Sides)
        {
            float tall = side < 0 ? 7.4f : 5.2f;
            brush.Block(side * 3.6f - .8f, -tall, 1.6f, tall + .3f, 0, wall, Palette.Light(wall, .2f));
            if (side < 0)
                using (SKPath spire = Shapes.Of($"M-4.6 -7.3L-3.6 -9.9L-2.6 -7.3Z")) brush.Shape(spire, Palette.Dark(wall, .2f));
            else
                for (int i = 0; i < 4; i++) brush.Block(2.8f + i * .42f, -tall - dice.Roll(.1f, .7f), .4f, 1, .05f, wall);
            using SKPath window = Pointed(side * 3.6f, -2.4f, .6f, 1.6f);
            brush.Shape(window, Mood.Accent, Palette.Lamp, 0);
        }

        PaintRose(brush, 0, -4.3f, 1.25f, 1);
        for (int row = 0; row < 2; row++)
            for (float x = -8; x < 8.5f; x += dice.Roll(.5f, .9f))
            {
                uint color = Palette.Mix(0x3A4A78, 0x3F6A78, row);
                if (dice.OneIn(2))
                {
                    using SKPath bush = Lump(ref dice, x, .1f, .8f, .8f - row * .2f);
                    brush.Shape(bush, Palette.Light(color, .12f), color, 0);
                }
                else
                {
                    brush.Block(x - .22f, -1.15f + row * .35f, .44f, 1.6f, .2f, Palette.Light(color, .25f), color);
                }
            }
    }

    private void PaintRose(Brush brush, float x, float y, float radius, float alpha)
    {
        if (alpha == 1)
        {
            brush.Disc(x, y, radius * 1.14f, Stone);
            brush.Disc(x, y, radius * 1.02f, Palette.Dark(Mood.Wall, .6f));
        }

        for (int ring = 0; ring < 2; ring++)
            for (int i = 0; i < 12; i++)
            {
                uint color = ((i + ring) % 4) switch { 0 => Mood.Accent, 1 => Palette.Sky, 2 => Palette.Rose, _ => Palette.Lamp };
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
        brush.Block(x - .14f, y, .28f, .27f, .07f, 0xCDB8D0);
        brush.Disc(x, y - .06f, .25f, 0xE8D8E0);
        foreach (int side in Sides) brush.Disc(x + side * .1f, y - .02f, .07f, 0x4A2E5A);
    }

    private static void PaintCandle(Brush brush, float x, float y)
    {
        brush.Glow(x, y - .6f, .8f, Palette.Lamp, .7f);
        for (int i = -1; i <= 1; i++)
        {
            brush.Block(x + i * .2f - .06f, y - .42f + i * i * .12f, .12f, .42f - i * i * .12f, .03f, Palette.Paper);
            brush.Disc(x + i * .2f, y - .52f + i * i * .12f, .07f, Palette.Lamp);
        }
    }

    /// <summary>Flagstones, up to so far aside for each row; some have sunk or cracked.</summary>
    private void PaintFlags(Brush brush, ref Dice dice, Func<float, float> halfAt)
    {
        const float High = 1.3f, Wide = 1.75f;
        for (int row = 0; row < 19; row++)
            for (int i = -5; i <= 5; i++)
            {
                (float x, float y) = ((i + row % 2 * .5f) * Wide, Stage.Far + .7f + row * High);
                if (MathF.Abs(x) > halfAt(y)) continue;
                uint color = Palette.Mix(Palette.Light(Mood.Floor, .12f), Mood.Wall, dice.Roll(0, .55f));
                if (Variant == Variant.Gate && (i + row) % 2 == 0) color = Palette.Mix(color, Palette.Plum, .3f);
                using Brush.Scope scope = brush.At(x, y, 1, dice.Roll(-1.2f, 1.2f));
                brush.Block(-Wide / 2 + .05f, -High / 2 + .05f, Wide - .07f, High - .05f, .1f, Palette.Dark(color, .4f));
                brush.Block(-Wide / 2 + .04f, -High / 2 + .03f, Wide - .09f, High - .13f, .1f, Palette.Light(color, .4f));
                brush.Block(-Wide / 2 + .08f, -High / 2 + .09f, Wide - .15f, High - .21f, .08f, color);
                if (!dice.OneIn(5)) continue;
                float end = dice.Roll(-.4f, .4f);
                brush.Crack(ref dice, new(-Wide / 2 + .1f, -end), new(Wide / 2 - .1f, end), .04f, Palette.Dark(color, .5f),
                    Palette.Light(color, .5f));
            }
    }

    private void PaintGraves(Brush brush, ref Dice dice, uint grass)
    {
        for (int i = 0; i < 12; i++)
        {
            float side = i % 2 * 2 - 1, x = side * dice.Roll(3.4f, 4), y = -13.4f + i * 1.5f;
            using SKPath mound = Lump(ref dice, x, y, .62f, .95f, .07f, 10);
            brush.Outline(mound, Palette.Dark(grass, .5f), .08f, .6f);
            brush.Shape(mound, 0xA08C98, 0x7C6C88, 0);
            for (int k = 0; k < 3; k++) brush.Disc(x + (k - 1) * .22f, y + .2f, .08f, k == 1 ? Palette.Rose : Palette.Paper);
        }

        for (int i = 0; i < 130; i++)
        {
            float y = -15.5f + i * .165f, x = (2.3f + dice.Roll(0, 3.4f)) * (i % 2 * 2 - 1);
            brush.Blades(ref dice, x, y, dice.Roll(.25f, .5f), Palette.Mix(grass, Mood.Accent, .25f), 3);
        }

        brush.Glow(0, -12, 5, Mood.Light, .35f);
    }

    /// <summary>Knee-deep and still: the arches and the light stand in it upside down.</summary>
    private void PaintFlood(Brush brush, ref Dice dice)
    {
        using SKPath water = Soft(true, [new(-9, -17), new(9, -17), new(9, 1), new(5, 1.6f), new(2.4f, .9f), new(-.4f, 1.5f), new(-3, .8f),
            new(-9, 1.4f)]);
        brush.Outline(water, Palette.Light(Mood.Floor, .5f), .14f, .5f);
        brush.Shape(water, Water, .5f);
        using Brush.Scope inside = brush.Inside(water);
        for (int i = -2; i <= 2; i++)
        {
            // seen from above, a reflection is as long as the arch is high
            using SKPath arch = Pointed(i * 2.25f, 0, 1.5f, 6.2f - MathF.Abs(i) * .5f);
            brush.Canvas.Save();
            brush.Canvas.Translate(0, Stage.Far);
            brush.Canvas.Scale(1, -1);
            brush.Shape(arch, 0xD0FFF8, .3f - MathF.Abs(i) * .05f);
            brush.Canvas.Restore();
        }

        brush.Trace(water, Palette.White, .1f, .7f);
        for (int i = 0; i < 34; i++)
        {
            float x = dice.Roll(-5, 5), y = dice.Roll(-15.5f, 2), half = dice.Roll(.2f, .8f);
            brush.Segment(x - half, y, x + half, y, Palette.White, .05f, dice.Roll(.2f, .55f));
        }

        for (int i = 0; i < 9; i++)
        {
            float x = dice.Roll(2.6f, 4.4f) * (i % 2 * 2 - 1), y = -13.5f + i * 1.6f;
            brush.Disc(x + .04f, y + .07f, .3f, Palette.Dark(Water, .5f), .5f);
            brush.Disc(x, y, .29f, 0x5FB888);
            brush.Disc(x - .05f, y - .05f, .2f, 0x8CD8A0);
            if (i % 2 == 0) brush.Disc(x + .06f, y - .06f, .1f, Palette.Rose);
        }
    }

    private void PaintTombs(Brush brush, ref Dice dice)
    {
        uint slab = Palette.Light(Mood.Floor, .35f);
        for (int i = 0; i < 6; i++)
        {
            float x = (i % 2 * 2 - 1) * 2.65f, y = -11.2f + i / 2 * 4.3f;
            brush.Block(x - .82f, y - 1.4f, 1.7f, 2.95f, .12f, Palette.Dark(slab, .55f));
            brush.Block(x - .85f, y - 1.5f, 1.7f, 2.9f, .1f, Palette.Light(slab, .4f), slab);
            brush.Line(x - .72f, y - 1.36f, 1.44f, 2.62f, .08f, Palette.Dark(slab, .3f), .06f, .8f);
            PaintSkull(brush, x, y - .75f);
            brush.Segment(x, y - .2f, x, y + 1, Palette.Dark(slab, .3f), .12f, .8f);
            brush.Segment(x - .35f, y + .1f, x + .35f, y + .1f, Palette.Dark(slab, .3f), .12f, .8f);
        }

        for (int i = 0; i < 7; i++)
            brush.Crack(ref dice, new(dice.Roll(-4, 4), -15 + i * 2.3f), new(dice.Roll(-4, 4), -13.6f + i * 2.3f), .09f, 0x3A2450, Mood.Accent);
        brush.Glow(0, -14, 4.5f, Mood.Accent, .45f);
    }

    /// <summary>The sun of another day falls through the rose window.</summary>
    protected virtual void PaintLair(Brush brush, ref Dice dice)
    {
        brush.Glow(0, -7, 6.4f, Mood.Light, .42f);
        PaintRose(brush, 0, -7, 4.3f, .55f);
    }

    private void Mausoleum(RoomKit room)
    {
        room.Box(V(0, .18f, .1f), V(3.6f, .36f, 2), Stone, .06f);
        room.Box(V(0, 1.35f, -.3f), V(2.7f, 2.1f, 1.2f), Mood.Wall, .06f, Stone);
        foreach (int side in Sides)
        {
            room.Turned(V(side * 1.3f, .36f, .55f), [new(.26f, 0), new(.2f, .15f), new(.18f, 1.8f), new(.28f, 2)], Stone, 8, Palette.Light(Stone));
            room.Fire(V(side * 1.9f, .1f, 1), .75f, isCold: true);
        }

        room.Box(V(0, 2.5f, .05f), V(3.3f, .3f, 1.7f), Stone, .06f, Palette.Light(Stone));
        using (room.Shining(.95f))
        {
            room.Peak(V(0, 2.65f, .9f), 3.3f, 1.15f, Stone, Palette.Light(Stone));
            room.Oval(V(0, 3, .93f), .5f, .5f, Palette.Dark(Mood.Wall, .4f), 10);
            PointedPatch(room, V(0, .36f, .32f), .55f, .9f, 0x3A6A78, 0x1A1234);
            room.Star(V(0, 3, .95f), .22f, Mood.Accent, 4, .4f);
        }

        room.Fill(0, 1.6f, 2, Mood.Accent, .9f, 1.2f);
    }

    private void Grave(RoomKit room, int side, int place)
    {
        if (place % 3 == 0)
        {
            // a cross of stone
            room.Box(V(0, .2f, 0), V(1.1f, .4f, .7f), Mood.Wall, .06f, Stone);
            room.Box(V(0, 1.3f, 0), V(.34f, 2.2f, .3f), Mood.Wall, .05f, Palette.Light(Stone, .2f));
            room.Box(V(0, 1.75f, 0), V(1.1f, .32f, .3f), Mood.Wall, .05f, Palette.Light(Stone, .2f));
            return;
        }

        using (room.Tilted(default, side * room.Chance.Roll(-.04f, .12f)))
        {
            room.Box(V(0, .65f, 0), V(1.15f, 1.3f, .34f), Mood.Wall, .06f, Stone);
            using (room.At(V(0, 1.28f, -.17f), V(MathF.PI / 2, 0, 0))) room.Turned([new(.575f, 0), new(.575f, .34f), new(0, .34f)], Stone, 12);
            using (room.Shining(.9f)) room.Star(V(0, 1.15f, .2f), .26f, Palette.Dark(Mood.Wall, .3f), 4, .4f);
        }

        room.Candle(V(-side * .75f, 0, .45f), .4f);
        room.Tuft(V(.2f * side, 0, .4f), .6f, 0x5FB890);
    }

    /// <summary>An iron fence along the path.</summary>
    private static void Railing(RoomKit room, int side)
    {
        for (int i = 0; i < 6; i++)
        {
            float z = 1.4f - i * .55f;
            room.Rod(V(-side * .2f, 0, z), V(-side * .2f, 1.35f, z), .055f, .05f, Palette.Iron, 5);
            room.Turned(V(-side * .2f, 1.35f, z), [new(.12f, 0), new(0, .34f)], Palette.Iron, 4, Palette.Steel);
        }

        foreach (float y in (ReadOnlySpan<float>)[.35f, 1.1f]) room.Rod(V(-side * .2f, y, 1.6f), V(-side * .2f, y, -1.6f), .045f, .045f, Palette.Iron,
            4);
    }

    protected void Column(RoomKit room, int side, bool isBroken)
    {
        float tall = isBroken ? 2 : 7;
        using Scope nearer = room.At(-side * .2f, 0, 0);
        room.Box(V(side * .1f, .22f, 0), V(1.3f, .44f, 1.3f), Stone, .07f);
        foreach (int corner in Sides)
            room.Turned(V(side * .1f + corner * .3f, .44f, .24f), [new(.24f, 0), new(.19f, .2f), new(.18f, tall)], Mood.Wall, 7, Stone);
        room.Turned(V(side * .1f, .44f, 0), [new(.54f, 0), new(.42f, .22f), new(.4f, tall * .5f), new(.4f, tall), new(0, tall + .1f)], Mood.Wall, 9,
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
        room.Candle(V(-side * .5f, .57f, .05f), .45f);
    }

    private void Coffin(RoomKit room, int side)
    {
        room.Box(V(side * .25f, .35f, 0), V(1.3f, .7f, 2.3f), Mood.Wall, .06f, Stone);
        using (room.At(V(side * .32f, .82f, 0), V(0, side * .14f, 0))) room.Box(default, V(1.45f, .24f, 2.45f), Stone, .07f, Palette.Light(Stone));
        for (int i = 0; i < 3; i++) room.Candle(V(-side * .1f + i * side * .25f, .94f, .85f - i * .1f), .5f - i * .1f);
    }

    /// <summary>He has stood here since he was alive.</summary>
    private void Knight(RoomKit room, int side)
    {
        room.Box(V(0, .4f, 0), V(1.5f, .8f, 1.3f), Mood.Wall, .07f, Stone);
        room.Turned(V(0, .8f, 0), [new(.52f, 0), new(.42f, .9f), new(.56f, 1.35f), new(.2f, 1.6f)], Mood.Wall, 9, Palette.Light(Stone));
        room.Ball(V(0, 2.6f, .02f), V(.36f, .38f, .36f), Stone, 10, 7, top: Palette.Light(Stone));
        room.Plate(V(0, 2.58f, .4f), .44f, .09f, Palette.Ink);
        room.Rod(V(side * .1f, .85f, .62f), V(side * .1f, 2.2f, .6f), .09f, .09f, Palette.Light(Stone), 5);
        room.Box(V(side * .1f, 2.05f, .62f), V(.6f, .12f, .14f), Palette.Light(Stone), .02f);
    }

    private void Pillar(RoomKit room, float x, float height)
    {
        room.Box(V(x, .2f, -.35f), V(1, .4f, 1), Stone, .07f);
        room.Turned(V(x, .4f, -.35f), [new(.42f, 0), new(.33f, .2f), new(.31f, height / 2), new(.29f, height - .9f), new(.45f, height - .6f)],
            Mood.Wall, 9, Stone);
        room.Box(V(x, height - .1f, -.35f), V(.96f, .24f, .96f), Stone, .06f);
    }
}
