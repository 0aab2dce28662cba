using System.Numerics;
using Quillmoor.Art.Interface;
using SkiaSharp;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>
/// The way to the winter's house: igloos on a frozen brook; a lake below the glacier, with all that has fallen in; a hall of ice; and the doorstep,
/// where the stolen snow globes stand.
/// </summary>
internal sealed class Frost(Variant variant) : Theme(variant, Moods)
{
    private const uint Snow = 0xF0F4FF, Ice = 0x9CD0F4, Deep = 0x4878C0;

    private static readonly Mood[] Moods =
    [
        new(0xCCDCF4, 0x7498D8, 0x8890CC, 0xFFE8D8, 0x7FC8F8, (0xFFDCD0, 0x7CA0E4)),
        new(0xA8CCE8, 0x8C8CD8, 0x7C84C4, 0xE8E8FF, 0xA8C8FF, (0xE0C8F0, 0x7880D0)),
        new(0x9CD0E0, 0x5C9CC4, 0x6480B8, 0xD0F8F0, 0x7FE0E0, (0x58B8D8, 0x20306C)),
        new(0xBCC0E8, 0x6C74C4, 0x7478B8, 0xE8E0FF, 0xC8A8FF, (0x6478D0, 0x1C1C50)),
    ];

    public override Pattern Floor => Pattern.Plaster;

    public override Pattern Wall => Pattern.Ice;

    public override bool HasColdFire => true;

    public override string Weather => "Snow";

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        (uint low, uint high) = Mood.Sky!.Value;
        brush.Block(-8, -10, 16, 5, 0, high);
        brush.Block(-8, -5, 16, 5, 0, high, low);
        brush.Glow(0, -2, 5, Palette.Mix(low, Snow, .5f), .6f);
        switch (Variant)
        {
            case Variant.Pools: PaintGlacier(brush, ref dice); break;
            case Variant.Gate: PaintHall(brush, ref dice); break;
            default: PaintPeaks(brush, ref dice); break;
        }

        for (float x = -8; x < 8.5f; x += 1.1f)
        {
            using SKPath drift = Lump(ref dice, x, .3f, dice.Roll(.8f, 1.3f), dice.Roll(.5f, .8f), .08f, 9);
            brush.Shape(drift, Palette.Mix(Snow, low, .1f), Palette.Mix(Mood.Floor, Mood.Wall, .3f), 0);
        }
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint floor = Mood.Floor;
        brush.Earth(ref dice, Palette.Mix(floor, Mood.Wall, .25f), floor, Snow, Mood.Wall, .32f);
        switch (Variant)
        {
            case Variant.Road: PaintBrook(brush, ref dice); break;
            case Variant.Pools: PaintLake(brush, ref dice); break;
            case Variant.Gate: PaintMirror(brush, ref dice); break;
            default: PaintFlake(brush); break;
        }

        for (int i = 0; i < 30; i++)
        {
            float y = -15.6f + i * .75f, x = (Stage.WingAt(y) + dice.Roll(-.3f, .9f)) * (i % 2 * 2 - 1);
            Drift(brush, ref dice, x, y, dice.Roll(.9f, 1.5f));
        }

