/*
 * Carves a face out of a block of rock and paints broken ground about it. Landmark starts with
 * head and nose, adds brows, crystals and moss on either side, then eyes and mouth under one
 * light, and last two rows of teeth. PaintMiddle lays a dark bed and covers it with the slabs that
 * Plate draws, so the bed shows in the gaps. Gap stacks cut blocks with crystals beside them.
 */
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>The cliff itself, which people have quarried for three hundred years. It has just noticed.</summary>
internal sealed class StoneFace() : Peak(new(0xA88070, 0x90686C, 0x7C5C90, 0xFFC090, 0xFF9A4A))
{
    private const uint Moss = 0x9CB860;

    public override void Landmark(RoomKit room)
    {
        uint rock = Palette.Light(Colors.Wall, .3f);
        room.Box(V(0, 1.55f, -.35f), V(4.1f, 3.1f, 1.1f), Colors.Wall, .4f, rock);
        room.Box(V(0, 1.75f, .35f), V(.7f, .7f, .5f), rock, .15f, Palette.Light(rock));
        foreach (int side in Sides)
        {
            using (room.Tilted(V(side * .95f, 2.78f, .35f), side * .25f)) room.Box(default, V(1.4f, .36f, .45f), rock, .1f, Moss);
            using (room.Shining())
                for (int i = 0; i < 3; i++)
                    room.Crystal(V(side * (1.85f - i * .5f), 2.75f + i * .1f, -.2f), 1.05f - i * .18f, .3f - i * .04f, Palette.Sky,
                        -side * (.7f - i * .22f));
            using (room.Airy())
                for (int i = 0; i < 3; i++)
                    room.Ball(V(side * (1.75f - i * .1f), .5f + i * .75f, .22f), V(.42f, .26f, .16f), Palette.Dark(Moss, .2f), 7, 5, top: Moss);
        }

        using (room.Shining(1.4f))
        {
            // The blinking scope closes before the mouth is drawn, so the mouth shares the light
            // of the eyes but not their movement.
            using (room.Alive(V(0, 2.3f, 0), Movement.Blink))
                foreach (int side in Sides) room.Oval(V(side * .95f, 2.3f, .23f), .8f, .6f, Palette.White, 10, Palette.Sky);
            room.Doorway(V(0, .15f, .22f), 2.9f, 1.2f, 0x5A2A3A, 0x3A1E34);
        }

        for (int i = -3; i <= 3; i++)
        {
            // The square bends the upper teeth into an arch: 1.12 in the middle, .805 at the ends.
            room.Box(V(i * .4f, 1.12f - i * i * .035f, .3f), V(.36f, .42f, .3f), rock, .07f, Palette.Light(rock));
        }

        // One scope round the whole row makes the lower teeth move together, as a jaw.
        using (room.Alive(V(0, .32f, .34f), Movement.Bob(.09f, 3)))
            for (int i = -3; i <= 3; i++) room.Box(V(i * .4f, .35f, .34f), V(.36f, .4f, .3f), rock, .07f, Palette.Light(rock));

        room.Fill(0, 2, 2.4f, 0xFFC890, 1.2f, 1.5f);
    }

    /// <summary>Plates of rock that broke when somebody far too heavy got up.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        using (SKPath bed = Lump(ref dice, 0, -5.4f, 4.9f, 13.4f, .05f, 16))
            brush.Shape(bed, Palette.Mix(Palette.Dark(Colors.Floor, .55f), Lava, .3f));
        for (int row = 0; row < 14; row++)
            for (int i = -3; i <= 3; i++)
            {
                (float x, float y) = ((i + row % 2 * .5f) * 1.95f + dice.Roll(-.18f, .18f), -15.4f + row * 1.5f + dice.Roll(-.15f, .15f));
                // The limit is rolled afresh for each plate, so the rim is ragged: plates within 4
                // of the middle stay, those past 5.4 go.
                if (MathF.Abs(x) > dice.Roll(4, 5.4f)) continue;
                Plate(brush, ref dice, x, y, Palette.Mix(Colors.Floor, Colors.Wall, dice.Roll(0, .6f)));
                // Moss keeps to the outer plates. Within 2.4 the test stops before OneIn, and so
                // takes no roll from the dice.
                if (MathF.Abs(x) < 2.4f || dice.OneIn(2)) continue;
                using SKPath moss = Lump(ref dice, x + dice.Roll(-.3f, .3f), y - .2f, .5f, .3f, .25f);
                brush.Shape(moss, Moss, .75f);
            }
    }

    /// <summary>What has been cut out of him, ready for somebody's cellar.</summary>
    protected override void Gap(RoomKit room, int side, int place)
    {
        uint rock = Palette.Light(Colors.Wall, .2f);
        // Two layers of two, .84 apart for blocks .82 high. Odd blocks stand further forward, and
        // block 1 is also pulled back across, to -.15 times side.
        for (int i = 0; i < 4; i++)
            using (room.At(V(side * (.3f + i % 2 * .3f) - (i == 1 ? side * .75f : 0), .42f + i / 2 * .84f, i % 2 * .8f - .1f),
                V(0, room.Chance.Roll(-.3f, .3f), 0)))
                room.Box(default, V(1.15f, .82f, .95f), rock, .08f, i > 1 ? Moss : Palette.Light(rock));
        using LightScope light = room.Shining();
        for (int i = 0; i < 3; i++)
            room.Crystal(V(-side * (.5f - i * .25f), 0, 1.25f), .75f + i * .3f, .2f, Palette.Sky, side * (.4f - i * .2f));
    }

    /// <summary>Broken, with straight edges.</summary>
    private static void Plate(Brush brush, ref Dice dice, float x, float y, uint color)
    {
        SKPoint[] corners = new SKPoint[6];
        // A corner strays by at most .3 of a step, less than half, so neighbours keep their order
        // round the plate.
        for (int i = 0; i < corners.Length; i++)
        {
            (float sin, float cos) = MathF.SinCos((i + dice.Roll(-.3f, .3f)) * MathF.Tau / corners.Length);
            corners[i] = new(cos * dice.Roll(.94f, 1.1f), sin * dice.Roll(.76f, .9f));
        }

        using Brush.Scope scope = brush.At(x, y);
        using SKPath plate = Shapes.Around(corners.Length, i => corners[i]);
        // Shadow first, then the light slab, then the face, which is shrunk and moved .04 down so
        // that a wider light rim is left along the top.
        using (brush.At(.03f, .12f)) brush.Shape(plate, Palette.Dark(color, .5f));
        brush.Shape(plate, Palette.Light(color, .34f));
        using SKPath face = Shapes.Around(corners.Length, i => new(corners[i].X * .92f + .02f, corners[i].Y * .9f + .04f));
        brush.Shape(face, color);
    }
}
