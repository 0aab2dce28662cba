/*
 * Puts up a stage with curtains, stars and a hanging hat, and surrounds it with pumpkins. Clump
 * and Thicket both set out the same Pumpkin, at scales .9 and 2.1, while PaintMiddle draws furrows
 * and a ring of vines, whose small pumpkins are flat discs in shades of the same colour. In
 * Landmark and Pumpkin the extent of a light scope decides which pieces it covers, so a piece
 * moved across its edge changes its light.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>Boss Grabnose sings here: forty verses, under his own hat, to an audience that has grown in a field.</summary>
internal sealed class PumpkinStage() : Clearing(new(0x74AC60, 0x5C5C98, 0x4878A4, 0xFFC880, 0xFF9A4A, (0xC070A0, 0x282452)))
{
    private const uint Pumpkins = 0xF5882E;

    protected override bool HasRoomForTents => false;

    public override void Landmark(RoomKit room)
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
            // i * 5 % 4 comes to i % 4, so the stars cycle through four heights: 1.2, 1.52, 1.84
            // and 2.16.
            for (int i = 0; i < 9; i++) room.Star(V(ByTurns(i) * .36f, 1.2f + i * 5 % 4 * .32f, -.54f), .12f, Palette.Butter);
            // The negative height turns the points downwards, so they hang from the edge of the
            // stage.
            for (int i = 0; i < 9; i++) room.Peak(V((i - 4) * .5f, .72f, 1.17f), .5f, -.42f, i % 2 == 0 ? Palette.Lamp : Curtain);
            // Squaring u lets a fold fall straight at first and swing aside lower down. The inner
            // one moves from .5 to 1.75, the outer from 1.76 to 2.11, so they gather at the post.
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
        Pumpkin(room, default, .9f);
        room.Tuft(V(.5f, 0, .45f), .5f, Colors.Accent);
    }

    /// <summary>Furrows in a ring, with the vines of the harvest in them.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint earth = 0x9A7468;
        // Counts down from 4.95 by 6.25 to 2.7 by 3.4, so that the larger furrows do not cover the
        // smaller.
        for (int ring = 3; ring >= 0; ring--)
        {
            float wide = 2.7f + ring * .75f, high = 3.4f + ring * .95f;
            using SKPath furrow = Lump(ref dice, 0, -7, wide, high, .03f, 20);
            brush.Outline(furrow, Palette.Dark(earth, .35f), .13f, .6f);
            brush.Shape(furrow, Palette.Light(earth, .2f), ring % 2 == 0 ? earth : Palette.Mix(earth, Colors.Floor, .45f), 0);
        }

        brush.Mottle(ref dice, new(-4, -12, 4, -2), 16, 1.8f, Palette.Light(earth, .5f), Palette.Dark(earth), .3f);
        for (int i = 0; i < 30; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 30);
            float x = cos * 4.2f, y = -7 + sin * 5.3f;
            (float turnSin, float turnCos) = MathF.SinCos((i + 1.2f) * MathF.Tau / 30);
            // The end is taken 1.2 steps on instead of one, so neighbouring pieces overlap and the
            // vine has no gaps; its middle is pushed .2 outwards to bow it.
            brush.Limb(0x4F8A50, .14f, new(x, y), new((x + turnCos * 4.2f) / 2 + cos * .2f, (y - 7 + turnSin * 5.3f) / 2),
                new(turnCos * 4.2f, -7 + turnSin * 5.3f));
            using SKPath leaf = Lump(ref dice, x * 1.04f, y, .34f, .27f, .3f, 7);
            brush.Outline(leaf, 0x2F5A48, .04f, .7f);
            brush.Shape(leaf, 0x8CD060, 0x4F9A58, 0);
            // Ten of the thirty leaves get a pumpkin. The discs use no dice, so changing this test
            // leaves the later leaves as they were.
            if (i % 3 != 0) continue;
            brush.Disc(x * .92f + .04f, y + .12f, .23f, Palette.Dark(earth, .6f), .6f);
            brush.Disc(x * .92f, y, .22f, Palette.Dark(Pumpkins, .25f));
            brush.Disc(x * .92f - .04f, y - .05f, .15f, Palette.Light(Pumpkins, .25f));
        }
    }

    protected override void Thicket(RoomKit room, int side, int place)
    {
        uint thorn = Palette.Mix(Bark, Colors.Wall, .45f);
        Pumpkin(room, V(0, 0, .5f), 2.1f);
        // The thorns rise behind the pumpkin, rooted on one side and ending on the other, with
        // tips at 2.5, 3.1 and 3.7.
        for (int i = 0; i < 3; i++)
            room.Bent(thorn, Palette.Light(thorn), new(side * (.6f + i * .3f), 0, -.4f, .22f),
                new(side * (.2f + i * .3f), 1.9f + i * .5f, -.4f, .16f),
                new(-side * (.5f - i * .2f), 2.5f + i * .6f, -.2f, .04f));
    }

    /// <summary>
    /// The numbers below are measured from the pumpkin's own foot; the scope moves and scales them
    /// together.
    /// </summary>
    private static void Pumpkin(RoomKit room, Vector3 foot, float scale)
    {
        using Scope scope = room.At(foot, default, scale);
        using LightScope light = room.Shining(.95f);
        room.Plate(V(0, .8f, 0), .12f, .24f, 0x4F9A58);
        foreach (int side in Sides) room.Blob(V(side * .2f, .37f, .02f), .6f, .72f, 0xE8702E, 15);
        room.Blob(V(0, .37f, .04f), .56f, .76f, Pumpkins, 15);
        using LightScope lit = room.Shining(2);
        // The second light opens after the body is drawn, so it covers just the eyes and mouth.
        // Depths of .02, .04 and .06 put side lobes, middle lobe and face in order.
        foreach (int side in Sides) room.Peak(V(side * .18f, .4f, .06f), .18f, .18f, Palette.Butter);
        room.Hoop(V(0, .45f, .06f), .26f, .08f, Palette.Butter, 4, .6f, .9f);
    }
}
