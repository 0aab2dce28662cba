using System.Numerics;
using Quillmoor.Art.Interface;
using Quillmoor.Art.Rooms.Dungeons.Lairs;
using Quillmoor.Art.Meshes;
using SkiaSharp;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>
/// Where goblins dig for other people's gold: the pit with its winding tower, a turntable below a trestle, the deep shaft where all rails end, and an
/// office that counts what has come in.
/// </summary>
internal sealed class Mine(Variant variant) : Theme(variant, Moods)
{
    private const uint Beam = 0xB8744A, Ore = 0xFFC84A;

    private static readonly Mood[] Moods =
    [
        new(0xCCA878, 0x9C6C84, 0x7C70A8, 0xFFE0B0, Palette.Lamp), new(0x6CA49C, 0x487C94, 0x5078A4, 0xFFE0B0, 0x6FE8C8),
        new(0xB48098, 0x84589C, 0x7860A4, 0xFFD0B0, 0xFF8AB8), new(0xB8845C, 0x84506C, 0x785C98, 0xFFC868, Palette.Lamp),
    ];

    public override string Weather => "Fireflies";

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        uint rock = Mood.Wall, dark = Palette.Dark(rock, .6f);
        if (Variant == Variant.Road)
        {
            brush.Block(-8, -10, 16, 10, 0, 0x3A8CE0, 0xFFF0D0);
            brush.Glow(0, -.6f, 3.4f, Palette.Butter, .6f);
            for (int i = 0; i < 3; i++) Heap(brush, -3.4f + i * 3.1f, 3.3f + i % 2 * .9f, 2.5f, 0xA878B0);
        }
        else
        {
            brush.Block(-8, -10, 16, 10, 0, Palette.Dark(rock, .75f), Palette.Dark(rock, .35f));
            brush.Glow(0, -2, 5.2f, Palette.Mix(Mood.Accent, Mood.Light, .5f), .75f);
        }

        for (int row = 0; row < 3; row++)
            Benches(brush, ref dice, row, Palette.Mix(rock, dark, Variant == Variant.Road ? row * .16f : .15f + row * .3f));
        if (Variant == Variant.Lair) PaintFiles(brush, ref dice);
        if (Variant == Variant.Road) return;
        for (int i = -3; i <= 3; i++)
        {
            brush.Block(i * 2.5f - .2f, -7, .4f, 7, .05f, Palette.Dark(Beam, .55f), Palette.Dark(Beam, .25f));
            brush.Block(i * 2.5f - .16f, -7, .1f, 7, .04f, Beam, .5f);
        }

        brush.Block(-8, -5.7f, 16, .55f, .05f, Palette.Dark(Beam, .2f), Palette.Dark(Beam, .5f));
        brush.Veil(-8, -10, 16, 4.4f, Palette.Dark(rock, .8f), 1, .2f);
        brush.Veil(-8, -1, 16, 1, dark, 0, .5f);
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint earth = Mood.Floor, deep = Palette.Dark(earth, .42f);
        brush.Earth(ref dice, Palette.Dark(earth, .12f), earth, Palette.Light(earth, .45f), deep);
        if (Variant == Variant.Lair) PaintOffice(brush, ref dice);
        else if (Variant == Variant.Road)
        {
            // both shafts feed one line; its points lie where the pit begins
            foreach (int side in Sides)
                Track(brush, new(0, -1.4f), new(side * .25f, -4), new(side * 1.3f, -7), new(side * 3.1f, -10.6f), new(side * 3.7f, -16.5f));
            Track(brush, new(0, 9), new(0, 3), new(0, -1.2f));
        }
        else if (Variant == Variant.Pools)
        {
            foreach (int side in Sides)
            {
                Track(brush, new(side * 1.1f, -8.2f), new(side * 2.7f, -11), new(side * 3.6f, -13.5f), new(side * 3.7f, -16.5f));
                Track(brush, new(side * 1.6f, -6.6f), new(side * 4, -6.3f), new(side * 8, -4.6f));
            }

            Track(brush, new(0, -5), new(0, 1), new(0, 9));
            PaintTurntable(brush);
        }
        else
        {
            foreach (int side in Sides)
                Track(brush, new(0, -16.5f), new(0, -12.4f), new(side * .5f, -8.8f), new(side * 2.5f, -4.6f),
                    new(side * 3.3f, 0), new(side * 3.2f, 9));
            Track(brush, new(0, -16.5f), new(0, -8), new(0, 0), new(0, 9));
        }

