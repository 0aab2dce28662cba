/*
 * Builds the set piece that marks a milestone in a woodland dungeon: a post of crooked signs, a
 * loaded cart with two sheep, or a stack of drums. Milestone picks one by Variant, and the chosen
 * builder adds shapes and lights straight to the room it is given, with Sheep and Drum as helpers
 * for repeated figures. Position, tilt, movement and lighting come from scopes opened on the room,
 * so a shape must be added while its scope is still open.
 */
using System.Numerics;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

internal partial class Woods
{
    public override void Milestone(RoomKit room)
    {
        // Road and Pools are tested by name; whatever else Variant holds ends at the drums.
        if (Variant == Variant.Road) WrongTurn(room);
        else if (Variant == Variant.Pools) BorrowedCart(room);
        else Drums(room);
    }

    /// <summary>Each sign was put up by somebody who was lost.</summary>
    private static void WrongTurn(RoomKit room)
    {
        ReadOnlySpan<uint> paints = [Palette.Coral, Palette.Sand, Palette.Sky, Palette.Butter, Palette.Leaf, Palette.Sand];
        room.Rod(V(0, 0, 0), V(.1f, 3.05f, 0), .19f, .15f, Palette.Oak, 8, Palette.Maple);
        for (int i = 0; i < paints.Length; i++)
        {
            // Even signs get -1 and odd ones 1, so they point left and right in turn. Heights
            // climb from .62 to 2.62, below the post's top at 3.05, and the tilt varies: -.04 for
            // the first, .1 for the second, -.24 for the third.
            float way = i % 2 * 2 - 1;
            using Scope scope = room.Tilted(V(way * .15f, .62f + i * .4f, .25f), way * .12f - i % 3 * .1f + .08f);
            using LightScope light = room.Shining(.95f);
            // Multiplying both x and y by way gives a half turn instead of a mirror image, which
            // keeps the corners in the same winding order. This board is a little larger than the
            // painted one and .02 behind it, so it shows as a rim.
            room.Patch(V(way * .75f, -.04f, -.02f), [new(way * 1.14f, 0), new(way * .8f, way * .27f), new(-way * 1.05f, way * .27f),
                new(-way * 1.05f, -way * .27f),
                new(way * .8f, -way * .27f)], Palette.Walnut);
            room.Patch(V(way * .75f, 0, 0), [new(way * 1.08f, 0), new(way * .76f, way * .22f), new(-way, way * .22f), new(-way, -way * .22f),
                new(way * .76f, -way * .22f)],
                paints[i], Palette.Light(paints[i], .2f));
            for (int k = 0; k < 3; k++) room.Plate(V(way * .75f + (k - 1) * .4f, 0, .02f), .26f, .07f, Palette.Walnut);
        }

        room.Owl(V(.1f, 3, 0), Palette.Mauve, .8f);
        // The square of i pulls the outer stones back: z is .25 in the middle, .19 beside it and
        // .01 at the ends, a curve around the post's foot.
        for (int i = -2; i <= 2; i++) room.Boulder(V(i * .38f, 0, .25f - i * i * .06f), V(.6f, .38f, .5f), Palette.Stone);
        using (room.Alive(V(-1.5f, 2.9f, .4f), Movement.Sway(8, 3))) room.HungLantern(V(-1.5f, 2.1f, .4f), 2.9f);
        room.Fill(-.6f, 2.4f, 2, Palette.Lamp, .9f, 1.2f);
    }

    /// <summary>The sheep are part of what was borrowed.</summary>
    private static void BorrowedCart(RoomKit room)
    {
        // Boxes are placed by their centre, so this bed tops out at 1 + .1 = 1.1, the height at
        // which the sack, crate and barrel stand.
        room.Box(V(0, 1, 0), V(3.5f, .2f, 1.4f), Palette.Oak, .04f, Palette.Maple);
        foreach (float y in (ReadOnlySpan<float>)[1.25f, 1.6f]) room.Box(V(0, y, .68f), V(3.6f, .24f, .1f), Palette.Oak, .04f, Palette.Sand);
        for (int i = -2; i <= 2; i++) room.Box(V(i * .85f, 1.4f, .76f), V(.14f, .8f, .1f), Palette.Walnut, .02f);
        using (room.Shining(.95f))
            foreach (int side in Sides)
            {
                Vector3 hub = V(side * 1.1f, .72f, .92f);
                room.Hoop(hub, .62f, .17f, Palette.Walnut, 16);
                // Each stroke crosses the whole hub, from -.58 to .58, so four of them at steps of
                // 45 degrees make eight spokes.
                for (int i = 0; i < 4; i++)
                    using (room.Tilted(hub, i * MathF.PI / 4)) room.Stroke(V(-.58f, 0, .01f), 1.16f, 0, .09f, Palette.Maple);
                room.Oval(hub + V(0, 0, .02f), .24f, .24f, Palette.Lamp, 8);
            }

        room.Sack(-1.35f, 1.1f, 0, 1.25f);
        room.Crate(-.7f, 1.1f, -.25f, 1);
        room.Barrel(1.4f, 1.1f, -.1f);
        // Each sheep has its own movement scope with an offset of side * .3, which keeps the two
        // from peeking in unison.
        foreach (int side in Sides)
            using (room.Alive(V(.35f + side * .42f, 1.6f, .2f), Movement.Peek(.16f, 2, side * .3f))) Sheep(room,
                V(.35f + side * .42f, 2 + side * .1f, .1f));
        room.Fire(V(2.1f, 0, 1), .8f);
        room.Fill(.5f, 2.8f, 2.4f, 0xFFB060, 1, 1.3f);
    }

