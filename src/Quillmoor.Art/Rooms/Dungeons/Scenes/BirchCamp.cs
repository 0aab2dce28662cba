/*
 * Turns a Woods room into a camp by a brook: the base class gets the colours and the wish for
 * birches, and the overrides supply the tent, a loaded cart and the ground. Landmark and Milestone
 * place their pieces by fixed numbers that lean on one another, such as the cart's floor and the
 * goods on it. PaintMiddle paints from the bottom layer up, bare earth, water, then stones.
 * Milestone calls Sheep once for each side.
 */
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>A goblins' camp among birches.</summary>
internal sealed class BirchCamp() : Woods(new(0x62A488, 0x3E8484, 0x6470B0, 0xC8E0FF, 0x5FC0A0, (0x7C90D0, 0x282B62)))
{
    protected override bool HasBirches => true;

    public override void Landmark(RoomKit room)
    {
        room.Turned(V(0, 0, -.1f), [new(1.75f, 0), new(1.25f, 1.1f)], 0xC8584A, 8, Palette.Coral);
        // Takes over at height 1.1 with the radius of 1.25 that the lower wall ends with, so the
        // two join without a step.
        room.Turned(V(0, 1.1f, -.1f), [new(1.25f, 0), new(.6f, 1.15f), new(.1f, 2.1f)], Palette.Sand, 8, Palette.Paper);
        using (room.Shining(.9f))
        {
            // The opening leans back with the lower wall, which goes in by .5 over a height of
            // 1.1, a slope of about .43 radians. Its z of 1.7 keeps it just before the wall's foot
            // at -.1 + 1.75 = 1.65.
            using (room.At(V(0, 0, 1.7f), V(-.42f, 0, 0))) room.Peak(default, 1.2f, 2.1f, 0xFFA850, Palette.Ink);
            // Each outer pole starts .08 on the far side of the middle and runs .5 across, so the
            // poles cross just above the tent's top. i * i * .3f makes the outer ones rise .5 and
            // the middle one .8.
            for (int i = -1; i <= 1; i++) room.Stroke(V(-i * .08f, 3, -.1f), i * .5f, .8f - i * i * .3f, .09f, Palette.Oak);
            using (room.Alive(V(0, 3.6f, 0), Movement.Sway(9, 6)))
            using (room.Tilted(V(0, 3.5f, 0), -MathF.PI / 2)) room.Peak(default, .34f, .7f, Palette.Leaf);
        }

        room.Fire(V(1.45f, 0, 1.4f), 1);
        room.Fill(1, 3, 2.6f, 0xFFA050, 1.3f, 1.3f);
    }

    /// <summary>The sheep are part of what was borrowed.</summary>
    public override void Milestone(RoomKit room)
    {
        room.Box(V(0, 1, 0), V(3.5f, .2f, 1.4f), Palette.Oak, .04f, Palette.Maple);
        foreach (float y in (ReadOnlySpan<float>)[1.25f, 1.6f]) room.Box(V(0, y, .68f), V(3.6f, .24f, .1f), Palette.Oak, .04f, Palette.Sand);
        for (int i = -2; i <= 2; i++) room.Box(V(i * .85f, 1.4f, .76f), V(.14f, .8f, .1f), Palette.Walnut, .02f);
        using (room.Shining(.95f))
            foreach (int side in Sides)
            {
                Vector3 hub = V(side * 1.1f, .72f, .92f);
                room.Hoop(hub, .62f, .17f, Palette.Walnut, 16);
                // Each stroke runs through the hub from -.58 to .58 and so makes two spokes. Four
                // of them, an eighth of a turn apart, give eight.
                for (int i = 0; i < 4; i++)
                    using (room.Tilted(hub, i * MathF.PI / 4)) room.Stroke(V(-.58f, 0, .01f), 1.16f, 0, .09f, Palette.Maple);
                room.Oval(hub + V(0, 0, .02f), .24f, .24f, Palette.Lamp, 8);
            }

        // The cart's floor is centred on y = 1 and .2 thick, so its top is at 1.1, where the sack,
        // crate and barrel stand.
        room.Sack(-1.35f, 1.1f, 0, 1.25f);
        room.Crate(-.7f, 1.1f, -.25f, 1);
        room.Barrel(1.4f, 1.1f, -.1f);
        foreach (int side in Sides)
            using (room.Alive(V(.35f + side * .42f, 1.6f, .2f), Movement.Peek(.16f, 2, side * .3f))) Sheep(room,
                V(.35f + side * .42f, 2 + side * .1f, .1f));
        room.Fire(V(2.1f, 0, 1), .8f);
        room.Fill(.5f, 2.8f, 2.4f, 0xFFB060, 1, 1.3f);
    }

