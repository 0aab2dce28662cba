using System.Numerics;
using Quillmoor.Art.Interface;
using SkiaSharp;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>
/// A fire mountain: its slope below a fall of lava, a spring of hot soup among basalt, a bridge over the fire, and a cliff with a face.
/// </summary>
internal sealed class Peak(Variant variant) : Theme(variant, Moods)
{
    private const uint Lava = 0xFF7A2A;

    private static readonly Mood[] Moods =
    [
        new(0x9C6C6C, 0x8C5460, 0x80548C, 0xFFA868, 0xFFB04A), new(0x84688C, 0x684C78, 0x70549C, 0xFFA070, 0xFF8A5A),
        new(0xB8846C, 0xA86050, 0x885888, 0xFFC080, 0xFFD25A), new(0x84546C, 0x704060, 0x784888, 0xFF9058, 0xFF7A3A),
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
        uint stone = Mood.Floor;
        (float narrow, float wide) = Variant switch
        {
            Variant.Road => (4.6f, 6),
            Variant.Pools => (3.4f, 5),
            Variant.Gate => (3.5f, 4.3f),
            _ => (3.9f, 5)
        };
        brush.Earth(ref dice, 0xFFB040, Lava, Palette.Butter, 0xC83A2A, .7f);
        for (int i = 0; i < 40; i++)
        {
            float x = dice.Roll(3.4f, 7) * (i % 2 * 2 - 1), y = -15.6f + i * .56f, half = dice.Roll(.3f, 1);
            using SKPath flow = Soft(false, [new(x - half, y), new(x - half * .3f, y + .16f), new(x + half * .4f, y - .1f), new(x + half, y + .08f)]);
            brush.Trace(flow, Palette.Butter, .12f, .7f);
        }

        // seams are dark where people fight, and glow where the crust is thin
        using (SKPath crust = Lump(ref dice, 0, -5.4f, narrow + .6f, 13.4f, .05f, 16)) brush.Shape(crust,
            Palette.Mix(Palette.Dark(stone, .62f), Lava, .22f));
        for (int row = 0; row < 28; row++)
            for (int i = -8; i <= 8; i++)
            {
                (float x, float y) = ((i + row % 2 * .5f) * 1.16f, Stage.Far + .2f + row * .9f);
                float edge = narrow + (wide - narrow) * dice.Roll(), aside = MathF.Abs(x) + MathF.Max(0, -y - 8) * -.06f;
                if (aside > edge) continue;
                float thin = Math.Clamp((aside - narrow + 1.4f) / 2, 0, 1);
                Basalt(brush, ref dice, x, y, .66f - thin * .07f, Palette.Mix(stone, Mood.Wall, dice.Roll(0, .5f) + thin * .3f));
            }

        if (Variant == Variant.Road) PaintSlope(brush, ref dice);
        if (Variant == Variant.Lair) PaintCrater(brush, ref dice);
        brush.Glow(0, -14.6f, 5, Mood.Light, .55f);
        brush.Veil(-8, -16, 16, 1, Palette.Dark(Mood.Wall, .5f), .5f, 0);
    }

