using System.Numerics;
using Quillmoor.Art.Interface;
using Quillmoor.Art.Rooms.Dungeons.Lairs;
using SkiaSharp;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>
/// The last meadow, with the inn's light far behind it; a goblins' camp among birches; the roots of the oldest tree; and the stage of
/// a goblin whose audience has grown in a field.
/// </summary>
internal partial class Woods(Variant variant, Mood? own = null) : Theme(variant, Moods, own)
{
    private const uint Bark = 0xA8705C, Birch = 0xE8DCE0, Pumpkins = 0xF5882E;

    private static readonly Mood[] Moods =
    [
        new(0x86BC60, 0x4F9A68, 0x6088A8, 0xFFD8A0, 0x8CD060, (0xF8B890, 0x5A54A0)),
        new(0x62A488, 0x3E8484, 0x6470B0, 0xC8E0FF, 0x5FC0A0, (0x7C90D0, 0x282B62)),
        new(0xC0A860, 0xC07848, 0x8470A0, 0xFFD0A0, 0xF0A040, (0xFFD090, 0xA05C9C)),
        new(0x74AC60, 0x5C5C98, 0x4878A4, 0xFFC880, 0xFF9A4A, (0xC070A0, 0x282452)),
    ];

    public override string Weather => "Fireflies";

    private uint Trunks => Variant == Variant.Pools ? Birch : Bark;

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        (uint low, uint high) = Mood.Sky!.Value;
        uint dark = Palette.Dark(Mood.Wall, .5f);
        brush.Block(-8, -10, 16, 4, 0, high);
        brush.Block(-8, -6, 16, 6, 0, high, low);
        brush.Glow(Variant == Variant.Road ? -1.2f : 1, -2.6f, 5, Palette.Butter, .75f);
        if (Variant == Variant.Road) PaintMoor(brush, ref dice);
        if (Variant == Variant.Lair) brush.Disc(0, -3.4f, 1.9f, 0xFFF1C4);
        for (int row = 0; row < 3; row++)
        {
            uint color = Palette.Mix(Palette.Dark(Mood.Wall, .3f), low, .62f - row * .24f);
            float step = Variant == Variant.Gate ? 1.5f : 1.05f;
            for (float x = -8; x < 8; x += step * dice.Roll(.7f, 1.2f))
            {
                if (Variant is Variant.Road or Variant.Lair && MathF.Abs(x) < 4.4f - row * .5f) continue;
                PaintTrunk(brush, ref dice, x, .16f + row * .09f + (Variant == Variant.Gate ? .14f : 0), color, row);
            }

            for (float x = -8; x < 8.5f; x += .8f)
            {
                float size = dice.Roll(.5f, .9f), open = Variant is Variant.Road or Variant.Lair ? MathF.Max(0, 1 - x * x / 14) : 0;
                using SKPath bush = Lump(ref dice, x, .25f, size, size * (1 - open * .6f), .16f, 8);
                brush.Shape(bush, Palette.Mix(color, Mood.Accent, .28f), color, 0);
            }
        }

        for (int row = 0; row < 2; row++)
            for (float x = -8; x < 8.5f; x += .9f)
            {
                float arch = 1.5f - x * x * .05f, size = dice.Roll(.8f, 1.2f);
                using SKPath leaves = Lump(ref dice, x, -6.6f - arch + row * -.9f, size, size * .8f, .16f, 9);
                brush.Shape(leaves, Palette.Dark(dark, .2f), Palette.Mix(dark, Mood.Accent, .22f), 0);
            }

        brush.Block(-8, -10, 16, 1.6f, 0, Palette.Dark(dark, .2f));
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint grass = Mood.Floor, deep = Palette.Dark(Mood.Wall, .3f);
        brush.Earth(ref dice, Palette.Mix(grass, Mood.Wall, .25f), grass, Palette.Light(grass, .45f), deep);
        switch (Variant)
        {
            case Variant.Road: PaintPath(brush, ref dice); break;
            case Variant.Pools: PaintCamp(brush, ref dice); break;
            case Variant.Gate: PaintRoots(brush, ref dice); break;
            default: PaintLair(brush, ref dice); break;
        }

