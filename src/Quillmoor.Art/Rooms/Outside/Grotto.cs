/*
 * Draws the cavern in layers of growing z: rock and back wall, island, dragon, lake, and then the
 * crystals and toadstools on both banks. Arch shapes the roof, the island and the lake bed, and
 * Roof also tells Cavern where to hang its stalactites. Water is the common level: the island,
 * lake, banks and the rocks at the back are all placed from it, while the dragon has a height of
 * its own.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Outside;

/// <summary>As deep as a new player can look: a cavern with a shining lake, and the old dragon on its island. The water's foot is at y 0.</summary>
internal static class Grotto
{
    private const float Wide = 17.5f, High = 7.9f, Water = 1.5f;
    private const uint Rim = 0x3E2448, Rock = 0x6A4A86, Shine = 0x5FD8D0;

    public static void Build(RoomKit room)
    {
        Cavern(room);
        // The island's foot lies .2 under the water line, where the lake, nearer the viewer,
        // covers it.
        room.Skyline(V(0, Water - .2f, .1f), 12.6f, 18, x => 1.15f * Arch(x / 12.6f, .5f) + .06f * MathF.Sin(x * 3), 0x4A3A7A, 0x9A78B0);
        using (room.At(-.2f, 2.9f, .16f)) OldDragon(room);
        Lake(room);
        foreach (int side in Sides)
        {
            uint color = side < 0 ? Palette.Rose : Palette.Violet;
            room.Blot(V(side * 7.3f, Water - .2f, .4f), 3, 1.5f, Rock, 9, Rim);
            for (int i = -2; i <= 2; i++)
                room.Crystal(V(side * 7 + i * .38f, Water + .1f, .45f), 2.7f - MathF.Abs(i) * .7f, .3f - MathF.Abs(i) * .04f, color, -i * .22f);
            for (int i = 0; i < 2; i++) room.Toadstool(V(side * (5.7f - i * .6f), Water + .3f, .4f), 1.15f - i * .45f, Palette.Honey, side * .15f);
        }

        // They fly up to 1 further back, and the rock would cut them off.
        room.Effect("Fireflies", 0, 4.4f, 1.7f);
        room.Effect("Glitter", 2.8f, 2.8f, .7f);
    }

    /// <summary>1 in the middle and 0 at half a width from it; a lower power makes it more of a box.</summary>
    private static float Arch(float share, float power) => MathF.Pow(MathF.Max(0, 1 - 4 * share * share), power);

    private static float Roof(float x) => (High + .14f * MathF.Sin(x * 1.9f)) * Arch(x / Wide, .24f);

    private static void Cavern(RoomKit room)
    {
        // The rim is .8 wider than the cave, so x is scaled back before Roof is asked: the rim's
        // end at 9.15 becomes 8.75, where the roof's arch ends. Unscaled, the arch would drop to 0
        // before the rim does.
        room.Skyline(default, Wide + .8f, 40, x => Roof(x * Wide / (Wide + .8f)) + .35f, Rim, Rim);
        room.Skyline(V(0, 0, .02f), Wide, 40, Roof, 0x58C8D0, 0x34306E);
        for (int i = -5; i <= 5; i++)
            room.Peak(V(i * 1.45f + room.Chance.Roll(-.3f, .3f), Water, .04f), 1.5f, room.Chance.Roll(1.8f, 4), 0x4690B0, 0x44609E);
        for (int i = -8; i <= 8; i++)
        {
            float x = i * .92f + room.Chance.Roll(-.2f, .2f), length = room.Chance.Roll(.6f, 1.1f) * (i % 3 == 0 ? 1.9f : 1);
            // Roots start .15 above the roof line, which hides their flat ends in the rim. Unlike
            // i % 2, i & 1 is never negative, so neighbours alternate between z .06 and .07.
            room.Peak(V(x, Roof(x) + .15f, .06f + (i & 1) * .01f), .8f, -length, Rim, 0x9A78C0);
        }
    }

    private static void Lake(RoomKit room)
    {
        // Half a turn makes the outlines grow downwards from the water line: the lake is 2.55 deep
        // in the middle, down to y -1.05. The foot's colour, Shine, thus ends up at the surface.
        using (room.Tilted(V(0, Water, .3f), MathF.PI))
        {
            room.Skyline(default, Wide + .8f, 24, x => 2.9f * Arch(x / (Wide + .8f), .3f), Rim, Rim);
            room.Skyline(V(0, 0, .02f), Wide, 24, x => 2.55f * Arch(x / Wide, .3f), Shine, 0x2E5A9E);
        }

        room.Ribbon(V(-Wide / 2, Water, .34f), u => new(Wide * u, .05f * MathF.Sin(u * 60)), 60, .12f, 0xD0FFF4);
        for (int i = 0; i < 4; i++)
        {
            Vector3 at = V(i * 2.7f - 4.1f, .75f - i % 2 * .35f, .36f);
            uint color = i % 2 == 0 ? Palette.Honey : Palette.Rose;
            // The tail is a peak laid on its side, its broad end .7 behind the fish's middle and
            // slightly further back, so that the body covers the tip.
            using (room.Tilted(at - V(.7f, 0, .01f), -MathF.PI / 2)) room.Peak(default, .45f, .45f, Palette.Dark(color, .15f));
            room.Blob(at, .8f, .44f, color, 10);
            room.Oval(at + V(.2f, .05f, .01f), .1f, .1f, Palette.Ink, 6);
        }
    }

    /// <summary>Still guards its chest.</summary>
    private static void OldDragon(RoomKit room)
    {
        const uint Bones = 0xE0C8B8, Socket = 0x5A3454;
        static Vector2 Spine(float u) => new(7.2f * u - 2.6f, 1.1f * MathF.Sin(u * 5.4f) + .2f);
        // Dividing by 19 puts the last of the 20 bones exactly at the spine's end. Alternating z
        // keeps overlapping neighbours from sharing a depth.
        for (int i = 0; i < 20; i++)
        {
            Vector3 at = new(Spine(i / 19f), .01f * (i % 2 + 1));
            // Bones shrink from .46 to .19 towards the tail. Ribs hang from bones 3 to 8 only and
            // are longest in the middle: 1.79 at 5 and 6, 1.35 at 3 and 8.
            float size = .46f - i * .014f, rib = 1.9f - MathF.Abs(i - 5.5f) * .22f;
            room.Peak(at - V(0, 0, .005f), size * .7f, size * 1.3f, Palette.Dark(Bones, .15f), lean: .12f);
            room.Blob(at, size * 1.15f, size, Bones, 8);
            if (i is > 2 and < 9) room.Ribbon(at - V(0, 0, .008f), u => new(.35f * MathF.Sin(u * 3), -rib * u), 5, .18f, Bones, .08f);
        }

        foreach (int side in Sides) room.Peak(V(-3 + side * .3f, .7f, .03f), .32f, .8f, Palette.Sand, lean: .45f);
        // Negative heights point the teeth down; their roots at z .03 are hidden behind the jaw at
        // .06.
        for (int i = 0; i < 3; i++) room.Peak(V(-4.5f + i * .3f, -.25f, .03f), .2f, -.32f, Palette.Paper);
        room.Blob(V(-3.2f, .25f, .04f), 1.4f, 1.25f, Bones);
        room.Blob(V(-4.1f, .02f, .06f), 1.3f, .75f, Bones);
        room.Oval(V(-3.2f, .38f, .07f), .46f, .54f, Socket);
        room.Oval(V(-4.45f, .14f, .07f), .16f, .13f, Socket, 6);
        room.Gold(V(2.9f, -.7f, .1f), 1.1f, .45f);
        room.Chest(V(4, -.75f, .2f), Palette.Coral, 1.1f);
    }
}
