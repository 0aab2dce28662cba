/*
 * Dresses a Peak room as a slope with lava, by handing the base class its colours and overriding
 * its hooks for sky, ground and props. PaintFar and PaintMiddle work with a Brush, where later
 * strokes cover earlier ones, so the order of the calls matters. Landmark, Milestone and Gap build
 * their pieces with a RoomKit instead. The painting methods take the Dice by ref, so one roll more
 * or less changes whatever is rolled after it.
 */
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>The slope of the mountain, below a fall of lava.</summary>
internal sealed class AshSlope() : Peak(new(0x9C6C6C, 0x8C5460, 0x80548C, 0xFFA868, 0xFFB04A))
{
    protected override bool IsOutside => true;

    protected override float LandmarkSize => .95f;

    public override void Landmark(RoomKit room) => Fall(room, Lava, Palette.Lamp);

    /// <summary>Kept next to a volcano, because it is dry here.</summary>
    public override void Milestone(RoomKit room)
    {
        const uint Iron = 0x4A4468;
        room.Ball(V(0, 1.35f, -.1f), V(1.4f, 1.4f, 1), Iron, 20, 12, top: 0x8A84B8);
        room.Turned(V(0, 2.6f, -.1f), [new(.42f, 0), new(.42f, .35f), new(0, .36f)], Iron, 10, Palette.Steel);
        room.Bent(Palette.Sand, Palette.Paper, new(0, 2.9f, -.1f, .08f), new(.2f, 3.3f, 0, .07f), new(.65f, 3.35f, .1f, .06f));
        using (room.Shining(1.4f))
        using (room.Alive(V(.7f, 3.35f, .2f), Movement.Pulse(.3f, 17))) room.Star(V(.7f, 3.35f, .2f), .42f, Palette.Butter, 8, .45f, Palette.Coral);
        using (room.Shining())
        {
            room.Oval(V(-.45f, 1.9f, .85f), .5f, .34f, 0xB8B4E0, 10);
            // The ball's front lies at z = -.1 + 1 = .9, and the face is stacked just before it at
            // .92, .93 and .95. The eye holes need the largest z, or the pale oval would hide
            // them.
            room.Oval(V(0, 1.2f, .92f), .95f, .85f, Palette.Paper, 12);
            room.Plate(V(0, .82f, .93f), .5f, .34f, Palette.Paper);
            foreach (int side in Sides) room.Oval(V(side * .2f, 1.18f, .95f), .26f, .28f, Iron, 8);
        }

        foreach (int side in Sides)
        {
            // The distances come out as 1.75, 2.25 and, since taking away -.25 adds it, 2. The
            // third piece so stands midway above the other two, and its y of .95 just clears their
            // height of .93.
            for (int i = 0; i < 3; i++)
            {
                (float x, float y) = (side * (1.75f + (i == 1 ? .5f : 0) - (i == 2 ? -.25f : 0)), i == 2 ? .95f : 0);
                room.Turned(V(x, y, .4f), [new(.38f, 0), new(.46f, .45f), new(.38f, .92f), new(0, .93f)], 0xC2453E, 12, Palette.Coral);
                // The widest radius is .46, so z = .4 + .46 = .86 puts the hoop right at the front
                // of the bulge.
                using (room.Shining(.95f)) room.Hoop(V(x, y + .46f, .86f), .17f, .07f, Palette.Paper, 10);
            }
        }

        room.Fill(0, 3, 2.2f, Palette.Lamp, 1, 1.3f);
    }

    protected override void PaintFar(Brush brush, ref Dice dice)
    {
        brush.Block(-8, -10, 16, 5, 0, 0x4A2A6A, 0x9A3A6A);
        // Begins at y = -5, where the block above ends, and with that block's lower colour, so
        // that no seam shows in the sky.
        brush.Block(-8, -5, 16, 5, 0, 0x9A3A6A, 0xFFB060);
        brush.Glow(0, -1, 6, Palette.Butter, .6f);
        Cone(brush, ref dice, -5.6f, 7.4f, 3.6f, 0x7A3A6A);
        Cone(brush, ref dice, 5.9f, 6.4f, 3, 0x8A4068);
    }

