using System.Numerics;
using Quillmoor.Art.Interface;
using SkiaSharp;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>
/// The mimics' cellar: chests piled up to the ceiling, some of which look back; a strong-room full of coins around an hourglass that never runs
/// out; an old door with an eye; and the throne of the depths, which is a wardrobe.
/// </summary>
internal sealed class Vault(Variant variant) : Theme(variant, Moods)
{
    private static readonly Mood[] Moods =
    [
        new(0xB890AC, 0x8C64A0, 0x7460A4, 0xFFD098, Palette.Lamp), new(0x5CB07C, 0x3C8884, 0x6068A4, 0xE8F0C0, 0x8CF08A),
        new(0x9C90C0, 0x6C68B0, 0x6864A8, 0xFFD8B0, 0x6FD8FF), new(0xA87090, 0x784080, 0x6C5098, 0xFFC098, 0xF2577B),
    ];

    private static readonly uint[] Lids = [0xC8743C, 0xB8505C, 0x3F8C94, 0x7C5CB0, 0xC8904A];

    public override string Weather => "Fireflies";

    /// <summary>Close enough to the middle that their doors have room to stand open.</summary>
    public override float[] Gates => Variant == Variant.Gate ? [0] : [-3.15f, 3.15f];

    private uint Metal => Palette.Mix(Mood.Wall, 0xC8C0E0, .55f);

    /// <summary>Two leaves that slide into the wall, and an eye for a keystone. The game finds the eye as the fourth model of the level.</summary>
    public static void Door(RoomKit room, Vector3 foot)
    {
        const float Half = 1.5f, Middle = 1.75f, High = Middle + Half;
        using Scope scope = room.At(foot + V(0, 0, .75f));
        using LightScope light = room.Shining(.9f);
        foreach (int side in Sides)
        {
            using PieceScope leaf = room.Part(side < 0 ? "Leaf_L" : "Leaf_R", V(side * Half, 0, 0));
            Clips(room, Movement.Still, Movement.Fold(true), Movement.Fold(false));
            room.Skyline(V(side * Half / 2, 0, 0), Half - .04f, 8,
                x => Middle + MathF.Sqrt(MathF.Max(0, Half * Half - MathF.Pow(x + side * Half / 2, 2))), Palette.Oak, Palette.Maple);
            for (int i = 0; i < 3; i++) room.Plate(V(side * Half / 2, .45f + i * .85f, .01f), Half - .04f, .24f, Palette.BrassDark, Palette.Lamp);
            for (int i = 0; i < 6; i++) room.Oval(V(side * (.35f + i % 2 * .8f), .45f + i / 2 * .85f, .02f), .13f, .13f, Palette.Butter, 6);
            room.Hoop(V(side * .42f, 1.72f, .03f), .26f, .1f, Palette.Butter, 12);
        }

        room.Blob(V(0, High + .2f, .3f), 1.7f, 1.05f, Palette.Paper, 16);
        using PieceScope eye = room.Part("HeadEye", V(0, High + .2f, .3f));
        Clips(room, Movement.Pulse(.15f, 8), Movement.Still, Movement.Still);
        room.Oval(V(0, High + .2f, .32f), .86f, .86f, Palette.White, 14, Palette.Sky);
        room.Oval(V(0, High + .2f, .33f), .32f, .58f, Palette.Ink, 10);
    }

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        uint dark = Palette.Dark(Mood.Wall, .65f);
        brush.Block(-8, -10, 16, 10, 0, Palette.Dark(Mood.Wall, .75f), Palette.Dark(Mood.Wall, .3f));
        brush.Glow(0, -2.4f, 5.5f, Mood.Light, .4f);
        if (Variant is Variant.Pools or Variant.Gate) PaintBoxes(brush, ref dice);
        else
            for (int row = 4; row >= 0; row--)
                for (int i = -6; i <= 6; i++)
                {
                    float x = (i + row % 2 * .5f) * 1.12f + dice.Roll(-.06f, .06f), y = row * -1.02f + .1f;
                    uint color = Palette.Mix(Palette.Mix(Lids[dice.Below(Lids.Length)], Mood.Wall, .38f), dark, row * .1f);
                    PaintChest(brush, x, y, dice.Roll(.98f, 1.08f), color, looks: dice.OneIn(5));
                }