    /// <summary>A brook with stepping stones, and the ground that goblins have trodden bare around their fire.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint earth = 0xA89888;
        using (SKPath bare = Lump(ref dice, .4f, -12.2f, 3.8f, 2.9f, .1f, 12))
        {
            brush.Outline(bare, Palette.Dark(Colors.Floor, .25f), .12f, .4f);
            brush.Shape(bare, Palette.Light(earth, .2f), earth, 0);
        }

        // Firelight on the ground. Its x nearly matches the 1.45 of the fire in Landmark, so move
        // the two together.
        brush.Glow(1.5f, -13.6f, 3.4f, 0xFFA050, .6f);
        using SKPath brook = Soft(true, [new(-9, -8.2f), new(-5, -7.4f), new(-2, -5.2f), new(1, -4.6f), new(4, -2.9f), new(9, -2.6f), new(9, .4f),
            new(4, -.2f),
            new(1, -2), new(-2.2f, -2.7f), new(-5, -4.9f), new(-9, -5.6f)]);
        brush.Puddle(brook, Water, 0xD8F8FF, earth);
        // Waves are rolled around a line that falls with the brook, .42 down for each 1 across,
        // and may reach past its banks. Inside keeps them to the water.
        using (brush.Inside(brook))
            for (int i = 0; i < 26; i++)
            {
                float x = dice.Roll(-6, 6), y = -4.4f + x * .42f + dice.Roll(-1.1f, 1.1f), half = dice.Roll(.25f, .7f);
                using SKPath wave = Soft(false, [new(x - half, y - half * .4f), new(x, y + .04f), new(x + half, y + half * .4f)]);
                brush.Trace(wave, Palette.White, .05f, .6f);
            }

        // The stones cross the brook from y = -5.2 to -2.05, and x goes -.6, 0, -.4, .2, so they
        // lie to the left and right by turns.
        for (int i = 0; i < 4; i++) brush.Slab(ref dice, -.6f + i % 2 * .5f + i * .1f, -5.2f + i * 1.05f, .5f, .34f, Palette.Stone, 9);
        for (int i = 0; i < 30; i++)
        {
            float x = -6 + i * .42f, y = -4.2f + x * .42f + (i % 2 == 0 ? -1.75f : 1.55f) + dice.Roll(-.15f, .15f);
            // Even i lie along the upper bank and odd i along the lower. Those within 1.4 of the
            // middle, i = 11 to 17, are left out, so that the way over the stepping stones stays
            // open.
            if (MathF.Abs(x) > 1.4f) brush.Slab(ref dice, x, y, dice.Roll(.12f, .3f), dice.Roll(.1f, .2f),
                Palette.Mix(Palette.Stone, Colors.Floor, .3f), 7);
        }
    }

    private static void Sheep(RoomKit room, Vector3 at)
    {
        room.Ball(at, V(.5f, .46f, .4f), 0xD8CCD8, 10, 7, top: Palette.White);
        using LightScope light = room.Shining();
        // The face is laid before the ball's front at z = .4 in thin layers, up to .44 for the
        // white of the eyes and .45 for the pupils. Keep that order, or the eyes vanish.
        room.Oval(at + V(0, -.06f, .42f), .44f, .5f, Palette.Plum, 10);
        room.Oval(at + V(0, .22f, .4f), .52f, .3f, Palette.White, 9);
        foreach (int side in Sides)
        {
            room.Oval(at + V(side * .33f, 0, .41f), .28f, .15f, Palette.Plum, 7);
            room.Oval(at + V(side * .11f, -.04f, .44f), .12f, .14f, Palette.White, 7);
            room.Oval(at + V(side * .1f, -.05f, .45f), .06f, .08f, Palette.Ink, 5);
        }
    }
}
