/*
 * Turns a dungeon room into a ballroom of ice, with a crown of crystals round each gate, pillars
 * along the walls and a mirror-like floor. FlankGate and Wing both use the private Pillar, which
 * builds at the current origin, so its callers open a scope to place it. PaintFar stacks rows of
 * columns from back to front, and PaintMiddle paints their dim reflections first and the inlays
 * and skaters' curves over them.
 */
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>A hall of ice, where nobody has danced for long.</summary>
internal sealed class IceHall() : Frost(new(0x9CD0E0, 0x5C9CC4, 0x6480B8, 0xD0F8F0, 0x7FE0E0, (0x58B8D8, 0x20306C)))
{
    protected override bool LeadsDeep => true;

    /// <summary>The mouth of the hall, in a crown of ice.</summary>
    public override void Gate(RoomKit room, int number)
    {
        // Eleven crystals fan out about a hub at 1.25, each starting .9 away from it. The
        // outermost turn by 1.675 radians, a little past the horizontal. The remainder keeps the
        // sign of i, so odd crystals are set back on one side and forward on the other.
        for (int i = -5; i <= 5; i++)
            using (room.Tilted(V(0, 1.25f, i % 2 * .15f), -i * .335f))
                room.Crystal(V(0, .9f, 0), i % 2 == 0 ? 2.2f : 1.7f, .42f, i % 2 == 0 ? Ice : Colors.Wall);
        using (room.Shining())
        {
            // The pale doorway is .4 wider and .25 higher than the dark one before it, and what
            // shows of it is the frame.
            room.Doorway(V(0, 0, .5f), 2.7f, 2.95f, Snow, Palette.Light(Ice, .4f));
            room.Doorway(V(0, 0, .52f), 2.3f, 2.7f, 0x3058A0, 0x181E54);
        }

        // The square of i follows the arch: the roots are at 2.72 in the middle and 2.24 at the
        // ends. Lengths are uneven on purpose of the sign: .6 for i = -1, .84 for i = 1.
        for (int i = -2; i <= 2; i++) room.Dripstone(V(i * .42f, 2.72f - i * i * .12f, .6f), .8f - i * i * .08f + i % 2 * .12f, .15f, Snow);
        Eyes(room, 1.3f, .56f);
    }

    protected override void FlankGate(RoomKit room)
    {
        foreach (int side in Sides)
        {
            using (room.At(side * 3.6f, 0, Stage.Far + .9f, 0, 1.1f)) Pillar(room, 4.4f);
            room.Brazier(V(side * 2.5f, 0, Stage.Far + 2.2f), Colors.Wall, isCold: true);
        }

        using LightScope light = room.Shining(.95f);
        // The three middle ones, i = 5 to 7, are left out to keep the space above the gate free;
        // the others hang from 1.72 outwards to 5.16.
        for (int i = 0; i < 13; i++)
            if (i is < 5 or > 7) room.Dripstone(V((i - 6) * .86f, 4.9f, Stage.Far + .8f), room.Chance.Roll(1, 2.1f), .27f, Ice);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        base.Wing(room, side, place);
        if (!IsEven(side, place)) Shards(room, side);
        else
            using (room.At(side * .35f, 0, 0)) Pillar(room, 6);
    }

    protected override void PaintFar(Brush brush, ref Dice dice)
    {
        for (int row = 0; row < 3; row++)
        {
            // Sky is nullable and is read here without a check. The constructor hands one over,
            // and without it Value would throw.
            uint ice = Palette.Mix(Colors.Sky!.Value.High, 0x58B8F4, .25f + row * .25f);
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

    /// <summary>A ballroom of one piece, so smooth that the hall stands on its head in it. Nobody has danced here for long.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        // Rim is the middle line of the inlaid band on either side. The band is .72 wide and so
        // begins .36 before it, its two edges lie .36 away, and the stars sit right on it.
        const float Rim = 3.45f;
        uint ice = Colors.Floor, inlay = Palette.Mix(Colors.Wall, ice, .35f);
        brush.Mottle(ref dice, new(-5, -16, 5, 8), 26, 3, Snow, Colors.Wall, .3f);
        foreach (int side in Sides)
        {
            // pillars, and the torches between them
            for (int i = 0; i < 3; i++) brush.Veil(side * (1.9f + i * 1.35f) - .3f, -15.8f, .6f, 7.5f - i, Snow, .6f, 0);
            brush.Glow(side * 2.6f, -13, 1.5f, Colors.Accent, .7f);
            brush.Block(side * Rim - .36f, -17, .72f, 26, 0, inlay, .7f);
            foreach (int edge in Sides) brush.Block(side * Rim + edge * .36f - .05f, -17, .1f, 26, 0, Snow, .85f);
            for (int i = 0; i < 17; i++)
            {
                using SKPath star = Shapes.Star(side * Rim, -15.4f + i * 1.4f, .26f, .3f, 4);
                brush.Shape(star, Snow, .9f);
            }
        }

        // The gate's reflection: wide at the far end, -17, and closing to a point at -10.7, so the
        // arch points towards the viewer.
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

    /// <summary>
    /// The foot keeps its size while waist and head follow the height: the waist is at 1.32 for a
    /// pillar of 4.4 and at 1.8 for one of 6. Heights have to stay above about 1.7, or the waist
    /// would fall below the foot's upper edge at .5.
    /// </summary>
    private void Pillar(RoomKit room, float height)
    {
        room.Turned([new(.85f, 0), new(.52f, .5f), new(.36f, height * .3f), new(.4f, height * .55f), new(.75f, height)],
            Palette.Mix(Ice, Colors.Wall, .4f), 8,
            Palette.Light(Ice, .5f));
        for (int i = 0; i < 3; i++) room.Crystal(V((i - 1) * .6f, 0, .5f + i % 2 * .2f), .9f + i % 2 * .3f, .2f, Colors.Accent, -(i - 1) * .3f);
    }
}
