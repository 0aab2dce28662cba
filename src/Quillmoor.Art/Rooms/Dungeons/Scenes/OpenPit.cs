/*
 * Makes an open-air mine by overriding hooks of Mine: a winding tower with a turning wheel and a
 * bobbing cage, stacks of logs, and the painted sky, spoil heaps and rails. Landmark and Works
 * build solid props, and moving parts are made inside a room.Alive scope so that they move
 * together. PaintFar and PaintMiddle draw with a Brush from back to front, where later shapes
 * cover earlier ones; Heap serves PaintFar only.
 */
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>The pit with its winding tower.</summary>
internal sealed class OpenPit() : Mine(new(0xCCA878, 0x9C6C84, 0x7C70A8, 0xFFE0B0, Palette.Lamp))
{
    protected override bool IsOutside => true;

    /// <summary>The foot of the winding tower, and the cage that everybody goes down in.</summary>
    public override void Landmark(RoomKit room)
    {
        // Centre of the wheel and also the pivot of its turning; the two must stay the same point
        // or the wheel would wobble.
        Vector3 hub = V(0, 3.3f, .35f);
        foreach (int side in Sides)
        {
            room.Rod(V(side * 1.9f, 0, .1f), V(side * .5f, 5.2f, -.3f), .2f, .16f, Beam, 7, Palette.Light(Beam, .3f));
            // Each brace runs from one side across to the other, so the pair forms a cross.
            room.Rod(V(side * 1.6f, .9f, -.1f), V(-side * 1.15f, 2.3f, -.1f), .09f, .09f, Beam, 5);
        }

        room.Box(V(0, 2.35f, 0), V(2.7f, .24f, .4f), Beam, .05f, Palette.Light(Beam, .3f));
        room.Turned(V(0, 0, .3f), [new(1.25f, 0), new(1.2f, .32f), new(.95f, .32f)], Colors.Wall, 10, Palette.Light(Colors.Wall, .4f));
        using (room.Alive(hub, Movement.Turn(1)))
        using (room.Shining(.95f))
        {
            // Six spokes, a sixth of a turn apart, are as long as the hoop's radius of 1.05. Hoop
            // and hub lie .01 and .03 further forward, so they cover the spoke ends without
            // flickering.
            for (int i = 0; i < 6; i++)
                using (room.Tilted(hub, i * MathF.Tau / 6)) room.Stroke(default, 0, 1.05f, .13f, Palette.Sand);
            room.Hoop(hub + V(0, 0, .01f), 1.05f, .26f, Palette.Coral, 20);
            room.Blob(hub + V(0, 0, .03f), .42f, .42f, Palette.Brass, 9);
        }

        // Rope, cage and lamp share one scope and so rise and sink as one. The rope starts at 1.5
        // and is 1.7 long, which brings it to 3.2, just under the hub.
        using (room.Alive(V(0, 1, .5f), Movement.Bob(.22f, 1)))
        {
            room.Stroke(V(0, 1.5f, .42f), 0, 1.7f, .06f, Palette.Paper);
            room.Barrel(0, .55f, .5f, .95f);
            room.Ball(V(0, 1.5f, .5f), V(.36f, .24f, .36f), Palette.Lamp, 8, 4);
        }

        room.Fill(0, 3, 2, Palette.Lamp, .8f, 1.3f);
    }

    /// <summary>Props that nobody has put up yet, which explains a good deal.</summary>
    protected override void Works(RoomKit room, int side)
    {
        // Six logs are stacked three, two, one: along is -1, 0, 1, then -.5, .5, then 0. Logs of
        // radius .4 touch at a spacing of .8, and a row that rests in the hollows below lies about
        // .8 * .87 = .7 higher.
        for (int i = 0; i < 6; i++)
        {
            (int row, float along) = i < 3 ? (0, i - 1) : i < 5 ? (1, i - 3.5f) : (2, 0);
            Vector3 end = V(side * .35f + along * .8f, .4f + row * .7f, 1.15f);
            room.Rod(end - V(0, 0, 2.4f), end, .4f, .4f, Beam, 9);
            using LightScope light = room.Shining(.95f);
            // The cut face is .78 across, a little less than the log's .8, and sits .02 in front
            // of its end.
            room.Oval(end + V(0, 0, .02f), .78f, .78f, Palette.Light(Beam, .55f), 11, Palette.Light(Beam, .25f));
            room.Hoop(end + V(0, 0, .03f), .2f, .05f, Palette.Dark(Beam, .1f), 8);
        }

        room.Tuft(V(-side * .9f, 0, 1.4f), .7f, 0x7CB068);
    }

    protected override void PaintFar(Brush brush, ref Dice dice)
    {
        // The sky has to come first, since the glow and the heaps are laid over it.
        brush.Block(-8, -10, 16, 10, 0, 0x3A8CE0, 0xFFF0D0);
        brush.Glow(0, -.6f, 3.4f, Palette.Butter, .6f);
        // Centres are 3.1 apart, less than the 5 that two halves make, so the heaps overlap into
        // one ridge; the middle one is 4.2 high, the others 3.3.
        for (int i = 0; i < 3; i++) Heap(brush, -3.4f + i * 3.1f, 3.3f + i % 2 * .9f, 2.5f, 0xA878B0);
    }

    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        // both shafts feed one line; its points lie where the pit begins
        foreach (int side in Sides)
            Track(brush, new(0, -1.4f), new(side * .25f, -4), new(side * 1.3f, -7), new(side * 3.1f, -10.6f), new(side * 3.7f, -16.5f));
        // The shared line comes from the near end and stops at -1.2, .2 short of the point where
        // both branches begin.
        Track(brush, new(0, 9), new(0, 3), new(0, -1.2f));
    }

    /// <summary>What has been carried out and tipped.</summary>
    private static void Heap(Brush brush, float x, float height, float half, uint color)
    {
        using SKPath heap = Soft(true, [new(x - half * 1.3f, .4f), new(x - half * .55f, -height * .55f), new(x, -height * 1.12f),
            new(x + half * .55f, -height * .55f), new(x + half * 1.3f, .4f)]);
        // The feet lie at .4, below the zero line, so the rounded lower corners stay out of the
        // way. With height 3.3 the top point is at -3.7.
        brush.Shape(heap, Palette.Light(color, .3f), color, 0);
    }
}
