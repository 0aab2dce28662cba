using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>
/// High above the fire mountain, in a nest of whole trees: the elder children have left their shells, three eggs are still warm, and their mother
/// is on her way home.
/// </summary>
internal sealed class DragonNest() : Theme(new(0xDCB070, 0x90586C, 0x7C60A4, 0xFFDCA8, 0xFF9A4A))
{
    private const uint Twig = 0xA06450, Shell = 0xF0DCC8;

    public override string Weather => "Embers";

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        brush.Block(-8, -10, 16, 5, 0, 0x3A2C70, 0x6A3A80);
        brush.Block(-8, -5.02f, 16, 5.1f, 0, 0x6A3A80, 0xFF9A60);
        for (int i = 0; i < 30; i++) brush.Disc(dice.Roll(-8, 8), dice.Roll(-9, -3), dice.Roll(.02f, .05f), Palette.Butter, .8f);
        brush.Glow(0, -3.4f, 5.2f, Palette.Butter, .55f);
        brush.Disc(0, -3.4f, 2.3f, 0xFFE8B8);
        PaintMother(brush);
        foreach (int side in Sides)
        {
            using SKPath summit = Soft(true, [new(side * 9, .4f), new(side * 8, -2.6f), new(side * 6.6f, -3.6f), new(side * 5.9f, -3.4f),
                new(side * 4.4f, -1.2f), new(side * 2.4f, .4f)]);
            brush.Shape(summit, 0x8A4478, 0xB8506C, 0);
            brush.Glow(side * 6.2f, -3.7f, 1.2f, 0xFFA050, .8f);
        }

        for (int i = 0; i < 54; i++)
        {
            // the far rim of the nest
            float x = -6.8f + i * .255f, lean = dice.Roll(-1.5f, 1.5f), high = dice.Roll(.5f, 1.5f);
            Stick(brush, Palette.Mix(Twig, Colors.Wall, dice.Roll(.1f, .7f)), dice.Roll(.13f, .24f), new(x - lean, .2f), new(x, -high * .5f),
                new(x + lean, -high));
        }
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint straw = Colors.Floor, deep = Palette.Dark(Colors.Wall, .3f);
        brush.Earth(ref dice, Palette.Mix(straw, Colors.Wall, .25f), straw, Palette.Light(straw, .4f), Palette.Mix(straw, Colors.Wall, .4f));
        for (int i = 0; i < 190; i++)
        {
            // somebody very heavy has turned round in here before lying down
            float turn = dice.Roll(0, MathF.Tau), far = .8f + 5.4f * MathF.Sqrt(dice.Roll()), sweep = dice.Roll(.12f, .3f);
            SKPoint At(float by) => new(MathF.Cos(turn + by) * far, -6.6f + MathF.Sin(turn + by) * far * 1.45f);
            using SKPath stalk = Soft(false, [At(0), At(sweep / 2), At(sweep)]);
            brush.Trace(stalk, Palette.Mix(i % 3 == 0 ? deep : Palette.Butter, straw, .5f), dice.Roll(.05f, .1f), .6f);
        }

        for (int i = 0; i < 84; i++)
        {
            float turn = i * MathF.Tau / 84 + dice.Roll(-.1f, .1f), far = dice.Roll(4.1f, 6.2f), sweep = dice.Roll(.3f, .5f) * (i % 2 * 2 - 1);
            SKPoint At(float by, float more) => new(MathF.Cos(turn + by) * (far + more), -6.4f + MathF.Sin(turn + by) * (far + more) * 1.75f);
            Stick(brush, Palette.Mix(Twig, Colors.Wall, dice.Roll(0, .6f)), dice.Roll(.16f, .32f), At(0, .3f), At(sweep / 2, 0), At(sweep, -.25f));
        }