    /// <summary>Soft ash, a way of flat stones that somebody has swept, and rills that haven't cooled yet.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint ash = Colors.Floor;
        brush.Earth(ref dice, Palette.Mix(ash, Lava, .2f), ash, Palette.Light(ash, .4f), Palette.Dark(ash, .4f), .4f);
        for (int i = 0; i < 26; i++)
        {
            // i % 2 * 2 - 1 is -1 for even i and 1 for odd, so the drifts fall left and right by
            // turns, with their centres at least 1.8 from the middle.
            float x = dice.Roll(1.8f, 5.4f) * (i % 2 * 2 - 1), y = -15 + i * .85f, half = dice.Roll(.9f, 1.8f);
            using SKPath drift = Soft(false, [new(x - half, y + .3f), new(x - half * .3f, y - .14f), new(x + half * .4f, y - .1f),
                new(x + half, y + .34f)]);
            using (brush.At(0, .12f)) brush.Trace(drift, Palette.Dark(ash, .28f), .16f, .55f);
            brush.Trace(drift, Palette.Light(ash, .4f), .14f, .75f);
        }

        foreach (int side in Sides)
        {
            // Over the first four bends the rill moves outwards from about 1.3 to 1.3 + 3 * .95 =
            // 4.15. MathF.Min then holds it there and the sine sways it by at most .25, which
            // leaves the middle to the flat stones.
            SKPoint[] bends = new SKPoint[14];
            for (int i = 0; i < bends.Length; i++)
                bends[i] = new(side * (1.3f + MathF.Min(i, 3) * .95f + dice.Roll(-.3f, .3f) + (i > 3 ? .25f * MathF.Sin(i * 1.9f) : 0)),
                    -16 + i * 1.75f);
            using SKPath rill = Soft(false, bends);
            // Four strokes follow one path from the widest to the narrowest, so each leaves a rim
            // of the one before. In another order the wide ones would cover the narrow.
            brush.Trace(rill, Palette.Dark(ash, .5f), .95f, .7f);
            brush.Trace(rill, 0xD8482A, .6f);
            brush.Trace(rill, Lava, .42f);
            brush.Trace(rill, Palette.Butter, .14f, .9f);
        }

        for (int i = 0; i < 24; i++)
        {
            // The sine bends the way, and (i % 2 - .5f) * .75f sets the stones .375 to either side
            // of it by turns, like footsteps.
            float y = -13.4f + i * .82f, x = MathF.Sin(i * .55f) * .9f + (i % 2 - .5f) * .75f;
            brush.Slab(ref dice, x, y, dice.Roll(.42f, .6f), dice.Roll(.3f, .4f), Palette.Mix(ash, Colors.Wall, .55f), 7);
        }

        for (int i = 0; i < 70; i++) brush.Disc(dice.Roll(-5, 5), dice.Roll(-15, 5), dice.Roll(.03f, .08f), i % 3 == 0 ? Lava : Palette.Dark(ash),
            .8f);
    }

    protected override void Gap(RoomKit room, int side, int place)
    {
        const uint Coal = 0x5A3A58;
        // The fourth number of each point is the thickness, which falls from .34 to .05 up the
        // trunk. The two limbs below start inside the trunk, at heights 1.4 and 2, so their ends
        // don't show.
        room.Bent(Coal, Coal, new(side * .3f, 0, 0, .34f), new(side * .2f, 1.3f, 0, .24f), new(side * .45f, 2.6f, 0, .16f),
            new(side * .2f, 3.9f, 0, .05f));
        room.Bent(Coal, Coal, new(side * .25f, 1.4f, 0, .16f), new(-side * .35f, 2.1f, .1f, .11f), new(-side * .5f, 3, .1f, .04f));
        room.Bent(Coal, Coal, new(side * .4f, 2, 0, .14f), new(side * 1, 2.7f, .1f, .09f), new(side * 1.1f, 3.4f, .1f, .04f));
        room.Boulder(V(-side * .3f, 0, .7f), V(.8f, .5f, .7f), Coal, Lava);
    }
}