        for (int i = 0; i < 150; i++)
        {
            float aside = dice.Roll(), y = -15.6f + i * .145f, size = dice.Roll(.1f, .3f);
            float x = ((Variant == Variant.Road ? 2.7f : 3.2f) + aside * 2.6f - y * .07f) * (i % 2 * 2 - 1);
            bool isOre = dice.OneIn(4);
            if (Variant == Variant.Road && i % 3 != 0)
            {
                brush.Blades(ref dice, x, y, dice.Roll(.35f, .7f), Palette.Mix(0x6CB454, earth, .1f), 5);
                continue;
            }

            brush.Slab(ref dice, x, y, size * 1.2f, size,
                isOre ? Palette.Mix(Ore, Mood.Accent, .35f) : Palette.Mix(earth, Mood.Wall, .35f + aside * .5f), 6);
            if (isOre) brush.Glow(x, y, size * 2.4f, Palette.Butter, .5f);
        }

        brush.Glow(0, -9, 5.4f, Mood.Light, .28f);
        brush.Veil(-8, -16, 16, 1.1f, deep, .7f, 0);
    }

    /// <summary>A shaft behind three heavy beams, with the next frame already in the dark.</summary>
    public override void Gate(RoomKit room, int number)
    {
        using Scope scope = room.At(0, 0, 0, 0, Variant == Variant.Gate ? 1.3f : 1.05f);
        using (room.Shining())
        {
            room.Patch(V(0, 1.3f, .04f), [new(-1.3f, -1.3f), new(1.3f, -1.3f), new(1.02f, 1.5f), new(-1.02f, 1.5f)], 0x2A1838, 0x3E2448);
            foreach (int side in Sides) room.Stroke(V(side * .82f, 0, .06f), -side * .14f, 2.12f, .16f, 0x7A4650);
            room.Plate(V(0, 2.16f, .07f), 1.7f, .18f, 0x8A5454);
            foreach (int side in Sides) room.Stroke(V(side * .42f, 0, .05f), -side * .2f, .95f, .07f, Palette.Mauve);
        }

        using (room.Airy())
            for (int i = 0; i < 7; i++)
            {
                float x = (i - 3) * .62f;
                if (Variant != Variant.Road) room.Boulder(V(x, 2.95f - MathF.Abs(x) * .2f, -.1f), V(.95f, .85f, .7f), Mood.Wall,
                    Palette.Light(Mood.Wall, .3f));
                if (i < 4) room.Boulder(V((i % 2 * 2 - 1) * 1.8f, i / 2 * 1.1f, -.05f), V(.95f, 1.3f, .8f), Mood.Wall, Palette.Light(Mood.Wall, .3f));
            }

        foreach (int side in Sides)
        {
            room.Rod(V(side * 1.42f, 0, .35f), V(side * 1.12f, 2.75f, .35f), .23f, .2f, Beam, 8, Palette.Light(Beam, .25f));
            room.Rod(V(side * 1.2f, 1.85f, .5f), V(side * .55f, 2.72f, .5f), .1f, .1f, Beam, 6);
            using (room.Shining(.9f)) room.Oval(V(side * 1.25f, 2.45f, .6f), .15f, .15f, Palette.Iron, 6);
        }

        room.Box(V(0, 2.9f, .38f), V(3.5f, .44f, .5f), Beam, .1f, Palette.Light(Beam, .35f));
        using (room.Shining(1.05f))
            room.Oval(V(0, 2.9f, .65f), .44f, .44f, Palette.Lamp, 10, Palette.BrassDark);
        if (Variant is Variant.Road or Variant.Gate) room.LanternBody(V(number == 0 ? 1.5f : -1.5f, 1.95f, .75f));
        room.Fill(0, 2, 1.8f, Palette.Lamp, .6f, 1);
        Eyes(room, 1.35f, .1f);
    }

    public override void Dress(RoomKit room)
    {
        TallPiece(room);
        if (Variant == Variant.Gate)
            foreach (int side in Sides)
            {
                using (room.At(side * 3.6f, 0, Stage.Far + 1.3f))
                {
                    for (int i = 0; i < 5; i++)
                        room.Crystal(V((i - 2) * .42f, 0, i % 2 * .4f), 3.5f - MathF.Abs(i - 2) * .95f, .42f, side < 0 ? Mood.Accent : Palette.Lamp,
                            (2 - i) * .2f);
                    room.Fill(0, 1.6f, 1.6f, side < 0 ? Mood.Accent : Palette.Lamp, .9f, 1.1f);
                }

                using (room.Alive(V(side * 4.6f, 4.4f, Stage.Far + 2.2f), Movement.Sway(6, 3, side * .2f)))
                    room.HungLantern(V(side * 4.6f, 3.1f, Stage.Far + 2.2f), 4.4f);
                using (room.At(side * 2.9f, 0, Stage.Far + 2.9f, side * .2f, .8f)) Cart(room, side < 0 ? Palette.Coral : Palette.Teal);
            }

        Wings(room, (side, place) =>
        {
            int turn = (place * 3 + (side > 0 ? 2 : 0)) % 5;
            if (turn == 0) PitProp(room, side);
            else if (Variant == Variant.Lair) Takings(room, side, place);
            else if (turn == 1)
                using (room.At(side * .4f, 0, .2f, -side * .45f, 1.25f)) Cart(room, side < 0 ? Palette.Teal : Palette.Coral);
            else if (turn == 2) Spoil(room, side);
            else if (Variant == Variant.Road) Timber(room, side);
            else if (Variant == Variant.Pools) Gears(room, side);
            else Geode(room, side);
        });
    }

    /// <summary>The foot of the winding tower, and the cage that everybody goes down in.</summary>
    public override void Landmark(RoomKit room)
    {
        Vector3 hub = V(0, 3.3f, .35f);
        foreach (int side in Sides)
        {
            room.Rod(V(side * 1.9f, 0, .1f), V(side * .5f, 5.2f, -.3f), .2f, .16f, Beam, 7, Palette.Light(Beam, .3f));
            room.Rod(V(side * 1.6f, .9f, -.1f), V(-side * 1.15f, 2.3f, -.1f), .09f, .09f, Beam, 5);
        }

        room.Box(V(0, 2.35f, 0), V(2.7f, .24f, .4f), Beam, .05f, Palette.Light(Beam, .3f));
        room.Turned(V(0, 0, .3f), [new(1.25f, 0), new(1.2f, .32f), new(.95f, .32f)], Mood.Wall, 10, Palette.Light(Mood.Wall, .4f));
        using (room.Alive(hub, Movement.Turn(1)))
        using (room.Shining(.95f))
        {
            for (int i = 0; i < 6; i++)
                using (room.Tilted(hub, i * MathF.Tau / 6)) room.Stroke(default, 0, 1.05f, .13f, Palette.Sand);
            room.Hoop(hub + V(0, 0, .01f), 1.05f, .26f, Palette.Coral, 20);
            room.Blob(hub + V(0, 0, .03f), .42f, .42f, Palette.Brass, 9);
        }

        using (room.Alive(V(0, 1, .5f), Movement.Bob(.22f, 1)))
        {
            room.Stroke(V(0, 1.5f, .42f), 0, 1.7f, .06f, Palette.Paper);
            room.Barrel(0, .55f, .5f, .95f);
            room.Ball(V(0, 1.5f, .5f), V(.36f, .24f, .36f), Palette.Lamp, 8, 4);
        }

        room.Fill(0, 3, 2, Palette.Lamp, .8f, 1.3f);
    }

    /// <summary>The upper line crosses on a trestle, and tips out what it brings.</summary>
    public override void Curio(RoomKit room)
    {
        const float Deck = 2.15f;
        foreach (int leg in Sides)
        {
            foreach (int side in Sides) room.Rod(V(leg * 1.4f + side * .5f, 0, -.1f), V(leg * 1.4f + side * .2f, Deck, -.1f), .14f, .13f, Beam, 6,
                Palette.Light(Beam, .3f));
            room.Rod(V(leg * 1.75f, .7f, .05f), V(leg * 1.1f, 1.6f, .05f), .07f, .07f, Beam, 5);
        }

        room.Box(V(0, Deck + .05f, 0), V(4.4f, .22f, 1.1f), Beam, .05f, Palette.Light(Beam, .3f));
        for (int i = -4; i <= 4; i++) room.Box(V(i * .5f, Deck + .2f, .1f), V(.2f, .1f, 1.2f), Palette.Sand, .02f);
        room.Box(V(0, Deck + .3f, .45f), V(4.5f, .1f, .1f), Palette.Steel, 0);
        room.Gold(V(0, 0, .5f), 1.9f, 1.25f);
        room.Fill(0, 3.4f, 2, Palette.Lamp, .9f, 1.3f);
        using PieceScope cart = room.Alive(V(-.7f, Deck + .33f, 0), Movement.Pace(1.4f));
        using (room.At(-.7f, Deck + .33f, 0, 0, .85f)) Cart(room, Palette.Teal);
    }

    /// <summary>A desk with a seat far too high, scales that lean to one side, and a stamp.</summary>
    public override void Lair(RoomKit room)
    {
        uint cloth = 0x3E8E6A;
        using (room.At(0, .5f, -.45f, 0, .95f)) Throne(room, Beam, Palette.Coral);
        HatAndNose.Hang(room, V(0, 3.45f, -.35f), .85f);
        room.Box(V(0, .6f, .6f), V(3.5f, 1.2f, .8f), Beam, .08f, Palette.Light(Beam, .15f));
        room.Box(V(0, 1.25f, .6f), V(3.8f, .18f, 1), cloth, .06f, Palette.Light(cloth, .25f));
        using (room.Shining(.95f))
            for (int i = -1; i <= 1; i++)
            {
                room.Plate(V(i * 1.1f, .62f, 1.02f), .86f, .8f, Palette.Dark(Beam, .3f));
                room.Plate(V(i * 1.1f, .62f, 1.03f), .72f, .66f, Palette.Light(Beam, .25f), Palette.Light(Beam, .1f));
                room.Oval(V(i * 1.1f, .66f, 1.05f), .2f, .2f, Palette.Lamp, 8, Palette.BrassDark);
            }

        room.Rod(V(1.3f, 1.3f, .6f), V(1.3f, 2.6f, .6f), .07f, .05f, Palette.Brass, 6, Palette.Lamp);
        using (room.Alive(V(1.3f, 2.5f, .7f), Movement.Sway(5, 2)))
        using (room.Tilted(V(1.3f, 2.5f, .7f), -.22f))
        using (room.Shining())
        {
            room.Plate(default, 1.5f, .09f, Palette.Lamp);
            foreach (int side in Sides)
            {
                for (int line = -1; line <= 1; line += 2) room.Stroke(V(side * .7f, 0, 0), line * .22f, -.6f, .03f, Palette.Brass);
                room.Oval(V(side * .7f, -.64f, .02f), .62f, .2f, Palette.Brass, 10);
                room.Oval(V(side * .7f, -.54f, .01f), side > 0 ? .5f : .2f, side > 0 ? .42f : .2f, Palette.Butter, 8, Palette.Lamp);
            }
        }

        for (int i = 0; i < 4; i++)
            room.Box(V(-1.25f + i % 2 * .07f, 1.4f + i * .13f, .6f), V(.75f, .12f, .55f), i % 2 == 0 ? Palette.Paper : Palette.Cloth[i], .02f);
        Coins(room, V(-.5f, 1.34f, .7f), .2f, 5);
        Coins(room, V(-.1f, 1.34f, .8f), .2f, 3);
        foreach (int side in Sides) room.Gold(V(side * 2.1f, 0, .9f), 1.2f, .8f);
        room.Fill(0, 3, 2.2f, Palette.Lamp, 1, 1.4f);
    }

    public override void Clump(RoomKit room) => room.Gold(default, 1, .45f);

    /// <summary>A tub on four wheels, heaped with what isn't the goblins'.</summary>
    private static void Cart(RoomKit room, uint paint)
    {
        room.Box(V(0, .68f, 0), V(1.45f, .78f, 1), Palette.Dark(paint, .12f), .14f, Palette.Light(paint, .12f));
        room.Box(V(0, 1.06f, 0), V(1.62f, .16f, 1.16f), Palette.Light(paint, .3f), .06f);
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

    private static void Coins(RoomKit room, Vector3 foot, float radius, int count)
    {
        for (int i = 0; i < count; i++)
            room.Turned(foot + V(i % 2 * radius * .12f, i * radius * .42f, 0), [new(radius, 0), new(radius, radius * .34f), new(0, radius * .34f)],
                i % 2 == 0 ? Palette.Brass : Palette.Honey, 10, Palette.Butter);
    }

    /// <summary>It holds up the dark, and a lamp.</summary>
    private void PitProp(RoomKit room, int side)
    {
        room.Boulder(V(side * 1.1f, 0, -.3f), V(2.2f, 2.6f, 2), Mood.Wall, Palette.Light(Mood.Wall, .3f));
        room.Rod(V(-side * .25f, 0, .5f), V(side * .1f, 4.6f, .4f), .27f, .22f, Beam, 8, Palette.Light(Beam, .25f));
        room.Rod(V(-side * .1f, 1.9f, .45f), V(side * .9f, 3.1f, .45f), .12f, .12f, Beam, 6);
        room.LanternBody(V(-side * .4f, 2.1f, .75f));
        room.Fill(-side * .4f, 1.8f, 1.4f, Palette.Lamp, .5f, .9f);
    }

    /// <summary>A heap of ore with a pick left in it.</summary>
    private void Spoil(RoomKit room, int side)
    {
        for (int i = 0; i < 5; i++)
            room.Boulder(V(side * (.7f - i * .32f), i % 2 * .15f, i % 3 * .4f - .2f), V(1.4f - i * .15f, 1.45f - i * .2f, 1.1f),
                i % 2 == 0 ? Mood.Wall : Palette.Mix(Mood.Wall, Ore, .45f), Palette.Light(Mood.Wall, .35f));
        for (int i = 0; i < 3; i++)
            room.Crystal(V(side * (.5f - i * .4f), .6f - i * .15f, .5f), 1.4f - i * .3f, .28f, Mood.Accent, side * (.3f - i * .35f));
        room.Rod(V(-side * .85f, 0, 1.2f), V(-side * .3f, 1.75f, .8f), .09f, .08f, Palette.Maple, 7, Palette.Sand);
        room.Bent(Palette.Iron, Palette.Steel, new(-side * .92f, 1.4f, .85f, .05f), new(-side * .65f, 1.72f, .85f, .12f),
            new(-side * .3f, 1.85f, .85f, .15f),
            new(side * .05f, 1.85f, .85f, .12f), new(side * .35f, 1.62f, .85f, .05f));
    }

    /// <summary>Props that nobody has put up yet, which explains a good deal.</summary>
    private void Timber(RoomKit room, int side)
    {
        for (int i = 0; i < 6; i++)
        {
            (int row, float along) = i < 3 ? (0, i - 1) : i < 5 ? (1, i - 3.5f) : (2, 0);
            Vector3 end = V(side * .35f + along * .8f, .4f + row * .7f, 1.15f);
            room.Rod(end - V(0, 0, 2.4f), end, .4f, .4f, Beam, 9);
            using LightScope light = room.Shining(.95f);
            room.Oval(end + V(0, 0, .02f), .78f, .78f, Palette.Light(Beam, .55f), 11, Palette.Light(Beam, .25f));
            room.Hoop(end + V(0, 0, .03f), .2f, .05f, Palette.Dark(Beam, .1f), 8);
        }

        room.Tuft(V(-side * .9f, 0, 1.4f), .7f, 0x7CB068);
    }

    /// <summary>They pump the water out, or in.</summary>
    private void Gears(RoomKit room, int side)
    {
        room.Boulder(V(side * 1, 0, -.4f), V(2.2f, 2.4f, 1.8f), Mood.Wall, Palette.Light(Mood.Wall, .3f));
        Gear(V(side * .45f, 1.45f, .75f), 1, Palette.Brass, 10);
        Gear(V(-side * .5f, .75f, .95f), .58f, Palette.Coral, 7);
        room.Rod(V(side * .9f, 0, 1.1f), V(side * .9f, 4, .9f), .16f, .16f, 0x5F9A98, 8, 0x9CD0C8);

        void Gear(Vector3 hub, float radius, uint color, int teeth)
        {
            using LightScope light = room.Shining(.95f);
            for (int i = 0; i < teeth; i++)
                using (room.Tilted(hub, i * MathF.Tau / teeth)) room.Plate(V(0, radius * .95f, 0), radius * .32f, radius * .36f,
                    Palette.Dark(color, .12f));
            room.Oval(hub + V(0, 0, .01f), radius * 1.95f, radius * 1.95f, color, 18, Palette.Dark(color, .12f));
            room.Oval(hub + V(0, 0, .02f), radius * 1.35f, radius * 1.35f, Palette.Dark(Mood.Wall, .35f), 16);
            for (int i = 0; i < 2; i++)
                using (room.Tilted(hub, i * MathF.PI / 2 + .4f)) room.Plate(V(0, 0, .03f), radius * .26f, radius * 1.5f, color);
            room.Oval(hub + V(0, 0, .04f), radius * .55f, radius * .55f, Palette.Light(color, .35f), 10);
        }
    }

    /// <summary>Left standing, since it's larger than every cart.</summary>
    private void Geode(RoomKit room, int side)
    {
        room.Boulder(V(side * .7f, -.1f, -.2f), V(2.6f, 1.3f, 2.2f), Mood.Wall, Palette.Light(Mood.Wall, .3f));
        using LightScope light = room.Shining(1.05f);
        uint stone = side < 0 ? Mood.Accent : Palette.Honey;
        for (int i = 0; i < 5; i++)
            room.Crystal(V(side * (.95f - i * .38f), .3f, .35f + i % 2 * .35f), 2.9f - i * .45f, .42f - i * .04f,
                i % 2 == 0 ? stone : Palette.Light(stone, .3f),
                side * (i - 1.4f) * .17f);
    }

    /// <summary>Sorted, counted, and none of it given back.</summary>
    private static void Takings(RoomKit room, int side, int place)
    {
        for (int i = 0; i < 4; i++) Coins(room, V(side * (.8f - i % 2 * .75f), 0, i / 2 * .9f - .2f), .42f, 9 - i * 2);
        if (place % 2 == 0) room.Sack(-side * .45f, 0, 1.3f, 1.2f);
        else room.Chest(V(-side * .2f, 0, 1.5f), Palette.Coral, 1.1f);
    }

    /// <summary>What has been carried out and tipped.</summary>
    private static void Heap(Brush brush, float x, float height, float half, uint color)
    {
        using SKPath heap = Soft(true, [new(x - half * 1.3f, .4f), new(x - half * .55f, -height * .55f), new(x, -height * 1.12f),
            new(x + half * .55f, -height * .55f), new(x + half * 1.3f, .4f)]);
        brush.Shape(heap, Palette.Light(color, .3f), color, 0);
    }

    /// <summary>Rock that has been cut away in steps, with ladders from one to the next.</summary>
    private void Benches(Brush brush, ref Dice dice, int row, uint color)
    {
        const float Step = 1.1f;
        for (int i = -8; i <= 8; i++)
        {
            float x = i * Step + row % 2 * .5f, high = MathF.Max(.25f, (MathF.Abs(x) * .62f + .9f - row * .75f) + dice.Roll(-.12f, .12f));
            high = MathF.Round(high / .55f) * .55f;
            brush.Block(x - Step / 2 - .02f, -high, Step + .04f, high + .2f, .08f, Palette.Light(color, .2f), Palette.Dark(color, .15f));
            brush.Block(x - Step / 2 - .05f, -high - .04f, Step + .1f, .16f, .06f, Palette.Light(color, .5f));
            if (dice.OneIn(3) && high > 1)
                for (int rung = 0; rung < high / .22f; rung++)
                {
                    brush.Block(x - .17f, -high + rung * .22f, .34f, .06f, .02f, Palette.Light(Beam, .2f));
                    foreach (int side in Sides) brush.Block(x + side * .17f - .03f, -high - .2f + rung * .22f, .06f, .24f, 0, Beam);
                }
            else if (dice.OneIn(2))
            {
                brush.Glow(x, -high * .6f, .5f, Ore, .7f);
                for (int k = 0; k < 3; k++)
                    brush.Disc(x + dice.Roll(-.3f, .3f), -high * dice.Roll(.35f, .75f), dice.Roll(.05f, .1f), Palette.Mix(Ore, Mood.Accent, .4f));
            }
        }
    }

    /// <summary>Pigeonholes up to the ceiling, one for everybody who has ever owned a purse.</summary>
    private void PaintFiles(Brush brush, ref Dice dice)
    {
        uint wood = Palette.Dark(Beam, .35f);
        brush.Block(-8, -5.4f, 16, 5.6f, 0, Palette.Dark(wood, .3f), wood);
        for (int row = 0; row < 6; row++)
            for (int i = -7; i <= 7; i++)
            {
                float x = i * .84f, y = -.9f * row - .1f;
                brush.Block(x - .37f, y - .78f, .74f, .76f, .05f, Palette.Dark(wood, .6f));
                int rolls = dice.Below(4);
                for (int k = 0; k < rolls; k++)
                {
                    brush.Disc(x - .2f + k * .2f, y - .16f - k % 2 * .17f, .115f, Palette.Mix(Palette.Parch, wood, .25f));
                    brush.Disc(x - .2f + k * .2f, y - .16f - k % 2 * .17f, .045f, Palette.Dark(wood, .2f));
                }

                brush.Block(x - .4f, y - .04f, .8f, .08f, 0, Palette.Light(wood, .25f));
            }
    }

    /// <summary>Sleepers and two rails along a line.</summary>
    private void Track(Brush brush, params ReadOnlySpan<SKPoint> through)
    {
        const float Gauge = .62f;
        Span<Vector4> places = stackalloc Vector4[through.Length];
        float length = 0;
        for (int i = 0; i < places.Length; i++)
        {
            places[i] = new(through[i].X, through[i].Y, 0, 0);
            if (i > 0) length += SKPoint.Distance(through[i - 1], through[i]);
        }

        int steps = (int)(length / .78f);
        uint wood = Palette.Mix(Beam, Mood.Floor, .35f);
        SKPoint[] left = new SKPoint[steps + 1], right = new SKPoint[steps + 1];
        for (int i = 0; i <= steps; i++)
        {
            float u = i / (float)steps;
            Vector4 at = Curves.Through(places, u);
            Vector4 slope = Curves.Through(places, MathF.Min(1, u + .01f)) - Curves.Through(places, MathF.Max(0, u - .01f));
            Vector2 aside = Vector2.Normalize(new(-slope.Y, slope.X));
            (left[i], right[i]) = (new(at.X + aside.X * Gauge, at.Y + aside.Y * Gauge), new(at.X - aside.X * Gauge, at.Y - aside.Y * Gauge));
            using Brush.Scope scope = brush.At(at.X, at.Y, 1, MathF.Atan2(aside.Y, aside.X) * 180 / MathF.PI);
            brush.Block(-1, -.12f, 2, .34f, .08f, Palette.Dark(Mood.Floor, .45f), .6f);
            brush.Block(-1, -.17f, 2, .3f, .08f, Palette.Light(wood, .2f), wood);
        }

        foreach (SKPoint[] line in (SKPoint[][])[left, right])
        {
            using SKPath rail = Soft(false, line);
            using (brush.At(.03f, .09f)) brush.Trace(rail, Palette.Dark(Mood.Floor, .6f), .15f, .7f);
            brush.Trace(rail, 0x9C98BC, .14f);
            brush.Trace(rail, 0xE8E4F4, .05f);
        }
    }

    private void PaintTurntable(Brush brush)
    {
        const float X = 0, Y = -6.8f, Radius = 2.35f;
        uint wood = Palette.Mix(Palette.Maple, Mood.Floor, .12f);
        brush.Disc(X + .04f, Y + .16f, Radius + .28f, Palette.Dark(Mood.Floor, .5f), .7f);
        brush.Disc(X, Y, Radius + .25f, 0xB4A8CC);
        brush.Disc(X, Y, Radius + .08f, Palette.Dark(Mood.Floor, .5f));
        using SKPath disc = Shapes.Around(40, i => Shapes.At(X, Y, Radius, i * MathF.Tau / 40));
        brush.Shape(disc, wood);
        using (brush.Inside(disc))
            for (int i = -5; i <= 5; i++)
            {
                brush.Block(i * .46f - .2f, Y - Radius, .41f, Radius * 2, .04f, Palette.Light(wood, .12f + (i & 1) * .12f), wood);
                brush.Block(i * .46f + .2f, Y - Radius, .05f, Radius * 2, 0, Palette.Dark(wood, .4f), .7f);
            }

        foreach (int side in Sides)
        {
            brush.Block(side * .62f - .08f, Y - Radius, .18f, Radius * 2, 0, 0x9C98BC);
            brush.Block(side * .62f - .03f, Y - Radius, .06f, Radius * 2, 0, 0xE8E4F4);
        }

        brush.Disc(X, Y, .3f, Palette.BrassDark);
        brush.Disc(X, Y - .03f, .24f, Palette.Brass);
    }

    /// <summary>Boards over the rock, a carpet for those who pay, and a line behind which they wait.</summary>
    private void PaintOffice(Brush brush, ref Dice dice)
    {
        uint wood = Palette.Mix(Beam, Mood.Floor, .4f), red = Palette.Mix(0xC94B63, Mood.Floor, .25f);
        for (int row = 0; row < 26; row++)
            for (float x = -4.6f + row % 3 * .7f; x < 4.2f; x += 2.1f)
            {
                float y = -15.7f + row * .86f;
                (float from, float end) = (MathF.Max(x, -4.5f + dice.Roll(-.3f, .3f)), MathF.Min(x + 2.06f, 4.5f + dice.Roll(-.3f, .3f)));
                uint board = Palette.Mix(wood, Palette.Light(wood, .3f), dice.Roll());
                brush.Block(from, y, end - from, .86f, .05f, Palette.Dark(wood, .5f));
                brush.Block(from, y, end - from, .79f, .05f, Palette.Light(board, .22f), board);
                foreach (float nail in (ReadOnlySpan<float>)[from + .12f, end - .14f]) brush.Disc(nail, y + .4f, .045f, Palette.Dark(wood, .5f));
            }

        brush.Block(-4.3f, -3.1f, 8.6f, .2f, .1f, Palette.Butter, .75f);
        brush.Block(-1.45f, -14, 2.95f, 23, .1f, Palette.Dark(wood, .5f), .5f);
        brush.Block(-1.45f, -14.1f, 2.9f, 23, .1f, Palette.Mix(Palette.Lamp, red, .3f));
        brush.Block(-1.25f, -14.1f, 2.5f, 23, 0, red, Palette.Light(red, .1f));
        for (int i = 0; i < 26; i++)
        {
            // receipts, in case anybody should ask
            using Brush.Scope scope = brush.At((3.1f + dice.Roll(0, 1.8f)) * (i % 2 * 2 - 1), -14.5f + i * .78f, 1, dice.Roll(-50, 50));
            brush.Block(-.2f, -.24f, .44f, .58f, .03f, Palette.Dark(wood, .5f), .6f);
            brush.Block(-.22f, -.28f, .44f, .56f, .03f, Palette.Paper);
            for (int line = 0; line < 3; line++) brush.Block(-.14f, -.18f + line * .13f, .28f - line * .06f, .04f, 0, Palette.Mauve);
        }
    }
}
