/*
 * Builds the large piece that marks a stage of the way through a fire mountain: a bomb with powder
 * kegs, a rack of rockets or a stove. Milestone chooses one by Variant, and the three builders are
 * static, so they don't depend on the theme's colours. Kitchen also uses Pot for its two pans and
 * takes Lava from the other half of the class. Each builder ends with a fill light to suit its
 * piece.
 */
using System.Numerics;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

internal partial class Peak
{
    public override void Milestone(RoomKit room)
    {
        // Road and Pools have pieces of their own, and any other variant gets the kitchen.
        if (Variant == Variant.Road) PowderStore(room);
        else if (Variant == Variant.Pools) Rockets(room);
        else Kitchen(room);
    }

    /// <summary>Kept next to a volcano, because it is dry here.</summary>
    private static void PowderStore(RoomKit room)
    {
        const uint Iron = 0x4A4468;
        room.Ball(V(0, 1.35f, -.1f), V(1.4f, 1.4f, 1), Iron, 20, 12, top: 0x8A84B8);
        room.Turned(V(0, 2.6f, -.1f), [new(.42f, 0), new(.42f, .35f), new(0, .36f)], Iron, 10, Palette.Steel);
        room.Bent(Palette.Sand, Palette.Paper, new(0, 2.9f, -.1f, .08f), new(.2f, 3.3f, 0, .07f), new(.65f, 3.35f, .1f, .06f));
        // The spark sits just past the fuse's last point at (.65, 3.35), and its pulse is centred
        // on the same spot, so it swells in place. Move all three together.
        using (room.Shining(1.4f))
        using (room.Alive(V(.7f, 3.35f, .2f), Movement.Pulse(.3f, 17))) room.Star(V(.7f, 3.35f, .2f), .42f, Palette.Butter, 8, .45f, Palette.Coral);
        using (room.Shining())
        {
            room.Oval(V(-.45f, 1.9f, .85f), .5f, .34f, 0xB8B4E0, 10);
            // The skull is flat paper at depths .92 and .93 with the eyes at .95, so they stay in
            // front of it.
            room.Oval(V(0, 1.2f, .92f), .95f, .85f, Palette.Paper, 12);
            room.Plate(V(0, .82f, .93f), .5f, .34f, Palette.Paper);
            foreach (int side in Sides) room.Oval(V(side * .2f, 1.18f, .95f), .26f, .28f, Iron, 8);
        }

        foreach (int side in Sides)
        {
            // Two kegs stand at 1.75 and 2.25, and the third, 2 from the middle, rests between
            // them at .95, just above their height of .93.
            for (int i = 0; i < 3; i++)
            {
                (float x, float y) = (side * (1.75f + (i == 1 ? .5f : 0) - (i == 2 ? -.25f : 0)), i == 2 ? .95f : 0);
                room.Turned(V(x, y, .4f), [new(.38f, 0), new(.46f, .45f), new(.38f, .92f), new(0, .93f)], 0xC2453E, 12, Palette.Coral);
                using (room.Shining(.95f)) room.Hoop(V(x, y + .46f, .86f), .17f, .07f, Palette.Paper, 10);
            }
        }

        room.Fill(0, 3, 2.2f, Palette.Lamp, 1, 1.3f);
    }