        brush.Veil(-8, -10, 16, 5.6f, Palette.Dark(Mood.Wall, .8f), 1, .1f);
        brush.Veil(-8, -1.2f, 16, 1.2f, dark, 0, .5f);
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint floor = Mood.Floor, deep = Palette.Dark(floor, .45f);
        brush.Block(-8, Stage.Far, 16, 24, 0, Palette.Mix(floor, deep, .3f), Palette.Light(floor, .35f));
        PaintTiles(brush, ref dice);
        if (Variant == Variant.Gate) PaintDial(brush, 3.3f, 12);
        else if (Variant == Variant.Lair) PaintCarpet(brush);
        else if (Variant == Variant.Road) PaintLedger(brush, ref dice);
        foreach (int side in Sides) Drift(brush, ref dice, side);
        for (int i = 0; i < 46; i++) Coin(brush, dice.Roll(-4.4f, 4.4f), -15 + i * .45f, dice.Roll(.09f, .14f));
        brush.Glow(0, -9, 5.4f, Mood.Light, .26f);
        brush.Veil(-8, -16, 16, 1.1f, deep, .7f, 0);
    }

    /// <summary>A round strong-room, its door thrown open.</summary>
    public override void Gate(RoomKit room, int number)
    {
        bool isOld = Variant == Variant.Gate;
        float middle = isOld ? 1.75f : 1.35f, radius = isOld ? 1.55f : 1.08f;
        using (room.Shining())
        {
            room.Oval(V(0, middle, .05f), radius * 2.1f, radius * 2.1f, 0x3A2452, 24, 0x24163E);
            room.Hoop(V(0, middle, .07f), radius * .8f, .1f, 0x5A4078, 24);
        }

        using (room.At(V(0, middle, 0), V(MathF.PI / 2, 0, 0)))
            room.Turned(
                [new(radius + .42f, 0), new(radius + .42f, .4f), new(radius + .32f, .52f), new(radius + .1f, .52f), new(radius, .4f),
                    new(radius, .1f)],
                Metal, 28, Palette.Light(Metal, .4f));
        using (room.Shining())
            for (int i = 0; i < 12; i++)
                room.Oval(V(0, middle, .55f) + new Vector3(Around((i + .5f) * MathF.Tau / 12) * (radius + .22f), 0), .2f, .2f,
                    Palette.Butter, 8, Palette.Brass);
        if (!isOld)
        {
            int side = number == 0 ? -1 : 1;
            using Scope hinge = room.At(V(side * 1.4f, middle, .5f), V(0, -side * .95f, 0));
            using Scope leaf = room.At(side * 1.1f, 0, 0);
            using (room.At(V(0, 0, -.22f), V(MathF.PI / 2, 0, 0)))
                room.Turned([new(1.25f, 0), new(1.25f, .26f), new(1.12f, .38f), new(0, .38f)], Palette.Brass, 24, Palette.Lamp);
            using LightScope light = room.Shining();
            room.Oval(V(0, 0, .18f), 1.9f, 1.9f, Palette.Light(Metal, .2f), 20, Metal);
            room.Star(V(0, 0, .2f), .85f, Palette.BrassDark, 6, .2f);
            room.Hoop(V(0, 0, .22f), .52f, .14f, Palette.Lamp, 16);
            room.Oval(V(0, 0, .24f), .34f, .34f, Palette.Coral, 10);
        }

        if (!isOld) Eyes(room, 1.35f, .1f);
    }

    public override void Dress(RoomKit room)
    {
        TallPiece(room, .93f);
        if (Variant == Variant.Gate)
            foreach (int side in Sides)
            {
                using (room.At(side * 3.7f, 0, Stage.Far + 1.2f)) Strongbox(room, side, 3.1f);
                room.Brazier(V(side * 2.5f, 0, Stage.Far + 2.2f), Mood.Wall, isCold: false);
            }

        Wings(room, (side, place) =>
        {
            if (place == 0 && Variant != Variant.Gate) return;
            int turn = (place + (side > 0 ? 1 : 0)) % 3;
            if (side > 0 && place == 4)
            {
                // whoever heals would disappear behind anything tall
                using (room.At(.6f, 0, 0)) Clump(room);
                return;
            }

            if (turn == 0) Chests(room, side, place);
            else if (turn == 1 && Variant == Variant.Pools) Hoard(room, side);
            else if (turn == 1) Ledgers(room, side);
            else Strongbox(room, side, 2.5f);
        });
    }

    public override void Landmark(RoomKit room)
    {
        for (int i = -1; i <= 1; i++) room.Chest(V(i * 1.2f, 0, .2f), Palette.Cloth[i + 1], 1.26f);
        foreach (int side in Sides) room.Chest(V(side * 1.15f, 1.05f, 0), Palette.Cloth[side + 4], 1.1f);
        Vector3 top = V(0, 1.05f, -.1f);
        room.Box(top + V(0, .3f, 0), V(1.5f, .6f, .9f), Palette.Oak, .06f, Palette.Maple);
        room.Fill(0, 3, 2.2f, Palette.Lamp, 1, 1.3f);
        using LightScope light = room.Shining();
        room.Plate(top + V(0, .85f, .3f), 1.35f, .7f, 0xC94B63, Palette.Ink);
        room.Blob(top + V(.2f, .45f, .5f), .5f, .7f, Palette.Rose, 9);
        using PieceScope lid = room.Alive(top, Movement.Bob(.13f, 5));
        room.Doorway(top + V(0, 1.05f, .4f), 1.55f, .85f, Palette.Oak, Palette.Maple);
        for (int i = -2; i <= 2; i++) room.Peak(top + V(i * .28f, 1.05f, .41f), .26f, -.24f, Palette.White);
        foreach (int side in Sides) room.Blob(top + V(side * .3f, 1.45f, .42f), .4f, .44f, Palette.Butter, 9);
        room.Eyes(top + V(0, 1.43f, .43f), .56f, .24f);
    }

    public override void Curio(RoomKit room)
    {
        using Scope low = room.At(0, 0, 0, 0, .72f);
        foreach (float y in (ReadOnlySpan<float>)[.2f, 5.1f]) room.Box(V(0, y, .1f), V(3.1f, .4f, .9f), Palette.Maple, .1f, Palette.Sand);
        room.Fill(0, 6.5f, 1, Palette.Lamp, .6f);
        foreach (int side in Sides) room.Rod(V(side * 1.3f, .4f, .1f), V(side * 1.3f, 4.9f, .1f), .14f, .14f, Palette.Brass, 7, Palette.Lamp);
        foreach (int side in Sides) room.Gold(V(side * 1.7f, 0, .7f), 1.9f, .9f);
        room.Fill(0, 2.6f, 2, Mood.Accent, .9f, 1.3f);
        using LightScope light = room.Shining();
        foreach (int end in Sides) room.Blob(V(0, 2.65f + end * 1.12f, .2f), 2.1f, 2.3f, 0xA8DCF0, 16);
        room.Peak(V(0, .75f, .22f), 1.5f, .9f, Palette.Brass, Palette.Butter);
        room.Peak(V(0, 3.7f, .22f), 1.8f, -1.05f, Palette.Butter, Palette.Brass);
        for (int i = 0; i < 2; i++)
            using (room.Alive(V(0, 2.6f, .23f), Movement.Stream(-1, 10, i * .5f))) room.Oval(V(0, 2.6f, .23f), .13f, .4f, Palette.Lamp, 6);
    }

    /// <summary>Both doors are open, and coats hang above the seat.</summary>
    public override void Lair(RoomKit room)
    {
        uint wood = 0x9A4A5C, light = Palette.Light(wood, .3f);
        Dais(room, Mood.Wall);
        room.Box(V(0, 2.1f, -.5f), V(2.3f, 3.2f, .5f), wood, .08f, light);
        room.Box(V(0, 3.75f, -.35f), V(2.8f, .3f, 1), light, .1f, Palette.Lamp);
        room.Box(V(0, .8f, 0), V(2.4f, .5f, 1), wood, .08f, light);
        room.Box(V(0, 1.1f, .05f), V(1.9f, .2f, .85f), Mood.Accent, .09f, Palette.Light(Mood.Accent, .25f));
        foreach (int side in Sides)
        {
            room.Gold(V(side * 1.7f, .28f, .7f), 1, .6f);
            using Scope hinge = room.At(V(side * 1.15f, 2.1f, -.1f), V(0, -side * .6f, 0));
            room.Box(V(side * .5f, 0, 0), V(1, 3.1f, .14f), wood, .05f, light);
            using LightScope face = room.Shining(.95f);
            foreach (int half in Sides) room.Plate(V(side * .5f, half * .75f, .08f), .7f, 1.2f, Palette.Light(wood, .12f), light);
            room.Oval(V(side * .88f, 0, .1f), .18f, .18f, Palette.Lamp, 8);
        }

        using (room.Shining(.95f))
        {
            room.Plate(V(0, 2.3f, -.24f), 2, 2.6f, 0x4A2450, 0x2E1840);
            room.Plate(V(0, 3.35f, -.2f), 2, .08f, Palette.Lamp);
            for (int i = -2; i <= 2; i++)
            {
                uint cloth = Palette.Cloth[i + 4];
                room.Peak(V(i * .4f, 2.85f, -.18f + i % 2 * .02f), .5f, .42f, Palette.Light(cloth, .2f));
                room.Plate(V(i * .4f, 2.35f + i % 2 * .1f, -.18f + i % 2 * .02f), .42f, 1.05f, Palette.Dark(cloth, .1f), Palette.Light(cloth, .15f));
            }
        }

        using (room.Alive(V(0, 1.3f, .1f), Movement.Bob(.07f, 3)))
        using (room.At(0, 1.25f, .55f)) Crown(room, .6f, 0);
        room.Fill(0, 2.8f, 2, Palette.Lamp, 1, 1.3f);
        using PieceScope clouds = room.Part("Clouds", default);
        using LightScope soft = room.Shining(.9f);
        room.Moves("Basic_Cloud_01", Movement.Drift);
        foreach (int side in Sides) room.Cloud(V(side * 2.1f, 4.5f + side * .2f, -.5f), .45f, 0xA888C8);
    }

    public override void Clump(RoomKit room) => room.Gold(default, 1, .45f);

    /// <summary>More chests than anybody has keys for.</summary>
    private static void Chests(RoomKit room, int side, int place)
    {
        for (int i = 0; i < 3; i++)
            using (room.At(side * (.35f - i % 2 * .25f), i * 1.12f, -.1f * i, -side * (.45f - i % 2 * .3f)))
                room.Chest(default, Lids[(place + i) % Lids.Length], 1.6f - i * .12f);
        using (room.At(-side * .4f, 0, 1.15f, -side * .5f)) room.Chest(default, Lids[(place + 3) % Lids.Length], 1.15f);
    }

    /// <summary>Somebody has kept count of everything, by candlelight.</summary>
    private static void Ledgers(RoomKit room, int side)
    {
        for (int i = 0; i < 7; i++)
            using (room.At(-side * (.1f + i % 3 * .07f), i * .3f, .3f, side * (i % 3 - 1) * .16f))
            {
                uint cover = Lids[(i * 2 + (side > 0 ? 1 : 0)) % Lids.Length];
                room.Box(V(0, .15f, 0), V(1.5f, .28f, 1.1f), cover, .05f, Palette.Light(cover, .25f));
                room.Box(V(0, .15f, .04f), V(1.36f, .17f, 1.1f), Palette.Parch, .01f, Palette.Paper);
            }

        room.Candle(V(-side * .25f, 2.1f, .45f), .6f);
        room.Candle(V(side * .1f, 2.1f, .3f), .4f);
        room.Fill(-side * .3f, 2.6f, 1.2f, Palette.Lamp, .5f, .9f);
        room.Gold(V(-side * .2f, 0, 1.4f), 1.6f, .65f);
    }

    /// <summary>So many coins that a chest has gone under.</summary>
    private static void Hoard(RoomKit room, int side)
    {
        Heap(V(side * .4f, .1f, 0), V(1.7f, 1.7f, 1.4f));
        using (room.Tilted(V(-side * .35f, .55f, 1), side * .3f)) room.Chest(default, Lids[1], 1.3f);
        Heap(V(-side * .2f, 0, 1.7f), V(1.05f, .6f, .8f));

        void Heap(Vector3 foot, Vector3 size)
        {
            using LightScope light = room.Shining(.97f);
            room.Ball(foot, size, 0xD8902E, 14, 8, top: Palette.Lamp);
            for (int i = 0; i < 16; i++)
            {
                (Vector2 way, float up) = (Around(room.Chance.Roll(.3f, 2.8f)), room.Chance.Roll(.1f, .9f));
                float far = MathF.Sqrt(1 - up * up);
                room.Oval(foot + V(way.X * far, up, way.Y * far) * size * 1.07f, .24f, .17f, Palette.Butter, 7,
                    i % 2 == 0 ? Palette.Lamp : Palette.Brass);
            }

            room.Effect("Glitter", foot.X, size.Y * .7f, foot.Z + size.Z, size.X);
        }
    }

    /// <summary>A safe as tall as a cupboard.</summary>
    private void Strongbox(RoomKit room, int side, float high)
    {
        using Scope scope = room.At(0, 0, 0, -side * .3f);
        room.Box(V(side * .3f, high / 2, 0), V(2, high, 1.5f), Metal, .16f, Palette.Light(Metal, .3f));
        using LightScope light = room.Shining(.95f);
        Vector3 middle = V(side * .15f, high * .52f, .78f);
        room.Oval(middle, 1.5f, 1.5f, Palette.Light(Metal, .3f), 20, Palette.Dark(Metal, .25f));
        room.Hoop(middle + V(0, 0, .02f), .72f, .12f, Palette.Lamp, 20);
        room.Star(middle + V(0, 0, .03f), .52f, Palette.BrassDark, 5, .22f);
        room.Oval(middle + V(0, 0, .05f), .3f, .3f, Palette.Butter, 10, Palette.Brass);
    }

    private static void PaintChest(Brush brush, float x, float y, float width, uint color, bool looks)
    {
        float half = width / 2;
        brush.Block(x - half, y - .56f, width, .56f, .06f, Palette.Light(color, .08f), Palette.Dark(color, .25f));
        using SKPath lid = Soft(true, [new(x - half, y - .5f), new(x - half, y - .85f), new(x - half * .5f, y - 1.08f),
            new(x + half * .5f, y - 1.08f),
            new(x + half, y - .85f), new(x + half, y - .5f)]);
        brush.Shape(lid, Palette.Light(color, .35f), color, 0);
        brush.Block(x - half, y - .6f, width, .1f, .02f, Palette.Dark(color, .6f));
        foreach (int side in Sides) brush.Block(x + side * half * .62f - .05f, y - .95f, .1f, .92f, .03f, Palette.Mix(Palette.Brass, color, .35f));
        if (looks)
            foreach (int side in Sides) brush.Disc(x + side * .13f, y - .56f, .085f, Palette.Lamp);
        else brush.Disc(x, y - .5f, .09f, Palette.Mix(Palette.Lamp, color, .2f));
    }

    /// <summary>A wall of small doors, each with its number and its lock.</summary>
    private void PaintBoxes(Brush brush, ref Dice dice)
    {
        for (int row = 0; row < 7; row++)
            for (int i = -7; i <= 7; i++)
            {
                float x = i * .92f, y = row * -.72f - .06f;
                uint color = Palette.Mix(Palette.Dark(Metal, .25f), Mood.Wall, dice.Roll(.2f, .7f));
                if (dice.OneIn(9))
                {
                    brush.Block(x - .42f, y - .64f, .84f, .62f, .05f, Palette.Dark(Mood.Wall, .65f));
                    foreach (int side in Sides) brush.Disc(x + side * .13f, y - .3f, .08f, Palette.Lamp);
                    continue;
                }

                brush.Block(x - .42f, y - .64f, .84f, .62f, .05f, Palette.Light(color, .3f), Palette.Dark(color, .2f));
                brush.Block(x - .36f, y - .58f, .72f, .5f, .04f, color);
                brush.Disc(x + .2f, y - .32f, .08f, Palette.Lamp);
                brush.Block(x - .28f, y - .4f, .3f, .14f, .02f, Palette.Mix(Palette.Butter, color, .3f));
            }
    }

    /// <summary>Marble laid on its corners, with brass where four of them meet.</summary>
    private void PaintTiles(Brush brush, ref Dice dice)
    {
        const float Half = .98f;
        for (int row = 0; row < 28; row++)
            for (int i = -3; i <= 3; i++)
            {
                float x = (i + row % 2 * .5f) * Half * 2, y = Stage.Far + row * Half * .93f;
                bool isPale = row % 2 == 0;
                uint color = Palette.Mix(isPale ? Palette.Light(Mood.Floor, .22f) : Mood.Floor, Mood.Wall, (isPale ? 0 : .22f) + dice.Roll(0, .16f));
                using SKPath tile = Shapes.Around(4, k => Shapes.At(x, y, Half * .91f, k * MathF.PI / 2));
                brush.Shape(tile, color);
                brush.Disc(x + Half, y, .1f, Palette.Mix(Palette.Brass, Mood.Floor, .3f));
            }
    }

    /// <summary>What has been swept aside so that people can fight.</summary>
    private void Drift(Brush brush, ref Dice dice, int side)
    {
        bool isDeep = Variant == Variant.Pools;
        SKPoint[] line = new SKPoint[12];
        for (int i = 0; i < line.Length; i++)
        {
            float y = -17 + i * 2.2f;
            float bay = isDeep ? 1.1f * MathF.Abs(MathF.Sin(i * .8f + side)) : 0;
            line[i] = new(side * (4 - MathF.Min(0, y + 2) * .07f - bay + dice.Roll(-.3f, .3f)), y);
        }

        using SKPath drift = Soft(true, [.. line, new(side * 10, 10), new(side * 10, -18)]);
        using (brush.At(-side * .05f, .16f)) brush.Shape(drift, Palette.Dark(Mood.Floor, .5f), .5f);
        brush.Shape(drift, 0xE09A40);
        using (brush.Inside(drift))
            for (int i = 0; i < 150; i++)
                Coin(brush, side * dice.Roll(isDeep ? 2.6f : 3.6f, 5.3f), -15.8f + i * .14f, dice.Roll(.14f, .22f));
        brush.Trace(drift, Palette.Butter, .07f, .7f);
    }

    private static void Coin(Brush brush, float x, float y, float radius)
    {
        brush.Disc(x + .02f, y + radius * .4f, radius, 0x8A4A3A, .6f);
        brush.Disc(x, y, radius, Palette.Honey);
        brush.Disc(x - radius * .1f, y - radius * .12f, radius * .66f, Palette.Butter, .8f);
    }

    /// <summary>A lock so large that one stands on it.</summary>
    private void PaintDial(Brush brush, float radius, int marks)
    {
        const float Y = -7;
        uint metal = Palette.Mix(Palette.Brass, Mood.Floor, .45f), face = Palette.Mix(Mood.Floor, Mood.Wall, .5f);
        brush.Disc(.04f, Y + .14f, radius + .42f, Palette.Dark(Mood.Floor, .5f), .6f);
        brush.Disc(0, Y, radius + .45f, metal);
        brush.Disc(0, Y, radius + .25f, face);
        for (int i = 0; i < marks * 4; i++)
            using (brush.At(0, Y, 1, i * 90f / marks))
                brush.Block(-.05f, -radius - .1f, .1f, i % 4 == 0 ? .7f : .32f, .04f, Palette.Light(metal, .4f));
        brush.Disc(0, Y, radius * .66f, metal);
        brush.Disc(0, Y, radius * .61f, Palette.Light(face, .12f));
        using SKPath pointer = Shapes.Of($"M-.28 {Y - radius * .45f}L0 {Y - radius * .82f}L.28 {Y - radius * .45f}Z");
        brush.Shape(pointer, Palette.Coral, .9f);
    }

    private void PaintCarpet(Brush brush)
    {
        const float Y = -7;
        uint red = Palette.Mix(0xB83A5C, Mood.Floor, .2f), gold = Palette.Mix(Palette.Lamp, red, .25f);
        brush.Block(-1.5f, -14.4f, 3, 24, .1f, gold);
        brush.Block(-1.3f, -14.4f, 2.6f, 24, 0, red);
        brush.Disc(.03f, Y + .14f, 3.65f, Palette.Dark(Mood.Floor, .5f), .5f);
        brush.Disc(0, Y, 3.6f, gold);
        brush.Disc(0, Y, 3.4f, red);
        brush.Disc(0, Y, 2.7f, gold, .8f);
        brush.Disc(0, Y, 2.6f, Palette.Dark(red, .12f));
        for (int i = 0; i < 16; i++)
            using (brush.At(0, Y, 1, i * 22.5f)) brush.Disc(0, -3.05f, .16f, gold);
    }

    /// <summary>The great account, too large for any desk: a page for what came in, and none for what went out.</summary>
    private void PaintLedger(Brush brush, ref Dice dice)
    {
        uint page = Palette.Mix(Palette.Parch, Mood.Floor, .45f), ink = Palette.Mix(Palette.Mauve, page, .35f);
        using Brush.Scope turned = brush.At(0, -6.6f, 1, -4);
        brush.Block(-3.5f, -4.1f, 7.05f, 8.5f, .3f, Palette.Dark(Mood.Floor, .5f), .6f);
        brush.Block(-3.5f, -4.2f, 7, 8.4f, .3f, Palette.Mix(0xB8505C, Mood.Floor, .2f));
        foreach (int side in Sides)
        {
            brush.Block(side < 0 ? -3.25f : .03f, -3.95f, 3.22f, 7.9f, .16f, Palette.Light(page, .3f), page);
            for (int i = 0; i < 15; i++)
            {
                float x = side < 0 ? -2.9f : .4f, y = -3.45f + i * .48f;
                brush.Block(x, y + .28f, 2.5f, .03f, 0, ink, .4f);
                brush.Block(x, y, dice.Roll(.7f, 1.5f), .12f, .06f, ink, .55f);
                brush.Block(x + 1.95f, y, dice.Roll(.3f, .55f), .12f, .06f, 0xC8606C, .6f);
            }
        }

        brush.Block(-.14f, -3.95f, .28f, 7.9f, .1f, Palette.Dark(page, .3f), .35f);
    }

    private static void Clips(RoomKit room, Movement waiting, Movement opening, Movement closing)
    {
        room.MovesIn("Closed", Movement.Still);
        room.MovesIn("Wating", waiting with { Length = Movement.Round, Loops = true });
        room.MovesIn("Opening", opening);
        room.MovesIn("Closing", closing);
    }
}
