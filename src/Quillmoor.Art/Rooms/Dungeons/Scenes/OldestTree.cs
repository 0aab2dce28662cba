/*
 * Furnishes a wood of huge roots by overriding hooks of Woods: a stack of drums between two fires
 * as the milestone, arching roots with lanterns beside the gate, and painted roots spreading over
 * the middle. Drum is the shared builder for the four drums of the milestone. Bark and Colors come
 * from the base class and tie the solid roots to the painted ones. The small property overrides
 * only set switches and amounts for the base class.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>The roots of the oldest tree, in autumn.</summary>
internal sealed class OldestTree() : Woods(new(0xC0A860, 0xC07848, 0x8470A0, 0xFFD0A0, 0xF0A040, (0xFFD090, 0xA05C9C)))
{
    protected override bool LeadsDeep => true;

    protected override bool HasEyes => true;

    protected override bool HasFlowers => false;

    protected override int FallenLeaves => 110;

    protected override (float Apart, float Thicker) Trees => (1.5f, .14f);

    /// <summary>They are heard as far as the inn, mostly at night.</summary>
    public override void Milestone(RoomKit room)
    {
        // The mound reaches up to about .7, so the big drum with its foot at .55 is bedded in it.
        room.Ball(V(0, -.2f, -.1f), V(2.3f, .9f, 1), 0x7A6A50, 14, 6, top: 0xA89868);
        Drum(room, V(0, .55f, 0), 1.2f, 1.15f, Palette.Coral);
        // The lid of the drum below ends at .55 + 1.15 + .04 = 1.74, so a foot at 1.72 sinks in by
        // .02 and leaves no slit.
        Drum(room, V(0, 1.72f, 0), .85f, .9f, Palette.Honey);
        foreach (int side in Sides)
        {
            Drum(room, V(side * 1.6f, .2f, .4f), .62f, .95f, side < 0 ? Palette.Teal : Palette.Violet);
            room.Rod(V(side * .25f, 2.75f, .3f), V(side * .95f, 3.25f, .35f), .06f, .05f, Palette.Maple, 5);
            // The heads of the drumsticks touch the upper skin, which lies at 1.72 + .9 + .04 =
            // 2.66.
            room.Ball(V(side * .2f, 2.72f, .3f), .17f, Palette.Paper, 8, 6);
            room.Rod(V(side * 2.25f, 0, .2f), V(side * 2.25f, 2, .2f), .09f, .08f, Palette.Oak, 6);
            room.Fire(V(side * 2.25f, 1.95f, .2f), .8f);
        }

        room.Fill(0, 2.8f, 2.4f, 0xFFB060, 1.1f, 1.4f);
    }

    protected override void FlankGate(RoomKit room)
    {
        foreach (int side in Sides)
        {
            // old roots that one could walk under
            room.Bent(Bark, Palette.Light(Bark, .2f), new(side * 1.6f, 2.6f, Stage.Far, .5f), new(side * 3, 3.3f, Stage.Far + .8f, .42f),
                new(side * 4.3f, 2, Stage.Far + 1.6f, .36f), new(side * 4.7f, -.2f, Stage.Far + 2, .34f));
            // Each root point is x, y, z and thickness. Both roots thin out on their way and end
            // below the floor, at -.2 and -.1, so that no cut end shows.
            room.Bent(Bark, Palette.Light(Bark, .2f), new(side * 1.8f, 1.2f, Stage.Far + .4f, .4f), new(side * 2.7f, 1.4f, Stage.Far + 1.4f, .3f),
                new(side * 3.3f, -.1f, Stage.Far + 2.3f, .22f));
            // The pivot at 3.2 lies up by the root, .9 above the lantern's own position, so the
            // lantern swings from it instead of turning on the spot.
            using (room.Alive(V(side * 3.1f, 3.2f, Stage.Far + 1), Movement.Sway(7, 3, side * .2f)))
                room.HungLantern(V(side * 3.1f, 2.3f, Stage.Far + 1), 3.2f, side < 0 ? Palette.Lamp : 0xB8F08A);
            room.Fill(side * 3.1f, 2, Stage.Far + 2.2f, Palette.Lamp, .8f, 1.1f);
            if (side > 0) room.Owl(V(3.6f, 3.15f, Stage.Far + 1.3f));
        }
    }

    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint root = Palette.Mix(Bark, Colors.Floor, .42f);
        for (int i = 0; i < 8; i++)
        {
            // way runs from -1 to 1 in steps of 2/7 and never hits 0, so no root lies on the
            // middle line; bend flips between -.35 and .35 to make neighbours wind in opposite
            // ways.
            float way = (i - 3.5f) / 3.5f, bend = (i % 2 * 2 - 1) * .35f, far = MathF.Abs(way);
            SKPoint fork = new(way * 4.3f + bend, -10.8f + far);
            brush.Limb(root, .5f + far * .2f, new(way * 1.1f, -16.4f), new(way * 3 - bend * .5f, -13.4f), fork,
                new(way * 4.8f - bend, -9 + far * 2.5f),
                new(way * 5.4f + bend, -8 + far * dice.Roll(5, 10)));
            // Only the outer four roots (i = 0, 1, 6, 7, where far is 5/7 or 1) split. The branch
            // starts at the very point the main root passes through, so the two join.
            if (far > .5f) brush.Limb(root, .32f, fork, new(way * 3.7f - bend, -7.4f), new(way * 3.9f + bend, -5), new(way * 3.2f, -3.4f));
        }
    }

    private static void Drum(RoomKit room, Vector3 foot, float radius, float high, uint color)
    {
        // The outline is turned about the upright axis: it bulges to 1.06 of the radius at half
        // height, then closes to the centre as the skin.
        room.Turned(foot, [new(radius, 0), new(radius * 1.06f, high * .5f), new(radius, high), new(radius * .94f, high + .04f), new(0, high + .04f)],
            color, 18,
            Palette.Paper);
        using LightScope light = room.Shining(.95f);
        // Seven pennants, .4 radians apart, cover only the front, from -1.2 to 1.2. They stand at
        // 1.07 and 1.08 of the radius, just clear of the bulge at 1.06, with the dark one ahead of
        // the light one. The light scope is opened after the body, so it holds for them alone.
        for (int i = -3; i <= 3; i++)
            using (room.At(foot, V(0, i * .4f, 0)))
            {
                room.Peak(V(0, .12f, radius * 1.07f), radius * .38f, high * .76f, Palette.Butter);
                room.Peak(V(0, .2f, radius * 1.08f), radius * .26f, high * .5f, Palette.Dark(color, .2f));
            }
    }
}