    /// <summary>They are meant to frighten people. People bring blankets and watch.</summary>
    private static void Rockets(RoomKit room)
    {
        ReadOnlySpan<uint> paints = [Palette.Teal, Palette.Coral, Palette.Lamp, Palette.Violet, Palette.Leaf];
        for (int i = 0; i < paints.Length; i++)
        {
            // The distance from the middle rocket is 2, 1, 0, 1, 2, which gives heights of 1.36,
            // 1.68, 2, 1.68 and 1.36. Outer rockets also stand further back and lean outwards.
            int far = Math.Abs(i - 2);
            float tall = 2 - far * .32f;
            using Scope scope = room.Tilted(V((i - 2) * .82f, .35f, .1f - far * .08f), -(i - 2) * .07f);
            room.Rod(V(0, -.3f, -.1f), V(0, .9f, -.1f), .05f, .05f, Palette.Maple, 5);
            // The body is straight up to tall and then widens from .33 to .44, so the cone
            // overhangs it before it narrows to a point.
            room.Turned([new(.3f, .15f), new(.33f, .4f), new(.33f, tall), new(.44f, tall), new(.2f, tall + .45f), new(0, tall + .72f)], paints[i], 12,
                Palette.Light(paints[i], .5f));
            using LightScope light = room.Shining(.95f);
            // The first stripe is fixed at .55 and the gap grows with the rocket: the tallest has
            // stripes at .55, 1.07 and 1.59.
            for (int k = 0; k < 3; k++) room.Plate(V(0, .55f + k * tall * .26f, .34f), .52f, .13f, Palette.Paper);
            room.Star(V(0, tall * .92f, .36f), .2f, Palette.Butter);
        }

        foreach (float y in (ReadOnlySpan<float>)[.5f, 1.2f]) room.Box(V(0, y, .45f), V(4.3f, .16f, .14f), Palette.Oak, .04f, Palette.Maple);
        foreach (int side in Sides) room.Box(V(side * 2.1f, .75f, .4f), V(.2f, 1.5f, .3f), Palette.Walnut, .04f, Palette.Oak);
        room.Fill(0, 2.6f, 2.2f, Palette.Lamp, 1, 1.3f);
    }

    /// <summary>Dinner for somebody who eats three oxen and never pays.</summary>
    private static void Kitchen(RoomKit room)
    {
        const uint Iron = 0x5A4C70;
        room.Box(V(0, .95f, 0), V(4.2f, 1.9f, 1.3f), Iron, .12f, 0x8A7CA8);
        room.Box(V(1.55f, 2.8f, -.45f), V(.6f, 2, .5f), Iron, .08f, 0x8A7CA8);
        using (room.Shining(1.35f))
            foreach (int side in Sides) room.Doorway(V(side * 1, .4f, .68f), 1.35f, 1.1f, Palette.Butter, 0xE8542A);
        using (room.Shining(.95f))
            foreach (int side in Sides)
            {
                // Five bars from -.52 to .52 stand at .71, in front of the glowing door at .68, so
                // the fire shows between them.
                for (int i = -2; i <= 2; i++) room.Plate(V(side + i * .26f, .9f, .71f), .09f, 1, 0x3A2E4A);
                room.Plate(V(side, .36f, .72f), 1.5f, .13f, Palette.BrassDark, Palette.Lamp);
            }

        // The stove is 1.9 high, and both pots have their foot at that height. The bone and the
        // steam below are placed by hand over this first pot and have to follow if it moves.
        Pot(room, V(-1.1f, 1.9f, .1f), .78f, Palette.Coral, 0x9CCB5A);
        Pot(room, V(.35f, 1.9f, .1f), .6f, Palette.Teal, 0xFFB45A);
        room.Bent(Palette.Bone, Palette.Paper, new(-1, 2.6f, .2f, .12f), new(-.75f, 3.2f, .2f, .1f), new(-.6f, 3.5f, .2f, .13f));
        // Two small balls side by side make the knuckle at the bone's upper end.
        room.Ball(V(-.72f, 3.58f, .2f), .15f, Palette.Paper, 8, 6);
        room.Ball(V(-.48f, 3.55f, .2f), .15f, Palette.Paper, 8, 6);
        room.Effect("Steam", -1, 2.8f, .5f, 1.6f);
        room.Fill(0, 1.4f, 2.4f, Lava, 1.2f, 1.3f);
    }

    private static void Pot(RoomKit room, Vector3 foot, float radius, uint color, uint soup)
    {
        // The outline is given in shares of the radius, so one shape serves both pots. The last
        // point turns back inside the rim and gives the wall its thickness.
        room.Turned(foot, [new(radius * .8f, 0), new(radius, radius * .4f), new(radius * .95f, radius), new(radius * 1.08f, radius * 1.08f),
            new(radius * .9f, radius)], color, 16, Palette.Light(color, .35f));
        // The soup lies at .95 of the radius, below the rim at 1.08: in the pot of .6 that is .57
        // against .65. It is as wide as the inner edge, so no gap opens around it.
        room.Ball(foot + V(0, radius * .95f, 0), V(radius * .9f, .08f, radius * .9f), soup, 14, 4, top: Palette.Light(soup, .4f));
        foreach (int side in Sides) room.Ball(foot + V(side * radius * 1.1f, radius * .7f, 0), V(.16f, .1f, .12f), Palette.Dark(color, .2f), 7, 5);
    }
}