    private static void Sheep(RoomKit room, Vector3 at)
    {
        room.Ball(at, V(.5f, .46f, .4f), 0xD8CCD8, 10, 7, top: Palette.White);
        using LightScope light = room.Shining();
        // The flat ovals are layered by depth in front of the body, whose front is at .4: wool .4,
        // ears .41, face .42, eyes .44, pupils .45. Equal depths would leave their order
        // undecided.
        room.Oval(at + V(0, -.06f, .42f), .44f, .5f, Palette.Plum, 10);
        room.Oval(at + V(0, .22f, .4f), .52f, .3f, Palette.White, 9);
        foreach (int side in Sides)
        {
            room.Oval(at + V(side * .33f, 0, .41f), .28f, .15f, Palette.Plum, 7);
            room.Oval(at + V(side * .11f, -.04f, .44f), .12f, .14f, Palette.White, 7);
            room.Oval(at + V(side * .1f, -.05f, .45f), .06f, .08f, Palette.Ink, 5);
        }
    }

    /// <summary>They are heard as far as the inn, mostly at night.</summary>
    private static void Drums(RoomKit room)
    {
        room.Ball(V(0, -.2f, -.1f), V(2.3f, .9f, 1), 0x7A6A50, 14, 6, top: 0xA89868);
        Drum(room, V(0, .55f, 0), 1.2f, 1.15f, Palette.Coral);
        // The lower drum's skin lies at .55 + 1.15 + .04 = 1.74, so a foot at 1.72 sinks this one
        // slightly and leaves no gap. Changing the lower drum's height means moving this one and
        // the sticks.
        Drum(room, V(0, 1.72f, 0), .85f, .9f, Palette.Honey);
        foreach (int side in Sides)
        {
            Drum(room, V(side * 1.6f, .2f, .4f), .62f, .95f, side < 0 ? Palette.Teal : Palette.Violet);
            room.Rod(V(side * .25f, 2.75f, .3f), V(side * .95f, 3.25f, .35f), .06f, .05f, Palette.Maple, 5);
            room.Ball(V(side * .2f, 2.72f, .3f), .17f, Palette.Paper, 8, 6);
            room.Rod(V(side * 2.25f, 0, .2f), V(side * 2.25f, 2, .2f), .09f, .08f, Palette.Oak, 6);
            room.Fire(V(side * 2.25f, 1.95f, .2f), .8f);
        }

        room.Fill(0, 2.8f, 2.4f, 0xFFB060, 1.1f, 1.4f);
    }

    private static void Drum(RoomKit room, Vector3 foot, float radius, float high, uint color)
    {
        // The profile pairs radius with height: it bulges to 1.06 of the radius halfway up and
        // ends at radius 0, which closes the top with a skin.
        room.Turned(foot, [new(radius, 0), new(radius * 1.06f, high * .5f), new(radius, high), new(radius * .94f, high + .04f), new(0, high + .04f)],
            color, 18,
            Palette.Paper);
        using LightScope light = room.Shining(.95f);
        // Seven turns from -1.2 to 1.2 decorate the front of the drum and leave its back plain.
        // The triangles stand at 1.07 and 1.08 of the radius, just outside the 1.06 bulge, or the
        // drum would swallow them.
        for (int i = -3; i <= 3; i++)
            using (room.At(foot, V(0, i * .4f, 0)))
            {
                room.Peak(V(0, .12f, radius * 1.07f), radius * .38f, high * .76f, Palette.Butter);
                room.Peak(V(0, .2f, radius * 1.08f), radius * .26f, high * .5f, Palette.Dark(color, .2f));
            }
    }
}
