/*
 * Builds a hall over fire on top of the Peak base: a giant's stove, columns and braziers at the
 * gate, crags along the sides, and a slab bridge for a floor. Milestone uses Pot twice. Wing
 * leaves the first two places to the base class and builds the later ones from Crag, which adds
 * its own Bubble, and Shimmer. PaintMiddle paints the fiery ground first and the slabs and posts
 * over it, so the fire shows in the joints.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>A bridge over the fire.</summary>
internal sealed class FireBridge() : Peak(new(0xB8846C, 0xA86050, 0x885888, 0xFFC080, 0xFFD25A))
{
    protected override bool LeadsDeep => true;

    protected override float HallWidth => 7.6f;

    /// <summary>Dinner for somebody who eats three oxen and never pays.</summary>
    public override void Milestone(RoomKit room)
    {
        const uint Iron = 0x5A4C70;
        // The top lies at .95 + .95 = 1.9, the height at which both pots are set.
        room.Box(V(0, .95f, 0), V(4.2f, 1.9f, 1.3f), Iron, .12f, 0x8A7CA8);
        room.Box(V(1.55f, 2.8f, -.45f), V(.6f, 2, .5f), Iron, .08f, 0x8A7CA8);
        // The fire gets a stronger light (1.35) than the grate before it (.95), hence two scopes.
        // Depths rise from .68 for the fire to .71 for the bars and .72 for the sill.
        using (room.Shining(1.35f))
            foreach (int side in Sides) room.Doorway(V(side * 1, .4f, .68f), 1.35f, 1.1f, Palette.Butter, 0xE8542A);
        using (room.Shining(.95f))
            foreach (int side in Sides)
            {
                for (int i = -2; i <= 2; i++) room.Plate(V(side + i * .26f, .9f, .71f), .09f, 1, 0x3A2E4A);
                room.Plate(V(side, .36f, .72f), 1.5f, .13f, Palette.BrassDark, Palette.Lamp);
            }

        Pot(room, V(-1.1f, 1.9f, .1f), .78f, Palette.Coral, 0x9CCB5A);
        Pot(room, V(.35f, 1.9f, .1f), .6f, Palette.Teal, 0xFFB45A);
        // The bone starts at 2.6, below the big pot's rim at about 2.74, so it seems to stick out
        // of the soup. The two balls sit on either side of its upper end at x -.6.
        room.Bent(Palette.Bone, Palette.Paper, new(-1, 2.6f, .2f, .12f), new(-.75f, 3.2f, .2f, .1f), new(-.6f, 3.5f, .2f, .13f));
        room.Ball(V(-.72f, 3.58f, .2f), .15f, Palette.Paper, 8, 6);
        room.Ball(V(-.48f, 3.55f, .2f), .15f, Palette.Paper, 8, 6);
        room.Effect("Steam", -1, 2.8f, .5f, 1.6f);
        room.Fill(0, 1.4f, 2.4f, Lava, 1.2f, 1.3f);
    }

    protected override void FlankGate(RoomKit room)
    {
        foreach (int side in Sides)
        {
            Columns(room, side * 3.7f, Stage.Far + 1.2f, side, 4.4f);
            room.Brazier(V(side * 2.3f, 0, Stage.Far + 2), Colors.Wall, isCold: false);
        }
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        if (place < 2)
        {
            base.Wing(room, side, place);
            return;
        }

        // Large and small crags alternate by IsEven, and both kinds get a shimmer.
        Crag(room, side, IsEven(side, place));
        Shimmer(room, side);
    }

    /// <summary>Long slabs from rail to rail, and the fire below.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        const float Half = 3.55f, High = 1.5f;
        uint stone = Colors.Floor;
        brush.Veil(-Half - 1.2f, -16, 1.2f, 24, 0x8A2A2A, .5f, .5f);
        // This lies under the whole bridge; the gaps left between slabs let it through.
        brush.Block(-Half - .25f, -17, Half * 2 + .75f, 26, 0, 0x6A2A3A, .85f);
        for (int row = 0; row < 17; row++)
        {
            // The joint moves through -1.3, 0 and 1.3 from row to row, give or take .2, so joints
            // in neighbouring rows don't line up.
            float y = Stage.Far + row * High, cut = (row % 3 - 1) * 1.3f + dice.Roll(-.2f, .2f);
            // Both outer edges are rolled while the list is built, before the colours and cracks
            // of either slab. Splitting this up would change the order of rolls.
            foreach ((float from, float to) in (ReadOnlySpan<(float, float)>)[(-Half - dice.Roll(0, .25f), cut), (cut, Half + dice.Roll(0, .25f))])
            {
                uint color = Palette.Mix(stone, Colors.Wall, dice.Roll(0, .35f));
                // Dark, light and plain blocks are stacked, the later ones smaller, which leaves a
                // lit edge at top left and a shadow at bottom right.
                brush.Block(from + .04f, y + .05f, to - from - .05f, High - .04f, .1f, Palette.Dark(color, .5f));
                brush.Block(from + .04f, y + .03f, to - from - .08f, High - .16f, .1f, Palette.Light(color, .4f));
                brush.Block(from + .1f, y + .11f, to - from - .17f, High - .26f, .08f, color);
                if (dice.OneIn(4)) brush.Crack(ref dice, new(from + .2f, y + .4f), new(to - .2f, y + .9f), .05f, Palette.Dark(color, .5f),
                    Palette.Light(color, .4f));
            }

            foreach (int side in Sides)
            {
                // Posts stand on even rows only, 3 apart, on both sides alike.
                if (row % 2 != 0) continue;
                brush.Block(side * Half - .3f, y + .22f, .66f, .8f, .14f, Palette.Dark(stone, .6f));
                brush.Block(side * Half - .33f, y + .1f, .66f, .74f, .14f, Palette.Light(stone, .45f), Colors.Wall);
                brush.Disc(side * Half, y + .42f, .15f, Lava);
                brush.Disc(side * Half, y + .4f, .08f, Palette.Butter);
            }
        }
    }

    /// <summary>It has cooled just enough to stand in the fire.</summary>
    private void Crag(RoomKit room, int side, bool isLarge)
    {
        room.Boulder(V(side * .3f, -.1f, 0), isLarge ? V(1.1f, 1.5f, 1.1f) : V(.8f, .5f, .8f), Palette.Dark(Colors.Wall, .2f));
        // The delay keeps bubbles out of step: small crags get -.3 and .3 by side, large ones .1
        // and .7.
        Bubble(room, side, isLarge ? .4f : 0);
    }

    private static void Bubble(RoomKit room, int side, float late)
    {
        using LightScope light = room.Shining(1.3f);
        using PieceScope part = room.Alive(V(0, .05f, 1), Movement.Stream(1.1f, 5, side * .3f + late));
        room.Oval(V(0, .05f, 1), .28f, .28f, Palette.Butter, 7, Lava);
    }

    private static void Pot(RoomKit room, Vector3 foot, float radius, uint color, uint soup)
    {
        // The profile goes out to a lip at 1.08 of the radius and back in to .9, which gives the
        // rim its thickness.
        room.Turned(foot, [new(radius * .8f, 0), new(radius, radius * .4f), new(radius * .95f, radius), new(radius * 1.08f, radius * 1.08f),
            new(radius * .9f, radius)], color, 16, Palette.Light(color, .35f));
        // The soup lies at .95 of the radius above the foot, below the lip. Its thickness and the
        // size of the handles are fixed and don't grow with the pot.
        room.Ball(foot + V(0, radius * .95f, 0), V(radius * .9f, .08f, radius * .9f), soup, 14, 4, top: Palette.Light(soup, .4f));
        foreach (int side in Sides) room.Ball(foot + V(side * radius * 1.1f, radius * .7f, 0), V(.16f, .1f, .12f), Palette.Dark(color, .2f), 7, 5);
    }
}