        for (int i = 0; i < 190; i++)
        {
            float y = -15.6f + i * .115f, aside = dice.Roll(0, 1), x = (3.1f + aside * 3.4f - y * .05f) * (i % 2 * 2 - 1);
            brush.Blades(ref dice, x, y, dice.Roll(.35f, .7f), Palette.Mix(Palette.Mix(grass, Mood.Accent, .5f), Mood.Wall, aside * .6f), 4);
            if (i % 7 == 0 && Variant != Variant.Gate) Flower(brush, ref dice, x * .93f, y);
        }

        for (int i = 0; i < (Variant == Variant.Gate ? 110 : 26); i++) Leaf(brush, ref dice, dice.Roll(-5, 5), dice.Roll(-15, 5));
        brush.Glow(0, -9, 5.4f, Mood.Light, .3f);
        brush.Veil(-8, -16, 16, 1, deep, .6f, 0);
    }

    /// <summary>A hollow trunk.</summary>
    public override void Gate(RoomKit room, int number)
    {
        bool isOldest = HasGreatGate;
        float size = isOldest ? 1.35f : 1 + number * .08f;
        using Scope scope = room.At(0, 0, 0, 0, size);
        uint bark = Trunks, moss = Mood.Accent;
        room.Turned(V(0, 0, -.75f), [new(1.26f, 0), new(1.16f, .5f), new(1.1f, 1.8f), new(1.2f, 3.2f), new(1.5f, 4.4f)], bark, 12,
            Palette.Light(bark, .2f));
        foreach (int i in (ReadOnlySpan<int>)[0, 1, 3, 4])
        {
            (float sin, float cos) = MathF.SinCos((i - 2) * .72f);
            room.Bent(bark, Palette.Dark(bark, .2f), new(sin * 1.1f, .75f, cos * 1.1f - .75f, .3f), new(sin * 1.75f, .2f, cos * 1.6f - .7f, .24f),
                new(sin * 2.5f, .02f, cos * 2.1f - .6f, .1f));
        }

        using (room.Shining())
        {
            room.Doorway(V(0, 0, .52f), 1.62f, 2.75f, 0x4A2E4A, 0x1E1230);
            if (Variant == Variant.Pools)
                foreach (int side in Sides)
                    for (int i = 0; i < 5; i++) room.Plate(V(side * (1.02f - i % 2 * .08f), .7f + i * .52f, .05f), .3f, .08f, Palette.Plum);
        }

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

    public override void Dress(RoomKit room)
    {
        TallPiece(room, 1.05f);
        if (HasGreatGate)
            foreach (int side in Sides)
            {
                // old roots that one could walk under
                room.Bent(Bark, Palette.Light(Bark, .2f), new(side * 1.6f, 2.6f, Stage.Far, .5f), new(side * 3, 3.3f, Stage.Far + .8f, .42f),
                    new(side * 4.3f, 2, Stage.Far + 1.6f, .36f), new(side * 4.7f, -.2f, Stage.Far + 2, .34f));
                room.Bent(Bark, Palette.Light(Bark, .2f), new(side * 1.8f, 1.2f, Stage.Far + .4f, .4f), new(side * 2.7f, 1.4f, Stage.Far + 1.4f, .3f),
                    new(side * 3.3f, -.1f, Stage.Far + 2.3f, .22f));
                using (room.Alive(V(side * 3.1f, 3.2f, Stage.Far + 1), Movement.Sway(7, 3, side * .2f)))
                    room.HungLantern(V(side * 3.1f, 2.3f, Stage.Far + 1), 3.2f, side < 0 ? Palette.Lamp : 0xB8F08A);
                room.Fill(side * 3.1f, 2, Stage.Far + 2.2f, Palette.Lamp, .8f, 1.1f);
                if (side > 0) room.Owl(V(3.6f, 3.15f, Stage.Far + 1.3f));
            }

        Wings(room);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        if ((place + (side > 0 ? 1 : 0)) % 2 == 0) OldTree(room, side, place);
        else Thicket(room, side, place);
    }

    public override void Landmark(RoomKit room)
    {
        room.Turned([new(1.35f, 0), new(.95f, .45f), new(.8f, 2), new(1.05f, 3.6f)], Bark, 10, Palette.Light(Bark, .15f));
        using (room.Airy())
            for (int i = 0; i < 7; i++)
            {
                Vector3 at = i < 4 ? V((i - 1.5f) * .95f, 4, .2f * (i % 3)) : V((i - 5) * .95f, 4.9f + (i == 5 ? .3f : 0), 0);
                room.Ball(at, new Vector3(.95f), Palette.Dark(Mood.Wall, .1f), 9, 6, top: Mood.Accent);
            }

        foreach (int side in Sides) room.Hoop(V(side * .33f, 2.25f, .87f), .2f, .08f, Palette.Ink, 5, .55f, .95f);
        room.Ball(V(0, 1.8f, .85f), V(.18f, .24f, .2f), Palette.Light(Bark, .2f), 7, 5);
        using (room.Shining())
        using (room.Alive(V(0, 1.15f, .98f), Movement.Pulse(.25f, 3))) room.Oval(V(0, 1.15f, .98f), .42f, .46f, Palette.Ink, 10);
        room.Effect("Dream", -.9f, 2.2f, 1.4f, 1.6f);
        room.HungLantern(V(1.5f, 2.55f, .7f), 3.5f);
        room.Fill(.8f, 3.4f, 2.4f, Palette.Lamp, 1, 1.4f);
    }

    public override void Curio(RoomKit room)
    {
        room.Turned(V(0, 0, -.1f), [new(1.75f, 0), new(1.25f, 1.1f)], 0xC8584A, 8, Palette.Coral);
        room.Turned(V(0, 1.1f, -.1f), [new(1.25f, 0), new(.6f, 1.15f), new(.1f, 2.1f)], Palette.Sand, 8, Palette.Paper);
        using (room.Shining(.9f))
        {
            using (room.At(V(0, 0, 1.7f), V(-.42f, 0, 0))) room.Peak(default, 1.2f, 2.1f, 0xFFA850, Palette.Ink);
            for (int i = -1; i <= 1; i++) room.Stroke(V(-i * .08f, 3, -.1f), i * .5f, .8f - i * i * .3f, .09f, Palette.Oak);
            using (room.Alive(V(0, 3.6f, 0), Movement.Sway(9, 6)))
            using (room.Tilted(V(0, 3.5f, 0), -MathF.PI / 2)) room.Peak(default, .34f, .7f, Palette.Leaf);
        }

        room.Fire(V(1.45f, 0, 1.4f), 1);
        room.Fill(1, 3, 2.6f, 0xFFA050, 1.3f, 1.3f);
    }

    /// <summary>Boss Grabnose sings here: forty verses, under his own hat.</summary>
    public override void Lair(RoomKit room)
    {
        const uint Curtain = 0xC23E5A;
        room.Box(V(0, .4f, .3f), V(4.5f, .8f, 1.7f), Palette.Oak, .06f, Palette.Sand);
        foreach (int side in Sides)
        {
            room.Rod(V(side * 2.1f, .8f, -.3f), V(side * 2.1f, 2.75f, -.3f), .13f, .11f, Palette.Maple, 7);
            room.Turned(V(side * 1.35f, .8f, .5f), [new(.42f, 0), new(.46f, .25f), new(.42f, .55f), new(0, .56f)], Palette.Coral, 14, Palette.Paper);
            room.Candle(V(side * .75f, .8f, 1), .25f);
            room.Candle(V(side * 2, .8f, 1), .25f);
        }

        using (room.Shining())
        {
            room.Plate(V(0, 1.75f, -.55f), 4.2f, 2.1f, 0x4A2A5A, 0x7A4A8A);
            for (int i = 0; i < 9; i++) room.Star(V(ByTurns(i) * .36f, 1.2f + i * 5 % 4 * .32f, -.54f), .12f, Palette.Butter);
            for (int i = 0; i < 9; i++) room.Peak(V((i - 4) * .5f, .72f, 1.17f), .5f, -.42f, i % 2 == 0 ? Palette.Lamp : Curtain);
            foreach (int side in Sides)
                for (int fold = 0; fold < 4; fold++)
                    room.Ribbon(V(side * (.5f + fold * .42f), 2.6f, -.3f + fold * .01f), u => new(side * (1.25f - fold * .3f) * u * u, -1.8f * u), 6,
                        .48f,
                        fold % 2 == 0 ? Curtain : Palette.Coral, .3f, 0x8A3050);
            for (int i = 0; i < 9; i++) room.Oval(V((i - 4) * .5f, 2.5f, -.2f), .62f, .62f, i % 2 == 0 ? Curtain : Palette.Coral, 10, Palette.Lamp);
            room.Plate(V(0, 2.76f, -.17f), 4.7f, .2f, Palette.Brass, Palette.Lamp);
        }

        using (room.Alive(V(0, 3.8f, -.1f), Movement.Sway(2.5f, 5))) HatAndNose.Hang(room, V(0, 3.1f, -.1f));
        room.Fill(0, 2.6f, 2, 0xFFB060, 1, 1.3f);
    }

    public override void Clump(RoomKit room)
    {
        if (Variant == Variant.Lair) Pumpkin(room, default, .9f);
        else if (room.Chance.OneIn(2)) room.Toadstool(default, .8f, Palette.Coral, .1f);
        else room.Ball(V(0, .25f, 0), V(.6f, .5f, .5f), Mood.Wall, 8, 5, top: Mood.Accent);
        room.Tuft(V(.5f, 0, .45f), .5f, Mood.Accent);
    }

    /// <summary>So tall that its crown is out of the picture.</summary>
    private void OldTree(RoomKit room, int side, int place)
    {
        uint bark = Trunks;
        float thick = Variant == Variant.Pools ? .4f : .62f, lean = room.Chance.Roll(0, .3f) * side;
        room.Bent(bark, Palette.Light(bark, .1f), new(side * .3f, -.1f, 0, thick * 1.3f), new(side * .3f, .9f, 0, thick),
            new(side * .4f + lean, 3.5f, 0, thick * .8f), new(side * .5f + lean * 2, 7.5f, -.2f, thick * .7f));
        for (int i = -1; i <= 1; i++)
            room.Bent(bark, Palette.Light(bark, .1f), new(side * .2f, .45f, i * .25f, thick * .55f),
                new(-side * (.45f - i * i * .1f), .1f, i * .6f, thick * .4f),
                new(-side * (.85f - i * i * .25f), -.05f, i * .95f, thick * .24f));
        if (Variant == Variant.Pools)
            using (room.Shining(.95f))
                for (int i = 0; i < 8; i++) room.Plate(V(side * .3f + (i % 2 - .5f) * .3f, .9f + i * .45f, thick * .97f), .3f, .08f, Palette.Plum);
        else room.Toadstool(V(-side * .3f, 1.1f, .3f), .45f, Palette.Coral, side * .5f);
        using LightScope airy = room.Airy();
        for (int i = 0; i < 3; i++)
            room.Ball(V(side * .3f + (i - 1) * .35f, .5f + i * .1f, thick + .1f), V(.26f, .16f, .12f), Mood.Wall, 6, 4, top: Mood.Accent);
    }

    protected virtual void Thicket(RoomKit room, int side, int place)
    {
        if (Variant == Variant.Lair)
        {
            uint thorn = Palette.Mix(Bark, Mood.Wall, .45f);
            Pumpkin(room, V(0, 0, .5f), 2.1f);
            for (int i = 0; i < 3; i++)
                room.Bent(thorn, Palette.Light(thorn), new(side * (.6f + i * .3f), 0, -.4f, .22f),
                    new(side * (.2f + i * .3f), 1.9f + i * .5f, -.4f, .16f),
                    new(-side * (.5f - i * .2f), 2.5f + i * .6f, -.2f, .04f));
            return;
        }

        using LightScope airy = room.Airy();
        for (int i = 0; i < 9; i++)
        {
            (float aside, float up) = (i % 3 - 1, i / 3);
            room.Ball(V(side * (.35f + aside * .5f + up * .12f), .4f + up * .5f - aside * side * .06f, .65f - up * .42f),
                V(.5f, .44f, .44f) * room.Chance.Roll(.85f, 1.15f),
                Palette.Dark(Mood.Wall, .12f - up * .04f), 7, 5, top: Palette.Mix(Mood.Wall, Palette.Light(Mood.Accent, .1f), .65f + up * .15f));
        }

        if (place == 5 && Variant == Variant.Road) Signpost(room, side);
        using (room.At(-side * .45f, 0, 1.1f, 0, 1.2f)) Clump(room);
    }

    private static void Signpost(RoomKit room, int side)
    {
        room.Rod(V(-side * .4f, 0, .9f), V(-side * .4f, 1.9f, .9f), .09f, .08f, Palette.Oak, 6);
        using (room.Tilted(V(-side * .4f, 1.55f, 1.02f), side * .12f)) room.Box(default, V(1.1f, .4f, .1f), Palette.Maple, .05f, Palette.Sand);
    }

    /// <summary>Home, as far as one can see it.</summary>
    private static void PaintMoor(Brush brush, ref Dice dice)
    {
        for (int row = 0; row < 3; row++)
        {
            uint color = Palette.Mix(0x7A68A8, 0x5F9A70, row * .45f);
            using SKPath hill = Soft(true, [new(-9, 1), new(-8, -1.9f + row * .5f), new(-4, -2.2f + row * .62f - row % 2 * .3f),
                new(0, -1.5f + row * .4f),
                new(4, -2.3f + row * .6f + row % 2 * .3f), new(8, -1.8f + row * .5f), new(9, 1)]);
            brush.Shape(hill, Palette.Light(color, .3f), color, 0);
            if (row != 1) continue;
            brush.Block(-3, -2.5f, .7f, .8f, .05f, 0x5A4A78);
            using SKPath roof = Shapes.Of($"M-3.2 -2.4L-2.65 -3.1L-2.1 -2.4Z");
            brush.Shape(roof, 0x8A4A70);
            brush.Glow(-2.65f, -2.05f, .9f, Palette.Lamp, .9f);
            foreach (int side in Sides) brush.Block(-2.73f + side * .16f, -2.2f, .15f, .22f, .02f, Palette.Butter);
        }
    }

    private void PaintTrunk(Brush brush, ref Dice dice, float x, float half, uint color, int row)
    {
        float lean = dice.Roll(-.4f, .4f);
        uint bark = Variant == Variant.Pools ? Palette.Mix(color, Birch, .3f + row * .16f) : color;
        using SKPath trunk = Soft(true, [new(x - half * 2.2f, .3f), new(x - half, -1), new(x - half + lean * .5f, -4), new(x - half + lean, -8.5f),
            new(x + half + lean, -8.5f), new(x + half + lean * .5f, -4), new(x + half, -1), new(x + half * 2.2f, .3f)]);
        brush.Shape(trunk, Palette.Dark(bark, .25f), bark, 0);
        if (Variant == Variant.Pools)
            for (int i = 0; i < 9; i++) brush.Block(x - half * .8f + i % 3 * half * .4f, -.6f - i * .62f, half * .9f, .07f, .03f, Palette.Plum, .5f);
        else if (Variant == Variant.Gate && row == 1 && dice.OneIn(2))
            foreach (int side in Sides) brush.Disc(x + side * .13f, -1.6f - lean, .075f, Palette.Lamp);
    }

    /// <summary>Two ruts and a strip of grass; carts still come this far.</summary>
    private void PaintPath(Brush brush, ref Dice dice)
    {
        uint earth = 0xD0A878;
        static SKPoint At(float y, float aside) => new(MathF.Sin((y + 16) * .23f) * 1.2f + aside * (1 - y * .02f), y);
        SKPoint[] left = new SKPoint[13], right = new SKPoint[13];
        for (int i = 0; i < 13; i++) (left[i], right[12 - i]) = (At(-16.5f + i * 2.2f, -1.45f + dice.Roll(-.2f, .2f)),
            At(-16.5f + i * 2.2f, 1.45f + dice.Roll(-.2f, .2f)));
        using SKPath way = Soft(true, [.. left, .. right]);
        brush.Outline(way, Palette.Dark(Mood.Floor, .3f), .1f, .45f);
        brush.Shape(way, earth, .85f);
        using (brush.Inside(way))
        {
            brush.Mottle(ref dice, new(-3, -16, 3, 8), 22, 1.6f, Palette.Light(earth, .5f), Palette.Dark(earth), .3f);
            foreach (int side in Sides)
            {
                SKPoint[] rut = new SKPoint[13];
                for (int i = 0; i < 13; i++) rut[i] = At(-16.5f + i * 2.2f, side * .78f);
                using SKPath track = Soft(false, rut);
                brush.Trace(track, Palette.Dark(earth, .22f), .42f, .6f);
                brush.Trace(track, Palette.Light(earth, .4f), .1f, .35f);
            }
        }

        for (int i = 0; i < 30; i++)
        {
            float y = -15 + i * .72f;
            SKPoint at = At(y, dice.Roll(-.3f, .3f) + (i % 3 - 1) * 1.5f);
            if (i % 3 == 1) brush.Blades(ref dice, at.X, at.Y, dice.Roll(.25f, .45f), Mood.Floor, 4);
            else brush.Slab(ref dice, at.X, at.Y, dice.Roll(.1f, .24f), dice.Roll(.08f, .17f), Palette.Stone, 6);
        }
    }

    /// <summary>A brook with stepping stones, and the ground that goblins have trodden bare around their fire.</summary>
    private void PaintCamp(Brush brush, ref Dice dice)
    {
        uint earth = 0xA89888;
        using (SKPath bare = Lump(ref dice, .4f, -12.2f, 3.8f, 2.9f, .1f, 12))
        {
            brush.Outline(bare, Palette.Dark(Mood.Floor, .25f), .12f, .4f);
            brush.Shape(bare, Palette.Light(earth, .2f), earth, 0);
        }

        brush.Glow(1.5f, -13.6f, 3.4f, 0xFFA050, .6f);
        using SKPath brook = Soft(true, [new(-9, -8.2f), new(-5, -7.4f), new(-2, -5.2f), new(1, -4.6f), new(4, -2.9f), new(9, -2.6f), new(9, .4f),
            new(4, -.2f),
            new(1, -2), new(-2.2f, -2.7f), new(-5, -4.9f), new(-9, -5.6f)]);
        brush.Puddle(brook, Water, 0xD8F8FF, earth);
        using (brush.Inside(brook))
            for (int i = 0; i < 26; i++)
            {
                float x = dice.Roll(-6, 6), y = -4.4f + x * .42f + dice.Roll(-1.1f, 1.1f), half = dice.Roll(.25f, .7f);
                using SKPath wave = Soft(false, [new(x - half, y - half * .4f), new(x, y + .04f), new(x + half, y + half * .4f)]);
                brush.Trace(wave, Palette.White, .05f, .6f);
            }

        for (int i = 0; i < 4; i++) brush.Slab(ref dice, -.6f + i % 2 * .5f + i * .1f, -5.2f + i * 1.05f, .5f, .34f, Palette.Stone, 9);
        for (int i = 0; i < 30; i++)
        {
            float x = -6 + i * .42f, y = -4.2f + x * .42f + (i % 2 == 0 ? -1.75f : 1.55f) + dice.Roll(-.15f, .15f);
            if (MathF.Abs(x) > 1.4f) brush.Slab(ref dice, x, y, dice.Roll(.12f, .3f), dice.Roll(.1f, .2f),
                Palette.Mix(Palette.Stone, Mood.Floor, .3f), 7);
        }
    }

    private void PaintRoots(Brush brush, ref Dice dice)
    {
        uint root = Palette.Mix(Bark, Mood.Floor, .42f);
        for (int i = 0; i < 8; i++)
        {
            float way = (i - 3.5f) / 3.5f, bend = (i % 2 * 2 - 1) * .35f, far = MathF.Abs(way);
            SKPoint fork = new(way * 4.3f + bend, -10.8f + far);
            brush.Limb(root, .5f + far * .2f, new(way * 1.1f, -16.4f), new(way * 3 - bend * .5f, -13.4f), fork,
                new(way * 4.8f - bend, -9 + far * 2.5f),
                new(way * 5.4f + bend, -8 + far * dice.Roll(5, 10)));
            if (far > .5f) brush.Limb(root, .32f, fork, new(way * 3.7f - bend, -7.4f), new(way * 3.9f + bend, -5), new(way * 3.2f, -3.4f));
        }
    }

    /// <summary>Furrows in a ring, with the vines of the harvest in them.</summary>
    protected virtual void PaintLair(Brush brush, ref Dice dice)
    {
        uint earth = 0x9A7468;
        for (int ring = 3; ring >= 0; ring--)
        {
            float wide = 2.7f + ring * .75f, high = 3.4f + ring * .95f;
            using SKPath furrow = Lump(ref dice, 0, -7, wide, high, .03f, 20);
            brush.Outline(furrow, Palette.Dark(earth, .35f), .13f, .6f);
            brush.Shape(furrow, Palette.Light(earth, .2f), ring % 2 == 0 ? earth : Palette.Mix(earth, Mood.Floor, .45f), 0);
        }

        brush.Mottle(ref dice, new(-4, -12, 4, -2), 16, 1.8f, Palette.Light(earth, .5f), Palette.Dark(earth), .3f);
        for (int i = 0; i < 30; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 30);
            float x = cos * 4.2f, y = -7 + sin * 5.3f;
            (float turnSin, float turnCos) = MathF.SinCos((i + 1.2f) * MathF.Tau / 30);
            brush.Limb(0x4F8A50, .14f, new(x, y), new((x + turnCos * 4.2f) / 2 + cos * .2f, (y - 7 + turnSin * 5.3f) / 2),
                new(turnCos * 4.2f, -7 + turnSin * 5.3f));
            using SKPath leaf = Lump(ref dice, x * 1.04f, y, .34f, .27f, .3f, 7);
            brush.Outline(leaf, 0x2F5A48, .04f, .7f);
            brush.Shape(leaf, 0x8CD060, 0x4F9A58, 0);
            if (i % 3 != 0) continue;
            brush.Disc(x * .92f + .04f, y + .12f, .23f, Palette.Dark(earth, .6f), .6f);
            brush.Disc(x * .92f, y, .22f, Palette.Dark(Pumpkins, .25f));
            brush.Disc(x * .92f - .04f, y - .05f, .15f, Palette.Light(Pumpkins, .25f));
        }
    }

    private void Flower(Brush brush, ref Dice dice, float x, float y)
    {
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
        uint color = Palette.Mix(Mood.Accent, dice.OneIn(2) ? Palette.Coral : Palette.Honey, dice.Roll(0, .7f));
        using Brush.Scope scope = brush.At(x, y, dice.Roll(.12f, .2f), dice.Roll(0, 360));
        using SKPath leaf = Soft(true, [new(-1.3f, 0), new(-.3f, -.8f), new(1.2f, 0), new(-.3f, .8f)]);
        using (brush.At(.15f, .3f)) brush.Shape(leaf, Palette.Dark(Mood.Floor, .5f), .5f);
        brush.Shape(leaf, Palette.Light(color, .25f), color, 0);
    }

    private static void Pumpkin(RoomKit room, Vector3 foot, float scale)
    {
        using Scope scope = room.At(foot, default, scale);
        using LightScope light = room.Shining(.95f);
        room.Plate(V(0, .8f, 0), .12f, .24f, 0x4F9A58);
        foreach (int side in Sides) room.Blob(V(side * .2f, .37f, .02f), .6f, .72f, 0xE8702E, 15);
        room.Blob(V(0, .37f, .04f), .56f, .76f, Pumpkins, 15);
        using LightScope lit = room.Shining(2);
        foreach (int side in Sides) room.Peak(V(side * .18f, .4f, .06f), .18f, .18f, Palette.Butter);
        room.Hoop(V(0, .45f, .06f), .26f, .08f, Palette.Butter, 4, .6f, .9f);
    }
}