        brush.Glow(0, -9, 5, Mood.Light, .25f);
        brush.Veil(-8, -16, 16, 1, Mood.Wall, .5f, 0);
    }

    public override void Gate(RoomKit room, int number)
    {
        if (Variant == Variant.Road) Igloo(room);
        else if (Variant == Variant.Pools) LeaningIce(room, number);
        else if (Variant == Variant.Gate) Burst(room);
        else GreatGlobe(room, number);
    }

    public override void Dress(RoomKit room)
    {
        using (room.At(0, 0, Stage.Far + 1.1f, 0, Variant == Variant.Road ? .88f : 1))
        {
            if (Variant == Variant.Road) Curio(room);
            else if (Variant == Variant.Pools) Mammoth(room);
            else if (Variant == Variant.Lair) Lair(room);
        }

        if (Variant == Variant.Gate)
        {
            foreach (int side in Sides)
            {
                using (room.At(side * 3.6f, 0, Stage.Far + .9f, 0, 1.1f)) Pillar(room, 4.4f);
                room.Brazier(V(side * 2.5f, 0, Stage.Far + 2.2f), Mood.Wall, isCold: true);
            }

            using LightScope light = room.Shining(.95f);
            for (int i = 0; i < 13; i++)
                if (i is < 5 or > 7) room.Dripstone(V((i - 6) * .86f, 4.9f, Stage.Far + .8f), room.Chance.Roll(1, 2.1f), .27f, Ice);
        }

        Wings(room, (side, place) =>
        {
            bool isEven = (place + (side > 0 ? 1 : 0)) % 2 == 0;
            room.Ball(V(side * .4f, -.1f, .1f), V(1.25f, .5f, 1.3f), Palette.Mix(Mood.Floor, Mood.Wall, .2f), 10, 5, top: Snow);
            if (Variant == Variant.Road)
            {
                if (isEven) room.Fir(V(side * .3f, .2f, 0), .84f, 0x4F98A8, Snow);
                else if (place is 4 or 5) Sledge(room, side);
                else SmallSnowman(room, side);
            }
            else if (Variant == Variant.Pools)
            {
                if (isEven) Shards(room, side);
                else FrozenIn(room, side, place);
            }
            else if (Variant == Variant.Gate)
            {
                if (isEven) using (room.At(side * .35f, 0, 0)) Pillar(room, 6);
                else Shards(room, side);
            }
            else if (isEven && place > 0) Keepsake(room, side, place);
            else Shards(room, side);
        });
    }

    public override void Landmark(RoomKit room)
    {
        Fan(room, 5.4f);
        room.Ball(V(0, 0, .2f), V(1.6f, .5f, .7f), Snow, 10, 5);
        room.Effect("Glitter", 0, 3, .8f, 1.6f);
    }

    /// <summary>A snowman who has outgrown his hat.</summary>
    public override void Curio(RoomKit room)
    {
        using Scope low = room.At(0, -.6f, 0, 0, .8f);
        room.Ball(V(0, 1.1f, .1f), V(1.45f, 1.25f, 1.1f), 0xC0CCF8, 14, 8, top: Snow);
        room.Ball(V(0, 2.8f, .1f), V(1.05f, .95f, .9f), 0xC0CCF8, 12, 8, top: Snow);
        room.Turned(V(0, 3.4f, .1f), [new(.75f, 0), new(.88f, .18f), new(.7f, .38f)], 0xD8484A, 12, Palette.Coral);
        for (int i = 0; i < 3; i++) room.Oval(V(0, 2.9f - i * .6f, 1.03f + i * .07f), .24f, .24f, Palette.Plum, 7);
        foreach (int side in Sides)
            using (room.Alive(V(side * .9f, 3, .1f), Movement.Sway(side < 0 ? 16 : 5, 4)))
                room.Rod(V(side * .9f, 3, .1f), V(side * 1.9f, 3.6f + side * .3f, .1f), .07f, .05f, Palette.Oak, 5);
        room.Fill(-.6f, 4, 2.6f, Palette.Butter, .7f, 1.5f);
        using PieceScope head = room.Alive(V(0, 3.7f, 0), Movement.Wonder);
        room.Ball(V(0, 4.3f, .1f), new Vector3(.8f), 0xD0D8F8, 12, 8, top: Snow);
        room.Eyes(V(0, 4.58f, .88f), .56f, .24f);
        room.Rod(V(0, 4.35f, .8f), V(.25f, 4.35f, 1.45f), .13f, .02f, 0xF5802E, 6);
        room.Turned(V(0, 5.02f, .1f), [new(.55f, 0), new(.32f, .06f), new(.36f, .6f), new(0, .6f)], Palette.Plum, 9, Palette.Violet);
    }

    /// <summary>A seat below a snowflake that never melts.</summary>
    public override void Lair(RoomKit room)
    {
        using (room.At(0, .4f, -.55f)) Fan(room, 3.4f);
        Dais(room, Snow);
        Throne(room, 0xA8D4FF, Palette.Violet);
        Vector3 middle = V(0, 3.05f, -.4f);
        using PieceScope flake = room.Alive(middle, Movement.Turn(1));
        using LightScope light = room.Shining(1.2f);
        for (int i = 0; i < 6; i++)
            using (room.Tilted(middle, i * MathF.Tau / 6))
            {
                room.Stroke(default, 0, .72f, .1f, Snow);
                foreach (int side in Sides) room.Stroke(V(0, .36f, 0), side * .2f, .2f, .08f, Snow);
            }
    }

    public override void Clump(RoomKit room)
    {
        room.Ball(default, V(.6f, .25f, .5f), Snow, 7, 4);
        Sprout(room);
    }

    public override void Hanging(RoomKit room)
    {
        using LightScope light = room.Shining();
        foreach (int side in Sides) room.Dripstone(V(side * .22f, 0, .2f), room.Chance.Roll(.9f, 2.2f), .2f, Mood.Accent);
    }

    private void Fan(RoomKit room, float height)
    {
        using (room.Shining(1.08f))
            for (int i = -3; i <= 3; i++)
                room.Crystal(V(i * .25f, 0, -.3f + Math.Abs(i) % 2 * .3f), height * (1 - Math.Abs(i) * .19f), .42f,
                    Palette.Mix(Mood.Accent, Mood.Wall, Math.Abs(i) % 2 * .5f), -i * .17f);
        room.Block(V(0, .5f, 0), V(2.4f, 1, 1.2f));
        room.Fill(0, 2.4f, 1, Mood.Accent, .7f, 1.2f);
    }

    private static void Igloo(RoomKit room)
    {
        const int Courses = 5;
        const float High = 2.75f, Step = High / Courses;
        for (int i = 0; i < Courses; i++)
        {
            uint block = i % 2 == 0 ? 0xACC4F0u : 0xDCE8FFu;
            float foot = Wide(i), head = Wide(i + .86f);
            using (room.At(0, i * Step, -.95f, i * .31f))
                room.Turned([new(foot, 0), new(head, Step * .86f), new(head - .09f, Step)], block, 10, Snow);
        }

        for (int i = 0; i < 7; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / 6);
            using (room.Tilted(V(cos * 1.02f, .85f + sin * .98f, .75f), i * MathF.PI / 6))
                room.Box(default, V(.46f, .5f, .9f), i % 2 == 0 ? 0xC4D4F8u : 0xE0E8FFu, .07f, Snow);
        }

        foreach (int side in Sides) room.Box(V(side * 1.02f, .32f, .75f), V(.46f, .62f, .9f), 0xC4D4F8, .07f, Snow);
        using (room.Shining()) room.Doorway(V(0, 0, 1.05f), 1.7f, 1.75f, 0x3A4088, 0x1C1E50);
        Eyes(room, 1, 1.1f);

        static float Wide(float course) => 1.8f * MathF.Sqrt(MathF.Max(0, 1 - course * course / Courses / Courses));
    }

    /// <summary>Two slabs that have fallen against each other.</summary>
    private void LeaningIce(RoomKit room, int number)
    {
        using (room.Shining()) room.Patch(V(0, 1, .05f), [new(-1.5f, -1), new(1.5f, -1), new(0, 2.2f)], 0x24286A, 0x3C58A8);
        int longer = number == 0 ? 1 : -1;
        foreach (int side in Sides)
        {
            float length = side == longer ? 4.3f : 3.6f;
            using (room.Tilted(V(side * 1.72f, -.2f, side == longer ? .5f : .2f), side * .5f))
            {
                room.Box(V(0, length / 2, 0), V(.8f, length, .7f), Ice, .14f, Palette.Light(Ice, .6f));
                using LightScope light = room.Shining(1.05f);
                room.Plate(V(-side * .1f, length * .45f, .36f), .1f, length * .6f, Snow);
                room.Plate(V(side * .12f, length * .6f, .36f), .06f, length * .3f, Snow);
            }

            for (int i = 0; i < 2; i++)
                room.Crystal(V(side * (1.9f + i * .4f), 0, .7f - i * .3f), 1.2f - i * .3f, .26f, Mood.Accent, -side * (.2f + i * .3f));
            room.Dripstone(V(side * .42f, 2.3f, .45f), .65f, .13f, Snow);
            room.Ball(V(side * 1.7f, 0, .8f), V(.7f, .32f, .5f), 0xC4D4F8, 9, 5, top: Snow);
        }

        Eyes(room, 1, .12f);
    }

    /// <summary>The mouth of the hall, in a crown of ice.</summary>
    private void Burst(RoomKit room)
    {
        for (int i = -5; i <= 5; i++)
            using (room.Tilted(V(0, 1.25f, i % 2 * .15f), -i * .335f))
                room.Crystal(V(0, .9f, 0), i % 2 == 0 ? 2.2f : 1.7f, .42f, i % 2 == 0 ? Ice : Mood.Wall);
        using (room.Shining())
        {
            room.Doorway(V(0, 0, .5f), 2.7f, 2.95f, Snow, Palette.Light(Ice, .4f));
            room.Doorway(V(0, 0, .52f), 2.3f, 2.7f, 0x3058A0, 0x181E54);
        }

        for (int i = -2; i <= 2; i++) room.Dripstone(V(i * .42f, 2.72f - i * i * .12f, .6f), .8f - i * i * .08f + i % 2 * .12f, .15f, Snow);
        Eyes(room, 1.3f, .56f);
    }

    /// <summary>The largest of the stolen globes have lodgers by now.</summary>
    private static void GreatGlobe(RoomKit room, int number)
    {
        uint wood = number == 0 ? 0xC85870u : 0x5868C8u;
        using LightScope aside = room.Aside();
        room.Turned(V(0, 0, -.75f), [new(1.6f, 0), new(1.66f, .22f), new(1.4f, .5f), new(1.2f, .6f)], wood, 14, Palette.Light(wood, .4f));
        room.Ball(V(0, 1.95f, 0), V(1.55f, 1.52f, .85f), 0x88B0F0, 18, 11, top: 0xE8F4FF);
        using LightScope light = room.Shining();
        foreach (int side in Sides)
        {
            for (int i = 0; i < 3; i++) room.Peak(V(side * 1.02f, 1.35f + i * .3f, .78f - i * .04f), .6f - i * .13f, .5f, 0x4F98A8, Snow);
            room.Star(V(side * .75f, 2.75f, .75f), .13f, Snow, 6, .4f);
        }

        room.Hoop(V(0, 1.95f, .8f), 1.22f, .13f, Palette.White, 7, .28f, .42f);
        room.Doorway(V(0, 0, 1), 1.72f, 2.05f, Palette.Brass, Palette.Butter);
        room.Doorway(V(0, 0, 1.02f), 1.42f, 1.86f, 0x3A4088, 0x1C1E50);
        Eyes(room, 1.05f, 1.06f);
    }

    /// <summary>He has waited for the thaw for a long time.</summary>
    private static void Mammoth(RoomKit room)
    {
        const uint Fur = 0x8878B8, Shade = 0x6C64AC;
        room.Box(V(0, 1.65f, -.1f), V(3.5f, 3.3f, 1.3f), 0x88C0F0, .22f, 0xD8F0FF);
        room.Ball(V(0, 3.3f, -.1f), V(1.75f, .3f, .75f), 0xC4D4F8, 12, 5, top: Snow);
        foreach (int side in Sides) room.Ball(V(side * 1.5f, 0, .5f), V(.9f, .4f, .6f), 0xC4D4F8, 9, 5, top: Snow);
        using LightScope light = room.Shining();
        using Scope face = room.At(0, 0, .56f);
        room.Plate(V(0, 1.6f, 0), 3.05f, 2.75f, 0x88B8EC, 0xB8E0FC);
        foreach (float x in (ReadOnlySpan<float>)[-1.05f, -.55f, .15f, .6f]) room.Plate(V(x, .8f, .01f), .38f, 1.2f, Shade, Fur);
        room.Oval(V(-.3f, 1.5f, .02f), 2, 1.5f, Fur, 14, Shade);
        room.Oval(V(.62f, 1.95f, .03f), 1.15f, 1.2f, 0x9C8CC8, 12, Fur);
        room.Oval(V(.6f, 2.5f, .035f), .6f, .4f, Shade, 8, Fur);
        room.Oval(V(.2f, 1.85f, .04f), .46f, .66f, Shade, 9, Fur);
        room.Ribbon(V(.98f, 1.75f, .04f), u => new(.3f * MathF.Sin(u * 4), -1.15f * u), 8, .34f, 0x9C8CC8, .16f);
        room.Ribbon(V(.72f, 1.5f, .05f), u => new(.72f * MathF.Sin(u * 1.9f), -.62f * MathF.Sin(u * 2.6f)), 8, .17f, Palette.Paper, .05f);
        room.Eyes(V(.86f, 2.05f, .05f), .34f, .17f);
        for (int i = 0; i < 3; i++) room.Stroke(V(-1.35f + i * .22f, 2.2f - i * .1f, .06f), .5f, .6f, .06f, Palette.White);
        using (room.Alive(V(-1.3f, 2.9f, .1f), Movement.Pulse(.5f, 5))) room.Star(V(-1.3f, 2.9f, .1f), .24f, Palette.White, 4, .3f);
    }

    private void Pillar(RoomKit room, float height)
    {
        room.Turned([new(.85f, 0), new(.52f, .5f), new(.36f, height * .3f), new(.4f, height * .55f), new(.75f, height)],
            Palette.Mix(Ice, Mood.Wall, .4f), 8,
            Palette.Light(Ice, .5f));
        for (int i = 0; i < 3; i++) room.Crystal(V((i - 1) * .6f, 0, .5f + i % 2 * .2f), .9f + i % 2 * .3f, .2f, Mood.Accent, -(i - 1) * .3f);
    }

    private void Shards(RoomKit room, int side)
    {
        for (int i = 0; i < 4; i++)
            room.Crystal(V(side * (.75f - i * .36f), 0, i * .28f - .3f), 2.9f - i * .62f, .42f - i * .03f, i % 2 == 0 ? Ice : Mood.Accent,
                side * (.05f + i * .1f));
    }

    private static void SmallSnowman(RoomKit room, int side)
    {
        using Scope scope = room.At(V(-side * .12f, .2f, .4f), V(0, -side * .35f, 0));
        room.Ball(V(0, .4f, 0), V(.55f, .5f, .5f), 0xC0CCF8, 10, 6, top: Snow);
        room.Ball(V(0, 1.1f, 0), V(.4f, .38f, .38f), 0xC0CCF8, 10, 6, top: Snow);
        room.Turned(V(0, .76f, 0), [new(.34f, 0), new(.4f, .08f), new(.32f, .17f)], Palette.Teal, 9, Palette.Light(Palette.Teal));
        room.Rod(V(0, 1.12f, .34f), V(.06f, 1.08f, .68f), .07f, .02f, 0xF5802E, 5);
        room.Turned(V(0, 1.4f, 0), [new(.36f, 0), new(.2f, .04f), new(.21f, .3f), new(0, .3f)], Palette.Plum, 8, Palette.Violet);
        using LightScope light = room.Shining();
        room.Eyes(V(0, 1.22f, .38f), .27f, .11f);
    }

    private static void Sledge(RoomKit room, int side)
    {
        using Scope scope = room.At(V(side * .22f, .32f, .2f), V(0, side * .35f, 0));
        foreach (int runner in Sides)
            room.Bent(Palette.Coral, Palette.Coral, new(runner * .42f, 0, 1.1f, .07f), new(runner * .42f, 0, -.7f, .07f),
                new(runner * .42f, .2f, -1.2f, .07f),
                new(runner * .42f, .6f, -1.15f, .06f));
        for (int i = 0; i < 3; i++) room.Box(V((i - 1) * .34f, .32f, .05f), V(.3f, .09f, 2), Palette.Maple, .03f, Palette.Sand);
        room.Sack(0, .36f, .35f, .8f, Palette.Coral);
    }

    /// <summary>A block of the lake, with what has been in the way.</summary>
    private static void FrozenIn(RoomKit room, int side, int place)
    {
        using Scope scope = room.At(V(side * .1f, 0, .3f), V(0, -side * .25f, side * .06f));
        room.Box(V(0, .85f, 0), V(1.5f, 1.7f, 1), 0x88C0F0, .14f, 0xE0F4FF);
        using LightScope light = room.Shining();
        using Scope face = room.At(0, .85f, .51f);
        room.Plate(default, 1.22f, 1.4f, 0x88B8EC, 0xB8E0FC);
        if (place % 3 == 0)
        {
            room.Oval(V(-.08f, 0, .01f), .72f, .46f, 0xF09880, 10, 0xD87898);
            using (room.Tilted(V(.5f, 0, .012f), MathF.PI / 2)) room.Peak(default, .44f, .3f, 0xD87898);
            room.Oval(V(-.24f, .06f, .02f), .1f, .12f, Palette.Ink, 7);
        }
        else if (place % 3 == 1) room.Sword(V(0, -.1f, .02f), .7f);
        else
        {
            room.Plate(V(-.1f, .12f, .01f), .34f, .7f, 0xA86878);
            room.Oval(V(.08f, -.24f, .012f), .72f, .3f, 0xA86878, 9);
            room.Plate(V(-.1f, .42f, .015f), .42f, .14f, Palette.Paper);
        }

        room.Stroke(V(-.5f, .3f, .03f), .28f, .3f, .05f, Palette.White);
    }

    /// <summary>One of the globes, on its way to a shelf.</summary>
    private static void Keepsake(RoomKit room, int side, int place)
    {
        uint wood = (place / 2 % 3) switch { 0 => 0xB85068u, 1 => 0x5868B8u, _ => 0x4F98A0u };
        using Scope scope = room.At(V(-side * .16f, .15f, .25f), default, 1.15f);
        room.Turned([new(.68f, 0), new(.72f, .13f), new(.56f, .32f), new(.45f, .36f)], wood, 12, Palette.Light(wood, .4f));
        room.Ball(V(0, .98f, 0), new Vector3(.7f), 0x88B0F0, 14, 9, top: 0xE8F4FF);
        using LightScope light = room.Shining();
        using Scope front = room.At(V(0, .98f, 0), V(-.5f, 0, 0));
        room.Oval(V(0, -.2f, .7f), .86f, .34f, Snow, 10);
        if (place % 4 < 2)
            for (int i = 0; i < 3; i++) room.Peak(V(0, -.18f + i * .17f, .71f + i * .01f), .5f - i * .12f, .32f, 0x3E8A98, 0x7FC8B8);
        else
        {
            room.Plate(V(0, -.02f, .71f), .36f, .3f, Palette.Coral);
            room.Peak(V(0, .12f, .72f), .54f, .28f, Snow);
            room.Plate(V(0, -.06f, .73f), .12f, .2f, Palette.Lamp);
        }

        room.Hoop(V(0, 0, .69f), .5f, .07f, Palette.White, 5, .3f, .43f);
    }

    private void PaintPeaks(Brush brush, ref Dice dice)
    {
        (uint low, uint high) = Mood.Sky!.Value;
        if (Variant == Variant.Lair)
            for (int i = 0; i < 160; i++)
            {
                // northern lights hang in folds
                float x = -8 + i * .1f, foot = -2.2f + .5f * MathF.Sin(x * .9f) + .2f * MathF.Sin(x * 2.3f), tall = 2.6f + .5f * MathF.Sin(x * 1.7f);
                brush.Veil(x, foot - tall, .11f, tall, Palette.Mix(0x7FF0C8, 0xB8A8FF, .5f + .5f * MathF.Sin(x * .8f)), 0,
                    .55f + .25f * MathF.Sin(x * 5));
            }
        else brush.Disc(2, -3, .75f, 0xFFF8E0);

        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 6; i++)
            {
                float x = -7.6f + i * 3 + row * 1.5f, tall = (row == 0 ? 3.3f : 2.2f) * dice.Roll(.8f, 1.1f);
                Mountain(brush, x, tall, tall * .85f, Palette.Mix(Mood.Wall, Variant == Variant.Lair ? 0x98A0F0u : 0xC8D0FFu, .5f - row * .25f));
            }

        for (int i = 0; i < 26; i++)
        {
            float x = -8 + i * .64f, tall = dice.Roll(.7f, 1.25f);
            uint needles = Palette.Mix(0x3E7898, Mood.Wall, .35f);
            for (int k = 0; k < 3; k++)
            {
                float half = tall * (.34f - k * .08f), foot = -.2f - k * tall * .27f;
                using SKPath tier = Shapes.Of($"M{x - half} {foot}L{x} {foot - tall * .46f}L{x + half} {foot}Z");
                brush.Shape(tier, Snow, needles, 0);
            }
        }
    }

    private static void Mountain(Brush brush, float x, float tall, float half, uint color)
    {
        using SKPath lit = Shapes.Of($"M{x - half} .3L{x} {-tall}L{x + half * .14f} {-tall * .5f}L{x - half * .08f} .3Z");
        using SKPath dark = Shapes.Of($"M{x} {-tall}L{x + half} .3L{x - half * .08f} .3L{x + half * .14f} {-tall * .5f}Z");
        brush.Shape(lit, Palette.Mix(color, Snow, .35f));
        brush.Shape(dark, color);
        using Brush.Scope scope = brush.At(x, -tall, half);
        float high = tall / half;
        using SKPath top = Shapes.Of($"M-.36 {high * .36f}L0 0L.36 {high * .36f}L.18 {high * .28f}L0 {high * .44f}L-.16 {high * .28f}Z");
        brush.Shape(top, Snow);
    }

    /// <summary>A wall of old ice that has come down to the lake.</summary>
    private void PaintGlacier(Brush brush, ref Dice dice)
    {
        for (int row = 0; row < 2; row++)
            for (float x = -8.4f; x < 8.4f;)
            {
                float wide = dice.Roll(.7f, 1.5f), tall = 3.5f - row * 1.5f + dice.Roll(-.4f, .5f), lean = dice.Roll(-.15f, .15f);
                uint ice = Palette.Mix(Ice, row == 0 ? Mood.Wall : Deep, dice.Roll(.1f, .5f));
                SKPoint[] corners = [new(x, .3f), new(x + lean, -tall), new(x + wide * .6f + lean, -tall - .25f), new(x + wide, -tall + .2f),
                    new(x + wide, .3f)];
                using SKPath block = Shapes.Around(corners.Length, i => corners[i]);
                brush.Outline(block, Palette.Mix(Deep, Mood.Wall, .3f), .05f);
                brush.Shape(block, Palette.Mix(ice, Snow, .4f), ice, 0);
                brush.Segment(x + wide * .3f + lean, -tall + .2f, x + wide * .3f, -tall * .3f, Snow, .07f, .7f);
                brush.Segment(x + wide * .7f, -tall * .7f, x + wide * .7f, -.3f, Deep, .05f, .5f);
                for (int i = 1; i < 3; i++) brush.Segment(corners[i].X, corners[i].Y, corners[i + 1].X, corners[i + 1].Y, Snow, .22f);
                x += wide;
            }
    }

    private void PaintHall(Brush brush, ref Dice dice)
    {
        for (int row = 0; row < 3; row++)
        {
            uint ice = Palette.Mix(Mood.Sky!.Value.High, 0x58B8F4, .25f + row * .25f);
            for (int i = -4; i <= 4; i++)
            {
                float x = i * (2.1f + row * .3f) + row * .9f, half = .3f + row * .08f;
                using SKPath column = Soft(true, [new(x - half * 2.6f, .4f), new(x - half, -1.2f), new(x - half * .8f, -3), new(x - half * 2.8f, -7),
                    new(x + half * 2.8f, -7), new(x + half * .8f, -3), new(x + half, -1.2f), new(x + half * 2.6f, .4f)]);
                brush.Shape(column, ice, Palette.Mix(ice, Snow, .25f), 0);
                brush.Segment(x - half * .4f, -3.6f, x - half * .4f, -.8f, Snow, .07f, .5f);
            }
        }
    }

    /// <summary>Wind has laid it down, and it keeps a blue shadow.</summary>
    private void Drift(Brush brush, ref Dice dice, float x, float y, float half)
    {
        using SKPath drift = Lump(ref dice, x, y, half, half * .5f, .1f, 9);
        using (brush.At(.04f, .1f)) brush.Shape(drift, Mood.Wall, .25f);
        brush.Shape(drift, Snow, Palette.Mix(Mood.Floor, Snow, .1f), 0);
    }

    /// <summary>A frozen brook with the loops of skaters, and the sledge that has brought them.</summary>
    private void PaintBrook(Brush brush, ref Dice dice)
    {
        foreach (int side in Sides)
        {
            using SKPath track = Soft(false, [new(.9f + side * .34f, 8), new(1.3f + side * .34f, 2), new(.2f + side * .34f, -4),
                new(-1.6f + side * .34f, -9),
                new(-2.9f + side * .34f, -14.6f)]);
            using (brush.At(.05f, .07f)) brush.Trace(track, Snow, .16f, .9f);
            brush.Trace(track, Palette.Mix(Mood.Floor, Mood.Wall, .6f), .14f, .8f);
        }

        using SKPath brook = Soft(true, [new(-9, -11), new(-5, -10.6f), new(-2, -9), new(1, -8.4f), new(4, -6.4f), new(9, -6), new(9, -2.6f),
            new(4, -3.1f),
            new(1, -5.2f), new(-2.2f, -5.9f), new(-5, -7.8f), new(-9, -8)]);
        using (brush.At(.04f, .16f)) brush.Outline(brook, Snow, .26f);
        brush.Outline(brook, Palette.Mix(Mood.Floor, Mood.Wall, .6f), .12f);
        brush.Shape(brook, 0x88BCEC, 0xA8D8F8, 0);
        using Brush.Scope inside = brush.Inside(brook);
        brush.Glow(0, -8, 3, Snow, .5f);
        Skates(brush, ref dice, 9, x => -7 + x * .48f, 1);
    }

    private static void Skates(Brush brush, ref Dice dice, int loops, Func<float, float> middle, float reach)
    {
        for (int i = 0; i < loops; i++)
        {
            float x = -4.4f + i * 8.8f / loops, y = middle(x) + dice.Roll(-reach, reach) * .6f, size = dice.Roll(.5f, .9f);
            using SKPath loop = Soft(false, [new(x - size * 1.6f, y + size * .5f), new(x, y - size * .2f), new(x + size, y - size * .7f),
                new(x + size * .4f, y - size),
                new(x - size * .1f, y - size * .4f), new(x + size * .8f, y + size * .3f), new(x + size * 2, y + size * .5f)]);
            brush.Trace(loop, Palette.White, .055f, .85f);
        }
    }

    /// <summary>Clear ice, and below it all that the lake has been given.</summary>
    private void PaintLake(Brush brush, ref Dice dice)
    {
        using SKPath lake = Lump(ref dice, 0, -5, 5, 11.6f, .05f, 18);
        using (brush.At(0, .14f)) brush.Outline(lake, Snow, .3f);
        brush.Shape(lake, 0x98C8E8, 0x80B4DC, 0);
        using Brush.Scope inside = brush.Inside(lake);
        brush.Mottle(ref dice, new(-5, -16, 5, 8), 30, 2.4f, Snow, 0x5C90D0, .3f);
        for (int i = 0; i < 13; i++)
        {
            float x = dice.Roll(.8f, 4) * (i % 2 * 2 - 1), y = -13.6f + i * 1.5f;
            using (brush.At(x, y, dice.Roll(.42f, .62f), dice.Roll(-40, 40))) Sunken(brush, i);
            for (int k = 0; k < 4; k++) brush.Disc(x + dice.Roll(-1, 1), y + dice.Roll(-.8f, .8f), dice.Roll(.04f, .1f), Snow, .5f);
        }

        for (int i = 0; i < 9; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 9 + .3f);
            brush.Crack(ref dice, new(.4f + cos * .5f, -7 + sin * .6f), new(cos * 5, -7 + sin * dice.Roll(4, 8)), .05f, 0xD8ECFC, 0x6C9CD4);
        }

        Skates(brush, ref dice, 6, x => 1 + x * .2f, 2);
    }

    private static void Sunken(Brush brush, int number)
    {
        const uint Depth = 0x3C64A8;
        using SKPath thing = (number % 4) switch
        {
            0 or 2 => Shapes.Of($"M-1 0Q-.2 -.75 .6 -.05L1.1 -.45L1.1 .45L.6 .05Q-.2 .75 -1 0Z"),
            1 => Shapes.Of($"M-.4 -.9L.2 -.9L.2 .1L.9 .3Q1 .7 .8 .7L-.4 .7Z"),
            _ => Shapes.Of($"M-.1 -1.3L.1 -1.3L.14 .4L.5 .4L.5 .6L.12 .6L.12 1L-.12 1L-.12 .6L-.5 .6L-.5 .4L-.14 .4Z"),
        };
        brush.Outline(thing, Depth, .12f, .3f);
        brush.Shape(thing, Depth, .42f);
    }

    /// <summary>A ballroom of one piece, so smooth that the hall stands on its head in it. Nobody has danced here for long.</summary>
    private void PaintMirror(Brush brush, ref Dice dice)
    {
        const float Rim = 3.45f;
        uint ice = Mood.Floor, inlay = Palette.Mix(Mood.Wall, ice, .35f);
        brush.Mottle(ref dice, new(-5, -16, 5, 8), 26, 3, Snow, Mood.Wall, .3f);
        foreach (int side in Sides)
        {
            // pillars, and the torches between them
            for (int i = 0; i < 3; i++) brush.Veil(side * (1.9f + i * 1.35f) - .3f, -15.8f, .6f, 7.5f - i, Snow, .6f, 0);
            brush.Glow(side * 2.6f, -13, 1.5f, Mood.Accent, .7f);
            brush.Block(side * Rim - .36f, -17, .72f, 26, 0, inlay, .7f);
            foreach (int edge in Sides) brush.Block(side * Rim + edge * .36f - .05f, -17, .1f, 26, 0, Snow, .85f);
            for (int i = 0; i < 17; i++)
            {
                using SKPath star = Shapes.Star(side * Rim, -15.4f + i * 1.4f, .26f, .3f, 4);
                brush.Shape(star, Snow, .9f);
            }
        }

        using (SKPath door = Soft(true, [new(-1.15f, -17), new(1.15f, -17), new(1.1f, -12.6f), new(.75f, -11.2f), new(0, -10.7f), new(-.75f, -11.2f),
            new(-1.1f, -12.6f)]))
            brush.Shape(door, Palette.Mix(Deep, ice, .3f), .35f);
        for (int i = 0; i < 7; i++)
        {
            (float x, float y, float half) = (dice.Roll(-1.8f, 1.8f), -10 + i * 2, dice.Roll(.9f, 1.6f));
            using SKPath turn = Soft(false, [new(x - half, y + .5f), new(x - half * .4f, y - .3f), new(x + half * .5f, y - .2f),
                new(x + half, y + .6f)]);
            brush.Trace(turn, Snow, .06f, .65f);
        }
    }

    /// <summary>A snowflake as wide as the doorstep.</summary>
    private void PaintFlake(Brush brush)
    {
        uint groove = Palette.Mix(Mood.Floor, Mood.Wall, .75f);
        using (SKPath ring = Shapes.Disc(0, -7, 4.25f, 3.95f)) Groove(ring);
        for (int i = 0; i < 6; i++)
            using (brush.At(0, -7, 1, i * 60))
            {
                using SKPath arm = Shapes.Svg("M-.1 -.5L-.1 -1.4L-.75 -2L-.6 -2.2L-.1 -1.75L-.1 -2.6L-.6 -3.05L-.45 -3.25L0 -2.85"
                    + "L.45 -3.25L.6 -3.05L.1 -2.6L.1 -1.75L.6 -2.2L.75 -2L.1 -1.4L.1 -.5Z");
                Groove(arm);
            }

        using SKPath heart = Shapes.Star(0, -7, .8f, .55f, 6);
        Groove(heart);

        void Groove(SKPath path)
        {
            brush.Outline(path, Snow, .09f, .8f);
            brush.Shape(path, groove, .75f);
        }
    }
}