    /// <summary>A crack from which it glows.</summary>
    public override void Gate(RoomKit room, int number)
    {
        float size = Variant == Variant.Gate ? 1.35f : 1.05f;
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
        if (Variant == Variant.Gate)
            foreach (int side in Sides)
            {
                Columns(room, side * 3.7f, Stage.Far + 1.2f, side, 4.4f);
                room.Brazier(V(side * 2.3f, 0, Stage.Far + 2), Mood.Wall, isCold: false);
            }

        Wings(room, (side, place) =>
        {
            bool isEven = (place + (side > 0 ? 1 : 0)) % 2 == 0;
            if (Variant == Variant.Gate && place > 1) Crag(room, side, isEven);
            else if (isEven) Columns(room, side * .35f, 0, side, room.Chance.Roll(2.2f, 3.4f) + (place < 2 ? 1.4f : 0));
            else if (Variant == Variant.Road) BurntTree(room, side);
            else if (Variant == Variant.Lair) Bones(room, side);
            else Shards(room, side);
            if (Variant != Variant.Road) room.Fill(side * .4f, .5f, 1.4f, Lava, .5f, .7f);
        });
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

    public override void Lair(RoomKit room)
    {
        uint rock = Palette.Light(Mood.Wall, .2f);
        room.Box(V(0, 1.6f, -.35f), V(3.9f, 3.2f, 1.1f), Mood.Wall, .4f, rock);
        room.Box(V(0, 1.85f, .35f), V(.6f, .65f, .5f), rock, .15f);
        foreach (int side in Sides)
        {
            room.Crystal(V(side * 1.55f, 2.85f, -.3f), 1.3f, .42f, Palette.Bone, -side * .7f);
            using (room.Tilted(V(side * .95f, 2.85f, .35f), side * .25f)) room.Box(default, V(1.3f, .34f, .45f), rock, .1f);
        }

        using (room.Shining(1.4f))
        {
            using (room.Alive(V(0, 2.35f, 0), Movement.Blink))
                foreach (int side in Sides) room.Oval(V(side * .95f, 2.35f, .23f), .8f, .62f, Palette.White, 10, Lava);
            room.Doorway(V(0, 0, .22f), 2.7f, 1.6f, Palette.Lamp, 0xC8402A);
        }

        for (int i = -2; i <= 2; i++) room.Peak(V(i * .46f, 1.62f - i * i * .1f, .25f), .42f, -.45f, Palette.Bone);
        room.Fire(V(0, 0, .4f), 1.1f);
        room.Fill(0, 1.6f, 2.2f, Lava, 1.3f, 1.5f);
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

    /// <summary>Ash has drifted over the steps, and somebody has swept a way.</summary>
    private void PaintSlope(Brush brush, ref Dice dice)
    {
        uint ash = Palette.Mix(Mood.Floor, 0xE0C0B8, .5f);
        for (int i = 0; i < 22; i++)
        {
            float x = dice.Roll(2, 5.4f) * (i % 2 * 2 - 1), y = -15 + i * .95f;
            using SKPath drift = Lump(ref dice, x, y, dice.Roll(.7f, 1.5f), dice.Roll(.4f, .8f), .14f);
            brush.Outline(drift, Palette.Dark(ash, .3f), .05f, .4f);
            brush.Shape(drift, Palette.Light(ash, .25f), ash, 0);
        }

        for (int i = 0; i < 60; i++) brush.Disc(dice.Roll(-5, 5), dice.Roll(-15, 5), dice.Roll(.03f, .08f), i % 3 == 0 ? Lava : ash, .9f);
    }

    /// <summary>Where something has landed that was far too heavy.</summary>
    private void PaintCrater(Brush brush, ref Dice dice)
    {
        for (int i = 0; i < 13; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 13 + .2f);
            float far = dice.Roll(3.8f, 5);
            brush.Crack(ref dice, new(cos * 1.5f, -7 + sin * 1.8f), new(cos * far, -7 + sin * far * 1.3f), .2f, 0x5A2A4A, Lava);
            brush.Crack(ref dice, new(cos * 1.5f, -7 + sin * 1.8f), new(cos * far, -7 + sin * far * 1.3f), .07f, Lava, Palette.Lamp);
        }

        using SKPath bowl = Lump(ref dice, 0, -7, 2.3f, 2.7f, .12f, 13);
        brush.Outline(bowl, Palette.Light(Mood.Floor, .3f), .16f);
        brush.Shape(bowl, Palette.Dark(Mood.Floor, .5f), Palette.Dark(Mood.Floor, .1f), 0);
        brush.Glow(0, -6.6f, 2, Lava, .35f);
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

    /// <summary>Of those who came for the gold.</summary>
    private void Bones(RoomKit room, int side)
    {
        Bubble(room, side, 0);
        for (int i = 0; i < 4; i++)
            room.Bent(Palette.Bone, Palette.Paper, new(side * .7f, 0, .9f - i * .6f, .17f), new(side * .55f, 1.5f + i * .2f, .9f - i * .6f, .15f),
                new(-side * .1f, 2.4f + i * .3f, .9f - i * .6f, .1f), new(-side * .6f, 2.2f + i * .3f, .9f - i * .6f, .04f));
        room.Ball(V(-side * .25f, .36f, 1.1f), V(.42f, .38f, .4f), Palette.Bone, 9, 6, top: Palette.Paper);
        using (room.Shining())
            foreach (int eye in Sides) room.Oval(V(-side * .25f + eye * .16f, .4f, 1.52f), .15f, .18f, Palette.Ink, 6);
    }
}
