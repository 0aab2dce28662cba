using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>The Pale Aunt's office has been closed for eighty years, and people still wait before its shutter.</summary>
internal sealed class ClosedOffice() : Abbey(new(0x98A4C0, 0x7C8CB4, 0x6474B0, 0xE4F0FF, 0xB8A8F0))
{
    private const uint Shutter = 0x7CA8A0, Velvet = 0x8A4A80;

    public override void Landmark(RoomKit room)
    {
        room.Box(V(0, .55f, .3f), V(4.3f, 1.1f, .9f), 0x5A6A98, .07f, Palette.Light(Stone, .3f));
        foreach (int side in Sides) room.Box(V(side * 2, 1.75f, -.1f), V(.32f, 2.5f, .5f), 0x5A6A98, .06f, Stone);
        room.Box(V(0, 3.05f, -.1f), V(4.6f, .34f, .6f), 0x5A6A98, .07f, Stone);
        using (room.Shining())
        {
            for (int i = 0; i < 6; i++) room.Plate(V(0, 1.28f + i * .28f, .02f), 3.7f, .25f, Palette.Dark(Shutter, .22f),
                Palette.Light(Shutter, .3f));
            for (int i = -1; i <= 1; i++) room.Plate(V(i * 1.3f, .56f, .76f), 1.15f, .7f, 0x6C7CAC, 0x8494C0);
            Padlock(room, V(0, 1.45f, .1f));
            Clock(room, V(0, 3.35f, .25f));
        }

        Parasol(room, V(-1.55f, 1.05f, .45f), .35f);
        Hat(room, V(1.45f, 1.12f, .4f), .5f);
        room.Ball(V(.72f, 1.14f, .45f), V(.16f, .12f, .16f), Palette.Brass, 10, 6, top: Palette.Lamp);
        foreach (int side in Sides) room.Fire(V(side * 2.5f, .1f, .9f), .7f, isCold: true);
        room.Fill(0, 2.6f, 2, Palette.White, .9f, 1.3f);
    }

    /// <summary>Ropes that lead the queue to and fro, and a way that eighty years of shoes have polished.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        const int Turns = 5;
        const float First = -12.2f, Apart = 2.5f, Half = 2.9f;
        SKPoint[] way = new SKPoint[Turns * 2 + 2];
        way[0] = new(0, -15);
        for (int i = 0; i < Turns; i++)
            (way[i * 2 + 1], way[i * 2 + 2]) = (new(Half * (i % 2 * 2 - 1), First + i * Apart),
                new(-Half * (i % 2 * 2 - 1), First + i * Apart + .3f));
        way[^1] = new(0, 5);
        using SKPath path = Soft(false, way);
        brush.Trace(path, Palette.Light(Colors.Floor, .45f), 1.35f, .5f);
        brush.Trace(path, Palette.White, .75f, .3f);
        for (int i = 0; i < Turns - 1; i++)
        {
            float y = First + Apart * (i + .55f), from = i % 2 == 0 ? -3.7f : -1.9f, to = i % 2 == 0 ? 1.9f : 3.7f;
            for (int k = 0; k < 3; k++)
            {
                (float x0, float x1) = (from + (to - from) * k / 3, from + (to - from) * (k + 1) / 3);
                using SKPath rope = Soft(false, [new(x0, y), new((x0 + x1) / 2, y + .42f), new(x1, y)]);
                using (brush.At(.03f, .16f)) brush.Trace(rope, Palette.Dark(Colors.Floor, .6f), .12f, .5f);
                brush.Trace(rope, Velvet, .12f);
            }

            for (int k = 0; k <= 3; k++)
            {
                float x = from + (to - from) * k / 3;
                brush.Disc(x + .03f, y + .1f, .2f, Palette.Dark(Colors.Floor, .6f), .6f);
                brush.Disc(x, y, .18f, Palette.BrassDark);
                brush.Disc(x - .02f, y - .04f, .12f, Palette.Lamp);
            }
        }

        for (int i = 0; i < 18; i++)
            using (brush.At(dice.Roll(-3.8f, 3.8f), dice.Roll(-14, 3), 1, dice.Roll(0, 360)))
            {
                // numbers that have not been called
                brush.Block(-.14f, -.1f, .3f, .24f, .03f, Palette.Dark(Colors.Floor, .5f), .5f);
                brush.Block(-.16f, -.13f, .3f, .24f, .03f, i % 2 == 0 ? Palette.Rose : Palette.Butter);
            }
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        if (place < 2 || place % 3 == 0)
        {
            Column(room, side, isBroken: false);
            return;
        }

        using Scope scope = room.At(V(-side * .2f, 0, .2f), V(0, -side * .45f, 0));
        Pew(room, side);
        if (place % 3 == 1) Waiting(room);
        else
        {
            Hat(room, V(-.4f, .6f, .1f), .42f);
            room.Box(V(.35f, .85f, .05f), V(.7f, .5f, .4f), Palette.Leather, .06f, Palette.Maple);
        }
    }

    /// <summary>He has a number, and his patience has outlived him.</summary>
    private static void Waiting(RoomKit room)
    {
        using LightScope light = room.Shining(.95f);
        room.Ball(V(0, 1.15f, .1f), V(.46f, .72f, .4f), 0x9CACE0, 14, 9, top: 0xE4ECFF);
        foreach (int side in Sides) room.Ribbon(V(side * .16f - .09f, 1.42f, .52f), u => new(.18f * u, -.06f * MathF.Sin(u * MathF.PI)), 4, .04f,
            Palette.Ink);
        room.Oval(V(0, 1.24f, .53f), .1f, .13f, Palette.Mauve, 7);
        room.Plate(V(.05f, .85f, .56f), .3f, .22f, Palette.Butter);
    }

    private static void Hat(RoomKit room, Vector3 foot, float size) =>
        room.Turned(foot, [new(size, 0), new(size, .05f), new(size * .52f, .08f), new(size * .5f, size * .5f), new(0, size * .62f)], Velvet, 14,
            Palette.Rose);

    private static void Parasol(RoomKit room, Vector3 foot, float lean)
    {
        using Scope scope = room.Tilted(foot, lean);
        room.Rod(default, V(0, 1.5f, 0), .04f, .04f, Palette.Oak, 5);
        room.Turned(V(0, 1.05f, 0), [new(.78f, 0), new(.6f, .28f), new(0, .5f)], Velvet, 10, Palette.Rose);
    }

    private static void Padlock(RoomKit room, Vector3 at)
    {
        room.Hoop(at + V(0, .28f, 0), .24f, .11f, Palette.Steel, 10, 0, .5f);
        room.Plate(at, .72f, .58f, Palette.BrassDark, Palette.Lamp);
        room.Oval(at + V(0, .06f, .01f), .17f, .17f, Palette.Ink, 8);
        room.Plate(at - V(0, .08f, -.01f), .08f, .2f, Palette.Ink);
    }

    /// <summary>It has stopped at closing time.</summary>
    private static void Clock(RoomKit room, Vector3 middle)
    {
        room.Oval(middle, 1.2f, 1.2f, Palette.BrassDark, 20);
        room.Oval(middle + V(0, 0, .01f), 1, 1, Palette.White, 20, Palette.Parch);
        for (int i = 0; i < 12; i++) room.Oval(middle + new Vector3(Around(i * MathF.Tau / 12) * .41f, .02f), .07f, .07f, Palette.Ink, 5);
        room.Stroke(middle + V(0, 0, .03f), 0, .36f, .07f, Palette.Ink);
        room.Stroke(middle + V(0, 0, .03f), .2f, -.16f, .09f, Palette.Ink);
    }
}
