using System.Numerics;
using Quillmoor.Art.Interface;
using SkiaSharp;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>
/// A beach through one day: bathing huts and a lighthouse in the morning; the ebb among rock arches; the deck of a wreck; and at midnight the crab
/// who owns all of it.
/// </summary>
internal class Coast(Variant variant, Mood? own = null) : Theme(variant, Moods, own)
{
    private const uint Foam = 0xF4FFFF, Timber = 0xC08A68;

    private static readonly Mood[] Moods =
    [
        new(0xF0CC90, 0xC09078, 0x8C88B4, 0xFFE8C0, Palette.Coral, (0xFFE8C0, 0x58A8E8)),
        new(0xE4A888, 0xB0747C, 0x8474A8, 0xFFC898, Palette.Teal, (0xFFB070, 0x8A5CA8)),
        new(0xC89070, 0x9C7088, 0x7C74B0, 0xFFD8C0, Palette.Rose, (0xF8B8C0, 0x6868C0)),
        new(0xA09CC4, 0x7C70A8, 0x6868B0, 0xC8D8FF, 0x6FE0D8, (0x6C84D0, 0x20245A)),
    ];

    public override string Weather => "Fireflies";

    public override uint Water => Variant switch { Variant.Road => 0x3FC0D0, Variant.Pools => 0x7888C8, Variant.Gate => 0x4FA0C8, _ => 0x3058A8 };

    /// <summary>What the sea has on it: the sun, its last light, or the moon.</summary>
    private uint Glitter => Variant == Variant.Lair ? 0xD8F0FF : Palette.Butter;

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        const float Horizon = -2.5f;
        (uint low, uint high) = Mood.Sky!.Value;
        brush.Block(-8, -10, 16, 5, 0, high);
        brush.Block(-8, -5.5f, 16, 3.1f, 0, high, low);
        float sun = Variant switch { Variant.Road => 2, Variant.Pools => -1.9f, _ => 0 };
        brush.Glow(sun, Horizon, 4.5f, Glitter, .7f);
        if (Variant == Variant.Lair) brush.Disc(0, Horizon - .3f, 2.3f, 0xFFF4D0);
        else brush.Disc(sun, Horizon - (Variant == Variant.Road ? .8f : .1f), .8f, 0xFFF4D0);
        uint cloud = Variant == Variant.Lair ? 0x8478C8 : Palette.Light(low, .5f);
        for (int i = 0; i < 7; i++) PaintCloud(brush, ref dice, -7 + i * 2.4f, Horizon - dice.Roll(.5f, 1.5f), dice.Roll(.3f, .5f), cloud);
        if (Variant != Variant.Lair)
            for (int i = 0; i < 4; i++) PaintSail(brush, -5.6f + i * 3.3f, Horizon + .06f, .5f + i % 2 * .3f, Palette.Mix(Palette.Paper, low, .25f));

        brush.Block(-8, Horizon, 16, 2.6f, 0, Palette.Dark(Water, .3f), Palette.Light(Water, .25f));
        for (int row = 0; row < 10; row++)
        {
            float y = Horizon + .08f + row * row * .026f + row * .02f;
            for (int i = 0; i < 3; i++)
            {
                float half = dice.Roll(.2f, .5f) * (.5f + row * .09f), x = sun + dice.Roll(-.5f, .5f) * (1 + row * .25f);
                brush.Block(x - half, y, half * 2, .05f + row * .006f, .03f, Glitter, .8f);
            }
        }

        for (int row = 0; row < 4; row++)
        {
            float y = Horizon + .45f + row * .55f;
            for (float x = -8 + row % 2 * .6f; x < 8; x += 1.2f + row * .15f)
            {
                float half = .3f + row * .1f;
                using SKPath crest = Soft(false, [new(x - half, y + .08f), new(x - half * .2f, y - .1f), new(x + half * .4f, y - .04f),
                    new(x + half, y + .1f)]);
                brush.Trace(crest, Foam, .05f + row * .015f, .65f);
            }
        }
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint sand = Mood.Floor;
        if (Variant == Variant.Gate)
        {
            PaintDeck(brush, ref dice);
            return;
        }

        brush.Earth(ref dice, Palette.Mix(sand, Mood.Wall, .2f), sand, Palette.Light(sand, .45f), Palette.Mix(sand, Mood.Wall, .6f), .3f);
        PaintTide(brush, ref dice);
        for (int i = 0; i < 70; i++)
        {
            float y = -10.5f + i * .25f, x = dice.Roll(Variant == Variant.Pools ? .2f : 2.4f, 5.4f) * (i % 2 * 2 - 1), half = dice.Roll(.4f, 1);
            using SKPath ripple = Soft(false, [new(x - half, y), new(x - half * .4f, y - .13f), new(x + half * .3f, y + .08f),
                new(x + half, y - .06f)]);
            using (brush.At(0, .07f)) brush.Trace(ripple, Palette.Light(sand, .5f), .07f, .5f);
            brush.Trace(ripple, Palette.Mix(sand, Mood.Wall, .7f), .06f, .55f);
        }