        for (int i = 0; i < 40; i++) Shard(brush, ref dice, dice.Roll(2.6f, 4.6f) * (i % 2 * 2 - 1), -14.6f + i * .48f);
        brush.Glow(0, -13.5f, 4.6f, Palette.Butter, .45f);
        brush.Glow(0, -6.5f, 4.4f, Colors.Light, .25f);
        brush.Veil(-8, -16, 16, 1, deep, .55f, 0);
    }

    /// <summary>The shell of somebody who has hatched.</summary>
    public override void Gate(RoomKit room, int number)
    {
        uint spots = number == 0 ? Palette.Sky : Palette.Rose;
        using (room.Airy()) room.Ball(V(0, 1.35f, -.95f), V(1.72f, 2.1f, 1.2f), Palette.Mix(Shell, spots, .2f), 18, 11, top: Palette.White);
        using LightScope light = room.Shining();
        Span<Vector2> crack = stackalloc Vector2[18];
        for (int i = 0; i < crack.Length; i++)
            crack[i] = Around(i * MathF.Tau / crack.Length) * new Vector2(1.02f, 1.3f) * (i % 2 == 0 ? 1.06f : .9f);
        room.Patch(V(0, 1.05f, .3f), crack, Palette.White, Palette.Light(spots, .5f));
        foreach (ref Vector2 point in crack) point *= .91f;
        room.Patch(V(0, 1.05f, .32f), crack, 0x32203E, 0x6A3A60);
        for (int i = 0; i < 7; i++)
        {
            float turn = .35f + i * .41f;
            room.Oval(V(0, 1.35f, .29f) + new Vector3(Around(turn) * new Vector2(1.3f, 1.72f), 0), .3f, .34f, spots, 9);
        }

        Eyes(room, 1.25f, .36f);
    }

    public override void Dress(RoomKit room)
    {
        using (room.At(0, 0, Stage.Far + 1.2f)) Landmark(room);
        Wings(room, (side, place) =>
        {
            int turn = (place + (side > 0 ? 1 : 0)) % 3;
            Branches(room, side);
            if (turn == 0) HalfShell(room, side, place % 2 == 0 ? Palette.Teal : Palette.Rose);
            else if (turn == 1) room.Gold(V(-side * .15f, 0, .8f), 2, 1);
            else Rib(room, side);
        });
    }

    /// <summary>Three eggs on a bed of gold, and one of them stirs.</summary>
    public override void Landmark(RoomKit room)
    {
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
                room.Bent(Twig, Palette.Light(Twig, .3f), new(side * 1.9f, .1f + i * .25f, .9f - i * .5f, .2f),
                    new(side * .9f, .35f + i * .2f, 1.3f - i * .5f, .22f), new(-side * .6f, .2f + i * .22f, 1.25f - i * .5f, .16f),
                    new(-side * 1.6f, .5f + i * .3f, .8f - i * .4f, .07f));
        room.Gold(default, 3.6f, 1.5f);
        foreach (int side in Sides)
            using (room.Alive(V(side * 1.02f, .6f, .3f), Movement.Sway(3, 2, side * .2f)))
                Egg(room, V(side * 1.02f, .6f, .3f), .82f, side < 0 ? Palette.Sky : Palette.Rose);
        using (room.Alive(V(0, 1, .4f), Movement.Wonder)) Egg(room, V(0, 1, .4f), 1.2f, Palette.Teal);
        room.Fill(0, 3.4f, 2.2f, Palette.Butter, 1.2f, 1.3f);
    }

    public override void Clump(RoomKit room) => room.Gold(default, 1, .45f);

    private static void Egg(RoomKit room, Vector3 foot, float scale, uint spots)
    {
        using Scope scope = room.At(foot, default, scale);
        using LightScope light = room.Shining();
        room.Blob(V(0, .9f, .5f), 1.4f, 1.9f, Palette.Parch, 18);
        for (int i = 0; i < 5; i++) room.Oval(new(Around(i * 2.4f) * new Vector2(.38f, .55f) + new Vector2(0, .9f), .51f), .3f, .3f, spots, 8);
    }

    /// <summary>Whole trunks, woven as other birds weave twigs.</summary>
    private static void Branches(RoomKit room, int side)
    {
        for (int i = 0; i < 2; i++)
        {
            float high = .35f + i * .8f, thick = room.Chance.Roll(.24f, .34f), lean = room.Chance.Roll(-.4f, .4f);
            room.Bent(Palette.Dark(Twig, .12f * (i % 2)), Palette.Light(Twig, .2f), new(side * (1 + i * .15f), high + lean, -1.7f, thick * .7f),
                new(side * (.35f + i * .2f), high, -.4f, thick), new(side * (.3f + i * .25f), high - lean * .4f, .8f, thick),
                new(side * (.8f + i * .2f), high - lean, 2, thick * .5f));
        }

        room.Bent(Twig, Palette.Light(Twig, .3f), new(side * .5f, .2f, 0, .24f), new(side * .15f, 1.5f, .2f, .18f),
            new(-side * .3f, 2.5f, .2f, .05f));
    }

    private static void HalfShell(RoomKit room, int side, uint spots)
    {
        using Scope scope = room.Tilted(V(-side * .25f, 0, 1), side * .2f);
        const int Corners = 14;
        room.Ball(V(0, .85f, -.74f), V(.9f, .85f, .7f), Shell, 12, 6, 0, .5f);
        using LightScope light = room.Shining(.95f);
        Span<Vector2> outline = stackalloc Vector2[Corners + 9];
        for (int i = 0; i < Corners; i++) outline[i] = Around(MathF.PI + i * MathF.PI / (Corners - 1)) * new Vector2(.95f, .85f);
        for (int i = 0; i < 9; i++) outline[Corners + i] = new(.95f - (i + .5f) * .211f, i % 2 == 0 ? .38f : .02f);
        room.Oval(V(0, .95f, -.02f), 1.9f, .6f, Palette.Mix(Shell, Twig, .45f), 14);
        room.Patch(V(0, .85f, 0), outline, Palette.White, Shell);
        for (int i = 0; i < 4; i++) room.Oval(V(-.55f + i * .36f, .55f + i % 2 * .3f, .02f), .26f, .28f, spots, 8);
    }

    private static void Rib(RoomKit room, int side)
    {
        using LightScope light = room.Shining(.85f);
        for (int i = 0; i < 2; i++)
            room.Bent(Palette.Bone, Palette.Paper, new(side * .5f, 0, 1 - i * .8f, .2f), new(side * .35f, 1.5f, 1 - i * .8f, .18f),
                new(-side * .2f, 2.4f, 1 - i * .8f, .12f), new(-side * .75f, 2.5f, 1 - i * .8f, .04f));
    }

    private static void Stick(Brush brush, uint color, float width, params ReadOnlySpan<SKPoint> through)
    {
        using SKPath stick = Soft(false, through);
        using (brush.At(.03f, width * .45f)) brush.Trace(stick, Palette.Dark(color, .6f), width, .5f);
        brush.Trace(stick, color, width);
        using (brush.At(0, -width * .2f)) brush.Trace(stick, Palette.Light(color, .3f), width * .35f, .8f);
    }

    /// <summary>Still far away.</summary>
    private static void PaintMother(Brush brush)
    {
        const uint Color = 0x8A4478;
        using Brush.Scope scope = brush.At(1.78f, -2.7f, .3f, -8);
        foreach (int side in Sides)
        {
            // three fingers, and skin that sags between them
            using Brush.Scope mirrored = brush.At(0, 0);
            brush.Canvas.Scale(side, 1);
            using SKPath wing = Shapes.Of($"M.1 0Q.9 -1.3 2.3 -.9Q1.9 -.5 1.95 .1Q1.5 -.2 1.25 .35Q.8 0 .55 .5Z");
            brush.Shape(wing, Color);
        }

        brush.Limb(Color, .5f, new(0, -.3f), new(.1f, .5f), new(-.2f, 1.1f), new(.3f, 1.7f));
        brush.Disc(0, -.45f, .26f, Color);
        foreach (int side in Sides) brush.Segment(side * .1f, -.6f, side * .26f, -.95f, Color, .1f);
    }

    private static void Shard(Brush brush, ref Dice dice, float x, float y)
    {
        using Brush.Scope scope = brush.At(x, y, dice.Roll(.16f, .34f), dice.Roll(0, 360));
        using SKPath shard = Shapes.Of($"M-1 .3L-.5 -.7L0 -.3L.5 -.8L1 .2L.2 .8Z");
        using (brush.At(.1f, .25f)) brush.Shape(shard, 0x5A3050, .5f);
        brush.Shape(shard, Palette.White, Shell, 0);
        brush.Disc(0, .15f, .2f, dice.OneIn(2) ? Palette.Sky : Palette.Rose);
    }
}