        if (Variant == Variant.Road) PaintSteps(brush);
        else if (Variant == Variant.Pools) PaintTidePools(brush, ref dice);
        else PaintSpiral(brush, ref dice);
        for (int i = 0; i < 34; i++)
        {
            float y = -12.5f + i * .55f, x = dice.Roll(3, 4.9f) * (i % 2 * 2 - 1) * (1 - y * .012f - .08f);
            Find(brush, ref dice, x, y, i);
        }

        brush.Glow(0, -9, 5, Mood.Light, .22f);
    }

    public override void Gate(RoomKit room, int number)
    {
        if (Variant == Variant.Road) Hut(room, number);
        else if (Variant == Variant.Pools) Arch(room);
        else if (Variant == Variant.Gate) CabinDoor(room);
        else ShellHouse(room, number);
    }

    public override void Dress(RoomKit room)
    {
        TallPiece(room);
        if (Variant == Variant.Gate) Cabin(room);
        Wings(room, (side, place) =>
        {
            bool isEven = (place + (side > 0 ? 1 : 0)) % 2 == 0;
            if (Variant == Variant.Gate) Frame(room, side, place);
            else if (Variant == Variant.Lair)
            {
                if (isEven) Oyster(room, side);
                else Reef(room, side);
            }
            else if (isEven) Groyne(room, side);
            else if (Variant == Variant.Pools) Stack(room, side);
            else if (place is 2 or 3 or 6) Palm(room, side);
            else if (place is 4 or 5) Boat(room, side, side < 0 ? Palette.Coral : Palette.Teal);
            else Dune(room, side);
        });
    }

    /// <summary>A lighthouse on its rock.</summary>
    public override void Landmark(RoomKit room)
    {
        const float Gallery = 2.25f;
        for (int i = -1; i <= 1; i++) room.Boulder(V(i * 1.05f, 0, .3f - i * i * .2f), V(1.6f, .9f, 1.4f), Mood.Wall);
        for (int i = 0; i < 4; i++)
            room.Turned(V(0, .3f + i * .5f, 0), [new(.95f - i * .09f, 0), new(.86f - i * .09f, .5f)], i % 2 == 0 ? Palette.Paper : Palette.Coral, 12);
        room.Turned(V(0, Gallery, 0), [new(.6f, 0), new(.95f, .12f), new(.95f, .25f), new(0, .25f)], Palette.Dusk, 12, Palette.Sky);
        room.Turned(V(0, Gallery + 1, 0), [new(.78f, 0), new(.25f, .4f), new(0, .6f)], 0xC94B63, 10, Palette.Coral);
        using (room.Shining(1.6f))
        {
            room.Turned(V(0, Gallery + .25f, 0), [new(.5f, 0), new(.5f, .75f)], Palette.Lamp, 8, Palette.Butter);
            room.Doorway(V(0, 1.2f, .86f), .34f, .55f, Palette.Lamp);
        }

        Vector3 buoy = V(1.75f, -.1f, .75f);
        using (room.Alive(buoy, Movement.Sway(9, 4)))
        {
            room.Ball(buoy + V(0, .2f, 0), V(.3f, .26f, .3f), Palette.Coral, 9, 6, top: Palette.Paper);
            room.Rod(buoy, buoy + V(0, .95f, 0), .05f, .05f, Palette.Sand, 5);
            using (room.Shining()) room.Peak(buoy + V(.2f, .68f, .02f), .4f, .26f, Palette.Lamp, lean: -.2f);
        }

        room.Effect("Glow", 0, Gallery + .65f, .9f, 2.4f);
        room.Fill(-.8f, 3.4f, 2.4f, Palette.Butter, .9f, 1.5f);
    }

    /// <summary>A ship that the ebb has left behind.</summary>
    public override void Curio(RoomKit room)
    {
        room.Fill(-.6f, 3, 2.4f, Palette.Butter, .9f, 1.5f);
        using Scope heel = room.Tilted(V(.1f, -.15f, 0), -.17f, .92f);
        room.Ball(V(0, 1.5f, 0), V(1.9f, 1.7f, .9f), Palette.Oak, 14, 6, 0, .5f, Palette.Maple);
        room.Ball(V(0, 1.5f, 0), V(1.95f, .14f, .95f), Palette.Teal, 14, 4, top: Palette.Sand);
        for (int i = -1; i <= 1; i++) room.Blob(V(i * .8f, 1, .9f - i * i * .05f), .32f, .32f, Palette.Lamp, 8);
        room.Rod(V(0, 1.5f, 0), V(0, 5.6f, 0), .11f, .07f, Palette.Oak, 6);
        using LightScope light = room.Shining(.95f);
        using (room.Alive(V(0, 4.8f, .2f), Movement.Sway(2.5f, 4)))
        {
            for (int i = -2; i <= 2; i++)
                room.Plate(V(i * .5f, 3.3f + i % 2 * .1f, .2f), .5f, 2.6f - i % 2 * .2f, i % 2 == 0 ? Palette.Paper : Palette.Coral);
            room.Plate(V(0, 4.62f, .22f), 2.9f, .12f, Palette.Oak);
        }
    }

    /// <summary>The crab who owns the beach, with his claws against the moon.</summary>
    public override void Lair(RoomKit room)
    {
        const uint Red = 0xE05A58;
        uint light = Palette.Light(Red, .3f);
        room.Ball(V(0, 1.05f, 0), V(1.5f, .8f, .95f), Palette.Dark(Red, .15f), 14, 8, top: light);
        foreach (int side in Sides)
        {
            for (int i = 0; i < 3; i++)
                room.Bent(Red, Palette.Dark(Red), new(side * 1.1f, .8f, .5f - i * .3f, .17f),
                    new(side * (1.75f - i * .05f), 1.05f, .7f - i * .35f, .14f),
                    new(side * (2.1f - i * .1f), 0, .95f - i * .45f, .07f));
            room.Bent(Red, light, new(side * 1.15f, 1.2f, .35f, .24f), new(side * 1.85f, 1.45f, .5f, .22f), new(side * 1.7f, 2.2f, .4f, .26f));
            using (room.Alive(V(side * 1.7f, 2.2f, .4f), Movement.Sway(7, 3, side * .25f)))
            {
                room.Ball(V(side * 1.7f, 2.5f, .4f), V(.55f, .5f, .36f), Red, 10, 6, top: light);
                room.Bent(Red, light, new(side * 2.02f, 2.6f, .4f, .28f), new(side * 2.2f, 3.2f, .4f, .24f), new(side * 1.72f, 3.72f, .4f, .05f));
                room.Bent(Red, light, new(side * 1.4f, 2.7f, .4f, .22f), new(side * 1.2f, 3.1f, .4f, .17f), new(side * 1.42f, 3.5f, .4f, .04f));
            }

            room.Rod(V(side * .42f, 1.6f, .3f), V(side * .5f, 2.25f, .4f), .1f, .1f, Red, 6, light);
            room.Ball(V(side * .5f, 2.4f, .4f), new Vector3(.3f), Palette.Paper, 10, 7, top: Palette.White);
            using (room.Shining()) room.Oval(V(side * .27f, 1.4f, .99f), .2f, .16f, light, 8);
        }

        using (room.Shining())
        {
            using (room.Alive(V(0, 2.42f, .72f), Movement.Blink)) room.Eyes(V(0, 2.42f, .72f), .94f, .32f);
            room.Hoop(V(0, 1.3f, 1.02f), .42f, .09f, Palette.Ink, 8, .58f, .92f);
        }

        using (room.At(0, 0, .35f)) Crown(room, .75f, 1.72f);
        room.Fill(0, 2.4f, 2.4f, Palette.Light(Mood.Light), 1, 1.3f);
    }

    public override void Clump(RoomKit room)
    {
        room.Boulder(default, V(.9f, .5f, .8f), Mood.Wall);
        room.Tuft(V(.45f, 0, .2f), .7f, 0x8CB870);
    }

    /// <summary>A bathing hut; the lodgers are no bathers.</summary>
    private static void Hut(RoomKit room, int number)
    {
        const float Half = 1.28f, Eaves = 2.35f, Front = .55f;
        uint paint = number == 0 ? Palette.Coral : Palette.Teal;
        float High(float x) => Eaves + (Half - MathF.Abs(x)) * .72f;
        for (int i = 0; i < 8; i++)
        {
            float left = -Half + i * Half / 4, right = left + Half / 4;
            room.Patch(V(0, 0, Front), [new(left, 0), new(right, 0), new(right, High(right)), new(left, High(left))],
                i % 2 == 0 ? paint : Palette.Paper);
        }

        foreach (int side in Sides)
        {
            using (room.Tilted(V(side * .74f, 2.85f, .2f), -side * .62f))
                room.Box(default, V(1.95f, .17f, 1.3f), Palette.Dark(paint, .3f), .05f, Palette.Light(paint, .15f));
            room.Box(V(side * .86f, 1.08f, Front + .08f), V(.17f, 2.16f, .16f), Palette.Sand, .04f, Palette.Paper);
            using (room.At(V(side * .95f, 1.02f, Front + .12f), V(0, side * 1.05f, 0)))
            using (room.At(side * .38f, 0, 0))
                room.Box(default, V(.76f, 1.95f, .09f), paint, .03f, Palette.Light(paint));
        }

        room.Box(V(0, 2.2f, Front + .08f), V(1.95f, .18f, .18f), Palette.Sand, .04f, Palette.Paper);
        room.Box(V(0, .07f, Front + .5f), V(2, .14f, .9f), Timber, .03f, Palette.Light(Timber));
        using (room.Shining())
        {
            room.Plate(V(0, 1.06f, Front + .03f), 1.6f, 2.12f, 0x4A2E5A, 0x241636);
            for (int i = 0; i < 8; i++)
                room.Hoop(V(0, 2.66f, Front + .1f), .25f, .17f, i % 2 == 0 ? Palette.Paper : 0xD84A4A, 2, i / 8f, (i + 1) / 8f);
        }

        Eyes(room, 1.25f, Front + .06f);
    }

    /// <summary>The sea has gnawed it, and runs out of it still.</summary>
    private void Arch(RoomKit room)
    {
        uint rock = Mood.Wall, bright = Palette.Light(rock, .3f);
        using (room.Shining()) room.Blot(V(0, 1.2f, .03f), 2.7f, 3.3f, 0x2A1A48, 12, 0x5A3A78);
        room.Bent(rock, bright, new(-1.75f, -.3f, .2f, .72f), new(-1.4f, 1, .15f, .5f), new(-1.1f, 2.2f, .1f, .56f), new(0, 2.95f, .1f, .52f),
            new(1.1f, 2.5f, .1f, .6f), new(1.45f, 1.2f, .15f, .46f), new(1.7f, -.3f, .2f, .8f));
        room.Bent(bright, bright, new(-1.2f, 2.75f, -.1f, .4f), new(.2f, 3.35f, -.1f, .46f), new(1.5f, 2.9f, -.1f, .3f));
        using LightScope light = room.Shining(.95f);
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++) room.Vine(V(side * (.95f - i * .22f), 2.35f + i * .12f, .68f), .9f - i * .2f, 0x3E9E8A);
        room.Star(V(-1.35f, 1.15f, .72f), .32f, Palette.Light(Palette.Coral), 5, .5f, Palette.Coral);
        room.Star(V(1.5f, .75f, .78f), .24f, Palette.Butter, 5, .5f, Palette.Honey);
        Eyes(room, 1.2f, .1f);
    }

    private static void CabinDoor(RoomKit room)
    {
        const float Front = .55f;
        using (room.Shining())
        {
            room.Doorway(V(0, 0, Front), 2, 2.75f, Palette.Brass, Palette.Lamp);
            room.Doorway(V(0, 0, Front + .02f), 1.66f, 2.56f, 0x4A2E5A, 0x241636);
        }

        foreach (int side in Sides)
            using (room.At(V(side * .95f, 0, Front + .1f), V(0, side * .95f, 0)))
            using (room.At(side * .42f, 1.05f, 0))
                room.Box(default, V(.84f, 2.1f, .1f), Palette.Oak, .04f, Palette.Maple);
        Eyes(room, 1.35f, Front + .06f);
    }

    private static void ShellHouse(RoomKit room, int number)
    {
        uint shell = number == 0 ? 0xE890B0u : 0xB498F0u;
        Scallop(room, shell, 7);
        using (room.Shining())
        {
            room.Doorway(V(0, 0, .53f), 1.9f, 2.25f, Palette.Paper, Palette.Light(shell, .5f));
            room.Doorway(V(0, 0, .55f), 1.55f, 2.02f, 0x4A2E6A, 0x1E1238);
        }

        foreach (int side in Sides) room.Ball(V(side * 1.1f, .2f, .6f), V(.4f, .34f, .4f), shell, 8, 5, top: Palette.Light(shell));
        Eyes(room, 1.15f, .6f);
    }

    /// <summary>The stern of the wreck, where a lamp still burns.</summary>
    private static void Cabin(RoomKit room)
    {
        const float Wall = Stage.Far + .35f, Front = Wall + .33f, Rail = 2.95f;
        for (int i = 0; i < 5; i++)
            room.Box(V(0, .3f + i * .58f, Wall), V(8.6f + i * .16f, .56f, .6f),
                i % 2 == 0 ? Palette.Oak : Palette.Mix(Palette.Oak, Palette.Maple, .4f), .04f);
        room.Box(V(0, Rail, Wall + .1f), V(9.8f, .22f, 1), Palette.Maple, .06f, Palette.Sand);
        room.Box(V(0, Rail + .8f, Wall + .2f), V(9.8f, .15f, .24f), Palette.Maple, .05f, Palette.Sand);
        for (int i = 0; i < 12; i++)
            if (i is not (5 or 6))
                room.Turned(V((i - 5.5f) * .86f, Rail + .1f, Wall + .2f), [new(.07f, 0), new(.13f, .25f), new(.06f, .65f)], Palette.Maple, 6);
        foreach (int side in Sides)
            for (int k = 0; k < 2; k++)
            {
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
            for (int i = 0; i < 4; i++)
                using (room.Tilted(hub, i * MathF.PI / 4)) room.Stroke(V(-.66f, 0, .01f), 1.32f, 0, .09f, Palette.Sand);
            room.Blob(hub + V(0, 0, .03f), .2f, .2f, Palette.Lamp, 8);
        }
    }

    /// <summary>A rib of the ship, with what is left between it and the next.</summary>
    private static void Frame(RoomKit room, int side, int place)
    {
        bool isBroken = (place + (side > 0 ? 1 : 0)) % 3 == 1;
        uint wood = Palette.Mix(Palette.Oak, Palette.Mauve, .25f), light = Palette.Light(wood, .25f);
        if (isBroken) room.Bent(wood, light, new(-side * .3f, -.2f, 0, .3f), new(side * .05f, .9f, 0, .27f), new(side * .12f, 1.7f, 0, .2f));
        else
            room.Bent(wood, light, new(-side * .35f, -.2f, 0, .32f), new(side * .1f, 1, 0, .28f), new(side * .1f, 2.1f, 0, .24f),
                new(-side * .1f, 3, 0, .18f), new(-side * .4f, 3.5f, 0, .07f));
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

    /// <summary>Old posts that go down to the water and hold the sand.</summary>
    private void Groyne(RoomKit room, int side)
    {
        uint wood = Palette.Mix(Palette.Oak, Mood.Wall, .35f);
        for (int i = 0; i < 4; i++)
        {
            float x = side * (1.2f - i * .5f), high = 1.9f - i * .38f + i % 2 * .15f;
            room.Rod(V(x, -.1f, i * .12f), V(x, high, i * .12f), .23f, .2f, wood, 7, Palette.Light(wood, .4f));
            room.Turned(V(x, 0, i * .12f), [new(.27f, 0), new(.25f, .4f - i * .05f)], 0x4F8A78, 7);
        }

        room.Bent(Palette.Sand, Palette.Parch, new(side * 1.2f, 1.5f, .25f, .07f), new(side * .95f, 1, .36f, .07f), new(side * .7f, 1.15f, .4f, .07f),
            new(side * .45f, .72f, .46f, .07f), new(side * .2f, .8f, .5f, .07f));
        if (room.Chance.OneIn(2)) room.Bird(V(side * .7f, 1.62f, .15f), Palette.White, 1.4f);
    }

    /// <summary>A stack of rock in bands, thinner where the tide reaches.</summary>
    private void Stack(RoomKit room, int side)
    {
        uint rock = Mood.Wall, pale = Palette.Light(rock, .35f);
        float high = room.Chance.Roll(.85f, 1.25f);
        using (room.At(V(side * .45f, 0, 0), V(0, room.Chance.Roll(0, 3), -side * .07f)))
        {
            room.Turned([new(.95f, 0), new(.62f, .55f * high), new(.7f, 1 * high)], Palette.Dark(rock, .15f), 8, rock);
            room.Turned(V(0, high, 0), [new(.84f, 0), new(.9f, .4f * high), new(.72f, .6f * high)], pale, 8, pale);
            room.Turned(V(0, 1.6f * high, 0), [new(.76f, 0), new(.82f, .5f * high), new(.5f, 1 * high), new(0, 1.1f * high)], rock, 8, pale);
        }

        room.Boulder(V(-side * .25f, 0, .7f), V(.8f, .5f, .7f), rock);
        using LightScope light = room.Shining(.95f);
        room.Star(V(side * .2f, .5f, .92f), .26f, Palette.Light(Palette.Coral), 5, .5f, Palette.Coral);
    }

    private static void Palm(RoomKit room, int side)
    {
        Vector3 crown = V(side * .5f, 2.5f, 0);
        room.Bent(Timber, Palette.Light(Timber, .25f), new(-side * .25f, -.1f, 0, .3f), new(-side * .1f, .8f, 0, .2f), new(side * .2f, 1.7f, 0, .17f),
            new(crown.X, crown.Y, 0, .15f));
        using LightScope light = room.Airy();
        using Scope scope = room.At(crown + V(0, .05f, .1f), V(-.6f, 0, 0));
        for (int i = 0; i < 7; i++) room.Leaf(V(0, 0, i * .012f), i * .9f + side, 1.3f, i % 2 == 0 ? Palette.Leaf : 0x3E9E6A, .2f);
        foreach (int nut in Sides) room.Ball(V(nut * .14f, -.12f, .12f), new Vector3(.17f), Palette.Leather, 7, 5, top: Palette.Oak);
    }

    private void Dune(RoomKit room, int side)
    {
        room.Ball(V(side * .5f, -.1f, 0), V(1.3f, .75f, 1.2f), Mood.Floor, 12, 6, top: Palette.Light(Mood.Floor));
        using LightScope light = room.Airy();
        for (int i = 0; i < 4; i++)
            room.Tuft(V(side * (.9f - i * .38f), .6f - i * i * .06f, .35f + i % 2 * .3f), .95f - i * .08f, i % 2 == 0 ? 0x8CB870u : 0x6FA070u);
    }

    private static void Boat(RoomKit room, int side, uint paint)
    {
        using Scope scope = room.At(V(side * .22f, .55f, 0), V(.12f, side * .3f, -side * .16f), .95f);
        room.Ball(default, V(.82f, .68f, 1.6f), paint, 12, 6, 0, .5f, Palette.Light(paint, .25f));
        room.Ball(default, V(.88f, .09f, 1.66f), Palette.Paper, 14, 4, top: Palette.White);
        room.Ball(V(0, .08f, 0), V(.7f, .06f, 1.45f), Palette.Walnut, 14, 4, top: Palette.Oak);
        for (int i = 0; i < 2; i++) room.Box(V(0, .14f, .55f - i * 1.05f), V(1.35f, .09f, .32f), Palette.Maple, .03f, Palette.Sand);
        using (room.At(V(-side * .1f, .22f, .1f), V(0, side * .3f, 0))) room.Rod(V(0, 0, 1.5f), V(0, .06f, -1.1f), .06f, .06f, Palette.Sand, 5);
    }

    /// <summary>It stands on its hinge, about 3.4 high.</summary>
    private static void Scallop(RoomKit room, uint shell, int ribs)
    {
        for (int i = 0; i < ribs; i++)
        {
            int turn = ByTurns(i);
            float shorter = Math.Abs(turn) * .11f;
            using (room.Tilted(V(0, .1f, .05f - i * .02f), -turn * .3f))
                room.Ball(V(0, 1.75f - shorter, 0), V(.58f, 1.65f - shorter, .42f), turn % 2 == 0 ? shell : Palette.Light(shell, .3f), 9, 7,
                    top: Palette.Light(shell, .65f));
        }
    }

    /// <summary>An oyster that has dozed off with its pearl in the open.</summary>
    private static void Oyster(RoomKit room, int side)
    {
        uint shell = room.Chance.OneIn(2) ? 0xF0A8A0u : 0xC8A0E8u;
        using (room.At(V(side * .3f, 0, 0), V(-.2f, -side * .4f, -side * .1f), .55f)) Scallop(room, shell, 5);
        room.Ball(V(side * .15f, .08f, .6f), V(.85f, .24f, .6f), shell, 12, 5, top: Palette.Light(shell, .6f));
        using LightScope light = room.Shining(1.15f);
        room.Ball(V(side * .1f, .52f, .62f), new Vector3(.27f), 0xC8D8F8, 10, 7, top: Palette.White);
    }

    /// <summary>Coral that shines at night.</summary>
    private void Reef(RoomKit room, int side)
    {
        uint coral = room.Chance.OneIn(2) ? Palette.Rose : Mood.Accent;
        room.Boulder(V(side * .1f, -.1f, 0), V(1.6f, .7f, 1.4f), Mood.Wall);
        using LightScope light = room.Shining(.95f);
        for (int i = -1; i <= 1; i++)
            room.Bent(Palette.Dark(coral, .25f), Palette.Light(coral), new(side * .1f, .2f, .2f, .2f),
                new(side * .1f + i * .5f, .95f, .2f + i * .1f, .16f),
                new(side * .1f + i * .55f, 1.9f - i * i * .35f, .2f, .13f));
        room.Bent(Palette.Dark(coral, .2f), Palette.Light(coral), new(side * .1f, 1, .25f, .12f), new(side * .42f, 1.4f, .3f, .1f),
            new(side * .4f, 1.8f, .3f, .09f));
        room.Fill(-side * .2f, 1, 1, coral, .35f, .7f);
    }

    private static void PaintCloud(Brush brush, ref Dice dice, float x, float y, float size, uint color)
    {
        for (int i = -2; i <= 2; i++) brush.Disc(x + i * size * .75f, y - (2 - Math.Abs(i)) * size * .22f, size * dice.Roll(.5f, .75f), color, .85f);
        brush.Block(x - size * 2, y, size * 4, size * .5f, size * .25f, color, .85f);
    }

    private static void PaintSail(Brush brush, float x, float foot, float size, uint color)
    {
        using Brush.Scope scope = brush.At(x, foot, size);
        using SKPath sail = Shapes.Of($"M0 -1.5Q.9 -.7 .75 -.2L0 -.2Z"), hull = Shapes.Of($"M-.5 -.15L.9 -.15L.6 0L-.25 0Z");
        brush.Shape(sail, color);
        brush.Shape(hull, Palette.Dark(color, .5f));
    }

    /// <summary>How far the water comes up the beach; more so at the sides.</summary>
    private static SKPath Reach(ref Dice dice, float y)
    {
        SKPoint[] edge = new SKPoint[17];
        for (int i = 0; i < 15; i++)
        {
            float x = -9.1f + i * 1.3f;
            edge[i] = new(x, y + x * x * .055f + (i % 2 == 0 ? .3f : -.3f) * dice.Roll(.5f, 1.2f));
        }

        (edge[15], edge[16]) = (new(14, -22), new(-14, -22));
        return Soft(true, edge);
    }

    /// <summary>Wet sand mirrors what stands behind it, and foam runs out over it.</summary>
    private void PaintTide(Brush brush, ref Dice dice)
    {
        uint sand = Mood.Floor;
        (uint low, uint high) = Mood.Sky!.Value;
        for (int i = 0; i < 2; i++)
        {
            using SKPath old = Reach(ref dice, -8.4f + i * 4.6f);
            brush.Trace(old, Palette.Mix(sand, Mood.Wall, .6f), .12f, .4f);
        }

        using SKPath wet = Reach(ref dice, -11.4f), sea = Reach(ref dice, -13.9f), last = Reach(ref dice, -12.7f);
        brush.Outline(wet, Palette.Light(sand, .4f), .1f, .6f);
        uint mirror = Variant == Variant.Road ? 0xF8D0B0 : Palette.Mix(high, low, .6f);
        brush.Shape(wet, mirror, Palette.Mix(Palette.Dark(sand, .12f), Mood.Wall, .3f), 0);
        using (brush.Inside(wet))
        {
            brush.Glow(0, -13.4f, 3.6f, Glitter, .7f);
            if (Variant == Variant.Road)
                for (int i = 0; i < 5; i++)
                    brush.Block(-.75f + i * .05f, -14 + i * .5f, 1.5f - i * .1f, .5f, .1f, i % 2 == 0 ? Palette.Coral : Palette.Paper,
                        .4f - i * .05f);
            for (int i = 0; i < 3; i++) brush.Trace(last, Foam, .32f - i * .1f, .3f + i * .15f);
        }

        brush.Outline(sea, Foam, .2f, .95f);
        brush.Shape(sea, Palette.Light(Water, .1f), Palette.Light(Water, .45f), 0);
        using Brush.Scope inside = brush.Inside(sea);
        for (int i = 0; i < 3; i++)
            using (brush.At(0, -.5f - i * .65f)) brush.Trace(sea, Foam, .14f - i * .03f, .7f - i * .15f);
    }

    /// <summary>Somebody has gone for a bath, barefoot, and has not come back yet.</summary>
    private void PaintSteps(Brush brush)
    {
        uint print = Palette.Mix(Mood.Floor, Mood.Wall, .75f);
        for (int i = 0; i < 26; i++)
        {
            float y = 5.5f - i * .72f, x = 1.1f * MathF.Sin(y * .33f) + (i % 2 * 2 - 1) * .2f;
            using Brush.Scope scope = brush.At(x, y, 1, 18 * MathF.Cos(y * .33f));
            using (brush.At(.02f, .05f)) Sole(Palette.Light(Mood.Floor, .6f));
            Sole(print);
        }

        void Sole(uint color)
        {
            using SKPath sole = Soft(true, [new(-.1f, -.16f), new(.1f, -.18f), new(.1f, -.02f), new(.05f, .2f), new(-.06f, .2f), new(-.07f, 0)]);
            brush.Outline(sole, color, .03f);
            brush.Shape(sole, color);
            for (int toe = 0; toe < 4; toe++) brush.Disc(-.1f + toe * .065f, -.25f + toe * .012f, .04f - toe * .004f, color);
        }
    }

    /// <summary>What the ebb has forgotten: pools with the sky in them, and the streams that feed them.</summary>
    private void PaintTidePools(Brush brush, ref Dice dice)
    {
        uint bank = Palette.Mix(Mood.Floor, Mood.Wall, .7f), shine = 0xFFD0A0;
        ReadOnlySpan<(float X, float Y, float Wide, float High)> pools = [(-4.3f, -8.6f, 1.7f, 1.5f), (4.4f, -6.2f, 1.6f, 1.9f),
            (-4, -2.4f, 1.5f, 1.7f), (3.9f, .4f, 1.3f, 1.3f), (-3.4f, 3, 1.3f, 1)];
        foreach (int side in Sides)
        {
            using SKPath stream = Soft(false, [new(side * 3.7f, -16), new(side * 3.5f, -13.6f), new(side * 4.1f, -11.6f),
                new(side * 4.2f, side < 0 ? -9 : -6.4f)]);
            brush.Trace(stream, Palette.Light(Mood.Floor, .5f), 1.7f, .6f);
            brush.Trace(stream, Palette.Light(Water, .2f), 0x7FA8CC, 1.4f);
            using (brush.At(-.28f, 0)) brush.Trace(stream, Foam, .09f, .8f);
            using (brush.At(.34f, 0)) brush.Trace(stream, Foam, .06f, .7f);
        }

        foreach ((float x, float y, float wide, float high) in pools)
        {
            using SKPath pool = Lump(ref dice, x, y, wide, high, .2f, 10);
            brush.Outline(pool, Palette.Light(Mood.Floor, .35f), .22f, .6f);
            brush.Puddle(pool, 0x6FA8C8, shine, bank);
            using (brush.Inside(pool))
            {
                brush.Glow(x, y - high * .4f, wide, shine, .7f);
                for (int i = 0; i < 5; i++)
                {
                    float at = x + dice.Roll(-.7f, .7f) * wide, up = y + dice.Roll(-.5f, .8f) * high;
                    brush.Block(at - .25f, up, .5f, .05f, .02f, Foam, .7f);
                }
            }

            for (int i = 0; i < 9; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * .7f + x);
                brush.Slab(ref dice, x + cos * wide * 1.05f, y + sin * high * 1.08f, dice.Roll(.14f, .34f), dice.Roll(.12f, .24f), Mood.Wall, 7);
            }
        }
    }

    /// <summary>He has drawn it with his feet, walking sideways all night.</summary>
    private void PaintSpiral(Brush brush, ref Dice dice)
    {
        uint groove = Palette.Mix(Mood.Floor, Palette.Dusk, .55f);
        SKPoint[] line = new SKPoint[64];
        for (int i = 0; i < line.Length; i++)
        {
            float turn = i * .29f, far = .3f + i * .058f;
            line[i] = Shapes.At(0, -7, far, turn);
            line[i].Y = -7 + (line[i].Y + 7) * 1.2f;
        }

        using SKPath spiral = Soft(false, line);
        using (brush.At(0, .13f)) brush.Trace(spiral, Palette.Light(Mood.Floor, .5f), .3f, .6f);
        brush.Trace(spiral, groove, .26f, .8f);
        for (int i = 42; i < line.Length; i += 2)
            Shell(brush, line[i].X * 1.12f, -7 + (line[i].Y + 7) * 1.12f, .2f, i % 4 == 0 ? Palette.Rose : Palette.Paper);
    }

    /// <summary>Planks with the sea below them.</summary>
    private void PaintDeck(Brush brush, ref Dice dice)
    {
        const float Plank = .78f;
        brush.Earth(ref dice, Palette.Light(Water, .15f), Water, Palette.Light(Water, .5f), Palette.Dark(Water), .5f);
        for (int i = 0; i < 50; i++)
        {
            float x = dice.Roll(3.2f, 6.6f) * (i % 2 * 2 - 1), y = -15.5f + i * .46f;
            using SKPath wave = Soft(false, [new(x - .6f, y), new(x - .1f, y - .14f), new(x + .3f, y + .04f), new(x + .7f, y - .08f)]);
            brush.Trace(wave, Foam, .09f, .7f);
        }

        SKPoint[] rim = new SKPoint[26];
        for (int i = 0; i < 13; i++)
        {
            float y = -17 + i * 2.1f, aside = Stage.WingAt(y) + dice.Roll(-.25f, .1f);
            (rim[i], rim[25 - i]) = (new(-aside, y), new(aside + dice.Roll(-.2f, .1f), y));
        }

        using SKPath deck = Soft(true, rim);
        brush.Outline(deck, Foam, .18f, .8f);
        brush.Shape(deck, Palette.Dark(Timber, .55f));
        using Brush.Scope inside = brush.Inside(deck);
        for (int i = -8; i <= 8; i++)
            for (float y = -17 - dice.Roll(0, 3); y < 8;)
            {
                float length = dice.Roll(3.5f, 6), x = i * Plank;
                uint wood = Palette.Mix(Timber, dice.OneIn(2) ? Palette.Sand : Mood.Wall, dice.Roll(0, .35f));
                brush.Block(x - .36f, y, .72f, length - .07f, .05f, Palette.Light(wood, .3f));
                brush.Block(x - .32f, y + .05f, .68f, length - .14f, .04f, wood);
                using (SKPath grain = Soft(false, [new(x - .1f, y + .4f), new(x + .1f, y + length * .4f), new(x - .04f, y + length - .4f)]))
                    brush.Trace(grain, Palette.Dark(wood, .2f), .05f, .5f);
                for (int nail = 0; nail < 4; nail++)
                    brush.Disc(x + (nail % 2 - .5f) * .42f, nail < 2 ? y + .2f : y + length - .27f, .045f, Palette.Dark(wood, .6f), .8f);
                y += length;
            }

        for (int i = 0; i < 7; i++)
        {
            // planks that the sea has taken
            float y = -13 + i * 2.7f;
            int first = (int)((Stage.WingAt(y) - .2f) / Plank), side = i % 2 * 2 - 1;
            for (int k = 0; k < 2; k++)
            {
                float x = (first - k) * side * Plank, top = y + dice.Roll(-.4f, .4f), length = dice.Roll(1.6f, 2.3f) - k * .7f;
                using SKPath gap = Shapes.Around(10, at => new(x + (at < 5 ? at - 2 : 7 - at) * Plank / 4.4f,
                    top + (at < 5 ? 0 : length) + at % 2 * .16f));
                brush.Outline(gap, Palette.Dark(Timber, .65f), .07f);
                brush.Shape(gap, Palette.Dark(Water, .4f), Palette.Light(Water, .2f), 0);
                brush.Block(x - .25f, top + length * .6f, .45f, .07f, .03f, Foam, .8f);
            }
        }

        brush.Mottle(ref dice, new(-5, -16, 5, 8), 26, 2.2f, Palette.Butter, Mood.Wall, .25f);
        using SKPath rose = Shapes.Star(0, -7, 2.1f, .3f, 8);
        brush.Shape(rose, Palette.Parch, .3f);
        using SKPath ring = Shapes.Disc(0, -7, 2.5f, 2.3f);
        brush.Shape(ring, Palette.Parch, .3f);
        for (int i = 0; i < 16; i++)
        {
            float y = -13 + i * 1.2f;
            Find(brush, ref dice, dice.Roll(2.9f, 3.7f) * (i % 2 * 2 - 1), y, i * 2);
        }

        foreach (int side in Sides) brush.Glow(side * 2.9f, -14.6f, 1.9f, Palette.Lamp, .5f);
    }

    /// <summary>What the tide has brought.</summary>
    private void Find(Brush brush, ref Dice dice, float x, float y, int number)
    {
        uint color = number % 4 == 0 ? Palette.Coral : number % 4 == 1 ? Palette.Paper : Palette.Rose;
        if (number % 3 == 0)
        {
            using SKPath star = Shapes.Star(x, y, dice.Roll(.2f, .3f), .5f);
            using (brush.At(.03f, .08f)) brush.Outline(star, Palette.Dark(Mood.Floor, .5f), .06f, .5f);
            brush.Outline(star, Palette.Dark(color, .15f), .06f);
            brush.Shape(star, Palette.Light(color, .3f), color, 0);
        }
        else if (number % 3 == 1) Shell(brush, x, y, dice.Roll(.16f, .26f), color);
        else
            for (int i = 0; i < 3; i++)
            {
                float half = dice.Roll(.2f, .45f), up = y + i * .09f;
                using SKPath weed = Soft(false, [new(x - half, up), new(x - half * .3f, up - .13f), new(x + half * .3f, up + .1f),
                    new(x + half, up - .04f)]);
                brush.Trace(weed, i % 2 == 0 ? 0x3E8A70u : 0x62A878u, .1f, .9f);
            }
    }

    /// <summary>A scallop.</summary>
    private static void Shell(Brush brush, float x, float y, float size, uint color)
    {
        using Brush.Scope scope = brush.At(x, y, size, x * 57);
        using SKPath fan = Soft(true, [new(-.25f, .9f), new(-1.1f, -.1f), new(-.75f, -.9f), new(0, -1.2f), new(.75f, -.9f), new(1.1f, -.1f),
            new(.25f, .9f)]);
        using (brush.At(.1f, .3f)) brush.Shape(fan, Palette.Plum, .4f);
        brush.Shape(fan, Palette.Light(color, .5f), color, 0);
        for (int i = -1; i <= 1; i++) brush.Segment(0, .7f, i * .6f, -.75f, Palette.Dark(color, .25f), .1f, .8f);
    }
}
